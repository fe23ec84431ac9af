using System.Numerics;

namespace Movra.Runtime;

/// <summary>A row of chisel cuts along each side of a window, always a whole number of them, pointing inwards.</summary>
sealed class ToothedEdge : Graphic
{
    /// <summary>The picture holds so many teeth; the rows leave room for the studs in the corners.</summary>
    const int TeethInPicture = 12;
    const float ToothWidth = 13, Height = 12, StudRoom = 16;

    static readonly Sprite Teeth = Sprites.Get("UI/WindowTeeth");

    protected override void Draw(CanvasMesh mesh)
    {
        Teeth.Await();
        var area = Rect.Area;
        Span<Vector2> corners = [area.At(0, 1), area.At(1, 1), area.At(1, 0), area.At(0, 0)];
        for (var side = 0; side < 4; side++)
        {
            var (from, to) = (corners[side], corners[(side + 1) % 4]);
            var along = Vector2.Normalize(to - from);
            DrawRow(mesh, from + along * StudRoom, along, Vector2.Distance(from, to) - 2 * StudRoom);
        }
    }

    void DrawRow(CanvasMesh mesh, Vector2 from, Vector2 along, float length)
    {
        var inwards = new Vector2(along.Y, -along.X) * Height;
        var count = (int)(length / ToothWidth);
        var tooth = along * (length / Math.Max(1, count));
        for (var at = 0; at < count; at += TeethInPicture)
        {
            var some = Math.Min(TeethInPicture, count - at);
            var (start, end, share) = (from + tooth * at, from + tooth * (at + some), (float)some / TeethInPicture);
            mesh.AddPolygon(Teeth.Texture, [start, end, end + inwards, start + inwards],
                [new(0, 0), new(share, 0), new(share, 1), new(0, 1)], Colour);
        }
    }
}
