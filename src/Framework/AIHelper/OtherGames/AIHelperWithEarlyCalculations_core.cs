using System.Collections;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.AIHelper;

/// <summary>Calculates moves ahead on a copy of the game, and keeps them until they are asked for.</summary>
public abstract class AIHelperWithEarlyCalculations_core : Component, IAIHelper_core, IMadeMoveAINotifier_core
{
    readonly Queue<object> cachedAIMoves = [];

    /// <summary>Somebody waits for a move.</summary>
    bool canInvokeEvent;

    /// <summary>A move is being handed over.</summary>
    bool requestsLocked;

    GameModel_core? aiGameModel;
    bool _isContinuing, _mustContinue;

    public event Action<object, int, object>? OnAIPlayerTurnCalculationReady;
    public event Action? OnAIExceededTimeLimitForMove;

    public bool AiThreadRunning { get; set; }

    [Inject(Optional = true)] public ISystemsProvider_core? systemsProvider { get; set; }

    public virtual void RequestMoveInfoForPlayer(int playerId)
    {
        Log("RequestMoveInfoForPlayer");
        if (cachedAIMoves.TryDequeue(out var move))
        {
            Run(HandOverNextFrame(playerId, move));
            return;
        }
        canInvokeEvent = true;
        if (requestsLocked || AiThreadRunning)
            return;
        Log("ProceedRequestMoveInfoForPlayer First Call");
        requestMoveForPlayer(playerId, aiGameModel = CopyOf(CurrentModel));
    }

    public virtual void NotifyOnMadeMove(GameModel_core? mainModel)
    {
        Log("OnMoveMadeOnMainGameModel");
        if (mainModel == null || requestsLocked || AiThreadRunning || !canRequestAIMoveNow(mainModel))
            return;
        // The moves that wait are those that come next: they must not be calculated twice.
        var playerId = mainModel.GetFirstExpectedOwnerId();
        if (cachedAIMoves.Count > 0 || !mainModel.GetPlayerType(playerId).IsAI())
            return;
        aiGameModel = CopyOf(mainModel);
        Log("GetCopy");
        requestMoveForPlayer(playerId, aiGameModel);
    }

    /// <summary>
    /// Starts the search for a move, which is made on the copy and then handed to <see cref="invokeOnAIPlayerTurnCalculationReady"/>
    /// between frames. <see cref="AiThreadRunning"/> is on while it lasts, and off again before the move is handed over.
    /// </summary>
    protected abstract void requestMoveForPlayer(int playerId, GameModel_core copy);

    /// <summary>Online only one device calculates.</summary>
    protected virtual bool canRequestAIMoveNow(GameModel_core? model) => model switch
    {
        null => false,
        { GameNetworkMode: GameNetworkMode.Online } => systemsProvider?.RoomSystem?.IsLocalPlayerMasterClient() == true,
        _ => !model.IsTutorialMode(),
    };

    protected void invokeOnAIPlayerTurnCalculationReady(object sender, int playerId, object move)
    {
        Log("invokeOnAIPlayerTurnCalculationReady");
        cachedAIMoves.Enqueue(move);
        if (canInvokeEvent)
        {
            canInvokeEvent = false;
            HandOver(sender, playerId, cachedAIMoves.Dequeue());
        }
        tryToContinueMakingMoves();
    }

    protected void onAIExceededTimeLimitForMove() => OnAIExceededTimeLimitForMove?.Invoke();

    /// <summary>A search that ends at once comes back here from within: the outermost call then goes on, however many follow.</summary>
    void tryToContinueMakingMoves()
    {
        _mustContinue = true;
        if (_isContinuing)
            return;
        _isContinuing = true;
        try
        {
            while (_mustContinue)
            {
                _mustContinue = false;
                CalculateAhead();
            }
        }
        finally
        {
            _isContinuing = false;
        }
    }

    void CalculateAhead()
    {
        Log("tryToContinueMakingMoves");
        if (aiGameModel == null)
        {
            aiGameModel = CopyOf(CurrentModel);
            Log("GetCopy");
        }
        var playerId = aiGameModel.GetFirstExpectedOwnerId();
        if (aiGameModel.GetPlayerType(playerId).IsAI() && !AiThreadRunning)
            requestMoveForPlayer(playerId, aiGameModel);
    }

    IEnumerator HandOverNextFrame(int playerId, object move)
    {
        yield return null;
        HandOver(this, playerId, move);
    }

    void HandOver(object sender, int playerId, object move)
    {
        requestsLocked = true;
        try
        {
            OnAIPlayerTurnCalculationReady?.Invoke(sender, playerId, move);
        }
        finally
        {
            requestsLocked = false;
        }
    }

    static GameModel_core CurrentModel => (GameModel_core)GameModelBase_core.Instance!;

    static GameModel_core CopyOf(GameModel_core model)
    {
        var copy = (GameModel_core)model.GetCopy();
        copy.InitializeAfterLoadFromSave();
        return copy;
    }

    static void Log(string text) => DevConsole.Log($"AIHelper_core: {text}");
}
