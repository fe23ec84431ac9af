namespace Movra.Desktop;

/// <summary>Opens files with raylib. Under Windows it can't write the names of all folders, but finds what lies in the current one.</summary>
static class RaylibFile
{
    public static T Open<T>(string file, Func<string, T> open)
    {
        if (!OperatingSystem.IsWindows())
            return open(file);
        var before = Environment.CurrentDirectory;
        Environment.CurrentDirectory = Path.GetDirectoryName(file)!;
        try
        {
            return open(Path.GetFileName(file));
        }
        finally
        {
            Environment.CurrentDirectory = before;
        }
    }
}
