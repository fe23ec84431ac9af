using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>The player chooses a number of ability cards.</summary>
public abstract class AbilityCardsChoice : GameplayControllerState
{
    protected readonly List<AbilityCard> _selectedCards = [];
    IReadOnlyCollection<Adventurer> _adventurers = [];

    /// <summary>How many cards are asked for.</summary>
    protected abstract int Count { get; }

    /// <summary>Why a card can't be chosen, or that it can.</summary>
    protected abstract ActionStatus_core CanBeChosen(AbilityCard card);

    /// <summary>Whether a press on a chosen card leaves it out again.</summary>
    protected virtual bool CanBeLeftOut => true;

    public override InteractiveElementStateType IsAbilityCardActive(AbilityCard card) =>
        CanBeChosen(card) == ActionStatus_core.Ok ? InteractiveElementStateType.Active : InteractiveElementStateType.Inactive;

    public override void OnSetActive() => EnterFirstAbilityDetailsSelectableComponentUI(_adventurers);

    /// <summary>One card too many takes the place of the last one.</summary>
    public override void OnAbilityCardClicked(AbilityCard abilityCard)
    {
        var status = CanBeChosen(abilityCard);
        if (status != ActionStatus_core.Ok)
        {
            TriggerWarning(status);
            return;
        }
        PlaySound("SOUND_CLICK");
        if (!_selectedCards.Contains(abilityCard))
        {
            if (_selectedCards.Count == Count)
                _selectedCards.RemoveAt(Count - 1);
            _selectedCards.Add(abilityCard);
        }
        else if (CanBeLeftOut)
            _selectedCards.Remove(abilityCard);
        RefreshChoice();
    }

    /// <summary>Where exactly as many cards are left as are asked for, they are chosen already.</summary>
    protected void ChooseWithoutChoice(IReadOnlyCollection<Adventurer> adventurers)
    {
        _adventurers = adventurers;
        _selectedCards.Clear();
        var cards = adventurers.SelectMany(adventurer => adventurer.EquippedAbilityCards)
            .Where(card => CanBeChosen(card) == ActionStatus_core.Ok).ToList();
        if (cards.Count == Count)
            _selectedCards.AddRange(cards);
        RefreshChoice();
        OnSetActive();
    }

    protected MovraList_core<AbilityCardId> ChosenIds => new(_selectedCards.ConvertAll(card => card.Id));

    void RefreshChoice()
    {
        SetMarkedAbilityCards(_selectedCards);
        EndPhaseView.NeedToSelectSthBeforeConfirm = _selectedCards.Count != Count;
    }
}
