using System.IO.Compression;
using System.Text;

namespace Movra.Logic;

/// <summary>Packs texts for the online server.</summary>
public static class StringZipper_core
{
    public static byte[] Zip(string str)
    {
        using var bytes = new MemoryStream();
        using (var zip = new GZipStream(bytes, CompressionMode.Compress))
            zip.Write(Encoding.UTF8.GetBytes(str));
        return bytes.ToArray();
    }

    public static string Unzip(byte[] bytes)
    {
        using var text = new MemoryStream();
        using (var zip = new GZipStream(new MemoryStream(bytes), CompressionMode.Decompress))
            zip.CopyTo(text);
        return Encoding.UTF8.GetString(text.ToArray());
    }
}
