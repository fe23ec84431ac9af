/*
 * Shows the table of the small game at chosen moments. Nothing is posed by hand: Play runs a real
 * game model, with SampleOpponent choosing for every player, until a condition holds. Show
 * describes that moment by round, choices and throws, and ShowEnd waits for the end of the game
 * and adds honours. The callbacks given to the table do nothing, so a scene stays where it is.
 */
using Movra.Game.Gallery;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Online.Sample;
using Movra.Runtime;

namespace Movra.Desktop.Gallery;

/// <summary>The table of the small game for several players, with its moments.</summary>
static class KindlingScenes
{
    static readonly string[] names = ["Mira of the Marsh", "Tobin", "Oda", "Computer"];

    public static readonly GalleryScene[] All =
    [
        new("Kindling, choosing", stage => Show(stage, players: 4, round: 2).AskForWood(_ => { }), IsWhole: true),
        new("Kindling, chosen", stage => Show(stage, players: 4, round: 2, chosen: 1).OfferToChooseAgain(() => { }), IsWhole: true),
        new("Kindling, throwing", stage => Show(stage, players: 3, round: 3, chosen: 3, thrown: 2).AskForThrow(() => { }), IsWhole: true),
        new("Kindling, the end", stage => ShowEnd(stage), IsWhole: true),
    ];

    static void ShowEnd(SceneObject stage)
    {
        // Invented answers null for an unanswered member of interface type, so each link from
        // provider to model manager is given explicitly.
        var gameplay = Invented.Of<IGameplaySystem_core>(
            (nameof(IGameplaySystem_core.OnlineGameModelManager), _ => Invented.Of<IOnlineGameModelManager_core>()));
        var room = Invented.Of<IRoomSystem_core>((nameof(IRoomSystem_core.GameplaySystem), _ => gameplay));
        var honours = new SampleHonours(Invented.Of<ISystemsProvider_core>((nameof(ISystemsProvider_core.RoomSystem), _ => room)));
        honours.New.AddRange([Honour.Blaze, Honour.FireKeeper]);
        var table = SampleTable.Build(stage);
        var game = Play(players: 4, game => game.IsOver);
        table.Show(game);
        table.ShowEnd(game, honours, () => { });
    }

    static SampleTable Show(SceneObject stage, int players, int round, int chosen = 0, int thrown = 0)
    {
        var table = SampleTable.Build(stage);
        // The throws count only once the wood is revealed. With three players, chosen 3 and thrown
        // 2, the game stops when all have chosen and two have dice, leaving one throw to ask for.
        table.Show(Play(players, game => game.CurrentRoundNumber == round
            && game.Hands.Count(hand => hand.Wood != Wood.None) == chosen
            && (!game.IsWoodRevealed || game.Hands.Count(hand => hand.Dice.Count > 0) == thrown)));
        return table;
    }

    /// <summary>
    /// The condition has to be one the game really reaches, since nothing else ends the loop. There
    /// are four names, so a larger number of players still gives four.
    /// </summary>
    static SampleGameModel Play(int players, Func<SampleGameModel, bool> isThere)
    {
        var opponent = new SampleOpponent();
        var game = new SampleGameModel(new() { PlayersData = [.. names.Take(players).Select(name => new NewPlayerData_core(name, PlayerType.Human))] });
        game.StartGame();
        while (!isThere(game))
            game.PerformAction(opponent.Choose(game, game.GetFirstExpectedOwnerId()));
        return game;
    }
}
