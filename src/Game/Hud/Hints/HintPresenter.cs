using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.View;

public delegate void TextMessageChangedAction(string text, ExpectedActionData_core? expectedActionData);
public delegate void TextWarningChangedAction(string text);

/// <summary>Says what the game waits for, and for a moment why it has refused something.</summary>
public sealed class HintPresenter : Component, ITermParameters
{
    public const float WARNING_LABEL_DURATION = 2.5f;

    string _hintText = "";
    ExpectedActionData_core? _expectedActionData;
    int _cardsToExhaustCount;
    bool _isWarningPresented, _isHidden, _refreshRequested;
    GameModel? _gameModel;
    WorldPositionType _position;
    GameplayMasterController? _masterController;
    Routine? _hideMessage;

    public event TextMessageChangedAction? EventTextMessageChanged;

    /// <summary>An empty text ends the warning.</summary>
    public event TextWarningChangedAction? EventTextWarningChanged;

    /// <summary>The place of the present text.</summary>
    public HintPositionType HintPositionType { get; private set; }

    public void Initialize(GameplayMasterController masterController) => _masterController = masterController;
    public void Deinitialize() { }

    public void OnGameStateChanged(GameModel model)
    {
        _gameModel = model;
        RequestRefresh();
    }

    public void OnCameraMoved(WorldPositionType position)
    {
        _position = position;
        RequestRefresh();
    }

    public void OnShowWorldModeChanged() => RequestRefresh();
    public void OnTryAction(ExpectedActionData_core? expected, PerformedActionData_core? performed, ActionStatus_core status) =>
        ShowWarning(status);
    public void OnWarningTriggered(ActionStatus_core status) => ShowWarning(status);

    /// <summary>However often it is asked for, the hint is worked out once at the end of the frame.</summary>
    public void RequestRefresh() => _refreshRequested = true;

    public void ShowHUD()
    {
        _isHidden = false;
        if (!_isWarningPresented)
            AnnounceHint();
    }

    public void HideHUD()
    {
        _isHidden = true;
        AnnounceHint();
    }

    public void ShowWarning(ActionStatus_core status)
    {
        _hideMessage?.Stop();
        if (status == ActionStatus_core.Ok)
        {
            EventTextWarningChanged?.Invoke("");
            // Whoever mends a mistake at once sees the next hint, too.
            if (_isWarningPresented)
                HideMessage();
            return;
        }
        _isWarningPresented = true;
        FxSingleton_core.Instance.PlayFx("SOUND_INACTIVE_CLICK");
        EventTextWarningChanged?.Invoke(WarningOf(status));
        _hideMessage = Routines.After(WARNING_LABEL_DURATION, HideMessage, linkedTo: Owner);
    }

    public void HideMessage()
    {
        _isWarningPresented = false;
        AnnounceHint();
    }

    public string? GetParameterValue(string name) => name == "CardsToExhaustCount" ? $"{_cardsToExhaustCount}" : null;

    protected override void OnEnabled()
    {
        Terms.AddParameters(this);
        Localization.TextsChanged += RequestRefresh;
    }

    protected override void OnDisabled()
    {
        Terms.RemoveParameters(this);
        Localization.TextsChanged -= RequestRefresh;
    }

    protected override void OnLateUpdate()
    {
        if (!_refreshRequested)
            return;
        _refreshRequested = false;
        Refresh();
    }

    static string WarningOf(ActionStatus_core status)
    {
        var term = $"ActionStatus/LKey_status_{status.statusCode}";
        if (term.GetTranslation() is { Length: > 0 } warning)
            return warning;
        DevConsole.LogError($"missing case for statusCore: [{status.statusCode}] with key [{term}]");
        return ScriptLocalization.ActionStatus.LKey_status_default;
    }

    void Refresh()
    {
        if (_gameModel?.GetFirstExpected() is not { } expected)
            return;
        _cardsToExhaustCount = expected switch
        {
            SelectAbilityCardToExhaustEAD exhaust => exhaust.Count,
            SelectAbilityCardToHealEAD heal => heal.Count,
            _ => _cardsToExhaustCount,
        };
        var text = HintTexts.Of(expected, _gameModel, _position);
        HintPositionType = PositionOf(expected, _position);
        if (_masterController is { IsShowWorldModeOn: true })
            (text, HintPositionType) = (HintTexts.WorldMode, HintPositionType.Low);
        if (text == _hintText)
            return;
        (_hintText, _expectedActionData) = (text, expected);
        if (!_isWarningPresented)
            AnnounceHint();
    }

    /// <summary>Away from where the game is played, nothing is asked.</summary>
    void AnnounceHint()
    {
        if (_isHidden)
            EventTextMessageChanged?.Invoke("", null);
        else
            EventTextMessageChanged?.Invoke(_hintText, _expectedActionData);
    }

    /// <summary>Beside the runes, stones stand where the line usually is.</summary>
    static HintPositionType PositionOf(ExpectedActionData_core expected, WorldPositionType position) =>
        expected is VirtualCampPhaseEAD && position == WorldPositionType.Runes ? HintPositionType.VeryLow : Question.Of(expected).Hint;
}
