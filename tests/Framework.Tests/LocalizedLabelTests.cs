/*
 * Follows labels through changes of language, both those with a Localize component and those built
 * from Texts terms. The constructor writes small tables in which some languages are missing on
 * purpose, so falling back to English can be seen. Active labels change as soon as
 * GlobalPrefs_core gets a new language, while hidden ones catch up when they are activated.
 * MakeLabel builds the component cases. A frame usually passes before the first reading, so that a
 * new component can put its text in place.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using static Movra.Logic.PlatformVerifier;

namespace Movra.Tests;

public sealed class LocalizedLabelTests : EngineTest
{
    readonly PlayerFiles _files = new();

    public LocalizedLabelTests()
    {
        // German stands for an invented language that has a long word for everything.
        _files.AddContent("Configuration Data/SupportedLanguages.txt", "English\nGerman\nRussian\nJapanese\n");
        _files.AddContent($"texts/Localization {MetaDataLoader_core.GameTitle} - ForImport.csv", """
            Key,English,German,Russian,Japanese
            LKey_Continue,Continue,Lagerfeuerfortsetzungsabenteuer,Продолжить,続ける
            LKey_Fire,Fire,Abenteuerlagerfeuer,Огонь,火
            LKey_Both,{0}/{1}
            """);
        // There is no German or Japanese column here, which is why those languages are expected to
        // show "Victory".
        _files.AddContent("texts/Game.csv", "Key,English,Russian\nLKey_Victory,Victory,Победа\n");
        _files.AddContent("texts/CampActions.csv", "Key,English,Russian\nLKey_Vanquish_Extra,In the horde: {[HordeCount]},В орде: {[HordeCount]}\n");
    }

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }

    [Theory]
    [InlineData(Language.German, "Lagerfeuerfortsetzungsabenteuer", "Victory")]
    [InlineData(Language.Russian, "Продолжить", "Победа")]
    [InlineData(Language.Japanese, "続ける", "Victory")]
    public void Labels_made_in_one_language_show_another_when_it_is_chosen(Language language, string text, string term)
    {
        // A button's label that was written with its key for a text, and one with a term of the game.
        var button = MakeLabel<Localize>("LKey_Continue", it => (it.BestFit, it.MaxSize, it.Wrap) = (true, 30, false));
        var title = MakeLabel<Localize>("");
        title.Owner.Get<Localize>()!.SetKey("Game/LKey_Victory");
        Frames(1);
        Assert.Equal(("Continue", "Victory"), (button.Text, title.Text));

        // Hidden during the change, the title keeps its old text until it is active again. The
        // button changes at once.
        title.Owner.SetActive(false);
        GlobalPrefs_core.Instance.Language = language;
        Assert.Equal((text, "Victory"), (button.Text, title.Text));
        // The longest word has to shrink to the 180 wide label, as wrapping is off and 30 is only
        // the upper size.
        Assert.True(button.Setting.Size.X <= button.Rect.Size.X, "The text doesn't fit its button");

        title.Owner.SetActive(true);
        Assert.Equal(term, title.Text);
    }

    /// <summary>Such a label breaks the long words of a Japanese text.</summary>
    [Fact]
    public void A_key_in_a_label_with_pictures_stays_whole()
    {
        GlobalPrefs_core.Instance.Language = Language.Japanese;
        var thing = new SceneObject("Label", flat: true);
        // The text doubles as the key, so it has to be there before Localize is added. If it were
        // broken up like a long word, the key would no longer be found.
        var label = thing.Add<TextWithIcon_Core>(it => it.Text = "Game/LKey_Victory");
        thing.Add<Localize>();
        Frames(1);
        Assert.Equal("Victory", label.Text);
    }

    [Fact]
    public void What_stands_on_a_screen_follows_the_language()
    {
        var row = Ui.Row(Ui.Screen("Screen")).Fitted();
        var button = Ui.Button(row, Texts.Game.Victory).Owner.GetInChildren<Label>()!;
        // The sentence remembers the terms inside it, not just the finished string, so both can be
        // translated later. The 5 takes the place of {[HordeCount]}, and the 3 stays as it is.
        var sentence = Ui.Text(row, $"{Texts.Game.Victory}: {3}. {Texts.CampActions.Vanquish_Extra(5)}");
        var plain = Ui.Text(row, "Emberline");
        Frames(1);
        var width = row.Rect.Size.X;

        row.SetActive(false);
        GlobalPrefs_core.Instance.Language = Language.Russian;
        row.SetActive(true);
        Frames(1);
        Assert.Equal(("Победа", "Победа: 3. В орде: 5", "Emberline"), (button.Text, sentence.Text, plain.Text));
        // The fitted row must be measured again for the new words.
        Assert.NotEqual(width, row.Rect.Size.X);

        // Text written by hand cuts the label's tie to its term, so LocalizeAll must leave the "3"
        // alone.
        button.Text = "3";
        Terms.LocalizeAll();
        Assert.Equal("3", button.Text);
    }

    [Fact]
    public void Letters_that_languages_share_follow_the_language()
    {
        // Without this call the font language isn't tied to the chosen one. Japanese gives "ja",
        // while Russian gives "en" and not a code of its own.
        Lettering.FollowLanguage();
        GlobalPrefs_core.Instance.Language = Language.Japanese;
        Assert.Equal("ja", Fonts.Language);
        GlobalPrefs_core.Instance.Language = Language.Russian;
        Assert.Equal("en", Fonts.Language);
    }

    [Fact]
    public void A_label_may_change_case_and_join_two_texts()
    {
        var label = MakeLabel<TwoStringLocalize>("", setUpLocalize: it =>
            (it.stringFormatType, it.secondStringColor) = (StringFormatType.Upper, new Vector4(1, 0, 0, 1)));
        label.Owner.Get<TwoStringLocalize>()!.SetKey("Fire", "LKey_Continue");
        // Upper case applies to both texts but not to the tag. The colour (1, 0, 0, 1) becomes
        // FF0000FF, and the joining space stands inside the tag.
        Assert.Equal("FIRE<color=#FF0000FF> CONTINUE</color>", label.Text);
    }

    /// <summary>
    /// A pattern may be a key, here one that yields {0}/{1}, or be used as written. A place without
    /// a value, such as {2} with two values, stays visible instead of failing, and an empty pattern
    /// joins the values with nothing between them.
    /// </summary>
    [Theory]
    [InlineData("LKey_Both", true, "Fire/9")]
    [InlineData("{1}, {0}", false, "9, Fire")]
    [InlineData("{2}", false, "{2}")]
    [InlineData("", true, "Fire9")]
    public void Several_texts_take_the_places_of_a_pattern(string pattern, bool isKey, string expected)
    {
        var label = MakeLabel<LocalizeMultiple>("", setUpLocalize: it =>
            (it.formatedPattern, it.values) = (new(pattern, isKey), [new("Fire"), new("9", IsKey: false)]));
        Frames(1);
        Assert.Equal(expected, label.Text);
    }

    [Fact]
    public void A_platform_may_have_a_text_of_its_own()
    {
        Label Make(PlatformType platform) => MakeLabel<PlatformDependentLocalize_core>("", setUpLocalize: it =>
            (it.key, it.exceptions) = ("Fire", [new(platform, "Continue")]));
        // Here the running platform counts as GooglePlay, so its exception wins over the key. The
        // one for Xbox doesn't apply, and the plain key is used.
        var (here, elsewhere) = (Make(PlatformType.GooglePlay), Make(PlatformType.Xbox));
        Frames(1);
        Assert.Equal(("Continue", "Fire"), (here.Text, elsewhere.Text));
    }

    [Fact]
    public void A_label_for_several_platforms_keeps_the_key_that_was_its_text()
    {
        var label = MakeLabel<PlatformDependentLocalize_core>("Game/LKey_Victory");
        Frames(1);
        // By now the label shows "Victory" in place of its key. The later change works only if the
        // component kept the key from the start and doesn't read the label again.
        label.Owner.SetActive(false);
        GlobalPrefs_core.Instance.Language = Language.Russian;
        label.Owner.SetActive(true);
        Assert.Equal("Победа", label.Text);
    }

    static Label MakeLabel<T>(string text, Action<Label>? setUp = null, Action<T>? setUpLocalize = null) where T : Component, new()
    {
        var thing = new SceneObject("Label", flat: true);
        thing.Rect.SetSize(new Vector2(180, 40));
        var label = thing.Add<Label>(it => it.Text = text);
        setUp?.Invoke(label);
        // Comes last, because the component takes its key from the label's text when it has none
        // of its own.
        thing.Add(setUpLocalize);
        return label;
    }
}
