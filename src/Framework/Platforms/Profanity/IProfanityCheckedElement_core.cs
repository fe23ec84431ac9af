namespace Movra.OnlineMultiplayer;

/// <summary>A record with texts of other players, which the platform checks one by one.</summary>
public interface IProfanityCheckedElement_core
{
    List<string> GetStringsToCheck();

    /// <summary>One for each of the texts, in their order.</summary>
    List<bool> AreStringsChecked();

    void SetCheckedString(string checkedText, int index);

    bool AreAllNamesChecked { get; }
}
