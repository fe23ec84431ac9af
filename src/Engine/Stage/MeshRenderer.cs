namespace Movra.Runtime;

/// <summary>Draws a mesh at its object's place.</summary>
public sealed class MeshRenderer : Component
{
    static readonly List<MeshRenderer> Awoken = [];

    internal static IReadOnlyList<MeshRenderer> All => Awoken;

    public int Mesh { get; set; }
    public Material Material { get; set; } = null!;

    /// <summary>Drawn in this order: the ground first, what can be seen through last.</summary>
    public int Order
    {
        get;
        set
        {
            field = value;
            _sorted = false;
        }
    }

    static bool _sorted = true;

    protected internal override void OnEnabled()
    {
        Awoken.Add(this);
        _sorted = false;
    }

    protected internal override void OnDisabled() => Awoken.Remove(this);

    internal static void DrawAll(Camera camera)
    {
        if (!_sorted)
        {
            // A stable order: what was there first is drawn first.
            var ordered = Awoken.OrderBy(renderer => renderer.Order).ToList();
            Awoken.Clear();
            Awoken.AddRange(ordered);
            _sorted = true;
        }
        foreach (var renderer in Awoken)
            if (camera.Sees(renderer.Owner))
                Devices.Graphics.Draw(renderer.Mesh, renderer.Material, renderer.Transform.World);
    }
}
