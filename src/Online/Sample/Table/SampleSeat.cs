/*
 * Draws one player's seat from the state of the game and keeps nothing itself. The upper part
 * shows portrait, name and embers, the middle the wood as far as it may be seen, and the lower
 * part the dice with their result. SampleTable builds all seats anew at each showing and says
 * through isNew whether the dice should fall.
 */
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>One player at the table.</summary>
static class SampleSeat
{
    public const float Height = 290;

    const float Width = 270, DieSize = 58, Tumble = 0.45f;

    /// <summary>
    /// The name of the enum value is part of the picture's path, so renaming a wood also means
    /// renaming its picture.
    /// </summary>
    public static string PictureOf(Wood wood) => $"Kindling/{wood}";

    public static Text NameOf(Wood wood) => wood switch
    {
        Wood.Twig => Texts.Kindling.Twig,
        Wood.Branch => Texts.Kindling.Branch,
        _ => Texts.Kindling.Log,
    };

    /// <param name="isNew">Whether the dice fall now.</param>
    public static SceneObject Build(SceneObject seats, SampleGameModel game, SamplePlayer hand, string name, string portrait, bool isNew)
    {
        var isNext = game.GetExpected(hand.Id) != null && !game.IsOver;
        var seat = Ui.Node(seats, name).OnPlate(isNext ? "ItemChosen" : "Panel");
        Ui.Portrait(seat, portrait, 76).At(16, 16, 76, 76);
        // Names come from players, so they are shown as plain text without markup.
        Ui.Text(seat, name, new TextStyle { Size = 22, Bold = true, Rich = false }).Shrinking(11, wrap: true).At(104, 12, Width - 118, 38);
        Ui.Picture(seat, "UI/FlameLit").At(102, 48, 36, 44);
        MenuLook.Bold(seat, $"{hand.Embers}", 36, roughness: 0.6f).At(144, 48, 100, 44);

        // Three stages: nothing chosen yet, chosen but still hidden, and revealed. The middle one
        // shows only a sign, so that the others learn that a choice was made but not which.
        if (hand.Wood == Wood.None)
            MenuLook.Bold(seat, "…", 56, TextAlign.Centre).At(20, 108, Width - 40, 70).Colour = Colours.QuietLine;
        else if (!game.IsWoodRevealed)
            Ui.Sign(seat, "ic_confirm", Colours.QuietLine, 64).At(Width / 2 - 32, 118, 64, 64);
        else
            Ui.Picture(seat, PictureOf(hand.Wood)).At(45, 104, 180, 92);

        if (hand.Dice.Count > 0)
            ShowDice(seat, game, hand, isNew);
        else if (game.IsWoodRevealed && game.IsOnlyOneWith(hand.Wood))
            Ui.Text(seat, Texts.Kindling.OnlyOne(SampleGameModel.EmbersForTheOnlyOne), 17, TextAlign.Centre).Shrinking(13).At(14, 212, Width - 28, 26);
        return seat;
    }

    static void ShowDice(SceneObject seat, SampleGameModel game, SamplePlayer hand, bool isNew)
    {
        // Centres the row, with gaps of 8 between dice but none after the last. Three dice take 3
        // * 66 - 8 = 190, so they begin at 40.
        var left = (Width - hand.Dice.Count * (DieSize + 8) + 8) / 2;
        for (var i = 0; i < hand.Dice.Count; i++)
        {
            var die = Ui.Picture(seat, $"Kindling/Die{hand.Dice[i]}").At(left + i * (DieSize + 8), 196, DieSize, DieSize);
            if (hand.IsOut)
                die.Colour = Colours.Stone;
            // Each die starts a little after the one before it, so they land in turn.
            if (isNew)
                die.Rect.GlideFrom(new(0, 90), Tumble, delay: i * 0.08f);
        }
        var words = hand.IsOut ? Texts.Kindling.Out : Texts.Kindling.Won(hand.LastGain);
        Ui.Text(seat, words, 18, TextAlign.Centre).Shrinking(13).At(14, 256, Width - 28, 26).Colour = hand.IsOut ? Colours.OffText : Colours.Amber;
    }
}
