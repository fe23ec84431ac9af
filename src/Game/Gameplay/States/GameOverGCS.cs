using Movra.Game.View;
using Movra.Logic;

namespace Movra.Game;

/// <summary>Victory or defeat. What follows is up to the window that tells it.</summary>
public class GameOverGCS : GameplayControllerState
{
    GameOverView _gameOverView = null!;

    protected override void onEnter()
    {
        base.onEnter();
        _gameOverView = viewControllersManager.GameOverView;
        var isVictory = Expected<GameOverEAD>()!.IsVictory;
        _gameOverView.Open(isVictory, gameModel);
        PlaySound(isVictory ? "SOUND_GAME_WON" : "SOUND_GAME_LOST");
    }

    protected override void onExit()
    {
        base.onExit();
        _gameOverView.Owner.SetActive(false);
    }
}
