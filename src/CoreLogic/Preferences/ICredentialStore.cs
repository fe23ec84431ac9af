namespace Movra.Logic;

/// <summary>Keeps what a player signs in with, apart from the preferences and out of every log.</summary>
public interface ICredentialStore
{
    /// <summary>Empty when there is no such entry.</summary>
    string Get(string name);

    /// <summary>An empty value removes the entry.</summary>
    void Set(string name, string value);
}
