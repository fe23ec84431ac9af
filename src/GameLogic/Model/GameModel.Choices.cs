/*
 * Decides which concrete actions join a list of expected ones while a camp or a watch is open.
 * Each update method names one action type and a factory for it, and hands them to OfferInCamp or
 * OfferInWatch, which both end in Offer. The phase's virtual action must already be in the list,
 * otherwise nothing is added. The list is changed in place, and the returned value tells whether
 * an entry was added.
 */
namespace Movra.Logic;

// What an open camp or watch phase offers: each kind of action once, beside the phase's virtual action.
public partial class GameModel
{
    internal Boolean_core updateExpectedActionsList_CampAdventurerSpecialActionEAD(List<ExpectedActionData_core> list) =>
        OfferInCamp<CampAdventurerSpecialActionEAD>(list, owner => new(owner));

    internal Boolean_core updateExpectedActionsList_ChopWoodEAD(List<ExpectedActionData_core> list) =>
        OfferInCamp<ChopWoodEAD>(list, owner => new(owner));

    internal Boolean_core updateExpectedActionsList_CampHealEAD(List<ExpectedActionData_core> list) =>
        OfferInCamp<CampHealEAD>(list, owner => new(owner));

    internal Boolean_core updateExpectedActionsList_CampEquipEAD(List<ExpectedActionData_core> list) =>
        OfferInCamp<CampEquipEAD>(list, owner => new(owner));

    internal Boolean_core updateExpectedActionsList_CheckMapEAD(List<ExpectedActionData_core> list) =>
        OfferInCamp<CheckMapEAD>(list, owner => new(owner));

    internal Boolean_core updateExpectedActionsList_ScoutAheadEAD(List<ExpectedActionData_core> list) =>
        OfferInCamp<ScoutAheadEAD>(list, owner => new(owner));

    internal Boolean_core updateExpectedActionsList_TriggerRunesEAD(List<ExpectedActionData_core> list) =>
        OfferInCamp<TriggerRunesEAD>(list, owner => new(owner));

    internal Boolean_core updateExpectedActionsList_DirectAttackEAD(List<ExpectedActionData_core> list) =>
        OfferInWatch<DirectAttackEAD>(list, owner => new(owner));

    internal Boolean_core updateExpectedActionsList_TamedCreatureAttackEAD(List<ExpectedActionData_core> list) =>
        OfferInWatch<TamedCreatureAttackEAD>(list, owner => new(owner));

    /// <summary>
    /// Needs a card in the line as well, since an empty line has no creature to take an attack
    /// from.
    /// </summary>
    internal Boolean_core updateExpectedActionsList_TakeAttackFromCreatureEAD(List<ExpectedActionData_core> list) =>
        OfferInWatch<TakeAttackFromCreatureEAD>(list, owner => new(owner), () => CreatureLineHolder.CardsCount > 0);

    internal Boolean_core updateExpectedActionsList_TriggerAbilityCardWithDiceEAD(List<ExpectedActionData_core> list) =>
        OfferInWatch<TriggerAbilityCardWithDiceEAD>(list, owner => new(owner), CanTriggerAnyAbilityCard);

    internal Boolean_core updateExpectedActionsList_TriggerAbilityCardWithoutDiceEAD(List<ExpectedActionData_core> list) =>
        OfferInWatch<TriggerAbilityCardWithoutDiceEAD>(list, owner => new(owner), CanTriggerAnyAbilityCard);

    bool CanTriggerAnyAbilityCard() => _adventurerManager.CanTriggerAnyAbilityCard(this);

    /// <summary>
    /// Looks only for the virtual camp action in the list and, unlike the watch variant, does not
    /// consult _currentPhase.
    /// </summary>
    Boolean_core OfferInCamp<T>(List<ExpectedActionData_core> list, Func<int, T> create) where T : ExpectedActionData_core =>
        Offer<VirtualCampPhaseEAD, T>(list, create);

    /// <summary>
    /// Outside the watch phase this answers False before the list or the condition is looked at.
    /// </summary>
    Boolean_core OfferInWatch<T>(List<ExpectedActionData_core> list, Func<int, T> create, Func<bool>? condition = null)
        where T : ExpectedActionData_core =>
        _currentPhase == GamePhaseType.Watch ? Offer<VirtualWatchPhaseEAD, T>(list, create, condition) : Boolean_core.False;

    Boolean_core Offer<TPhase, T>(List<ExpectedActionData_core> list, Func<int, T> create, Func<bool>? condition = null)
        where TPhase : ExpectedActionData_core
        where T : ExpectedActionData_core
    {
        // The condition comes last, so it runs only when the phase is open and no T is listed yet.
        // A second call with the same list finds the T added by the first and answers False.
        // Without a condition the left side is null, which does not equal false, so the action is
        // offered.
        if (!list.ListHasAnyEADOfType<TPhase>() || list.ListHasAnyEADOfType<T>() || condition?.Invoke() == false)
            return Boolean_core.False;
        list.Add(create(TurnOwnerPlayerId));
        return Boolean_core.True;
    }
}
