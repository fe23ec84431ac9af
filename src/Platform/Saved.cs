namespace Movra.Platform;

/// <summary>Saves a field that isn't public, or a property that has a getter and a setter.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SavedAttribute : Attribute;

/// <summary>Keeps a public field out of saves. <see cref="SavedAttribute"/> on the same field wins.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotSavedAttribute : Attribute;
