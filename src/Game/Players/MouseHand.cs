using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.Players;

/// <summary>Holds a mouse: it looks where a thing can be hit, goes there, and presses. It scrolls to what is out of sight.</summary>
public sealed class MouseHand(ViewControllerManager views, FakeInput mouse) : IHand
{
    const int FramesOfWay = 3;

    /// <summary>Seconds until somebody scrolls, and until nobody looks any longer.</summary>
    const float TimeToScroll = 1, Patience = 20;

    /// <summary>Seconds that a thing lies free under the mouse before it is trusted: another one may be sliding over it.</summary>
    const float TimeToTrust = 0.1f;
    const float LongestPull = 300;

    /// <summary>Pixels that a thing may move from frame to frame: the camera is never quite still.</summary>
    const float Sway = 6;

    readonly Gestures _gestures = new(views.Owner);

    public bool IsBusy => !_gestures.AreOver;

    public void Click(Dice dice) => Click(() => views.AdventurersView.GetDiceView(dice.Id));
    public void Click(Adventurer adventurer) => Click(() => views.AdventurersView.GetAdventurerView(adventurer.Id));
    public void Click(AbilityCard card) => Click(() => Find<AbilityCardDetailsView>(view => view.AbilityCard == card));
    public void Click(LocationCard card) =>
        Click(() => Find<LocationCardView>(view => view.LocationCardModel == card)?.SelectableComponentUI);
    public void Click(IAdversityCard card) => Click(() => CardView(card));
    public void ClickInGraveyard(CreatureCard card) => Click(card);
    public void ClickTamed(CreatureCard creature, Adventurer owner) =>
        Click(() => Find<TamedCreatureView>(view => view.CreatureCard == creature)?.Owner.GetInChildren<TamedCreatureDiceOnBoard>());

    public void ClickToExhaust(AbilityCard card)
    {
        Click(() => views.AdventurersView.GetAdventurerView(card.Id.AdventurerId));
        Click(() => Slot(card));
        Click(() => Find<AbilityDetailsNote>()?.Owner.GetInChildren<Button>());
    }

    public void Drop(Dice dice, CreatureCard target) => Drop(dice, () => CardView(target));
    public void Drop(Dice dice, CampPlaceType place, int slot) =>
        Drop(dice, () => views.CampView.GetCampPlaceView(place)?.GetDiceView(slot)?.Owner.GetInParents<DiceDropReciever>());
    public void DropOnCampAbility(Dice dice, Adventurer resting) => Drop(dice, Find<CampAbilitySlotView>);

    public void Drop(Dice dice, AbilityCard target)
    {
        Click(() => views.AdventurersView.GetAdventurerView(target.Id.AdventurerId));
        Drop(dice, () => Slot(target));
    }

    public void RollDices() => Click(() => views.RollDicesView);
    public void WakeRunes() => Click(() => views.RunesTriggerView.Owner.GetInChildren<Button>());
    public void Confirm() => Click(() => views.ConfirmEndPhaseView.Owner.GetInChildren<Button>());
    public void Agree() => Click(() => PopUpWindow.GetFirstActivePopupInstance()?.ConfirmButton);
    public void PlayAgain() => Click(() => views.GameOverView.PlayAgainButton);
    public void ClickBoss(AdversityCardId card) =>
        Click(() => views.SelectDurodadodiView.ScrollView.Content.Owner.GetAllInChildren<AdversityCardView>()
            .Find(view => view.Card!.Id == card));

    public void GoTo(WorldPositionType position)
    {
        if (views.NavigationPanel.masterController.CurrentWorldPosition != position)
            Click(() => views.NavigationPanel.ToggleOf(position));
    }

    public void Arrange(IReadOnlyList<AdversityCardId> top, IReadOnlyList<AdversityCardId> bottom)
    {
        const int firstOfBottom = 2;
        foreach (var (index, card) in top.Index())
            Lay(card, index);
        foreach (var (index, card) in bottom.Index())
            Lay(card, firstOfBottom + index);
    }

    void Lay(AdversityCardId card, int slot)
    {
        BaseScoutView window = views.ElvenScoutView.View.Owner.ActiveSelf ? views.ElvenScoutView : views.ScoutView;
        _gestures.Add(Drag(() => window.CardViews.FirstOrDefault(view => view.Card?.Id == card && view.IsActiveAndEnabled),
            () => window.SlotViews[slot], IsSeenAt));

        // The card in the hand covers the place.
        static bool IsSeenAt(Component place, Vector2 pixel) => place.Rect.ContainsScreenPoint(pixel);
    }

    CreatureCardView3D? View(IAdversityCard card) => views.CreatureCardViewsManager.GetCardViewById(card.Id);
    AdversityCardView? CardView(IAdversityCard card) => View(card)?.Card;
    static AbilityCardSlotView? Slot(AbilityCard card) => Find<AbilityCardSlotView>(view => view.AbilityCard == card);

    static T? Find<T>() where T : Component => Find<T>(_ => true);
    static T? Find<T>(Predicate<T> which) where T : Component => Scenes.FindAll<T>().Find(which);

    // ---- the mouse

    void Click(Func<Component?> find) => _gestures.Add(Click(find, TakesClick));
    void Drop(Dice dice, Func<Component?> find) => _gestures.Add(Drag(() => views.AdventurersView.GetDiceView(dice.Id), find, TakesDice));

    static bool TakesClick(Component thing, Vector2 pixel)
        => EventSystem.TakerOf<IPointerClick>(At(pixel)) == thing.Owner && thing is not Selectable { IsUsable: false };
    static bool TakesDice(Component thing, Vector2 pixel) => DiceViewInUI.FindReceiver(pixel)?.Owner == thing.Owner;

    static bool IsInWindow(Vector2 pixel) => new Area(0, 0, Devices.Graphics.Size.Width, Devices.Graphics.Size.Height).Contains(pixel);

    static SceneObject? At(Vector2 pixel)
    {
        var hits = new List<PointerHit>();
        Hits.At(pixel, hits);
        return hits.FirstOrDefault().Thing;
    }

    IEnumerator Click(Func<Component?> find, Func<Component, Vector2, bool> isSeenAt)
    {
        yield return GoTo(find, isSeenAt);
        yield return Press();
        yield return Release();
    }

    IEnumerator Drag(Func<Component?> find, Func<Component?> findTarget, Func<Component, Vector2, bool> takes)
    {
        yield return GoTo(findTarget, takes); // it may have to be scrolled to
        yield return GoTo(find, TakesClick);
        yield return Press();
        yield return GoTo(findTarget, takes);
        yield return Release();
    }

    IEnumerator Press()
    {
        mouse.Buttons.Add(MouseButton.Left);
        yield return null;
    }

    IEnumerator Release()
    {
        mouse.Buttons.Clear();
        yield return null;
    }

    /// <summary>Follows the thing until it stands still under the mouse, as one does who looks at it.</summary>
    IEnumerator GoTo(Func<Component?> find, Func<Component, Vector2, bool> isSeenAt)
    {
        var (begun, lastSeen, before) = (Time.RealNow, Time.RealNow, default(Vector2?));
        var reached = default(double?);
        while (true)
        {
            var thing = find();
            var pixel = thing is { Owner.ActiveInHierarchy: true } ? PixelOf(thing, isSeenAt) : null;
            if (pixel != null)
                lastSeen = Time.RealNow;
            if (pixel is { } place && before is { } last && Vector2.Distance(place, last) <= Sway)
            {
                if (Vector2.Distance(mouse.PointerPosition, place) > Sway || !isSeenAt(thing!, mouse.PointerPosition))
                {
                    reached = null;
                    yield return MoveTo(place);
                    continue;
                }
                reached ??= Time.RealNow;
                if (Time.RealNow - reached > TimeToTrust)
                    yield break;
            }
            before = pixel;
            if (Time.RealNow - begun > Patience)
            {
                DevConsole.LogError($"The mouse can't reach {thing?.ToString() ?? "what it looks for"}");
                mouse.Buttons.Clear();
                _gestures.GiveUp();
            }
            else if (thing != null && Time.RealNow - lastSeen > TimeToScroll && mouse.Buttons.Count == 0)
                yield return ScrollTo(thing);
            yield return null;
        }
    }

    IEnumerator MoveTo(Vector2 pixel)
    {
        var from = mouse.PointerPosition;
        for (var frame = 1; frame <= FramesOfWay; frame++)
        {
            mouse.PointerPosition = Vector2.Lerp(from, pixel, (float)frame / FramesOfWay);
            yield return null;
        }
    }

    /// <summary>Turns the wheel over a list; cards on the board are pulled by one of them.</summary>
    IEnumerator ScrollTo(Component thing)
    {
        if (thing.Owner.GetInParents<ScrollView>() is { } list)
        {
            yield return MoveTo(list.Transform.ToScreen());
            var way = thing.Transform.ToScreen() - list.Transform.ToScreen();
            mouse.Wheel = new Vector2(-MathF.Sign(way.X), MathF.Sign(way.Y));
            yield return null;
            mouse.Wheel = default;
        }
        else if (thing is AdversityCardView && Find<AdversityCardView>(card => PixelOf(card, TakesClick) != null) is { } card)
        {
            yield return MoveTo(PixelOf(card, TakesClick)!.Value);
            yield return Press();
            var way = Devices.Graphics.Size.Width / 2 - thing.Transform.ToScreen().X;
            yield return MoveTo(mouse.PointerPosition + new Vector2(Math.Clamp(way, -LongestPull, LongestPull), 0));
            yield return Release();
        }
    }

    /// <summary>Where a thing can be hit, its middle first.</summary>
    static Vector2? PixelOf(Component thing, Func<Component, Vector2, bool> isSeenAt)
    {
        foreach (var y in (ReadOnlySpan<float>)[0.5f, 0.2f, 0.8f])
            foreach (var x in (ReadOnlySpan<float>)[0.5f, 0.2f, 0.8f])
                if (thing.Transform.ToScreen(x, y) is var pixel && IsInWindow(pixel) && isSeenAt(thing, pixel))
                    return new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y));
        return null;
    }
}
