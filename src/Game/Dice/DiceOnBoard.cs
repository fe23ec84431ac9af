using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class DiceOnBoard : DiceOnBoardTemplate, IDiceOnBoard
{
    public Transform DiceObjectTransform => Transform;
    public Transform DiceContainerParentTransform => Transform;
    public System.Numerics.Vector3 DiceContainerScale => System.Numerics.Vector3.One;
    
    public void Setup(Dice dice) { }
    public void Show(bool softLight = false) { }
    public void Hide() { }
}
