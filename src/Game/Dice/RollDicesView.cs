using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The whole clearing takes the throw; a die that breathes invites to it.</summary>
public sealed class RollDicesView : Component
{
    const float TileSize = 108, Breath = 0.05f, BreathsPerSecond = 0.5f;

    UIOnClickEventDetector _onClickEventDetector = null!;
    Transform _tile = null!;

    public event Action? EventClicked;

    public static RollDicesView Build(SceneObject parent, float left) => Builders.Build(() =>
    {
        var place = Ui.Node(parent, "Roll the dice");
        place.Rect.Fill(left, 0, 0, GameStatusPresenter.Height);
        place.Add<Image>(image => image.Colour = Colours.Clear);
        var tile = Ui.Plate(place, "ButtonAmber").Owner;
        tile.Rect.Place(0.5f, 0, 0, 84, TileSize, TileSize);
        tile.Rect.Pivot = new Vector2(0.5f);
        tile.Rect.AnchoredPosition = new Vector2(0, 84 + TileSize / 2);
        Ui.Sign(tile, "Dice", Colours.Ink).Rect.Fill(20, 20, 20, 20);
        Ui.Rays(tile).SetActive(true);
        GamepadButtonIcon.Build(tile, ActionType.Confirm, alwaysVisible: true, height: 0);
        return place.Add<RollDicesView>(it => (it._onClickEventDetector, it._tile) = (place.Add<UIOnClickEventDetector>(), tile.Transform));
    });

    protected override void OnCreated() => _onClickEventDetector.OnClick += OnClick;
    protected override void OnDestroyed() => _onClickEventDetector.OnClick -= OnClick;

    protected override void OnUpdate() =>
        _tile.LocalScale = new Vector3(1 + Breath * MathF.Sin((float)Time.Now * MathF.Tau * BreathsPerSecond));

    void OnClick(SceneObject clicked) => EventClicked?.Invoke();
}
