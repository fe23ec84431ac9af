using Movra.Platform;

namespace Movra.Runtime;

/// <summary>Shaders by name, from the files in content/shaders: NAME.frag, with NAME.vert or else the one that is named.</summary>
public static class Shaders
{
    const string Version = "#version 330\n";

    /// <summary>Shaders that show the lights of the board mention them.</summary>
    const string Lights = "points";

    sealed record Code(string Vertex, string Fragment);

    static readonly Dictionary<(IGraphics, string), int> Compiled = [];
    static readonly Dictionary<(IGraphics, int), Code> Lit = [];
    static readonly Dictionary<(IGraphics, int Shader, int Points), int> Variants = [];

    public static int Get(string name, string vertices = "scene")
    {
        if (Compiled.TryGetValue((Devices.Graphics, name), out var shader))
            return shader;
        var vertex = Read($"{name}.vert") ?? Read($"{vertices}.vert");
        if (vertex != null && Read($"{name}.frag") is { } fragment)
        {
            var code = new Code(vertex, Read("common.glsl") + fragment);
            shader = Compile(code, points: 0);
            if (fragment.Contains(Lights, StringComparison.OrdinalIgnoreCase))
                Lit[(Devices.Graphics, shader)] = code;
        }
        if (shader == 0)
            DevConsole.LogError($"The shader \"{name}\" is missing or faulty; what it draws will be invisible.");
        return Compiled[(Devices.Graphics, name)] = shader;
    }

    /// <summary>The same shader for a number of point lights. Each has its own: a loop of unknown length would cost a third of a frame.</summary>
    internal static int For(int points, int shader)
    {
        if (points == 0 || !Lit.TryGetValue((Devices.Graphics, shader), out var code))
            return shader;
        if (!Variants.TryGetValue((Devices.Graphics, shader, points), out var variant))
            Variants[(Devices.Graphics, shader, points)] = variant = Compile(code, points);
        return variant;
    }

    static int Compile(Code code, int points) =>
        Devices.Graphics.CreateShader(Version + code.Vertex, $"{Version}#define POINTS {points}\n{code.Fragment}");

    static string? Read(string file)
    {
        var path = Path.Combine(Assets.Folder, "shaders", file);
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }
}
