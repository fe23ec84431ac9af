namespace Movra.Art.Sound;

/// <summary>All that the player hears, and the file that it lies in.</summary>
public static class SoundRecipes
{
    public static IEnumerable<Recipe> All =>
    [
        .. Music.Select(music => Make($"sound/music/{music.Name}.qoa", music.Sound, QoaFile.Write)),
        .. Effects.Select(effect => Make($"sound/effects/{effect.Name}.wav", effect.Sound, WaveFile.Write)),
        .. OftenHeard.SelectMany(effect => effect.Takes.Select((take, number) => new Recipe(
            $"sound/effects/{effect.Name}{(number == 0 ? "" : $".{number + 1}")}.wav", typeof(SoundRecipes),
            stream => WaveFile.Write(effect.Sound(new Chance(take)), stream)))),
    ];

    /// <summary>Long sounds, which the game reads while it plays them. Those called "loop" have no beginning and no end.</summary>
    public static readonly (string Name, Func<StereoWave> Sound)[] Music =
    [
        ("menu-road", RoadTune.Play),
        ("menu-letters", LettersTune.Play),
        ("camp-embers", EmbersTune.Play),
        ("camp-lullaby", LullabyTune.Play),
        ("camp-song", SongTune.Play),
        ("watch-eyes", EyesTune.Play),
        ("watch-steps", StepsTune.Play),
        ("watch-hunt", HuntTune.Play),
        ("watch-rounds", RoundsTune.Play),
        ("loop-fire", Ambience.CampFire),
        ("loop-night", Ambience.Night),
    ];

    /// <summary>Short sounds, by the names under which the game plays them.</summary>
    public static readonly (string Name, Func<StereoWave> Sound)[] Effects =
    [
        ("SOUND_INACTIVE_CLICK", TouchSounds.InactiveClick),
        ("SOUND_POPUP_HIDE", TouchSounds.PopupHide),
        ("SOUND_POPUP_CLOSE", TouchSounds.PopupClose),
        ("SOUND_POPUP_SHOW", TouchSounds.PopupShow),
        ("SOUND_WINDOW_SHOW", TouchSounds.WindowShow),
        ("SOUND_WINDOW_HIDE", TouchSounds.WindowHide),
        ("SOUND_WINDOW_REPLACE", TouchSounds.WindowReplace),
        ("SOUND_DICE_SHAKE_SINGLE", DiceSounds.ShakeOne),
        ("SOUND_FIREWOOD_INCREASE", CampSounds.MoreFirewood),
        ("SOUND_FIREWOOD_DECREASE", CampSounds.LessFirewood),
        ("SOUND_ABILITY_ACTIVATION", FightSounds.Ability),
        ("SOUND_HEAL", CampSounds.Heal),
        ("SOUND_CAMP_SPECIAL_ACTION", CampSounds.SpecialAction),
        ("SOUND_RUNES_ACTIVATION", CampSounds.Runes),
        ("SOUND_CARD_EXHAUST", FightSounds.Exhaust),
        ("SOUND_REVEAL_DURODADODI", MomentSounds.BossComes),
        ("SOUND_BOSS_FALLS", MomentSounds.BossFalls),
        ("SOUND_GAME_LOST", FateSounds.GameLost),
        ("SOUND_GAME_WON", FateSounds.GameWon),
        ("SOUND_FIGHT_WON", FateSounds.FightWon),
        ("SOUND_HORDE_APPEAR", MomentSounds.LastNight),
        ("SOUND_REVEAL_LOCATION", CampSounds.NewPlace),
        ("SOUND_POSITIVE_EFFECT", CampSounds.Good),
        ("SOUND_NEGATIVE_EFFECT", CampSounds.Bad),
    ];

    /// <summary>
    /// Short sounds that would tire the ear if they were always alike: each is made with several chances, and the game takes turns.
    /// </summary>
    public static readonly (string Name, Func<Chance, StereoWave> Sound, int[] Takes)[] OftenHeard =
    [
        ("SOUND_CARD_TURN", FightSounds.TurnCard, [75, 60, 20, 31]),
        ("SOUND_POWER_WAKES", FightSounds.WakePower, [1, 2, 3, 4]),
        ("SOUND_DICE_TAKE", DiceSounds.Take, [1, 2, 3, 4]),
        ("SOUND_CLICK", TouchSounds.Click, [25, 86, 32, 87]),
        ("SOUND_ON_ENTER_IN_GAMEPAD", TouchSounds.Focus, [99, 14, 98, 4]),
        ("SOUND_CLICK_HARD", TouchSounds.HardClick, [23, 5, 32]),
        ("SOUND_DICE_ROLL_SINGLE", DiceSounds.RollOne, [51, 21, 31]),
        ("SOUND_DICE_SHAKE_MULTI", DiceSounds.ShakeMany, [34, 22, 30]),
        ("SOUND_DICE_ROLL_MULTI", DiceSounds.RollMany, [39, 50, 52, 11]),
        ("SOUND_CAMP_ACTION", CampSounds.Action, [2, 29, 18, 13]),
        ("SOUND_DEAL_DAMAGE", FightSounds.Hit, [74, 66, 2, 29, 17]),
        ("SOUND_RECIEVE_DAMAGE", FightSounds.Wound, [36, 38, 41, 89]),
        ("SOUND_KILL", FightSounds.Kill, [56, 8, 59]),
        ("SOUND_KILL_1", FightSounds.OtherKill, [45, 37, 57]),
    ];

    /// <summary>All takes of a short sound; most have one.</summary>
    public static IEnumerable<StereoWave> TakesOf(string name) =>
    [
        .. Effects.Where(effect => effect.Name == name).Select(effect => effect.Sound()),
        .. OftenHeard.Where(effect => effect.Name == name).SelectMany(effect => effect.Takes, (effect, take) => effect.Sound(new Chance(take))),
    ];

    static Recipe Make(string file, Func<StereoWave> sound, Action<StereoWave, Stream> write) =>
        new(file, sound.Method.DeclaringType!, stream => write(sound(), stream));
}
