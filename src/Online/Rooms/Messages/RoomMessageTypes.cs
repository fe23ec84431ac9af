/*
 * Decides which classes a type name in JSON may stand for. The constructor fills known with the
 * types in RoomState's namespace and those of their public fields, Register adds a game's custom
 * data, and BindToType throws for any other name. Both sides of the lookup pass through
 * WithoutAssemblies, so stored and received names have the same form.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.RegularExpressions;
using Movra.Online.Nakama.Messages;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Movra.Online.Nakama;

/// <summary>The only classes that others may have this program create: the messages, and the custom data of the game.</summary>
public sealed partial class RoomMessageTypes : DefaultSerializationBinder
{
    /// <summary>
    /// Created before customDataBases is set, as static fields are set in the order they are
    /// written; the constructor must not use that array.
    /// </summary>
    public static readonly RoomMessageTypes Binder = new();

    static readonly Type[] customDataBases =
    [
        typeof(ActorCustomData_Core), typeof(RoomPublicCustomData_Core), typeof(RoomCustomData_Core),
        typeof(DecisionInRoomDefinitionCustomData_core), typeof(PlayerDecisionCustomData_core), typeof(EndDecisionCustomData_core),
    ];

    readonly ConcurrentDictionary<string, Type> known = [];

    RoomMessageTypes()
    {
        foreach (var message in typeof(RoomState).Assembly.GetTypes().Where(type => type.Namespace == typeof(RoomState).Namespace))
        {
            Add(message);
            // Goes one level deep: a Dictionary<string, UserPresence> adds itself, string and
            // UserPresence.
            foreach (var field in message.GetFields(BindingFlags.Public | BindingFlags.Instance))
                Array.ForEach([field.FieldType, .. field.FieldType.GetGenericArguments()], Add);
        }
    }

    /// <summary>A game names its own custom data once, before it enters a room.</summary>
    public static void Register<T>() where T : class
    {
        if (!customDataBases.Any(type => type.IsAssignableFrom(typeof(T))))
            throw new ArgumentException($"{typeof(T)} is no custom data");
        Binder.Add(typeof(T));
    }

    public override Type BindToType(string? assemblyName, string typeName) =>
        known.GetValueOrDefault(WithoutAssemblies(typeName)) ?? throw new JsonSerializationException($"No message may hold a {typeName}");

    void Add(Type type) => known[WithoutAssemblies(type.FullName!)] = type;

    /// <summary>
    /// List`1[[Some.Class, Some.Assembly]] becomes List`1[[Some.Class]], so the assembly named
    /// beside an argument doesn't matter.
    /// </summary>
    static string WithoutAssemblies(string typeName) => AssemblyOfArgument().Replace(typeName, "");

    /// <summary>As in List`1[[Some.Class, Some.Assembly]].</summary>
    [GeneratedRegex(@", [^\[\]]+(?=\])")]
    private static partial Regex AssemblyOfArgument();
}
