using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The same sentence in every script that the game is written in.</summary>
static class Languages
{
    static readonly string[] Sentences =
    [
        "Keep the fire burning.", "Halte das Feuer am Leben.", "Gardez le feu allumé.", "Mantén vivo el fuego.",
        "Mantieni acceso il fuoco.", "Mantenha o fogo aceso.", "Nie pozwól zgasnąć ognisku.", "Не дай костру погаснуть.",
        "Houd het vuur brandend.", "Pidä nuotio elossa.",
        "焚き火を絶やすな。", "모닥불을 꺼뜨리지 마라.", "别让篝火熄灭。", "別讓營火熄滅。",
    ];

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Languages", 840);
        var grid = Ui.Node(window, "Grid");
        grid.Add<GridGroup>(group => (group.CellSize, group.Spacing, group.Columns) = (new(350, 44), new(16, 6), 2));
        foreach (var sentence in Sentences)
            Ui.Text(grid, sentence, size: 24);
    }
}
