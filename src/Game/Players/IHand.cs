using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;

namespace Movra.Game.Players;

/// <summary>What somebody does at the table with dice, cards and buttons.</summary>
public interface IHand
{
    /// <summary>Whether it is still doing what was asked last.</summary>
    bool IsBusy { get; }

    void Click(Dice dice);
    void Click(Adventurer adventurer);
    void Click(AbilityCard card);
    void Click(LocationCard card);

    /// <summary>A card of the creature line.</summary>
    void Click(IAdversityCard card);
    void ClickInGraveyard(CreatureCard card);
    void ClickTamed(CreatureCard creature, Adventurer owner);

    /// <summary>The button on a card that uses it without a die.</summary>
    void ClickToExhaust(AbilityCard card);

    void Drop(Dice dice, CreatureCard target);
    void Drop(Dice dice, AbilityCard target);
    void Drop(Dice dice, CampPlaceType place, int slot);

    /// <summary>The own place in the camp of the one who rests.</summary>
    void DropOnCampAbility(Dice dice, Adventurer resting);

    void RollDices();
    void WakeRunes();
    void Confirm();

    /// <summary>Answers a question that lies over the board.</summary>
    void Agree();
    void GoTo(WorldPositionType position);

    /// <summary>Lays scouted cards on the top of the deck and at its bottom.</summary>
    void Arrange(IReadOnlyList<AdversityCardId> top, IReadOnlyList<AdversityCardId> bottom);
    void ClickBoss(AdversityCardId card);

    /// <summary>Begins another game when one is over.</summary>
    void PlayAgain();
}
