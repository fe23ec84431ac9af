namespace Movra.Runtime;

/// <summary>
/// Marks a parameter that takes the name of a picture or a sound. The build refuses names that the game's art doesn't have, and composed ones
/// that can't be any of them.
/// </summary>
/// <param name="folder">Where the files lie, such as "art/" or "art/UI/".</param>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class ContentNameAttribute(string folder) : Attribute
{
    public string Folder => folder;
}
