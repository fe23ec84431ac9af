using Movra.Runtime;

namespace Movra.Game.View;

public sealed class PauseMenuButton : Component
{
    bool _isTutorial;

    /// <summary>Tells whether the game is the tutorial.</summary>
    public event Action<bool>? EventClicked;

    public void Setup(bool isTutorial) => _isTutorial = isTutorial;
    public void OnClick() => EventClicked?.Invoke(_isTutorial);
}
