/*
 * Exercises the player's settings from the typed properties of GlobalPrefs_core down to the files
 * that Preferences writes. Preferences, DataFolder, Clock and GlobalPrefs_core.Instance are shared
 * by the whole process, so a test has to undo what it changes there. The usual path is to set a
 * value, Save, Reload and read again, which shows that the value came from the file and not from
 * memory. Several tests damage, lock or block a file in between and expect defaults or rescued
 * entries instead of exceptions.
 */
using Movra.Logic;
using Movra.Platform;

namespace Movra.Tests;

public sealed class PreferencesTests : IDisposable
{
    /// <summary>
    /// Field initializers run in textual order, so the player files are set up before the settings
    /// are first touched. xUnit makes a new instance for each test.
    /// </summary>
    readonly PlayerFiles _files = new();
    readonly GlobalPrefs_core _prefs = GlobalPrefs_core.Instance;

    public void Dispose()
    {
        // The clock is static; a time frozen by one test would otherwise reach the next ones.
        Clock.Source = () => DateTime.UtcNow;
        _files.Dispose();
    }

    [Fact]
    public void A_new_player_has_the_defaults()
    {
        Assert.Equal((0.5f, 0.5f, true, false), (_prefs.MusicVolume, _prefs.SoundFxVolume, _prefs.Force60FPS, _prefs.IsAnyLanguageSet));
        Assert.Equal((Language.English, true, false), (_prefs.Language, _prefs.SendDiagnosticData, _prefs.SendAnalyticsData));
        Assert.Equal((true, "", "", 0), (_prefs.AutoLogin, _prefs.UsernameForAutologin, _prefs.PasswordForAutologin,
            _prefs.LastLocalizationDownloadTime));
    }

    [Fact]
    public void Settings_last_and_announce_their_changes()
    {
        var heard = new List<object>();
        void Hear(bool value) => heard.Add(value);
        void HearVolume(float value) => heard.Add(value);
        _prefs.OnForce60FPSPrefsChanged += Hear;
        _prefs.OnMusicOnPrefsChanged += HearVolume;
        _prefs.Force60FPS = true; // as it is
        _prefs.Force60FPS = false;
        _prefs.MusicVolume = 0.25f;
        // The settings object outlives this test, so handlers left on it would go on hearing later
        // changes.
        _prefs.OnForce60FPSPrefsChanged -= Hear;
        _prefs.OnMusicOnPrefsChanged -= HearVolume;
        // Two entries for three assignments: Force60FPS was already true by default, and setting
        // an equal value announces nothing.
        Assert.Equal([false, 0.25f], heard);

        Preferences.Save();
        Preferences.Reload();
        Assert.Equal((false, 0.25f), (_prefs.Force60FPS, _prefs.MusicVolume));
    }

    [Fact]
    public void A_language_is_there_after_a_crash_that_follows_its_choice()
    {
        _files.AddContent("Configuration Data/SupportedLanguages.txt", "English\nPolish\n");
        _prefs.Language = Language.Polish;
        // There is no Save before this Reload, so the language survives only if its setter writes
        // it to the file itself.
        Preferences.Reload();
        Assert.Equal((Language.Polish, "Polish"), (_prefs.Language, Localization.GetSelectedLanguage()));
    }

    [Fact]
    public void Only_the_privacy_mark_has_to_be_exactly_one()
    {
        // For SkipTooltips a stored 2 counts as on, but the privacy mark accepts only 1, so an odd
        // value leads to the policy being shown as not yet displayed.
        Preferences.SetInt("SkipTooltips", 2);
        Preferences.SetInt("wasPrivacyPolicyDisplayed", 2);
        Assert.Equal((true, false), (_prefs.SkipTooltips, _prefs.WasPrivacyPolictyDisplayed));
    }

    [Fact]
    public void Sign_in_data_is_kept_encrypted_and_apart()
    {
        _prefs.UsernameForAutologin = "frodo@shire.example";
        _prefs.PasswordForAutologin = "speak friend";
        _prefs.AppleUserInfo = new AppleUserInfo { userId = "apple", idToken = "token" };
        Preferences.Save();

        Assert.Equal("speak friend", _prefs.PasswordForAutologin);
        Assert.Equal(("apple", "token", ""), (_prefs.AppleUserInfo.userId, _prefs.AppleUserInfo.idToken, _prefs.AppleUserInfo.email));
        // Looks through each file in the folder, the settings included, since a secret must not
        // turn up in plain text beside the encrypted file either.
        foreach (var file in Directory.GetFiles(DataFolder.Path))
            Assert.All(["frodo", "friend", "token"], secret => Assert.DoesNotContain(secret, File.ReadAllText(file)));
        // Unix file modes do not exist on Windows, where reading them throws. Elsewhere only the
        // owner may read or write the key.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(DataFolder.File("credentials.key")));

        // Switching automatic login off forgets the name and password at once, but leaves the
        // Apple data.
        _prefs.AutoLogin = false;
        Assert.Equal(("", "", "apple"), (_prefs.UsernameForAutologin, _prefs.PasswordForAutologin, _prefs.AppleUserInfo.userId));
    }

    [Fact]
    public void Altered_sign_in_data_is_gone_and_can_be_stored_anew()
    {
        _prefs.PasswordForAutologin = "old";
        var file = File.ReadAllBytes(DataFolder.File("credentials"));
        // One flipped bit in the last byte is enough for the content to be refused; the getter
        // then gives an empty string and does not throw.
        file[^1] ^= 1;
        File.WriteAllBytes(DataFolder.File("credentials"), file);
        Assert.Equal("", _prefs.PasswordForAutologin);

        // Now the key is unusable as well. Storing a password must get over both broken files, or
        // the player could never sign in automatically again.
        File.WriteAllText(DataFolder.File("credentials.key"), "short");
        _prefs.PasswordForAutologin = "new";
        Assert.Equal("new", _prefs.PasswordForAutologin);
    }

    [Fact]
    public void Sign_in_data_without_a_place_is_only_missing_the_next_time()
    {
        // A folder that bears the file's name makes writing impossible. The setter has to bear
        // this quietly, and the password simply reads as empty.
        Directory.CreateDirectory(DataFolder.File("credentials"));
        _prefs.PasswordForAutologin = "speak friend";
        Assert.Equal("", _prefs.PasswordForAutologin);
    }

    [Fact]
    public void Achievements_are_guarded_against_editing()
    {
        Clock.Source = () => DateTime.UnixEpoch.AddSeconds(5);
        _prefs.UnlockAchievement("A_01");
        _prefs.increaseAchievementCounterByValue(3, "S_01");
        _prefs.increaseAchievementCounterByValue(4, "S_01");

        // Unlock times are milliseconds since the Unix epoch, so five seconds become 5000; -1
        // stands for an achievement that is not unlocked.
        Assert.Equal((true, 5000, -1), (_prefs.IsAchievementUnlocked("A_01"), _prefs.GetAchievementUnlockTime("A_01"),
            _prefs.GetAchievementUnlockTime("A_02")));
        // The counter adds up to 3 + 4 = 7. Its check value is the hash of the name followed by
        // the number, "S_01" + "7", so editing the number alone breaks the match.
        Assert.Equal((7, _prefs.GetHash("S_017", true)), (_prefs.getValueOfAchievementCounter("S_01"), Preferences.GetString("S_01Check")));
        Assert.NotEqual(_prefs.GetHash("S_01", true), _prefs.GetHash("S_01", false));

        // The stored mark is compared without regard to case, whereas an invented one does not
        // unlock anything.
        Preferences.SetString("A_01", Preferences.GetString("A_01").ToUpperInvariant());
        Preferences.SetString("A_02", "cheat");
        Assert.Equal((true, false), (_prefs.IsAchievementUnlocked("A_01"), _prefs.IsAchievementUnlocked("A_02")));
    }

    /// <summary>
    /// The two largest units are shown: 53 hours are 2 * 24 + 5, hence "2d 5h". Full hours leave
    /// the minutes out but keep the space after "3h". The method takes milliseconds, hence the
    /// factor 1000.
    /// </summary>
    [Theory]
    [InlineData(59, "59s")]
    [InlineData(90 * 60, "1h 30m")]
    [InlineData(3 * 3600, "3h ")]
    [InlineData(53 * 3600, "2d 5h")]
    public void Times_are_short(int seconds, string text) => Assert.Equal(text, GlobalConsts_core.GetTimeString(seconds * 1000L));

    [Theory]
    [InlineData(0)]
    [InlineData(long.MinValue / 2)]
    public void A_senseless_time_counts_as_just_now(long time) =>
        Assert.Equal("LKey_Core_LessThanMinuteKey", GlobalConsts_core.GetTimeLeftString(time));

    /// <summary>
    /// 1994 is M + CM + XC + IV. Zero has a word of its own, and negative numbers give an empty
    /// text.
    /// </summary>
    [Theory]
    [InlineData(1994, "MCMXCIV")]
    [InlineData(0, "Nulla")]
    [InlineData(-3, "")]
    public void Numbers_become_Roman(int number, string text) => Assert.Equal(text, GlobalConsts_core.ConvertToRomanNumeral(number));

    [Fact]
    public void The_quality_is_the_players_choice_or_the_platforms_default()
    {
        Preferences.SetInt("qs", 2);
        var quality = QualitySettings_core.Instance;
        quality.SetQualitySetting(QualitySettings_core.QualitySetting_core.INVALID);
        quality.SetQualitySetting(QualitySettings_core.QualitySetting_core.LOW);
        Assert.Equal((QualitySettings_core.QualitySetting_core.LOW, 1), (quality.QualitySetting, Preferences.GetInt("qs")));
        quality.ResetQualitySetting();
        // LOW was stored as 1; the reset stores 0, which stands for no choice, and the property
        // falls back to the platform's default.
        Assert.Equal((QualitySettings_core.QualitySetting_core.HIGH, 0), (quality.QualitySetting, Preferences.GetInt("qs")));
    }

    [Fact]
    public void The_defaults_that_developers_write_can_be_read_by_the_game()
    {
        QualitySettings_core.WriteDefaultSettings(Assets.Folder);
        var defaults = Assets.Load<Dictionary<PlatformVerifier.PlatformType, QualitySettings_core.QualitySetting_core>>(
            "Configuration Data/QualitySettings")!;
        Assert.Equal((PlatformVerifier.PlatformType.NintendoSwitch, QualitySettings_core.QualitySetting_core.LOW),
            defaults.Select(platform => (platform.Key, platform.Value)).Single());
    }

    [Fact]
    public void A_second_copy_is_noticed_and_leaves_the_players_files_alone()
    {
        var folder = DataFolder.Path;
        Preferences.SetInt("a", 5);
        Preferences.Save();
        // The lock is held for the whole block, so a second attempt gets null even within the same
        // process.
        using (FolderLock.TryTake(folder))
        {
            Assert.Null(FolderLock.TryTake(folder));
            // From here on the data folder is a copy: it starts with the saved 5, and the 6
            // written below must not reach the first folder.
            DataFolder.UseCopy();
            Preferences.Reload();
            Assert.Equal(5, Preferences.GetInt("a"));
            Preferences.SetInt("a", 6);
            Preferences.Save();
        }
        DataFolder.Path = folder;
        Preferences.Reload();
        Assert.Equal(5, Preferences.GetInt("a"));
        // Leaving the block above released the lock, so it can be taken again.
        using var free = FolderLock.TryTake(folder);
        Assert.NotNull(free);
    }

    [Fact]
    public void Settings_that_cannot_be_saved_are_told_until_they_can()
    {
        // A folder in the place of the settings file makes Save fail. It reports this through
        // SavingFails instead of throwing, and the next successful Save clears the mark.
        Directory.CreateDirectory(DataFolder.File("preferences.json"));
        Preferences.SetInt("a", 5);
        Preferences.Save();
        Assert.True(Preferences.SavingFails);
        Directory.Delete(DataFolder.File("preferences.json"));
        Preferences.Save();
        Assert.False(Preferences.SavingFails);
    }

    /// <summary>
    /// The cases drop a closing quotation mark, put a raw NUL, which JSON forbids, into a text, and
    /// cut off the closing brace. Only the text with the NUL is lost; the entries around the damage
    /// are still read.
    /// </summary>
    [Theory]
    [InlineData("\"i5\"", "\"i5")]
    [InlineData("quiet", "qu\u0000iet")]
    [InlineData("}", "")]
    public void A_damaged_file_keeps_its_whole_entries_and_is_set_aside(string part, string damage)
    {
        Preferences.SetInt("a", 5);
        Preferences.SetString("b", "quiet \"night\"");
        Preferences.SetFloat("c", 0.5f);
        Preferences.Save();
        var file = DataFolder.File("preferences.json");
        File.WriteAllText(file, File.ReadAllText(file).Replace(part, damage));
        Preferences.Reload();

        Assert.Equal(0.5f, Preferences.GetFloat("c"));
        Assert.Equal(part.StartsWith("q") ? "none" : "quiet \"night\"", Preferences.GetString("b", "none"));
        Assert.True(File.Exists(file + ".unreadable1"));
        Preferences.Reload(); // the next start
        Assert.Equal(0.5f, Preferences.GetFloat("c"));
    }

    [Fact]
    public void A_file_that_cannot_be_read_is_not_written_over()
    {
        var file = DataFolder.File("preferences.json");
        Preferences.SetString("a", "achieved");
        Preferences.Save();
        Preferences.Reload();
        // Reload only forgets what is in memory; the file is read at the next access, which
        // happens here while another handle bars it. The later Save would write just "b", so the
        // unread file must have been put aside first.
        using (new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None))
            Preferences.SetInt("b", 1);
        Preferences.Save();
        Assert.Contains("achieved", File.ReadAllText(file + ".unreadable1"));
    }

    [Fact]
    public void What_is_no_number_gives_the_default()
    {
        // Numbers are stored as text with a type letter in front. Infinity and NaN parse as floats
        // but would spoil a size, so the default 1 is used.
        File.WriteAllText(DataFolder.File("preferences.json"), """{ "TextSize": "fInfinity", "UiScaleModifer": "fNaN" }""");
        Preferences.Reload();
        Assert.Equal((1, 1), (_prefs.TextSize, _prefs.UIScaleModifer));
    }
}
