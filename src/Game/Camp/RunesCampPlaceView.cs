using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The runes: each has a name and a text of its own, and says when it would change nothing.</summary>
public sealed class RunesCampPlaceView : CampPlaceView, ITermParameters
{
    ICampManager? _cachedManager;
    IReadOnlyDictionary<RuneType, Dice>? _softUsedRunes;

    /// <summary>A free rune, if possible one that would change something.</summary>
    public override int FocusIndex => _cachedManager?.GetCampPlace(CampPlaceType) is not { } place ? 0
        : Enumerable.Range(0, diceViewsList.Count).Where(index => DiceAt(place, index) == null)
            .OrderBy(index => !_cachedManager.HasRuneAnyEffect(CampEnums.ToRuneType(index))).FirstOrDefault();

    public override void Refresh(ICampManager campManager, IViewsStateProvider viewsStateProvider, VisibleElementsData visibleData)
    {
        (_cachedManager, _softUsedRunes) = (campManager, visibleData.SoftUsedRunes);
        base.Refresh(campManager, viewsStateProvider, visibleData);
        foreach (var (i, slot) in diceViewsList.Index())
        {
            slot.ShowNoEffectWarning = !campManager.HasRuneAnyEffect(CampEnums.ToRuneType(i));
            slot.RefreshDetailsLabel();
        }
    }

    public string? GetParameterValue(string name) => name switch
    {
        "HordeCount" => ValueOf(RuneType.Vanquish),
        "DurodadodiAtGraveyardCount" => ValueOf(RuneType.Seal),
        _ => null,
    };

    protected override void SetupLabel(int index, SceneObject labels)
    {
        var rune = CampEnums.ToRuneType(index);
        // The middle belongs to the button that wakes them.
        Name(diceViewsList[index], labels, $"Rune/{rune}", rune.ToString(), noteAlignment: 1 - index / 2f);
    }

    /// <summary>Each stone is a rune of its own.</summary>
    protected override int Parts => diceViewsList.Count;
    protected override int Meant(int index) => index;

    protected override Dice? DiceAt(ICampPlace place, int index) =>
        base.DiceAt(place, index) ?? _softUsedRunes?.GetValueOrDefault(CampEnums.ToRuneType(index));

    protected override void RefreshFocusNodes(ICampPlace place) { }
    protected override bool IsSelected(VisibleElementsData data, int index) =>
        base.IsSelected(data, index) && data.SelectedCampPlaceIndex == index;
    protected override bool IsExplained(int index, Predicate<CampPlaceDiceView> isMeant) => isMeant(diceViewsList[index]);

    protected override void OnCreated()
    {
        base.OnCreated();
        FocusLinks.Row([.. diceViewsList.Select(slot => slot.SelectableComponentUI)]);
    }

    protected override void OnEnabled() => Terms.AddParameters(this);
    protected override void OnDisabled() => Terms.RemoveParameters(this);

    string? ValueOf(RuneType rune) => _cachedManager?.GetValueRelatedTo(rune).ToString();
}
