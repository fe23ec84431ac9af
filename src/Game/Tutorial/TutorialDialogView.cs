using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.Tutorial;

public delegate void TutorialNextClickedAction();

/// <summary>
/// What the tutorial says, on a paper above the board whose tip points at the speaker. While it waits to be read, a press anywhere reads on.
/// </summary>
public sealed class TutorialDialogView : Component
{
    const float FirstDelay = 1.5f, Left = 318, Top = 58, Width = 826, Height = 92, TipWidth = 32, TipHeight = 24, PortraitSize = 72, Inset = 10,
        GapToParty = 14, Lowest = 544, MenuWidth = 64;

    /// <summary>Below the party's texts there is room for the arrow that stands on the button in the corner.</summary>
    const float LeftBelowTexts = 250;

    /// <summary>Right of the party's texts, above that arrow.</summary>
    const float LeftBesideTexts = 912, TopBesideTexts = 456, WidthBesideTexts = 354;

    Label _label = null!;
    Image _portrait = null!;
    CanvasGroup _group = null!;
    SceneObject _view = null!, _next = null!, _overlay = null!, _balloonTail = null!;
    TutorialDialogSet? _dialogSet;
    AdventurersView _adventurersView = null!;
    CreatureCardViewsManager _creatureCardViewsManager = null!;
    bool _isFirstDialog = true;
    float _top = Top;

    public event TutorialNextClickedAction? EventTutorialNextClicked;

    public TutorialPointers Pointers { get; private set; } = null!;

    /// <summary>Whether a note of the bar lies where the paper is, which makes way for it.</summary>
    internal Func<bool> IsNoteOpen { get; set; } = () => false;
    internal Action CloseNote { get; set; } = () => { };

    public static TutorialDialogView Build(SceneObject screen) => Builders.Build(() =>
    {
        var place = Ui.Node(screen, "Tutorial");
        return place.Add<TutorialDialogView>(it =>
        {
            it.Pointers = TutorialPointers.Build(place);
            it.Pointers.RoomAt = it.RoomAt;
            it._overlay = Ui.Node(place, "Anywhere");
            // All but the corner with the button of the menu.
            foreach (var (right, top) in (ReadOnlySpan<(float, float)>)[(0, GameStatusPresenter.Height), (MenuWidth, 0)])
            {
                var part = Ui.Node(it._overlay, "Part");
                part.Rect.Fill(0, 0, right, top);
                part.Add<Image>(image => image.Colour = Colours.Clear);
                part.Add<TutorialOverlay>(overlay => overlay.Clicked = it.OnClickAnywhere);
            }
            it._view = Ui.Plate(place, "Note").Owner.At(Left, Top, Width, Height);
            it._group = it._view.Add<CanvasGroup>();
            it._view.Add<TutorialOverlay>(note => note.Clicked = it.OnClickAnywhere);
            it._balloonTail = Ui.Picture(it._view, "UI/NoteTip").Owner;
            it._portrait = Ui.Picture(it._view, "Adventurer/WarriorPortrait").At(Inset, Inset, PortraitSize, PortraitSize);
            it._label = Ui.Text(it._view, "", 23).Shrinking(15, wrap: true);
            it._label.Colour = Colours.Ink;
            it._next = Ui.Button(it._view, Texts.Core.Next, it.OnEventTutorialNextClicked, PlateSet.Amber, "ic_next", height: 46).Owner
                .At(Width - 174, 22, 152, 46);
            GamepadButtonIcon.Build(it._next, ActionType.Confirm, alwaysVisible: true, height: 0);
            it._overlay.SetActive(false);
            it._view.SetActive(false);
        });
    });

    /// <summary>How far down from the upper edge of the window it covers the board.</summary>
    internal float LowerEdge => _view.ActiveSelf && _adventurersView.EndOfDetails == null ? _top + Height : 0;

    public void Initialize(AdventurersView adventurersView, CreatureCardViewsManager creatureCardViewsManager) =>
        (_adventurersView, _creatureCardViewsManager) = (adventurersView, creatureCardViewsManager);

    public void Setup(TutorialDialogSet? dialogSet)
    {
        _dialogSet = dialogSet;
        Refresh();
    }

    public void Refresh() => Routines.Run(RefreshAfterDelay(), linkedTo: Owner);

    /// <summary>Whoever has read a note first comes back to what is said.</summary>
    public void OnEventTutorialNextClicked()
    {
        if (_group.Alpha == 0)
        {
            CloseNote();
            return;
        }
        EventTutorialNextClicked?.Invoke();
        Refresh();
    }

    protected override void OnLateUpdate()
    {
        if (_view.ActiveSelf && _dialogSet?.CurrentDialog is { } dialog)
            Place(dialog.Speaker);
        var isAside = IsNoteOpen();
        (_group.Alpha, _group.BlocksPointer) = (isAside ? 0 : 1, !isAside);
    }

    /// <summary>A way to another place that is spoken of can be tried.</summary>
    void OnClickAnywhere(PointerEvent pointer)
    {
        if (Pointers.WayAt(pointer.Position) is { } way)
            way.IsOn = true;
        else if (_dialogSet?.CurrentDialog is { HasNextButton: true })
            OnEventTutorialNextClicked();
    }

    IEnumerator RefreshAfterDelay()
    {
        yield return Wait.Seconds(_isFirstDialog ? FirstDelay : float.Epsilon);
        _isFirstDialog = false;
        var dialog = _dialogSet?.CurrentDialog;
        _view.SetActive(dialog != null);
        _overlay.SetActive(dialog is { HasNextButton: true });
        if (dialog == null)
            yield break;
        _label.Words = dialog.Text;
        _next.SetActive(dialog.HasNextButton);
        ShowPortrait(dialog.Speaker);
        var left = _portrait.Owner.ActiveSelf ? 2 * Inset + PortraitSize : 26;
        _label.Rect.Fill(left, 9, dialog.HasNextButton ? 206 : 26, 9);
        Place(dialog.Speaker);
    }

    void ShowPortrait(TutorialSpeakerType speaker)
    {
        var isOfParty = speaker is TutorialSpeakerType.Warrior or TutorialSpeakerType.Cleric or TutorialSpeakerType.Ranger or TutorialSpeakerType.Rogue;
        _portrait.Owner.SetActive(isOfParty);
        if (isOfParty)
            _portrait.Sprite = Sprites.Get($"Adventurer/{speaker}Portrait");
    }

    /// <summary>The texts of the party are often what is spoken of: then the paper lies below them, or beside them once an entry has unfolded.</summary>
    void Place(TutorialSpeakerType speaker)
    {
        var details = _adventurersView.EndOfDetails;
        _top = details is { } end ? MathF.Min(end + GapToParty, Lowest) : Top;
        if (details + GapToParty > Lowest && !_next.ActiveSelf)
            _view.At(LeftBesideTexts, TopBesideTexts, WidthBesideTexts, Height);
        else
            _view.At(details == null ? Left : LeftBelowTexts, _top, Width, Height);
        PointAt(speaker);
    }

    float RoomAt(float x) => Rect.Height - (x is > Left and < Left + Width ? LowerEdge : 0);

    /// <summary>To the left at an adventurer's entry, if it is beside the paper, or down at a creature.</summary>
    void PointAt(TutorialSpeakerType speaker)
    {
        var pixel = speaker switch
        {
            TutorialSpeakerType.Warrior => _adventurersView.PositionForDialogView(AdventurerId.WarriorId),
            TutorialSpeakerType.Cleric => _adventurersView.PositionForDialogView(AdventurerId.ClericId),
            TutorialSpeakerType.Ranger => _adventurersView.PositionForDialogView(AdventurerId.RangerId),
            TutorialSpeakerType.Rogue => _adventurersView.PositionForDialogView(AdventurerId.RogueId),
            TutorialSpeakerType.Bandit => _creatureCardViewsManager.PositionForDialogView(AdversityCardId.BanditId),
            _ => default,
        };
        _balloonTail.SetActive(pixel != default);
        if (_view.Rect.FromScreen(pixel.AsVector2()) is not { } point)
            return;
        point -= _view.Rect.Area.Min;
        var isCreature = speaker == TutorialSpeakerType.Bandit;
        if (!isCreature && (point.X > TipWidth || point.Y < 0 || point.Y > Height))
        {
            _balloonTail.SetActive(false);
            return;
        }
        var tip = _balloonTail.Rect;
        tip.Place(0, 0, 0, 0, TipWidth, TipHeight);
        tip.Pivot = new Vector2(0.5f);
        tip.AnchoredPosition = isCreature ? new Vector2(Math.Clamp(point.X, TipWidth, _view.Rect.Width - TipWidth), -5)
            : new Vector2(-5, Math.Clamp(point.Y, TipWidth, Height - TipWidth));
        _balloonTail.Transform.LocalEuler = new Vector3(0, 0, isCreature ? 0 : -90);
    }
}

/// <summary>Takes presses anywhere.</summary>
sealed class TutorialOverlay : Component, IPointerClick
{
    public Action<PointerEvent> Clicked { get; set; } = null!;

    void IPointerClick.OnPointerClick(PointerEvent pointer) => Clicked(pointer);
}
