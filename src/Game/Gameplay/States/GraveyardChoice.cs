/*
 * Puts a tag on the graveyard view for as long as the state lasts and moves the focus into that
 * view. The select button leads to the same handler as a click on a card, so a subclass supplies
 * only the tag and that handler.
 */
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>The player chooses a creature of one kind in the graveyard.</summary>
public abstract class GraveyardChoice : GameplayControllerState
{
    protected abstract TagType Tag { get; }

    protected override void onEnter()
    {
        base.onEnter();
        SetAbilityVisibilityState(AbilityVisibilityStateType.Hide);
        SetVisibleAdventurers([]);
        // Set before OnSetActive, so that the focus is sought with the tag already in place.
        Graveyard.TagToSelect = Tag;
        OnSetActive();
    }

    public override void OnSetActive() => Graveyard.EnterFirstSelectableComponentUI();

    protected override void onExit()
    {
        base.onExit();
        // The view is shared, so a tag left here would still be set in the next state.
        Graveyard.TagToSelect = TagType.NoType;
    }

    public override void OnNextTab()
    {
        Graveyard.ChangeToggle();
        OnSetActive();
    }

    public override void OnSelectButtonClicked()
    {
        if (Graveyard.GetCreatureCardWithFocus() is CreatureCard card)
            OnCreatureCardGraveyardClicked(card);
    }
}
