namespace Movra.Runtime;

/// <summary>A place to look from. The viewpoint that was activated last guides the camera.</summary>
public sealed class Viewpoint : Component
{
    static readonly List<Viewpoint> Awoken = [];

    internal static Viewpoint? Guide => Awoken.LastOrDefault();

    public float FieldOfView { get; set; } = 40;

    /// <summary>How far the view drifts, in degrees, and how often it turns back each second: a hand that holds still.</summary>
    public float Drift { get; set; }
    public float DriftSpeed { get; set; } = 0.3f;

    protected internal override void OnEnabled() => Awoken.Add(this);
    protected internal override void OnDisabled() => Awoken.Remove(this);
}
