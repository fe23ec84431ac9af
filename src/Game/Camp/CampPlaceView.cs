using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.View;

public delegate bool DiceDroppedOnCampPlaceAction(Dice dice, CampPlaceType campPlaceType, int placeIndex);

/// <summary>A place of the camp with its tiles.</summary>
public class CampPlaceView : Component
{
    protected readonly List<CampPlaceDiceView> diceViewsList = [];
    VisibleElementsData _lastVisibleData = VisibleElementsData.Empty;

    public event Action<CampPlaceType, int>? OnCampPlaceClickedListener;
    public event DiceDroppedOnCampPlaceAction? OnDiceDroppedOnCampPlaceListener;

    public CampPlaceType CampPlaceType { get; private set; }

    /// <summary>Warns that a die would change nothing here.</summary>
    public bool ShowNoEffectWarning { set => diceViewsList.ForEach(slot => slot.ShowNoEffectWarning = value); }

    /// <summary>The tile that gamepad and keyboard reach: the first one without a die.</summary>
    public SelectableComponentUI? FocusNode => diceViewsList.ElementAtOrDefault(FocusIndex)?.SelectableComponentUI;
    public virtual int FocusIndex => diceViewsList.FindIndex(slot => slot.SelectableComponentUIParent.ActiveSelf);

    public static T Build<T>(SceneObject camp, CampPlaceType type, int slots) where T : CampPlaceView, new() =>
        new SceneObject(type.ToString(), camp).Add<T>(it =>
        {
            it.CampPlaceType = type;
            it.diceViewsList.AddRange(Enumerable.Range(1, slots).Select(number => CampPlaceDiceView.Build(it.Owner, $"{type} {number}")));
        });

    /// <summary>Brings the tiles to their places. The middle one bears the name.</summary>
    public void Setup(ICampPlaceTransformsProvider? places, SceneObject labels)
    {
        for (var i = 0; i < diceViewsList.Count; i++)
        {
            if (places?.GetTransformOfDicePlace(CampPlaceType, i) is { } marker)
            {
                diceViewsList[i].MoveTo(marker);
                if (i < Parts)
                    diceViewsList[i].StandFor(marker, i, Parts);
                marker.Owner.SetActive(false);
            }
            SetupLabel(i, labels);
        }
    }

    public virtual void Refresh(ICampManager campManager, IViewsStateProvider viewsStateProvider, VisibleElementsData visibleData)
    {
        _lastVisibleData = visibleData;
        var place = campManager.GetCampPlace(CampPlaceType)!;
        for (var i = 0; i < diceViewsList.Count; i++)
            if (DiceAt(place, i) is { } dice)
                diceViewsList[i].SetDice(dice);
            else
                diceViewsList[i].HideDice(CampRequirements.Of(CampPlaceType, i, campManager, visibleData.SoftUsedRunes),
                    visibleData.MarkedDices.Count == 0 ? null : viewsStateProvider.IsCampPlaceActive(CampPlaceType, i));
        RefreshFocusNodes(place);
        RefreshDetails();
    }

    /// <returns>Invalid when the focus is elsewhere.</returns>
    public CampPlaceType GetCampPlaceWithFocus(out int placeIndex)
    {
        placeIndex = diceViewsList.FindIndex(slot => slot.SelectableComponentUI.HasFocus());
        if (placeIndex >= 0)
            return CampPlaceType;
        placeIndex = 0;
        return CampPlaceType.Invalid;
    }

    internal RectTransform FirstTilePlace => diceViewsList[0].TilePlace;

    public DiceOnBoard? GetDiceView(int placeIndex) => diceViewsList.ElementAtOrDefault(placeIndex)?.GetDiceView();

    protected virtual void SetupLabel(int index, SceneObject labels)
    {
        if (index == (diceViewsList.Count - 1) / 2)
            Name(diceViewsList[index], labels, $"CampPlace/{CampPlaceType}", CampPlaceType.ToString());
    }

    /// <param name="sign">Stands before the name.</param>
    protected static void Name(CampPlaceDiceView slot, SceneObject labels, string sign, string term, float noteAlignment = 0.5f)
    {
        slot.SetupDescription(labels, noteAlignment);
        slot.Describe(sign, Texts.Of($"CampActions/LKey_{term}"), Texts.Of($"CampActions/LKey_{term}_Desc"), Texts.Of($"CampActions/LKey_{term}_Extra"));
    }

    /// <summary>How many parts of the place's thing have a meaning of their own.</summary>
    protected virtual int Parts => 1;

    /// <summary>A tile with a die stands for the next free one.</summary>
    protected virtual int Meant(int index) => diceViewsList[index].IsFree || FocusIndex < 0 ? index : FocusIndex;

    protected virtual Dice? DiceAt(ICampPlace place, int index) => place.GetDiceAtPlace(index);
    protected virtual void RefreshFocusNodes(ICampPlace place)
    {
        var free = diceViewsList.Count == 1 ? 0 :
            Enumerable.Range(0, diceViewsList.Count).FirstOrDefault(i => place.GetDiceAtPlace(i) == null, -1);
        for (var i = 0; i < diceViewsList.Count; i++)
            diceViewsList[i].SelectableComponentUIParent.SetActive(i == free);
    }

    protected virtual bool IsSelected(VisibleElementsData data, int index) => data.SelectedCampPlaceType == CampPlaceType;

    /// <summary>The tiles of a place share one note.</summary>
    protected virtual bool IsExplained(int index, Predicate<CampPlaceDiceView> isMeant) => diceViewsList.Exists(isMeant);

    protected override void OnCreated()
    {
        foreach (var (index, slot) in diceViewsList.Index())
        {
            slot.OnCampPlaceDiceClick += _ => OnCampPlaceClickedListener?.Invoke(CampPlaceType, Meant(index));
            slot.OnCampPlaceDiceDropped += (dice, _) => OnDiceDroppedOnCampPlaceListener?.Invoke(dice, CampPlaceType, Meant(index)) ?? false;
            slot.EventLookChanged += RefreshDetails;
            slot.SelectableComponentUI.OnEnter += RefreshDetails;
            slot.SelectableComponentUI.OnExit += RefreshDetails;
        }
    }

    /// <summary>What the pointer rests on explains itself; with gamepad or keyboard, what has the focus.</summary>
    protected void RefreshDetails()
    {
        var isByFocus = RewiredMovraInputManager.Instance.CurrentControllType != ControllType.MOUSE_OR_TOUCH;
        for (var i = 0; i < diceViewsList.Count; i++)
            diceViewsList[i].ShowDetails = IsSelected(_lastVisibleData, i)
                || IsExplained(i, slot => slot.IsLookedAt || isByFocus && slot.SelectableComponentUI.HasFocus());
    }
}
