namespace Movra.Runtime;

/// <summary>Fades a branch of the interface as one, and says whether it can be used.</summary>
public sealed class CanvasGroup : Component
{
    float _alpha = 1;
    bool _interactable = true, _blocksPointer = true, _ignoreParents;

    /// <summary>Multiplied with that of the groups above.</summary>
    public float Alpha { get => _alpha; set => Set(ref _alpha, value); }

    /// <summary>Whether the controls below can be used; one group that forbids it is enough.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (Set(ref _interactable, value))
                RefreshControls();
        }
    }

    /// <summary>Whether the pointer meets anything below; otherwise it reaches what lies behind.</summary>
    public bool BlocksPointer { get => _blocksPointer; set => Set(ref _blocksPointer, value); }

    /// <summary>Leaves the groups above out of account.</summary>
    public bool IgnoreParents
    {
        get => _ignoreParents;
        set
        {
            if (Set(ref _ignoreParents, value))
                RefreshControls();
        }
    }

    /// <summary>Whether the groups at and above a place let its controls be used.</summary>
    public static bool Allows(Transform place)
    {
        for (var at = place; at != null; at = at.Parent)
            if (at.Owner.Get<CanvasGroup>() is { Enabled: true } group)
            {
                if (!group.Interactable)
                    return false;
                if (group.IgnoreParents)
                    return true;
            }
        return true;
    }

    protected internal override void OnEnabled()
    {
        Canvas.MarkBranchDirty(Transform);
        RefreshControls();
    }

    protected internal override void OnDisabled() => OnEnabled();

    bool Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return false;
        field = value;
        Canvas.MarkBranchDirty(Transform);
        return true;
    }

    void RefreshControls()
    {
        foreach (var control in Owner.GetAllInChildren<Selectable>())
            control.RefreshState(instant: false);
    }
}
