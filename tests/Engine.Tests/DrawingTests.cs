using System.Numerics;

namespace Movra.Tests;

public class DrawingTests : InterfaceTest
{
    [Fact]
    public void A_graphic_has_its_colour_the_tint_of_its_control_and_the_fading_of_its_groups()
    {
        var drawn = new SeenDrawing();
        Devices.Graphics = drawn;
        var box = Box("box", 100, 100, 50, 50);
        var image = box.Get<Image>()!;
        image.Colour = new Vector4(1, 0.5f, 0, 1);
        Screen.Add<CanvasGroup>().Alpha = 0.5f;
        var button = box.Add<Button>(it =>
        {
            it.TargetGraphic = image;
            it.ColourBlock = new ColourBlock { Disabled = new Vector4(0.5f, 1, 1, 0.5f), FadeDuration = 0.1f };
        });
        Frames(1);
        Assert.Equal(new Vector4(0.5f, 0.25f, 0, 0.5f), drawn.Last);

        button.Interactable = false;
        Frames(10);
        Assert.Equal(new Vector4(0.125f, 0.125f, 0, 0.25f), drawn.Last);
    }

    [Fact]
    public void The_room_of_texts_that_were_painted_anew_serves_others()
    {
        var drawn = new SeenDrawing();
        Devices.Graphics = drawn;
        for (var size = 10; size < 300; size += 4)
        {
            var place = Box("place", 0, 0, 1000, 600);
            Ui.Node(place, "text").Add<Label>(it => (it.Text, it.Size) = ("Night", size));
            Frames(1);
            place.Destroy();
        }
        Assert.InRange(drawn.Textures, 0, 1);
    }

    /// <summary>Smoothing mixes in the pixels beside a text, and other texts may have stood there.</summary>
    [Fact]
    public void A_text_has_a_clear_edge_on_every_side()
    {
        var drawn = new SeenDrawing();
        Devices.Graphics = drawn;
        Ui.Node(Box("place", 0, 0, 1000, 600), "text").Add<Label>(it => (it.Text, it.Size) = ("Night", 40));
        Frames(1);
        var edged = drawn.SeenOfPage.Grown(1, 1, 1, 1);
        Assert.Equal(edged, drawn.Painted.Intersect(edged));
    }

    /// <summary>Cards lie over each other by their orders, also while one turns into the place of the next.</summary>
    [Fact]
    public void What_a_card_hides_is_marked_in_the_same_pixels_far_behind_it()
    {
        var drawn = new SeenDrawing();
        Devices.Graphics = drawn;
        var camera = new SceneObject("camera").Add<Camera>();
        var card = new SceneObject("card", flat: true);
        card.Rect.SetSize(new Vector2(2, 2));
        card.Add<Canvas>(canvas => canvas.Kind = CanvasKind.World);
        card.Add<SolidThing>();
        card.Transform.Position = new Vector3(3, 0, 10);
        Frames(1);
        var (corner, hidden) = (camera.WorldToScreen(new Vector3(2, -1, 10)), camera.WorldToScreen(drawn.FirstInWorld!.Value));
        Assert.Equal(corner.AsVector2(), hidden.AsVector2(), (one, other) => Vector2.Distance(one, other) < 0.1f);
        Assert.True(hidden.Z > corner.Z + 0.5f);
    }

    sealed class SolidThing : Graphic
    {
        protected override void Draw(CanvasMesh mesh) => mesh.Cover(Rect.Area);
    }

    /// <summary>Remembers the colour of what lies on top (premultiplied), the textures that were made, and what was last painted on them.</summary>
    sealed class SeenDrawing : IGraphics
    {
        readonly NoGraphics _nothing = new();
        const int SizeOfPage = 2048;

        public Vector4 Last { get; private set; }
        public int Textures { get; private set; }
        public Vector3? FirstInWorld { get; private set; }

        /// <summary>In pixels of the texture: what was written there, and what of it is drawn.</summary>
        public Area Painted { get; private set; }
        public Area SeenOfPage { get; private set; }
        public (int Width, int Height) Size => _nothing.Size;
        public RenderTarget? Window { get; set; }

        public void Draw(ReadOnlySpan<FlatVertex> vertices, ReadOnlySpan<ushort> indices, Material material, Matrix4x4? world)
        {
            if (vertices.IsEmpty)
                return;
            if (world is { } place)
                FirstInWorld ??= Vector3.Transform(vertices[0].Position, place);
            Last = vertices[^1].Colour;
            var corners = vertices[^4..].ToArray().Select(vertex => vertex.TexCoord * SizeOfPage).ToList();
            SeenOfPage = Area.FromCorners(corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
        }

        public int CreateTexture(int width, int height, ReadOnlySpan<byte> rgba, TextureUse use)
        {
            Textures++;
            return _nothing.CreateTexture(width, height, rgba, use);
        }

        public int CreateMesh(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<ushort> indices) => _nothing.CreateMesh(vertices, indices);
        public int CreateShader(string vertexCode, string fragmentCode) => _nothing.CreateShader(vertexCode, fragmentCode);
        public RenderTarget CreateTarget(int width, int height, bool withDepth) => _nothing.CreateTarget(width, height, withDepth);
        public byte[] ReadPixels(RenderTarget? target, out int width, out int height) => _nothing.ReadPixels(target, out width, out height);
        public void UpdateTexture(int texture, int x, int y, int width, int height, ReadOnlySpan<byte> rgba, int level) =>
            Painted = new Area(x, y, width, height);
        public void DeleteTexture(int texture) { }
        public void DeleteMesh(int mesh) { }
        public void DeleteTarget(RenderTarget target) { }
        public void Begin(RenderTarget? target, Vector4? clearTo) { }
        public void KeepToRows(int first, int count) { }
        public void SetCamera(in Matrix4x4 view, in Matrix4x4 projection) { }
        public void ClearDepth() { }
        public void Cover(Area? window) { }
        public void Draw(int mesh, Material material, in Matrix4x4 world) { }
    }
}
