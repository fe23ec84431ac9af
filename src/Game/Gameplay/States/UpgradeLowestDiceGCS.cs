using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>Each adventurer may raise their lowest die.</summary>
public class UpgradeLowestDiceGCS : GameplayControllerState
{
    readonly Dictionary<AdventurerId, Dice> _selectedDicesPerAdventurer = [];

    protected override void onEnter()
    {
        base.onEnter();
        SetAbilityVisibilityState(AbilityVisibilityStateType.Hide);
        MarkLowestDices();
        SetVisibleAdventurers(gameModel.Adventurers);
        SetSelectedAdventurer(null);
        OnSetActive();
    }

    public override void OnSetActive() => EnterFirstDieSelectableComponentUI(gameModel.Adventurers);

    protected override void onExit()
    {
        base.onExit();
        _selectedDicesPerAdventurer.Clear();
        SetMarkedDices();
    }

    public override bool IsDiceActive(Dice dice) =>
        Owner(dice).GetMinDiceValue(out _) is var lowest && dice.Value == lowest && lowest < dice.MaxValue;

    public override void OnDiceClicked(Dice dice)
    {
        if (!IsDiceActive(dice))
        {
            TriggerWarning(ActionStatus.CanUpgradeOnlyLowestDice);
            return;
        }
        PlaySound("SOUND_CLICK");
        if (_selectedDicesPerAdventurer.ContainsValue(dice))
            _selectedDicesPerAdventurer.Remove(dice.Id.AdventurerId);
        else
            _selectedDicesPerAdventurer[dice.Id.AdventurerId] = dice;
        SetMarkedDices();
    }

    public override void OnSelectButtonClicked()
    {
        if (AdventurersView.GetDiceWithFocus() is { } dice)
            OnDiceClicked(dice);
    }

    public override void OnConfirmButtonClicked()
    {
        var dices = _selectedDicesPerAdventurer.Values.Select(dice => dice.Id).ToList();
        if (performAction(new UpgradeLowestDicePAD(Player, dices)) == ActionStatus_core.Ok)
            PlaySound("SOUND_POSITIVE_EFFECT");
        decideNextState();
    }

    void MarkLowestDices()
    {
        foreach (var adventurer in gameModel.Adventurers)
            if (adventurer.GetMinDiceValue(out var lowest) < lowest.MaxValue)
                _selectedDicesPerAdventurer[adventurer.Id] = lowest;
        SetMarkedDices();
    }

    void SetMarkedDices() => SetMarkedDices([.. _selectedDicesPerAdventurer.Values]);
    Adventurer Owner(Dice dice) => gameModel.AdventurerManager.GetAdventurerById(dice.Id.AdventurerId)!;
}
