/*
 * Checks how texts are read, which language they appear in and what is shown when a translation is
 * missing. The constructor writes the game title, the offered languages and a small table through
 * PlayerFiles; AddTexts replaces that table and has it read again. Tests then set the language in
 * GlobalPrefs_core or Localization and ask LanguageManager, Localization or Terms. These keep
 * static state, so a test that sets a download source or a handler takes it away again.
 */
using System.Text;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Tests;

public sealed class LocalizationTests : IDisposable
{
    const string End = $"{Localization.CompletenessKey},{Localization.CompletenessText}\n";

    readonly PlayerFiles _files = new();

    public LocalizationTests()
    {
        _files.AddContent("Configuration Data/MetaData.json", """{ "gameTitle": "Emberline" }""");
        _files.AddContent("Configuration Data/SupportedLanguages.txt", "English\r\nPolish\nRussian\nJapanese\n");
        // Watch has an empty Polish cell and no Japanese one, the two ways in which a text can be
        // missing.
        AddTexts("English,Polish,Russian,Japanese", """
            LKey_LocalizationVersion,3
            LKey_Fire,Fire,Ogień,Огонь,火
            LKey_Watch,Watch,,Дозор
            """);
    }

    public void Dispose() => _files.Dispose();

    /// <summary>
    /// A comma at the end adds no empty cell, blank lines before a record are skipped, a double
    /// line break inside quotes becomes one, and a backslash with n becomes a line break. An
    /// unclosed quote or an empty text gives null.
    /// </summary>
    [Theory]
    [InlineData("a,b,c", "a|b|c")]
    [InlineData("a,,c,", "a||c")]
    [InlineData("\r\n\t\na,b\r\n", "a|b")]
    [InlineData("a,\"b, \"\"c\"\"\",d", "a|b, \"c\"|d")]
    [InlineData("a,\"b\n\nc\",d", "a|b\nc|d")]
    [InlineData("a,b\\nc", "a|b\nc")]
    [InlineData("a,\"never closed", null)]
    [InlineData("", null)]
    public void A_record_is_split_into_cells(string text, string? cells) =>
        Assert.Equal(cells, new ByteReader(text).ReadCSV() is { } record ? string.Join('|', record) : null);

    [Fact]
    public void Damaged_files_are_read_to_an_end()
    {
        // The fixed seed makes a failure repeatable. Nothing is asserted: the test passes when
        // Read returns from each of the 20,000 damaged tables without an exception or an endless
        // loop.
        var random = new Random(5);
        var text = string.Concat(Enumerable.Repeat("LKey_A,\"a, \"\"b\"\"\nc\",\\n,d\r\n", 20));
        for (var i = 0; i < 20_000; i++)
        {
            var damaged = new StringBuilder(text);
            for (var times = random.Next(1, 20); times > 0; times--)
                damaged[random.Next(damaged.Length)] = "\",\n\\n\r\0x"[random.Next(8)];
            LocalizationTable.Read(damaged.ToString());
        }
    }

    [Fact]
    public void Texts_follow_the_language_and_fall_back_to_English()
    {
        Assert.Equal("Fire", LanguageManager.GetLocalized("Fire"));
        foreach (var (language, fire, watch) in new[]
        {
            (Language.Polish, "Ogień", "Watch"), (Language.Russian, "Огонь", "Дозор"), (Language.Japanese, "火", "Watch"),
        })
        {
            GlobalPrefs_core.Instance.Language = language;
            // The key works with or without its LKey_ prefix, and Watch_PC falls back to the row
            // of Watch.
            Assert.Equal((fire, watch), (LanguageManager.GetLocalized("LKey_Fire"), LanguageManager.GetLocalized("Watch_PC")));
        }
        Assert.Equal("LKey_Missing", LanguageManager.GetLocalized("Missing"));
        Assert.Equal((true, false), (LanguageManager.KeyExists("Fire"), LanguageManager.KeyExists("Missing")));

        GlobalPrefs_core.Instance.Language = Language.German; // isn't offered
        Assert.Equal("火", LanguageManager.GetLocalized("Fire"));
    }

    /// <summary>
    /// The LANGUAGE list comes before LC_ALL: sv isn't offered, so ru_RU is taken and pl is not
    /// reached. With the locale C the list is ignored and English holds.
    /// </summary>
    [Theory]
    [InlineData("ja_JP.UTF-8", "", Language.Japanese, true)]
    [InlineData("en_GB.UTF-8", "sv:ru_RU:pl", Language.Russian, true)]
    [InlineData("C", "ru", Language.English, true)]
    [InlineData("de_DE.UTF-8", "", Language.English, false)] // German isn't offered yet, but may be at the next start
    public void The_first_start_speaks_the_systems_language(string locale, string list, Language expected, bool isKept)
    {
        var before = (Environment.GetEnvironmentVariable("LC_ALL"), Environment.GetEnvironmentVariable("LANGUAGE"));
        Set(locale, list);
        SystemLanguage.UseUnlessChosen();
        // The variables belong to the whole process, so they are put back before the assertion,
        // which may throw.
        Set(before.Item1, before.Item2);
        Assert.Equal((expected, isKept), (GlobalPrefs_core.Instance.Language, GlobalPrefs_core.Instance.IsAnyLanguageSet));

        static void Set(string? locale, string? list)
        {
            Environment.SetEnvironmentVariable("LC_ALL", locale);
            Environment.SetEnvironmentVariable("LANGUAGE", list);
        }
    }

    [Fact]
    public void The_texts_are_in_the_chosen_language_from_the_start()
    {
        GlobalPrefs_core.Instance.Language = Language.Polish;
        // The chosen language and the language of the texts now disagree; the chosen one has to
        // win.
        Localization.language = "English"; // as after a crash between the two
        SystemLanguage.UseUnlessChosen();
        Assert.Equal("Polish", Localization.GetSelectedLanguage());
    }

    [Fact]
    public void A_language_that_is_chosen_again_after_a_reset_holds_at_the_next_start()
    {
        GlobalPrefs_core.Instance.Language = Language.Polish;
        SaveDataHandler_core.DeleteAll();
        // The same value is set again after the saved data was deleted, so it must be stored even
        // though it looks unchanged.
        GlobalPrefs_core.Instance.Language = Language.Polish;
        Assert.Equal("Polish", Localization.GetSelectedLanguage());
    }

    [Fact]
    public void A_language_without_a_column_leaves_the_texts_in_English()
    {
        Localization.language = "Klingon";
        Assert.Equal("Fire", Localization.Get("LKey_Fire"));
    }

    [Fact]
    public void Each_language_may_have_a_file_of_its_own()
    {
        // With the main table empty, the files named after languages supply the texts. Russian has
        // none and gets English.
        _files.AddContent("texts/Localization Emberline - ForImport.csv", "");
        _files.AddContent("English.txt", "LKey_Fire = Fire");
        _files.AddContent("Polish.txt", "LKey_Fire = Ogień");
        Localization.Refresh();
        Assert.Equal("Fire", Localization.Get("LKey_Fire"));
        GlobalPrefs_core.Instance.Language = Language.Polish;
        Assert.Equal("Ogień", Localization.Get("LKey_Fire"));
        GlobalPrefs_core.Instance.Language = Language.Russian;
        Assert.Equal("Fire", Localization.Get("LKey_Fire"));
    }

    [Fact]
    public void A_table_may_hold_notes_and_either_name_of_a_language()
    {
        var table = LocalizationTable.Read("""
            Key,English,Notes,ChineseSimplified,Chinese-Traditional
            LKey_A,All,a filter,全部
            LKey_B,Use,a button
            """)!;
        Assert.Equal(["English", "Chinese-Simplified", "Chinese-Traditional"], table.Languages);
        // Notes is no language and takes no index, so index 1 is ChineseSimplified and yields the
        // fourth cell. A missing cell gives the English text.
        Assert.Equal(("全部", "All", "Use"), (table.Find("LKey_A", 1), table.Find("LKey_A", 2), table.Find("LKey_B", 1)));
    }

    [Fact]
    public void Terms_follow_the_same_language()
    {
        _files.AddContent("texts/Camp.csv", "Key,English,Polish\nLKey_Horde,Horde: {[Count]} {[Other]},Horda: {[Count]}\n");
        GlobalPrefs_core.Instance.Language = Language.Polish;

        Assert.Equal("Horda: {[Count]}", "Camp/LKey_Horde".GetTranslation());
        // The part before the slash names the table: Camp is the name of the added file, and Core
        // leads to the main table.
        Assert.Equal("Ogień", "Core/LKey_Fire".GetTranslation());
        Assert.Equal("Horde: {[Count]} {[Other]}", Terms.Translate("Camp/LKey_Horde", "English"));
        // An unknown key, an unknown table and a term without a table give empty text, not the key
        // as LanguageManager does.
        Assert.Equal(["", "", ""], [.. new[] { "Camp/LKey_No", "No/LKey_Horde", "LKey_Horde" }.Select(Terms.Translate)]);

        var changes = 0;
        void Count() => changes++;
        Terms.Changed += Count;
        var source = new CountSource();
        Terms.AddParameters(source);
        // CountSource answers null for Other, so that place stays as written.
        Assert.Equal("Horde: 5 {[Other]}", Terms.ApplyParameters(Terms.Translate("Camp/LKey_Horde", "English")));
        Terms.RemoveParameters(source);
        GlobalPrefs_core.Instance.Language = Language.English;
        Terms.Changed -= Count;
        Assert.Equal(2, changes);
    }

    /// <summary>
    /// The table in place has version 3. Version 4 replaces it, version 3 isn't newer, and version
    /// 9 lacks the closing row.
    /// </summary>
    [Theory]
    [InlineData(4, true, "Blaze")]
    [InlineData(3, true, "Fire")]
    [InlineData(9, false, "Fire")]
    public void A_downloaded_file_counts_when_it_is_newer_and_whole(int version, bool isWhole, string expected)
    {
        Localization.Updates = new Download(
            $"Key,English\n{Localization.LocalizationVersionKey},{version}\nLKey_Fire,Blaze\n{(isWhole ? End : "")}");
        try
        {
            Localization.Refresh();
            Assert.Equal(expected, Localization.Get("LKey_Fire"));
        }
        finally
        {
            Localization.Updates = null;
        }
    }

    /// <summary>
    /// With 49 lines before it the row is the fiftieth and is read; one line further down it isn't
    /// found and the version is 0.
    /// </summary>
    [Theory]
    [InlineData(49, 7)]
    [InlineData(50, 0)]
    public void The_version_row_stands_in_the_first_fifty_lines(int linesBefore, int version)
    {
        var before = string.Concat(Enumerable.Repeat("x\r\n", linesBefore));
        Assert.Equal(version, Localization.GetLocalizationVersion($"{before}{Localization.LocalizationVersionKey},7\r\n"));
    }

    [Fact]
    public void A_wrong_place_in_a_translation_shows_the_text_as_it_is()
    {
        // The second text wants two values and gets one; it comes back unformatted instead of
        // raising an exception.
        AddTexts("English", "LKey_One,{0} burns\nLKey_Wrong,{0} and {1}");
        Assert.Equal("Wood burns", LocalizationHelper_core.GetLocalizedStringWithFormatParams("One", "Wood"));
        Assert.Equal("{0} and {1}", LocalizationHelper_core.GetLocalizedStringWithFormatParams("Wrong", "Wood"));
    }

    void AddTexts(string languages, string rows)
    {
        _files.AddContent("texts/Localization Emberline - ForImport.csv", $"Key,{languages}\n{rows}\n{End}");
        Localization.Refresh();
    }

    sealed class CountSource : ITermParameters
    {
        public string? GetParameterValue(string name) => name == "Count" ? "5" : null;
    }

    sealed class Download(string text) : ILocalizationUpdates
    {
        public int DownloadedVersion => Localization.GetLocalizationVersion(text);
        public void DownloadLocalizationFile() { }
        public byte[] GetLocalizationFileBytes() => Encoding.UTF8.GetBytes(text);
    }
}
