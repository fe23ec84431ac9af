/*
 * Covers the room tester from three sides: what it does with the saved state of an earlier run,
 * which rooms it reads from an answer, and how it writes a request.
 */
using Movra.Online.Testing;

namespace Movra.Tests;

public sealed class OlderRoomTesterTests : InterfaceTest
{
    /// <summary>
    /// A room saved as InProgress was being tried when the program ended, so it becomes an error
    /// and gets messages. CantJoin is a result already and stays without messages. Either way one
    /// of the two rooms counts as tested, hence 1/2.
    /// </summary>
    [Theory]
    [InlineData(TestState_core.InProgress, TestState_core.Tested_ERROR, "Ostatnio przetestowano: 1/2")]
    [InlineData(TestState_core.CantJoin, TestState_core.CantJoin, "Ostatnio przetestowano: 1/2")]
    public void A_room_that_took_the_program_with_it_is_not_tried_again(TestState_core before, TestState_core after, string told)
    {
        RoomTesterRoomsData_core.SaveDataToFile(new()
        {
            LastActiveRooms = [new() { RoomID = "a", TestState = before }, new() { RoomID = "b" }],
        });
        RoomTester_core.Build<RoomTester_core>(Screen);
        Frames(2);
        var room = RoomTesterRoomsData_core.LoadSavedDataIfExisting()!.LastActiveRooms[0];
        Assert.Equal((after, after == before), (room.TestState, room.Messages == null));
        Assert.Contains(Screen.GetAllInChildren<Label>(), label => label.Text.Contains(told));
    }

    /// <summary>
    /// One room without "glm" empties the whole result, even though r_1 has its time.
    /// </summary>
    [Theory]
    [InlineData("""{"r_1":{"glm":17}}""", "r_1 17")]
    [InlineData("""{"r_1":{"glm":17},"r_2":{}}""", "")]
    [InlineData("", "")]
    public void Reads_rooms_only_where_each_has_its_time(string answer, string rooms) => Assert.Equal(rooms,
        string.Join(", ", RoomTesterPlayfabHelper_core.GetRoomNamesFromResponse(answer).Select(room => $"{room.RoomID} {room.LastMadeMoveTime}")));

    /// <summary>
    /// The quotes in the id must come out escaped, or they would end the text early; Data goes in
    /// as an object.
    /// </summary>
    [Fact]
    public void Texts_in_requests_stay_texts() => Assert.Equal(
        """{"AppId":"app","AppVersion":"1.0.0","Region":"us","UserId":"me","Nickname":"p","RpcParams":{"id":"a\",\"b","movraSecret":"s","createSG":true,"Data":{"x":1}}}""",
        new RoomTesterPlayfabHelper_core("s").GetJSONParamsForSetSGDValues("app", "me", "a\",\"b", createNew: true, """{ "x": 1 }"""));
}
