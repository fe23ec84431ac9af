/// <summary>The sounds of this game that have ids. Their order gives them: add new ones at the end. Others are played by name alone.</summary>
public static class SoundType
{
    public const string CLICK_HARD = "SOUND_CLICK_HARD";
    public const string DICE_SHAKE_SINGLE = "SOUND_DICE_SHAKE_SINGLE";
    public const string DICE_ROLL_SINGLE = "SOUND_DICE_ROLL_SINGLE";
    public const string DICE_SHAKE_MULTI = "SOUND_DICE_SHAKE_MULTI";
    public const string DICE_ROLL_MULTI = "SOUND_DICE_ROLL_MULTI";
    public const string FIREWOOD_INCREASE = "SOUND_FIREWOOD_INCREASE";
    public const string FIREWOOD_DECREASE = "SOUND_FIREWOOD_DECREASE";
    public const string ABILITY_ACTIVATION = "SOUND_ABILITY_ACTIVATION";
    public const string HEAL = "SOUND_HEAL";
    public const string CAMP_ACTION = "SOUND_CAMP_ACTION";
    public const string CAMP_SPECIAL_ACTION = "SOUND_CAMP_SPECIAL_ACTION";
    public const string RUNES_ACTIVATION = "SOUND_RUNES_ACTIVATION";
    public const string DEAL_DAMAGE = "SOUND_DEAL_DAMAGE";
    public const string CARD_EXHAUST = "SOUND_CARD_EXHAUST";
    public const string REVEAL_DURODADODI = "SOUND_REVEAL_DURODADODI";
    public const string GAME_LOST = "SOUND_GAME_LOST";
    public const string GAME_WON = "SOUND_GAME_WON";
    public const string FIGHT_WON = "SOUND_FIGHT_WON";
    public const string HORDE_APPEAR = "SOUND_HORDE_APPEAR";
    public const string RECIEVE_DAMAGE = "SOUND_RECIEVE_DAMAGE";
    public const string REVEAL_LOCATION = "SOUND_REVEAL_LOCATION";
    public const string POSITIVE_EFFECT = "SOUND_POSITIVE_EFFECT";
    public const string NEGATIVE_EFFECT = "SOUND_NEGATIVE_EFFECT";
    public const string KILL0 = "SOUND_KILL";
    public const string KILL1 = "SOUND_KILL_1";

    public static string RANDOM_KILL => Random.Shared.NextDouble() < 0.5 ? KILL0 : KILL1;
}
