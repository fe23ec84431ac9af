using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A dropdown whose open list can be walked with gamepad and keyboard, from the chosen option on.</summary>
public class SelectableDropdown : Dropdown
{
    const string dropdownListPath = "Dropdown List/Viewport/Content";

    SelectableComponentUI? selectable => Owner.Get<SelectableComponentUI>();

    public bool Active => Owner.Find(dropdownListPath) != null;

    public void Close() => Hide();

    /// <summary>The focus returns from the list to the dropdown, whichever way the list is left.</summary>
    public override void Hide()
    {
        var row = RewiredMovraInputManager.IsInputManagerInstanceActive
            ? RewiredMovraInputManager.Instance.CurrentSelectedComponent as SelectableDropdownListElement : null;
        base.Hide();
        if (row?.parentDropDown is { } dropdown && dropdown == selectable)
            dropdown.Enter(NavigationDirection.DOWN, true);
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        base.OnPointerClick(pointer);
        attachReferences();
    }

    public override void OnSubmit(PointerEvent pointer)
    {
        base.OnSubmit(pointer);
        attachReferences();
    }

    /// <summary>Links the rows of the open list and gives the focus to the chosen one.</summary>
    void attachReferences()
    {
        if (selectable is not { } dropdown || !Interactable || Owner.Find(dropdownListPath) is not { } content)
            return;
        SelectableDropdownListElement? above = null;
        foreach (var toggle in content.GetAllInChildren<Toggle>())
        {
            var row = toggle.Owner.GetOrAdd<SelectableDropdownListElement>();
            row.parentDropDown = dropdown;
            row.SelectableUp = above;
            above?.SelectableDown = row;
            above = row;
        }
        content.GetAllInChildren<Toggle>().Find(row => row.IsOn)?.Owner.Get<SelectableComponentUI>()?.Enter(NavigationDirection.DOWN, true);
    }
}
