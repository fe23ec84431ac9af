using Movra.Logic;

namespace Movra.Managers;

public sealed partial class MainCanvasManager
{
    public float smallScreenHeightLimit { get; set; } = 800;
    public float alternativeBreakpoint { get; set; } = 1080;
    public float regularScreenHeightLimit { get; set; } = float.PositiveInfinity;
    public CheckForBreakpointRules checkForLocalBreakpointRules { get; set; }
    public List<BreakpointSpecialRuleStruct>? breakpointLocalSpecialRuleStructs { get; set; }

    /// <summary>Until the player chooses a size, the interface may be larger than a large screen needs. What counts then is the room there is.</summary>
    ScreenSizeType Classify()
    {
        var height = GlobalPrefs_core.Instance.IsUIScaleModiferSet
            ? ReferenceResolution.Y
            : GetReferenceResolution(1, customHeight: false).Y;
        var type = height <= smallScreenHeightLimit ? ScreenSizeType.Small
            : height <= regularScreenHeightLimit ? ScreenSizeType.Regular
            : ScreenSizeType.Unknown;
        return CheckRulesAndReturnModifiedScreenSizeTypeIfNeeded(type, height);
    }

    /// <summary>Rules can only make a screen small, so it doesn't matter whether this canvas or all canvases have the rule.</summary>
    ScreenSizeType CheckRulesAndReturnModifiedScreenSizeTypeIfNeeded(ScreenSizeType type, float height) =>
        IsSmallByRules(scriptableGlobalBreakpointRules?.BreakpointSpecialRuleStructs, height)
        || checkForLocalBreakpointRules == CheckForBreakpointRules.Check && IsSmallByRules(breakpointLocalSpecialRuleStructs, height)
            ? ScreenSizeType.Small : type;

    bool IsSmallByRules(List<BreakpointSpecialRuleStruct>? rules, float height) => rules?.Any(rule =>
        DoesResolutionOrAspectMatches(rule.RuleIncludedAspectRatioAndResolution) && rule.BreakpointRule switch
        {
            BreakpointRuleType.AlwaysTreatAsSmallScreen => true,
            BreakpointRuleType.SetAlternativeBreakpoint => height <= alternativeBreakpoint,
            _ => false,
        }) == true;

    /// <summary>Screens that stand upright match nothing.</summary>
    bool DoesResolutionOrAspectMatches(AspectRatioAndResolutionType screens)
    {
        double ratio = ReferenceResolution.X / ReferenceResolution.Y;
        return screens.HasFlag(AspectRatioAndResolutionType.AspectRatio3To2OrLess) && ratio is > 1 and < 1.52
            || screens.HasFlag(AspectRatioAndResolutionType.AspectRatio4To3) && ratio is > 1.3 and < 1.35;
    }
}
