/*
 * Shows the equipped cards of an adventurer in a row with a fitness view below. The handlers of
 * each card keep one card chosen at a time, and exhausting one changes the card's own data, from
 * which the fitness view is then refreshed.
 */
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The cards of an adventurer without their texts. A press chooses one, and its button exhausts it.</summary>
static class SmallAbilityCards
{
    public static void Build(SceneObject stage)
    {
        var adventurer = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 3).Adventurers[0];
        var column = Ui.Column(stage, spacing: 30);
        column.Rect.Place(0.5f, 0.5f, 0, 0, 460, 260);
        var row = Ui.Row(column, spacing: 30).Sized(height: 160);
        var fitness = AbilityCardsShortcutView.Build(column);
        fitness.Owner.Sized(height: 40);
        var (data, views) = (new AbilityCardVisualDataSet(), new List<AbilityCardView>());
        foreach (var card in adventurer.EquippedAbilityCards)
        {
            var view = AbilityCardView.Build(row);
            view.Initialize(card, data);
            view.IsActive = true;
            // The comparison gives true for the pressed view alone. The list is read at the press,
            // so cards added after this handler are included.
            view.EventSelectedAbilityCard += _ => views.ForEach(other => other.IsSelected = other.ShowDetails = other == view);
            view.EventAbilityCardToExhaustClicked += _ =>
            {
                // Must come before Refresh, which reads the adventurer's cards again.
                card.IsExhausted = true;
                view.ShowDetails = false;
                fitness.Refresh(adventurer);
            };
            views.Add(view);
        }
        // Needs at least one equipped card, as an empty list throws here.
        views[0].IsSelected = views[0].ShowDetails = true;
        fitness.Refresh(adventurer);
    }
}
