using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>An adventurer who can join the party. Whoever the pointer or the focus stands on is looked at more closely.</summary>
public sealed class AdventurerCardToSelectView : Component, IPointerEnter, IPointerClick
{
    const float _highlightAlpha = 0.8f, _highlightTime = 0.2f, _inactiveAlpha = 0.7f;
    const float ButtonHeight = 44;

    Label _adventurerName = null!, _range = null!;
    Image _mainImage = null!, _colour = null!, _meleeIcon = null!, _rangeIcon = null!, _highlight = null!;
    CanvasGroup _highlightsCanvasGroup = null!, _inactiveShade = null!, _addButtonCanvasGroup = null!;
    UIOnClickEventDetector? _onClickDetector;
    Button? _detailsButton, _addButton;
    double _clickedAt = double.MinValue;

    public event Action<AdventurerCardToSelectView>? OnClick;
    public event Action<AdventurerCardToSelectView>? OnSelect;
    public event Action<AdventurerCardToSelectView>? OnDetailsButtonClick;

    public AdventurerVisualData? AdventurerVisualData { get; private set; }
    public bool IsHighlighted { get; private set; }
    public SelectableComponentUI SelectableComponentUI { get; private set; } = null!;
    public bool IsAdventurerSet => AdventurerVisualData != null;

    /// <param name="canBeChosen">Cards that only show somebody have no buttons.</param>
    public static AdventurerCardToSelectView Build(SceneObject parent, float x, float y, float width, bool named = true, bool canBeChosen = false)
    {
        const float edge = 5;
        var high = width * 4 / 3;
        var place = Ui.Plate(parent, "Panel").Owner.At(x, y, width, high + (named ? 44 : 10));
        var card = place.Add<AdventurerCardToSelectView>();
        card._mainImage = Ui.Picture(place, "Adventurer/RandomImage", keepAspect: false).At(edge, edge, width - 2 * edge, high - 6);
        card._colour = Ui.Node(place, "Colour").At(edge, high - 2, width - 2 * edge, 5).Add<Image>();
        card._adventurerName = MenuLook.Bold(place, "", 22, TextAlign.Centre).At(10, high + 5, width - 20, 34);
        card._adventurerName.Owner.SetActive(named);
        card._inactiveShade = BuildShade(place, edge, width, high);
        var range = Ui.Plate(place, "Panel", 8).Owner.At(edge, edge, 62, 34);
        card._meleeIcon = Ui.Sign(range, "Attack", Colours.PaperEdge).At(9, 5, 24, 24);
        card._rangeIcon = Ui.Sign(range, "Range", Colours.PaperEdge).At(9, 5, 24, 24);
        card._range = MenuLook.Bold(range, "", 21).At(39, 1, 20, 32);
        card._highlight = Ui.Plate(place, "FrameChosen");
        card._highlight.Rect.Fill(-5, -5, -5, -5);
        card._highlightsCanvasGroup = card._highlight.Owner.Add<CanvasGroup>();
        card._highlight.CatchesPointer = false;
        if (canBeChosen)
            card.AddButtons(width);
        card.SetHighlight(false, animated: false);
        return card;
    }

    static CanvasGroup BuildShade(SceneObject place, float edge, float width, float high)
    {
        var shade = Ui.Node(place, "Joined").At(edge, edge, width - 2 * edge, high - 6);
        shade.Add<Image>(image => (image.Colour, image.CatchesPointer) = (Colours.Ink.Fade(_inactiveAlpha), false));
        Ui.Picture(shade, "UI/CheckBoxTicked").At(width / 2 - 27, 79, 44, 44);
        MenuLook.Bold(shade, Texts.MainMenu.Party_Joined, 18, TextAlign.Centre).At(7, 127, width - 24, 26);
        return shade.Add<CanvasGroup>(group => (group.Alpha, group.BlocksPointer) = (0, false));
    }

    void AddButtons(float width)
    {
        Owner.Add<Button>(button => button.Transition = Transition.None);
        _onClickDetector = Owner.Add<UIOnClickEventDetector>();
        _onClickDetector.OnClick += _ => OnClick?.Invoke(this);
        Owner.Add<PlaySoundOnClick>(sound => sound.SoundId = SoundType_core.IdOf(SoundType_core.Click));
        // Without a pointer, looking is enough for the one and confirming for the other.
        SelectableComponentUI = Owner.Add<SelectableComponentUI>();
        SelectableComponentUI.OnEnter += () => OnClick?.Invoke(this);
        SelectableComponentUI.OnClicked += _ => OnSelect?.Invoke(this);
        _addButton = Ui.Button(Owner, Texts.MainMenu.Party_Add, () => OnSelect?.Invoke(this), PlateSet.Amber, "ic_create", ButtonHeight);
        // It grows up from the lower edge of the picture.
        _addButton.Rect.Place(0, 0, 12, 52, width - 24, ButtonHeight);
        _addButtonCanvasGroup = _addButton.Owner.Add<CanvasGroup>();
        _detailsButton = Ui.Button(Owner, "", () => OnDetailsButtonClick?.Invoke(this), sign: "Search", height: 34).At(width - 54, 8, 46, 38);
        TextTooltipTrigger.Build(_detailsButton.Owner, Texts.MainMenu.Party_Details);
        _addButton.Owner.Add<SelectableComponentUI>(node => node.IgnoreOnAutomaticTransitions = true);
        FocusLinks.Below(_detailsButton.Owner.Add<SelectableComponentUI>(), SelectableComponentUI);
        SetAddButton(false, animated: false);
    }

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => OnClick?.Invoke(this);

    /// <summary>A double click does what the button on the card does.</summary>
    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left)
            return;
        if (Time.RealNow - _clickedAt < EventSystem.DoubleClick)
            OnSelect?.Invoke(this);
        _clickedAt = Time.RealNow;
    }

    public void Setup(AdventurerVisualData? data)
    {
        AdventurerVisualData = data;
        _adventurerName.Words = data?.LocalizedName ?? "???";
        _mainImage.Sprite = data?.Image ?? Sprites.Get("Adventurer/RandomImage");
        _colour.Colour = data == null ? Colours.QuietLine : AdventurerColours.Of(data.ModelDataId);
        _meleeIcon.Owner.SetActive(data is not { IsRanged: true });
        _rangeIcon.Owner.SetActive(data is { IsRanged: true });
        _range.Text = data == null ? "?" : $"{data.Range}";
    }

    public void SetHighlight(bool set, bool animated)
    {
        IsHighlighted = set;
        Tweens.Kill(_highlight);
        var alpha = set ? _highlightAlpha : 0;
        if (animated && Owner.ActiveInHierarchy)
            _highlight.FadeTo(alpha, _highlightTime);
        else
            _highlight.Alpha = alpha;
        _detailsButton?.Owner.SetActive(set);
    }

    public void SetAddButton(bool set, bool animated)
    {
        if (_addButton == null)
            return;
        Tweens.Kill(_addButtonCanvasGroup);
        if (set)
            _addButton.Owner.SetActive(true);
        if (animated)
            Tween.Value(_addButtonCanvasGroup.Alpha, set ? 1 : 0, _highlightTime, Unfold, _addButtonCanvasGroup)
                .OnComplete(() => _addButton.Owner.SetActive(set));
        else
        {
            Unfold(set ? 1 : 0);
            _addButton.Owner.SetActive(set);
        }

        void Unfold(float share)
        {
            _addButtonCanvasGroup.Alpha = share;
            _addButton.Rect.SizeDelta = _addButton.Rect.SizeDelta with { Y = ButtonHeight * share };
        }
    }

    /// <summary>Who is in the party already lies in the dark.</summary>
    public void SetAvailableToSelect(bool isAvailable) => _inactiveShade.FadeTo(isAvailable ? 0 : 1, _highlightTime);

    public void EnableHighlights()
    {
        _highlightsCanvasGroup.Alpha = 0;
        _highlightsCanvasGroup.FadeTo(1, 0.1f).Delay(0.15f).Ease(Eases.InCirc);
    }

    public void DisableHighlights() => _highlightsCanvasGroup.FadeTo(0, 0.1f).Ease(Eases.OutCirc);
}
