using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A dropdown whose open list can be walked with gamepad and keyboard, from the chosen option on.</summary>
public class SelectableDropdown : Dropdown
{
    const string dropdownListPath = "Dropdown List/Viewport/Content";

    SelectableComponentUI? selectable;

    public bool Active => Owner.Find(dropdownListPath) != null;

    public void Close() => Hide();

    /// <summary>The focus returns from the list to the dropdown, whichever way the list is left.</summary>
    public override void Hide()
    {
        var wasInList = RewiredMovraInputManager.IsInputManagerInstanceActive && selectable != null
            && RewiredMovraInputManager.Instance.CurrentSelectedComponent is SelectableDropdownListElement row
            && row.parentDropDown == selectable;
        base.Hide();
        if (wasInList)
            selectable!.Enter(NavigationDirection.DOWN, true);
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        base.OnPointerClick(pointer);
        attachReferences(false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        selectable = Owner.Get<SelectableComponentUI>();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        selectable?.OnClicked += attachReferences;
    }

    protected override void OnDisabled()
    {
        selectable?.OnClicked -= attachReferences;
        base.OnDisabled();
    }

    /// <summary>Links the rows of the open list and gives the focus to the chosen one.</summary>
    void attachReferences(bool autoClick)
    {
        if (selectable == null || !Interactable || Owner.Find(dropdownListPath) is not { } content)
            return;
        SelectableDropdownListElement? above = null;
        foreach (var toggle in content.GetAllInChildren<Toggle>())
        {
            var row = toggle.Owner.GetOrAdd<SelectableDropdownListElement>();
            row.parentDropDown = selectable;
            row.SelectableUp = above;
            above?.SelectableDown = row;
            above = row;
        }
        content.GetAllInChildren<Toggle>().Find(row => row.IsOn)?.Owner.Get<SelectableComponentUI>()?.Enter(NavigationDirection.DOWN, true);
    }
}
