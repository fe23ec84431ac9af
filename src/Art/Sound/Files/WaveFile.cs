using System.Text;

namespace Movra.Art.Sound;

/// <summary>Plain 16-bit sound files, for short sounds.</summary>
public static class WaveFile
{
    public static void Write(StereoWave sound, Stream stream)
    {
        const short Plain = 1, Channels = 2, SampleBytes = 2;
        var bytes = sound.Length * Channels * SampleBytes;
        using var writer = new BinaryWriter(stream, Encoding.ASCII, leaveOpen: true);
        writer.Write("RIFF"u8);
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write(Plain);
        writer.Write(Channels);
        writer.Write(SoundWave.Rate);
        writer.Write(SoundWave.Rate * Channels * SampleBytes);
        writer.Write((short)(Channels * SampleBytes));
        writer.Write((short)(SampleBytes * 8));
        writer.Write("data"u8);
        writer.Write(bytes);
        for (var i = 0; i < sound.Length; i++)
        {
            writer.Write(Sample(sound.Left[i]));
            writer.Write(Sample(sound.Right[i]));
        }
    }

    public static short Sample(float value) => (short)Math.Clamp(MathF.Round(value * short.MaxValue), short.MinValue, short.MaxValue);
}
