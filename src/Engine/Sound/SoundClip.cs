using System.Buffers.Binary;

namespace Movra.Runtime;

/// <summary>A sound file of the game, ready to be played.</summary>
public sealed class SoundClip
{
    const int LongestHeader = 4096;

    IAudio? _device;
    int[] _takes = [];
    int _lastTake;

    internal SoundClip(string name, string file) => (Name, File, Length) = (name, file, ReadLength(file));

    /// <summary>The file's name without folder and ending.</summary>
    public string Name { get; }

    /// <summary>In seconds; known without a sound device as well.</summary>
    public float Length { get; }

    internal string File { get; }

    /// <summary>What to play now: one of the takes, never the same twice in a row.</summary>
    internal int NextTake()
    {
        if (_device != Devices.Audio)
            (_device, _takes) = (Devices.Audio, [.. FindTakes(File).Select(Devices.Audio.Load)]);
        _lastTake = (_lastTake + Random.Shared.Next(1, _takes.Length)) % _takes.Length;
        return _takes[_lastTake];
    }

    internal static float ReadLength(string file)
    {
        using var stream = System.IO.File.OpenRead(file);
        var header = new byte[Math.Min(LongestHeader, stream.Length)];
        stream.ReadExactly(header);
        return header.AsSpan().StartsWith("RIFF"u8) ? LengthOfWave(header) : header.AsSpan().StartsWith("qoaf"u8) ? LengthOfQoa(header) : 0;
    }

    /// <summary>What is heard often was made several times: beside "SOUND_CLICK.wav" lie "SOUND_CLICK.2.wav" and so on.</summary>
    static IEnumerable<string> FindTakes(string file)
    {
        for (var (take, number) = (file, 2); System.IO.File.Exists(take); number++)
        {
            yield return take;
            take = Path.ChangeExtension(file, number + Path.GetExtension(file));
        }
    }

    /// <summary>The chunks "fmt " and "data" say how many bytes are played in a second, and how many there are.</summary>
    static float LengthOfWave(ReadOnlySpan<byte> header)
    {
        const int firstChunk = 12, chunkHeader = 8;
        var bytesPerSecond = 0;
        for (var at = firstChunk; at + chunkHeader <= header.Length;)
        {
            var size = BinaryPrimitives.ReadInt32LittleEndian(header[(at + 4)..]);
            if (header[at..].StartsWith("data"u8) && bytesPerSecond > 0)
                return (float)size / bytesPerSecond;
            if (header[at..].StartsWith("fmt "u8) && at + chunkHeader + 12 <= header.Length)
                bytesPerSecond = BinaryPrimitives.ReadInt32LittleEndian(header[(at + chunkHeader + 8)..]);
            if (size < 0)
                break;
            at += chunkHeader + size;
        }
        return 0;
    }

    /// <summary>The number of samples, then the first frame with its channels and 24 bits of sample rate.</summary>
    static float LengthOfQoa(ReadOnlySpan<byte> header)
    {
        if (header.Length < 12)
            return 0;
        var rate = BinaryPrimitives.ReadUInt32BigEndian(header[8..]) & 0xFFFFFF;
        return rate == 0 ? 0 : (float)BinaryPrimitives.ReadUInt32BigEndian(header[4..]) / rate;
    }
}
