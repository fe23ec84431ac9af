using Movra.Logic;
using Movra.Platform;

namespace Movra.Game.Credits;

/// <summary>What was done, and who did it.</summary>
public sealed class CreditsEntity
{
    [Saved] List<string> _names = [];
    [Saved] LocalizedString _roleKey = new("");

    /// <summary>The same in every language.</summary>
    public IReadOnlyList<string> Names => _names;

    public string Role => _roleKey.ToString();
}
