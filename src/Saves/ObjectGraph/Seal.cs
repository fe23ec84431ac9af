using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Movra.Saves.ObjectGraph;

/// <summary>A digest of everything before it, as the last, nameless entry of the root: readers that don't know it skip it.</summary>
static class Seal
{
    const int Length = 10; // kind, digest, end of the root's node
    const byte Kind = (byte)(Entry.UInt64 + 1);

    public static void Close(GraphWriter writer)
    {
        writer.TakeBackLastByte();
        var digest = DigestOf(writer.Written);
        writer.Begin(Entry.UInt64, default);
        writer.Value(digest);
        writer.Mark(Entry.EndOfNode);
    }

    /// <summary>Streams of earlier versions have no seal, and so no broken one.</summary>
    public static bool IsBroken(ReadOnlySpan<byte> bytes) => bytes.Length > Length && bytes[^Length] == Kind &&
        BinaryPrimitives.ReadUInt64LittleEndian(bytes[^(Length - 1)..]) != DigestOf(bytes[..^Length]);

    static ulong DigestOf(ReadOnlySpan<byte> bytes) => BinaryPrimitives.ReadUInt64LittleEndian(SHA256.HashData(bytes));
}
