using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>
/// Solid dice in a scrolled panel. A click on a socket sends its die to a card or to the camp, and back; any other place takes it when it
/// is dragged there.
/// </summary>
static class Flights
{
    const int DiceOfEntry = 3, PlacesInARow = 3, PlacesOnCard = 6;
    const float PanelWidth = 290, PanelHeight = 400, EntryHeight = 125, Socket = 52;
    const float CardWidth = 1.62f, FadeTime = 0.6f, ReachOfPlace = 0.4f;

    /// <summary>Units of the panel and of a card for one of a die.</summary>
    const float SizeInPanel = 100, SizeOnCard = 330;

    public static void Build(SceneObject stage)
    {
        var views = OnTheBoard.Build(stage, BoardView.Watch, BoardView.Camp, BoardView.ZoomOut);
        var screen = Ui.Screen("Party");
        screen.Get<Canvas>()!.Kind = CanvasKind.Camera;
        var panel = Ui.Node(screen, "Panel").OnPlate("Panel");
        panel.Rect.Place(0, 1, 215, -60, PanelWidth, PanelHeight);
        var group = panel.Add<CanvasGroup>();
        OnTheBoard.AddButton(views, "Fade the panel", () => group.FadeTo(group.Alpha < 1 ? 1 : 0, FadeTime));

        var list = Ui.ScrollView(panel);
        list.Rect.Fill(14, 14, 8, 14);
        Places[] targets = [BuildCard(0), BuildCard(1), InCamp(CampPlaceType.Heal), InCamp(CampPlaceType.ChopWood)];
        for (var i = 0; i < targets.Length; i++)
            AddEntry(list.Content.Owner, i, targets[i]);

        var handles = list.Owner.GetAllInChildren<Handle>(inactive: true);
        Steps.On(stage)
            .Do("send every die away", () => handles.ForEach(handle => handle.Send(away: true)))
            .Until("all have landed", () => handles.TrueForAll(handle => !handle.Die.IsFlying))
            .Do("call them home", () => handles.ForEach(handle => handle.Send(away: false)))
            .Until("each is back in its socket", () => handles.TrueForAll(handle => handle is { IsHome: true, Die.IsFlying: false }));
    }

    static void AddEntry(SceneObject list, int index, Places target)
    {
        var entry = Ui.Row(list, $"Adventurer {index + 1}", spacing: 5).Sized(height: EntryHeight);
        Ui.Picture(entry, "Adventurer/RangerPortrait").Owner.Sized(70, 105);
        for (var i = 0; i < DiceOfEntry; i++)
        {
            var socket = Ui.Plate(entry, "Frame").Owner.Sized(Socket, Socket);
            var home = AddHome(socket, SizeInPanel);
            var die = new SceneObject("Die", home.Owner);
            var shape = (index + i) % 2 == 0 ? DieShape.SixSided : DieShape.EightSided;
            DiceTable.BuildVisual(shape, AdventurerColours.Of(index + 2), die).Transform.LocalRotation = shape.TurnUp(i + 2);
            var flying = die.Add<FlyingDie>();
            socket.Add<Handle>(it => (it.Die, it.Home, it.Target) = (flying, home, target));
        }
    }

    static Places BuildCard(int index)
    {
        var card = CardFace.BuildOnBoard($"Card {index + 1}", CardWidth, pivot: new Vector2(0.5f, 0));
        (card.Transform.LocalPosition, card.Transform.LocalEuler) = (new Vector3(index * 1.67f + 1, 0, 0), new Vector3(17, 0, 0));
        card.Add<InFirelight>();
        CardFace.AddCreature(card, CardFace.Creature.Of(GameData.Regular.CreatureCardDataSet.GetListCopyOfAlwaysPresent[index]));
        return card.Add<Places>(it => it.Homes = [.. Enumerable.Range(0, PlacesOnCard).Select(i =>
        {
            var place = new SceneObject($"Place {i + 1}", card, flat: true);
            place.Rect.Place(1, 1, -30 - i % PlacesInARow * 180, -30 - i / PlacesInARow * 180, 170, 170);
            return AddHome(place, SizeOnCard);
        })]);
    }

    static Places InCamp(CampPlaceType type)
    {
        var markers = OnTheBoard.Find<CampPlaceTransformsProvider>().PlaceList.Find(place => place.Type == type)!.DicePositions;
        foreach (var marker in markers)
            marker.Owner.Add<BallCollider>(it => it.Radius = ReachOfPlace);
        return markers[0].Parent!.Owner.Add<Places>(it => it.Homes = markers);
    }

    /// <summary>Makes a flat thing the place of a die. Its middle lies on the plane, the side that counts looks at the player.</summary>
    static Transform AddHome(SceneObject flat, float size)
    {
        flat.Add<Showcase>();
        var home = new SceneObject("Home", flat).Transform;
        (home.LocalEuler, home.LocalScale) = (new Vector3(-90, 0, 0), new Vector3(size));
        return home;
    }

    sealed class Places : Component
    {
        public IReadOnlyList<Transform> Homes { get; set; } = [];
        public Transform? Free => Homes.FirstOrDefault(home => home.Children.Count == 0);
    }

    /// <summary>The socket by which the player takes a die, sends it away and calls it back.</summary>
    sealed class Handle : Component, IPointerClick, IBeginDrag, IDrag, IEndDrag
    {
        const float SizeInHand = 1.75f;

        public FlyingDie Die { get; set; } = null!;
        public Transform Home { get; set; } = null!;
        public Places Target { get; set; } = null!;

        public bool IsHome => Die.Transform.Parent == Home;

        public void OnPointerClick(PointerEvent pointer)
        {
            if (!pointer.IsDragging)
                Send(away: IsHome);
        }

        public void Send(bool away) => Die.FlyTo(away ? Target.Free ?? Home : Home);

        public void OnBeginDrag(PointerEvent pointer)
        {
            if (IsHome)
                Die.Owner.SetLayer(Visual.Foremost);
        }

        public void OnDrag(PointerEvent pointer)
        {
            if (!IsHome || Rect.FromScreen(pointer.Position) is not { } point)
                return;
            Die.Transform.Position = Transform.ToWorld(new Vector3(point, 0));
            Die.Transform.LocalScale = new Vector3(SizeInHand);
        }

        public void OnEndDrag(PointerEvent pointer)
        {
            if (IsHome)
                Die.FlyTo(EventSystem.UnderPointer.FirstOrDefault().Thing?.GetInParents<Places>()?.Free ?? Home, inArc: false);
        }
    }
}
