using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A die takes a step for each push of a stick, keys pull the landscape along, and every finger on the screen has a ring.</summary>
static class SticksAndFingers
{
    const float Width = 700, Height = 300, Step = 50, DieSize = 56, RingSize = 90, TimeOfAStep = 0.15f;

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Sticks and fingers", 860);
        Ui.Text(window, "Push a stick, press the arrows, or lay some fingers on the screen.", align: TextAlign.Centre);
        var room = Ui.Node(window, "Room").Sized(height: Height);
        var view = Ui.Node(room, "View");
        view.Rect.Place(0.5f, 0.5f, 0, 0, Width, Height);
        view.Add<RectMask>();
        var land = Ui.Picture(view, "Location/DarkWoods", keepAspect: false);
        land.Rect.Place(0.5f, 0.5f, 0, 0, Width + 6 * Step, Width + 6 * Step);
        var die = Ui.Sign(view, "Dice", Colours.Danger);
        die.Rect.Place(0.5f, 0.5f, 0, 0, DieSize, DieSize);
        stage.Add<Walk>(it => (it.Land, it.Die, it.Keys, it.Pointers) =
            (land.Rect, die.Rect, stage.Add<KeyboardInputManager_Core>(), stage.Add<MovraStandaloneInputModule_core>()));
    }

    sealed class Walk : Component
    {
        static readonly Vector2 Farthest = new(Width / 2 - Step, Height / 2 - Step);

        readonly AnalogStickInputManager_Core _stick = new(InterfaceInput.Horizontal, InterfaceInput.Vertical);
        readonly List<Image> _rings = [];

        public RectTransform Land { get; set; } = null!;
        public RectTransform Die { get; set; } = null!;
        public KeyboardInputManager_Core Keys { get; set; } = null!;
        public MovraStandaloneInputModule_core Pointers { get; set; } = null!;

        protected override void OnUpdate()
        {
            _stick.CalculateCurrentNavigationDirection();
            Move(Die, _stick.CurrentDirection switch
            {
                AnalogStickInputManager_Core.NavigationDirection.Left => -Vector2.UnitX,
                AnalogStickInputManager_Core.NavigationDirection.Right => Vector2.UnitX,
                AnalogStickInputManager_Core.NavigationDirection.Up => Vector2.UnitY,
                AnalogStickInputManager_Core.NavigationDirection.Down => -Vector2.UnitY,
                _ => default,
            }, Farthest);
            Move(Land, Keys.IsSwipeLeftKeyDown() ? -Vector2.UnitX : Keys.IsSwipeRightKeyDown() ? Vector2.UnitX
                : Keys.IsSwipeUpKeyDown() ? Vector2.UnitY : Keys.IsSwipeDownKeyDown() ? -Vector2.UnitY : default, new Vector2(3 * Step));
            ShowFingers();
        }

        static void Move(RectTransform thing, Vector2 way, Vector2 farthest)
        {
            if (way == default)
                return;
            Tweens.Complete(thing);
            Tween.To(() => thing.AnchoredPosition, place => thing.AnchoredPosition = place,
                Vector2.Clamp(thing.AnchoredPosition + way * Step, -farthest, farthest), TimeOfAStep, thing);
        }

        void ShowFingers()
        {
            while (_rings.Count < Input.Touches.Count)
                _rings.Add(AddRing());
            for (var i = 0; i < _rings.Count; i++)
            {
                _rings[i].Owner.SetActive(i < Input.Touches.Count);
                if (i < Input.Touches.Count && Pointers.GetPointerData(Input.Touches[i].Id) is { } finger)
                    _rings[i].Transform.Position = new Vector3(finger.Position, 0);
            }
        }

        Image AddRing()
        {
            var ring = Ui.Picture(Owner, "UI/HoldFill");
            ring.Rect.Place(0, 0, 0, 0, RingSize, RingSize);
            ring.Rect.Pivot = new Vector2(0.5f);
            ring.CatchesPointer = false;
            return ring;
        }
    }
}
