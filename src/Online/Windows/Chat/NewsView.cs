/*
 * Lays out one piece of news: a sign, three lines of text and, if the way is open, a button. Build
 * stores what a click does, and setupView draws the row whenever Setup of the base class finds
 * that it reads differently.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>What the server has told, and the way to the game that it is about.</summary>
public sealed class NewsView : MessageBarView_core
{
    /// <summary>
    /// Gets the row itself, so that the receiver can look up its current Parameters.
    /// </summary>
    Action<NewsView> _clicked = null!;

    public static NewsView Build(SceneObject list, Action<NewsView> clicked) =>
        Ui.Column(list, "News", spacing: 0).Add<NewsView>(it => it._clicked = clicked);

    protected override void setupView(MessageParameters news)
    {
        var row = Ui.Row(Owner, news.Title, spacing: 12, new Padding(14, 12, 9, 9)).OnPlate("Item");
        Ui.Sign(row, news.Sign, news.IsNew ? Colours.Amber : Colours.OffText, 28);
        var words = Ui.Column(row, "Words", spacing: 1).Growing();
        Add(news.Title, 19, news.IsNew ? Colours.Light : Colours.Text, isBold: true);
        Add(news.Words, 18, Colours.Text);
        Add(news.When, 16, Colours.OffText);
        if (news.Button != "")
        {
            // The width is that of the words plus 36, kept from 124 to 164: words 100 wide give
            // 136, words 60 wide give 124.
            var button = Ui.Button(row, news.Button, () => _clicked(this), news.IsNew ? PlateSet.Paper : PlateSet.Outline, height: 38).Owner;
            // In some languages the words are long.
            button.Sized(width: Math.Clamp(button.GetInChildren<Label>(inactive: true)!.MeasureWidth(news.Button) + 36, 124, 164));
        }

        // Rich is off, so that markup inside a name or message is shown as plain text.
        void Add(string text, float size, Vector4 colour, bool isBold = false)
        {
            var label = Ui.Text(words, text, new TextStyle { Size = size, Bold = isBold, Rich = false });
            (label.Wrap, label.Colour) = (true, colour);
        }
    }
}
