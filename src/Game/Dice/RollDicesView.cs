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
    SceneObject _signs = null!;

    public event Action? EventClicked;

    /// <summary>Whether a press rolls the dice now.</summary>
    public bool IsInviting { set => _signs.SetActive(value); }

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
        var signs = Ui.Node(tile, "Signs");
        Ui.Rays(signs).SetActive(true);
        GamepadButtonIcon.Build(signs, ActionType.Confirm, alwaysVisible: true, height: 0);
        return place.Add<RollDicesView>(it =>
            (it._onClickEventDetector, it._tile, it._signs) = (place.Add<UIOnClickEventDetector>(), tile.Transform, signs));
    });

    protected override void OnCreated() => _onClickEventDetector.OnClick += OnClick;
    protected override void OnDestroyed() => _onClickEventDetector.OnClick -= OnClick;

    protected override void OnUpdate() =>
        _tile.LocalScale = new Vector3(1 + Breath * MathF.Sin((float)Time.Now * MathF.Tau * BreathsPerSecond));

    void OnClick(SceneObject clicked) => EventClicked?.Invoke();
}
