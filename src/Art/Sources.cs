using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Movra.Art;

/// <summary>
/// The program's own source text, which it carries along to tell what changed since a file was made. A source uses
/// another when it mentions one of the types or extension methods declared there. Sounds and pictures share no code, only words.
/// </summary>
static partial class Sources
{
    static readonly Dictionary<string, string> Texts = ReadTexts();
    static readonly ILookup<string, string> Declarations = Texts
        .SelectMany(source => Declaration().Matches(source.Value).Select(match =>
            (Name: match.Groups["type"].Success ? match.Groups["type"].Value : $".{match.Groups["extension"].Value}(", File: source.Key)))
        .ToLookup(declaration => declaration.Name, declaration => declaration.File);
    static readonly ConcurrentDictionary<string, string> Keys = [];

    /// <summary>A short text that changes when the code of a type changes, or any code that it uses.</summary>
    public static string KeyOf(Type type) => Keys.GetOrAdd(type.Name, name =>
    {
        var used = new SortedSet<string>(StringComparer.Ordinal);
        var isSound = Declarations[name].Any(IsSound);
        Follow(name);
        var text = string.Join('\n', used.Select(file => Texts[file]));
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..16];

        void Follow(string word)
        {
            foreach (var file in Declarations[word].Where(file => IsSound(file) == isSound).Where(used.Add))
                foreach (Match mention in Word().Matches(Texts[file]))
                    Follow(mention.Value);
        }
    });

    static bool IsSound(string file) => file.StartsWith("Sound");

    static Dictionary<string, string> ReadTexts()
    {
        var program = Assembly.GetExecutingAssembly();
        return program.GetManifestResourceNames().Where(name => name.EndsWith(".cs")).ToDictionary(name => name, name =>
        {
            using var reader = new StreamReader(program.GetManifestResourceStream(name)!);
            return Comment().Replace(reader.ReadToEnd(), "");
        });
    }

    [GeneratedRegex(@"\b(?:class|record|struct|enum|interface)\s+(?:struct\s+|class\s+)?(?<type>[A-Z]\w*)"
        + @"|\b(?<extension>[A-Z]\w*)(?:<[^(]*>)?\(this ")]
    private static partial Regex Declaration();

    /// <summary>A type, or ".Method(".</summary>
    [GeneratedRegex(@"\.[A-Z]\w*\(|\b[A-Z]\w*")]
    private static partial Regex Word();

    [GeneratedRegex(@"^\s*//.*$", RegexOptions.Multiline)]
    private static partial Regex Comment();
}
