using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Puts one of several boards on the table.</summary>
public abstract class BoardLoader_core : Component
{
    protected abstract string boardsPath { get; }

    /// <summary>With one gap, for the name of the map.</summary>
    protected abstract string boardNameFormat { get; }
    protected abstract Type boardControllerType { get; }
    protected abstract void onBoardLoaded();

    public Component? LoadedBoardController { get; private set; }

    /// <summary>A map without a board leaves the one that lies there.</summary>
    public virtual void LoadBoard(string? mapName)
    {
        if (string.IsNullOrEmpty(mapName))
            return;
        if (Templates.Create(boardsPath + string.Format(boardNameFormat, mapName), Owner) is not { } board)
        {
            DebugLogger_core.LogError($"Nie znaleziono planszy dla podanego typu mapy ({mapName}).");
            return;
        }
        if (LoadedBoardController.Exists())
            LoadedBoardController.Owner.Destroy();
        board.Transform.LocalPosition = default;
        LoadedBoardController = board.Components.FirstOrDefault(boardControllerType.IsInstanceOfType);
        if (LoadedBoardController != null)
            onBoardLoaded();
    }

    public void LoadBoard<T>(T map) where T : notnull
    {
        if (!typeof(T).IsEnum)
            throw new ArgumentException("en must be enum type");
        LoadBoard(map.ToString());
    }
}
