using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game;

public class ViewControllerManager : Component
{
    
}
