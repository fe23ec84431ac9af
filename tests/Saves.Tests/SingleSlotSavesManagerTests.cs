using System.Text;
using Movra.Platform;
using Movra.Saves;
using Movra.Saves.ObjectGraph;

namespace Movra.Tests;

public sealed class SingleSlotSavesManagerTests : IDisposable
{
    readonly string _folder = DataFolder.Path = TemporaryFolders.Create();
    readonly SingleSlotSavesManager _manager = SavingProgram.NewManager();

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_game_is_saved_loaded_and_deleted()
    {
        Assert.Null(_manager.LoadSave<SmallGame>());
        Assert.Equal((SaveProblem.None, false, false), (_manager.LastProblem, _manager.SaveExists(), _manager.DeleteSave()));

        _manager.MakeSave(SmallGame.InPlay());
        _manager.MakeSave<SmallGame>(null!);
        Assert.Equal(3, _manager.LoadSave<SmallGameBase>() is SmallGame game ? game.Cards.Count : 0);
        Assert.Equal(_manager.LoadStringFromSave(), _manager.GetStringForSave(SmallGame.InPlay()));

        Assert.True(_manager.DeleteSave());
        Assert.False(_manager.SaveExists());
    }

    [Theory]
    [InlineData("")]
    [InlineData("no save at all")]
    [InlineData("AAAA")]
    [InlineData("half")]
    public void A_save_that_cant_be_opened_is_set_aside(string content)
    {
        var whole = _manager.GetStringForSave(SmallGame.InPlay());
        content = content == "half" ? whole[..(whole.Length / 8 * 4)] : content;
        foreach (var aside in (string[])["save_0.unreadable1", "save_0.unreadable2"])
        {
            File.WriteAllText(DataFolder.File("save_0"), content);

            Assert.Null(_manager.LoadSave<SmallGame>());
            Assert.Equal((SaveProblem.Damaged, false), (_manager.LastProblem, _manager.SaveExists()));
            Assert.Equal(content, File.ReadAllText(DataFolder.File(aside)));
        }
    }

    [Fact]
    public void A_save_of_another_game_or_version_is_told_apart()
    {
        new DefaultStringSaver().Save(Convert.ToBase64String([2, 47, 0, 0, 0, 0, 0, 1, 0, 0, 0, (byte)'X', 0, 0, 0, 0, 5]), "save_0");

        Assert.Null(_manager.LoadSave<SmallGame>());
        Assert.Equal(SaveProblem.OtherVersion, _manager.LastProblem);
    }

    [Fact]
    public void An_autosave_is_read_only_whole_and_as_what_it_is()
    {
        var (files, serializer) = (new DefaultStringSaver(), new DefaultSerializer());
        new DefaultAutoSaver(files, serializer).MakeAutoSave(SmallGame.InPlay());

        var text = files.Load("SAVE_0");
        Assert.Equal(3, serializer.Deserialize<SmallGameBase>(text) is SmallGame game ? game.Cards.Count : 0);
        Assert.Null(serializer.Deserialize<Card>(text));
        Assert.Null(serializer.Deserialize<SmallGame>(files.Load("another")));

        var damaged = Convert.FromBase64String(text);
        damaged[damaged.AsSpan().IndexOf(Encoding.Unicode.GetBytes("rain"))]++;
        Assert.Throws<ObjectGraphException>(() => serializer.Deserialize<SmallGame>(Convert.ToBase64String(damaged)));
    }
}
