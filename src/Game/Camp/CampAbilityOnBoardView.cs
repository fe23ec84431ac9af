using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What the resting adventurer alone can do, as it stands in the camp. It takes the same dice as its place in the party's panel.</summary>
public sealed class CampAbilityOnBoardView : Component
{
    CampPlaceDiceView _tile = null!;
    SceneObject _labels = null!;
    CampAdventurerSpecialActionType _action;

    public event Action? EventClicked;
    public event Func<Dice, bool>? EventDiceDropped;

    /// <param name="labels">Takes the name of the place.</param>
    public static CampAbilityOnBoardView Build(SceneObject camp, SceneObject labels)
    {
        var place = new SceneObject("Camp ability", camp);
        return place.Add<CampAbilityOnBoardView>(it =>
        {
            (it._tile, it._labels) = (CampPlaceDiceView.Build(place, "Special action"), Ui.Node(labels, "Special action"));
            it._tile.SetupDescription(it._labels);
            // Gamepad and keyboard reach the place in the panel.
            it._tile.SelectableComponentUIParent.SetActive(false);
            it.Hide();
        });
    }

    /// <summary>The camp outlives a game, and keeps what lay there at its end.</summary>
    SpecialPlace? Place => field ??= Scenes.FindAll<SpecialPlace>(inactive: true).FirstOrDefault();

    public bool ShowDetails { set => _tile.ShowDetails = value; }

    /// <summary>The fire can't take more.</summary>
    public bool IsWoodUseless
    {
        get;
        set
        {
            field = value;
            RefreshWarning();
        }
    }

    public DiceOnBoard GetDiceView() => _tile.GetDiceView();

    /// <param name="isActive">Whether the chosen die fits, if there is one.</param>
    public void Show(Adventurer adventurer, AdventurerVisualData visualData, bool? isActive)
    {
        Place?.Show(adventurer.SpecialActionType);
        if (Place?.DiePlace is not { } marker)
            return;
        _action = adventurer.SpecialActionType;
        RefreshWarning();
        Owner.SetActive(true);
        _labels.SetActive(true);
        _tile.MoveTo(marker);
        _tile.StandFor(marker, isSeenOverOthers: true);
        _tile.Describe($"CampAction/{adventurer.SpecialActionType}", visualData.LocalizedCampActionTitle, visualData.LocalizedCampActionDescription);
        if (adventurer.SpecialActionPlace?.GetDiceAtPlace(0) is { Value: > 0 } dice)
            _tile.SetDice(dice);
        else
            _tile.HideDice(CampRequirements.Of(adventurer), isActive);
    }

    /// <summary>Nobody rests.</summary>
    public void Hide()
    {
        Owner.SetActive(false);
        _labels.SetActive(false);
        Place?.Show(CampAdventurerSpecialActionType.Invalid);
    }

    void RefreshWarning() => _tile.ShowNoEffectWarning = IsWoodUseless && _action == CampAdventurerSpecialActionType.WoodAxe;

    protected override void OnCreated()
    {
        _tile.OnCampPlaceDiceClick += _ => EventClicked?.Invoke();
        _tile.OnCampPlaceDiceDropped += (dice, _) => EventDiceDropped?.Invoke(dice) == true;
    }
}
