using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Movra.Saves.ObjectGraph;

/// <summary>
/// The last entries of the root: the version, and a digest of everything before it. They have no names, so readers that don't
/// know them skip them.
/// </summary>
static class Seal
{
    const byte VersionKind = (byte)(Entry.Int32 + 1), DigestKind = (byte)(Entry.UInt64 + 1);
    const int VersionLength = 5, DigestLength = 10; // the latter with the end of the root's node

    public static void Close(GraphWriter writer)
    {
        writer.TakeBackLastByte();
        writer.Begin(Entry.Int32, default);
        writer.Value(ObjectGraphFormat.Version);
        var digest = DigestOf(writer.Written);
        writer.Begin(Entry.UInt64, default);
        writer.Value(digest);
        writer.Mark(Entry.EndOfNode);
    }

    /// <summary>Refuses damaged streams and those of later versions. The earliest had no version, and some no seal at all.</summary>
    public static void Check(ReadOnlySpan<byte> bytes)
    {
        if (bytes.Length <= VersionLength + DigestLength || bytes[^DigestLength] != DigestKind)
            return;
        var content = bytes[..^DigestLength];
        if (BinaryPrimitives.ReadUInt64LittleEndian(bytes[^(DigestLength - 1)..]) != DigestOf(content))
            throw GraphReader.Damaged();
        if (content[^VersionLength] == VersionKind
            && BinaryPrimitives.ReadInt32LittleEndian(content[^(VersionLength - 1)..]) > ObjectGraphFormat.Version)
            throw GraphReader.OtherVersion();
    }

    static ulong DigestOf(ReadOnlySpan<byte> bytes) => BinaryPrimitives.ReadUInt64LittleEndian(SHA256.HashData(bytes));
}
