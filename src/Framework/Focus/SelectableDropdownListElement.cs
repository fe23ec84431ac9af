namespace Movra.ControllersAndViews;

/// <summary>The focus node of a row in an open dropdown list. While it has the focus, windows leave the buttons to the list.</summary>
public class SelectableDropdownListElement : SelectableComponentUI
{
    /// <summary>The node of the dropdown that the list belongs to.</summary>
    public SelectableComponent? parentDropDown { get; set; }

    protected override void onButtonDown(ActionType buttonType, int controllerId)
    {
        base.onButtonDown(buttonType, controllerId);
        if (buttonType == ActionType.Back && Owner.ActiveInHierarchy)
            parentDropDown?.Owner.Get<SelectableDropdown>()?.Hide();
    }
}
