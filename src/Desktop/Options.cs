using System.Globalization;

namespace Movra.Desktop;

/// <summary>What the program was asked to do when it was started.</summary>
sealed record Options
{
    public const string Help = """
        Emberline
          --gallery [NAME]       small scenes with every control and effect
          --screenshot FILE      saves a picture and ends
          --after SECONDS        how long to play before the picture is taken (1)
          --size WIDTHxHEIGHT    the size of the window (1280x720)
          --help                 this list
        """;

    public bool Gallery { get; private init; }
    public string? GalleryName { get; private init; }
    public string? Screenshot { get; private init; }
    public float After { get; private init; } = 1;
    public (int Width, int Height) Size { get; private init; } = (1280, 720);

    /// <summary>Null when the arguments make no sense, or when only the help was asked for.</summary>
    public static Options? Read(string[] arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Length; i++)
        {
            string? Value() => i + 1 < arguments.Length && !arguments[i + 1].StartsWith("--") ? arguments[++i] : null;
            var read = arguments[i] switch
            {
                "--gallery" => options with { Gallery = true, GalleryName = Value() },
                "--screenshot" when Value() is { } file => options with { Screenshot = file },
                "--after" when float.TryParse(Value(), CultureInfo.InvariantCulture, out var seconds) => options with { After = seconds },
                "--size" when ReadSize(Value()) is { } size => options with { Size = size },
                _ => null,
            };
            if (read == null)
                return null;
            options = read;
        }
        return options;
    }

    static (int, int)? ReadSize(string? text) =>
        text?.Split('x') is [var width, var height] && int.TryParse(width, out var x) && int.TryParse(height, out var y) ? (x, y) : null;
}
