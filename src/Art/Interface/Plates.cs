using Movra.Art.Icons;
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Interface;

/// <summary>
/// What the game stretches: corners of 16 units (48 pixels) stay as they are, and whatever lies between them grows. Windows have corners
/// of 32 units.
/// </summary>
static class Plates
{
    // buttons: paper can be pressed, amber is the main step or chosen, an outline is a possible choice, dark blue is off

    [Sprite("UI", 96, 56)] static void ButtonPaper(Print p) => Button(p, Paper);
    [Sprite("UI", 96, 56)] static void ButtonPressed(Print p) => Button(p, PaperEdge, pressed: true);
    [Sprite("UI", 96, 56)] static void ButtonAmber(Print p) => Button(p, Amber);
    [Sprite("UI", 96, 56)] static void ButtonFocus(Print p) => Button(p, Light);
    [Sprite("UI", 96, 56)] static void ButtonAmberFocus(Print p) => Button(p, Amber.Towards(Light, .5f));
    [Sprite("UI", 96, 56)] static void ButtonBlood(Print p) => Button(p, Blood);
    [Sprite("UI", 96, 56)] static void ButtonBloodFocus(Print p) => Button(p, Blood.Towards(Light, .25f));
    [Sprite("UI", 96, 56)] static void ButtonOff(Print p) => Button(p, Off, cut: false);
    [Sprite("UI", 96, 56)] static void ButtonOutline(Print p) => Outline(p, 96, 56, WindowLine, Window);

    static void Button(Print p, SKColor colour, bool cut = true, bool pressed = false)
    {
        var plate = Shape.Plate(6, 6, 84, 44, 6, 1.4f, 3);
        p.Inked(plate, colour, 4);
        if (pressed)
            p.Flat(Shape.Gouge(12, 10, 84, 10, 2.4f), Ink, strength: .5f);
        else if (cut)
            p.Flat(Shape.Gouge(12, 44, 84, 44, 2), Ink, strength: .55f);
    }

    static void Outline(Print p, float width, float height, SKColor line, SKColor ground, float thick = 2.2f)
    {
        var plate = Shape.Plate(5, 5, width - 10, height - 10, 6, 1.2f, 5);
        p.Flat(plate, line, thick);
        p.Flat(plate, ground);
    }

    // panels and fields

    [Sprite("UI", 160, 160)] static void Panel(Print p) => Outline(p, 160, 160, QuietLine, Window, 1.6f); // large, for its grain
    [Sprite("UI", 64, 64)] static void Frame(Print p) => Hollow(p, QuietLine, 2);
    [Sprite("UI", 64, 64)] static void FrameChosen(Print p) => Hollow(p, Amber, 4);
    [Sprite("UI", 64, 64)] static void FrameFocus(Print p) => Hollow(p, Light, 5);
    [Sprite("UI", 64, 48)] static void InputField(Print p) => Outline(p, 64, 48, WindowLine, Ink, 1.6f);
    [Sprite("UI", 64, 48)] static void InputFieldFocus(Print p) => Outline(p, 64, 48, Amber, Ink, 2.4f);

    // one of many in a list

    [Sprite("UI", 96, 56)] static void Item(Print p) => Outline(p, 96, 56, QuietLine, Window, 1.2f);
    [Sprite("UI", 96, 56)] static void ItemFocus(Print p) => Outline(p, 96, 56, Light, Window.Towards(WindowLine, .3f), 2.4f);
    [Sprite("UI", 96, 56)] static void ItemChosen(Print p) => Outline(p, 96, 56, Amber, Window.Towards(WindowLine, .08f), 3);
    [Sprite("UI", 96, 56)]
    static void ItemChosenFocus(Print p) => Outline(p, 96, 56, Amber.Towards(Light, .5f),
        Window.Towards(WindowLine, .3f), 4);

    /// <summary>Lies over a window for a moment, with a tip at what it is about.</summary>
    [Sprite("UI", 160, 160)] static void Card(Print p) => Outline(p, 160, 160, WindowLine, Ink.Towards(Window, .4f), 2.4f);

    [Sprite("UI", 24, 34)]
    static void CardTip(Print p)
    {
        p.Flat("24,1* 24,33* 1,17*", WindowLine);
        p.Flat("24,5* 24,29* 5,17*", Ink.Towards(Window, .4f));
    }

    /// <summary>An ember that glows where something is new.</summary>
    [Sprite("UI", 32, 32)]
    static void Badge(Print p)
    {
        p.Inked("4,16* 10,5* 22,5* 28,16* 22,27* 10,27*", Amber, 3);
        p.Flat(Signs.Fire().Scaled(.17f).Moved(7.5f, 7), Ink);
    }

    /// <summary>The block's border round a small picture.</summary>
    [Sprite("UI", 64, 64)]
    static void PortraitFrame(Print p)
    {
        var window = Shape.Plate(3, 3, 58, 58, 5, .8f, 4);
        p.Flat(Shape.Box(0, 0, 64, 64).Without(window), Ink);
        p.Flat(window.Without(window.Grown(-1.4f)), QuietLine);
        p.Trim(Shape.Rounded(0, 0, 64, 64, 4));
    }

    /// <summary>Paper for hints, tooltips and what people say.</summary>
    [Sprite("UI", 64, 48)]
    static void Note(Print p)
    {
        var plate = Shape.Plate(5, 5, 54, 38, 5, 1.4f, 8);
        p.Inked(plate, Paper, 3.5f);
    }

    /// <summary>The tip of a speech balloon; it hangs below a note, whose edge it opens.</summary>
    [Sprite("UI", 32, 24)]
    static void NoteTip(Print p)
    {
        const float noteEdge = 3;
        var tip = Shape.Closed("4,-8* 28,-8* 12,20*");
        p.Flat(tip.Grown(3.5f).Without(Shape.Box(0, -20, 32, 20 + noteEdge)), Ink);
        p.Flat(tip, Paper);
    }

    static void Hollow(Print p, SKColor line, float thick)
    {
        var plate = Shape.Plate(6, 6, 52, 52, 6, 1.2f, 7);
        p.Flat(plate.Grown(thick).Without(plate), line);
    }

    /// <summary>An edge of light on ink, with a stud in each corner. Rows of <see cref="WindowTeeth"/> lie between the studs.</summary>
    [Sprite("UI", 320, 320)]
    static void WindowFrame(Print p)
    {
        const float size = 320, inset = 18; // so large that the grain of its middle is hardly stretched
        p.Flat(Shape.Plate(2, 2, size - 4, size - 4, 8, 1.6f, 3), Ink);
        p.Flat(Shape.Plate(7, 7, size - 14, size - 14, 7, 1.2f, 4), WindowLine);
        p.Flat(Shape.Plate(9.2f, 9.2f, size - 18.4f, size - 18.4f, 6, 1.2f, 5), Window);
        for (var corner = 0; corner < 4; corner++)
            p.Flat(Shape.Closed($"{inset},{inset - 8}* {inset + 8},{inset}* {inset},{inset + 8}* {inset - 8},{inset}*")
                .Turned(corner * 90, size / 2, size / 2), Amber);
    }

    /// <summary>Chisel cuts that repeat without a seam; they point inwards from the upper edge of a window.</summary>
    [Sprite("UI", 156, 12)]
    static void WindowTeeth(Print p) => p.Flat(Shape.Teeth("0,1 156,1", 12, 8, .8f, 3, .1f), QuietLine);

    /// <summary>One long cut, for the line below a title.</summary>
    [Sprite("UI", 240, 8)]
    static void Cut(Print p) => p.Flat(Shape.Gouge(2, 4, 238, 4, 3), Amber);

    /// <summary>The bar along the top of the screen.</summary>
    [Sprite("UI", 192, 56)]
    static void TopBar(Print p)
    {
        p.Flat(Shape.Box(0, 0, 192, 52), Ink);
        p.Flat(Shape.Box(0, 0, 192, 48), Window);
        p.Flat(Shape.Gouge(192, 49, 0, 49, 1.6f), WindowLine, .5f);
    }
}
