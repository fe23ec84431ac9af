using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class MapView : Component
{
    public void Show(LocationCard location, int round, int roundsCount, bool isActivationExpected) { }
    public void Hide() { }
}
