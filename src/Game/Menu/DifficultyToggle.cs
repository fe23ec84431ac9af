/*
 * A toggle for one difficulty, made of a picture in a mask, a name, a padlock and a focus frame.
 * Build wires them up, and the Look callback picks plate and name colour from the chosen and
 * focused states. A change of value goes through OnToggleChange to Refresh, which handles size,
 * bold type and drawing order. The highlights are separate: they fade only the picture.
 */
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>One of the difficulties, with its picture; the chosen one is larger.</summary>
public sealed class DifficultyToggle : Toggle
{
    const float SCALE_TIME = 0.3f, SELECTED_SCALE_FACTOR = 1.1f;

    Label _difficultyText = null!;
    CanvasGroup _highlightsCanvasGroup = null!;
    SceneObject _lockedView = null!;

    public DifficultyLevel DifficultyLevel { get; private set; }

    /// <summary>Lays a lock over the picture.</summary>
    public bool IsLocked { set => _lockedView.SetActive(value); }

    public static DifficultyToggle Build(SceneObject parent, DifficultyLevel level, ToggleGroup group, float x, float y, float width, float height)
    {
        const float edge = 10, nameHeight = 54, aspect = 1140 / 640f, zoom = 1.5f;
        var thing = Ui.Node(parent, $"{level}").At(x, y, width, height);
        // It grows from its middle.
        thing.Rect.Pivot = new(0.5f);
        // With the pivot in the middle, the position must name the middle too, and y counts
        // upwards here. A toggle at (100, 50) that is 300 by 200 gets (250, -150).
        thing.Rect.AnchoredPosition = new(x + width / 2, -y - height / 2);
        thing.OnPlate("ButtonOutline");
        var plate = thing.Get<Image>()!;
        var high = height - nameHeight;
        var frame = Ui.Node(thing, "Picture").At(edge, edge, width - 2 * edge, high);
        frame.Add<RectMask>();
        // The group sits on the picture's frame, so fading it leaves the plate and the name as
        // they are.
        var highlights = frame.Add<CanvasGroup>();
        var picture = Ui.Picture(frame, "MenuAtlas/bg_difficulty_easy", keepAspect: false);
        picture.Sprite = SpritesManager.GetDifficultyBackgroundImage(level);
        // Takes the larger of the height that fills the width and the height of the frame, so no
        // side stays bare, then enlarges it by half. At 300 by 250 that is max(157.2, 196) * 1.5 =
        // 294 high and about 524 wide; the mask cuts off the rest.
        var tall = MathF.Max((width - 2 * edge) / aspect, high) * zoom;
        picture.Rect.Place(0.5f, 1, 0, 0, tall * aspect, tall);
        var name = MenuLook.Bold(thing, NameOf(level), 23, TextAlign.Centre).At(12, high + 8, width - 24, 40);
        var padlock = Ui.Sign(thing, "Lock", Colours.Light).At(width / 2 - 28, high / 2 - 18, 56, 56).Owner;
        padlock.SetActive(false);
        var frameOfFocus = Ui.Plate(thing, "FrameFocus").Owner;
        frameOfFocus.Rect.Fill(-5, -5, -5, -5);
        return thing.Add<DifficultyToggle>(toggle =>
        {
            (toggle.DifficultyLevel, toggle._difficultyText, toggle.Transition) = (level, name, Transition.None);
            toggle._lockedView = padlock;
            toggle._highlightsCanvasGroup = highlights;
            toggle.Look = (_, focused) =>
            {
                // Being chosen comes before having the focus, so a chosen toggle stays amber while
                // the frame alone shows the focus.
                plate.Sprite = Sprites.Get(toggle.IsOn ? "UI/ButtonAmber" : focused ? "UI/ButtonPaper" : "UI/ButtonOutline");
                frameOfFocus.SetActive(focused);
                name.Colour = toggle.IsOn || focused ? Colours.Ink : Colours.Light;
            };
            toggle.Group = group;
        });
    }

    public static Text NameOf(DifficultyLevel level) => new(new Name(level));

    /// <summary>
    /// The argument isn't needed, since Refresh reads IsOn itself.
    /// </summary>
    public void OnToggleChange(bool isOn) => Refresh(animated: true);

    public void Refresh(bool animated)
    {
        // A tween that is still running would go on writing the scale against the new one.
        Tweens.Kill(Transform);
        var scale = new System.Numerics.Vector3(IsOn ? SELECTED_SCALE_FACTOR : 1);
        if (animated && Transform.LocalScale != scale)
            Tween.To(() => Transform.LocalScale, value => Transform.LocalScale = value, scale, SCALE_TIME, Transform);
        else
            Transform.LocalScale = scale;
        _difficultyText.Style = _difficultyText.Style with { Bold = IsOn };
        // The larger toggle reaches over its neighbours and therefore has to be drawn after them.
        if (IsOn)
            Transform.SetAsLastSibling();
    }

    public void EnableHighlights()
    {
        // Starts from nothing even if an earlier fade was under way. With the delay, the picture
        // is complete after 0.25 seconds.
        _highlightsCanvasGroup.Alpha = 0;
        _highlightsCanvasGroup.FadeTo(1, 0.1f).Delay(0.15f).Ease(Eases.InCirc);
    }

    public void DisableHighlights() => _highlightsCanvasGroup.FadeTo(0, 0.1f).Ease(Eases.OutCirc);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ValueChanged.Add(OnToggleChange);
        // Catches up at once with changes made while the toggle was disabled and didn't listen.
        Refresh(animated: false);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        ValueChanged.RemoveAll();
    }

    sealed record Name(DifficultyLevel Level)
    {
        public override string ToString() => LocalizationHelper.GetDifficultyLevel(Level);
    }
}
