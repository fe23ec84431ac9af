using System.Numerics;

namespace Movra.Runtime;

public static partial class Ui
{
    const float ScrollbarWidth = 14, WindowEdge = 52;

    /// <summary>A window in the middle of the screen with its name above; returns the column for what is in it.</summary>
    public static SceneObject Window(SceneObject parent, string title, float width, float height)
    {
        var window = Node(parent, title);
        window.Rect.Place(0.5f, 0.5f, 0, 0, width, height);
        window.Add<Image>(image =>
        {
            Stretch(image, "WindowFrame", corner: 32);
            image.Mode = ImageMode.Framed;
        });
        var content = Column(window, "Content", spacing: 14, new Padding(WindowEdge, WindowEdge, 38, 44));
        if (title.Length > 0)
        {
            Title(content, title);
            Divider(content);
        }
        return content;
    }

    /// <summary>Two long cuts with a sign between them.</summary>
    public static SceneObject Divider(SceneObject parent, string sign = "Fire")
    {
        var divider = Row(parent, "Divider", spacing: 14).Sized(height: 30);
        Cut(-1);
        Sign(divider, sign, Colours.Amber, 30);
        Cut(1);
        return divider;

        void Cut(float side)
        {
            var cut = Picture(divider, "UI/Cut", keepAspect: false);
            cut.Colour = Colours.Amber;
            cut.Owner.Growing().Sized(height: 5);
            cut.Transform.LocalScale = new Vector3(side, 1, 1);
        }
    }

    /// <summary>A list that can be longer than its room; add to its content.</summary>
    public static ScrollView ScrollView(SceneObject parent, float height = -1)
    {
        var thing = Node(parent, "Scroll View").Sized(height: height);
        thing.Add<Image>(image => image.Colour = Colours.Clear);
        return AddScrolling(thing, 0);
    }

    static ScrollView AddScrolling(SceneObject thing, float edge)
    {
        var viewport = Node(thing, "Viewport");
        viewport.Rect.Fill(edge, edge, edge + ScrollbarWidth + 4, edge);
        viewport.Add<RectMask>();
        var content = Column(viewport, "Content", spacing: 0);
        content.Rect.Pivot = new Vector2(0, 1);
        content.Rect.Fill(0, 1, 1, 1, 0, 0, 0, 0);
        content.Get<VerticalGroup>()!.ExpandWidth = true;
        content.Fitted(Fit.Unconstrained);
        var bar = Scrollbar(thing);
        bar.Rect.Fill(1, 0, 1, 1, -ScrollbarWidth - edge, edge, edge, edge);
        return thing.Add<ScrollView>(view => (view.Content, view.Viewport, view.VerticalScrollbar) = (content.Rect, viewport.Rect, bar));
    }

    public static Scrollbar Scrollbar(SceneObject parent)
    {
        var thing = Node(parent, "Scrollbar");
        var track = thing.Add<Image>(image => Stretch(image, "ScrollTrack", corner: 6));
        var knob = Plate(thing, "ScrollKnob", corner: 6);
        return thing.Add<Scrollbar>(bar =>
        {
            (bar.HandleRect, bar.Transition) = (knob.Rect, Transition.None);
            bar.Look = (_, focused) => knob.Colour = focused ? Colours.White : Colours.White.Dark(0.88f);
        });
    }
}
