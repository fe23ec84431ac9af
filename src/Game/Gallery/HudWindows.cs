using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.Players;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The windows that a night begins with and a game ends with.</summary>
static class HudWindows
{
    const int Seed = 7;

    static GameModel Game => new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(Seed);

    /// <summary>One night after the other.</summary>
    public static void BuildMap(SceneObject stage)
    {
        var (map, game, night) = (MapView.Build(stage), Game, 1);
        Steps.On(stage)
            .Do("the first night", () =>
                map.Show(game.LocationCardsManager.CurrentLocation!, 1, game.RoundsCount, isActivationExpected: true))
            .Until("it is seen", () => Showing(stage, "Map/View") == 1)
            .Do("the next night", () =>
            {
                map.Hide();
                map.Show(game.LocationCardsManager.GetTopLocationFromMapDeck()!, ++night, game.RoundsCount, isActivationExpected: false);
            });
    }

    public static void BuildNextLocation(SceneObject stage)
    {
        var (window, game) = (PickNextLocationView.Build(stage), Game);
        var locations = game.LocationCardsManager;
        LocationCard[] cards = [locations.GetTopLocationFromMapDeck()!, locations.GetTopLocationFromUnusedDeck()!];
        window.Initialize(new LocationsCardsVisualDataSet());
        window.EventLocationCardClicked += card => window.SelectedLocationCard = card;
        Steps.On(stage)
            .Do("two to choose from", () =>
            {
                window.Setup(locations.CurrentLocation!, cards);
                window.Open();
            })
            .Until("they are seen", () => Showing(stage, "Next location/View") == 1)
            .Do("one is chosen", () => window.SelectedLocationCard = cards[0])
            .Do("four to choose from", () => window.Setup(locations.CurrentLocation!, [.. cards, .. cards]));
    }

    public static void BuildEnd(SceneObject stage)
    {
        NightCamp.Build();
        // Its buttons would lead away from the gallery.
        var place = Ui.Node(stage, "End");
        place.Add<CanvasGroup>(group => group.Interactable = false);
        var (end, game) = (GameOverView.Build(place), Game);
        Steps.On(stage).Do("victory", () => end.Open(isVictory: true, game));
    }

    static float Showing(SceneObject stage, string view) => stage.Find(view)!.Get<CanvasGroup>()!.Alpha;
}
