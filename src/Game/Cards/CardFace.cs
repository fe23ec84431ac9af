using System.Numerics;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// Composes the faces of cards from a picture and the texts in the player's language. A text that needs more room than usual pushes the name
/// and all that stands beside it up over the picture.
/// </summary>
public static class CardFace
{
    /// <summary>Units of a card's drawing.</summary>
    public static readonly Vector2 Size = new(600, 840), AbilitySize = new(480, 640);

    /// <summary>The pictures of cards are drawn a half larger than their units.</summary>
    const float PixelSize = 1 / 1.5f;
    /// <summary>Pictures and ink keep away from the rounded corners.</summary>
    const float Inset = 8;
    /// <summary>How much of a card's height a long text may take from its picture.</summary>
    const float MostRaised = 0.17f;

    static readonly TextStyle Title = new() { Size = 70, Bold = true, Alignment = TextAlign.Centre, LetterSpacing = 0.015f, Roughness = 1 };
    static readonly TextStyle Power = new() { Size = 47, Bold = true, LineSpacing = 0.86f, Alignment = TextAlign.Centre };
    static readonly TextStyle Number = new() { Size = 122, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.6f };

    /// <summary>What stands on the card of a creature or a boss; summons have neither health nor attack.</summary>
    /// <param name="Health">0 when the fire decides, which the card shows as a question.</param>
    /// <param name="Tag">Its kind, such as "Undead", and the sign that goes with it.</param>
    public sealed record Creature(string Picture, string Name, string Text, int? Health, int? Attack, (string Sign, string Name)? Tag = null,
        bool IsBoss = false)
    {
        public static Creature Of(CreatureCardData data)
        {
            var tag = data.Tags[^1];
            var isBoss = data.Tags[0] == TagType.Durodadodi;
            return new Creature($"{(isBoss ? "Boss" : "Creature")}/{data.Name}", $"CreatureCards/LKey_{data.Name}".GetTranslation(),
                string.Join('\n', CreaturePowers.Of(data).Select(power => power.Text)), data.BaseHealth, data.BaseAttack,
                ($"{tag}", LocalizationHelper.GetCreatureTagTranslation(tag)), isBoss);
        }
    }

    public sealed record Ability(string Picture, string Name, string Text)
    {
        public static Ability Of(AbilityCardType type) => new($"Ability/{$"{type}".Split('_')[^1]}",
            $"AbilityCards/LKey_{type}".GetTranslation(), $"AbilityCards/LKey_{type}_Desc".GetTranslation());
    }

    /// <param name="Firewood">How the fire changes on arrival.</param>
    /// <param name="Creatures">How many come to the watch.</param>
    public sealed record Location(string Picture, string Name, string Text, int Firewood, int Creatures, bool IsRespite)
    {
        public static Location Of(LocationCardData data) => new($"Location/{data.Name}", $"Locations/LKey_{data.Name}".GetTranslation(),
            $"Locations/LKey_{data.Name}_Desc".GetTranslation(), data.FirewoodModifier, data.CreatureCount,
            data.PositionType == LocationPositionType.Respite);
    }

    /// <summary>An empty card that stands or lies on the board.</summary>
    public static SceneObject BuildOnBoard(string name, float width, Vector2 pivot, SceneObject? place = null)
    {
        var card = new SceneObject(name, place, flat: true);
        card.Rect.Pivot = pivot;
        card.Rect.SetSize(Size);
        card.Transform.LocalScale = new Vector3(width / Size.X);
        card.Add<Canvas>(canvas => canvas.Kind = CanvasKind.World);
        return card;
    }

    public static SceneObject AddCreature(SceneObject card, Creature creature)
    {
        var face = Ui.Node(card, "Face");
        AddPicture(face, creature.Picture, Size, 640);
        var lower = AddTexts(face, creature.Name, creature.Text, Size, 612, Power, creature.IsBoss ? "BossStrip" : "NameStrip");
        AddFrame(face, "CardFrame", Size);
        if (creature.Tag is { } tag)
            AddTag(lower, tag.Sign, tag.Name);
        if (creature.Health is { } health)
            AddBadge(lower, "Gameplay/HealthBadge", health == 0 ? "?" : $"{health}", Colours.Light, 4, -160, 176, 176);
        if (creature.Attack is { } attack)
            AddBadge(lower, "Gameplay/AttackBadge", $"{attack}", Colours.Ink, 430, -174, 164, 179);
        return face;
    }

    public static SceneObject AddAbility(SceneObject card, Ability ability)
    {
        var face = Ui.Node(card, "Face");
        AddPicture(face, ability.Picture, AbilitySize, 406);
        AddTexts(face, ability.Name, ability.Text, AbilitySize, 396, Power with { Size = 40 });
        AddFrame(face, "AbilityFrame", AbilitySize);
        return face;
    }

    public static SceneObject AddLocation(SceneObject card, Location location)
    {
        var face = Ui.Node(card, "Face");
        AddPicture(face, location.Picture, Size, 640);
        AddTexts(face, location.Name, location.Text, Size, 612, Power);
        AddFrame(face, "CardFrame", Size);
        AddLabel(face, "Fire", $"{location.Firewood:+0;−0;0}", 22);
        AddLabel(face, "Creature", $"{location.Creatures}", 386);
        if (location.IsRespite)
        {
            Place(Ui.Picture(face, "Gameplay/LocationLabel", keepAspect: false).Owner, 244, 20, 112, 106);
            Place(Ui.Sign(face, "Respite", Colours.Ink).Owner, 266, 38, 68, 68);
        }
        return face;
    }

    public static SceneObject AddBack(SceneObject card)
    {
        var back = Ui.Picture(card, "Gameplay/CardBack").Owner;
        Place(back, 0, 0, Size.X, Size.Y);
        return back;
    }

    static void AddPicture(SceneObject face, string picture, Vector2 size, float height) =>
        Place(Ui.Picture(face, picture, keepAspect: false).Owner, Inset, Inset, size.X - 2 * Inset, height - Inset);

    static void AddFrame(SceneObject face, string frame, Vector2 size) =>
        Place(Ui.Picture(face, "Gameplay/" + frame).Owner, 0, 0, size.X, size.Y);

    /// <summary>
    /// The name on a strip of ink and the text on paper below it. All of it lies on the object that is returned, whose upper edge is that of the
    /// name: at <paramref name="top"/> when the text is short, else higher.
    /// </summary>
    static SceneObject AddTexts(SceneObject face, string name, string text, Vector2 size, float top, TextStyle style,
        string strip = "NameStrip")
    {
        const float titleHeight = 80, edge = 18, margin = 18, above = 10, below = 6, stripAbove = 16, stripHead = 130;
        var width = size.X - 2 * (edge + margin);
        var paper = size.Y - top - titleHeight - edge + 4;
        var height = new TextLayout(text, style, width).Size.Y;
        var raised = Math.Clamp(height + above + below - paper, 0, size.Y * MostRaised);
        var room = paper + raised - above - below;

        var lower = Ui.Node(face, "Texts");
        Place(lower, 0, top - raised, size.X, size.Y - top + raised);
        var ink = Ui.Picture(lower, "Gameplay/" + strip, keepAspect: false);
        (ink.Mode, ink.PixelSize, ink.Border) = (ImageMode.Sliced, PixelSize, new Padding(0, 0, stripHead / PixelSize, 0));
        Place(ink.Owner, Inset, -stripAbove, size.X - 2 * Inset, size.Y - top + raised + stripAbove - Inset);

        var title = Ui.Text(lower, name.ToUpperInvariant(), Title);
        (title.Wrap, title.BestFit, title.MinSize, title.MaxSize) = (false, true, 20, Title.Size * size.X / Size.X);
        Place(title.Owner, 20, 0, size.X - 40, titleHeight);
        if (text.Length == 0)
            return lower;

        Place(Ui.Picture(lower, "Gameplay/PowerPaper", keepAspect: false).Owner, edge, titleHeight - 3, size.X - 2 * edge, paper + raised);
        var label = Ui.Text(lower, text, style);
        (label.Colour, label.BestFit, label.MinSize, label.MaxSize) = (Colours.Ink, true, 22, style.Size);
        if (height <= room)
            width = Balance(text, style, width, height);
        Place(label.Owner, (size.X - width) / 2, titleHeight - 3 + above, width, room);
        return lower;
    }

    /// <summary>The narrowest room in which a text is no higher, so that its lines are about equally long.</summary>
    static float Balance(string text, TextStyle style, float width, float height)
    {
        const float step = 6;
        for (var tooNarrow = width / 2; width - tooNarrow > step;)
        {
            var middle = (width + tooNarrow) / 2;
            var layout = new TextLayout(text, style, middle);
            if (layout.Size.Y > height || layout.SplitsWords)
                tooNarrow = middle;
            else
                width = middle;
        }
        return width;
    }

    static void AddTag(SceneObject lower, string sign, string name)
    {
        Place(Ui.Picture(lower, "Gameplay/TagSlip").Owner, 180, -46, 240, 52);
        var label = Ui.Text(lower, $"<icon=Tag/{sign}> {name}", new TextStyle { Size = 36, Bold = true, Alignment = TextAlign.Centre });
        (label.Colour, label.Wrap, label.BestFit, label.MinSize, label.MaxSize) = (Colours.Paper, false, true, 16, 36);
        Place(label.Owner, 196, -44, 208, 46);
    }

    static void AddBadge(SceneObject lower, string picture, string value, Vector4 colour, float x, float y, float width, float height)
    {
        Place(Ui.Picture(lower, picture).Owner, x, y, width, height);
        var number = Ui.Text(lower, value, Number);
        (number.Colour, number.Wrap, number.BestFit, number.MinSize, number.MaxSize) = (colour, false, true, 60, Number.Size);
        Place(number.Owner, x + 32, y + 12, width - 64, height - 24);
    }

    /// <summary>A sign and a number in an upper corner of a location.</summary>
    static void AddLabel(SceneObject face, string sign, string value, float x)
    {
        Place(Ui.Picture(face, "Gameplay/LocationLabel").Owner, x, 20, 192, 106);
        Place(Ui.Sign(face, sign, Colours.Ink).Owner, x + 20, 40, 64, 64);
        var number = Ui.Text(face, value, Number with { Size = 76 });
        (number.Colour, number.Wrap, number.BestFit, number.MinSize, number.MaxSize) = (Colours.Ink, false, true, 40, 76);
        Place(number.Owner, x + 88, 26, 90, 92);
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
