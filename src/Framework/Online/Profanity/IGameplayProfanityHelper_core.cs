namespace Movra.Online;

/// <summary>Names of players for the board of an online game.</summary>
public interface IGameplayProfanityHelper_core
{
    /// <param name="onStringChecked">Called with the masked name if it isn't known yet.</param>
    /// <returns>The masked name; until it is known, the name itself.</returns>
    string GetProfanityCheckedName(string name, Action<string>? onStringChecked);
}
