using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A real game that the computer plays move by move, with its creatures on the board.</summary>
sealed class CardTable
{
    readonly SensiblePlayer _player = new();
    readonly RefreshCreatureLineController _steps;

    public CardTable(SceneObject stage, int night, int seed = 5)
    {
        Model = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed);
        PlayToNight(night);
        Line = CreatureCardsLineView.Build();
        Graveyard = GraveyardView.Build();
        Graveyard.GraveyardPanelView = GraveyardPanelView.Build(stage);
        Line.SetPosition(OnTheBoard.Find<WorldPositionsProvider>());
        Graveyard.SetPosition(OnTheBoard.Find<WorldPositionsProvider>());
        Cards = CreatureCardViewsManager.Build();
        Cards.Initialize(Model.CreaturesDeck.AllCards, Model, Line, Graveyard, new(), CreatureCardUIAnimationController.Build(stage));
        NearCardView.Build(stage);
        _steps = Cards.Owner.Add<RefreshCreatureLineController>();
        _steps.Activate(Model.CreatureLineHolder);
        _steps.EventShouldRefreshCreatureLine += Move;
        ShowNight();
    }

    public GameModel Model { get; }
    public CreatureCardsLineView Line { get; }
    public GraveyardView Graveyard { get; }
    public CreatureCardViewsManager Cards { get; }

    /// <summary>Shows what came of the next move, and then lets the line come to rest.</summary>
    public void Move()
    {
        if (Perform() is not { } done)
            return;
        var sequence = new AnimationSequence_core();
        foreach (var result in done.SelectMany(element => element.Results))
            sequence.AddAfterPreviousASEOnFinished(AnimationOf(result));
        sequence.OnAnimationSequenceFinished += _ =>
        {
            Cards.RequestRefresh();
            if (Model.GetFirstExpected() is TriggerRefreshCreaturesLineEAD)
                _steps.ExecuteNextStep(useLongDelay: false);
        };
        sequence.Play();
    }

    public void ShowNextNight()
    {
        PlayToNight(Model.RoundNumber + 1);
        ShowNight();
    }

    /// <summary>Up to the moment in which the creatures come out of the dark.</summary>
    void PlayToNight(int number)
    {
        while (!Model.IsOver && (Model.RoundNumber < number || Model.GetFirstExpected() is not TriggerRefreshCreaturesLineEAD))
            Perform();
    }

    void ShowNight()
    {
        Line.MarkLineAsJustCreated();
        Cards.RequestRefresh();
        _steps.ExecuteNextStep(useLongDelay: true);
    }

    List<TimelineElement_core>? Perform()
    {
        if (LegalMoves.Find(Model) is not { Count: > 0 } moves)
            return null;
        Model.PerformAction(_player.Choose(Model, moves));
        return Model.AllLastDoneTimelineElements;
    }

    IAnimationSequenceElement_core? AnimationOf(ResultActionData_core result) => result switch
    {
        CreatureCardHealthChangedRAD hit => Cards.GetCardViewById(hit.CardId)?.GetDamageAnimation(hit.HealthDifference),
        CreatureCardDefeatedRAD defeat => Cards.GetCardViewById(defeat.CardId)?.GetDefeatedAnimation(),
        CreatureCardPowerTriggeredRAD power => Cards.GetCardViewById(power.CardId)?.GetPowerActivationAnimation(power.PowerTiming),
        _ => null,
    };
}
