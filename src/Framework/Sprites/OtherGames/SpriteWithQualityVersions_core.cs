using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>The picture that serves one level of quality: its name is prefix, common name and suffix.</summary>
public readonly record struct SpriteQualityVersion_core(string Prefix, string Suffix, string? Atlas, int QualityType);

/// <summary>Shows a picture that there is in several qualities.</summary>
public sealed class SpriteWithQualityVersions_core : Component
{
    List<SpriteQualityVersion_core> versions = [];

    public string spriteName = "";

    Image Image => field ??= Owner.Get<Image>()!;

    public void SetVersions(List<SpriteQualityVersion_core> versions) => this.versions = versions;
    public void ClearSprite() => Image.Sprite = null;

    public void LoadVersion(int qualityLevel)
    {
        var found = versions.FindIndex(version => version.QualityType == qualityLevel);
        if (found < 0)
            DebugLogger_core.LogError("Nie znaleziono wskazanej wersji jakości");
        else if (versions[found] is { Atlas: null })
            DebugLogger_core.LogError("Pusty Atlas w SpriteWithQualityVersions_core");
        else if (versions[found] is var version)
            Image.Sprite = SpritesManager_core.GetSprite(version.Prefix + spriteName + version.Suffix, version.Atlas);
    }
}
