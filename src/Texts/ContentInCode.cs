using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Movra.Texts;

/// <summary>Refuses names of pictures and sounds that the game's art doesn't have, wherever a parameter is marked with ContentName.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class ContentInCode : DiagnosticAnalyzer
{
    const string Mark = "Movra.Runtime.ContentNameAttribute";

    static readonly DiagnosticDescriptor MissingFile = new("ART001", "A picture or sound is missing",
        "There is no {0}: draw it in src/Art, or mend the name", "Art", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [MissingFile];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(start =>
        {
            var (mark, made) = (start.Compilation.GetTypeByMetadataName(Mark), MadeFiles.Among(start.Options.AdditionalFiles));
            if (mark != null && made != null)
                start.RegisterOperationAction(node => Check(node, mark, made), OperationKind.Argument);
        });
    }

    static void Check(OperationAnalysisContext context, INamedTypeSymbol mark, MadeFiles made)
    {
        var argument = (IArgumentOperation)context.Operation;
        var folder = argument.IsImplicit ? null : argument.Parameter?.GetAttributes()
            .FirstOrDefault(attribute => SymbolEqualityComparer.Default.Equals(attribute.AttributeClass, mark))
            ?.ConstructorArguments.First().Value;
        if (folder == null)
            return;
        foreach (var (value, name) in NamesIn(argument.Value))
            if (!made.Has(folder + name))
                context.ReportDiagnostic(Diagnostic.Create(MissingFile, value.Syntax.GetLocation(), folder + name));
    }

    /// <summary>The names that a value may have, with * for what is only known when the game runs.</summary>
    static IEnumerable<(IOperation Value, string Name)> NamesIn(IOperation value) => value switch
    {
        IConversionOperation conversion => NamesIn(conversion.Operand),
        IConditionalOperation { WhenFalse: { } other } choice => NamesIn(choice.WhenTrue).Concat(NamesIn(other)),
        ISwitchExpressionOperation choice => choice.Arms.SelectMany(arm => NamesIn(arm.Value)),
        { ConstantValue: { HasValue: true, Value: string name } } => [(value, name)],
        _ when PatternOf(value) is var pattern && pattern != "*" => [(value, pattern)],
        _ => [],
    };

    static string PatternOf(IOperation value) => value switch
    {
        { ConstantValue: { HasValue: true, Value: { } part } } => part.ToString(),
        IInterpolatedStringOperation text => string.Concat(text.Parts.Select(part =>
            PatternOf(part is IInterpolationOperation place ? place.Expression : ((IInterpolatedStringTextOperation)part).Text))),
        IBinaryOperation { OperatorKind: BinaryOperatorKind.Add } sum => PatternOf(sum.LeftOperand) + PatternOf(sum.RightOperand),
        _ => "*",
    };
}
