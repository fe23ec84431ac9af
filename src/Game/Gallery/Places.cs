using System.Numerics;
using Movra.Game.View;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The places of the board with everything that can lie on them.</summary>
static class Places
{
    const float CardWidth = 1.4f, ReachOfItsLight = 2;

    static readonly Vector3 LightOfADie = new(0.7f, 1.1f, -1);

    static readonly CardFace.Location[] Locations =
    [
        new("Location/DarkWoods", "Dark Woods", "No branch moves, and yet they rustle.", 1, 4),
        new("Location/ForbiddenTower", "Forbidden Tower", "There is light in its windows again.", 2, 5),
        new("Location/ElvenGrove", "Elven Grove", "Somebody sang here until a moment ago.", 3, 3),
    ];

    static readonly CardFace.Creature[] Fallen =
    [
        new("Creature/Goblins", "Goblins", "Rushes to the front of the line.", 4, 2),
        new("Creature/Wolf", "Wolf", "It never hunts alone.", 3, 1),
        new("Creature/Vampire", "Vampire", "Steals your highest die: that is its health.", 6, 3),
        new("Creature/Skeletons", "Skeletons", "Buried last, it returns on the next night.", 3, 2),
    ];

    static readonly CampAdventurerSpecialActionType[][] Parties =
    [
        [CampAdventurerSpecialActionType.ElvenScout, CampAdventurerSpecialActionType.SetTrap, CampAdventurerSpecialActionType.WoodAxe,
            CampAdventurerSpecialActionType.Prepared],
        [CampAdventurerSpecialActionType.Teleport, CampAdventurerSpecialActionType.Heal, CampAdventurerSpecialActionType.ElvenScout,
            CampAdventurerSpecialActionType.WoodAxe],
    ];

    public static void Camp(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Camp, BoardView.Runes, BoardView.Watch, BoardView.SelectAdventurer, BoardView.ZoomOut,
            BoardView.MainMenu, BoardView.MenuSecondary);
        var party = 0;
        ShowParty();
        var dice = LayDice();
        var runes = OnTheBoard.Find<CampPlaceTransformsProvider>().Owner.Find(nameof(CampPlaceType.Runes))!;
        var links = runes.Transform.Children.Select(child => child.Owner).Where(child => child.Name.Contains('-')).ToList();
        OnTheBoard.AddButton(panel, "Dice", () => dice.ForEach(die => die.SetActive(!die.ActiveSelf)));
        OnTheBoard.AddButton(panel, "Links of runes", () => links.ForEach(link => link.SetActive(!link.ActiveSelf)));
        OnTheBoard.AddButton(panel, "Next party", () =>
        {
            party++;
            ShowParty();
        });

        void ShowParty() => OnTheBoard.Find<SpecialPlaces>().Show(Parties[party % Parties.Length]);
    }

    public static void Graveyard(SceneObject stage)
    {
        OnTheBoard.Build(stage, BoardView.Graveyard, BoardView.GraveyardNarrow, BoardView.Durodadodi, BoardView.Watch);
        OnTheBoard.Find<EyesInTheDark>().Count = 9;
        var first = OnTheBoard.Find<WorldPositionsProvider>().GetWorldPlaceTransform(WorldPlaceType.Graveyard)!.Position;
        for (var i = 0; i < Fallen.Length; i++)
        {
            var place = first + new Vector3(4 - 1.2f * i, 0, -1.2f * MathF.Sin(i * MathF.PI / Fallen.Length));
            var card = AddCard(null, CardWidth, new Vector2(0.5f, 0));
            (card.Transform.LocalPosition, card.Transform.LocalEuler) = (place, new Vector3(17, 0, 0));
            CardFace.AddCreature(card, Fallen[i]);
        }
    }

    public static void MapTable(SceneObject stage)
    {
        OnTheBoard.Build(stage, BoardView.Map, BoardView.Camp);
        var map = OnTheBoard.Find<CampPlaceTransformsProvider>().Owner.Find($"{CampPlaceType.CheckMap}/Map")!;
        for (var i = 0; i < Locations.Length; i++)
            CardFace.AddLocation(AddCard(map.Find($"Card {i + 1}"), View.MapTable.CardWidth, new Vector2(0.5f)), Locations[i]);
    }

    static SceneObject AddCard(SceneObject? place, float width, Vector2 pivot)
    {
        var card = new SceneObject("Card", place, flat: true);
        card.Rect.Pivot = pivot;
        card.Rect.SetSize(CardFace.Size);
        card.Transform.LocalScale = new Vector3(width / CardFace.Size.X);
        card.Add<Canvas>(canvas => canvas.Kind = CanvasKind.World);
        return card;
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
