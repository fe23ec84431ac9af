using System.Collections.Concurrent;
using System.Collections.ObjectModel;
using System.Reflection;
using System.Runtime.CompilerServices;
using Movra.Platform;

namespace Movra.Saves.ObjectGraph;

/// <summary>Marks a project whose classes may appear in saved object graphs.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class SavedTypesAttribute : Attribute;

/// <summary>The closed list of types that a stream may name: those of marked projects, simple values, and the collections that hold them.</summary>
public static class SavedTypes
{
    static readonly Type[] Library =
    [
        typeof(object), typeof(string), typeof(bool), typeof(char), typeof(byte), typeof(sbyte), typeof(short), typeof(ushort),
        typeof(int), typeof(uint), typeof(long), typeof(ulong), typeof(float), typeof(double), typeof(decimal), typeof(Guid),
        typeof(Type), typeof(Nullable<>), typeof(List<>), typeof(HashSet<>), typeof(Dictionary<,>), typeof(ReadOnlyCollection<>),
    ];

    // Only names that led to a type are kept: there is no end to the others.
    static readonly ConcurrentDictionary<string, Type> ByName = new();
    static readonly ConcurrentDictionary<Type, string> Names = new();
    static readonly ConcurrentDictionary<Assembly, Dictionary<string, Type>> ByAssembly = new();
    static readonly Dictionary<string, Type> LibraryByName = Library.ToDictionary(MakeName);

    internal static bool Contains(Type type) =>
        type.IsArray ? type.IsSZArray && Contains(type.GetElementType()!) && HeldTypes.All.Contains(type)
        : type.IsConstructedGenericType
            ? Contains(type.GetGenericTypeDefinition()) && type.GetGenericArguments().All(Contains) && HeldTypes.All.Contains(type)
        : Library.Contains(type) || IsModel(type);

    /// <summary>Whether the type is declared, by hand, in a marked project.</summary>
    internal static bool IsModel(Type type) => type.Assembly.IsDefined(typeof(SavedTypesAttribute)) && !type.Name.StartsWith('<');

    /// <summary>A class of a marked project by its name with its namespace.</summary>
    public static Type? FindByFullName(string name) =>
        ModelAssemblies().Select(assembly => TypesOf(assembly).GetValueOrDefault(name)).FirstOrDefault(type => type != null);

    /// <summary>"Namespace.Class, Module", with the arguments of a generic class in double brackets.</summary>
    /// <exception cref="NotSupportedException">No stream may name the type, so nobody could read it again.</exception>
    internal static string NameOf(Type type) => Names.GetOrAdd(type, static type =>
        NodeFormat.For(type) != null || Contains(type) ? MakeName(type) : throw new NotSupportedException($"A {type} can't be saved."));

    static string MakeName(Type type)
    {
        return $"{NameWithArguments(type)}, {type.Assembly.GetName().Name}";

        static string NameWithArguments(Type type) => type.IsArray ? NameWithArguments(type.GetElementType()!) + "[]"
            : type.IsConstructedGenericType
                ? $"{type.GetGenericTypeDefinition().FullName}[{string.Join(",", type.GetGenericArguments().Select(a => $"[{NameOf(a)}]"))}]"
            : type.FullName!;
    }

    internal static Type? Find(string name)
    {
        if (ByName.TryGetValue(name, out var known))
            return known;
        return new TypeNameReader(name).Read() is { } type ? ByName.GetOrAdd(name, type) : null;
    }

    /// <summary>A type as it is declared: without the arguments of a generic one.</summary>
    internal static Type? FindDeclared(string name, string module)
    {
        if (LibraryByName.TryGetValue($"{name}, {module}", out var type))
            return type;
        var assembly = ModelAssemblies().FirstOrDefault(assembly => assembly.GetName().Name == module);
        return assembly == null ? null : TypesOf(assembly).GetValueOrDefault(name);
    }

    internal static IEnumerable<Type> ModelTypes() => ModelAssemblies().SelectMany(assembly => TypesOf(assembly).Values).Distinct();

    internal static IEnumerable<Assembly> ModelAssemblies() => AppDomain.CurrentDomain.GetAssemblies()
        .Where(assembly => !assembly.IsDynamic && assembly.IsDefined(typeof(SavedTypesAttribute)));

    internal static Dictionary<string, Type> TypesOf(Assembly assembly) => ByAssembly.GetOrAdd(assembly, ListTypes);

    static Dictionary<string, Type> ListTypes(Assembly assembly) => assembly.GetTypes()
        .Where(type => !type.IsDefined(typeof(CompilerGeneratedAttribute)) && !(type.IsAbstract && type.IsSealed))
        .SelectMany(type => type.GetCustomAttributes<FormerNameAttribute>().Select(former => former.Name).Prepend(type.FullName!),
            (type, name) => (type, name))
        .ToDictionary(entry => entry.name, entry => entry.type);
}
