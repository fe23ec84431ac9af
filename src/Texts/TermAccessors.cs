using System.Collections.Immutable;
using System.Text;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Text;

namespace Movra.Texts;

/// <summary>Fills the class ScriptLocalization with a class for each category and a property for each term.</summary>
[Generator]
public sealed class TermAccessors : IIncrementalGenerator
{
    const string ClassName = "Movra.Game.ScriptLocalization";

    static readonly DiagnosticDescriptor FaultyText = new(
        "TEXT001", "A text can't be shown", "{0}", "Texts", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var files = context.AdditionalTextsProvider.Where(file => file.Path.EndsWith(".csv"))
            .Select((file, cancellation) => new TextFile(file.Path, file.GetText(cancellation)?.ToString() ?? "")).Collect();
        var isWanted = context.CompilationProvider
            .Select((compilation, _) => compilation.Assembly.GetTypeByMetadataName(ClassName) != null);
        context.RegisterSourceOutput(files.Combine(isWanted), (output, source) =>
        {
            if (source.Right)
                Generate(output, source.Left);
        });
    }

    static void Generate(SourceProductionContext output, ImmutableArray<TextFile> files)
    {
        foreach (var file in files)
            foreach (var (line, fault) in TextRules.Check(file))
            {
                var position = new LinePosition(line - 1, 0);
                var place = Location.Create(file.Path, new TextSpan(0, 0), new LinePositionSpan(position, position));
                output.ReportDiagnostic(Diagnostic.Create(FaultyText, place, fault));
            }
        output.AddSource("ScriptLocalization.g.cs", Write(files));
    }

    static string Write(IEnumerable<TextFile> files)
    {
        var code = new StringBuilder("""
            using Movra.Logic;
            namespace Movra.Game;
            partial class ScriptLocalization
            {

            """);
        foreach (var file in files.OrderBy(file => file.Category, StringComparer.Ordinal))
        {
            code.AppendLine($"    public static class {file.Category}").AppendLine("    {");
            foreach (var key in file.Rows.Select(row => row.Key).Distinct())
            {
                var term = SymbolDisplay.FormatLiteral($"{file.Category}/{key}", quote: true);
                code.AppendLine($"        public static string {Regex.Replace(key, @"\W", "_")} => {term}.GetTranslation();");
            }
            code.AppendLine("    }");
        }
        return code.AppendLine("}").ToString();
    }
}
