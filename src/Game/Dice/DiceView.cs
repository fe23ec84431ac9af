using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The mesh of an adventurer's die of one shape.</summary>
public sealed class DiceView : DieView
{
    public Dice Dice { get; private set; } = null!;

    internal static DiceView Build(DieShape shape, SceneObject parent) => DiceTable.BuildVisual(shape, Vector4.One, parent)
        .Add<DiceView>(it =>
        {
            it.Rotations = [.. Enumerable.Range(1, shape.Directions.Count).Select(shape.TurnUp)];
            it.Silhouette = SilhouetteOf(shape.Corners, it.Rotations[0]);
        });

    public void Setup(Dice dice)
    {
        Dice = dice;
        AdventurerTint.Give(Owner, dice.Id.AdventurerId);
        Refresh();
    }

    public void Refresh() => TurnUp(Dice.Value);
}
