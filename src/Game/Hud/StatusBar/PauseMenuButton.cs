using Movra.Runtime;

namespace Movra.Game.View;

public sealed class PauseMenuButton : Component
{
    bool _isTutorial;

    public PauseMenuController? PauseMenuController { get; set; }

    public void Setup(bool isTutorial) => _isTutorial = isTutorial;
    public void OnClick() => PauseMenuController?.Show(_isTutorial);
}
