using System.IO.Compression;
using System.Text;

namespace Movra.Logic;

/// <summary>Packs texts for the online server.</summary>
public static class StringZipper_core
{
    /// <summary>A few bytes can unpack to more than a computer holds.</summary>
    const int LongestText = 64 * 1024 * 1024;

    public static byte[] Zip(string str)
    {
        using var bytes = new MemoryStream();
        using (var zip = new GZipStream(bytes, CompressionMode.Compress))
            zip.Write(Encoding.UTF8.GetBytes(str));
        return bytes.ToArray();
    }

    /// <exception cref="InvalidDataException">It isn't a text from here, or far too long.</exception>
    public static string Unzip(byte[] bytes)
    {
        using var zip = new GZipStream(new MemoryStream(bytes), CompressionMode.Decompress);
        using var text = new MemoryStream();
        var piece = new byte[64 * 1024];
        while (zip.Read(piece) is > 0 and var length)
        {
            if (text.Length + length > LongestText)
                throw new InvalidDataException("The text is too long");
            text.Write(piece, 0, length);
        }
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }
}
