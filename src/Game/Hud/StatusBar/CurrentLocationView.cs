using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Where the party is tonight, which night it is and how many creatures come.</summary>
public sealed class CurrentLocationView : Component
{
    /// <summary>In a narrower bar only the numbers are shown.</summary>
    internal const float breakpointWidth = 720;

    internal Image _image = null!;
    internal Label _revealLabel = null!, _revealLabelSmall = null!, _roundLabel = null!, _roundLabelSmall = null!, _text = null!;

    /// <param name="creaturesTonight">How many came in all.</param>
    public void SetLocation(LocationCard locationCard, LocationCardVisualData visualData, int currentRound, int roundsCount,
        int creaturesInLineCount, int creaturesTonight)
    {
        _image.Sprite = visualData.MiniatureImage;
        _revealLabel.Words = $"{Texts.Game.CreaturesCount} {creaturesInLineCount}/{creaturesTonight}";
        _roundLabel.Words = $"{Texts.Locations.Location} {currentRound}/{roundsCount}";
        (_revealLabelSmall.Words, _roundLabelSmall.Words) = (_revealLabel.Words, _roundLabel.Words);
        _text.Words = visualData.RuleOn(currentRound);
    }

    protected override void OnCreated() => OnRectChanged();

    protected override void OnRectChanged()
    {
        var isNarrow = Rect.Width < breakpointWidth;
        _revealLabelSmall.Alpha = _roundLabelSmall.Alpha = isNarrow ? 1 : 0;
        _revealLabel.Alpha = _roundLabel.Alpha = _text.Alpha = isNarrow ? 0 : 1;
    }
}
