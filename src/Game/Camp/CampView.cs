using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The camp with all places where the resting adventurer's dice work.</summary>
public sealed class CampView : Component
{
    const float FadeTime = 0.3f;

    static readonly CampPlaceType[] SimplePlaces =
        [CampPlaceType.ChopWood, CampPlaceType.Heal, CampPlaceType.CheckMap, CampPlaceType.ScoutAhead, CampPlaceType.Equip];

    readonly List<CampPlaceView> campPlaces = [];
    SceneObject _labels = null!, _runesLabels = null!;
    FadeHelper _labelsFading = null!, _runesLabelsFading = null!;
    [Inject(Optional = true)] readonly ICampPlaceTransformsProvider? _campPlaceTransformsProvider = null;
    [Inject(Optional = true)] readonly ICameraService? _cameraService = null;
    IViewsStateProvider? _viewsStateProvider;
    ICampManager? _campManager;
    bool _refreshRequested;
    CampPlaceType _selectedCampPlaceType;
    int _selectedCampPlaceIndex = -1;

    public event Action<CampPlaceType, int>? EventCampPlaceClicked;
    public event DiceDroppedOnCampPlaceAction? OnDiceDroppedOnCampPlaceListener;

    /// <summary>The player wants to see the runes from near.</summary>
    public event Action? EventRunesApproached;

    /// <summary>What the resting adventurer alone can do.</summary>
    public CampAbilityOnBoardView CampAbility { get; private set; } = null!;

    /// <summary>Knows what the party's panel shows, also while the player looks around.</summary>
    public IViewsStateProvider? PanelStateProvider { get; set; }

    /// <summary>For gamepad and keyboard that stands at the left of all places.</summary>
    public SelectableComponentUI? SpecialActionNode { get; set; }

    bool IsFarFromRunes => _cameraService is { CurrentWorldPosition: not WorldPositionType.Runes };

    /// <param name="screen">Takes the names of the places.</param>
    public static CampView Build(SceneObject board, SceneObject screen) => Builders.Build(() =>
    {
        var camp = new SceneObject("Camp places", board);
        return camp.Add<CampView>(it =>
        {
            (it._labels, it._runesLabels) = (Ui.Node(screen, "Camp places"), Ui.Node(screen, "Runes"));
            it.CampAbility = CampAbilityOnBoardView.Build(camp, it._labels);
            var places = new CampManager();
            foreach (var type in SimplePlaces)
                it.campPlaces.Add(CampPlaceView.Build<CampPlaceView>(camp, type, places.GetCampPlace(type)!.SlotsCount));
            it.campPlaces.Add(CampPlaceView.Build<RunesCampPlaceView>(camp, CampPlaceType.Runes,
                places.GetCampPlace(CampPlaceType.Runes)!.SlotsCount));
        });
    });

    public void Initialize(IViewsStateProvider viewsStateProvider) => _viewsStateProvider = viewsStateProvider;
    public void Setup(ICampManager campManager) => _campManager = campManager;

    public void OnGameStateChanged(GameModel model)
    {
        var isWoodUseless = model.Firewood.Level >= model.Firewood.MaxLevel;
        GetCampPlaceView(CampPlaceType.ChopWood)!.ShowNoEffectWarning = isWoodUseless;
        CampAbility.IsWoodUseless = isWoodUseless;
        Refresh();
    }

    public void RequestRefresh()
    {
        Reset();
        _refreshRequested = true;
    }

    public void Reset() => (_selectedCampPlaceType, _selectedCampPlaceIndex) = (CampPlaceType.Invalid, -1);

    /// <summary>Leads the focus to a place where the chosen die can work, if possible to the one in the middle.</summary>
    public void EnterSelectableComponentUI(Func<CampPlaceType, int, bool> canWorkAt)
    {
        var place = campPlaces
            .Where(place => place is { CampPlaceType: not CampPlaceType.Runes, FocusIndex: >= 0 } && canWorkAt(place.CampPlaceType, place.FocusIndex))
            .OrderBy(place => place.CampPlaceType != CampPlaceType.Equip).FirstOrDefault();
        (place?.FocusNode ?? SpecialActionNode)?.Enter(NavigationDirection.INVALID, true);
    }

    /// <summary>Without a die, the places don't need the focus.</summary>
    public void ExitSelectableComponentUI() => campPlaces.Select(place => place.FocusNode).Append(SpecialActionNode)
        .FirstOrDefault(node => node?.HasFocus() == true)?.Exit(true);

    public void EnterRunesSelectableComponentUI() =>
        GetCampPlaceView(CampPlaceType.Runes)?.FocusNode?.Enter(NavigationDirection.INVALID, true);

    /// <returns>Invalid, and -1, when the focus is elsewhere.</returns>
    public CampPlaceType GetCampPlaceWithFocus(out int placeIndex)
    {
        foreach (var place in campPlaces)
            if (place.GetCampPlaceWithFocus(out placeIndex) is var type and not CampPlaceType.Invalid)
                return type;
        placeIndex = -1;
        return CampPlaceType.Invalid;
    }

    public CampPlaceView? GetCampPlaceView(CampPlaceType type) => campPlaces.Find(place => place.CampPlaceType == type);

    protected override void OnCreated()
    {
        _labelsFading = new FadeHelper(_labels.Add<CanvasGroup>(), _labels, FadeTime);
        _runesLabelsFading = new FadeHelper(_runesLabels.Add<CanvasGroup>(), _runesLabels, FadeTime);
        foreach (var place in campPlaces)
        {
            place.Setup(_campPlaceTransformsProvider, place is RunesCampPlaceView ? _runesLabels : _labels);
            place.OnCampPlaceClickedListener += OnCampPlaceClicked;
            place.OnDiceDroppedOnCampPlaceListener += OnDiceDropped;
        }
        NameRunes();
    }

    /// <summary>From afar all runes have one name, and a press on it leads there.</summary>
    void NameRunes()
    {
        if (_campPlaceTransformsProvider?.GetTransformOfDicePlace(CampPlaceType.Runes, 1) is not { } middle)
            return;
        var name = CampSlotDescription.Build(_labels, "Way to the runes");
        name.Setup(middle.Position - Vector3.UnitZ);
        name.SetDetails($"<icon=CampPlace/Runes> {Texts.Game.Runes}", "");
        name.EventClicked += () => EventRunesApproached?.Invoke();
    }

    protected override void OnUpdate()
    {
        var position = _cameraService switch
        {
            null => WorldPositionType.Camp,
            { IsMoving: true } => WorldPositionType.NoType,
            // The cards that are chosen then cover half of the camp.
            { CurrentWorldPosition: WorldPositionType.Camp } when PanelStateProvider?.VisibleElementsData.ShowDetails == true => WorldPositionType.NoType,
            var camera => camera.CurrentWorldPosition,
        };
        _labelsFading.SetActive(position == WorldPositionType.Camp);
        _runesLabelsFading.SetActive(position == WorldPositionType.Runes);
    }

    protected override void OnLateUpdate()
    {
        if (!_refreshRequested)
            return;
        _refreshRequested = false;
        Refresh();
    }

    void OnCampPlaceClicked(CampPlaceType type, int index)
    {
        if (type == CampPlaceType.Runes && IsFarFromRunes)
        {
            EventRunesApproached?.Invoke();
            return;
        }
        if (IsSelected(type, index))
        {
            Reset();
            Refresh();
        }
        else
            Select(type, index);
        EventCampPlaceClicked?.Invoke(type, index);
    }

    /// <summary>A die that is dropped chooses its place, whatever was chosen before.</summary>
    bool OnDiceDropped(Dice dice, CampPlaceType type, int index)
    {
        Select(type, index);
        return OnDiceDroppedOnCampPlaceListener?.Invoke(dice, type, index) ?? false;
    }

    bool IsSelected(CampPlaceType type, int index) =>
        _selectedCampPlaceType == type && (type != CampPlaceType.Runes || _selectedCampPlaceIndex == index);

    void Select(CampPlaceType type, int index)
    {
        (_selectedCampPlaceType, _selectedCampPlaceIndex) = (type, type == CampPlaceType.Runes ? index : 0);
        if (_viewsStateProvider != null)
            Refresh(new VisibleElementsData(type, _selectedCampPlaceIndex, _viewsStateProvider.VisibleElementsData));
    }

    void Refresh()
    {
        if (_viewsStateProvider != null)
            Refresh(_viewsStateProvider.VisibleElementsData);
    }

    void Refresh(VisibleElementsData visibleData)
    {
        if (_campManager == null)
            return;
        foreach (var place in campPlaces)
            place.Refresh(_campManager, _viewsStateProvider!, visibleData);
        LinkPlaces();
    }

    /// <summary>The focus walks between the places as they lie on the ground.</summary>
    void LinkPlaces()
    {
        var (scout, equip, heal) = (Node(CampPlaceType.ScoutAhead), Node(CampPlaceType.Equip), Node(CampPlaceType.Heal));
        var (map, wood) = (Node(CampPlaceType.CheckMap), Node(CampPlaceType.ChopWood));
        SelectableComponentUI[] upper = [.. new[] { scout, equip, heal }.OfType<SelectableComponentUI>()];
        SelectableComponentUI[] lower = [.. new[] { map, wood }.OfType<SelectableComponentUI>()];
        FocusLinks.Row(upper);
        FocusLinks.Row(lower);
        foreach (var row in (ReadOnlySpan<SelectableComponentUI[]>)[lower, upper])
            if (SpecialActionNode != null && row.Length > 0)
                FocusLinks.Beside(SpecialActionNode, row[0]);
        // Whoever rests works behind the others: there it lies above them.
        foreach (var node in upper)
            node.SelectableUp = SpecialActionNode;
        SpecialActionNode?.SelectableDown = equip;
        if (lower.Length == 0)
            return;
        foreach (var node in upper)
            node.SelectableDown = node == heal ? lower[^1] : lower[0];
        lower[0].SelectableUp = equip;
        lower[^1].SelectableUp = lower.Length > 1 ? heal : equip;

        SelectableComponentUI? Node(CampPlaceType type) => GetCampPlaceView(type)?.FocusNode;
    }
}
