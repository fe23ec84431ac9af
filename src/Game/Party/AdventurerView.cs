using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class AdventurerView : Component
{
    public void PlayHealAnimation(AbilityCardId id) { }
}
