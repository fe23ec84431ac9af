using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Runtime;
using static Movra.Game.Tutorial.TutorialDialogSet;

namespace Movra.Game.Tutorial;

/// <summary>Gives a pointer to everything on the board that the tutorial speaks of.</summary>
public sealed class TutorialPointers : Component
{
    const int Many = 3;

    readonly List<(string Id, TutorialPointer Pointer)> _pointers = [];

    /// <inheritdoc cref="TutorialPointer.RoomAt"/>
    public Func<float, float> RoomAt { get; set; } = null!;

    public static TutorialPointers Build(SceneObject screen) => Ui.Node(screen, "Pointers").Add<TutorialPointers>();

    public void Setup(GameModel model, ViewControllerManager views)
    {
        foreach (var card in views.CreatureCardViewsManager.CardViews)
            AddCard(card);
        foreach (var adventurer in model.AdventurerManager.Adventurers)
            AddAdventurer(adventurer, views.AdventurersView);
        foreach (var card in model.AbilityCardsManager.AllCards)
        {
            // The arrow would hide the text of a card.
            Add(TutorialAbilityCardPointerId(card.Type),
                () => views.AdventurersView.AbilitySlots is { ShowsText: false } slots ? slots.PlaceOf(card.Id) : null);
            Add(TutorialAbilityExhaustPointerId(card.Type), () => views.AdventurersView.AbilitySlots.ExhaustButtonPlace);
        }
        foreach (var type in Enum.GetValues<CampPlaceType>())
            Add(TutorialCampPlaceId(type), () => views.CampView.GetCampPlaceView(type)?.FirstTilePlace);

        Add(CampSpecialAction_PanelId, () => views.AdventurersView.CampAbilityPlace);
        Add(ConfirmEndPhase_ButtonId, () => views.ConfirmEndPhaseView.ButtonPlace);
        Add(Navigation_PanelId, () => views.NavigationPanel.Owner.Rect);
        Add(Graveyard_ButtonId, () => views.NavigationPanel.GraveyardPlace);
        Add(Top_PanelId, () => views.GameStatusView.NextBossPlace, isFramed: true);
        var firewood = views.FirewoodOnBoardView.Display;
        Add(Firewood_ViewId, () => firewood.Rect);
        // The eye stands at the log from which on the fire reveals so much: one ring shows both.
        foreach (var (i, id) in new[] { Firewood_Range1Id, Firewood_Range2Id, Firewood_Range3Id }.Index())
            Add(id, () => firewood.Eyes[i]);
        foreach (var (i, id) in new[] { Firewood_Lvl1Id, Firewood_Lvl2Id, Firewood_Lvl3Id }.Index())
            Add(id, () => firewood.Eyes[i]);
    }

    /// <summary>The button of a way to another place that is being pointed at, at a pixel.</summary>
    public Toggle? WayAt(System.Numerics.Vector2 pixel) => _pointers
        .Select(it => it.Pointer).Where(pointer => pointer.IsActiveAndEnabled)
        .SelectMany(pointer => pointer.Target?.Owner.GetAllInChildren<Toggle>() ?? [])
        .FirstOrDefault(way => way.Rect.ContainsScreenPoint(pixel));

    protected override void OnDestroyed()
    {
        foreach (var (id, pointer) in _pointers)
            if (TutorialID_core.TutorialElements.GetValueOrDefault(id) == pointer)
                TutorialID_core.TutorialElements.Remove(id);
    }

    void AddCard(CreatureCardView3D view)
    {
        var (id, card) = (view.Card.Card!.Id, view.Card);
        Add(TutorialHPId(id), () => card.Contents?.Health?.Sign.Rect);
        Add(TutorialAttackId(id), () => card.Contents?.Attack?.Sign.Rect);
        Add(TutorialCreaturePowerId(id), () => card.Contents?.Powers.Rect);
        Add(TutorialCreatureCardId(id), () => card.Rect);
    }

    void AddAdventurer(Adventurer adventurer, AdventurersView party)
    {
        // An arrow would stand on the adventurer above and seem to mean that one.
        Add(TutorialAdventurerPointerId(adventurer.Id), () => Entry()?.PortraitPlace, isCrowded: true);
        Add(TutorialAdventurerDicesPointerId(adventurer.Id), () => Entry()?.DicePlace, isCrowded: true);
        Add(TutorialAdventurerRangePointerId(adventurer.Id), () => Entry()?.RangePlace, isCrowded: true);
        Add(TutorialAdventurerWoundsPointerId(adventurer.Id), () => Entry()?.WoundsPlace, isCrowded: true);
        Add(TutorialAdventurerCampIndicatorPointerId(adventurer.Id), () => Entry()?.RestsPlace, isCrowded: true);
        Add(TutorialAdventurerCampAbilityPointerId(adventurer.Id), () => Entry()?.CampAbilityPlace, isFramed: true);

        AdventurerView? Entry() => party.GetAdventurerView(adventurer.Id);
    }

    void Add(string id, Func<RectTransform?> findTarget, bool isFramed = false, bool isCrowded = false)
    {
        var pointer = TutorialPointer.Build(Owner, id, findTarget, isFramed);
        pointer.RoomAt = RoomAt;
        pointer.IsCrowded = () => isCrowded || _pointers.Count(it => it.Pointer.IsActiveAndEnabled) >= Many;
        _pointers.Add((id, pointer));
    }
}
