using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// Composes the faces of cards from a picture and the texts in the player's language. A text that needs more room than usual pushes the
/// name and all that stands beside it up over the picture.
/// </summary>
public static partial class CardFace
{
    /// <summary>Units of a card's drawing.</summary>
    public static readonly Vector2 Size = new(600, 840), AbilitySize = new(480, 640);

    // Where pictures end and names begin, unless a text needs more room.
    const float PictureEnd = 640, NameTop = 612, AbilityPictureEnd = 406, AbilityNameTop = 396;

    // Beside the name of a creature, from its upper left corner.
    static readonly Area HealthBadge = new(4, -160, 176, 176), HealthNumber = new(16, -148, 152, 152);
    static readonly Area AttackBadge = new(430, -238, 164, 246), AttackNumber = new(442, -166, 140, 140);
    static readonly Area TagSlip = new(180, -46, 240, 52);

    // Along the upper edge of a location.
    static readonly Area FireLabel = new(22, 20, 192, 106), RespiteLabel = new(244, 20, 112, 106), CreatureLabel = new(386, 20, 192, 106);

    /// <summary>An empty card that stands or lies on the board.</summary>
    public static SceneObject BuildOnBoard(string name, float width, Vector2 pivot, SceneObject? place = null)
    {
        var card = new SceneObject(name, place, flat: true);
        card.Rect.Pivot = pivot;
        card.Rect.SetSize(Size);
        card.Transform.LocalScale = new Vector3(width / Size.X);
        card.Add<Canvas>(canvas => canvas.Kind = CanvasKind.World);
        // The pictures and texts let the pointer through: the card itself catches it.
        card.Add<Image>(image => image.Colour = Colours.Clear);
        return card;
    }

    /// <summary>The parts of a creature's card that change while it is played.</summary>
    public sealed record Front(SceneObject Face, Image Picture, Badge? Health, Badge? Attack, CardViewPowersListView Powers);

    /// <summary>A number on its sign.</summary>
    public sealed record Badge(Image Sign, ImageNumber Number)
    {
        public void Show(int value)
        {
            const float digitHeight = 108, smaller = 0.76f;
            Number.SetDefaultTextSize(value > 9 ? digitHeight * smaller : digitHeight);
            Number.SetNumber(value);
        }
    }

    public static Front AddCreature(SceneObject card, Creature creature)
    {
        var face = Ui.Node(card, "Face");
        var picture = AddPicture(face, creature.Picture, Size, PictureEnd);
        var (name, papers, slips) = AddTexts(face, creature.Name, [.. creature.Powers.Select(power => power.Text)], Size, NameTop, PowerText,
            creature.IsBoss ? "BossStrip" : "NameStrip");
        foreach (var (slip, power) in slips.Zip(creature.Powers))
            if (power.IsFlavour)
                TellStory(slip);
        AddFrame(face, "CardFrame", Size);
        if (creature.Tag is { } tag)
            AddTag(name, tag.Sign, tag.Name);
        var health = creature.Health is { } strength ? AddBadge(name, "HealthBadge", HealthBadge, HealthNumber, strength, Colours.Light) : null;
        var attack = creature.Attack is { } damage ? AddBadge(name, "AttackBadge", AttackBadge, AttackNumber, damage, Colours.Ink) : null;
        return new Front(face, picture, health, attack, CardViewPowersListView.Build(papers, slips, creature.Powers));
    }

    public static SceneObject AddAbility(SceneObject card, Ability ability)
    {
        var face = Ui.Node(card, "Face");
        AddPicture(face, ability.Picture, AbilitySize, AbilityPictureEnd);
        AddTexts(face, ability.Name, [ability.Text], AbilitySize, AbilityNameTop, PowerText with { Size = 40 });
        AddFrame(face, "AbilityFrame", AbilitySize);
        return face;
    }

    public static SceneObject AddLocation(SceneObject card, Location location)
    {
        var face = Ui.Node(card, "Face");
        AddPicture(face, location.Picture, Size, PictureEnd);
        var (_, _, slips) = AddTexts(face, location.Name, [location.Text], Size, NameTop, PowerText);
        if (location.IsFlavour)
            slips.ForEach(TellStory);
        AddFrame(face, "CardFrame", Size);
        AddLabel(face, FireLabel, "Fire", $"{location.Firewood:+0;−0;±0}");
        AddLabel(face, CreatureLabel, "Creature", $"{location.Creatures}");
        if (location.IsRespite)
            AddRespite(face);
        return face;
    }

    /// <summary>An edge round a card that lies outside of it.</summary>
    public static SceneObject AddEdge(SceneObject card, [ContentName("art/Gameplay/")] string edge)
    {
        const float aside = 90, above = 110;
        return AddPart(card, edge, new(-aside, -above, Size.X + 2 * aside, Size.Y + 2 * above));
    }

    /// <summary>A mark over the picture.</summary>
    /// <param name="margin">Left free at all sides.</param>
    public static Image AddMark(SceneObject card, [ContentName("art/Gameplay/")] string mark, float margin = 0)
    {
        var image = Ui.Picture(card, "Gameplay/" + mark);
        image.Rect.Place(0.5f, 1, 0, -margin, Size.X - 2 * margin, PictureEnd - 2 * margin);
        // It grows from its middle.
        image.Rect.Pivot = new Vector2(0.5f);
        image.Rect.AnchoredPosition = new Vector2(0, -PictureEnd / 2);
        return image;
    }

    public static SceneObject AddBack(SceneObject card) => AddFrame(card, "CardBack", Size);
}
