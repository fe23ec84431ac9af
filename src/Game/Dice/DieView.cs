using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The mesh of a die that shows a value by turning its side up.</summary>
public abstract class DieView : Component
{
    /// <summary>The turn for each value, beginning with 1.</summary>
    public IReadOnlyList<Quaternion> Rotations { get; set; } = [];
    public int MaxValue => Rotations.Count;
    public Quaternion DiceRotation => Transform.LocalRotation;

    /// <summary>The line round the die as it lies, seen from above.</summary>
    public IReadOnlyList<Vector2> Silhouette { get; set; } = [];

    DieShadow Shadow => field ??= DieShadow.Build(Owner);

    public void SetActive(bool active) => Owner.SetActive(active);

    /// <summary>Whether the player holds it before the board.</summary>
    public void SetInHand(bool inHand) => Shadow.Owner.SetActive(inHand);

    protected void TurnUp(int value)
    {
        if (value >= 1 && value <= MaxValue)
            Transform.LocalRotation = Rotations[value - 1];
    }

    /// <summary>Round the corners of a body that is turned like this.</summary>
    protected static IReadOnlyList<Vector2> SilhouetteOf(IEnumerable<Vector3> corners, Quaternion turn)
    {
        Vector2[] points = [.. corners.Select(corner => Vector3.Transform(corner, turn)).Select(corner => new Vector2(corner.X, corner.Z))
            .OrderBy(point => point.X).ThenBy(point => point.Y)];
        return [.. HalfRound(points), .. HalfRound(points.Reverse())];

        static List<Vector2> HalfRound(IEnumerable<Vector2> points)
        {
            const float straight = 1e-4f;
            var line = new List<Vector2>();
            foreach (var point in points)
            {
                while (line.Count > 1 && Cross(line[^1] - line[^2], point - line[^2]) < straight)
                    line.RemoveAt(line.Count - 1);
                line.Add(point);
            }
            line.RemoveAt(line.Count - 1);
            return line;
        }

        static float Cross(Vector2 one, Vector2 other) => one.X * other.Y - one.Y * other.X;
    }
}
