using System.Buffers.Binary;

namespace Movra.Art.Sound;

/// <summary>
/// Compact sound files in the "Quite OK Audio" format, for music: a fifth of the plain size. Each sample is guessed from the four
/// before it, and what the guess missed is kept in three bits. Twenty samples make a slice and share one scale.
/// </summary>
public static class QoaFile
{
    const int SliceSamples = 20, FrameSlices = 256, FrameSamples = SliceSamples * FrameSlices, Channels = 2, Scales = 16;

    static readonly int[] Scale = [.. Enumerable.Range(1, Scales).Select(n => (int)Math.Round(Math.Pow(n, 2.75)))];

    /// <summary>What each three-bit code adds to the guess, for each scale.</summary>
    static readonly int[][] Steps = [.. Scale.Select(scale => new[] { .75, -.75, 2.5, -2.5, 4.5, -4.5, 7, -7 }
        .Select(step => (int)Math.Round(step * scale, MidpointRounding.AwayFromZero)).ToArray())];

    /// <summary>The code for a miss of -8 to 8 scales.</summary>
    static readonly int[] Codes = [7, 7, 7, 5, 5, 3, 3, 1, 0, 0, 2, 2, 4, 4, 6, 6, 6];

    public static void Write(StereoWave sound, Stream stream)
    {
        Span<byte> header = stackalloc byte[8];
        "qoaf"u8.CopyTo(header);
        BinaryPrimitives.WriteInt32BigEndian(header[4..], sound.Length);
        stream.Write(header);
        var sides = sound.Sides.Select(side => side.Select(value => (int)WaveFile.Sample(value)).ToArray()).ToArray();
        var guesses = new[] { new Guess(), new Guess() };
        for (var start = 0; start < sound.Length; start += FrameSamples)
            WriteFrame(stream, sides, guesses, start, Math.Min(FrameSamples, sound.Length - start));
    }

    static void WriteFrame(Stream stream, int[][] sides, Guess[] guesses, int start, int samples)
    {
        var slices = (samples + SliceSamples - 1) / SliceSamples;
        var frame = new byte[8 + Channels * 16 + slices * Channels * 8];
        var header = (ulong)Channels << 56 | (ulong)SoundWave.Rate << 32 | (ulong)(uint)samples << 16 | (uint)frame.Length;
        BinaryPrimitives.WriteUInt64BigEndian(frame, header);
        var at = 8;
        // Silence teaches nothing: what was learnt from it would make the first note click.
        for (var side = 0; side < Channels; side++)
            if (!sides[side].AsSpan(start, Math.Min(SliceSamples, samples)).ContainsAnyExcept(0))
                guesses[side] = new Guess();
        foreach (var guess in guesses)
            foreach (var value in (int[])[.. guess.History, .. guess.Weights])
            {
                BinaryPrimitives.WriteInt16BigEndian(frame.AsSpan(at), (short)value);
                at += 2;
            }
        for (var slice = 0; slice < slices; slice++)
            for (var side = 0; side < Channels; side++, at += 8)
            {
                var from = slice * SliceSamples;
                var samplesOfSlice = sides[side].AsSpan(start + from, Math.Min(SliceSamples, samples - from));
                BinaryPrimitives.WriteUInt64BigEndian(frame.AsSpan(at), BestSlice(samplesOfSlice, ref guesses[side]));
            }
        stream.Write(frame);
    }

    /// <summary>Tries every scale and keeps the one that comes closest.</summary>
    static ulong BestSlice(ReadOnlySpan<int> samples, ref Guess guess)
    {
        ulong best = 0;
        var least = long.MaxValue;
        var after = guess;
        for (var scale = 0; scale < Scales; scale++)
        {
            var trial = guess;
            var steps = Steps[scale];
            var slice = (ulong)scale;
            long missed = 0;
            foreach (var sample in samples)
            {
                var guessed = trial.Next();
                var code = Codes[Math.Clamp(Divide(sample - guessed, Scale[scale]), -8, 8) + 8];
                var heard = Math.Clamp(guessed + steps[code], short.MinValue, short.MaxValue);
                long error = sample - heard, strain = trial.Strain;
                missed += error * error + strain * strain;
                if (missed > least)
                    break;
                trial.Learn(heard, steps[code]);
                slice = slice << 3 | (uint)code;
            }
            if (missed >= least)
                continue;
            (least, best, after) = (missed, slice << 3 * (SliceSamples - samples.Length), trial);
        }
        guess = after;
        return best;
    }

    /// <summary>Rounds away from zero, so that a miss is never taken for none.</summary>
    static int Divide(int miss, int scale)
    {
        var rounded = (int)Math.Round((double)miss / scale, MidpointRounding.AwayFromZero);
        return rounded == 0 ? Math.Sign(miss) : rounded;
    }

    /// <summary>Foretells a sample from the last four, and learns from each miss.</summary>
    struct Guess
    {
        int _h0, _h1, _h2, _h3, _w0, _w1, _w2 = -(1 << 13), _w3 = 1 << 14;

        public Guess() { }

        public readonly int[] History => [_h0, _h1, _h2, _h3];
        public readonly int[] Weights => [_w0, _w1, _w2, _w3];

        /// <summary>Grows when the weights come near the limit of what the file can hold.</summary>
        public readonly long Strain => Math.Max(0, (((long)_w0 * _w0 + (long)_w1 * _w1 + (long)_w2 * _w2 + (long)_w3 * _w3) >> 18) - 0x8ff);

        public readonly int Next() => (_w0 * _h0 + _w1 * _h1 + _w2 * _h2 + _w3 * _h3) >> 13;

        public void Learn(int heard, int missed)
        {
            var delta = missed >> 4;
            _w0 += _h0 < 0 ? -delta : delta;
            _w1 += _h1 < 0 ? -delta : delta;
            _w2 += _h2 < 0 ? -delta : delta;
            _w3 += _h3 < 0 ? -delta : delta;
            (_h0, _h1, _h2, _h3) = (_h1, _h2, _h3, heard);
        }
    }
}
