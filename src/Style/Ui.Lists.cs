using System.Numerics;

namespace Movra.Runtime;

public static partial class Ui
{
    const float ItemHeight = 60, BadgeSize = 32;

    /// <summary>One of many things in a list, itself a row: a button, or a toggle with an amber edge while it is on.</summary>
    /// <param name="isChosen">Whether a button has that edge now.</param>
    public static T Item<T>(SceneObject list, string name, float height = ItemHeight, Func<bool>? isChosen = null) where T : Selectable, new()
    {
        var thing = Row(list, name, spacing: 12, new Padding(10, 14, 0, 0)).Sized(height: height);
        var plate = AddPlate(thing, "Item", scale: 0.9f);
        return thing.Add<T>(item =>
        {
            item.Transition = Transition.None;
            item.Look = (_, focused) => plate.Sprite = Sprites.Get(item is Toggle { IsOn: true } || isChosen?.Invoke() == true
                ? focused ? "UI/ItemChosenFocus" : "UI/ItemChosen"
                : focused ? "UI/ItemFocus" : "UI/Item");
        });
    }

    /// <summary>An ember at the upper right corner of a control: something is new behind it.</summary>
    public static SceneObject Badge(SceneObject control)
    {
        var badge = Picture(control, "UI/Badge").Owner;
        badge.Add<LayoutElement>(element => element.IgnoreLayout = true);
        badge.Rect.Place(1, 1, BadgeSize * 0.4f, BadgeSize * 0.4f, BadgeSize, BadgeSize);
        return badge;
    }

    /// <summary>Stands in a list that is empty, and says what would be there.</summary>
    public static SceneObject Nothing(SceneObject parent, [ContentName(Interface)] string sign, Text text)
    {
        var column = Column(parent, "Nothing here", spacing: 14, new Padding(24, 0));
        column.Get<VerticalGroup>()!.Alignment = new Vector2(0.5f);
        Sign(column, sign, Colours.QuietLine, 64);
        Text(column, text, 20, TextAlign.Centre).Wrap = true;
        return column;
    }
}
