using System.Numerics;

namespace Movra.Runtime;

public static partial class Ui
{
    /// <summary>Somebody's face. Given whether they are online, a small fire burns beside it or is out.</summary>
    public static SceneObject Portrait(SceneObject parent, [ContentName("art/")] string picture, float size, bool? isOnline = null)
    {
        // Only the face and the moon behind it: the whole picture is too much for so little room.
        const float zoom = 1.5f, faceX = 0.6f, faceY = 0.44f;
        var portrait = Node(parent, "Portrait").Sized(size, size);
        var window = Node(portrait, "Window");
        window.Add<RectMask>();
        window.Rect.Fill(1, 1, 1, 1);
        var whole = size * zoom;
        Picture(window, picture).Rect.Place(0.5f, 0.5f, (0.5f - faceX) * whole, (faceY - 0.5f) * whole, whole, whole);
        Plate(portrait, "PortraitFrame", corner: 8).CatchesPointer = false;
        if (isOnline is { } burns)
        {
            var fire = MathF.Max(20, size * 0.36f);
            Picture(portrait, burns ? "UI/Online" : "UI/Offline").Rect.Place(1, 0, fire * 0.28f, -fire * 0.2f, fire, fire);
        }
        return portrait;
    }

    /// <summary>What somebody wrote. The player's own words stand on paper at the right.</summary>
    /// <param name="portrait">Nobody needs to see their own.</param>
    public static SceneObject Bubble(SceneObject list, Text who, Text when, Text words, [ContentName("art/")] string? portrait,
        bool? isOnline = null)
    {
        const float face = 42, free = 50;
        var isOwn = portrait == null;
        var row = Row(list, $"{who}", spacing: 10, isOwn ? new Padding(free, 0, 0, 0) : new Padding(0, free - 20, 0, 0));
        row.Get<HorizontalGroup>()!.Alignment = new Vector2(isOwn ? 1 : 0, 0);
        if (portrait != null)
            Portrait(row, portrait, face, isOnline);
        var bubble = Column(row, "Bubble", spacing: 1, new Padding(14, 14, 8, 9));
        AddPlate(bubble, isOwn ? "Note" : "Item");
        var head = Row(bubble, "Head", spacing: 10);
        if (!isOwn)
            Text(head, who, new TextStyle { Size = 17, Bold = true, Rich = false }).Colour = Colours.PaperEdge;
        Text(head, when, 16).Colour = isOwn ? Colours.Ink.Fade(0.7f) : Colours.OffText;
        var said = Text(bubble, words, new TextStyle { Size = 19, Rich = false });
        (said.Wrap, said.Colour) = (true, isOwn ? Colours.Ink : Colours.Light);
        return row;
    }

    /// <summary>A flame that flickers while something is on its way.</summary>
    public static SceneObject Waiting(SceneObject parent, float size)
    {
        var flame = Node(parent, "Waiting").Sized(size, size);
        flame.Add<Flicker>();
        return flame;
    }

    sealed class Flicker : Component
    {
        const int Pictures = 12, PicturesPerSecond = 10;

        Image _image = null!;

        protected override void OnCreated()
        {
            _image = Owner.Add<Image>(image => (image.KeepAspect, image.CatchesPointer) = (true, false));
            OnUpdate();
        }

        protected override void OnUpdate() =>
            _image.Sprite = Sprites.Get($"UI/Loading{(int)(Time.RealNow * PicturesPerSecond) % Pictures + 1}");
    }
}
