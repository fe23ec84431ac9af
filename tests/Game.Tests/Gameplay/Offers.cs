using Movra.Game;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

/// <summary>Compares what the table shows as possible with what the rules allow: neither more nor less may be offered.</summary>
static class Offers
{
    public static void AreHonest(GameplayController table, ViewControllerManager views, List<PerformedActionData_core> moves)
    {
        var game = table.GameModel!;
        switch (game.GetFirstExpected())
        {
            case VirtualWatchPhaseEAD when game.CanPlayerMakeWatchActions:
                Same(moves.OfType<TriggerAbilityCardWithoutDicePAD>().Select(move => move.AbilityCardId),
                    Cards(game).Where(table.IsExhaustOptionActive).Select(card => card.Id));
                Within(moves.OfType<DirectAttackPAD>().Select(move => move.DiceId), ActiveDices(table));
                Within(moves.OfType<TriggerAbilityCardWithDicePAD>().Select(move => move.DiceId), ActiveDices(table));
                break;
            case VirtualCampPhaseEAD:
                Same(game.RestingAdventurers.SelectMany(adventurer => adventurer.ActiveDices).Select(dice => dice.Id), ActiveDices(table));
                break;
            case SelectDiceToStealEAD:
                Same(moves.OfType<SelectDiceToStealPAD>().Select(move => move.SelectedDiceId), ActiveDices(table));
                break;
            case SelectAbilityCardToExhaustEAD:
                Same(moves.OfType<SelectAbilityCardToExhaustPAD>().SelectMany(move => move.AbilityCardIds.ToList()), ActiveCards(table));
                break;
            case SelectAbilityCardToHealEAD:
                Same(moves.OfType<SelectAbilityCardToHealPAD>().SelectMany(move => move.AbilityCardIds.ToList()), ActiveCards(table));
                break;
            case SelectCreatureCardEAD:
                Same(moves.OfType<SelectCreatureCardPAD>().Select(move => move.AdversityCardId), ActiveAtLine(table, views));
                break;
            case PerformBackstabAbilityEAD:
                Same(moves.OfType<PerformBackstabAbilityPAD>().SelectMany(move => move.CardsToReveal), ActiveAtLine(table, views));
                break;
        }
    }

    static IEnumerable<DiceId> ActiveDices(GameplayController table) =>
        table.GameModel!.AdventurerManager.GetAllDices().Where(table.IsDiceActive).Select(dice => dice.Id);

    static IEnumerable<AbilityCardId> ActiveCards(GameplayController table) =>
        from card in Cards(table.GameModel!)
        where table.VisibleElementsData.VisibleAdventurers.Any(adventurer => adventurer.Id == card.Id.AdventurerId)
        where table.IsAbilityCardActive(card) == InteractiveElementStateType.Active
        select card.Id;

    static IEnumerable<AdversityCardId> ActiveAtLine(GameplayController table, ViewControllerManager views) =>
        from card in table.GameModel!.CreatureLineHolder.Cards
        where views.CreatureCardViewsManager.GetCardViewById(card!.Id)!.Card.ActiveState == InteractiveElementStateType.Active
        select card.Id;

    static IEnumerable<AbilityCard> Cards(GameModel game) => game.Adventurers.SelectMany(adventurer => adventurer.EquippedAbilityCards);

    static void Same<T>(IEnumerable<T> allowed, IEnumerable<T> offered) where T : notnull =>
        Assert.Equal(allowed.Distinct().Select(Tell).Order(), offered.Select(Tell).Order());

    static void Within<T>(IEnumerable<T> allowed, IEnumerable<T> offered) where T : notnull =>
        Assert.Subset(offered.ToHashSet(), allowed.ToHashSet());

    static string Tell<T>(T thing) where T : notnull => thing.ToString()!;
}
