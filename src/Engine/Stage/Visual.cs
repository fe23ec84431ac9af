namespace Movra.Runtime;

/// <summary>Something that cameras see.</summary>
public abstract class Visual : Component
{
    static readonly List<Visual> Awoken = [];
    static bool _sorted = true;

    Backdrop? _backdrop;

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

    /// <summary>False while its pictures are still on their way from the disk.</summary>
    protected virtual bool IsReady => true;

    protected abstract void Draw(Camera camera);

    protected internal override void OnEnabled()
    {
        _backdrop = Owner.Parent?.GetInParents<Backdrop>();
        Awoken.Add(this);
        _sorted = false;
    }

    protected internal override void OnDisabled() => Awoken.Remove(this);

    /// <summary>Draws what stands on a backdrop, or everything that stands on none; false when something was not ready.</summary>
    internal static bool DrawAll(Camera camera, Backdrop? backdrop = null)
    {
        if (!_sorted)
        {
            var ordered = Awoken.OrderBy(visual => visual.Order).ToList();
            Awoken.Clear();
            Awoken.AddRange(ordered);
            _sorted = true;
        }
        var ready = true;
        foreach (var visual in Awoken)
            if (visual._backdrop == backdrop && camera.Sees(visual.Owner))
            {
                visual.Draw(camera);
                ready &= visual.IsReady;
            }
        return ready;
    }
}
