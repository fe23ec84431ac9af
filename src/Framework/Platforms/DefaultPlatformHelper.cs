using Movra.Logic;

namespace Movra.Managers;

/// <summary>A platform that lets everybody online and has no opinion of their words.</summary>
public class DefaultPlatformHelper : PlatformHelperBase_core
{
    public override bool IsParentalControlEnabled() => false;

    protected override (bool Success, bool IsLegal) isWordLegalProfanityWise(Language language, string word) => (true, true);

    protected override (bool Success, string Text, int MaskedWords) replaceProfanity(Language language, string text) => (true, text, 0);
}
