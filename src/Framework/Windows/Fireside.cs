using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The two frames of the windows of a menu that any game can have, and what their forms are made of.</summary>
public static class Fireside
{
    /// <summary>The window at the side: its size, and where its contents begin and how wide they are.</summary>
    public const float Width = 700, Height = 590, Left = 50, Inner = 600, FooterHeight = 46;

    const float Edge = 48, Step = 250;

    /// <summary>A window at the right side, so that the fire stays in sight.</summary>
    public static SceneObject AtTheSide(SceneObject stage, Text title, float height = Height) =>
        MenuLook.Window(MenuLook.Sheet(stage, $"{title}", side: 1), title, Ui.Reference.X - Edge - Width,
            MathF.Round((Ui.Reference.Y - 10 - height) / 2), Width, height);

    /// <summary>A window for lists, as wide as the screen.</summary>
    public static SceneObject Wide(SceneObject stage, Text title) =>
        MenuLook.Window(MenuLook.Sheet(stage, $"{title}"), title, 40, 14, 1200, 692);

    /// <summary>Darkens what is behind a window: 0.3 for large ones, 0.6 for pop-ups.</summary>
    public static CanvasGroup Shade(SceneObject stage, float alpha)
    {
        var shade = Ui.Node(stage, "Shade");
        shade.Add<Image>(image => (image.Colour, image.CatchesPointer) = (Colours.Ink, false));
        return shade.Add<CanvasGroup>(group => group.Alpha = alpha);
    }

    /// <summary>A text to write, below its name.</summary>
    public static InputField Field(SceneObject window, Text name, float x, float y, float width, string text = "",
        ContentType type = ContentType.Standard, Text? hint = null)
    {
        Ui.Text(window, name, 18).Shrinking(14).At(x + 2, y, width - 4, 24);
        return Ui.InputField(window, text, hint, type).At(x, y + 26, width, 46);
    }

    /// <param name="explain">What the "i" beside it does; it has none without.</param>
    public static Toggle Tick(SceneObject window, Text name, float y, bool isOn = false, Action? explain = null)
    {
        if (explain != null)
            Ui.Button(window, "", explain, PlateSet.Outline, "Info", 42).At(Left + Inner - 54, y, 54, 42);
        return Ui.CheckBox(window, name, isOn).At(Left + 1, y, explain == null ? Inner : Inner - 70, 42);
    }

    public static CustomInteractabilityButton_core Back(SceneObject window, float height = Height) =>
        MenuLook.BackButton(window, Left, height - 90, 200, FooterHeight);

    public static CustomInteractabilityButton_core Next(SceneObject window, Text text, float height = Height, Func<PlateSet>? plates = null) =>
        MenuLook.NextButton(window, text, Left + Inner - Step, height - 90, Step, FooterHeight, plates);

    /// <summary>Like <see cref="Next"/>, for what ends here and leads nowhere.</summary>
    public static CustomInteractabilityButton_core Done(SceneObject window, Text text, [ContentName("art/UI/")] string sign = "ic_confirm",
        float height = Height)
    {
        var button = Ui.Button<CustomInteractabilityButton_core>(window, text, plates: PlateSet.Amber, sign: sign, height: FooterHeight)
            .At(Left + Inner - Step, height - 90, Step, FooterHeight);
        GamepadButtonIcon.Build(button.Owner, ActionType.Next, alwaysVisible: true);
        return button;
    }
}
