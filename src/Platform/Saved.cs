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
