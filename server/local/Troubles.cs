using System.Globalization;

namespace Movra.Server;

/// <summary>What the real server and the way to it do at times, and what this one does only when it is told to.</summary>
public sealed record Troubles
{
    public const string Help = """
          --late MS        answers take up to so long, each for itself, so they also come in another order
          --twice          every answer comes twice
          --errors N       N of 100 calls fail with 503, half of them after they were carried out
          --drops N        N of 1000 messages break the sender's connection
          --ticks          rooms read their messages ten times a second instead of at once
          --token SECONDS  how long a sign-in lasts (3600)
          --parts LENGTH   how much of a game's save fits into one message
          --seed N         for everything above that is left to chance (1)
        """;

    public int Late { get; init; }
    public bool Twice { get; init; }
    public int Errors { get; init; }
    public int Drops { get; init; }
    public bool Ticks { get; init; }
    public int Token { get; init; } = 3600;
    public int Parts { get; init; }
    public int Seed { get; init; } = 1;

    /// <returns>Null for arguments that make no sense.</returns>
    public static Troubles? Read(IEnumerable<string> arguments)
    {
        var troubles = new Troubles();
        var rest = new Queue<string>(arguments);
        while (rest.TryDequeue(out var name))
        {
            var number = rest.TryPeek(out var next) && int.TryParse(next, CultureInfo.InvariantCulture, out var value) ? value : -1;
            Troubles? read = (name, number) switch
            {
                ("--twice", _) => troubles with { Twice = true },
                ("--ticks", _) => troubles with { Ticks = true },
                (_, < 0) => null,
                ("--late", _) => troubles with { Late = number },
                ("--errors", _) => troubles with { Errors = number },
                ("--drops", _) => troubles with { Drops = number },
                ("--token", _) => troubles with { Token = number },
                ("--parts", _) => troubles with { Parts = number },
                ("--seed", _) => troubles with { Seed = number },
                _ => null,
            };
            if (read == null)
                return null;
            troubles = read;
            if (number >= 0)
                rest.Dequeue();
        }
        return troubles;
    }
}
