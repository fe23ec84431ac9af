using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Game.Views;

public class ClickDetector : Component
{
    public event Action? EventClicked;
}
