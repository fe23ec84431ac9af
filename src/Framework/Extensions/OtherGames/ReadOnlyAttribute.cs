namespace Movra.Extensions;

/// <summary>Marks a field that tools show, but don't let anybody change.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ReadOnlyAttribute : Attribute;
