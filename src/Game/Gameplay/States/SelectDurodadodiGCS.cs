using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>A summons was revealed: the player chooses the boss that comes.</summary>
public class SelectDurodadodiGCS : GameplayControllerState
{
    const float FocusDelay = 0.1f;

    Routine? _focusing;

    SelectDurodadodiView Window => viewControllersManager.SelectDurodadodiView;

    public override GameplayWindowType ShowGameplayWindowType => GameplayWindowType.SelectDurodadodiView;

    protected override void onEnter()
    {
        base.onEnter();
        SetAbilityVisibilityState(AbilityVisibilityStateType.Hide);
        SetVisibleAdventurers([]);
        Window.Deselect();
        RefreshWatchPhase();
        OnSetActive();
    }

    /// <summary>The window only opens now.</summary>
    public override void OnSetActive()
    {
        _focusing?.Stop();
        _focusing = Routines.After(FocusDelay, EnterFirstSelectableComponentUI);
    }

    /// <summary>A second summons is answered from the bosses that are left, so the window opens anew.</summary>
    public override bool RefreshState()
    {
        Window.TryClose();
        Window.Deselect();
        RefreshWatchPhase();
        OnSetActive();
        return true;
    }

    protected override void onExit()
    {
        base.onExit();
        _focusing?.Stop();
        RefreshWatchPhase();
    }

    public override void OnUpdate() =>
        EndPhaseView.NeedToSelectSthBeforeConfirm = Window.SelectedCreatureCardId == AdversityCardId.NoId;

    public override void OnSelectButtonClicked()
    {
        Window.SelectCardWithFocus();
        RefreshWatchPhase();
    }

    public override void OnConfirmButtonClicked()
    {
        if (Window.SelectedCreatureCardId == AdversityCardId.NoId)
        {
            TriggerWarning(ActionStatus.ListCantBeEmpty);
            return;
        }
        performActionWithConfirmSound(new SelectDurodadodiToSummonPAD(Player, Window.SelectedCreatureCardId));
        Window.TryClose(); // the boss comes before the next state begins
        decideNextState();
    }

    void EnterFirstSelectableComponentUI()
    {
        Window.RefreshSelectableComponentUIs();
        Window.EnterFirstSelectableComponentUI();
    }
}
