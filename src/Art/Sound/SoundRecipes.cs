namespace Movra.Art.Sound;

/// <summary>All that the player hears, and the file that it lies in.</summary>
public static class SoundRecipes
{
    public static IEnumerable<Recipe> All =>
    [
        .. Music.Select(music => Make($"sound/music/{music.Name}.qoa", music.Sound, QoaFile.Write)),
        .. Effects.Select(effect => Make($"sound/effects/{effect.Name}.wav", effect.Sound, WaveFile.Write)),
    ];

    /// <summary>Long sounds, which the game reads while it plays them. Those called "loop" have no beginning and no end.</summary>
    public static readonly (string Name, Func<StereoWave> Sound)[] Music =
    [
        ("menu-road", RoadTune.Play),
        ("menu-letters", LettersTune.Play),
        ("camp-embers", EmbersTune.Play),
        ("camp-lullaby", LullabyTune.Play),
        ("watch-eyes", EyesTune.Play),
        ("watch-steps", StepsTune.Play),
        ("watch-hunt", HuntTune.Play),
        ("loop-fire", Ambience.CampFire),
        ("loop-night", Ambience.Night),
    ];

    /// <summary>Short sounds, by the names under which the game plays them.</summary>
    public static readonly (string Name, Func<StereoWave> Sound)[] Effects =
    [
        ("SOUND_CLICK", TouchSounds.Click),
        ("SOUND_INACTIVE_CLICK", TouchSounds.InactiveClick),
        ("SOUND_POPUP_HIDE", TouchSounds.PopupHide),
        ("SOUND_POPUP_CLOSE", TouchSounds.PopupClose),
        ("SOUND_POPUP_SHOW", TouchSounds.PopupShow),
        ("SOUND_WINDOW_SHOW", TouchSounds.WindowShow),
        ("SOUND_WINDOW_HIDE", TouchSounds.WindowHide),
        ("SOUND_WINDOW_REPLACE", TouchSounds.WindowReplace),
        ("SOUND_ON_ENTER_IN_GAMEPAD", TouchSounds.Focus),
        ("SOUND_CLICK_HARD", TouchSounds.HardClick),
        ("SOUND_DICE_SHAKE_SINGLE", DiceSounds.ShakeOne),
        ("SOUND_DICE_ROLL_SINGLE", DiceSounds.RollOne),
        ("SOUND_DICE_SHAKE_MULTI", DiceSounds.ShakeMany),
        ("SOUND_DICE_ROLL_MULTI", DiceSounds.RollMany),
        ("SOUND_FIREWOOD_INCREASE", CampSounds.MoreFirewood),
        ("SOUND_FIREWOOD_DECREASE", CampSounds.LessFirewood),
        ("SOUND_ABILITY_ACTIVATION", FightSounds.Ability),
        ("SOUND_HEAL", CampSounds.Heal),
        ("SOUND_CAMP_ACTION", CampSounds.Action),
        ("SOUND_CAMP_SPECIAL_ACTION", CampSounds.SpecialAction),
        ("SOUND_RUNES_ACTIVATION", CampSounds.Runes),
        ("SOUND_DEAL_DAMAGE", FightSounds.Hit),
        ("SOUND_CARD_EXHAUST", FightSounds.Exhaust),
        ("SOUND_REVEAL_DURODADODI", FightSounds.Boss),
        ("SOUND_GAME_LOST", FateSounds.GameLost),
        ("SOUND_GAME_WON", FateSounds.GameWon),
        ("SOUND_FIGHT_WON", FateSounds.FightWon),
        ("SOUND_HORDE_APPEAR", FightSounds.Horde),
        ("SOUND_RECIEVE_DAMAGE", FightSounds.Wound),
        ("SOUND_REVEAL_LOCATION", CampSounds.NewPlace),
        ("SOUND_POSITIVE_EFFECT", CampSounds.Good),
        ("SOUND_NEGATIVE_EFFECT", CampSounds.Bad),
        ("SOUND_KILL", FightSounds.Kill),
        ("SOUND_KILL_1", FightSounds.OtherKill),
    ];

    static Recipe Make(string file, Func<StereoWave> sound, Action<StereoWave, Stream> write) =>
        new(file, sound.Method.DeclaringType!, stream => write(sound(), stream));
}
