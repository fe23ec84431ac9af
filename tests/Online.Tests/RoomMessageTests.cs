/*
 * Pins down the JSON exchanged with the server about a room: the form in which requests are
 * written, and what the converter makes of answers, broken and forged ones among them. Write uses
 * the settings that ServerConsts gives for room messages, and DeserializeRoomMessage goes the
 * other way, with null for a text it can't accept. Hat is registered as a class of the game before
 * a test runs, while Coat stays unknown.
 */
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Online.Nakama.Messages;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Movra.Tests;

public sealed class RoomMessageTests
{
    public class Hat : ActorCustomData_Core
    {
        public string? Colour;
    }

    /// <summary>A class of the game that nobody registered.</summary>
    public class Coat : ActorCustomData_Core;

    readonly JsonConverter_core converter = new();

    /// <summary>
    /// xUnit creates this class anew for each test, so Register has to bear being called repeatedly
    /// for the same type.
    /// </summary>
    public RoomMessageTests() => RoomMessageTypes.Register<Hat>();

    static string Write(object record) => JsonConvert.SerializeObject(record, ServerConsts.GetJsonSerializerSettingsForRoomOpMessages());

    [Fact]
    public void Requests_have_the_form_that_the_server_reads()
    {
        Assert.Equal("""{"userId":"u1"}""", Write(new SendInvitationOpData { userId = "u1" }));
        Assert.Equal("""{"save":"s","actorsInGameId":{"3":0,"5":1}}""",
            Write(new StartGameOpData { save = "s", actorsInGameId = new() { [3] = 0, [5] = 1 } }));
        // Fields without a value are written as null, not left out, and an enum as its number:
        // AIHard as 8.
        Assert.Equal("""{"actorId":2,"actorName":null,"playerType":8,"actorCustomData":null}""",
            Write(new UpdateAIActorOpData { actorId = 2, playerType = PlayerType.AIHard }));
        Assert.Equal(3014, ServerConsts.GetLongForRoomOpCode(RoomOpCode.VOTE_ON_DECISION));
    }

    [Fact]
    public void Data_of_the_game_keeps_its_class_wherever_the_server_puts_its_name()
    {
        var written = JObject.Parse(Write(new JoinGameOpData { actorName = "Ann", actorCustomData = new Hat { Colour = "red" } }));
        var hat = (JObject)written["actorCustomData"]!;
        Assert.Equal("$type", hat.Properties().First().Name);

        // Json.NET by default heeds $type just where it comes first in an object. Reversing the
        // properties puts it last.
        var sorted = new JObject(hat.Properties().Reverse());
        var answer = converter.DeserializeRoomMessage<UpdateActorPropertiesOpData>(new JObject { ["actorCustomData"] = sorted }.ToString());
        Assert.Equal("red", Assert.IsType<Hat>(answer?.actorCustomData).Colour);
    }

    [Fact]
    public void A_text_stays_as_it_is_also_when_it_looks_like_a_date()
    {
        // Json.NET by default turns a text of this form into a date while parsing, and could then
        // write it back differently.
        var written = Write(new UpdateActorPropertiesOpData { actorCustomData = new Hat { Colour = "2026-12-27T20:00:00" } });
        var answer = converter.DeserializeRoomMessage<UpdateActorPropertiesOpData>(written);
        Assert.Equal("2026-12-27T20:00:00", (answer?.actorCustomData as Hat)?.Colour);
    }

    /// <summary>
    /// Covers empty, null, wrongly shaped, cut off and wrongly typed texts, then classes that
    /// weren't registered, be they from the platform, the game or this program's own messages. The
    /// result is null, without an exception.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("{\"actorId\":")]
    [InlineData("{\"actorId\":\"many\"}")]
    [InlineData("{\"actorCustomData\":{\"$type\":\"System.IO.FileInfo, System.Private.CoreLib\",\"fileName\":\"x\"}}")]
    [InlineData("{\"actorCustomData\":{\"$type\":\"Movra.Tests.RoomMessageTests+Coat, Online.Tests\"}}")]
    [InlineData("{\"actorCustomData\":{\"$type\":\"Movra.Online.Nakama.Messages.RoomState, MovraOnline\"}}")]
    public void Nothing_that_others_send_does_harm(string text) =>
        Assert.Null(converter.DeserializeRoomMessage<UpdateActorPropertiesOpData>(text));

    /// <summary>
    /// Here the bad part lies deeper in the message. Just that part is given up, while the name
    /// beside it and the room around it are kept.
    /// </summary>
    [Theory]
    [InlineData("""{"$type":"System.IO.FileInfo, x"}""")]
    [InlineData("""{"$type":"Movra.Tests.RoomMessageTests+Hat, Online.Tests","Colour":{"is":"no text"}}""")]
    public void Forged_data_of_one_player_hides_neither_the_room_nor_their_seat(string data)
    {
        var eve = $$"""{"actorCustomData":{{data}},"actorName":"Eve"}""";
        var state = converter.DeserializeRoomMessage<GetRoomStateOpData_Response>(
            $$$"""{"state":{"actorsData":{"actors":{"2":{{{eve}}}}},"roomOwner":"u1"}}""")!.state!;
        Assert.Equal(("Eve", "u1"), (state.actorsData.actors[2].actorName, state.roomOwner));
        // The cast allows for both rows: data that is no Hat at all, and a Hat whose Colour
        // couldn't be read.
        Assert.Null((state.actorsData.actors[2].actorCustomData as Hat)?.Colour);
        Assert.Equal("Eve", converter.DeserializeRoomMessage<JoinGameOpData_Response>($$$"""{"actorData":{{{eve}}}}""")!.actorData!.actorName);
    }

    [Fact]
    public void What_a_room_leaves_out_is_empty()
    {
        var state = converter.DeserializeRoomMessage<GetRoomStateOpData_Response>(
            """{"state":{"label":null,"presences":null,"actorsData":{"actors":{"1":null,"2":{"actorId":2}}},"later":1}}""")!.state!;
        // The actor given as null is dropped, and the unknown field "later" is passed over.
        Assert.Equal([2], state.actorsData.actors.Keys);
        Assert.Empty(state.presences);
        Assert.Empty(state.decisions.decisions);
        Assert.Equal(RoomLobbyState.Invalid, state.label.lobbyState);
    }
}
