using Movra.Platform;

namespace Movra.Logic;

/// <summary>A data asset for the editing tools: modules that they leave out.</summary>
public class ScriptableAssemblyNamesIgnoreList
{
    [Saved] public List<string> IgnoredAssemblyNames = [];
}
