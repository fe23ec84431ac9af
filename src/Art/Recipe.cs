namespace Movra.Art;

/// <summary>A file of the game that is made by code, such as a picture or a sound.</summary>
/// <param name="File">Where it lies under content/, such as "art/Creature/Wolf.png".</param>
/// <param name="Source">The type whose code makes it. When that code changes, or code that it uses, the file is made anew.</param>
/// <param name="Write">Writes the whole file.</param>
public sealed record Recipe(string File, Type Source, Action<Stream> Write)
{
    /// <summary>Music comes first: a piece takes so long that it would keep everybody waiting at the end.</summary>
    public static IEnumerable<Recipe> All =>
        [.. Sound.SoundRecipes.All, .. Catalogue.Drawing.All.Select(drawing => drawing.Recipe), Title.ProgramIcon.Recipe];
}
