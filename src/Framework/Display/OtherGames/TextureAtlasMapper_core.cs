using System.Globalization;
using System.Numerics;
using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;

/// <summary>Where a picture lies in its atlas, in pixels from the upper left corner.</summary>
public readonly record struct SingleTextureData(Vector2 Position, Vector2 Size);

/// <summary>Shows one region of an atlas on a thing of the board. A text file tells where the regions are.</summary>
public abstract class TextureAtlasMapper_core : Component
{
    const int HeaderLines = 5, LinesOfARegion = 7;

    static readonly Dictionary<string, Dictionary<string, SingleTextureData>> textures = [];
    static readonly Dictionary<string, Vector2> atlasesSizes = [];

    /// <summary>A text of the game's content, without its ending.</summary>
    public string? MapFile { get; set; }

    /// <summary>Without one, that of the same object.</summary>
    public MeshRenderer? Renderer { get; set; }

    public void changeOffset(string regionName)
    {
        if (FindRenderer() is not { } renderer)
            return;
        LoadMap();
        if (MapFile == null || !textures.TryGetValue(MapFile, out var regions))
            return;
        if (!regions.TryGetValue(regionName, out var region))
        {
            DebugLogger_core.LogError($"Nie znaleziono klucza atlasu {regionName}!");
            return;
        }
        var atlas = atlasesSizes[MapFile];
        var scale = region.Size / atlas;
        // The atlas counts from the top, the material from the bottom.
        renderer.Material.Values["part"] =
            new Vector4(region.Position.X / atlas.X, 1 - (region.Position.Y + region.Size.Y) / atlas.Y, scale.X, scale.Y);
    }

    public void SetAlpha(float alpha) => FindRenderer()?.Material.Values["opacity"] = new Vector4(alpha);

    protected override void OnCreated() => LoadMap();

    MeshRenderer? FindRenderer() => Renderer ??= Owner.Get<MeshRenderer>();

    void LoadMap()
    {
        if (MapFile != null && textures.ContainsKey(MapFile))
            return;
        if (MapFile == null || Assets.Text(MapFile) is not { } text)
        {
            DebugLogger_core.LogError("Nie znaleziono pliku mapy!");
            return;
        }
        const StringSplitOptions clean = StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries;
        var lines = text.Split('\n', clean);
        var regions = new Dictionary<string, SingleTextureData>();
        for (var line = HeaderLines; line < lines.Length; line += LinesOfARegion)
            regions.Add(lines[line], new SingleTextureData(Read(lines[line + 2], "xy:"), Read(lines[line + 3], "size:")));
        atlasesSizes[MapFile] = Read(lines[1], "size:");
        textures[MapFile] = regions;

        static Vector2 Read(string line, string name)
        {
            var numbers = line[name.Length..].Split(',', clean);
            return new(int.Parse(numbers[0], CultureInfo.InvariantCulture), int.Parse(numbers[1], CultureInfo.InvariantCulture));
        }
    }
}
