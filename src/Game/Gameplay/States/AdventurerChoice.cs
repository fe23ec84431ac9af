using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>The player picks one adventurer and confirms the choice.</summary>
public abstract class AdventurerChoice : GameplayControllerState
{
    protected Adventurer? _selectedAdventurer;

    /// <summary>What the choice of this adventurer answers; none when nothing of the kind is asked.</summary>
    protected abstract PerformedActionData_core? Answer(Adventurer adventurer);

    public override bool IsAdventurerActive(Adventurer adventurer) => Answer(adventurer) is { } answer && IsLegal(answer);

    /// <summary>Anybody can be looked at. Who can't be chosen is told why at once, and the button stays dark.</summary>
    public override void OnAdventurerClicked(Adventurer adventurer)
    {
        SetSelectedAdventurer(adventurer);
        _selectedAdventurer = adventurer;
        PlaySound("SOUND_CLICK");
        RefreshConfirmButton();
        if (Answer(adventurer) is { } answer && gameModel.IsActionLegal(answer) is var status && status != ActionStatus_core.Ok)
            Refuse(status);
    }

    /// <summary>Dice and cards stand for their owner.</summary>
    public override void OnDiceClicked(Dice dice) => OnAdventurerClicked(gameModel.AdventurerManager.GetAdventurerById(dice.Id.AdventurerId)!);
    public override void OnAbilityCardClicked(AbilityCard abilityCard) => OnAdventurerClicked(abilityCard.GetOwner(gameModel));

    /// <summary>The first press selects the first adventurer, later ones go up the panel.</summary>
    public override void OnNavigationUp() => SelectNeighbour(-1, fromNobody: 0);
    public override void OnNavigationDown() => SelectNeighbour(1, fromNobody: gameModel.Adventurers.Count - 1);

    public override void OnConfirmButtonClicked()
    {
        if (_selectedAdventurer == null)
        {
            Refuse(ActionStatus.AdventurerNotSelected);
            return;
        }
        if (Answer(_selectedAdventurer) is { } answer)
            performActionWithConfirmSound(answer);
        else
            DebugLogger_core.LogError("missing case");
        decideNextState();
    }

    protected void RefreshConfirmButton() => EndPhaseView.NeedToSelectSthBeforeConfirm =
        _selectedAdventurer == null || !IsAdventurerActive(_selectedAdventurer);

    void SelectNeighbour(int step, int fromNobody)
    {
        var adventurers = gameModel.Adventurers;
        var current = _selectedAdventurer == null ? -1 : adventurers.ToList().IndexOf(_selectedAdventurer);
        var next = current < 0 ? fromNobody : Math.Clamp(current + step, 0, adventurers.Count - 1);
        if (next != current)
            OnAdventurerClicked(adventurers[next]);
    }
}
