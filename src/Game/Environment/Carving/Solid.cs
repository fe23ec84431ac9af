using System.Numerics;

namespace Movra.Game.View;

/// <summary>A closed form through rings of corners, which all have as many; the first and the last ring are its ends.</summary>
sealed class Solid
{
    /// <param name="Corners">Their numbers, in order round the face.</param>
    public readonly record struct Face(int[] Corners, Vector3 Middle, Vector3 Normal, bool IsEnd);

    public Solid(Vector3[][] rings)
    {
        var count = rings[0].Length;
        Corners = [.. rings.SelectMany(ring => ring)];
        var middle = MiddleOf(Corners);
        Faces =
        [
            ToFace([.. Enumerable.Range(0, count)], isEnd: true),
            ToFace([.. Enumerable.Range(Corners.Length - count, count)], isEnd: true),
            .. from ring in Enumerable.Range(0, rings.Length - 1)
               from corner in Enumerable.Range(0, count)
               let here = ring * count + corner
               let next = ring * count + (corner + 1) % count
               select ToFace([here, next, next + count, here + count], isEnd: false),
        ];

        Face ToFace(int[] corners, bool isEnd)
        {
            Vector3 At(int quarter) => Corners[corners[corners.Length * quarter / 4]];
            var centre = MiddleOf([.. corners.Select(corner => Corners[corner])]);
            var normal = Vector3.Normalize(Vector3.Cross(At(2) - At(0), At(3) - At(1)));
            return new Face(corners, centre, Vector3.Dot(normal, centre - middle) < 0 ? -normal : normal, isEnd);
        }
    }

    public Vector3[] Corners { get; }
    public Face[] Faces { get; }

    /// <summary>For each corner the direction between the sides that meet there, and between the ends as well if they count.</summary>
    public Vector3[] Outwards(bool withEnds)
    {
        var sums = new Vector3[Corners.Length];
        foreach (var face in Faces.Where(face => withEnds || !face.IsEnd))
            foreach (var corner in face.Corners)
                sums[corner] += face.Normal;
        return Array.ConvertAll(sums, Vector3.Normalize);
    }

    static Vector3 MiddleOf(Vector3[] points) => points.Aggregate(Vector3.Add) / points.Length;
}
