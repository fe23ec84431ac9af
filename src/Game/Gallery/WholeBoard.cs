using System.Numerics;
using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>As much as a watch ever shows at once: the camp, a line of cards, twelve dice and panels. Made to measure the speed.</summary>
static class WholeBoard
{
    const int Cards = 8, Adventurers = 4;
    const float CardWidth = 1.62f, TimeOfAView = 1, TimeOfAFire = 1;

    static readonly BoardView[] Way = [BoardView.Camp, BoardView.Graveyard, BoardView.Runes, BoardView.Watch];

    /// <summary>The camera never rests.</summary>
    public static void BuildMoving(SceneObject stage)
    {
        Build(stage);
        Repeat(stage, TimeOfAView, turn => OnTheBoard.Find<BoardViews>().Show(Way[turn % Way.Length]));
    }

    /// <summary>The fire always grows or sinks.</summary>
    public static void BuildFading(SceneObject stage)
    {
        Build(stage);
        Repeat(stage, TimeOfAFire, turn => OnTheBoard.Find<Campfire>().SetFirewood(turn % 2 * Firewood.MAX_LEVEL));
    }

    public static void Build(SceneObject stage)
    {
        OnTheBoard.Build(stage, BoardView.Watch, BoardView.Camp, BoardView.Graveyard);
        BuildLine();
        BuildDice();
        BuildParty(stage);
    }

    static void BuildLine()
    {
        foreach (var (i, creature) in GameData.Regular.CreatureCardDataSet.Regular.Take(Cards).Index())
        {
            var card = CardFace.BuildOnBoard(creature.Name, CardWidth, pivot: new Vector2(0.5f, 0));
            card.Transform.LocalPosition = new Vector3(i * 1.67f - 1.5f, 0, i * 0.16f - 0.35f);
            card.Transform.LocalEuler = new Vector3(17, 0, 0);
            card.Add<InFirelight>();
            card.Add<CastsShadow>(shadow => (shadow.Width, shadow.Top, shadow.Flat) = (CardWidth, 2.2f, true));
            CardFace.AddCreature(card, CardFace.Creature.Of(creature));
        }
    }

    static void BuildDice()
    {
        var dice = new SceneObject("Dice");
        for (var i = 0; i < Adventurers * Adventurer.DICE_COUNT; i++)
        {
            var shape = i % Adventurer.DICE_COUNT == 2 ? DieShape.EightSided : DieShape.SixSided;
            var die = DiceTable.BuildVisual(shape, AdventurerColours.Of(i / Adventurer.DICE_COUNT), dice);
            die.Transform.LocalPosition = new Vector3(0.2f + i % 6 * 0.9f, 0.25f, -3.6f + i / 6 * 1.2f);
            die.Transform.LocalEuler = new Vector3(0, i * 31, 0);
            die.Add<CastsShadow>(shadow => (shadow.Width, shadow.Bottom, shadow.Top, shadow.Longest) = (0.42f, -0.2f, 0.22f, 0.8f));
        }
    }

    static void BuildParty(SceneObject stage)
    {
        var party = Ui.Column(stage, "Party", spacing: 8, new Padding(16)).OnPlate("Panel").Fitted(horizontal: Fit.Unconstrained);
        party.Rect.Place(0, 1, 8, -12, 210, 0);
        for (var i = 1; i <= Adventurers; i++)
        {
            var entry = Ui.Column(party, $"Adventurer {i}", spacing: 4, new Padding(10)).OnPlate("Frame");
            Ui.Heading(entry, $"Adventurer {i}");
            Ui.Text(entry, "Ready for the watch", 16);
        }
    }

    /// <summary>Acts again and again, until the scene is left.</summary>
    static void Repeat(SceneObject stage, float seconds, Action<int> act)
    {
        var turn = 0;
        Wait();

        void Wait() => Routines.After(seconds, Act, linkedTo: stage);

        void Act()
        {
            act(turn++);
            Wait();
        }
    }
}
