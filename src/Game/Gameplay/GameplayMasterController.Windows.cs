using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

// The windows that are open depend on what the game asks for and on where the player looks.
public partial class GameplayMasterController
{
    void RefreshGameplayWindows()
    {
        if (GameModel is not { } model)
            return;
        var (views, isDefault) = (_viewControllerManager, IsDefaultArea);
        var window = isDefault ? _gameplayController.ShowGameplayWindowType : GameplayWindowType.NoType;
        var isAtGraveyard = CurrentWorldPosition == WorldPositionType.Graveyard;

        if (!isDefault && CurrentWorldPosition == WorldPositionType.Camp)
            views.CampView.Reset();
        if (!isDefault && isAtGraveyard)
            views.GraveyardView.Reset();

        Open(window == GameplayWindowType.ScoutView, views.ScoutView.TryOpen, views.ScoutView.TryClose);
        Open(window == GameplayWindowType.PickNextLocationView, views.PickNextLocationView.Open, views.PickNextLocationView.Close);
        Open(window == GameplayWindowType.ElvenScoutView, views.ElvenScoutView.TryOpen, views.ElvenScoutView.TryClose);
        Open(isAtGraveyard, views.GraveyardView.ShowHUD, views.GraveyardView.HideHUD);
        RefreshMap(model);
        views.ConfirmEndPhaseView.Refresh(isDefault, CurrentWorldPosition, model);
        RefreshTutorialView(isDefault, isAtGraveyard);
        Open(isDefault || IsShowWorldModeOn, views.HintView.ShowHUD, views.HintView.HideHUD);
        Open(window == GameplayWindowType.SelectDurodadodiView,
            () => views.SelectDurodadodiView.TryOpen([.. model.Durodadodi.Cards.OfType<CreatureCard>()]), views.SelectDurodadodiView.TryClose);
    }

    static void Open(bool shouldBeOpen, Action open, Action close)
    {
        if (shouldBeOpen)
            open();
        else
            close();
    }

    void RefreshMap(GameModel model)
    {
        var isActivationExpected = model.GetFirstExpected() is ActivateLocationEAD;
        if (isActivationExpected || CurrentWorldPosition == WorldPositionType.Map)
            _viewControllerManager.MapView.Show(
                model.LocationCardsManager.CurrentLocation!, model.RoundNumber, model.RoundsCount, isActivationExpected);
        else
            _viewControllerManager.MapView.Hide();
    }

    void RefreshTutorialView(bool isDefault, bool isAtGraveyard)
    {
        if (isDefault)
            _gameplayController.RefreshTutorialView();
        else if (!isAtGraveyard || !_gameplayController.TryShowExtraGraveyardTutorialMessage())
            _gameplayController.HideTutorialView();
    }
}
