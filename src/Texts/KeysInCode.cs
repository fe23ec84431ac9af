using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Movra.Texts;

/// <summary>Refuses a key in the code that has no text.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class KeysInCode : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor MissingText = new("TEXT002", "A key has no text",
        "\"{0}\" has no text: add a row to content/texts ({1})", "Texts", DiagnosticSeverity.Error, isEnabledByDefault: true);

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
        if (TextRules.TermIn(text) is { } term && !terms.Contains(term))
            context.ReportDiagnostic(Diagnostic.Create(MissingText, context.Node.GetLocation(), text, term.Split('/')[0]));
    }
}
