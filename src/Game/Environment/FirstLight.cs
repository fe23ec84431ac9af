/*
 * Sets up a scene to play with: a row of six cards, a panel of controls and a fire that soon grows
 * to its default level. The sliders and buttons act directly on the campfires, the volume, the
 * display and two dice rollers that take turns. Build needs a campfire in the loaded scenes
 * beforehand, because it takes the first one it finds.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>An evening at the camp to play with: cards in the firelight, dice to roll and wood to burn.</summary>
public static class FirstLight
{
    public const string Scene = "FirstLight";

    const int Adventurers = 4;
    const float CardWidth = 1.62f;
    const float PanelWidth = 250;

    /// <summary>Who stands in the light; behind them come two that nobody has seen yet.</summary>
    static readonly string[] Revealed = ["Goblins", "Wolf", "Vampire", "Skeletons"];
    const int Hidden = 2;

    public static void Build()
    {
        // Each revealed name must be among these creatures, as First throws when it finds none.
        var creatures = GameData.Regular.CreatureCardDataSet.GetListCopyOfAlwaysPresent;
        // Numbers past the four names give no creature and so a card that shows its back. The step
        // of 1.67 is a little more than the card's width of 1.62, which keeps a gap between
        // neighbours; the last card stands at x = 5 * 1.67 - 1.5 = 6.85.
        for (var i = 0; i < Revealed.Length + Hidden; i++)
            BuildCard(i < Revealed.Length ? CardFace.Creature.Of(creatures.First(creature => creature.Name == Revealed[i])) : null,
                new Vector3(i * 1.67f - 1.5f, 0, i * 0.16f - 0.35f));
        BuildWindow();
        // The evening begins with embers, and somebody lays wood on them.
        var fire = Scenes.FindAll<Campfire>()[0];
        // Set at once so that the fire starts from nothing; the later call leaves out atOnce.
        fire.SetFirewood(0, atOnce: true);
        Routines.After(0.7f, () => fire.SetFirewood(Firewood.DEFAULT_LEVEL));
    }

    static void BuildCard(CardFace.Creature? creature, Vector3 place)
    {
        var card = CardFace.BuildOnBoard(creature?.Name ?? "Hidden card", CardWidth, pivot: new Vector2(0.5f, 0));
        (card.Transform.LocalPosition, card.Transform.LocalEuler) = (place, new Vector3(17, 0, 0));
        card.Add<InFirelight>(light => light.Hidden = creature == null);
        card.Add<CastsShadow>(shadow => (shadow.Width, shadow.Top, shadow.Flat) = (CardWidth, 2.2f, true));
        if (creature == null)
            CardFace.AddBack(card);
        else
            CardFace.AddCreature(card, creature);
    }

    static void BuildWindow()
    {
        var randomizer = new Randomizer();
        // The list must be made here with ToList: a bare query would create new dice each time it
        // is read, and the two rollers and Roll have to share the same ones. Adventurer ids start
        // at 1, and the die with index 2 gets 8 where the others get 6.
        var dice = (from adventurer in Enumerable.Range(0, Adventurers) from index in Enumerable.Range(0, Adventurer.DICE_COUNT)
                    select new Dice(new DiceId(new AdventurerId(adventurer + 1), index), index == 2 ? 8 : 6, randomizer, null)).ToList();
        // While one throw is looked at, the next is prepared.
        var (shown, next) = (DiceTable.BuildRoller(dice), DiceTable.BuildRoller(dice));

        var screen = Ui.Screen("Controls");
        var panel = Ui.Column(screen, "Panel", spacing: 6, new Padding(20, 20, 12, 18))
            .OnPlate("Panel").Fitted(horizontal: Fit.Unconstrained);
        panel.Rect.Place(1, 1, -16, -16, PanelWidth, 0);
        AddSlider("Fire", Firewood.MAX_LEVEL, Firewood.DEFAULT_LEVEL, wholeNumbers: true, level => Feed((int)level));
        AddSlider("Sound", 1, Sounds.Volume, wholeNumbers: false, volume => Sounds.Volume = volume);
        Ui.Button(panel, "Roll the dice", Roll, PlateSet.Amber, sign: "Dice", height: 42);
        Ui.Button(panel, "Full screen", () => Devices.Display.ToggleFullScreen(), height: 34);

        void AddSlider(string sign, float max, float value, bool wholeNumbers, Action<float> changed)
        {
            var row = Ui.Row(panel, sign);
            Ui.Sign(row, sign, Colours.Amber, 28);
            Ui.Slider(row, 0, max, value, changed, wholeNumbers).Owner.Growing();
        }

        void Roll()
        {
            // A press during a throw is ignored, so the rollers are not swapped while the shown
            // one is still moving.
            if (shown.IsRolling)
                return;
            (shown, next) = (next, shown);
            // After the swap this is the roller that was on view until now, free to bake the throw
            // after this one.
            next.BakeRoll(immediately: false);
            // The dice must have their new values before the shown roller binds them to its
            // animation, and the binding comes before the roll starts.
            dice.ForEach(die => die.Roll());
            shown.BindModelValuesToAnimationResult();
            shown.RollWhenReady();
            Sounds.Play("effects/SOUND_DICE_ROLL_MULTI");
        }
    }

    static void Feed(int firewood)
    {
        foreach (var fire in Scenes.FindAll<Campfire>())
        {
            // The sound is chosen before the level is set, since it depends on comparing the new
            // level with the old one.
            Sounds.Play(firewood > fire.Firewood ? "effects/SOUND_FIREWOOD_INCREASE" : "effects/SOUND_FIREWOOD_DECREASE");
            fire.SetFirewood(firewood);
        }
    }
}
