namespace Movra.Platform;

/// <summary>The player's own folder for saves, preferences and downloads.</summary>
public static class DataFolder
{
    static string? _path;

    /// <summary>Set by tests and by EMBERLINE_DATA; otherwise the system's place for application data.</summary>
    public static string Path
    {
        get => _path ??= Environment.GetEnvironmentVariable("EMBERLINE_DATA") ?? System.IO.Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Emberline");
        set => _path = value;
    }

    /// <summary>The player's folder itself, also while the program plays with a copy.</summary>
    public static string Original { get => field ?? Path; private set; }

    /// <summary>Goes on with a copy that is deleted when the program ends, so that nothing here changes.</summary>
    public static void UseCopy()
    {
        var copy = TemporaryFolders.Create();
        foreach (var file in Directory.Exists(Path) ? Directory.GetFiles(Path) : [])
            try
            {
                System.IO.File.Copy(file, System.IO.Path.Combine(copy, System.IO.Path.GetFileName(file)));
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // Another copy of the game may be writing it.
            }
        (Original, Path) = (Path, copy);
    }

    public static string File(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>Writes a whole file so that a crash at any moment leaves the old or the new one, never a part.</summary>
    public static void Replace(string file, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(file)!);
        var fresh = file + ".new";
        try
        {
            using (var stream = new FileStream(fresh, FileMode.Create, FileAccess.Write, FileShare.None))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            System.IO.File.Move(fresh, file, overwrite: true);
        }
        catch
        {
            // A disk that is full has room again.
            System.IO.File.Delete(fresh);
            throw;
        }
    }

    /// <summary>Keeps a file that can't be used under another name, for whoever can repair it.</summary>
    public static void SetAside(string name)
    {
        var file = File(name);
        var number = 1;
        while (System.IO.File.Exists($"{file}.unreadable{number}"))
            number++;
        try
        {
            System.IO.File.Move(file, $"{file}.unreadable{number}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DevConsole.LogError($"\"{name}\" stays where it is: {error.Message}");
        }
    }
}
