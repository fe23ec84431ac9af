/*
 * Covers the ways in which SaveDataHandler_core stores objects, and the list helpers in
 * Extensions. Plain objects go through SerializeToFile or SerializeToString, while classes with
 * toDict, such as Camp below, travel as JSON. Each way is tried as a round trip and then with
 * content that is missing, locked or malformed, where the answer is null or an empty string and
 * not an exception. The list tests check that results are new lists and that a seeded shuffle
 * repeats itself.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

[assembly: Movra.Saves.ObjectGraph.SavedTypes]

namespace Movra.Tests;

public sealed class SavedObjectsTests : IDisposable
{
    readonly PlayerFiles _files = new();

    public void Dispose() => _files.Dispose();

    [Fact]
    public void Objects_travel_as_text_and_as_files()
    {
        var path = SaveDataHandler_core.GetPathForFile("statsCache");
        SaveDataHandler_core.SerializeToFile(new List<NewPlayerData_core> { new("Ada", PlayerType.Human) }, path);
        Assert.Equal("Ada", SaveDataHandler_core.LoadSerializedObject<List<NewPlayerData_core>>(path)![0].PlayerName);
        Assert.Equal("Ada", SaveDataHandler_core.DeserializeFromString<NewPlayerData_core>(
            SaveDataHandler_core.SerializeToString(new NewPlayerData_core("Ada", PlayerType.Human)))!.PlayerName);

        var status = SaveDataHandler_core.SerializeToString(ActionStatus_core.ActionCancelled);
        Assert.Equal(ActionStatus_core.ActionCancelled, SaveDataHandler_core.DeserializeFromString<ActionStatus_core>(status));

        SaveDataHandler_core.SaveStringToFile("no object", path);
        // Saving an empty text leaves the file as it was, so the next line still reads the earlier
        // content.
        SaveDataHandler_core.SaveStringToFile("", path);
        Assert.Equal("no object", SaveDataHandler_core.LoadStringFromFile(path));
        // The exclusive handle makes each read fail; text then comes back empty and an object as
        // null.
        using (new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.None))
        {
            Assert.Equal("", SaveDataHandler_core.LoadStringFromFile(path));
            Assert.Null(SaveDataHandler_core.LoadSerializableObjectFromFile<Camp>(path));
        }
        // The file exists but holds "no object", which is no serialized data.
        Assert.Null(SaveDataHandler_core.LoadSerializedObject<NewPlayerData_core>(path));
        Assert.Null(SaveDataHandler_core.LoadBytesArrayFromFile(path + "2", out var result));
        Assert.Equal(FileOperationResult.FILE_NOT_EXISTS, result);
    }

    [Fact]
    public void Objects_that_describe_themselves_travel_as_json()
    {
        var path = SaveDataHandler_core.GetPathForFile("camp");
        var camp = new Camp { Name = "By the old mill", IsQuiet = true, Fire = 7, Kind = PlayerType.AIEasy, Inner = new() { Name = "in" } };

        SaveDataHandler_core.SaveSerializableObjectToFile(camp, path);
        // Camp defines no equality, so the texts of both are compared; ToString includes each
        // field and, through Inner, the nested camp.
        Assert.Equal(camp.ToString(), SaveDataHandler_core.LoadSerializableObjectFromFile<Camp>(path)!.ToString());

        // The classKey entry decides which class is built, so asking for a Camp yields a Hut. The
        // comma within the name is lost in reading, and the space before a colon does no harm.
        SaveDataHandler_core.SaveStringToFile("{ \"classKey\": \"Movra.Tests.Hut\", \"Name\": \"a, b\", \"Fire\" : 7 }", path);
        var plain = SaveDataHandler_core.LoadSerializableObjectFromFile<Camp>(path)!;
        Assert.IsType<Hut>(plain);
        Assert.Equal(("a b", 7), (plain.Name, plain.Fire));

        Assert.Null(SaveDataHandler_core.LoadObjectFromJSONString<Camp>("""{"Fire":much}"""));

        var sent = SaveDataHandler_core.GetFormattedString(camp, out _);
        Assert.Equal(camp.ToString(), SaveDataHandler_core.GetSerializableObjectFromFormatedString<Camp>(sent)!.ToString());
        Assert.Null(SaveDataHandler_core.GetSerializableObjectFromFormatedString<Camp>("?"));
    }

    [Fact]
    public void Read_only_lists_change_by_copies()
    {
        var list = new List<int> { 1, 2, 3 }.AsReadOnly();
        // Index 3 equals the count and appends; index 5 lies beyond the end and changes nothing.
        // RemoveRangeAt likewise cuts a count of 9 down to what is there.
        Assert.Equal([1, 2, 3, 4], Extensions.Insert(list, 3, 4));
        Assert.Equal([1, 2, 3], Extensions.Insert(list, 5, 4));
        Assert.Equal([1], Extensions.RemoveRangeAt(list, 1, 9));
        Assert.Equal([3, 2, 1], Extensions.Reverse(list));
        Assert.True(Extensions.Remove(list, 2, out var rest));
        Assert.Equal([1, 3], rest);
        Assert.Equal(3, list.Count);
    }

    [Fact]
    public void A_games_own_shuffle_is_the_same_again()
    {
        // Each call starts from a fresh list and a fresh randomizer with the same seed, so equal
        // results come from the seed alone.
        List<int> Shuffled()
        {
            List<int> list = [.. Enumerable.Range(0, 30)];
            list.Shuffle(new Randomizer_core { TimeSeed = 5 });
            return list;
        }
        Assert.Equal(Shuffled(), Shuffled());
        Assert.NotEqual(Enumerable.Range(0, 30), Shuffled());
        Assert.Equal(Enumerable.Range(0, 30), Shuffled().Order());
    }
}

/// <summary>
/// A sample of a class that describes itself: toDict writes the entries, and the constructor that
/// takes a dictionary reads them back. A new field has to be added to both, and to ToString, or the
/// round trip loses it unnoticed.
/// </summary>
public class Camp : IJsonCustomSerializable
{
    public string? Name;
    public bool IsQuiet;
    public int Fire;
    public PlayerType Kind;
    public Camp? Inner;

    public Camp() { }

    public Camp(Dictionary<string, string> entries)
    {
        Name = Extensions.initObject<string>(entries, nameof(Name));
        IsQuiet = Extensions.initObject<bool>(entries, nameof(IsQuiet));
        Fire = Extensions.initObject<int>(entries, nameof(Fire));
        Kind = Extensions.initObject<PlayerType>(entries, nameof(Kind));
        // The keys of the parsed entries still carry their quotation marks, hence the escaped ones
        // here. toDict leaves a missing Inner out, which also ends the nesting.
        Inner = entries.ContainsKey("\"Inner\"") ? Extensions.initObject<Camp>(entries, nameof(Inner)) : null;
    }

    public Dictionary<string, string> toDict()
    {
        var entries = new Dictionary<string, string>();
        Extensions.AddObject(entries, nameof(Name), Name);
        Extensions.AddObject(entries, nameof(IsQuiet), IsQuiet);
        Extensions.AddObject(entries, nameof(Fire), Fire);
        Extensions.AddObject(entries, nameof(Kind), Kind);
        if (Inner != null)
            Extensions.AddObject(entries, nameof(Inner), Inner);
        return entries;
    }

    public override string ToString() => $"{Name} {IsQuiet} {Fire} {Kind} ({Inner})";
}

/// <summary>
/// Has no constructor but the one with entries, so it can be loaded only if the loader uses that
/// one.
/// </summary>
public sealed class Hut(Dictionary<string, string> entries) : Camp(entries);
