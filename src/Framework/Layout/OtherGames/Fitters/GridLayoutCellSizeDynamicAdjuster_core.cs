using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Keeps the cells of a grid from growing larger than the canvas.</summary>
public sealed class GridLayoutCellSizeDynamicAdjuster_core : Component
{
    MainCanvasManager? mainCanvasManager;

    // The sizes that cells have where there is room for them; a side without one stays as it is.
    public float? cellSizeX { get; set; }
    public float? cellSizeY { get; set; }

    protected override void OnCreated()
    {
        mainCanvasManager = Owner.GetInParents<MainCanvasManager>();
        if (mainCanvasManager == null)
            return;
        mainCanvasManager.OnMainCanvasReferenceResolutionChanged += Adjust;
        Adjust(mainCanvasManager);
    }

    protected override void OnDestroyed() => mainCanvasManager?.OnMainCanvasReferenceResolutionChanged -= Adjust;

    void Adjust(MainCanvasManager sender)
    {
        if (Owner.Get<GridGroup>() is not { } grid)
            return;
        var room = sender.ReferenceResolution;
        grid.CellSize = new Vector2(MathF.Min(cellSizeX ?? grid.CellSize.X, cellSizeX == null ? float.PositiveInfinity : room.X),
            MathF.Min(cellSizeY ?? grid.CellSize.Y, cellSizeY == null ? float.PositiveInfinity : room.Y));
    }
}
