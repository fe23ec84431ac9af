using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

public static partial class CardFace
{
    /// <summary>The pictures of cards are drawn a half larger than their units.</summary>
    const float PixelSize = 1 / 1.5f;
    /// <summary>Pictures and ink keep away from the rounded corners.</summary>
    const float Inset = 8;
    /// <summary>How much of a card's height a long text may take from its picture.</summary>
    const float MostRaised = 0.17f;

    static readonly TextStyle Title = new() { Size = 70, Bold = true, Alignment = TextAlign.Centre, LetterSpacing = 0.015f, Roughness = 1 };
    static readonly TextStyle Power = new() { Size = 47, Bold = true, LineSpacing = 0.86f, Alignment = TextAlign.Centre };
    static readonly TextStyle Number = new() { Size = 122, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.6f };

    static void AddPicture(SceneObject face, string picture, Vector2 size, float end) =>
        Place(Ui.Picture(face, picture, keepAspect: false), new(Inset, Inset, size.X - 2 * Inset, end - Inset));

    static SceneObject AddFrame(SceneObject face, string frame, Vector2 size) => AddPart(face, frame, new(0, 0, size.X, size.Y));

    /// <summary>
    /// The name on a strip of ink and the text on paper below it. All of it lies on the object that is returned, whose upper edge is that
    /// of the name: at <paramref name="top"/> when the text is short, else higher.
    /// </summary>
    static SceneObject AddTexts(SceneObject face, string name, string text, Vector2 size, float top, TextStyle style,
        string strip = "NameStrip")
    {
        const float titleHeight = 80, titleMargin = 20, smallestTitle = 20, smallestText = 22;
        const float edge = 18, margin = 18, above = 10, below = 6, overlap = 3;
        var width = size.X - 2 * (edge + margin);
        var paper = size.Y - top - titleHeight - edge + 4;
        var height = new TextLayout(text, style, width).Size.Y;
        var raised = Math.Clamp(height + above + below - paper, 0, size.Y * MostRaised);
        var room = paper + raised - above - below;

        var lower = Ui.Node(face, "Texts");
        lower.Rect.Place(0, 1, 0, raised - top, size.X, size.Y - top + raised);
        AddStrip(lower, strip);
        Place(Ui.Text(lower, name.ToUpperInvariant(), Title with { Size = Title.Size * size.X / Size.X }).Shrinking(smallestTitle),
            new(titleMargin, 0, size.X - 2 * titleMargin, titleHeight));
        if (text.Length == 0)
            return lower;

        AddPart(lower, "PowerPaper", new(edge, titleHeight - overlap, size.X - 2 * edge, paper + raised), keepAspect: false);
        if (height <= room)
            width = Balance(text, style, width, height);
        var label = Ui.Text(lower, text, style).Shrinking(smallestText, wrap: true);
        label.Colour = Colours.Ink;
        Place(label, new((size.X - width) / 2, titleHeight - overlap + above, width, room));
        return lower;
    }

    /// <summary>The ink begins a little above the name. Only its lower part is stretched.</summary>
    static void AddStrip(SceneObject lower, string strip)
    {
        const float above = 16, head = 130;
        var ink = Ui.Picture(lower, "Gameplay/" + strip, keepAspect: false);
        (ink.Mode, ink.PixelSize, ink.Border) = (ImageMode.Sliced, PixelSize, new Padding(0, 0, head / PixelSize, 0));
        Place(ink, new(Inset, -above, lower.Rect.Size.X - 2 * Inset, lower.Rect.Size.Y + above - Inset));
    }

    /// <summary>The narrowest room in which a text is no higher, so that its lines are about equally long.</summary>
    static float Balance(string text, TextStyle style, float width, float height)
    {
        const float step = 6;
        for (var tooNarrow = width / 2; width - tooNarrow > step;)
        {
            var middle = (width + tooNarrow) / 2;
            var layout = new TextLayout(text, style, middle);
            if (layout.Size.Y > height || layout.SplitsWords)
                tooNarrow = middle;
            else
                width = middle;
        }
        return width;
    }

    static void AddTag(SceneObject name, string sign, string kind)
    {
        AddPart(name, "TagSlip", TagSlip);
        var label = Ui.Text(name, $"<icon=Tag/{sign}> {kind}", new TextStyle { Size = 36, Bold = true, Alignment = TextAlign.Centre });
        label.Shrinking(16).Colour = Colours.Paper;
        Place(label, On(TagSlip, 16, 2, 208, 46));
    }

    static void AddBadge(SceneObject name, string picture, Area badge, string value, Vector4 colour)
    {
        const float marginX = 32, marginY = 12;
        AddPart(name, picture, badge);
        var number = Ui.Text(name, value, Number).Shrinking(60);
        number.Colour = colour;
        Place(number, On(badge, marginX, marginY, badge.Width - 2 * marginX, badge.Height - 2 * marginY));
    }

    /// <summary>A sign and a number at the upper edge of a location.</summary>
    static void AddLabel(SceneObject face, Area label, string sign, string value)
    {
        AddPart(face, "LocationLabel", label);
        Place(Ui.Sign(face, sign, Colours.Ink), On(label, 20, 20, 64, 64));
        var number = Ui.Text(face, value, Number with { Size = 76 }).Shrinking(40);
        number.Colour = Colours.Ink;
        Place(number, On(label, 88, 6, 90, 92));
    }

    static void AddRespite(SceneObject face)
    {
        AddPart(face, "LocationLabel", RespiteLabel, keepAspect: false);
        Place(Ui.Sign(face, "Respite", Colours.Ink), On(RespiteLabel, 22, 18, 68, 68));
    }

    static SceneObject AddPart(SceneObject parent, string picture, Area place, bool keepAspect = true)
    {
        var part = Ui.Picture(parent, "Gameplay/" + picture, keepAspect);
        Place(part, place);
        return part.Owner;
    }

    /// <summary>Sets a piece where the drawing has it: from the upper left corner, y down.</summary>
    static void Place(Component piece, Area place) => piece.Rect.Place(0, 1, place.X, -place.Y, place.Width, place.Height);

    /// <summary>The place of something that stands on another part of the drawing.</summary>
    static Area On(Area part, float x, float y, float width, float height) => new(part.X + x, part.Y + y, width, height);
}
