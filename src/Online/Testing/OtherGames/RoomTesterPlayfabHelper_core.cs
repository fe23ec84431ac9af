/*
 * Builds links and JSON bodies for the older server's webhooks, and reads room names, move times
 * and player ids out of its answers. The public request methods only choose the parameters; Write
 * puts them into the common envelope. Answers aren't parsed as JSON but searched as text with the
 * three expressions at the end, so the result depends on how names and numbers are written there.
 * Nothing is sent from here, and the secret from the constructor is the only state.
 */
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Movra.Online.Testing;

/// <summary>What the older server is asked, and what its answers say.</summary>
/// <param name="movraSecret">Stands in every request.</param>
public sealed partial class RoomTesterPlayfabHelper_core(string movraSecret)
{
    public const string DeleteGameFromSavedGamesForPlayfabIdMethodName = "DeleteGameFromUserGamesListForPlayfabId",
        DeleteGameFromServerMethodName = "DeleteGameFromGameServer", GetLastUsersMethodName = "GetLastUsers",
        GetPlayersActiveGamesListMethodName = "GetPlayersActiveGamesList", GetSGDValuesCloudScriptMethodName = "GetSGDValues",
        SetSGDValuesCloudScriptMethodName = "SetSGDValues";

    // Between these two an answer holds its result.
    public const string ResponsePrefixWithoutDataRoot = """{"ResultCode":0,""", ResponsePrefix = ResponsePrefixWithoutDataRoot + "\"Data\":",
        ResponseSuffix = ""","Message":null}""";

    /// <summary>
    /// Derived from the player's id alone: "A1" gives "A1_ActiveGames".
    /// </summary>
    public static string GetGameListSharedGroupDataIDForUser(string playerId) => $"{playerId}_ActiveGames";

    /// <param name="server">The address of the server for this game.</param>
    public static string GetRequestLink(string server, string webhookSecret, string methodName) =>
        $"{server.TrimEnd('/')}/webhook/1/prod/{Uri.EscapeDataString(webhookSecret)}/{Uri.EscapeDataString(methodName)}";

    /// <summary>
    /// The player stands in the body twice, as UserId of the envelope and as PlayfabId among the
    /// parameters.
    /// </summary>
    public string GetJsonParamsForGetLastActiveUsersList(string appId, string playerId) =>
        Write(appId, playerId, ("PlayfabId", playerId), ("movraSecret", movraSecret));

    /// <summary>
    /// Both requests have the same body; only the method name in the link tells them apart.
    /// </summary>
    public string GetJsonParamsForGetPlayersActiveRoomsList(string appId, string playerId) => GetJsonParamsForGetLastActiveUsersList(appId, playerId);

    public string GetJsonParamsForDeleteGameFormSavedGamesList(string appId, string playerId, string gameId) =>
        Write(appId, playerId, ("PlayfabId", playerId), ("movraSecret", movraSecret), ("GameId", gameId));

    /// <summary>
    /// Unlike the request for the saved list, this one has no PlayfabId parameter; the player
    /// stands only in the envelope.
    /// </summary>
    public string GetJsonParamsForDeleteGameFormServer(string appId, string playerId, string gameId) =>
        Write(appId, playerId, ("movraSecret", movraSecret), ("GameId", gameId));

    public string GetJSONParamsForGetSGDValues(string appId, string userId, string sharedGroupDataId) =>
        Write(appId, userId, ("id", sharedGroupDataId), ("movraSecret", movraSecret));

    /// <param name="data">JSON itself.</param>
    public string GetJSONParamsForSetSGDValues(string appId, string userId, string sharedGroupDataId, bool createNew, string data) =>
        Write(appId, userId, ("id", sharedGroupDataId), ("movraSecret", movraSecret), ("createSG", createNew), ("Data", JToken.Parse(data)));

    /// <summary>The rooms that an answer names with the times of their last moves. Where these don't match, there are none.</summary>
    public static List<RoomInfo_core> GetRoomNamesFromResponse(string answer)
    {
        // Quoted text counts as a name once it holds an underscore, wherever it stands in the
        // answer: "ab_1" does, "glm" doesn't.
        var names = RoomName().Matches(answer).Select(match => match.Value.Trim('"')).ToList();
        // From "glm":1700, the part after the colon is "1700,", which is trimmed to 1700. What
        // doesn't parse as a long is dropped, so that the counts below differ and no wrong pairs
        // arise.
        var times = LastMove().Matches(answer).Select(match => match.Value.Split(':')[1].Trim(',', '}'))
            .Select(time => long.TryParse(time, out var value) ? value : (long?)null).OfType<long>().ToList();
        // Names and times are paired only by their order, the first with the first, so unequal
        // counts make the pairing meaningless.
        return names.Count != times.Count ? []
            : [.. names.Zip(times, (name, time) => new RoomInfo_core { RoomID = name, LastMadeMoveTime = time })];
    }

    /// <summary>
    /// From "PlayFabId":"AB12" the part after the colon is taken without its quotes, AB12; a player
    /// named several times comes once.
    /// </summary>
    public static List<string> GetPlayfabIdsFromResponse(string answer) =>
        [.. PlayerId().Matches(answer).Select(match => match.Value.Split(':')[1].Trim('"')).Distinct()];

    /// <summary>
    /// Parameter names must differ within one call, since a JObject refuses a second property of
    /// the same name.
    /// </summary>
    static string Write(string appId, string userId, params (string Name, JToken Value)[] parameters) => new JObject
    {
        ["AppId"] = appId, ["AppVersion"] = "1.0.0", ["Region"] = "us", ["UserId"] = userId, ["Nickname"] = "p",
        ["RpcParams"] = new JObject(parameters.Select(parameter => new JProperty(parameter.Name, parameter.Value))),
    }.ToString(Formatting.None);

    [GeneratedRegex("\"[a-zA-Z0-9_]*_[a-zA-Z0-9_]*\"")] private static partial Regex RoomName();
    [GeneratedRegex("\"glm\":[0-9_]*[,|}]")] private static partial Regex LastMove();
    [GeneratedRegex("\"PlayFabId\":\"[a-zA-Z0-9_]*\"")] private static partial Regex PlayerId();
}
