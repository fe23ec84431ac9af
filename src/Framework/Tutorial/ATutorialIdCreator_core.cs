using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Knows the name by which tutorials find an element.</summary>
public abstract class ATutorialIdCreator_core : Component
{
    public abstract string GetTutorialID();

    /// <summary>Whether the name is known already.</summary>
    public virtual bool IsObjectInitializated() => true;
}
