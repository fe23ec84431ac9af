namespace Movra.Logic.ObjectCore;

/// <summary>One recorded effect of a performed action, kept to animate it and to take it back.</summary>
public abstract class ResultActionData_core : Entity_core
{
    protected ResultActionData_core() { }
    protected ResultActionData_core(ResultActionData_core objectToCopy) : base(objectToCopy) { }

    public abstract ResultActionData_core GetCopy();
}
