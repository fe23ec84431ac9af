namespace Movra.Logic;

/// <summary>A store of keyed values in memory.</summary>
public class SaveData
{
    public Dictionary<string, int> SavedInt = [];
    public Dictionary<string, float> SavedFloat = [];
    public Dictionary<string, string> SavedString = [];

    public bool HasKey(string key) =>
        !string.IsNullOrEmpty(key) && (SavedInt.ContainsKey(key) || SavedString.ContainsKey(key) || SavedFloat.ContainsKey(key));

    /// <summary>Removes the key from the first table that has it.</summary>
    public bool DeleteKey(string key) =>
        !string.IsNullOrEmpty(key) && (SavedInt.Remove(key) || SavedString.Remove(key) || SavedFloat.Remove(key));
}
