using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>One tab of a row. An open tab is unfolded, the others are folded.</summary>
public sealed class TabElement : Component
{
    const float FlameWidth = 16, FlameHeight = 27;

    public delegate void PlayerTabElementEventHandler(TabElement tabElement);

    public event PlayerTabElementEventHandler? OnTabClicked;

    public Button? button { get; set; }
    public LayoutElement layoutElement { get; set; } = null!;

    /// <summary>Seen only while the tab is folded, or only while it isn't.</summary>
    public Image? foldedImage { get; set; }
    public Image? unfoldedImage { get; set; }

    public bool Folded { get; private set; }

    /// <summary>Whether the player can open it now.</summary>
    public bool IsUsable => Owner.ActiveInHierarchy && button is null or { IsUsable: true };

    /// <param name="withFlame">Puts a flame before the word, which burns while the tab is open.</param>
    public static TabElement Build(SceneObject row, Text text, bool withFlame = false)
    {
        TabElement? tab = null;
        var button = Ui.Button(row, text, null, () => tab is { Folded: true } ? PlateSet.Outline : PlateSet.Amber);
        return tab = button.Owner.Add<TabElement>(it =>
        {
            (it.button, it.layoutElement) = (button, button.Owner.Growing().Get<LayoutElement>()!);
            if (withFlame)
                (it.unfoldedImage, it.foldedImage) = (AddFlame("UI/FlameLit"), AddFlame("UI/FlameUnlit"));
        });

        Image AddFlame([ContentName("art/")] string name)
        {
            var flame = Ui.Picture(button.Owner, name);
            flame.Owner.Sized(FlameWidth, FlameHeight);
            flame.Transform.SetAsFirstSibling();
            return flame;
        }
    }

    public void Click() => OnTabClicked?.Invoke(this);
    public void SetTabInteractable(bool interactable) => button?.Interactable = interactable;

    /// <param name="equalDivision">Makes no difference: folded tabs always share the room.</param>
    public void Fold(bool equalDivision) => Show(folded: true, width: 0);

    /// <param name="equalDivision">Whether it shares the room with the others, instead of having a width of its own.</param>
    public void Unfold(bool equalDivision, float unfoldedTabWidth) => Show(folded: false, equalDivision ? 0 : unfoldedTabWidth);

    protected override void OnCreated() => button?.Clicked.Bind(Click);

    /// <param name="width">0 for a share of the room.</param>
    void Show(bool folded, float width)
    {
        Folded = folded;
        (layoutElement.MinWidth, layoutElement.FlexibleWidth) = (width, width > 0 ? 0 : 1);
        foldedImage?.Owner.SetActive(folded);
        unfoldedImage?.Owner.SetActive(!folded);
        button?.RefreshState(instant: false);
    }
}
