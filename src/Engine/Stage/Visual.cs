namespace Movra.Runtime;

/// <summary>Something that cameras see.</summary>
public abstract class Visual : Component
{
    /// <summary>The layer of what covers the canvases before the camera, such as dice on their way between panel and board.</summary>
    public const int Foremost = 31;

    static readonly List<Visual> Awoken = [];
    static bool _sorted = true;
    static int _comingsAndGoings;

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

    /// <summary>Whether it rarely changes, so that a <see cref="Backdrop"/> may show a picture of it.</summary>
    public bool IsStill { get; set; }

    /// <summary>Another number whenever something still has moved, come or gone.</summary>
    internal static int StillVersion
    {
        get
        {
            var version = _comingsAndGoings;
            foreach (var visual in Awoken)
                if (visual.IsStill)
                    version += visual.Transform.Version;
            return version;
        }
    }

    /// <summary>False while its pictures are still on their way from the disk.</summary>
    protected virtual bool IsReady => true;

    protected internal abstract void Draw(Camera camera);

    protected internal override void OnEnabled()
    {
        Awoken.Add(this);
        _sorted = false;
        CountComing();
    }

    protected internal override void OnDisabled()
    {
        Awoken.Remove(this);
        CountComing();
    }

    /// <summary>Draws everything that the camera sees, or only what is still or what is not. False when something was not ready.</summary>
    internal static bool DrawAll(Camera camera, bool? still = null)
    {
        Sort();
        var ready = true;
        foreach (var visual in Awoken)
            if ((still ?? visual.IsStill) == visual.IsStill && camera.Sees(visual.Owner) && visual.Owner.Layer != Foremost
                && (visual.IsStill || visual.Owner.GetInParents<Showcase>() == null))
            {
                visual.Draw(camera);
                ready &= visual.IsReady;
            }
        return ready;
    }

    /// <summary>Draws the things of the foremost layer over all that the camera has seen.</summary>
    internal static void DrawForemost(Camera camera)
    {
        Devices.Graphics.SetCamera(camera.View, camera.Projection);
        Devices.Graphics.Cover(Area.Everything);
        foreach (var visual in Awoken)
            if (visual.Owner.Layer == Foremost)
                visual.Draw(camera);
        Devices.Graphics.Cover(null);
    }

    static void Sort()
    {
        if (_sorted)
            return;
        _sorted = true;
        var ordered = Awoken.OrderBy(visual => visual.Order).ToList();
        Awoken.Clear();
        Awoken.AddRange(ordered);
    }

    void CountComing()
    {
        if (IsStill)
            _comingsAndGoings++;
    }
}
