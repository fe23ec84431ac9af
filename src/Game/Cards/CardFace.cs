using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Composes the faces of cards from a picture, an empty card and the texts in the player's language.</summary>
public static class CardFace
{
    /// <summary>Units of a card's drawing.</summary>
    public static readonly Vector2 Size = new(600, 840);

    static readonly TextStyle Title = new() { Size = 74, Bold = true, Alignment = TextAlign.Centre, LetterSpacing = 0.03f, Roughness = 1 };
    static readonly TextStyle Power = new() { Size = 47, Bold = true, LineSpacing = 0.86f };
    static readonly TextStyle Number = new() { Size = 122, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.6f };

    /// <summary>What stands on a creature's card.</summary>
    /// <param name="Timing">The sign for when its power works, such as "Reveal"; none for a creature without power.</param>
    public sealed record Creature(string Picture, string Name, string Text, string? Timing, int Health, int Attack, bool IsBoss = false);

    public static SceneObject AddCreature(SceneObject card, Creature creature)
    {
        var face = Ui.Node(card, "Face");
        Place(Ui.Picture(face, creature.Picture).Owner, 0, 0, 600, 640);
        Place(Ui.Picture(face, creature.IsBoss ? "Gameplay/BossFace" : "Gameplay/CreatureFace").Owner, 0, 0, 600, 840);

        var title = Ui.Text(face, creature.Name.ToUpperInvariant(), Title);
        (title.Wrap, title.BestFit, title.MinSize, title.MaxSize) = (false, true, 30, Title.Size);
        Place(title.Owner, 30, 612, 540, 80);

        Place(Ui.Picture(face, "Gameplay/PowerPaper").Owner, 18, 689, 566, 136);
        var left = 40;
        if (creature.Timing != null)
        {
            var sign = Ui.Sign(face, creature.Timing, Colours.WindowLine);
            Place(sign.Owner, 32, 720, 72, 72);
            left = 116;
        }
        var text = Ui.Text(face, creature.Text, creature.Timing == null ? Power with { Alignment = TextAlign.Centre } : Power);
        (text.Colour, text.BestFit, text.MinSize, text.MaxSize) = (Colours.Ink, true, 26, Power.Size);
        Place(text.Owner, left, 696, 566 - left, 122);

        AddBadge(face, "Gameplay/HealthBadge", creature.Health, Colours.Light, 4, 470, 176, 176);
        AddBadge(face, "Gameplay/AttackBadge", creature.Attack, Colours.Ink, 424, 452, 176, 192);
        return face;
    }

    public static SceneObject AddBack(SceneObject card)
    {
        var back = Ui.Picture(card, "Gameplay/CardBack").Owner;
        Place(back, 0, 0, 600, 840);
        return back;
    }

    static void AddBadge(SceneObject face, string picture, int value, Vector4 colour, float x, float y, float width, float height)
    {
        Place(Ui.Picture(face, picture).Owner, x, y, width, height);
        var number = Ui.Text(face, $"{value}", Number);
        number.Colour = colour;
        Place(number.Owner, x, y + 12, width, height - 24);
    }

    /// <summary>Sets a piece where the drawing has it: from the upper left corner, y down.</summary>
    static void Place(SceneObject piece, float x, float y, float width, float height)
    {
        var rect = piece.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new Vector2(0, 1), new Vector2(0, 1), new Vector2(0, 1));
        rect.AnchoredPosition = new Vector2(x, -y);
        rect.SetSize(new Vector2(width, height));
    }
}
