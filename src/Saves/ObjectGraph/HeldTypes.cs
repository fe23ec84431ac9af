using System.Collections.Concurrent;
using System.Reflection;

namespace Movra.Saves.ObjectGraph;

/// <summary>
/// The arrays and generic types that a stream may name: what models hold and what the program saves by itself. A type that is made stays
/// in the program for good, and there would be no end to those that others could name.
/// </summary>
static class HeldTypes
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Type[] Collections = [typeof(List<>), typeof(HashSet<>), typeof(Dictionary<,>)];

    static readonly ConcurrentDictionary<Assembly, HashSet<Type>> ByAssembly = new();
    static readonly ConcurrentDictionary<Type, HashSet<Type>> Roots = new();

    public static IEnumerable<Type> All => Roots.Values.Concat(SavedTypes.ModelAssemblies().Select(HeldBy)).SelectMany(types => types);

    public static Type? FindArray(Type element) => All.FirstOrDefault(type => type.IsSZArray && type.GetElementType() == element);

    public static Type? FindGeneric(Type definition, IEnumerable<Type> arguments) => All.FirstOrDefault(type =>
        type.IsGenericType && type.GetGenericTypeDefinition() == definition && type.GetGenericArguments().SequenceEqual(arguments));

    /// <summary>For what the program itself, and no stream, wants to save or read.</summary>
    public static void AddRoot(Type type)
    {
        if (type.IsArray || type.IsGenericType)
            Roots.GetOrAdd(type, type => Collect([type]));
    }

    static HashSet<Type> HeldBy(Assembly assembly) => ByAssembly.GetOrAdd(assembly, assembly => Collect(SavedTypes.TypesOf(assembly).Values));

    static Type? UsualCollection(Type face) => Collections
        .Where(collection => collection.GetGenericArguments().Length == face.GetGenericArguments().Length)
        .Select(collection => collection.MakeGenericType(face.GetGenericArguments()))
        .FirstOrDefault(face.IsAssignableFrom);

    static HashSet<Type> Collect(IEnumerable<Type> types)
    {
        var held = new HashSet<Type>();
        foreach (var type in types)
            if (type.IsArray || type.IsConstructedGenericType)
                Add(type);
            else
                AddMembers(type);
        return held;

        void Add(Type type)
        {
            if (type.IsArray)
            {
                if (held.Add(type))
                    Add(type.GetElementType()!);
                return;
            }
            if (!type.IsConstructedGenericType || type.ContainsGenericParameters || !held.Add(type))
                return;
            Array.ForEach(type.GetGenericArguments(), Add);
            if (SavedTypes.IsModel(type))
                AddMembers(type);
            else if (type.IsInterface && UsualCollection(type) is { } collection)
                Add(collection); // whatever stands there is saved as one
        }

        void AddMembers(Type type)
        {
            // A saved event is written with its subscribers and their parameters.
            if (type.IsSubclassOf(typeof(Delegate)))
            {
                Add(type.MakeArrayType());
                Add(typeof(Type[]));
                Array.ForEach(type.GetMethod("Invoke")!.GetParameters(), parameter => Add(parameter.ParameterType));
                return;
            }
            for (var declaring = type; declaring != null && SavedTypes.IsModel(declaring); declaring = declaring.BaseType)
            {
                Array.ForEach(declaring.GetFields(Declared), field => Add(field.FieldType));
                Array.ForEach(declaring.GetProperties(Declared), property => Add(property.PropertyType));
            }
        }
    }
}
