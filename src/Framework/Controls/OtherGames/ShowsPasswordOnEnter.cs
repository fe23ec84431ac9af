using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Lies on the place that shows a password while the pointer, or what stands for it, is over it.</summary>
public sealed class ShowsPasswordOnEnter : Component, IPointerEnter, IPointerExit
{
    public InputField passwordInputField { get; set; } = null!;

    /// <summary>An eye at the right end of a field.</summary>
    public static ShowsPasswordOnEnter Build(InputField field)
    {
        const float width = 44, sign = 26;
        ((RectTransform)field.TextLabel.Transform.Parent!).OffsetMax = new(-width, 0);
        var place = Ui.Node(field.Owner, "Show Password");
        place.Rect.Fill(1, 0, 1, 1, -width, 0, 0, 0);
        place.Add<Image>(image => image.Colour = Colours.Clear);
        var eye = Ui.Sign(place, "Reveal", Colours.QuietLine, sign);
        eye.Rect.Place(0.5f, 0.5f, 0, 0, sign, sign);
        // Also a way to the eye for keyboard and gamepad.
        place.Add<Selectable>(it => it.Look = (_, focused) => eye.Colour = focused ? Colours.Amber : Colours.QuietLine);
        return place.Add<ShowsPasswordOnEnter>(it => it.passwordInputField = field);
    }

    public void OnPointerEnter(PointerEvent pointer) => OnShowPasswordRequested();
    public void OnPointerExit(PointerEvent pointer) => OnHidePasswordRequested();
    public void OnShowPasswordRequested() => passwordInputField.ContentType = ContentType.Standard;
    public void OnHidePasswordRequested() => passwordInputField.ContentType = ContentType.Password;

    protected override void OnEnabled() => OnHidePasswordRequested();
}
