namespace Movra.Platform;

/// <summary>
/// Saves a field that isn't public, or a property that has a getter and a setter. On a method: its subscription to a saved
/// event comes back with the save, so nobody needs to subscribe it again.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method)]
public sealed class SavedAttribute : Attribute;

/// <summary>Keeps a public field out of saves. <see cref="SavedAttribute"/> on the same field wins.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotSavedAttribute : Attribute;

/// <summary>What a saved member, or a class whose objects are saved, was called in earlier versions, so that their saves still open.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class | AttributeTargets.Struct, AllowMultiple = true,
    Inherited = false)]
public sealed class FormerNameAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

/// <summary>Opens saves of versions that didn't have this member yet: it then holds the given value.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class IfMissingAttribute(object? value) : Attribute
{
    public object? Value { get; } = value;
}
