using Movra.Game.Tutorial;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game;

public class TutorialDialogView : Component
{
    public event Action? EventTutorialNextClicked;

    public void Initialize(AdventurersView adventurersView, CreatureCardViewsManager creatureCardViewsManager) { }
    public void Setup(TutorialDialogSet? set) { }
}
