namespace Movra.Logic;

/// <summary>Authored data, read from the program's content or made at run time.</summary>
public abstract class DataAsset
{
    [Saved] protected string _name = "";

    /// <summary>Tells the asset apart in messages to the developer; the rules never read it.</summary>
    public string Name { get => _name; init => _name = value; }
}
