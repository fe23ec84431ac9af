namespace Movra.Platform;

/// <summary>Folders that last as long as the program. What a killed one left behind is deleted by the next.</summary>
public static class TemporaryFolders
{
    const string Prefix = "emberline-";

    static readonly Lazy<(string Path, FolderLock Lock)> Own = new(Begin);
    static int _count;

    public static string Create() => Directory.CreateDirectory(Path.Combine(Own.Value.Path, $"{Interlocked.Increment(ref _count)}")).FullName;

    static (string, FolderLock) Begin()
    {
        foreach (var folder in Directory.GetDirectories(Path.GetTempPath(), Prefix + "*"))
            if (File.Exists(Path.Combine(folder, FolderLock.FileName)))
                DeleteUnlessUsed(folder);
        while (true)
        {
            var path = Directory.CreateTempSubdirectory(Prefix).FullName;
            if (FolderLock.TryTake(path) is not { } own)
                continue; // somebody who cleans up took it for an old one
            AppDomain.CurrentDomain.ProcessExit += (_, _) =>
            {
                own.Dispose();
                DeleteUnlessUsed(path);
            };
            return (path, own);
        }
    }

    static void DeleteUnlessUsed(string folder)
    {
        try
        {
            using var taken = FolderLock.TryTake(folder);
            if (taken == null)
                return;
            if (OperatingSystem.IsWindows())
                taken.Dispose(); // it deletes no file that is open
            Directory.Delete(folder, recursive: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Another user's, or another program deletes it just now.
        }
    }
}
