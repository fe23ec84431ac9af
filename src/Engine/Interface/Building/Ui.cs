using System.Numerics;

namespace Movra.Runtime;

/// <summary>Builds the pieces of the interface in the game's style. All sizes are units of a window 720 high.</summary>
public static partial class Ui
{
    /// <summary>Pictures of the interface are drawn three times as large, for the sharpest windows.</summary>
    const float PixelSize = 1 / 3f;

    static readonly Vector2 Reference = new(1280, 720);

    /// <summary>A canvas over the whole window.</summary>
    public static SceneObject Screen(string name, int order = 0)
    {
        var screen = new SceneObject(name, flat: true);
        screen.Add<CanvasScaler>(scaler => scaler.ReferenceResolution = Reference);
        screen.Add<Canvas>(canvas => canvas.SortOrder = order);
        return screen;
    }

    /// <summary>An empty object over the whole of its parent.</summary>
    public static SceneObject Node(SceneObject parent, string name)
    {
        var node = new SceneObject(name, parent, flat: true);
        node.Rect.Fill();
        return node;
    }

    /// <summary>Children one below the other, or one beside the other.</summary>
    public static SceneObject Column(SceneObject parent, string name = "Column", float spacing = 12, Padding padding = default) =>
        Line<VerticalGroup>(parent, name, spacing, padding);

    public static SceneObject Row(SceneObject parent, string name = "Row", float spacing = 12, Padding padding = default) =>
        Line<HorizontalGroup>(parent, name, spacing, padding);

    /// <summary>Gives an object in a row or column a size of its own.</summary>
    public static SceneObject Sized(this SceneObject thing, float width = -1, float height = -1)
    {
        var element = thing.GetOrAdd<LayoutElement>();
        (element.MinWidth, element.PreferredWidth) = (width, width);
        (element.MinHeight, element.PreferredHeight) = (height, height);
        return thing;
    }

    /// <summary>Lets an object in a row or column take what is left over.</summary>
    public static SceneObject Growing(this SceneObject thing, float width = 1, float height = -1)
    {
        var element = thing.GetOrAdd<LayoutElement>();
        (element.FlexibleWidth, element.FlexibleHeight) = (width, height);
        return thing;
    }

    /// <summary>Makes a free-standing object as large as what is in it.</summary>
    public static SceneObject Fitted(this SceneObject thing, Fit horizontal = Fit.PreferredSize, Fit vertical = Fit.PreferredSize)
    {
        thing.Add<ContentFitter>(fitter => (fitter.Horizontal, fitter.Vertical) = (horizontal, vertical));
        return thing;
    }

    public static Image Picture(SceneObject parent, string path, bool keepAspect = true)
    {
        var picture = Node(parent, path[(path.LastIndexOf('/') + 1)..]).Add<Image>(image =>
        {
            image.Sprite = Sprites.Get(path);
            image.KeepAspect = keepAspect;
            image.PixelSize = PixelSize;
            image.CatchesPointer = false;
        });
        return picture;
    }

    /// <summary>A sign of one colour, such as "Fire".</summary>
    public static Image Sign(SceneObject parent, string name, Vector4 colour, float size = 24)
    {
        var sign = Picture(parent, "UI/" + name);
        sign.Colour = colour;
        sign.Owner.Sized(size, size);
        return sign;
    }

    /// <summary>A picture of the interface that is stretched between its corners.</summary>
    public static Image Plate(SceneObject parent, string name, float corner = 16)
    {
        var plate = Node(parent, name).Add<Image>();
        Stretch(plate, name, corner);
        return plate;
    }

    static void Stretch(Image image, string name, float corner = 16)
    {
        image.Sprite = Sprites.Get("UI/" + name);
        image.Mode = ImageMode.Sliced;
        image.PixelSize = PixelSize;
        image.Border = new Padding(corner / PixelSize);
    }

    static SceneObject Line<T>(SceneObject parent, string name, float spacing, Padding padding) where T : LineGroup, new()
    {
        var line = Node(parent, name);
        line.Add<T>(group => (group.Spacing, group.Padding, group.Alignment) = (spacing, padding, new Vector2(0, 0.5f)));
        return line;
    }
}
