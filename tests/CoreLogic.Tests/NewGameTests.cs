/*
 * Pins down how the data of a new or saved game is copied, read and handed to a model.
 * NewGameData_core holds the players and named entries, and a StepModel built from it takes over
 * its name, network mode and version. The current game is static state, so the test that sets it
 * also clears it.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public class NewGameTests
{
    [Fact]
    public void A_copy_has_its_own_players()
    {
        var data = new NewGameData_core { PlayersData = [new("Alice", PlayerType.Human), new("Bob", PlayerType.AIHard)] };
        var copy = data.GetCopy();
        copy.PlayersData![0].PlayerName = "Carol";
        Assert.Equal("Alice", data.PlayersData[0].PlayerName);
        Assert.Equal(1, copy.GetPlayerTypeCount(PlayerType.AIHard));
        // Without a tutorial the key is left out altogether, not stored with null.
        Assert.False(copy.GetData().ContainsKey("tutorialData"));
    }

    [Fact]
    public void A_game_takes_its_identity_from_the_data()
    {
        var data = new NewGameData_core { GameName = "A, [new] {game}: one" };
        var model = new StepModel(data);
        // The comma, brackets, braces and colon are dropped from the name, and its spaces stay.
        Assert.Equal(("A new game one", GameNetworkMode.Local, "0.1.0"), (model.GameName, model.GameNetworkMode, model.GameAppVersion));
    }

    [Fact]
    public void A_missing_entry_is_a_default_one_of_another_type_an_error()
    {
        var data = new NewGameData_core();
        Assert.Equal(0, data.get<int>("rounds"));
        // set takes a value of another type; only the typed get fails.
        data.set("rounds", "nine");
        Assert.Throws<InvalidCastException>(() => data.get<int>("rounds"));
    }

    [Fact]
    public void There_is_one_current_game()
    {
        GameModelBase_core first = new StepModel(), second = new StepModel();
        first.SetThisInstanceAsCurrent();
        second.SetThisInstanceAsCurrent();
        Assert.Same(second, GameModelBase_core.Instance);
        GameModelBase_core.CleanInstance();
        Assert.Null(GameModelBase_core.Instance);
    }

    [Fact]
    public void A_stored_game_without_players_copies_to_one_without()
    {
        // The null player is not skipped: its copy has no name and the type Invalid, so the
        // positions of the others hold.
        var saved = new SavedGameData_core("file", 1, 2, "name", null) { PlayersData = [null!, new("Alice", PlayerType.Human)] };
        var copy = saved.GetCopy();
        Assert.Equal(
            [(null, PlayerType.Invalid), ("Alice", PlayerType.Human)],
            copy.PlayersData!.Select(player => (player.PlayerName, player.PlayerType)));
        Assert.Equal((false, 1L, 2L), (copy.IsEmpty, copy.LastOpenedDate, copy.LastSavedDate));
    }

    /// <summary>
    /// 96 is 64 + 32, so its highest bit is number 6; zero has no bit and gives uint.MaxValue.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(96, 6)]
    [InlineData(0, uint.MaxValue)]
    public void The_highest_bit_has_an_index(uint value, uint index) => Assert.Equal(index, LogicConsts_core.FloorLog2(value));
}
