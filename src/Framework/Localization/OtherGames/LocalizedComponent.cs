using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Reads its texts when it starts, whenever it is enabled again, and when the language changes.</summary>
public abstract class LocalizedComponent : Component
{
    protected bool mStarted;

    protected Label? Label => Owner.Get<Label>();

    public abstract void OnLocalize();

    protected override void OnStarted()
    {
        mStarted = true;
        OnLocalize();
    }

    protected override void OnEnabled()
    {
        Terms.Changed += Refresh;
        Refresh();
    }

    protected override void OnDisabled() => Terms.Changed -= Refresh;

    void Refresh()
    {
        if (mStarted)
            OnLocalize();
    }
}
