using System.Text.Json.Nodes;

namespace Movra.Server;

/// <summary>Brings players together whose wishes fit each other.</summary>
public sealed class Matchmaker(World world)
{
    sealed record Ticket(string Id, Connection Owner, string Query, int Least, int Most, JsonObject Texts, JsonObject Numbers)
    {
        public JsonObject Properties => new(Texts.Concat(Numbers).Select(pair => KeyValuePair.Create(pair.Key, pair.Value?.DeepClone())));
    }

    readonly List<Ticket> tickets = [];

    public string Add(Connection owner, JsonNode wish)
    {
        var ticket = new Ticket(Guid.NewGuid().ToString(), owner, (string?)wish["query"] ?? "*", (int)wish["min_count"]!,
            (int)wish["max_count"]!,
            wish["string_properties"] as JsonObject ?? [], wish["numeric_properties"] as JsonObject ?? []);
        tickets.Add(ticket);
        return ticket.Id;
    }

    public void Remove(string id) => tickets.RemoveAll(ticket => ticket.Id == id);

    public void RemoveAll(Connection owner) => tickets.RemoveAll(ticket => ticket.Owner == owner);

    public void Match()
    {
        foreach (var ticket in tickets.ToList())
        {
            var group = new List<Ticket> { ticket };
            foreach (var other in tickets)
            {
                if (group.Count < ticket.Most
                    && group.All(member => member.Owner != other.Owner && Fits(member, other) && Fits(other, member)))
                    group.Add(other);
            }
            if (group.All(member => group.Count >= member.Least && group.Count <= member.Most))
            {
                tickets.RemoveAll(group.Contains);
                Announce(group);
                return;
            }
        }
    }

    static bool Fits(Ticket one, Ticket other) => Query.Matches(one.Query, other.Properties);

    void Announce(List<Ticket> group)
    {
        var entries = group.Select(
            ticket => (JsonNode)new JsonObject { ["presence"] = ticket.Owner.Presence(), ["properties"] = ticket.Properties });
        var matchId = (string?)world.Module.Hook("registerMatchmakerMatched", null, new JsonArray(entries.ToArray()));
        foreach (var ticket in group)
        {
            World.Send([ticket.Owner], "matchmaker_matched", new JsonObject
            {
                ["ticket"] = ticket.Id, ["match_id"] = matchId, ["self"] = Describe(ticket),
                ["users"] = new JsonArray(group.Select(Describe).ToArray()),
            });
        }
    }

    static JsonNode Describe(Ticket ticket) => new JsonObject
    {
        ["presence"] = ticket.Owner.WirePresence(), ["string_properties"] = ticket.Texts.DeepClone(),
        ["numeric_properties"] = ticket.Numbers.DeepClone(),
    };
}
