/*
 * A board space that carries just an id, and a component that gives an entity a skin number.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

public class BoardSpace_core : Entity_core
{
    public BoardSpace_core(int id) => Id = id;

    public BoardSpace_core(BoardSpace_core objectToCopy) : base(objectToCopy) => Id = objectToCopy.Id;

    [Saved] public int Id { get; private set; }

    /// <summary>
    /// A derived class must override this, or its copy is a plain BoardSpace_core.
    /// </summary>
    public virtual BoardSpace_core GetCopy() => new(this);
}

/// <summary>On anything with a look: which one.</summary>
public class Skin_core(int skinType) : Component_core
{
    [Saved] public int SkinType { get; set; } = skinType;
}
