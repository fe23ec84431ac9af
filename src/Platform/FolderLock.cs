namespace Movra.Platform;

/// <summary>Says that a program uses a folder, for as long as it runs, however it ends.</summary>
public sealed class FolderLock : IDisposable
{
    internal const string FileName = "in-use";

    /// <summary>What the systems answer when another program has a file for itself.</summary>
    static readonly int[] Taken = [11, 35, unchecked((int)0x80070020)];

    readonly FileStream? _file;

    FolderLock(FileStream? file) => _file = file;

    /// <summary>Null when another program has the folder. One that can't be written to has nothing that could be lost.</summary>
    public static FolderLock? TryTake(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new FolderLock(new FileStream(Path.Combine(folder, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException error) when (Taken.Contains(error.HResult))
        {
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return new FolderLock(null);
        }
    }

    public void Dispose() => _file?.Dispose();
}
