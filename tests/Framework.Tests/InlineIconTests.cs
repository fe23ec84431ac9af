/*
 * Tests a label that sets pictures and whole objects among its letters where tags ask for them,
 * its line breaks, and a wrapper that cuts names to fit. The constructor supplies two pictures and
 * a template for the tags to find. The tests set the label's text and then read the prepared
 * setting, with its text, lines and icons, or the objects the label has made.
 */
using System.Text;
using Movra.ControllersAndViews;
using Movra.Logic;

namespace Movra.Tests;

public class InlineIconTests : InterfaceTest
{
    readonly PlayerFiles _files = new();
    readonly TextWithIcon_Core _label;

    public InlineIconTests()
    {
        _files.AddContent("art/UI/Fire.png", "");
        _files.AddContent("art/Tag/Beast.png", "");
        Templates.Register("Inline/Box", () => Box("thing", 0, 0, 60, 30));
        _label = Ui.Text<TextWithIcon_Core>(Screen, "", new TextStyle { Size = 20 });
        // Put before the name in a prefab tag, so Box leads to the template registered as
        // Inline/Box.
        _label.prefabPath = "Inline/";
        _label.Rect.Place(0, 0, 0, 300, 600, 100);
    }

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }

    /// <summary>
    /// The names in the order of the tags. A picture that was not found still has its entry, with
    /// an empty name.
    /// </summary>
    string[] Pictures => [.. _label.Setting.Icons.Select(icon => icon.Sprite.Name)];

    [Fact]
    public void Pictures_are_found_in_the_atlases()
    {
        // Blanks within the tag do no harm, and a bare name is found in the UI folder. Reading
        // Text gives the tags back as they were written.
        _label.Text = "Feed < icon = Fire > or <icon=Tag/Beast>.";
        Assert.Equal(["UI/Fire", "Tag/Beast"], Pictures);
        Assert.Equal("Feed < icon = Fire > or <icon=Tag/Beast>.", _label.Text);
    }

    [Fact]
    public void A_missing_picture_leaves_its_room_and_the_text()
    {
        _label.Text = "One <icon=Nobody> two <icon=Fire> three";
        Assert.Equal(["", "UI/Fire"], Pictures);
        Assert.EndsWith("three", _label.Setting.Text);
    }

    [Fact]
    public void Things_stand_among_the_letters_until_another_text_comes()
    {
        // Just one of these tags makes an object. A missing picture, a prefab named within an icon
        // tag and a path that leads out of the folder must all yield none.
        _label.Text = "A <icon=Fire>, <icon=no-fire>, <icon=prefab:x> and a <prefab=Box> here, and no <prefab=../Screen>";
        Frames(2);
        var thing = Assert.Single(_label.GetIconTransforms());
        // The character before " here" holds the room for the object, which has to stand in its
        // middle and be scaled to its width.
        var room = _label.CharacterArea(_label.Setting.Text.IndexOf(" here") - 1);
        Assert.Equal(room.X + room.Width / 2, thing.LocalPosition.X, 0.5f);
        Assert.Equal(room.Width, thing.Width * thing.LocalScale.X, 1f);
        // Clearing the icons leaves the object in place. Only another text removes it.
        _label.ClearAllIcons();
        thing = Assert.Single(_label.GetIconTransforms());
        _label.Text = "Nothing";
        Frames(2);
        Assert.True(thing.Owner.Destroyed);
    }

    [Fact]
    public void One_picture_can_have_another_colour_in_every_language()
    {
        var words = new StringBuilder("<icon=Fire>wood<icon=Fire>");
        _label.Words = new Text(words);
        _label.SetIconColor(1, 255, 0, 0, 255);
        words.Replace("wood", "Holz");
        // The label does not notice a change within the builder by itself. When it reads the words
        // again, the colour must stay with the second picture, as it was set by index.
        Label.ReadAllAgain();
        Assert.Contains("Holz", _label.Setting.Text);
        Assert.Equal([null, Colours.FromHex(0xFF0000)], _label.Setting.Icons.Select(icon => icon.Colour));
    }

    [Fact]
    public void A_picture_takes_the_word_before_it_to_the_next_line()
    {
        _label.forbidIconAtStartOfLine = true;
        _label.Text = "burn the wood <icon=Fire>";
        // The room fits the words but not the picture behind them. As a picture may not begin a
        // line, the last word has to go down with it.
        _label.Rect.SetSize(Axis.Horizontal, _label.MeasureWidth("burn the wood") + 4);
        Assert.StartsWith("wood", _label.Setting.Text[_label.Setting.Lines[1].Start..]);
    }

    /// <summary>
    /// Without any mark the break comes after six signs, a comma draws it to itself, and a number
    /// starts the new line together with its counter. A katakana word stays whole, so a text made
    /// of one has no break at all. The text with a tag comes back unchanged.
    /// </summary>
    [Theory]
    [InlineData("一二三四五六七八九十百千万億兆一二三四五", "一二三四五六\n七八九十百千万億兆一二三四五")]
    [InlineData("一二三、四五六、七八九十百千万億", "一二三、四五六、\n七八九十百千万億")]
    [InlineData("夜が明けるまで焚き火の薪10本", "夜が明けるまで焚き火の薪\n10本")]
    [InlineData("四人のキャンプファイヤーが燃える", "四人のキャンプファイヤー\nが燃える")]
    [InlineData("キャンプファイヤーアドベンチャー", "キャンプファイヤーアドベンチャー")]
    [InlineData("一二三四五六七<icon=Fire>八九十百千万億", "一二三四五六七<icon=Fire>八九十百千万億")]
    public void Texts_without_blanks_are_broken_where_one_may_breathe(string text, string broken)
    {
        // The language has to be listed and chosen before the text is set, as the breaks are made
        // for it.
        _files.AddContent("Configuration Data/SupportedLanguages.txt", "Japanese\n");
        GlobalPrefs_core.Instance.Language = Language.Japanese;
        _label.Text = text;
        Assert.Equal(broken, _label.Text);
    }

    [Theory]
    [InlineData("Whoever rests by the fire!", "Whoever rests by the fire")]
    [InlineData("Whoever ...", "Whoever ...")]
    [InlineData("", "Whoever rests by the fire")]
    public void A_name_is_cut_where_its_room_ends(string room, string shown)
    {
        var (whole, cut) = (Ui.Text(Screen, "", 20), Ui.Text(Screen, "", 20));
        // The room is as wide as the words of the case, and one unit more. A name that does not
        // fit ends after a whole word with dots, but where there is no room for anything it is
        // shown in full.
        whole.Rect.Place(0, 0, 0, 0, whole.MeasureWidth(room) + 1, 30);
        var wrapper = whole.Owner.Add<TextWrapper_Core>(it => (it.basicText, it.wrappedText) = (whole, cut));
        wrapper.SetText("Whoever rests by the fire");
        Frames(1);
        Assert.Equal(shown, cut.Text);
    }
}
