using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The bone die that stands for a tamed creature and shows its base health.</summary>
public sealed class TamedCreatureDiceView : DieView
{
    public CreatureCard? CreatureCard { get; private set; }

    internal static TamedCreatureDiceView Build(SceneObject parent) =>
        TamedDie.Build(parent, baseHealth: 1).Add<TamedCreatureDiceView>(it =>
        {
            it.Rotations = TamedDie.Rotations;
            it.Silhouette = SilhouetteOf(TamedDie.AllCorners, it.Rotations[0]);
        });

    public void Setup(CreatureCard creature)
    {
        CreatureCard = creature;
        Refresh();
    }

    public void Refresh() => TurnUp(Math.Min(CreatureCard?.BaseHealth ?? 0, MaxValue));
}
