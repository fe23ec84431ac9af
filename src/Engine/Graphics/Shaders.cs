using Movra.Platform;

namespace Movra.Runtime;

/// <summary>Shaders by name, from the files in content/shaders: NAME.frag, with NAME.vert or else the one that is named.</summary>
public static class Shaders
{
    const string Version = "#version 330\n";

    static readonly Dictionary<(IGraphics, string), int> Compiled = [];

    public static int Get(string name, string vertices = "scene")
    {
        if (Compiled.TryGetValue((Devices.Graphics, name), out var shader))
            return shader;
        var vertex = Read($"{name}.vert") ?? Read($"{vertices}.vert");
        if (vertex != null && Read($"{name}.frag") is { } fragment)
            shader = Devices.Graphics.CreateShader(Version + vertex, Version + Read("common.glsl") + fragment);
        if (shader == 0)
            DevConsole.LogError($"The shader \"{name}\" is missing or faulty; what it draws will be invisible.");
        return Compiled[(Devices.Graphics, name)] = shader;
    }

    static string? Read(string file)
    {
        var path = Path.Combine(Assets.Folder, "shaders", file);
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }
}
