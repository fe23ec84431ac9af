using System.Numerics;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The places of the board with everything that can lie on them.</summary>
static class Places
{
    const float CardWidth = 1.4f, ReachOfItsLight = 2;

    static readonly Vector3 LightOfADie = new(0.7f, 1.1f, -1);

    public static void Camp(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Camp, BoardView.Runes, BoardView.Watch, BoardView.SelectAdventurer, BoardView.ZoomOut,
            BoardView.MainMenu, BoardView.MenuSecondary);
        var resting = CampAdventurerSpecialActionType.WoodAxe;
        ShowSpecialPlace();
        var dice = LayDice();
        var runes = OnTheBoard.Find<CampPlaceTransformsProvider>().Owner.Find(nameof(CampPlaceType.Runes))!;
        var links = runes.Transform.Children.Select(child => child.Owner).Where(child => child.Name.Contains('-')).ToList();
        OnTheBoard.AddButton(panel, "Dice", () => dice.ForEach(die => die.SetActive(!die.ActiveSelf)));
        OnTheBoard.AddButton(panel, "Links of runes", () => links.ForEach(link => link.SetActive(!link.ActiveSelf)));
        OnTheBoard.AddButton(panel, "Next adventurer", () =>
        {
            resting = resting == CampAdventurerSpecialActionType.Heal ? CampAdventurerSpecialActionType.ElvenScout : resting + 1;
            ShowSpecialPlace();
        });

        void ShowSpecialPlace() => OnTheBoard.Find<SpecialPlace>().Show(resting);
    }

    public static void MapTable(SceneObject stage)
    {
        OnTheBoard.Build(stage, BoardView.Map, BoardView.Camp);
        var places = OnTheBoard.Find<CampPlaceTransformsProvider>().MapCards;
        foreach (var (place, location) in places.Zip(GameData.Regular.LocationCardDataSet.Set))
        {
            var card = CardFace.BuildOnBoard(location.Name, View.MapTable.CardWidth, pivot: new Vector2(0.5f), place.Owner);
            CardFace.AddLocation(card, CardFace.Location.Of(location));
        }
    }

    /// <summary>A die in each space of the camp.</summary>
    static List<SceneObject> LayDice() =>
    [
        .. OnTheBoard.Find<CampPlaceTransformsProvider>().PlaceList.SelectMany(place => place.DicePositions).Select((marker, index) =>
        {
            var die = DiceTable.BuildVisual(DieShape.SixSided, AdventurerColours.Of(index % 6), marker.Owner);
            die.Get<MeshRenderer>()!.Material.Values["fire"] = new Vector4(marker.Position + LightOfADie, ReachOfItsLight);
            die.Transform.LocalRotation = DieShape.SixSided.TurnsToFirst(index % 6 + 1).First();
            return die;
        }),
    ];
}
