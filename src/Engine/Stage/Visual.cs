namespace Movra.Runtime;

/// <summary>Something that cameras see.</summary>
public abstract class Visual : Component
{
    static readonly List<Visual> Awoken = [];
    static bool _sorted = true;

    /// <summary>Drawn in this order: the sky first, what can be seen through last. Equals keep the order in which they woke.</summary>
    public int Order
    {
        get;
        set
        {
            field = value;
            _sorted = false;
        }
    }

    protected abstract void Draw(Camera camera);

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
            var ordered = Awoken.OrderBy(visual => visual.Order).ToList();
            Awoken.Clear();
            Awoken.AddRange(ordered);
            _sorted = true;
        }
        foreach (var visual in Awoken)
            if (camera.Sees(visual.Owner))
                visual.Draw(camera);
    }
}
