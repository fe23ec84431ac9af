using System.Security.Cryptography;
using System.Text;
using Movra.Saves.ObjectGraph;

namespace Movra.Tests;

public class ObjectGraphTests
{
    static readonly byte[] Saved = ObjectGraphFormat.Write(SmallGame.InPlay());

    /// <summary>As earlier versions wrote it.</summary>
    static readonly byte[] Unsealed = [.. Saved[..^15], 5];

    [Fact]
    public void A_graph_comes_back_whole_with_its_shared_objects()
    {
        var game = ObjectGraphFormat.Read<SmallGame>(Saved);

        Assert.Equal("Żar \"9\"", game.GameName);
        Assert.Equal(-5, game.Time);
        Assert.Equal((1, Phase.Camp, new Id(3)), (game.Round, game.Phase, game.Target!.Value));
        Assert.Equal(typeof(List<Card>), game.Expected);
        Assert.Equal([1, 6, 3], game.Dice);
        Assert.Equal([0, 1, 2], game.Cards.Select(card => card.Id.Index));
        Assert.All(game.Cards, card => Assert.Same(game, card.Game));
        Assert.Same(game.Cards[0], game.Cards[0].Next);
        Assert.Same(game.Cards[1], game.Active);
        Assert.Same(game.Cards[1], game.Places[2]);
        Assert.Equal((2.5f, 40), (((StrongCard)game.Active!).Bonus, ((StrongCard)game.Active).OwnWins));
        Assert.Equal(["Ada", "Ben"], (List<string>)game.Data["players"]!);
        Assert.Equal(Phase.Watch, game.Data["phase"]);
        Assert.Null(game.Data["none"]);
        Assert.Equal((null, 0), (game.Cache, game.Unsaved));
        Assert.Same(game.Cards[0], game.Board[1][1]);
        Assert.Equal(8, game.Prices["wolf"]);
    }

    [Fact]
    public void The_stream_has_the_documented_form()
    {
        var pair = new Pair { Number = 258, Kind = Phase.Camp };
        pair.Self = pair;

        Assert.Equal(
            [
                2, 47, .. Int(0), .. Text("Movra.Tests.Pair, Saves.Tests"), .. Int(0),
                23, .. Text("Number"), .. Int(258),
                29, .. Text("Kind"), 1, 0, 0, 0, 0, 0, 0, 0,
                9, .. Text("Self"), .. Int(0),
                45, .. Text("Label"),
                24, .. Int(1),
                30,
            ],
            ObjectGraphFormat.Write(pair)[..^9]);
    }

    [Fact]
    public void Saving_twice_gives_the_same_bytes() =>
        Assert.Equal(Saved, ObjectGraphFormat.Write(ObjectGraphFormat.Read<SmallGame>(Saved)));

    [Fact]
    public void An_event_keeps_the_models_own_subscribers_and_no_others()
    {
        var game = SmallGame.InPlay();
        game.EventWon += card => Assert.Fail("A listener from outside came back.");

        game = ObjectGraphFormat.Read<SmallGame>(ObjectGraphFormat.Write(game));
        game.EventWon!(game.Cards[0]);

        Assert.Equal([0, 1, 1], game.Cards.Select(card => card.Wins));
    }

    [Fact]
    public void What_earlier_versions_called_otherwise_or_lacked_is_found()
    {
        var game = ObjectGraphFormat.Read<SmallGame>(
            Renamed(("Round", "Night"), ("Weather", "Unknown"), ("_time", "_date"), ("StrongCard, ", "MightyCard, ")));

        Assert.Equal((1, "dry", 7), (game.Round, game.Weather, game.Time));
        Assert.IsType<StrongCard>(game.Active);
    }

    /// <summary>A long game holds thousands of things that a later version no longer has.</summary>
    [Fact]
    public void Whatever_nobody_knows_any_more_is_left_out_however_much_it_is()
    {
        var stream = new List<byte>([2, 47, .. Int(0), .. Text("Movra.Tests.Pair, Saves.Tests"), .. Int(0)]);
        for (var id = 1; id <= 1000; id++)
            stream.AddRange([1, .. Text("Other"), 48, .. Int(0), .. Int(id), 5]);
        stream.AddRange([23, .. Text("Number"), .. Int(258), 29, .. Text("Kind"), .. new byte[8], 45, .. Text("Self"), 45, .. Text("Label"), 5]);
        Assert.Equal(258, ObjectGraphFormat.Read<Pair>([.. stream]).Number);
    }

    [Theory]
    [InlineData("Round", "Pound", true)] // a number
    [InlineData("Dice", "Mice", true)]
    [InlineData("Cards", "Carts", true)] // objects that others refer to
    [InlineData("StrongCard, ", "StrangCard, ", true)]
    [InlineData("OnWon", "OnWin", false)]
    public void What_would_leave_half_a_game_is_refused(string name, string other, bool isOtherVersion)
    {
        var refusal = Assert.Throws<ObjectGraphException>(() => ObjectGraphFormat.Read<SmallGame>(Renamed((name, other))));
        Assert.Equal(isOtherVersion, refusal.IsOtherVersion);
    }

    [Fact]
    public void A_stream_of_a_later_version_is_refused()
    {
        byte[] content = [.. Saved[..^14], .. Int(2)];
        var refusal = Assert.Throws<ObjectGraphException>(
            () => ObjectGraphFormat.Read<SmallGame>([.. content, 30, .. SHA256.HashData(content)[..8], 5]));
        Assert.True(refusal.IsOtherVersion);
    }

    [Theory]
    [InlineData("System.Diagnostics.Process, System.Diagnostics.Process")]
    [InlineData("System.IO.FileInfo, System.Private.CoreLib")]
    [InlineData("System.Collections.Generic.List`1[[System.IO.FileInfo, System.Private.CoreLib]], System.Private.CoreLib")]
    [InlineData("System.Collections.Generic.List`1[[System.Type, System.Private.CoreLib]], System.Private.CoreLib")]
    [InlineData("Movra.Tests.ObjectGraphTests+NoSuchClass, Saves.Tests")]
    [InlineData("System.Collections.Generic.List`1[[")]
    [InlineData("")]
    public void A_stream_creates_no_foreign_type(string type) => Assert.Throws<ObjectGraphException>(
        () => ObjectGraphFormat.Read<object>([2, 47, .. Int(0), .. Text(type), .. Int(0), 5]));

    [Fact]
    public void A_stream_cut_off_anywhere_is_refused()
    {
        for (var length = 0; length < Saved.Length; length++)
            Assert.Throws<ObjectGraphException>(() => ObjectGraphFormat.Read<SmallGame>(Saved[..length]));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Damaged_streams_never_crash_and_are_refused_if_sealed(bool isSealed)
    {
        var random = new Random(7);
        var whole = isSealed ? Saved : Unsealed;
        for (var i = 0; i < 20_000; i++)
        {
            var damaged = Damage.Apply(whole, random);
            try
            {
                ObjectGraphFormat.Read<SmallGame>(damaged);
                Assert.True(!isSealed || damaged.AsSpan().SequenceEqual(whole));
            }
            catch (ObjectGraphException)
            {
            }
        }
    }

    /// <summary>Whoever makes a game learns it with the first save, not when a player wants to go on.</summary>
    [Fact]
    public void What_could_not_be_read_again_is_not_written() => Assert.All<object>(
        [new Holder<DateTime>(), new Holder<(int, int)?>(), new Holder<Queue<int>>(new([1])), new Holder<object>(DayOfWeek.Friday),
            new Holder<Card?[,]>(new Card?[2, 2]), new Holder<Deck>([1]), new Holder<HashSet<string>>(new(StringComparer.OrdinalIgnoreCase)), new Bell()],
        model => Assert.Throws<NotSupportedException>(() => ObjectGraphFormat.Write(model)));

    [Fact]
    public void Keys_are_found_that_lead_back_to_their_own_table()
    {
        var (first, second) = (new Guest(1), new Guest(2));
        first.Table = second.Table = new() { [first] = "bread", [second] = "fish" };
        first = ObjectGraphFormat.Read<Guest>(ObjectGraphFormat.Write(first));
        Assert.Equal(("bread", "fish"), (first.Table![first], first.Table[new(2)]));
    }

    [Fact]
    public void A_value_comes_back_from_behind_its_interface()
    {
        var saved = ObjectGraphFormat.Write(new Holder<IBox[]>([new Box { Inside = "ring" }]));
        Assert.Equal("ring", ((Box)ObjectGraphFormat.Read<Holder<IBox[]>>(saved).Value![0]).Inside);
    }

    [Fact]
    public void Deep_nesting_is_refused_in_both_directions()
    {
        object? box = null;
        for (var i = 0; i < 100_000; i++)
            box = new Box { Inside = box };
        Assert.Throws<NotSupportedException>(() => ObjectGraphFormat.Write(new Holder<object>(box)));

        var first = new Pair();
        for (var (i, last) = (0, first); i < 100_000; i++)
            last = last.Self = new Pair();
        Assert.Throws<NotSupportedException>(() => ObjectGraphFormat.Write(first));

        byte[] level = [2, 47, .. Int(0), .. Text("Movra.Tests.Pair, Saves.Tests"), .. Int(0)];
        var stream = new List<byte>(level);
        for (var id = 1; id < 100_000; id++)
            stream.AddRange([1, .. Text("Self"), 48, .. Int(0), .. Int(id)]);
        Assert.Throws<ObjectGraphException>(() => ObjectGraphFormat.Read<Pair>([.. stream]));
    }

    static byte[] Renamed(params (string Name, string Other)[] names) => Encoding.Latin1.GetBytes(
        names.Aggregate(Encoding.Latin1.GetString(Unsealed), (text, pair) => text.Replace(Latin1(pair.Name), Latin1(pair.Other))));

    /// <summary>As a name or a part of one stands in a stream, seen as text of single bytes.</summary>
    static string Latin1(string text) => Encoding.Latin1.GetString(Encoding.Unicode.GetBytes(text));

    static byte[] Int(int value) => BitConverter.GetBytes(value);

    static byte[] Text(string text) => [1, .. Int(text.Length), .. Encoding.Unicode.GetBytes(text)];
}

public class Pair
{
    public int Number;
    public Phase Kind;
    public Pair? Self;
    public string? Label;
}

public class Holder<T>(T? value = default)
{
    public T? Value = value;
}

public interface IBox;

public struct Box : IBox
{
    public object? Inside;
}

public class Deck : List<int>;

public class Bell
{
    public Action Rung = delegate { };
}

public class Guest(int seat)
{
    public Dictionary<Guest, string>? Table;
    public int Seat = seat;

    public override bool Equals(object? other) => other is Guest guest && guest.Seat == Seat;
    public override int GetHashCode() => Seat;
}
