/*
 * Declares what the game can be waiting for around the camp: the camp's actions and the card,
 * adventurer and location choices that go with them. Each record hands its owner to GameEAD, many
 * with flags for skipping, undoing and being virtual, and some also hold the options or limits of
 * the choice. The answer comes back as the PAD class with the same name stem, and the system
 * classes in CampActionSystems tie the two together.
 */
using Automation = Movra.Logic.ObjectCore.AutomationType_core;
using Skip = Movra.Logic.ObjectCore.SkipStateType_core;
using Undo = Movra.Logic.ObjectCore.UndoStateType_core;
using Virtual = Movra.Logic.ObjectCore.IsExpectedVirtual_core;

namespace Movra.Logic;

/// <summary>
/// Passing the owner alone leaves skip, undo and virtual at their enums' zero values and automation
/// at Never.
/// </summary>
public class CampAdventurerSpecialActionEAD(int owner) : GameEAD(owner);
public class ChopWoodEAD(int owner) : GameEAD(owner);
public class CampHealEAD(int owner) : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False);
public class CampEquipEAD(int owner) : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False);
/// <summary>
/// Undo is ruled out here and refused in CheckMapPADSystem too, so change both sides together.
/// </summary>
public class CheckMapEAD(int owner) : GameEAD(owner, Skip.CanBeSkipped, Undo.CanNotBeUndo, Virtual.False);
public class ScoutAheadEAD(int owner) : GameEAD(owner, Skip.CanBeSkipped, Undo.CanNotBeUndo, Virtual.False);
public class TriggerRunesEAD(int owner) : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False);

/// <summary>
/// Being automatic works because the answer needs nothing but the owner; VanquishPADSystem builds
/// it from that.
/// </summary>
public class VanquishEAD(int owner) : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False, Automation.StaticAutomatic);
public class BolsterEAD(int owner) : GameEAD(owner, Skip.CanBeSkipped, Undo.CanNotBeUndo, Virtual.False);
public class SelectDurodadodiToSealEAD(int owner) : GameEAD(owner, Skip.CanBeSkipped, Undo.CanBeUndo, Virtual.False);

public class SelectNextLocationCardEAD(int owner, MovraList_core<LocationCardId> cardsToSelect)
    : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False)
{
    public readonly MovraList_core<LocationCardId> CardsToSelect = cardsToSelect;
}

public class SelectCardsForScoutEAD(int owner, MovraList_core<AdversityCardId> availableCards)
    : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanNotBeUndo, Virtual.False)
{
    /// <summary>
    /// Inside the initializer the name means the constructor parameter, not the property, so the
    /// property does receive the list.
    /// </summary>
    [Saved] public MovraList_core<AdversityCardId> availableCards { get; private set; } = availableCards;
}

public class ElvenScoutEAD(int owner, List<AdversityCardId> cards)
    : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanNotBeUndo, Virtual.False)
{
    /// <summary>
    /// The field keeps the caller's own list, so later changes to that list show here.
    /// </summary>
    public readonly List<AdversityCardId> Cards = cards;
}

public class SelectAdventurerToEquipEAD(int owner, List<AdventurerId> adventurers) : GameEAD(owner)
{
    public readonly List<AdventurerId> Adventurers = adventurers;
}

public class SelectAbilityCardsToEquipEAD(int owner, AdventurerId adventurerId)
    : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False)
{
    public readonly AdventurerId AdventurerId = adventurerId;
}

public class SelectAbilityCardToHealEAD(int owner, AdventuresStatusType targetAdventurers, int count) : GameEAD(owner)
{
    public readonly AdventuresStatusType TargetAdventurers = targetAdventurers;
    public readonly int Count = count;
}

public class SwapExhaustedAbilityCardsEAD(int owner) : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False);
