/*
 * Sets up three scenes on the board: the camp with dice and runes, tiles that take a die and give
 * it back, and the map with its location cards. Each has OnTheBoard.Build make the board first,
 * because the markers are then looked up in it through CampPlaceTransformsProvider. Camp only
 * turns finished objects on and off, while Tiles remembers in an array which tiles hold a die and
 * sends each change through Lay.
 */
using System.Numerics;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Players;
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
        // ToList fixes the links once, so the button below turns the same objects on and off at
        // each press.
        var links = runes.Transform.Children.Select(child => child.Owner).Where(child => child.Name.Contains('-')).ToList();
        OnTheBoard.AddButton(panel, "Dice", () => dice.ForEach(die => die.SetActive(!die.ActiveSelf)));
        OnTheBoard.AddButton(panel, "Links of runes", () => links.ForEach(link => link.SetActive(!link.ActiveSelf)));
        OnTheBoard.AddButton(panel, "Next adventurer", () =>
        {
            // Steps to the next value of the enum and goes from Heal back to ElvenScout. This
            // relies on the values between the two having no gaps, since a sum without a name
            // would be passed on as it is.
            resting = resting == CampAdventurerSpecialActionType.Heal ? CampAdventurerSpecialActionType.ElvenScout : resting + 1;
            ShowSpecialPlace();
        });

        void ShowSpecialPlace() => OnTheBoard.Find<SpecialPlace>().Show(resting);
    }

    /// <summary>Tiles that take a die when they are pressed and give it back, also by the cursor of a gamepad.</summary>
    public static void Tiles(SceneObject stage)
    {
        OnTheBoard.Build(stage, BoardView.Camp);
        var (markers, labels) = (OnTheBoard.Find<CampPlaceTransformsProvider>(), Ui.Node(stage, "Labels"));
        var dice = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 1).Adventurers[0].Dices;
        CampPlaceType[] types = [CampPlaceType.ChopWood, CampPlaceType.Heal, CampPlaceType.ScoutAhead];
        var (laid, tiles) = (new bool[types.Length], new CampPlaceDiceView[types.Length]);
        foreach (var (index, type) in types.Index())
        {
            var place = CampPlaceView.Build<CampPlaceView>(markers.Owner, type, slots: 1);
            // The state is read when the tile is pressed, not when the listener is added, so each
            // press turns it round: an empty tile gets a die, a laid one loses it.
            place.OnCampPlaceClickedListener += (_, _) => Lay(index, !laid[index]);
            place.Setup(markers, labels);
            // The place has a single slot, so view 0 is its only one; the tile that takes the die
            // is found from there upwards.
            tiles[index] = place.GetDiceView(0)!.Owner.GetInParents<CampPlaceDiceView>()!;
        }
        LayAll(false);

        var buttons = Ui.Row(stage, "Buttons", spacing: 12, new Padding(16)).OnPlate("Panel").Fitted();
        buttons.Rect.Place(0.5f, 1, -60, -12, 0, 0);
        // The button's action needs the board, and the board needs the button. The variable is
        // therefore declared first and filled below, before anyone can press.
        BoardByGamepad board = null!;
        var cursor = Ui.Button(buttons, "Gamepad's cursor", () => board.focusOnArea(BoardByGamepad.Area.Board));
        board = BoardByGamepad.Build(stage, cursor);
        board.AddTurnButtons(buttons, confirm: () => LayAll(true), skip: () => LayAll(false));

        Steps.On(stage)
            .Do("press a tile", () => EventSystem.Click(tiles[0].Owner))
            .Until("a die lies there", () => laid[0])
            .Do("press it again", () => EventSystem.Click(tiles[0].Owner))
            .Until("it is gone", () => !laid[0]);

        void LayAll(bool isThere)
        {
            for (var i = 0; i < tiles.Length; i++)
                Lay(i, isThere);
        }

        void Lay(int index, bool isThere)
        {
            // The array changes together with the tile, because the next press and the steps above
            // go by it and not by what is seen.
            laid[index] = isThere;
            // Tiles and dice share an index, so the adventurer needs at least as many dice as
            // there are types, here three.
            if (isThere)
                tiles[index].SetDice(dice[index]);
            else
                tiles[index].HideDice("", isActive: null);
        }
    }

    public static void MapTable(SceneObject stage)
    {
        OnTheBoard.Build(stage, BoardView.Map, BoardView.Camp);
        var places = OnTheBoard.Find<CampPlaceTransformsProvider>().MapCards;
        // Zip ends with the shorter of the two: places beyond the last location stay empty, and
        // locations beyond the last place are left out.
        foreach (var (place, location) in places.Zip(GameData.Regular.LocationCardDataSet.Set))
        {
            // The name needs View before it, since MapTable alone would mean the method of this
            // class.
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
            // The first three numbers are the marker's position plus the offset, the fourth is the
            // reach. A marker at (1, 0, 2) gives (1.7, 1.1, 1, 2). The numbers are copied, so they
            // don't follow a marker that is moved later.
            die.Get<MeshRenderer>()!.Material.Values["fire"] = new Vector4(marker.Position + LightOfADie, ReachOfItsLight);
            // The index runs on over all places, so colours and faces repeat after six dice: die 0
            // shows face 1, die 5 face 6, and die 6 face 1 again in the first colour.
            die.Transform.LocalRotation = DieShape.SixSided.TurnsToFirst(index % 6 + 1).First();
            return die;
        }),
    ];
}
