using Movra.ControllersAndViews;

namespace Movra.Game.View;

/// <summary>How long the animations of the board take. Durations and delays are seconds.</summary>
public class AnimationConsts : AnimationsConsts_core
{
    // Actions of the game
    public const float WatchdogTimeout = 5;
    public const float RollDicesDuration = 2.2f;
    public const float MoveDicesAfterRollDelay = 0.4f;
    public const float MoveDicesAfterRollNextDiceDelay = 0.1f;
    public const float BolsterReRollDelay = 1;
    public const float BolsterEndDelay = 0.7f;
    public const float SwapAbilityCardDuration = 1;
    public const float AfterSwapAbilityCardDelay = 0.5f;
    public const float AfterHealAbilityCardDelay = 0.65f;
    public const float KillAnimationDelay = 0.6f;
    public const float DamageDelay = 1.3f;
    public const float SummonCardDelay = 0.5f;

    // Creature cards
    public const float CreatureCardAnimationDuration = 0.4f;
    public const float CreatureCardPowerAnimationDuration = 1.2f;
    public const float DamageAnimationDelay = 0.3f;
    public const float DamageAnimationDuration = 0.3f;
    public const float CardsAtJustCreatedLineAnimationDelay = 0.2f;
    public const float CardsAtLineDefaultAnimationDelay = 0.04f;
    public const float UnmaskingDelay = 1.1f;
    public const float CardHoverScaleAnimation = 1.05f;
    public const float CardHoverDuration = 0.3f;

    /// <summary>How long the cards stay as they are while a new line is announced.</summary>
    public const float RefreshJustCreatedLineDelay = 0.8f;
    public const float RefreshCreatureLineDelay = 0.05f;
    public const float RefreshCreatureLineAfterSummonDelay = 0.6f;
    public const float RefreshCreatureLineLongDelay = 1.2f;

    // Party
    public const float ADVENTURER_DICE_GLOW_FADE_TIME = 0.1f;
    public const float ADVENTURER_DICE_GLOW_PULSE_TIME = 0.35f;
    public const float ADVENTURER_DICE_GLOW_PULSE_RANGE = 0.05f;
    public const float AdventurerChangeSizeDuration = 0.2f;
    public const float AdventurerDetailsFadeDuration = 0.4f;

    // Locations and panels
    public const float LocationBackgroundAppearDuration = 0.25f;
    public const float LocationImageAppearDuration = 2.5f;
    public const float LocationImageScaleDuration = 15;
    public const float LocationFadeOut = 0.5f;
    public const float NextLocationFadeInDuration = 0.4f;
    public const float TopBarTooltipOpenDuration = 0.3f;
    public const float HintMessageLocationFadeOut = 0.5f;
    public const float GraveyardPanelFadeDuration = 0.4f;
    public const float ExtraViewFadeDuration = 0.3f;

    /// <summary>A window that isn't wider than this many times its height is laid out as on a tablet.</summary>
    public const float TabletMaxAspectRatio = 1.5f;
}
