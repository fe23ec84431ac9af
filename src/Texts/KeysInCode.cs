using System.Collections.Immutable;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Movra.Texts;

/// <summary>Refuses a key in the code that has no text. A text that ends with "_" begins a key, one with a brace makes several.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class KeysInCode : DiagnosticAnalyzer
{
    static readonly Regex Key = new(@"^(?:(?<category>\w+)/)?(?<key>LKey_[^{}]*[^_{}])$");

    static readonly DiagnosticDescriptor MissingText = new(
        "TEXT002", "A key has no text", "\"{0}\" has no text: add a row to {1}", "Texts", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [MissingText];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(start =>
        {
            var terms = new HashSet<string>(start.Options.AdditionalFiles.Where(file => file.Path.EndsWith(".csv"))
                .Select(file => new TextFile(file.Path, file.GetText(start.CancellationToken)?.ToString() ?? ""))
                .SelectMany(file => file.Rows.Select(row => $"{file.Category}/{row.Key}")));
            start.RegisterSyntaxNodeAction(node => Check(node, terms), SyntaxKind.StringLiteralExpression);
        });
    }

    static void Check(SyntaxNodeAnalysisContext context, HashSet<string> terms)
    {
        var text = context.Node.GetFirstToken().ValueText;
        if (Key.Match(text) is not { Success: true } match)
            return;
        var category = match.Groups["category"].Success ? match.Groups["category"].Value : "Core";
        if (!terms.Contains($"{category}/{match.Groups["key"].Value}"))
            context.ReportDiagnostic(Diagnostic.Create(MissingText, context.Node.GetLocation(), text, $"content/texts ({category})"));
    }
}
