/*
 * Fills a confirm button from a single type. Setup first asks IconOf for the sign, which also
 * decides whether the type is supported at all, and then sets the picture and a caption that
 * builds its words on demand.
 */
using Movra.Managers;
using Movra.Runtime;
using static Movra.Logic.LocalizationHelper_core;

namespace Movra.ControllersAndViews;

/// <summary>Gives a window's confirm button the words and the sign for what it confirms.</summary>
public class ConfirmButtonSetup : Component
{
    public enum StringFormatType { Unknown, Regular, Lower, Upper }

    public Label? confirmButtonText { get; set; }
    public Image? confirmButtonImage { get; set; }
    public StringFormatType stringFormatType { get; set; } = StringFormatType.Regular;

    /// <summary>Kinds without words of their own leave the button as it is.</summary>
    public void Setup(ConfirmButtonTextType type)
    {
        if (IconOf(type) is not { } icon)
            return;
        confirmButtonImage?.Sprite = SpritesManager_core.GetConfirmButtonIconSprite(icon);
        // The words follow the type itself, not the sign: LoadGame shows the sign of Next but
        // keeps its own words.
        confirmButtonText?.Words = new Text(new Caption(type, stringFormatType));
    }

    static ConfirmButtonTextType? IconOf(ConfirmButtonTextType type)
    {
        // Four types have a sign of their own and four borrow that of Next. A type added to the
        // enum gets null, and so no setup, until it is listed here.
        switch (type)
        {
            case ConfirmButtonTextType.Next or ConfirmButtonTextType.Continue:
            case ConfirmButtonTextType.Create or ConfirmButtonTextType.StartGame:
                return type;
            case ConfirmButtonTextType.NewGame or ConfirmButtonTextType.LoadGame:
            case ConfirmButtonTextType.SeeResults or ConfirmButtonTextType.Join:
                return ConfirmButtonTextType.Next;
            default:
                return null;
        }
    }

    /// <summary>Read again when the language changes.</summary>
    sealed record Caption(ConfirmButtonTextType Type, StringFormatType Format)
    {
        /// <summary>
        /// Unknown falls to the last arm and reads like Regular.
        /// </summary>
        public override string ToString() => Format switch
        {
            StringFormatType.Lower => GetConfirmButtonLocalizationKey(Type).ToLowerInvariant(),
            StringFormatType.Upper => GetConfirmButtonLocalizationKey(Type).ToUpperInvariant(),
            _ => GetConfirmButtonLocalizationKey(Type),
        };
    }
}
