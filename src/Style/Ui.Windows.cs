using System.Numerics;

namespace Movra.Runtime;

public static partial class Ui
{
    const float ScrollbarWidth = 14, WindowEdge = 52;

    /// <summary>A window in the middle of its parent, with its name above. It is a column, as high as what is in it.</summary>
    public static SceneObject Window(SceneObject parent, Text title, float width)
    {
        var window = Column(parent, title.ToString(), spacing: 16, new Padding(WindowEdge, WindowEdge, 40, 46)).Fitted(Fit.Unconstrained);
        window.Rect.Place(0.5f, 0.5f, 0, 0, width, 0);
        AddFrame(window);
        Title(window, title);
        Divider(window);
        return window;
    }

    /// <summary>The frame of a window whose contents get places of their own.</summary>
    public static SceneObject Frame(SceneObject parent, string name)
    {
        var frame = Node(parent, name);
        AddFrame(frame);
        return frame;
    }

    /// <summary>Two long cuts with a sign between them.</summary>
    public static SceneObject Divider(SceneObject parent, [ContentName(Interface)] string sign = "Fire")
    {
        var divider = Row(parent, "Divider", spacing: 14).Sized(height: 30);
        Cut(-1);
        Sign(divider, sign, Colours.Amber, 30);
        Cut(1);
        return divider;

        void Cut(float side)
        {
            var cut = Picture(divider, "UI/Cut", keepAspect: false);
            cut.Owner.Sized(height: 5).Growing();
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
        content.Fitted(Fit.Unconstrained);
        var bar = Scrollbar(thing);
        bar.Rect.Fill(1, 0, 1, 1, -ScrollbarWidth - edge, edge, edge, edge);
        return thing.Add<ScrollView>(view => (view.Content, view.Viewport, view.VerticalScrollbar) = (content.Rect, viewport.Rect, bar));
    }

    static void AddFrame(SceneObject thing)
    {
        AddPlate(thing, "WindowFrame", corner: 32);
        var teeth = Node(thing, "Teeth");
        teeth.Rect.Fill(18, 18, 18, 18);
        teeth.Add<LayoutElement>(element => element.IgnoreLayout = true);
        teeth.Add<ToothedEdge>(edge => edge.CatchesPointer = false);
    }

    public static Scrollbar Scrollbar(SceneObject parent)
    {
        var thing = Node(parent, "Scrollbar");
        AddPlate(thing, "ScrollTrack", corner: 6);
        var knob = Plate(thing, "ScrollKnob", corner: 6);
        return thing.Add<Scrollbar>(bar =>
        {
            (bar.HandleRect, bar.Transition) = (knob.Rect, Transition.None);
            bar.Look = (_, focused) => knob.Colour = focused ? Colours.White : Colours.White.Dark(0.88f);
        });
    }
}
