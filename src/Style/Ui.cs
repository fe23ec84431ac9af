using System.Numerics;

namespace Movra.Runtime;

/// <summary>Builds the pieces of the interface in the game's style. All sizes are units of a window 720 high.</summary>
public static partial class Ui
{
    /// <summary>Pictures of the interface are drawn three times as large, for the sharpest windows.</summary>
    const float PixelSize = 1 / 3f;

    /// <summary>Where the pictures of the interface lie.</summary>
    internal const string Interface = "art/UI/";

    /// <summary>What the windows of the game are laid out for.</summary>
    public static readonly Vector2 Reference = new(1280, 720);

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

    /// <summary>Makes room for what is to be shown next. A button that was just pressed lives to the end of the frame.</summary>
    public static void Empty(this SceneObject thing)
    {
        foreach (var child in thing.Transform.Children.ToArray())
        {
            child.Owner.SetActive(false);
            child.Owner.Destroy();
        }
    }

    /// <summary>Children one below the other, all as wide as the column.</summary>
    public static SceneObject Column(SceneObject parent, string name = "Column", float spacing = 12, Padding padding = default)
    {
        var column = Node(parent, name);
        column.Add<VerticalGroup>(group => (group.Spacing, group.Padding, group.ExpandWidth) = (spacing, padding, true));
        return column;
    }

    /// <summary>Children one beside the other, in the middle of the row's height.</summary>
    public static SceneObject Row(SceneObject parent, string name = "Row", float spacing = 12, Padding padding = default)
    {
        var row = Node(parent, name);
        row.Add<HorizontalGroup>(group => (group.Spacing, group.Padding, group.Alignment) = (spacing, padding, new Vector2(0, 0.5f)));
        return row;
    }

    /// <summary>Places something as it is drawn: from the upper left corner of its parent, y down.</summary>
    public static T At<T>(this T piece, float x, float y, float width, float height) where T : Component
    {
        piece.Rect.Place(0, 1, x, -y, width, height);
        return piece;
    }

    /// <inheritdoc cref="At{T}"/>
    public static SceneObject At(this SceneObject piece, float x, float y, float width, float height)
    {
        piece.Rect.Place(0, 1, x, -y, width, height);
        return piece;
    }

    /// <summary>Gives an object in a row or column a size of its own.</summary>
    public static SceneObject Sized(this SceneObject thing, float width = -1, float height = -1)
    {
        var element = thing.GetOrAdd<LayoutElement>();
        if (width >= 0)
            (element.MinWidth, element.PreferredWidth) = (width, width);
        if (height >= 0)
            (element.MinHeight, element.PreferredHeight) = (height, height);
        return thing;
    }

    /// <summary>Lets objects in a row share its width by these parts, whatever is in them.</summary>
    public static SceneObject Growing(this SceneObject thing, float part = 1)
    {
        var element = thing.GetOrAdd<LayoutElement>();
        (element.PreferredWidth, element.FlexibleWidth) = (0, part);
        return thing;
    }

    /// <summary>Makes a free-standing object as large as what is in it.</summary>
    public static SceneObject Fitted(this SceneObject thing, Fit horizontal = Fit.PreferredSize, Fit vertical = Fit.PreferredSize)
    {
        thing.Add<ContentFitter>(fitter => (fitter.Horizontal, fitter.Vertical) = (horizontal, vertical));
        return thing;
    }

    public static Image Picture(SceneObject parent, [ContentName("art/")] string path, bool keepAspect = true)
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
    public static Image Sign(SceneObject parent, [ContentName(Interface)] string name, Vector4 colour, float size = 24)
    {
        var sign = Picture(parent, "UI/" + name);
        sign.Colour = colour;
        sign.Owner.Sized(size, size);
        return sign;
    }

    /// <summary>A picture of the interface that is stretched between its corners.</summary>
    public static Image Plate(SceneObject parent, [ContentName(Interface)] string name, float corner = 16) => AddPlate(Node(parent, name), name, corner);

    /// <summary>Lays an object on such a plate, which grows with it.</summary>
    public static SceneObject OnPlate(this SceneObject thing, [ContentName(Interface)] string name, float corner = 16)
    {
        AddPlate(thing, name, corner);
        return thing;
    }

    static Image AddPlate(SceneObject thing, [ContentName(Interface)] string name, float corner = 16, float scale = 1) => thing.Add<Image>(image =>
    {
        (image.Sprite, image.Mode) = (Sprites.Get("UI/" + name), ImageMode.Sliced);
        (image.PixelSize, image.Border) = (PixelSize * scale, new Padding(corner / PixelSize));
    });
}
