using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>How the party panel shows ability cards.</summary>
public enum AbilityVisibilityStateType
{
    Hide, ShowSelectedAdventurerAbilityCardSlots, ShowAbilityCardDetails, ShowCampAbilityDetails, ShowCampAbility,
}

/// <summary>Whether something on the board can be chosen now.</summary>
public enum InteractiveElementStateType { Default, Active, Inactive }

/// <summary>What the board shows and marks. Collections are shared, not copied.</summary>
public struct VisibleElementsData
{
    public IReadOnlyCollection<Adventurer> VisibleAdventurers;
    public Adventurer? SelectedAdventurer;
    public IReadOnlyCollection<Dice> MarkedDices;

    /// <summary>The dice that lie on runes before these are triggered.</summary>
    public IReadOnlyDictionary<RuneType, Dice>? SoftUsedRunes;
    public CreatureCard? MarkedTamedCreature;
    public AbilityVisibilityStateType AbilityVisibilityState;

    /// <summary>The ability card whose effect is being played.</summary>
    public AbilityCard? CurrentAbilityCard;

    /// <summary>The ability card that the player looks at.</summary>
    public AbilityCard? SelectedAbilityCard;
    public CampPlaceType SelectedCampPlaceType;
    public int SelectedCampPlaceIndex;
    public bool IsSpecialCampActionSelected;
    public IReadOnlyCollection<AbilityCard> MarkedAbilityCards;
    public bool ShowUnequippedCards;

    public VisibleElementsData(
        IReadOnlyCollection<Adventurer> visibleAdventurers, Adventurer? selectedAdventurer, IReadOnlyCollection<Dice>? markedDices,
        IReadOnlyDictionary<RuneType, Dice>? softUsedRunes, CreatureCard? markedTamedCreature,
        AbilityVisibilityStateType abilityVisibilityState, AbilityCard? currentAbilityCard, AbilityCard? selectedAbilityCard,
        CampPlaceType selectedCampPlaceType, int selectedCampPlaceIndex, bool isSpecialCampActionSelected,
        IReadOnlyCollection<AbilityCard>? markedAbilityCards, bool showUnequippedCards)
    {
        (VisibleAdventurers, SelectedAdventurer, MarkedDices) = (visibleAdventurers, selectedAdventurer, markedDices ?? []);
        (SoftUsedRunes, MarkedTamedCreature, AbilityVisibilityState) = (softUsedRunes, markedTamedCreature, abilityVisibilityState);
        (CurrentAbilityCard, SelectedAbilityCard) = (currentAbilityCard, selectedAbilityCard);
        (SelectedCampPlaceType, SelectedCampPlaceIndex) = (selectedCampPlaceType, selectedCampPlaceIndex);
        IsSpecialCampActionSelected = isSpecialCampActionSelected;
        (MarkedAbilityCards, ShowUnequippedCards) = (markedAbilityCards ?? [], showUnequippedCards);
    }

    public VisibleElementsData(IReadOnlyCollection<Adventurer> visibleAdventurers, Adventurer? selectedAdventurer,
        AbilityVisibilityStateType abilityVisibilityState, bool showUnequippedCards)
        : this(visibleAdventurers, selectedAdventurer, null, null, null, abilityVisibilityState, null, null, CampPlaceType.Invalid, -1,
            false, null, showUnequippedCards)
    { }

    public VisibleElementsData(Adventurer? selectedAdventurer, VisibleElementsData source)
    {
        this = source;
        SelectedAdventurer = selectedAdventurer;
    }

    public VisibleElementsData(AbilityCard? selectedAbilityCard, Adventurer? selectedAdventurer, VisibleElementsData source)
    {
        this = source;
        (SelectedAbilityCard, SelectedAdventurer) = (selectedAbilityCard, selectedAdventurer);
    }

    public VisibleElementsData(CampPlaceType campPlaceType, int placeIndex, VisibleElementsData source)
    {
        this = source;
        (SelectedCampPlaceType, SelectedCampPlaceIndex) = (campPlaceType, placeIndex);
    }

    public static VisibleElementsData Empty => new([], null, AbilityVisibilityStateType.Hide, false);

    public readonly bool ShowDetails =>
        AbilityVisibilityState is AbilityVisibilityStateType.ShowAbilityCardDetails or AbilityVisibilityStateType.ShowCampAbilityDetails;
}
