namespace Movra.Logic.ObjectCore;

/// <summary>One recorded effect of a performed action, kept to animate it and to take it back.</summary>
public abstract class ResultActionData_core : Entity_core
{
    /// <summary>Records with members that can change replace those in the copy.</summary>
    public virtual ResultActionData_core GetCopy() => (ResultActionData_core)Clone();
}
