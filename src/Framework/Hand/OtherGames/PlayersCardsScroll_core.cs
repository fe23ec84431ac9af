/*
 * Works out where cards belong from their distance to the middle of the hand, and gives these
 * places to the holders in container. GetCardsTransformData spreads the cards evenly,
 * SetCardsTransformData hands places out at once or as an animation, and PlaceAt turns a distance
 * into lowering and tilt. YAnchoredPos is the common height of the holders and follows the screen
 * size. When that or the rectangle changes, Refresh lays the cards out again and restarts the
 * moves that were under way.
 */
using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A hand of cards, held like a fan. The cards move closer together when there are many.</summary>
public class PlayersCardsScroll_core : Component
{
    /// <summary>Where a card of the hand belongs.</summary>
    /// <param name="XAnchoredPos">Of its holder.</param>
    /// <param name="YLocalPos">How much the card lies lower than the one in the middle.</param>
    /// <param name="Rotation">Degrees.</param>
    public sealed record CardTransformData(float XAnchoredPos, float YLocalPos, float Rotation)
    {
        public CardTransformData GetCopy() => this with { };
    }

    public const float DiscardedCardStartYPos = -200;
    const float CardMovementAnimationDuration = 0.55f, CardMovementDelay = 0.0325f;
    const float yPosScalingFactor = 0.005f, rotationStrengthScalingFactor = 0.01f;

    /// <summary>Its children are the holders.</summary>
    public RectTransform? container { get; set; }

    /// <summary>
    /// Works on the square of the distance, so both sides sink alike: 150 from the middle gives
    /// 22500 * -0.17 * 0.005 = -19.125. The tilt keeps the sign of the distance: 150 * -6.03 * 0.01
    /// = -9.045 degrees on the right, and 9.045 on the left.
    /// </summary>
    public float yPosFactor { get; set; } = -0.17f;
    public float rotationStrength { get; set; } = -6.03f;
    public float yAnchoredPosOnBigScreens { get; set; } = 34;
    public float yAnchoredPosOnSmallScreens { get; set; } = 34;

    // Negative gaps let the cards overlap.
    public float defaultSpacing { get; set; } = -80;
    public float minSpacing { get; set; } = -125;
    public float defaultCardWidth { get; set; } = 150;

    public MainCanvasManager? mainCanvasManager { get; private set; }
    public float YAnchoredPos { get; private set; }
    public bool IsAnimating { get; protected set; }

    IEnumerable<RectTransform> Holders => container?.Children.OfType<RectTransform>() ?? [];

    public void RefreshCardsXPosition()
    {
        // Hidden holders are not counted, so the others close the gap.
        var holders = Holders.Where(holder => holder.Owner.ActiveSelf).ToArray();
        foreach (var (holder, place) in holders.Zip(GetCardsTransformData(holders.Length)))
            holder.AnchoredPosition = new Vector2(place.XAnchoredPos, YAnchoredPos);
    }

    /// <summary>
    /// Reads each card's distance from its holder, so RefreshCardsXPosition has to run before it
    /// when the row changes.
    /// </summary>
    public void RefreshCardsPosYAndRotation()
    {
        foreach (var holder in Holders)
            if (holder.Owner.Get<PlayerCardsScrollCardContainer_core>() is { rotatedContent: not null } card)
                card.SetTransformData(PlaceAt(holder.AnchoredPosition.X), holder.AnchoredPosition.Y);
    }

    /// <summary>The places of so many cards, from left to right.</summary>
    public virtual List<CardTransformData> GetCardsTransformData(int count)
    {
        if (container == null)
            return [];
        var step = defaultCardWidth + getSpacingValue(count);
        // Centres the row on zero: three cards with a step of 150 - 80 = 70 stand at -70, 0 and
        // 70. A negative count gives an empty list, where Range alone would throw.
        return [.. Enumerable.Range(0, Math.Max(0, count)).Select(i => PlaceAt(step * (i - (count - 1) / 2f)))];
    }

    /// <summary>Cards for which there is no place stay where they are.</summary>
    public void SetCardsTransformData(List<CardTransformData> places, bool animating, bool allowBounceInDiscarded)
    {
        // Counts the places given away, while index counts all holders. A skipped holder uses up
        // no place but still lengthens the delay of those after it: index 4 starts after 4 *
        // 0.0325 = 0.13 seconds.
        var next = 0;
        foreach (var (index, holder) in Holders.Index())
        {
            if (next == places.Count)
                return;
            if (!holder.Owner.ActiveSelf || holder.Owner.Get<PlayerCardsScrollCardContainer_core>() is not { } card)
                continue;
            var place = places[next++];
            // Without this a running move could overwrite a place set at once, and a card that
            // also slides would refuse the new move.
            card.StopAnimatingTransformData();
            if (animating)
                card.AnimateTransformData(
                    place, YAnchoredPos, CardMovementAnimationDuration, allowBounceInDiscarded, index * CardMovementDelay);
            else
                card.SetTransformData(place, YAnchoredPos);
        }
    }

    /// <summary>
    /// Unknown counts as big. Cards keep their old height until they are laid out again.
    /// </summary>
    public void refreshParameters(ScreenSizeType screenSizeType) =>
        YAnchoredPos = screenSizeType == ScreenSizeType.Small ? yAnchoredPosOnSmallScreens : yAnchoredPosOnBigScreens;

    protected virtual float getSpacingValue(float count)
    {
        var room = Rect.Width;
        // In a room of 1000, 12 cards need 150 + 70 * 12 = 990 and keep the gap of -80. With 13 it
        // becomes 850 / 13 - 150, about -84.6. From 34 cards on minSpacing holds, and a longer row
        // may then outgrow the room.
        return defaultCardWidth + (defaultSpacing + defaultCardWidth) * count <= room ? defaultSpacing
            : Math.Max(minSpacing, (room - defaultCardWidth) / count - defaultCardWidth);
    }

    protected override void OnCreated()
    {
        mainCanvasManager = Owner.GetInParents<MainCanvasManager>();
        mainCanvasManager?.OnScreenBreakpointChanged += OnScreenBreakpointChanged;
        refreshParameters(mainCanvasManager?.CurrentScreenSizeType ?? ScreenSizeType.Unknown);
    }

    protected override void OnDestroyed() => mainCanvasManager?.OnScreenBreakpointChanged -= OnScreenBreakpointChanged;
    protected override void OnRectChanged() => Refresh();

    void OnScreenBreakpointChanged(ScreenSizeType type)
    {
        refreshParameters(type);
        Refresh();
    }

    /// <summary>Cards on their way go on from where they are to where they belong now.</summary>
    void Refresh()
    {
        // ToArray reads the positions now; after the refresh below they would already be the new
        // ones.
        var moving = Holders.Select(holder => holder.Owner.Get<PlayerCardsScrollCardContainer_core>())
            .Where(card => card is { IsAnimatingTransformData: true }).Select(card => (Card: card!, card!.Rect.AnchoredPosition)).ToArray();
        RefreshCardsXPosition();
        RefreshCardsPosYAndRotation();
        foreach (var (card, place) in moving)
        {
            // The refresh has put the holder at its new place, which is read as the target before
            // the holder goes back to where its move was.
            var target = PlaceAt(card.Rect.AnchoredPosition.X);
            card.Rect.AnchoredPosition = place;
            card.AnimateTransformData(target, YAnchoredPos, CardMovementAnimationDuration, allowBounceInDiscarded: false, delay: 0);
        }
    }

    /// <summary>The farther from the middle, the lower and the more tilted.</summary>
    CardTransformData PlaceAt(float x) =>
        new(x, x * x * yPosFactor * yPosScalingFactor, x * rotationStrength * rotationStrengthScalingFactor);
}
