namespace Movra.Logic;

/// <summary>An object that becomes a table of texts, and is made from one by a constructor that takes it.</summary>
public interface IJsonCustomSerializable
{
    Dictionary<string, string> toDict();
}
