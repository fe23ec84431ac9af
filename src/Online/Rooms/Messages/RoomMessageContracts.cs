/*
 * Adds to Json.NET's contracts for lists and dictionaries a callback that runs once a collection
 * has been filled and takes out its null entries. Json.NET keeps the contract it made for a type,
 * so sharing Resolver saves building it again.
 */
using System.Collections;
using Newtonsoft.Json.Serialization;

namespace Movra.Online.Nakama;

/// <summary>Lists and maps lose their empty entries when they are read, so that nobody has to expect any.</summary>
sealed class RoomMessageContracts : DefaultContractResolver
{
    public static readonly RoomMessageContracts Resolver = new();

    protected override JsonArrayContract CreateArrayContract(Type objectType)
    {
        var contract = base.CreateArrayContract(objectType);
        contract.OnDeserializedCallbacks.Add((list, _) =>
        {
            if (list is not IList { IsFixedSize: false } entries)
                return;
            // Goes backwards, so that a removal shifts just the entries already looked at.
            for (var i = entries.Count - 1; i >= 0; i--)
                if (entries[i] == null)
                    entries.RemoveAt(i);
        });
        return contract;
    }

    protected override JsonDictionaryContract CreateDictionaryContract(Type objectType)
    {
        var contract = base.CreateDictionaryContract(objectType);
        contract.OnDeserializedCallbacks.Add((map, _) =>
        {
            var entries = (IDictionary)map;
            // ToList fixes the keys before the first removal, since changing a map while its keys
            // are enumerated can throw.
            foreach (var key in entries.Keys.Cast<object>().Where(key => entries[key] == null).ToList())
                entries.Remove(key);
        });
        return contract;
    }
}
