/*
 * Lays out contact sheets of the sprites in named atlases. The public methods choose the atlases,
 * a picture size and a factor for how large it is seen; the private Build turns each atlas into a
 * section with one drawing action for each sprite path.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Every picture of the game, by kind.</summary>
static class PictureSheets
{
    static readonly Vector2 Sign = new(112, 112);

    public static void BuildCreatures(SceneObject stage) => Build(stage, 0.25f, ("Creature", new(600, 640)));
    public static void BuildBosses(SceneObject stage) => Build(stage, 0.25f, ("Boss", new(600, 640)));
    public static void BuildAbilities(SceneObject stage) => Build(stage, 1 / 6f, ("Ability", new(480, 400)));
    public static void BuildAdventurers(SceneObject stage) => Build(stage, 0.23f, ("Adventurer", new(480, 640)));
    public static void BuildLocations(SceneObject stage) => Build(stage, 0.25f, ("Location", new(600, 640)));

    /// <summary>
    /// The factor is 24 / 112, about 0.21, which times the width of 112 gives 24. It follows Sign,
    /// so another size there still ends at 24.
    /// </summary>
    public static void BuildSigns(SceneObject stage) => Build(stage, 24 / Sign.X,
        ("Tag", Sign), ("Perk", Sign), ("CampPlace", Sign), ("CampAction", Sign), ("Rune", Sign), ("UI", Sign), ("Achievements", Sign),
        ("Gamepad Button Icons", Sign));

    /// <summary>
    /// Select is lazy: a picture is only built when its action is called with a place to put it.
    /// </summary>
    static void Build(SceneObject stage, float seen, params (string Atlas, Vector2 Size)[] atlases) => ContactSheet.Build(stage, seen, _ =>
        atlases.Select(atlas => new ContactSheet.Section(atlas.Atlas, atlas.Size,
            Sprites.In(atlas.Atlas).Select(path => new Action<SceneObject>(place => Ui.Picture(place, path))))));
}
