using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The same sentence in every script that the game is written in.</summary>
static class Languages
{
    static readonly (Language Language, string Sentence)[] Sentences =
    [
        (Language.English, "Keep the fire burning."), (Language.German, "Halte das Feuer am Leben."),
        (Language.French, "Gardez le feu allumé."), (Language.Spanish, "Mantén vivo el fuego."),
        (Language.Italian, "Mantieni acceso il fuoco."), (Language.Portuguese, "Mantenha o fogo aceso."),
        (Language.Polish, "Nie pozwól zgasnąć ognisku."), (Language.Russian, "Не дай костру погаснуть."),
        (Language.Dutch, "Houd het vuur brandend."), (Language.Finnish, "Pidä nuotio elossa."),
        (Language.Japanese, "焚き火を絶やすな。"), (Language.Korean, "모닥불을 꺼뜨리지 마라."),
        (Language.ChineseSimplified, "别让篝火熄灭。"), (Language.ChineseTraditional, "別讓營火熄滅。"),
    ];

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Languages", 840);
        var said = Ui.Text(window, "", size: 30, TextAlign.Centre);
        var grid = Ui.Node(window, "Grid");
        grid.Add<GridGroup>(it => (it.CellSize, it.Spacing, it.Columns) = (new(350, 44), new(16, 6), 2));
        var group = grid.Add<ToggleGroup>();
        foreach (var (language, sentence) in Sentences)
            BuildChoice(grid, language, group).ValueChanged.Bind(isOn => said.Text = isOn ? sentence : said.Text);
        grid.GetInChildren<Toggle>(inactive: true)!.IsOn = true;
        AddLabels(Ui.Row(window, "Labels", spacing: 14));
    }

    /// <summary>They speak the language of the game: a pattern with a number in it, and two texts in two colours.</summary>
    static void AddLabels(SceneObject row)
    {
        var sign = Ui.Sign(row, "Night", Colours.Amber, 26);
        sign.Owner.Add<ChangeImageOnLanguage_core>(it => (it.defaultSprite, it.languageSpritesPairs) =
            (sign.Sprite, [new(Language.Finnish, Sprites.Get("UI/Creature"))]));
        Ui.Text(row, "").Owner.Growing(1).Add<LocalizeMultiple>(it =>
            (it.formatedPattern, it.values) = (new("Season_Winter"), [new("1428", IsKey: false)]));
        Ui.Text(row, "", align: TextAlign.Right).Owner.Growing(3).Add<TwoStringLocalize>(it =>
            (it.key, it.secondKey, it.secondStringColor) = ("Achievement Title 16", "Achievement Description 16", Colours.Amber));
    }

    static Toggle BuildChoice(SceneObject grid, Language language, ToggleGroup group)
    {
        var toggle = Ui.Choice(grid, $"{language}", group, height: 44);
        var own = toggle.Owner.GetInChildren<Label>(inactive: true)!;
        var english = Ui.Text(toggle.Owner, "", 15);
        var look = toggle.Look!;
        toggle.Look = (state, focused) =>
        {
            look(state, focused);
            english.Colour = own.Colour;
        };
        toggle.Owner.Add<LanguageToggle_core>(it =>
            (it.toggle, it.languageNameLabel, it.englishNameLabel) = (toggle, own, english)).SetLanguage(language);
        return toggle;
    }
}
