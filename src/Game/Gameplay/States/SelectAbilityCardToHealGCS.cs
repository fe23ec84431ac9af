using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>The player heals exhausted ability cards.</summary>
public class SelectAbilityCardToHealGCS : AbilityCardsChoice
{
    SelectAbilityCardToHealEAD _ead = null!;

    protected override int Count => _ead.Count;

    /// <summary>A single card is exchanged for another one, never left out.</summary>
    protected override bool CanBeLeftOut => Count != 1;

    protected override void onEnter()
    {
        base.onEnter();
        Refresh();
    }

    /// <summary>After a refusal the choice stays; the next request begins anew.</summary>
    public override bool RefreshState()
    {
        if (gameModel.GetFirstExpected() != _ead)
            Refresh();
        return true;
    }

    protected override ActionStatus_core CanBeChosen(AbilityCard card) =>
        card.IsExhausted ? ActionStatus_core.Ok : ActionStatus.CardNotExhausted;

    public override void OnConfirmButtonClicked()
    {
        performAction(new SelectAbilityCardToHealPAD(Player, ChosenIds));
        decideNextState();
    }

    void Refresh()
    {
        _ead = Expected<SelectAbilityCardToHealEAD>()!;
        var adventurers = _ead.TargetAdventurers == AdventuresStatusType.All ? gameModel.Adventurers : gameModel.RestingAdventurers;
        SetVisibleAdventurers(adventurers);
        SetAbilityVisibilityState(AbilityVisibilityStateType.ShowAbilityCardDetails);
        SetSelectedAdventurer(null);
        ChooseWithoutChoice(adventurers);
    }
}
