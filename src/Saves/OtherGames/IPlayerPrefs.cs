/*
 * Lets callers read, write and delete whole numbers, fractions and text by key.
 */
namespace Movra.Saves;

public interface IPlayerPrefs
{
    int GetInt(string key);
    void SetInt(string key, int value);
    float GetFloat(string key);
    void SetFloat(string key, float value);
    string GetString(string key);
    void SetString(string key, string value);
    void DeleteKey(string key);
}
