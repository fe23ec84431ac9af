namespace Movra.Server;

public sealed record StoredObject(string Collection, string Key, string Owner, string Value, string Version, int Readers,
    DateTimeOffset Created, DateTimeOffset Updated);

/// <summary>The module's documents, by collection, key and owner.</summary>
public sealed class Storage
{
    public const string SystemUser = "00000000-0000-0000-0000-000000000000";

    readonly SortedDictionary<(string Collection, string Owner, string Key), StoredObject> objects = [];

    public StoredObject? Read(string collection, string key, string? owner) =>
        objects.GetValueOrDefault((collection, OrSystem(owner), key));

    /// <param name="owner">Without one, those of everybody.</param>
    public IEnumerable<StoredObject> List(string collection, string? owner) =>
        objects.Values.Where(entry => entry.Collection == collection && (owner is null || entry.Owner == owner));

    /// <param name="expectedVersion">"*" stands for none.</param>
    public void Write(string collection, string key, string? owner, string value, string? expectedVersion, int readers)
    {
        var former = Read(collection, key, owner);
        if (expectedVersion is not null && (former?.Version ?? "*") != expectedVersion)
            throw new InvalidOperationException("Storage write rejected - version check failed.");
        var now = DateTimeOffset.UtcNow;
        objects[(collection, OrSystem(owner), key)] =
            new StoredObject(collection, key, OrSystem(owner), value, Guid.NewGuid().ToString("N"), readers, former?.Created ?? now, now);
    }

    public void Delete(string collection, string key, string? owner) => objects.Remove((collection, OrSystem(owner), key));

    static string OrSystem(string? owner) => string.IsNullOrEmpty(owner) ? SystemUser : owner;
}
