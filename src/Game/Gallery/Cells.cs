using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Small plates in rows, each with one thing to see and its name below.</summary>
sealed class Cells
{
    const float Gap = 14, CaptionHeight = 36;

    readonly SceneObject _grid;

    /// <param name="size">Of a plate.</param>
    public Cells(SceneObject parent, Vector2 size, int columns)
    {
        _grid = Ui.Node(parent, "Cells");
        _grid.Add<GridGroup>(it => (it.CellSize, it.Spacing, it.Columns) = (size, new(Gap), columns));
    }

    /// <summary>Holds them by the middle of the upper edge of the stage, where they don't stand in a window.</summary>
    public void HangFromTop(float distance)
    {
        _grid.Fitted();
        _grid.Rect.Place(0.5f, 1, 0, -distance, 0, 0);
    }

    /// <summary>The room above the name.</summary>
    public SceneObject Add(string name)
    {
        var cell = Ui.Plate(_grid, "Panel").Owner;
        var caption = Ui.Text(cell, name, align: TextAlign.Centre);
        caption.Rect.Fill(0, 0, 1, 0, 0, 8, 0, -CaptionHeight);
        return Ui.Node(cell, name).Rect.Fill(0, CaptionHeight, 0, 0).Owner;
    }
}
