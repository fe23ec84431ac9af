/*
 * Passes each call straight to the static Preferences, key and value unchanged. Instances hold no
 * state, so they all share the same settings, and Preferences decides what a missing key yields.
 */
using Movra.Platform;

namespace Movra.Saves;

public sealed class DefaultPlayerPrefs : IPlayerPrefs
{
    public int GetInt(string key) => Preferences.GetInt(key);
    public void SetInt(string key, int value) => Preferences.SetInt(key, value);
    public float GetFloat(string key) => Preferences.GetFloat(key);
    public void SetFloat(string key, float value) => Preferences.SetFloat(key, value);
    public string GetString(string key) => Preferences.GetString(key);
    public void SetString(string key, string value) => Preferences.SetString(key, value);
    public void DeleteKey(string key) => Preferences.DeleteKey(key);
}
