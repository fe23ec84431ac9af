using System.Numerics;
using Movra.ControllersAndViews;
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
    /// <summary>Paper that is left free round a text.</summary>
    const float AboveText = 10, BelowText = 6;

    static readonly TextStyle Title = new() { Size = 70, Bold = true, Alignment = TextAlign.Centre, LetterSpacing = 0.015f, Roughness = 1 };
    static readonly TextStyle PowerText = new() { Size = 47, Bold = true, LineSpacing = 0.86f, Alignment = TextAlign.Centre };
    static readonly TextStyle Number = new() { Size = 122, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.6f };

    static Image AddPicture(SceneObject face, [ContentName("art/")] string picture, Vector2 size, float end)
    {
        // It may grow within its window.
        var window = Ui.Node(face, "Window");
        Place(window.Rect, new(Inset, Inset, size.X - 2 * Inset, end - Inset));
        window.Add<RectMask>();
        return Ui.Picture(window, picture, keepAspect: false);
    }

    static SceneObject AddFrame(SceneObject face, string frame, Vector2 size) => AddPart(face, frame, new(0, 0, size.X, size.Y));

    /// <summary>A piece of paper with a text.</summary>
    /// <param name="Glow">Lies behind the paper and is seen while the power works.</param>
    internal readonly record struct Slip(SceneObject Owner, Image Paper, SceneObject Glow, Label Label);

    /// <summary>
    /// The name on a strip of ink and the texts below it, each on its own paper. All of it lies on the object that is returned, whose upper
    /// edge is that of the name: at <paramref name="top"/> when the texts are short, else higher.
    /// </summary>
    static (SceneObject Lower, SceneObject Papers, List<Slip> Slips) AddTexts(SceneObject face, Text name, IReadOnlyList<Text> texts, Vector2 size,
        float top, TextStyle style, string strip = "NameStrip")
    {
        const float titleHeight = 80, titleMargin = 20, smallestTitle = 20, edge = 18, margin = 18, overlap = 3;
        var width = size.X - 2 * (edge + margin);
        var paper = size.Y - top - titleHeight - edge + 4;

        var lower = Ui.Node(face, "Texts");
        AddStrip(lower, strip);
        Place(Ui.Text(lower, MenuLook.InCapitals(name), Title with { Size = Title.Size * size.X / Size.X }).Shrinking(smallestTitle),
            new(titleMargin, 0, size.X - 2 * titleMargin, titleHeight));
        var papers = Ui.Node(lower, "Papers");
        List<Slip> slips = [.. texts.Where(text => !text.IsEmpty).Select(text => AddSlip(papers, text, style))];
        Arrange();
        lower.Add<LanguageFollower>(it => it.Changed = Arrange);
        return (lower, papers, slips);

        // Each text gets its part of the room, whether there is more than it needs or less.
        void Arrange()
        {
            var rooms = slips.ConvertAll(slip => TextRoom.Of(slip.Label.Text, style, width));
            var needed = rooms.Sum(room => room.Height + AboveText + BelowText);
            var raised = Math.Clamp(needed - paper, 0, size.Y * MostRaised);
            lower.Rect.Place(0, 1, 0, raised - top, size.X, size.Y - top + raised);
            var y = titleHeight - overlap;
            foreach (var (slip, room) in slips.Zip(rooms))
            {
                var height = (paper + raised) * (room.Height + AboveText + BelowText) / needed;
                Place(slip, new(edge, y, size.X - 2 * edge, height), room, width);
                y += height;
            }
        }
    }

    static Slip AddSlip(SceneObject papers, Text text, TextStyle style)
    {
        const float smallest = 22, glow = 12;
        var slip = Ui.Node(papers, "Text");
        var behind = Ui.Picture(slip, "Gameplay/PowerPaper", keepAspect: false);
        behind.Rect.Fill(-glow, -glow, -glow, -glow);
        behind.Colour = Colours.Amber;
        behind.Owner.SetActive(false);
        var paper = Ui.Picture(slip, "Gameplay/PowerPaper", keepAspect: false);
        var label = Ui.Text(slip, text, style).Shrinking(smallest, wrap: true);
        label.Colour = Colours.Ink;
        return new Slip(slip, paper, behind.Owner, label);
    }

    static void Place(Slip slip, Area place, TextRoom needed, float width)
    {
        Place(slip.Owner.Rect, place);
        // It grows from its middle.
        slip.Owner.Rect.Pivot = new Vector2(0.5f);
        slip.Owner.Rect.AnchoredPosition += new Vector2(place.Width, -place.Height) / 2;

        var room = place.Height - AboveText - BelowText;
        if (needed.Height <= room + 0.5f)
            width = needed.Width;
        Place(slip.Label, new((place.Width - width) / 2, AboveText, width, room));
    }

    static void TellStory(Slip slip)
    {
        slip.Paper.Owner.SetActive(false);
        (slip.Label.Style, slip.Label.Colour) = (slip.Label.Style with { Bold = false, Italic = true }, Colours.PaperEdge);
    }

    /// <summary>The ink begins a little above the name. Only its lower part is stretched.</summary>
    static void AddStrip(SceneObject lower, string strip)
    {
        const float above = 16, head = 130;
        var ink = Ui.Picture(lower, "Gameplay/" + strip, keepAspect: false);
        (ink.Mode, ink.PixelSize, ink.Border) = (ImageMode.Sliced, PixelSize, new Padding(0, 0, head / PixelSize, 0));
        ink.Rect.Fill(Inset, Inset, Inset, -above);
    }

    static void AddTag(SceneObject name, [ContentName("art/Tag/")] string sign, Text kind)
    {
        AddPart(name, "TagSlip", TagSlip);
        var label = Ui.Text(name, $"<icon=Tag/{sign}> {kind}", new TextStyle { Size = 36, Bold = true, Alignment = TextAlign.Centre });
        label.Shrinking(16).Colour = Colours.Paper;
        Place(label, On(TagSlip, 16, 2, 208, 46));
    }

    static Badge AddBadge(SceneObject name, [ContentName("art/Gameplay/")] string picture, Area badge, Area room, int value, Vector4 colour)
    {
        var sign = AddPart(name, picture, badge).Get<Image>()!;
        var number = ImageNumber.Build(name, "Number", colour);
        Place(number, room);
        var shown = new Badge(sign, number);
        shown.Show(value);
        if (value == 0)
            number.SetText("?");
        return shown;
    }

    /// <summary>A sign and a number at the upper edge of a location.</summary>
    static void AddLabel(SceneObject face, Area label, [ContentName("art/UI/")] string sign, string value)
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

    static SceneObject AddPart(SceneObject parent, [ContentName("art/Gameplay/")] string picture, Area place, bool keepAspect = true)
    {
        var part = Ui.Picture(parent, "Gameplay/" + picture, keepAspect);
        Place(part, place);
        return part.Owner;
    }

    /// <summary>Sets a piece where the drawing has it: from the upper left corner, y down.</summary>
    static void Place(Component piece, Area place) => Place(piece.Rect, place);

    static void Place(RectTransform piece, Area place) => piece.Place(0, 1, place.X, -place.Y, place.Width, place.Height);

    /// <summary>The place of something that stands on another part of the drawing.</summary>
    static Area On(Area part, float x, float y, float width, float height) => new(part.X + x, part.Y + y, width, height);
}
