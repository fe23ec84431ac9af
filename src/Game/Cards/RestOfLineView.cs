using Movra.ControllersAndViews;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// Leads along a line of creatures that is longer than the window is wide: buttons at its ends count the cards beyond them, the wheel
/// scrolls, and a card with the focus comes into sight.
/// </summary>
public sealed class RestOfLineView : Component
{
    const float OfAClick = 1.4f, OfTheWheel = 0.34f, SpeedToFocus = 4;

    /// <summary>How near to the edge the middle of a card may lie, in units of the interface. One with the focus is seen whole.</summary>
    const float Margin = 24, MarginOfFocus = 100;

    [Inject(Optional = true)] readonly ICameraService? _cameraService = null;
    (Button Button, Label Count) _before, _beyond;

    public CreatureCardsLineView Line { get; set; } = null!;

    /// <summary>The party covers the left of the board.</summary>
    public RectTransform Panel { get; set; } = null!;

    /// <summary>Whether something else is shown where the buttons are.</summary>
    public Func<bool> IsBlocked { get; set; } = () => false;

    public static RestOfLineView Build(SceneObject parent, CreatureCardsLineView line, RectTransform panel)
    {
        var view = Ui.Node(parent, "Rest of the line").Add<RestOfLineView>(it => (it.Line, it.Panel) = (line, panel));
        view.Rect.Fill(panel.Width, 0, 0, 0);
        view._before = view.AddButton("Before", "Back", 0);
        view._beyond = view.AddButton("Beyond", "ic_next", 1);
        return view;
    }

    (Button, Label) AddButton(string name, string sign, float side)
    {
        const float width = 104, height = 50, y = -72;
        var button = Ui.Button(Owner, " ", Scroll, PlateSet.Amber, sign, height: height);
        button.Owner.Name = name;
        button.Rect.Place(side, 0.5f, side == 0 ? 8 : -8, y, width, height);
        TextTooltipTrigger.Build(button.Owner, Texts.Game.RestOfLine);
        button.Owner.SetActive(false);
        return (button, button.Owner.GetInChildren<Label>(inactive: true)!);

        void Scroll()
        {
            var (before, beyond) = Count();
            if ((side == 0 ? before : beyond) > 0)
                Line.ChangeProgress(side == 0 ? -OfAClick : OfAClick);
        }
    }

    protected override void OnUpdate()
    {
        var isHere = _cameraService is { CurrentWorldPosition: WorldPositionType.Watch, IsMoving: false } && !IsBlocked();
        var (before, beyond) = isHere ? Count() : (0, 0);
        Show(_before, before, isHere);
        Show(_beyond, beyond, isHere);
        if (!isHere)
            return;
        if (before + beyond > 0 && Input.Wheel.Y != 0 && !CameraMouseOverGUIHelper_core.IsOverUI(EventSystem.UnderPointer))
            Line.ChangeProgress(-Input.Wheel.Y * OfTheWheel);
        // A card has the focus also for who plays with the mouse; it must not pull the line back.
        if (Navigation.IsInUse && Line.GetCreatureCardWithFocus() is { } focused && SideOf(focused, MarginOfFocus) is var side and not 0)
            Line.ChangeProgress(side * SpeedToFocus * Time.Delta);
    }

    (int Before, int Beyond) Count()
    {
        var (before, beyond) = (0, 0);
        foreach (var card in Line.FilteredCards)
            (before, beyond) = SideOf(card) switch { < 0 => (before + 1, beyond), > 0 => (before, beyond + 1), _ => (before, beyond) };
        return (before, beyond);
    }

    /// <summary>-1 for a card beyond the left edge, 1 beyond the right one, 0 in sight.</summary>
    int SideOf(IAdversityCard card, float margin = Margin)
    {
        if (Rect.FromScreen(Line.PixelOf(card)) is not { } place)
            return 0;
        return place.X < Rect.Area.X + margin ? -1 : place.X > Rect.Area.Max.X - margin ? 1 : 0;
    }

    /// <summary>A button stays under the pointer at the end of the line too: one click too many would choose the card behind it.</summary>
    static void Show((Button Button, Label Count) end, int cards, bool isHere)
    {
        var isShown = cards > 0 || isHere && end.Button.HasFocus;
        end.Button.Owner.SetActive(isShown);
        if (isShown)
            end.Count.Text = $"{cards}";
    }
}
