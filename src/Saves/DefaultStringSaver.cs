/*
 * Keeps texts as UTF-8 files through DataFolder, which picks the folder and swaps in only a
 * finished file, so a failed write leaves the old save. Empty names, empty texts and missing files
 * are answered with false or an empty text, while disk errors reach the caller as exceptions.
 */
using System.Buffers;
using System.Text;
using Movra.Platform;

namespace Movra.Saves;

/// <summary>Whole files in the player's data folder.</summary>
public sealed class DefaultStringSaver : IStringSaver
{
    /// <summary>
    /// 134,217,728 bytes; a file of exactly this length still loads.
    /// </summary>
    const long MaxLength = 1 << 27;

    public bool Save(string text, string fileName)
    {
        if (text.Length == 0 || fileName.Length == 0)
            return false;
        // A save is large: a fresh buffer each time would keep the garbage collector busy.
        var bytes = ArrayPool<byte>.Shared.Rent(Encoding.UTF8.GetByteCount(text));
        try
        {
            // The rented array may be longer than asked for, so only the bytes that GetBytes
            // counts are written.
            DataFolder.Replace(DataFolder.File(fileName), bytes.AsSpan(0, Encoding.UTF8.GetBytes(text, bytes)));
            return true;
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(bytes);
        }
    }

    public string Load(string fileName)
    {
        if (!Exists(fileName))
            return "";
        var path = DataFolder.File(fileName);
        return new FileInfo(path).Length <= MaxLength ? File.ReadAllText(path) : throw new FormatException("The file is far too long.");
    }

    public bool Delete(string fileName)
    {
        if (!Exists(fileName))
            return false;
        File.Delete(DataFolder.File(fileName));
        return true;
    }

    public bool Exists(string fileName) => fileName.Length > 0 && File.Exists(DataFolder.File(fileName));

    public void SetAside(string fileName) => DataFolder.SetAside(fileName);
}
