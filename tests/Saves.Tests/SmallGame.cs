using Movra.Platform;

[assembly: Movra.Saves.ObjectGraph.SavedTypes]

namespace Movra.Tests;

/// <summary>A model with every kind of member that a game's model has.</summary>
public class SmallGame : SmallGameBase
{
    public List<Card> Cards = [];
    public Card? Active;
    public CardAction? EventWon;
    public Card?[][] Board = [];
    public IReadOnlyDictionary<string, int> Prices = new Dictionary<string, int>();
    [NotSaved] public string Cache = "never saved";
    [Saved] readonly Dictionary<string, object?> _data = [];
    [Saved] Card?[] _places = new Card?[3];
    int _unsaved = 7;

    [Saved, FormerName("Night")] public int Round { get; set; } = 1;
    [Saved] public Phase Phase { get; set; } = Phase.Watch;
    [Saved] public Id? Target { get; set; }
    [Saved] public Type? Expected { get; set; }
    [Saved, IfMissing("dry")] public string Weather { get; set; } = "rain";
    [Saved] public IReadOnlyList<int> Dice { get; set; } = [];

    public Dictionary<string, object?> Data => _data;
    public Card?[] Places => _places;
    public int Unsaved => _unsaved;
    public List<string> Heard { get; } = [];

    /// <summary>Everything that can be seen of a game, so that two can be compared.</summary>
    public static SmallGame InPlay()
    {
        var game = new SmallGame
        {
            Name = "Żar \"9\"", Phase = Phase.Camp, Target = new Id(3), Expected = typeof(List<Card>), Dice = [1, 6, 3],
        };
        for (var i = 0; i < 3; i++)
            game.Cards.Add(i == 1 ? new StrongCard(game, i) { Bonus = 2.5f } : new Card(game, i));
        game.Active = game.Cards[1];
        game.Board = [[game.Active], [null, game.Cards[0]]];
        game.Prices = new Dictionary<string, int>(StringComparer.OrdinalIgnoreCase) { ["Wolf"] = 8 };
        game._places[2] = game.Cards[1];
        game.Cards[0].Next = game.Cards[0];
        game._data["players"] = new List<string> { "Ada", "Ben" };
        game._data["phase"] = Phase.Watch;
        game._data["none"] = null;
        game.EventWon += game.Cards[2].OnWon;
        game.EventWon += game.Cards[1].OnWon;
        return game;
    }
}

public abstract class SmallGameBase
{
    [Saved] protected string Name = "";
    [Saved, IfMissing(7)] long _time = -5;

    public string GameName => Name;
    public long Time => _time;
}

public class Card(SmallGame game, int id)
{
    public readonly Id Id = new(id);
    public SmallGame Game = game;
    public Card? Next;
    public int Wins;

    [Saved]
    public void OnWon(Card card) => Wins++;
}

[FormerName("Movra.Tests.MightyCard")]
public sealed class StrongCard(SmallGame game, int id) : Card(game, id)
{
    public float Bonus;
    [Saved] new int Wins = 40;

    public int OwnWins => Wins;
}

public readonly record struct Id([property: Saved] int Index);

public delegate void CardAction(Card card);

public enum Phase : byte { None, Camp, Watch }
