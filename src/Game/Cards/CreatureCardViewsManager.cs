using System.Numerics;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Has a view for each creature and summon card, for the whole game, and brings them where the model has the cards.</summary>
public sealed class CreatureCardViewsManager : Component, ICardsViewProvider
{
    public const float CARD_SCALE = 1.65f;

    const int MaxCardIdIndex = 300;
    internal static readonly Vector3 SPACE_NOT_VISIBLE = new(0, 0, -1000);

    static readonly PileType[] HiddenPiles =
        [PileType.Durodadodi, PileType.Remaining, PileType.RemovedFromGame, PileType.Horde, PileType.Tamed, PileType.Revealed];

    GameModel _gameModel = null!;
    CreatureCardsLineView _lineView = null!;
    GraveyardView _graveyardView = null!;
    CreatureCardView3D[] _creatureCardViews = [];
    int _prepared;
    bool _refreshRequested, _isBlocked;
    Routine? _blockHandle;

    public CreatureCardViewsAnimator CreatureCardViewsAnimator { get; set; } = null!;
    public IReadOnlyList<CreatureCardView3D> CardViews => _creatureCardViews;

    /// <summary>Whether the last action is still being shown.</summary>
    public Func<bool> IsActionShown { get; set; } = () => false;

    /// <summary>Whoever has fallen stays in the line, and the others stay at their places, until that has been seen.</summary>
    bool IsFallAwaited => IsActionShown() && Array.Exists(_creatureCardViews,
        view => CreatureCardViewsAnimator.IsInLine(view) && !_gameModel.CreatureLineHolder.Cards.Contains(view.Card.Card));

    public static CreatureCardViewsManager Build(SceneObject? parent = null)
    {
        var cards = new SceneObject("Creature cards", parent);
        var animator = cards.Add<CreatureCardViewsAnimator>();
        return cards.Add<CreatureCardViewsManager>(manager => manager.CreatureCardViewsAnimator = animator);
    }

    public void Initialize(IReadOnlyList<IAdversityCard> cards, GameModel gameModel, CreatureCardsLineView lineView,
        GraveyardView graveyardView, VisualDataCollection visualData, CreatureCardUIAnimationController animationController)
    {
        (_gameModel, _lineView, _graveyardView) = (gameModel, lineView, graveyardView);
        _creatureCardViews = [.. cards.Select(card => CreateView(card, visualData.creatureCardVisualDataSet))];
        CreatureCardViewsAnimator.Initialize(MaxCardIdIndex, animationController);
        lineView.Initialize(gameModel.CreatureLineHolder, gameModel, this, CreatureCardViewsAnimator);
        lineView.IsFallAwaited = () => IsFallAwaited;
        graveyardView.Initialize(gameModel.Graveyard, this, CreatureCardViewsAnimator);
        RequestRefresh();
    }

    public void Deinitialize()
    {
        _lineView.Deinitialize();
        _graveyardView.Deinitialize();
        foreach (var view in _creatureCardViews)
            view.Owner.Destroy();
        _creatureCardViews = [];
    }

    public CreatureCardView3D? GetCardViewById(AdversityCardId id)
    {
        foreach (var view in _creatureCardViews)
            if (view.Card.Card!.Id == id)
                return view;
        return null;
    }

    /// <summary>Has the cards follow the model in the next frame.</summary>
    public void RequestRefresh() => _refreshRequested = true;

    /// <summary>Keeps the cards as they are, while something else is to be seen first.</summary>
    public void BlockForSeconds(float delay)
    {
        _blockHandle?.Stop();
        _isBlocked = true;
        _blockHandle = Routines.After(delay, () => _isBlocked = false, linkedTo: Owner);
    }

    /// <summary>Where a dialog about a card stands in the window; zero when there is no such card.</summary>
    public Vector3 PositionForDialogView(AdversityCardId id) =>
        GetCardViewById(id) is { } view && Camera.Main is { } camera ? camera.WorldToScreen(view.DialogTextPosition.Position) : default;

    protected override void OnUpdate()
    {
        if (_refreshRequested && !_isBlocked && !IsFallAwaited)
        {
            _refreshRequested = false;
            Refresh();
        }
        else
            PrepareNextFront();
    }

    /// <summary>Texts take their time: a card a frame, before the players turn them over.</summary>
    void PrepareNextFront()
    {
        while (_prepared < _creatureCardViews.Length && !_creatureCardViews[_prepared++].Card.PrepareFront()) { }
    }

    CreatureCardView3D CreateView(IAdversityCard card, CreatureCardVisualDataSet visualData)
    {
        var view = CreatureCardView3D.Build(Owner, card is SummonCard ? "Summon" : card.Id.ToString());
        view.Transform.Position = _lineView.Transform.Position;
        view.Transform.LocalScale = new Vector3(CARD_SCALE);
        view.Initialize(card, visualData);
        return view;
    }

    void Refresh()
    {
        foreach (var type in HiddenPiles)
            if (_gameModel.CreatureCardsManager.GetCardsPile(type) is { } pile)
                foreach (var card in pile.Cards)
                    if (GetCardViewById(card.Id) is { } view)
                        CreatureCardViewsAnimator.MoveCard(view, SPACE_NOT_VISIBLE, type, 0, withAnimation: true);
        _lineView.Refresh(hideDiceAtCreature: _gameModel.GetFirstExpected() is SelectAbilityCardToExhaustEAD, withAnimation: true);
        _graveyardView.Refresh(withAnimation: true);
    }
}
