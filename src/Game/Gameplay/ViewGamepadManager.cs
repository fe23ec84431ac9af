using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Leads the focus from the ability cards up to the creature line and back.</summary>
public class ViewGamepadManager : Component
{
    IReadOnlyCollection<SelectableComponentUI> _abilitySlots = [], _creatureCards = [];
    bool _allowLineVsAbilitiesNavigation = true;

    public bool AllowLineVsAbilitiesNavigation
    {
        get => _allowLineVsAbilitiesNavigation;
        set
        {
            _allowLineVsAbilitiesNavigation = value;
            Relink();
        }
    }

    public void SetFirstAbilitySlot(IReadOnlyCollection<SelectableComponentUI> abilitySlots)
    {
        _abilitySlots = abilitySlots;
        Relink();
    }

    public void SetFirstCreatureCard(IReadOnlyCollection<SelectableComponentUI> creatureCards)
    {
        _creatureCards = creatureCards;
        Relink();
    }

    void Relink()
    {
        if (_abilitySlots.Count == 0 || _creatureCards.Count == 0)
            return;
        foreach (var slot in _abilitySlots)
            slot.SelectableUp = _allowLineVsAbilitiesNavigation ? _creatureCards.First() : null;
        foreach (var card in _creatureCards)
            card.SelectableDown = _allowLineVsAbilitiesNavigation ? _abilitySlots.First() : null;
    }
}
