/*
 * Declares what the game can be waiting for during the watch: attacks, the use of ability cards,
 * and the follow-up choices that a card or creature calls for. The follow-up records carry their
 * context, such as the card that caused them, a count or a minimum, so that whoever handles the
 * answer can tell what it was for. Nothing is checked here; the records only hold values.
 */
using Automation = Movra.Logic.ObjectCore.AutomationType_core;
using Skip = Movra.Logic.ObjectCore.SkipStateType_core;
using Undo = Movra.Logic.ObjectCore.UndoStateType_core;
using Virtual = Movra.Logic.ObjectCore.IsExpectedVirtual_core;

namespace Movra.Logic;

public class DirectAttackEAD(int owner) : GameEAD(owner);
public class TamedCreatureAttackEAD(int owner) : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False);
public class TakeAttackFromCreatureEAD(int owner) : GameEAD(owner);
/// <summary>
/// The answer to this one names a die as well as an ability card, while the answer to
/// TriggerAbilityCardWithoutDiceEAD names the card alone.
/// </summary>
public class TriggerAbilityCardWithDiceEAD(int owner) : GameEAD(owner);
public class TriggerAbilityCardWithoutDiceEAD(int owner) : GameEAD(owner);

/// <summary>The player gives up ability cards; the creature or summon card that asks for it is named when there is one.</summary>
public class SelectAbilityCardToExhaustEAD(int owner, int count, ExhaustAbilitySourceType source, AdversityCardId adversityCardId)
    : GameEAD(owner)
{
    public readonly int Count = count;
    public readonly ExhaustAbilitySourceType Source = source;
    public readonly AdversityCardId AdversityCardId = adversityCardId;
}

public class SelectCreatureCardEAD(int owner, AbilityCardId sourceCardId) : GameEAD(owner)
{
    public readonly AbilityCardId SourceCardId = sourceCardId;
}

/// <summary>
/// Only skipping is set explicitly; undo and virtual keep their defaults.
/// </summary>
public class SelectCreatureCardFromGraveyardEAD(int owner, AbilityCardId sourceCardId, TagType tag) : GameEAD(owner, Skip.CanNotBeSkipped)
{
    public readonly AbilityCardId SourceCardId = sourceCardId;
    public readonly TagType Tag = tag;
}

public class SelectTamedCreatureEAD(int owner) : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False);

/// <summary>
/// This choice can be neither skipped nor undone, so once it is expected it has to be answered. The
/// answer's class gives the number of cards as SELECT_CARDS_COUNT.
/// </summary>
public class PerformBackstabAbilityEAD(int owner, AbilityCardId sourceCardId)
    : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanNotBeUndo, Virtual.False)
{
    public readonly AbilityCardId SourceCardId = sourceCardId;
}

public class SelectDiceToStealEAD(int owner, AdversityCardId sourceCardId, int minDiceValue)
    : GameEAD(owner, Skip.CanNotBeSkipped, Undo.CanBeUndo, Virtual.False, Automation.DynamicAutomatic)
{
    public readonly AdversityCardId SourceCardId = sourceCardId;
    public readonly int MinDiceValue = minDiceValue;
}

/// <summary>
/// The answer, SelectDurodadodiToSummonPAD, brings back only the chosen card, so the place and the
/// three conditions are kept here while the choice is pending.
/// </summary>
public class SelectDurodadodiToSummonEAD(int owner, int placeIndexToInsert, bool defeatAfterSummon, bool wasTargetOfBackstab,
    bool wasTargetOfBlindingLight) : GameEAD(owner)
{
    public readonly int PlaceIndexToInsert = placeIndexToInsert;
    public readonly bool DefeatAfterSummon = defeatAfterSummon;
    public readonly bool WasTargetOfBackstab = wasTargetOfBackstab;
    public readonly bool WasTargetOfBlindingLight = wasTargetOfBlindingLight;
}
