/*
 * Plays a series of games with several player processes on one server and reports how many moves,
 * differences and errors there were. Run starts the players once and uses them for all games. For
 * each game Play opens or matches a room, lets Disturb cause one incident, and compares what the
 * remaining players report at the end. Orders go to a player as lines of text, and Say waits for
 * the answer, so the order of the two decides what happens at the same time. A game that gets
 * stuck is counted and its players are restarted, so the next one can go on.
 */
using System.Diagnostics;

namespace Movra.Online.Sample;

/// <summary>
/// Lets players play whole games through a server, each in a program of its own. Sometimes the server brings them together. In most
/// games somebody comes late, leaves, vanishes, falls silent or loses the connection, or all go to bed. All who see the end must have
/// seen the same game.
/// </summary>
/// <param name="startPlayer">Starts a <see cref="SimulatedPlayer"/> that reads its orders from its input.</param>
/// <param name="server">The local one: it can be asked to let time pass and to break connections.</param>
public sealed class OnlineTrial(Func<Process> startPlayer, Uri server, TextWriter log)
{
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    enum Incident { None, ComesLate, GivesUp, Vanishes, FallsSilent, LosesConnection, Sleeps }

    readonly HttpClient _server = new() { BaseAddress = server };
    readonly List<TrialPlayer> _players = [];
    /// <summary>
    /// Milliseconds from the first sighting of a move to each later one, gathered over all games.
    /// </summary>
    readonly List<double> _delays = [];
    int _moves, _desynchronised, _errors;

    public async Task<OnlineTrialReport> Run(int games, int seed)
    {
        // The server may know the players of an earlier trial.
        var trial = Guid.NewGuid().ToString()[..8];
        for (var i = 0; i < SampleGameModel.MostPlayers; i++)
            _players.Add(new TrialPlayer($"Player{i + 1}-{trial}", startPlayer));
        try
        {
            await Task.WhenAll(_players.Select(player => player.Start()));
            // Each game has its own seed, so a single one can be set up again: game 3 of a run
            // with seed 10 is the first game of a run with seed 13.
            for (var game = 0; game < games; game++)
                await Play(seed + game);
        }
        finally
        {
            // Also reached when starting or playing fails, so that no processes are left behind.
            _players.ForEach(player => player.End());
        }
        // Every complaint counts as an error, but equal ones are logged once.
        _errors += _players.Sum(player => player.Complaints.Count);
        foreach (var complaint in _players.SelectMany(player => player.Complaints).Distinct())
            log.WriteLine(complaint);
        _delays.Sort();
        // The middle of the sorted delays. With an even number it is the upper of the two: of
        // four, the third.
        return new(games, _moves, _desynchronised, _errors, _delays.Count == 0 ? 0 : Math.Round(_delays[_delays.Count / 2], 1));
    }

    async Task Play(int seed)
    {
        // The draws below come in a fixed order. Another draw between them would change what a
        // known seed plays.
        var chance = new Random(seed);
        // Two to four players. The seed must not be negative, as the remainders here and below
        // would be too.
        var players = _players.Take(2 + seed % 3).ToList();
        var seats = chance.Next(players.Count, SampleGameModel.MostPlayers + 1);
        // Seven seeds in a row go through all incidents. Seed 9 gives 2 players, GivesUp and, as 9
        // % 5 is 4, a matched room.
        var incident = (Incident)(seed % Enum.GetValues<Incident>().Length);
        var (unlucky, after) = (players[chance.Next(players.Count)], chance.Next(1, 12));
        players.ForEach(player => player.BeginGame());
        try
        {
            // The clock runs in the rooms of matched players, so nobody can sleep there.
            var room = seed % 5 == 4 && incident != Incident.Sleeps ? await Match(players)
                : await Open(players, seats, incident == Incident.Sleeps ? TimeLimit.NoLimit : TimeLimit.FiveMinutes);
            var present = await Disturb(incident, unlucky, after, players, room);
            // The whole answer is compared as text, so any difference in what the players report
            // counts as a different game.
            var ends = await Task.WhenAll(present.Select(player => player.Say("over")));
            if (ends.Distinct().Count() > 1)
            {
                _desynchronised++;
                log.WriteLine($"Game {seed} ({incident}) ended differently:\n  {string.Join("\n  ", ends)}");
            }
            Measure(players);
            // Everybody must be back in the menu before the next game gives its orders.
            foreach (var player in present)
            {
                player.Order("leave");
                await player.Say("in-menu");
            }
        }
        catch (TimeoutException error)
        {
            // Only a timeout is survived here. Any other exception ends the trial, after Run has
            // ended the players.
            _errors++;
            log.WriteLine($"Game {seed} ({incident} of {unlucky.Name}, {players.Count} players, {seats} seats) got stuck: {error.Message}");
            foreach (var player in players)
            {
                log.WriteLine($"--- {player.Name}\n{string.Join('\n', player.Log)}");
                // Nobody knows what state the players are in, so all of them start afresh, after
                // their logs have been written.
                player.Kill();
                await player.Start();
            }
        }
    }

    static async Task<string> Open(List<TrialPlayer> players, int seats, TimeLimit limit)
    {
        // The second number is how many seats these players leave free: 3 players at 5 seats send
        // "open 5 2" and the limit.
        players[0].Order($"open {seats} {seats - players.Count} {limit}");
        var room = await players[0].Say("in");
        foreach (var player in players.Skip(1))
        {
            player.Order($"enter {room}");
            await player.Say("in");
        }
        return room;
    }

    /// <summary>The server brings them together.</summary>
    static async Task<string> Match(List<TrialPlayer> players)
    {
        // All are ordered before anyone is waited for, since the server needs every one of them to
        // fill the room.
        players.ForEach(player => player.Order($"match {players.Count}"));
        return (await Task.WhenAll(players.Select(player => player.Say("in"))))[0];
    }

    /// <returns>Who plays to the end.</returns>
    async Task<List<TrialPlayer>> Disturb(Incident incident, TrialPlayer unlucky, int after, List<TrialPlayer> players, string room)
    {
        if (incident == Incident.None)
            return players;
        // The incident strikes as soon as the first of the players gets that far, without waiting
        // for the rest.
        await Task.WhenAny(players.Select(player => player.MakesMove(after)));
        var others = players.Where(player => player != unlucky).ToList();
        switch (incident)
        {
            case Incident.ComesLate:
                unlucky.Order("leave");
                await unlucky.Say("in-menu");
                unlucky.Order($"enter {room}");
                // Nobody waits for the return here; the wait for the end of the game covers it.
                return players;
            case Incident.GivesUp:
                unlucky.Order("give-up");
                await unlucky.Say("in-menu");
                return others;
            case Incident.Vanishes:
                // Not the player drawn by chance but the first, who has opened the room unless it
                // was matched.
                unlucky = players[0];
                unlucky.Order("vanish");
                await unlucky.Ends();
                await unlucky.Start();
                unlucky.Order($"enter {room}");
                return players;
            case Incident.FallsSilent:
                unlucky.Order("be-silent");
                // Time may pass only when the game has come to rest, so that it is the silent
                // player who is being waited for. That player then gets back to the menu without
                // an order to leave.
                await EverybodyWaits(players);
                await _server.PostAsync("advance/301", null);
                await unlucky.Say("in-menu");
                return others;
            case Incident.Sleeps:
                foreach (var player in players)
                {
                    player.Order("leave");
                    await player.Say("in-menu");
                }
                // Time passes only after the last player has left, so the room is empty meanwhile.
                await _server.PostAsync("advance/601", null);
                players.ForEach(player => player.Order($"enter {room}"));
                return players;
            // Only LosesConnection gets here. The player gets no order to return and is still
            // expected at the end.
            default:
                await _server.PostAsync($"break/{unlucky.Name}", null);
                return players;
        }
    }

    static async Task EverybodyWaits(List<TrialPlayer> players)
    {
        // The first values differ so that at least one wait takes place. With 5 moves made and
        // none following, the pairs are 0 and 5, then 5 and 5, and it ends after two waits.
        for (var (before, now) = (-1, 0); before != now;)
        {
            await Task.Delay(1500);
            (before, now) = (now, players.Sum(player => player.Moves.Count));
        }
    }

    void Measure(List<TrialPlayer> players)
    {
        foreach (var move in players.SelectMany(player => player.Moves.Keys).Distinct())
        {
            var times = players.Where(player => player.Moves.ContainsKey(move)).Select(player => player.Moves[move]).Order().ToList();
            _moves++;
            // The earliest time is the start, and the others are measured from it: a move seen by
            // three players gives two delays, one seen by a single player none.
            _delays.AddRange(times.Skip(1).Select(time => Stopwatch.GetElapsedTime(times[0], time).TotalMilliseconds));
        }
    }
}

/// <param name="MedianMs">From a move to when another player has it.</param>
public sealed record OnlineTrialReport(int Games, int Moves, int Desynchronised, int Errors, double MedianMs);
