using System.Collections.Immutable;
using System.Text;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Text;
using LanguageNames = Movra.Logic.LanguageNames;

namespace Movra.Texts;

/// <summary>Fills the classes Texts and ScriptLocalization with a class for each category and a member for each term.</summary>
[Generator]
public sealed class TermAccessors : IIncrementalGenerator
{
    const string KeyPrefix = "LKey_", OfferedLanguages = "SupportedLanguages.txt";

    static readonly DiagnosticDescriptor FaultyText = new(
        "TEXT001", "A text can't be shown", "{0}", "Texts", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var files = context.AdditionalTextsProvider.Where(file => file.Path.EndsWith(".csv"))
            .Select((file, cancellation) => new TextFile(file.Path, file.GetText(cancellation)?.ToString() ?? "")).Collect();
        Fill("Movra.Runtime", "Texts", TextMembers);
        Fill("Movra.Game", "ScriptLocalization", StringMembers);
        context.RegisterSourceOutput(files.Combine(context.AdditionalTextsProvider.Collect()),
            (output, source) => Check(output, source.Left, MadeFiles.Among(source.Right), OfferedAmong(source.Right)));

        void Fill(string space, string name, Func<TextFile, IEnumerable<string>> members)
        {
            var isWanted = context.CompilationProvider
                .Select((compilation, _) => compilation.Assembly.GetTypeByMetadataName($"{space}.{name}") != null);
            context.RegisterSourceOutput(files.Combine(isWanted), (output, source) =>
            {
                if (source.Right)
                    output.AddSource($"{name}.g.cs", Write(space, name, source.Left, members));
            });
        }
    }

    static string[] OfferedAmong(ImmutableArray<AdditionalText> files) =>
        [.. (files.FirstOrDefault(file => file.Path.EndsWith(OfferedLanguages))?.GetText()?.ToString() ?? "")
            .Split('\n').Select(name => LanguageNames.InEnglish(name.Trim())).Where(name => name.Length > 0)];

    static void Check(SourceProductionContext output, ImmutableArray<TextFile> files, MadeFiles? made, string[] offered)
    {
        foreach (var file in files)
        {
            foreach (var (line, fault) in TextRules.Check(file, offered))
                Report(file, line, fault);
            foreach (var row in made == null ? [] : file.Rows)
                foreach (var icon in row.Translations.Prepend(row.English).SelectMany(TextRules.IconsIn).Where(icon => !made!.Has($"art/{icon}")))
                    Report(file, row.Line, $"{row.Key}: there is no picture {icon}");
        }

        void Report(TextFile file, int line, string fault)
        {
            var position = new LinePosition(line - 1, 0);
            var place = Location.Create(file.Path, new TextSpan(0, 0), new LinePositionSpan(position, position));
            output.ReportDiagnostic(Diagnostic.Create(FaultyText, place, fault));
        }
    }

    static string Write(string space, string name, IEnumerable<TextFile> files, Func<TextFile, IEnumerable<string>> members)
    {
        var code = new StringBuilder($$"""
            #nullable enable
            using Movra.Logic;
            namespace {{space}};
            partial class {{name}}
            {

            """);
        foreach (var file in files.OrderBy(file => file.Category, StringComparer.Ordinal))
        {
            code.AppendLine($"    public static class {file.Category}").AppendLine("    {");
            foreach (var member in members(file))
                code.AppendLine($"        public static {member};");
            code.AppendLine("    }");
        }
        return code.AppendLine("}").ToString();
    }

    /// <summary>The texts as they read now, called like their whole keys.</summary>
    static IEnumerable<string> StringMembers(TextFile file) => file.Rows.Select(row => row.Key).Distinct()
        .Select(key => $"string {Regex.Replace(key, @"\W", "_")} => {TermOf(file, key)}.GetTranslation()");

    /// <summary>Texts that follow the language. One with places takes their values.</summary>
    static IEnumerable<string> TextMembers(TextFile file)
    {
        var rows = file.Rows.GroupBy(row => WordsOf(row.Key)).ToDictionary(rows => rows.Key, rows => rows.First());
        foreach (var words in rows.Keys)
        {
            var (name, term) = (ShortNameOf(words, file.Category, rows.ContainsKey), TermOf(file, rows[words].Key));
            var places = TextRules.PlacesOf(rows[words].English).OrderBy(place => place, StringComparer.Ordinal).ToList();
            yield return places.Count == 0
                ? $"Text {name} => Of({term})"
                : $"Text {name}({string.Join(", ", places.Select(Parameter))}) => Of({term}, {string.Join(", ", places.Select(Value))})";
        }
    }

    /// <summary>"Core_Loading" for "LKey_Core_Loading...".</summary>
    static string WordsOf(string key) => Regex.Replace(key.Replace(KeyPrefix, ""), @"\W+", "_").Trim('_');

    /// <summary>Leaves the category out, unless another text is called like the rest.</summary>
    static string ShortNameOf(string words, string category, Func<string, bool> isTaken) =>
        words.StartsWith(category + "_") && words.Substring(category.Length + 1) is var rest && !isTaken(rest) ? rest : words;

    static string Parameter(string place) => place[1] == '[' ? $"object? {NameOf(place)} = null" : $"object {NameOf(place)}";
    static string Value(string place) => $"(\"{place}\", {NameOf(place)})";

    /// <summary>"value0" for {0}, "hordeCount" for {[HordeCount]}.</summary>
    static string NameOf(string place)
    {
        var name = place.Trim('{', '}', '[', ']');
        return char.IsDigit(name[0]) ? $"value{name}" : char.ToLowerInvariant(name[0]) + name.Substring(1);
    }

    static string TermOf(TextFile file, string key) => SymbolDisplay.FormatLiteral($"{file.Category}/{key}", quote: true);
}
