using System.Globalization;
using Movra.Logic;
using Movra.Logic.Tutorial;
using Movra.Managers;

namespace Movra.Desktop;

/// <summary>What the program was asked to do when it was started.</summary>
sealed record Options
{
    public const string Help = """
        Emberline
          --board                begins a game at once, without the menu
          --moves N              lets the computer make the first moves of that game
          --tutorial [CHAPTER]   begins the tutorial at once, or one of its chapters: R1_Watch, R2_Camp, R2_Watch or R3
          --gallery [NAME]       small scenes with every control and effect
          --screenshot FILE      saves a picture and ends
          --after SECONDS        how long to play before the picture is taken (1)
          --size WIDTHxHEIGHT    the size of the window (as it was last)
          --developer            lays tools for developers over the game: its log, its speed, all cards, pictures with F12
          --benchmark            measures the speed and ends
          --autoplay GAMES       plays whole games at the table with a hand of its own and tells in a line of JSON what came of them
          --input DEVICE         what that hand holds: mouse, keyboard or gamepad (mouse)
          --speed X              how much faster than usual it all happens (1)
          --online [HOST:PORT]   a small game for two to four; without an address at its own server, or it starts one for the others
          --online-trial GAMES   lets players without windows play it and tells in a line of JSON what came of it
          --trouble              the trial's server then answers late and twice, fails and breaks connections
          --rooms-tester FILE    plays copies of running games on a server for tests; server/README.md tells what stands in the file
          --simulate GAMES       plays games without a window and tells in a line of JSON what came of them
          --difficulty NAME      of a game: Easy, Normal, Hard or Insane (Normal)
          --seed N               of the game, or of the first of them (1)
          --player NAME          who plays them: sensible, casual or random (sensible)
          --services ADDRESS     the web server for versions and feedback, instead of the one in the settings
          --feedback             opens the games that players have sent with their feedback
          --log                  writes to the terminal what the game reports about itself
          --help                 this list

        All but --size and --log play with a copy of your settings and your saved game, which stay as they are.
        Where the game's data names a server, --online without an address keeps its settings and the sign-in in a folder of its own, Kindling.
        All but --size and --online write the log.
        """;

    public bool Board { get; private init; }
    public TutorialChapterType? Tutorial { get; private init; }
    public int Moves { get; private init; }
    public bool Gallery { get; private init; }
    public string? GalleryName { get; private init; }
    public string? Screenshot { get; private init; }
    public bool Developer { get; private init; }
    public bool Benchmark { get; private init; }
    public float After { get; private init; } = 1;
    public (int Width, int Height)? Size { get; private init; }
    public bool Log { get; private init; }

    /// <summary>Such options leave the player's files alone.</summary>
    public bool IsForDevelopers { get; private init; }

    public int Autoplay { get; private init; }
    public string Input { get; private init; } = "mouse";
    public float Speed { get; private init; } = 1;

    public bool Online { get; private init; }

    /// <summary>Null for the game's own, or to start one.</summary>
    public Uri? Server { get; private init; }

    public int OnlineTrial { get; private init; }

    /// <summary>The servers of the rooms tester.</summary>
    public string? RoomsTester { get; private init; }

    /// <summary>For the program that the trial starts for each of its players.</summary>
    public bool IsBlindPlayer { get; private init; }

    /// <summary>What the trial's server is told to do wrong.</summary>
    public string[] Trouble { get; private init; } = [];

    public int Simulate { get; private init; }
    public DifficultyLevel Difficulty { get; private init; } = DifficultyLevel.Normal;
    public int Seed { get; private init; } = 1;
    public string Player { get; private init; } = "sensible";

    public string? Services { get; private init; }
    public bool Feedback { get; private init; }

    /// <summary>Null when the arguments make no sense; the mistake is then told.</summary>
    public static Options? Read(string[] arguments, out string mistake)
    {
        mistake = "";
        var isForDevelopers = arguments.Any(argument => argument.StartsWith("--") && argument is not ("--size" or "--log"));
        var options = new Options { IsForDevelopers = isForDevelopers, Log = isForDevelopers && !arguments.Contains("--online") };
        for (var i = 0; i < arguments.Length; i++)
        {
            string? Value() => i + 1 < arguments.Length && !arguments[i + 1].StartsWith("--") ? arguments[++i] : null;
            var name = arguments[i];
            var read = name switch
            {
                "--board" => options with { Board = true },
                "--tutorial" when Enum.TryParse<TutorialChapterType>(Value() ?? "NoTutorial", out var chapter) => options with { Tutorial = chapter },
                "--moves" when int.TryParse(Value(), out var moves) && moves >= 0 => options with { Moves = moves },
                "--gallery" => options with { Gallery = true, GalleryName = Value() },
                "--screenshot" when Value() is { } file => options with { Screenshot = file },
                "--developer" => options with { Developer = true },
                "--benchmark" => options with { Benchmark = true },
                "--after" when float.TryParse(Value(), CultureInfo.InvariantCulture, out var seconds) => options with { After = seconds },
                "--size" when ReadSize(Value()) is { } size => options with { Size = size },
                "--autoplay" when int.TryParse(Value(), out var games) && games > 0 => options with { Autoplay = games },
                "--input" when Value() is "mouse" or "keyboard" or "gamepad" => options with { Input = arguments[i] },
                "--speed" when float.TryParse(Value(), CultureInfo.InvariantCulture, out var speed) && speed > 0 => options with { Speed = speed },
                "--online" => ReadServer(options with { Online = true }, Value()),
                "--online-trial" when int.TryParse(Value(), out var games) && games > 0 => options with { OnlineTrial = games },
                "--rooms-tester" when Value() is { } file && File.Exists(file) => options with { RoomsTester = file },
                "--online-player" => ReadServer(options with { IsBlindPlayer = true }, Value()),
                "--trouble" => options with
                {
                    Trouble = ["--late", "40", "--twice", "--errors", "10", "--drops", "4", "--ticks", "--token", "20", "--parts", "500"],
                },
                "--simulate" when int.TryParse(Value(), out var games) && games > 0 => options with { Simulate = games },
                "--difficulty" when ReadDifficulty(Value()) is { } difficulty => options with { Difficulty = difficulty },
                "--seed" when int.TryParse(Value(), out var seed) && seed >= 0 => options with { Seed = seed },
                "--log" => options with { Log = true },
                "--player" when Value() is "sensible" or "casual" or "random" => options with { Player = arguments[i] },
                "--services" when Value() is { } address && WebRequests.IsWebAddress(address) => options with { Services = address },
                "--feedback" => options with { Feedback = true },
                _ => null,
            };
            if (read == null)
            {
                mistake = Explain(name);
                return null;
            }
            options = read;
        }
        return options;
    }

    /// <summary>Shows how an option is used, or the most similar one when there is none of that name.</summary>
    static string Explain(string name)
    {
        var all = Help.Split('\n').Where(line => line.StartsWith("  --")).ToDictionary(line => line.Trim().Split(' ')[0], line => line.Trim());
        if (all.TryGetValue(name, out var use))
            return $"{name} can't be used like that:\n  {use}";
        var nearest = all.Keys.MinBy(other => Changes(name.TrimStart('-'), other.TrimStart('-')))!;
        return $"There is no option {name}. Did you mean this?\n  {all[nearest]}\n./play --help lists all of them.";
    }

    /// <summary>How many letters have to be changed, added or taken away to make one word of the other.</summary>
    static int Changes(string word, string other)
    {
        var row = Enumerable.Range(0, other.Length + 1).ToArray();
        for (var i = 1; i <= word.Length; i++)
        {
            (var above, row[0]) = (row[0], i);
            for (var j = 1; j <= other.Length; j++)
                (above, row[j]) = (row[j], Math.Min(above + (word[i - 1] == other[j - 1] ? 0 : 1), Math.Min(row[j], row[j - 1]) + 1));
        }
        return row[^1];
    }

    static DifficultyLevel? ReadDifficulty(string? name) =>
        Enum.TryParse<DifficultyLevel>(name, ignoreCase: true, out var difficulty)
        && difficulty is >= DifficultyLevel.Easy and <= DifficultyLevel.Insane ? difficulty : null;

    /// <summary>Passwords leave this machine only encrypted.</summary>
    static Options? ReadServer(Options options, string? address) =>
        address == null ? options
        : Uri.TryCreate($"https://{address}", UriKind.Absolute, out var server) && server.PathAndQuery == "/"
            ? options with { Server = server.IsLoopback ? new Uri($"http://{address}") : server }
            : null;

    static (int, int)? ReadSize(string? text) =>
        text?.Split('x') is [var width, var height] && int.TryParse(width, out var x) && int.TryParse(height, out var y)
        && x > 0 && y > 0 ? (x, y) : null;
}
