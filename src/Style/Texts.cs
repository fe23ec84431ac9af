using Movra.Logic;

namespace Movra.Runtime;

/// <summary>The game's texts for labels and buttons, which follow the language: Texts.Game.EndPhase.</summary>
/// <remarks>The build writes a class for each file in content/texts and a member for each of its rows, called like its key.</remarks>
public static partial class Texts
{
    static Texts() => Terms.Changed += Label.ReadAllAgain;

    /// <summary>The text of a term that is put together, such as "Locations/LKey_" and a name.</summary>
    public static Text Of(string term) => new(new Translation(term, []));

    /// <param name="values">What stands in the text's places; without a value, a named one is filled by the game.</param>
    static Text Of(string term, params (string Place, object? Value)[] values) => new(new Translation(term, values));

    sealed record Translation(string Term, (string Place, object? Value)[] Values)
    {
        public override string ToString()
        {
            var text = Term.GetTranslation();
            foreach (var (place, value) in Values)
                if (value != null)
                    text = text.Replace(place, value.ToString());
            return Terms.ApplyParameters(text);
        }
    }
}
