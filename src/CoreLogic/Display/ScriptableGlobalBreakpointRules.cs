using Movra.Platform;

namespace Movra.Managers;

public enum BreakpointRuleType { Invalid = 0, AlwaysTreatAsSmallScreen = 1, SetAlternativeBreakpoint = 2 }

/// <summary>Bands of screen shapes, read as bits: the wider band contains the 4:3 one.</summary>
public enum AspectRatioAndResolutionType { Invalid = 0, AspectRatio4To3 = 1, AspectRatio3To2OrLess = 3 }

/// <summary>What holds for screens of one shape instead of the usual breakpoint.</summary>
public struct BreakpointSpecialRuleStruct(BreakpointRuleType rule, AspectRatioAndResolutionType screens)
{
    [Saved] BreakpointRuleType breakpointRule = rule;
    [Saved] AspectRatioAndResolutionType ruleIncludedAspectRatioAndResolution = screens;

    public readonly BreakpointRuleType BreakpointRule => breakpointRule;
    public readonly AspectRatioAndResolutionType RuleIncludedAspectRatioAndResolution => ruleIncludedAspectRatioAndResolution;
}

public class ScriptableGlobalBreakpointRules
{
    [Saved] List<BreakpointSpecialRuleStruct> breakpointSpecialRuleStructs = [];

    public List<BreakpointSpecialRuleStruct> BreakpointSpecialRuleStructs => breakpointSpecialRuleStructs;
}
