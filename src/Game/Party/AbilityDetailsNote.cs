using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The paper above the ability cards that says what the chosen one does and lets the player use it.</summary>
public sealed class AbilityDetailsNote : Component
{
    const float Width = 424, Height = 112, ButtonWidth = 146, UnfoldTime = 0.15f, Margin = 20;

    Label _detailsLabel = null!, _alreadyExhaustedLabel = null!;
    Button _exhaustButton = null!;
    Label _buttonLabel = null!;

    /// <summary>The sign on the button, for what the card pays with.</summary>
    SceneObject _tornCard = null!;

    /// <summary>The key and the gamepad's button that press it.</summary>
    SceneObject _signs = null!;
    RectTransform _tip = null!;
    AbilityCardSlotView? _shown;
    bool _takesDie;

    internal RectTransform ExhaustButtonPlace => _exhaustButton.Rect;

    /// <param name="below">The row of cards; the note hangs over its upper edge.</param>
    public static AbilityDetailsNote Build(SceneObject below)
    {
        var note = Ui.Node(below, "Details");
        note.Rect.Place(0, 1, -21, Height + 32, Width, Height);
        note.Rect.Pivot = new(0, 0);
        note.Rect.AnchoredPosition = new(-21, 32);
        return note.Add<AbilityDetailsNote>(view =>
        {
            Ui.Plate(note, "Note").Rect.Fill(0, 0, 0, 0);
            view._tip = Ui.Picture(note, "UI/NoteTip").Rect;
            view._tip.Place(0, 0, 0, -17, 32, 24);
            view._detailsLabel = Ui.Text(note, "", 18).Shrinking(11, wrap: true);
            view._detailsLabel.Colour = Colours.Ink;
            view._exhaustButton = Ui.Button(note, " ", view.Press, PlateSet.Amber, "Exhausted", height: 50);
            view._exhaustButton.Rect.Place(1, 0.5f, -12, 0, ButtonWidth, 50);
            view._exhaustButton.Owner.Get<HorizontalGroup>()!.Padding = new Padding(10, 5);
            view._buttonLabel = view._exhaustButton.Owner.GetInChildren<Label>(inactive: true)!;
            view._tornCard = view._exhaustButton.Owner.Find("Exhausted")!;
            view._signs = Ui.Node(note, "Signs");
            view._signs.Rect.Place(1, 0.5f, -12, 0, ButtonWidth, 50);
            GamepadButtonIcon.Build(view._signs, ActionType.Confirm, alwaysVisible: true, height: 0);
            view._alreadyExhaustedLabel = Ui.Text(note, Texts.Game.Exhausted, 18, TextAlign.Centre).Shrinking(11);
            view._alreadyExhaustedLabel.Colour = Colours.Blood;
            view._alreadyExhaustedLabel.Rect.Place(1, 0.5f, -12, 0, ButtonWidth, 50);
            note.SetActive(false);
        });
    }

    /// <param name="isPressedByConfirm">Whether confirming the card presses the button.</param>
    /// <param name="takesDie">Whether a die that the player holds pays for it.</param>
    public void Show(AbilityCardSlotView? slot, bool isPressedByConfirm, bool takesDie = false)
    {
        Owner.SetActive(slot != null);
        if (slot == null)
        {
            _shown = null;
            return;
        }
        var card = slot.AbilityCard;
        var hasSide = slot.IsExhaustOptionActive || card.IsExhausted;
        _detailsLabel.Rect.Fill(Margin, 8, hasSide ? ButtonWidth + 22 : Margin, 8);
        _detailsLabel.Words = slot.Meaning;
        var exhausts = card.RequireDiceOrExhaustionToTrigger && !takesDie;
        _buttonLabel.Words = exhausts ? Texts.Game.Exhaust : Texts.Game.Use;
        _tornCard.SetActive(exhausts);
        _takesDie = takesDie;
        _exhaustButton.Owner.SetActive(slot.IsExhaustOptionActive);
        _signs.SetActive(slot.IsExhaustOptionActive && isPressedByConfirm);
        _alreadyExhaustedLabel.Owner.SetActive(!slot.IsExhaustOptionActive && card.IsExhausted);
        if (_shown != slot)
            Unfold(slot);
        _shown = slot;
    }

    /// <summary>Opens from the tip, which points at the card.</summary>
    void Unfold(AbilityCardSlotView slot)
    {
        _tip.AnchoredPosition = _tip.AnchoredPosition with { X = Transform.ToLocal(slot.Rect.ToWorld(0.5f, 0)).X - _tip.Width / 2 };
        if (_shown != null)
            return;
        Tweens.Kill(this);
        Tween.Value(0, 1, UnfoldTime, share => Transform.LocalScale = new(1, share, 1), this);
    }

    void Press()
    {
        if (_takesDie)
            _shown?.Select();
        else
            _shown?.PressExhaustButton();
    }
}
