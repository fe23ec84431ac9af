using Movra.Logic;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>A player's folder and, unless the real one is wanted, the game's content, both empty and for one test alone.</summary>
public sealed class PlayerFiles : IDisposable
{
    readonly string _content = Assets.Folder;

    public PlayerFiles(bool withContent = false)
    {
        DataFolder.Path = TemporaryFolders.Create();
        if (!withContent)
        {
            Assets.Folder = TemporaryFolders.Create();
            // Letters are read once for all tests.
            Directory.CreateSymbolicLink(Path.Combine(Assets.Folder, "fonts"), Path.Combine(_content, "fonts"));
        }
        Preferences.Reload();
        Localization.Refresh();
    }

    public void AddContent(string path, string text)
    {
        path = Path.Combine(Assets.Folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    public void Dispose()
    {
        Preferences.Reload();
        Directory.Delete(DataFolder.Path, recursive: true);
        if (Assets.Folder != _content)
            Directory.Delete(Assets.Folder, recursive: true);
        Assets.Folder = _content;
        Localization.language = "English";
        Localization.Refresh();
    }
}
