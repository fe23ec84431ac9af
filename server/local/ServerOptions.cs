using System.Globalization;

namespace Movra.Server;

/// <summary>Where the server listens, and what it does wrong: the real one and the way to it do all of that at times.</summary>
public sealed record ServerOptions
{
    public const string Help = """
          --with PID       ends with that program
          --late MS        answers take up to so long, each for itself, so they also come in another order
          --twice          every answer comes twice
          --errors N       N of 100 calls fail with 503, half of them after they were carried out
          --drops N        N of 1000 messages break the sender's connection
          --ticks          rooms read their messages ten times a second instead of at once
          --token SECONDS  how long a sign-in lasts (3600)
          --parts LENGTH   how much of a game's save fits into one message
          --seed N         for everything above that is left to chance (1)
        """;

    /// <summary>0 takes a free one.</summary>
    public int Port { get; init; } = LocalServer.UsualPort;

    /// <summary>The program with which it ends; 0 for none.</summary>
    public int With { get; init; }

    public int Late { get; init; }
    public bool Twice { get; init; }
    public int Errors { get; init; }
    public int Drops { get; init; }
    public bool Ticks { get; init; }
    public int Token { get; init; } = 3600;
    public int Parts { get; init; }
    public int Seed { get; init; } = 1;

    /// <returns>Null for arguments that make no sense.</returns>
    public static ServerOptions? Read(IEnumerable<string> arguments)
    {
        var options = new ServerOptions();
        var rest = new Queue<string>(arguments);
        if (rest.TryPeek(out var first) && int.TryParse(first, CultureInfo.InvariantCulture, out var port))
        {
            options = options with { Port = port };
            rest.Dequeue();
        }
        while (rest.TryDequeue(out var name))
        {
            var number = rest.TryPeek(out var next) && int.TryParse(next, CultureInfo.InvariantCulture, out var value) ? value : -1;
            ServerOptions? read = (name, number) switch
            {
                ("--twice", _) => options with { Twice = true },
                ("--ticks", _) => options with { Ticks = true },
                (_, < 0) => null,
                ("--with", _) => options with { With = number },
                ("--late", _) => options with { Late = number },
                ("--errors", _) => options with { Errors = number },
                ("--drops", _) => options with { Drops = number },
                ("--token", _) => options with { Token = number },
                ("--parts", _) => options with { Parts = number },
                ("--seed", _) => options with { Seed = number },
                _ => null,
            };
            if (read == null)
                return null;
            options = read;
            if (number >= 0)
                rest.Dequeue();
        }
        return options;
    }
}
