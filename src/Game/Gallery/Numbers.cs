/*
 * Shows the campfire's firewood twice, as picture digits hanging over the fire and as a number in
 * the panel that counts towards the new value. Gauge ties them together: it looks at the fire on
 * each update and passes on only changes. The slider and the scripted steps therefore need only
 * set the firewood. A third number stands still and shows a bonus in brackets.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Numbers made of pictures: one hangs over the fire, one counts after it, and one has a part in brackets.</summary>
static class Numbers
{
    /// <summary>
    /// The digits are measured in canvas units and scaled into the world: 60 by 92 at 0.009 gives
    /// 0.54 by 0.828.
    /// </summary>
    const float DigitWidth = 60, DigitHeight = 92, Height = 1.9f, UnitsOfDigit = 0.009f;

    public static void Build(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Watch, BoardView.MainMenu);
        var (counting, sum) = (Add(), Add());
        sum.SetColors(Colours.Amber, Colours.Light);
        sum.SetText("7(+2)");
        var fire = OnTheBoard.Find<Campfire>();
        stage.Add<Gauge>(it => (it.Fire, it.OnBoard, it.Counting) = (fire, BuildAbove(fire), counting));
        // Each wait looks at the counting number, not at the fire, so it ends only when the count
        // has reached the new amount.
        Steps.On(stage)
            .Do("feed the fire", () => fire.SetFirewood(15))
            .Until("all wood is counted", () => counting.Number == 15)
            .Do("let it burn low", () => fire.SetFirewood(4))
            .Until("little is left", () => counting.Number == 4);

        ImageNumber Add()
        {
            var number = ImageNumber.Build(Ui.Node(panel, "Place").Sized(height: 60), "Number", Colours.Amber, slots: 5);
            number.SetDefaultTextSize(50);
            return number;
        }
    }

    static SpriteNumber_core BuildAbove(Campfire fire)
    {
        var board = new SceneObject("Firewood", flat: true);
        board.Add<Canvas>(it => it.Kind = CanvasKind.World);
        board.Transform.LocalPosition = fire.Transform.Position + new Vector3(0, Height, 0);
        board.Transform.LocalScale = new Vector3(UnitsOfDigit);
        // Two digits are enough for amounts up to 99.
        var digits = Enumerable.Range(0, 2).Select(_ => Ui.Node(board, "Digit").Add<Image>(it => it.Colour = Colours.Light)).ToList();
        digits.ForEach(digit => digit.Rect.Place(0.5f, 0.5f, 0, 0, DigitWidth, DigitHeight));
        board.Add<LookAtMainCamera>();
        return board.Add<Digits>(it => (it.Digits, it.CharacterWidth, it.Spacing) = (digits, DigitWidth, 4));
    }

    sealed class Digits : SpriteNumber_core
    {
        protected override Sprite getDigitForSprite(int digit) => Sprites.Get($"UI/number_card_{digit}");
    }

    /// <summary>Follows the firewood.</summary>
    sealed class Gauge : Component
    {
        /// <summary>
        /// Differs from any amount of zero or more, so the first update shows the number even when
        /// the fire is out.
        /// </summary>
        int _shown = -1;

        public Campfire Fire { get; set; } = null!;
        public SpriteNumber_core OnBoard { get; set; } = null!;
        public ImageNumber Counting { get; set; } = null!;

        protected override void OnUpdate()
        {
            // Stands before the early return so that it happens on each update, also while the
            // firewood stays the same.
            OnBoard.Owner.Get<LookAtMainCamera>()!.SetDirty();
            if (Fire.Firewood == _shown)
                return;
            _shown = Fire.Firewood;
            OnBoard.SetNumber(_shown);
            // Ends a count that is still under way; otherwise two routines would write to the same
            // number.
            StopRoutines();
            // Counts from the number shown at this moment, so a change from 15 to 4 halfway
            // through goes on from where the count stood. A number below zero counts from 0.
            Run(AnimationHelper_core.ChangeImageNumberValue(Math.Max(0, Counting.Number), _shown, Counting, 0.8f,
                AnimationHelper_core.EaseType.EaseOut));
        }
    }
}
