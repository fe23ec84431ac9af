using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The creatures of a real game: in the line of the watch, in the graveyard, and in the windows where the player arranges them.</summary>
static class CreaturesOnTheBoard
{
    public static void BuildWatch(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Watch, BoardView.Graveyard);
        var table = new CardTable(stage, night: 3);
        OnTheBoard.AddButton(panel, "Next move", table.Move);
        OnTheBoard.AddButton(panel, "Next night", table.ShowNextNight);
        OnTheBoard.AddButton(panel, "Pick a die", () => table.Line.SelectedDice =
            table.Line.SelectedDice == null ? table.Model.NotRestingAdventurers[0].Dices[0] : null);
        OnTheBoard.AddButton(panel, "Hit", () => FirstCard()?.GetDamageAnimation(1).Play(0));
        OnTheBoard.AddButton(panel, "Defeat", () => FirstCard()?.GetDefeatedAnimation().Play(0));

        CreatureCardView3D? FirstCard() =>
            table.Model.CreatureLineHolder.Cards is [{ } first, ..] ? table.Cards.GetCardViewById(first.Id) : null;
    }

    public static void BuildGraveyard(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Graveyard, BoardView.GraveyardNarrow, BoardView.Watch);
        OnTheBoard.Find<EyesInTheDark>().Count = 9;
        var table = new CardTable(stage, night: 4);
        table.Graveyard.ShowHUD();
        foreach (var kind in (ReadOnlySpan<TagType>)[TagType.NoType, TagType.All, TagType.Forest, TagType.Undead])
            OnTheBoard.AddButton(panel, kind == TagType.NoType ? "Only look" : $"Choose {kind}", () => table.Graveyard.TagToSelect = kind);
    }

    public static void BuildScouting(SceneObject stage)
    {
        var window = ScoutView.Build(stage);
        Open(window, window.Setup);
    }

    public static void BuildElvenScouting(SceneObject stage)
    {
        var window = ElvenScoutView.Build(stage);
        Open(window, window.Setup);
    }

    public static void BuildBosses(SceneObject stage)
    {
        var game = new Logic.Players.Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 5);
        var window = SelectDurodadodiView.Build(stage);
        window.Initialize(new(), game.CreaturesDeck.AllCards);
        window.TryOpen([.. game.Durodadodi.Cards.OfType<CreatureCard>()]);
        window.RefreshSelectableComponentUIs();
    }

    public static void BuildWaitingBosses(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Durodadodi, BoardView.Watch);
        var table = new CardTable(stage, night: 1);
        var bosses = DurodadodiView.Build();
        bosses.SetPosition(OnTheBoard.Find<WorldPositionsProvider>());
        bosses.Initialize(table.Model.Durodadodi, table.Cards, table.Cards.CreatureCardViewsAnimator);
        OnTheBoard.AddButton(panel, "Show them", bosses.Refresh);
        // The creatures of the night come first.
        Routines.After(3, bosses.Refresh, linkedTo: bosses.Owner);
    }

    static void Open(BaseScoutView window, Action<IReadOnlyList<IAdversityCard>> setup)
    {
        var game = new Logic.Players.Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 5);
        window.Initialize(new());
        window.TryOpen();
        setup([.. game.CreatureCardsManager.GetCardsPile(PileType.Remaining)!.Cards.Take(4)]);
    }
}
