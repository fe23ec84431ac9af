using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.Players;

/// <summary>Holds a keyboard or a gamepad: it leads the focus from thing to thing, as their neighbours say, and confirms.</summary>
public sealed class FocusHand(ViewControllerManager views, FakeInput device, bool isGamepad) : IHand
{
    /// <summary>Seconds until cards lie on their places, until it looks among other things, and until it gives up.</summary>
    const float TimeToSettle = 0.5f, TimeToTurn = 1, Patience = 20;
    const int MostOnWatch = 4;

    readonly record struct Press(Key Key, GamepadButton Button);

    static readonly Press Select = new(Key.Enter, GamepadButton.South), Next = new(Key.F, GamepadButton.West),
        NextTab = new(Key.E, GamepadButton.RightShoulder), PreviousTab = new(Key.Q, GamepadButton.LeftShoulder),
        ToRunes = new(Key.D1, GamepadButton.Left), ToCamp = new(Key.D2, GamepadButton.Right);

    static readonly (NavigationDirection Direction, Key Key, Vector2 Stick)[] Directions =
    [
        (NavigationDirection.LEFT, Key.Left, -Vector2.UnitX), (NavigationDirection.RIGHT, Key.Right, Vector2.UnitX),
        (NavigationDirection.UP, Key.Up, Vector2.UnitY), (NavigationDirection.DOWN, Key.Down, -Vector2.UnitY),
    ];

    readonly Gestures _gestures = new(views.Owner);

    public bool IsBusy => !_gestures.AreOver;

    public void Click(Dice dice) =>
        Click(() => views.AdventurersView.GetDiceView(dice.Id)?.Owner.GetInParents<DiceViewInUI>()?.SelectableComponentUI);

    /// <summary>Where their cards are shown, one of these stands for its owner.</summary>
    public void Click(Adventurer adventurer) => Click(() => views.AdventurersView.GetAdventurerView(adventurer.Id) is not { } view ? null
        : views.AdventurersView.GetAbilityDetailsViewWithFocus() == AbilityCardId.NoId ? view.SelectableComponentUI
        : view.EquippedSelectableComponentUIs.FirstOrDefault());

    public void Click(AbilityCard card) =>
        Click(() => Find<AbilityCardDetailsView>(view => view.AbilityCard == card)?.SelectableComponentUI);
    public void Click(LocationCard card) =>
        Click(() => Find<LocationCardView>(view => view.LocationCardModel == card)?.SelectableComponentUI);
    public void Click(IAdversityCard card) => Click(() => views.CreatureCardViewsManager.GetCardViewById(card.Id)?.SelectableComponentUI);
    public void ClickInGraveyard(CreatureCard card) => Click(card);
    public void ClickTamed(CreatureCard creature, Adventurer owner) =>
        Click(() => Find<TamedCreatureView>(view => view.CreatureCard == creature)?.SelectableComponentUI);

    public void ClickToExhaust(AbilityCard card)
    {
        _gestures.Add(TurnTo(card));
        Click(() => Slot(card));
    }

    public void Drop(Dice dice, CreatureCard target)
    {
        Click(dice);
        Click(target);
    }

    public void Drop(Dice dice, AbilityCard target)
    {
        Click(dice);
        Click(() => Slot(target));
    }

    public void Drop(Dice dice, CampPlaceType place, int slot)
    {
        Click(dice);
        Click(() => place == CampPlaceType.Runes
            ? views.CampView.GetCampPlaceView(place)?.GetDiceView(slot)?.Owner.GetInParents<CampPlaceDiceView>()?.SelectableComponentUI
            : views.CampView.GetCampPlaceView(place)?.FocusNode);
    }

    public void DropOnCampAbility(Dice dice, Adventurer resting)
    {
        Click(dice);
        Click(() => Find<CampAbilitySlotView>(_ => true)?.SelectableComponentUI);
    }

    public void RollDices() => _gestures.Add(Push(Select));
    public void WakeRunes() => _gestures.Add(Push(Next));
    public void Confirm() => _gestures.Add(Push(Next));
    public void Agree() => Click(() => PopUpWindow.GetFirstActivePopupInstance()?.ConfirmButton?.Owner.Get<SelectableComponent>());
    public void PlayAgain() => Click(() => views.GameOverView.PlayAgainButton.Owner.Get<SelectableComponent>());
    public void ClickBoss(AdversityCardId card) => Click(() => views.SelectDurodadodiView.ScrollView.Content.Owner
        .GetAllInChildren<View.CreatureCards.AdversityCardView>().Find(view => view.Card!.Id == card)?.SelectableComponentUI);

    public void GoTo(WorldPositionType position)
    {
        if (views.NavigationPanel.masterController.CurrentWorldPosition != position)
            _gestures.Add(Push(position == WorldPositionType.Runes ? ToRunes : ToCamp));
    }

    public void Arrange(IReadOnlyList<AdversityCardId> top, IReadOnlyList<AdversityCardId> bottom)
    {
        const int firstOfBottom = 2;
        BaseScoutView window = views.ElvenScoutView.View.Owner.ActiveSelf ? views.ElvenScoutView : views.ScoutView;
        foreach (var (index, card) in top.Index())
            _gestures.Add(Swap(window, card, window.SlotViews[index]));
        foreach (var (index, card) in bottom.Index())
            _gestures.Add(Swap(window, card, window.SlotViews[firstOfBottom + index]));
    }

    IEnumerator Swap(BaseScoutView window, AdversityCardId card, CardSlotView to)
    {
        yield return Wait.Seconds(TimeToSettle);
        var view = window.CardViews.First(view => view.Card?.Id == card && view.IsActiveAndEnabled);
        var from = window.SlotViews.FirstOrDefault(slot => slot.Rect.ContainsScreenPoint(view.Transform.ToScreen()));
        if (from == to || from == null)
            yield break;
        yield return Confirm(() => from.SelectableComponentUI);
        yield return Confirm(() => to.SelectableComponentUI);
    }

    static SelectableComponent? Slot(AbilityCard card) =>
        Find<AbilityCardSlotView>(view => view.AbilityCard == card)?.SelectableComponentUI;
    static T? Find<T>(Predicate<T> which) where T : Component => Scenes.FindAll<T>().Find(which);

    // ---- the device

    void Click(Func<SelectableComponent?> find) => _gestures.Add(Confirm(find));

    IEnumerator Confirm(Func<SelectableComponent?> find)
    {
        yield return GoTo(find);
        yield return Push(Select);
    }

    /// <summary>The cards below the line are those of one adventurer after the other.</summary>
    IEnumerator TurnTo(AbilityCard card)
    {
        for (var turns = 0; turns < MostOnWatch; turns++)
        {
            yield return Push(NextTab);
            if (views.AdventurersView.GetAbilityCardWithFocus().AdventurerId == card.Id.AdventurerId)
                yield break;
        }
    }

    IEnumerator GoTo(Func<SelectableComponent?> find)
    {
        for (var begun = Time.RealNow; ;)
        {
            var (goal, focus) = (find(), RewiredMovraInputManager.Instance.CurrentSelectedComponent);
            if (goal != null && goal == focus)
                break;
            if (Time.RealNow - begun > Patience)
            {
                DevConsole.LogError($"The focus can't get from {focus} to {goal?.ToString() ?? "what it looks for"}");
                _gestures.GiveUp();
            }
            else if (goal != null && focus != null && FirstStep(focus, goal) is { } step)
                yield return Push(Directions[step].Key, new GamepadState(0, "pad", Directions[step].Stick, default, 0, 0, 0));
            else if (Time.RealNow - begun > TimeToTurn)
                yield return Push((int)(Time.RealNow - begun) % 2 == 1 ? NextTab : PreviousTab);
            yield return null;
        }
    }

    /// <summary>Where the shortest way from one node to another begins.</summary>
    static int? FirstStep(SelectableComponent from, SelectableComponent to)
    {
        var (known, next) = (new HashSet<SelectableComponent> { from }, new Queue<(SelectableComponent Node, int First)>());
        for (var i = 0; i < Directions.Length; i++)
            Visit(from, i, i);
        while (next.TryDequeue(out var at))
        {
            if (at.Node == to)
                return at.First;
            for (var i = 0; i < Directions.Length; i++)
                Visit(at.Node, i, at.First);
        }
        return null;

        void Visit(SelectableComponent node, int direction, int first)
        {
            var steps = 0;
            var way = Directions[direction].Direction;
            // What lies out of sight comes into sight on the way there.
            var beside = node.GetSelectableInDirection(way);
            if ((beside?.GetFirstActiveSelectable(way, ref steps) ?? beside) is { } neighbour && known.Add(neighbour))
                next.Enqueue((neighbour, first));
        }
    }

    IEnumerator Push(Press press) => Push(press.Key, new GamepadState(0, "pad", default, default, 0, 0, 1u << (int)press.Button));

    IEnumerator Push(Key key, GamepadState pad)
    {
        if (isGamepad)
            Hold(pad);
        else
            device.Keys.Add(key);
        yield return null;
        device.Keys.Clear();
        if (isGamepad)
            Hold(new GamepadState(0, "pad", default, default, 0, 0, 0));
        yield return null;
        yield return null;
    }

    void Hold(GamepadState pad)
    {
        device.Gamepads.Clear();
        device.Gamepads.Add(pad);
    }
}
