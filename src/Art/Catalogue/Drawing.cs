using System.IO.Enumeration;
using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>A picture that can be drawn. The game finds it by the names of its atlas and itself.</summary>
/// <param name="Seen">How wide the picture appears on a small screen, in pixels: it must be understood at that size.</param>
/// <param name="Source">The type that holds its code.</param>
public sealed record Drawing(string Atlas, string Name, int Seen, Type Source, Func<SKBitmap> Draw)
{
    /// <summary>Every method of the program that is marked as a picture.</summary>
    public static IReadOnlyList<Drawing> All { get; } =
    [
        .. from type in Assembly.GetExecutingAssembly().GetTypes()
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
           from source in method.GetCustomAttributes().OfType<IDrawingSource>()
           from drawing in source.DrawingsOf(method)
           orderby drawing.Atlas, drawing.Name
           select drawing
    ];

    /// <summary>Whether a name, which may hold *, means this picture or its atlas.</summary>
    public bool IsCalled(string name) =>
        FileSystemName.MatchesSimpleExpression(name, Name) || FileSystemName.MatchesSimpleExpression(name, Atlas);

    /// <summary>To pack them tighter takes three times as long and saves next to nothing.</summary>
    static readonly SKPngEncoderOptions Packing = new(SKPngEncoderFilterFlags.Sub, 3);

    public Recipe Recipe => new($"art/{Atlas}/{Name}.png", Source, file =>
    {
        using var picture = Draw();
        using var pixels = picture.PeekPixels();
        pixels.Encode(file, Packing);
    });
}
