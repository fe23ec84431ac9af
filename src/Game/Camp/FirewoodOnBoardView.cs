using System.Numerics;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A board that leans on the stones of the campfire and shows its firewood. The fire burns accordingly.</summary>
public sealed class FirewoodOnBoardView : Component
{
    const float Width = 2.2f, Lean = 40;

    IWorldPositionsProvider? _worldPositionsProvider;
    FirewoodView _firewood = null!;

    public static FirewoodOnBoardView Build(SceneObject? parent = null) => Builders.Build(() =>
    {
        var board = new SceneObject("Firewood", parent, flat: true);
        board.Rect.Pivot = new Vector2(0.5f, 0);
        board.Rect.SetSize(FirewoodView.Size);
        board.Transform.LocalScale = new Vector3(Width / FirewoodView.Size.X);
        board.Transform.LocalEuler = new Vector3(Lean, 0, 0);
        board.Add<Canvas>(canvas => canvas.Kind = CanvasKind.World);
        return board.Add<FirewoodOnBoardView>(it =>
        {
            // The ability cards begin right beside the board.
            it._firewood = FirewoodView.Build(board, isPerkAbove: true);
            it._firewood.EventLevelShown += LetFireBurn;
        });
    });

    internal FirewoodView Display => _firewood;

    [Inject(Optional = true)]
    public void Initialize(IWorldPositionsProvider worldPositionsProvider) => _worldPositionsProvider = worldPositionsProvider;

    public void Initialize(IFirewood firewood) => _firewood.Initialize(firewood);
    public void Deinitialize() => _firewood.Deinitialize();

    public IAnimationSequenceElement_core ChangeFireAnimation(IFirewood firewood, int difference) =>
        _firewood.ChangeFireAnimation(firewood, difference);

    protected override void OnCreated()
    {
        if (_worldPositionsProvider?.GetWorldPlaceTransform(WorldPlaceType.Firewood) is { } place)
            Transform.Position = place.Position;
    }

    static void LetFireBurn(int level, bool withAnimation) =>
        Scenes.FindAll<Campfire>().FirstOrDefault()?.SetFirewood(level, !withAnimation);
}
