using System.Collections;
using System.Numerics;
using Movra.Online.Data.Chat;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;

/// <summary>Tells one thing in passing, on paper, and leaves by itself.</summary>
public class PopUpNotificationView_core : MessageBarView_core
{
    public const float Width = 344, Height = 68;

    const float FullVisibleTime = 3.75f, MoveSeconds = 0.45f, FadeSeconds = 0.9f;

    CanvasGroup mainCanvasGroup = null!;

    /// <param name="add">Makes the pop-up, on the place that it gets.</param>
    public static PopUpNotificationView_core Build(
        SceneObject panel, Func<SceneObject, PopUpNotificationView_core> add, Action<MessageParameters> clicked)
    {
        var popUp = Ui.Node(panel, "News").OnPlate("Note");
        var view = add(popUp);
        view.mainCanvasGroup = popUp.Add<CanvasGroup>();
        popUp.Add<Button>(button => button.Transition = Transition.None).Clicked.Bind(() => clicked(view.Parameters!));
        return view;
    }

    /// <summary>A routine that ends when the pop-up is gone.</summary>
    /// <param name="from">Where it comes in, seen from its place.</param>
    public virtual IEnumerator PresentPopupNotification(Vector2 from)
    {
        var place = Rect.AnchoredPosition;
        Rect.AnchoredPosition += from;
        yield return Tween.To(() => Rect.AnchoredPosition, value => Rect.AnchoredPosition = value, place, MoveSeconds, Rect).Ease(Eases.InOutCubic);
        yield return Wait.Seconds(FullVisibleTime);
        yield return mainCanvasGroup.FadeTo(0, FadeSeconds).Ease(Eases.Linear);
    }

    protected override void setupView(MessageParameters news)
    {
        if (news.UserId != "")
            Ui.Portrait(Owner, Faces.PortraitOf(news.UserId), 48).At(14, 10, 48, 48);
        else
            Ui.Sign(Owner, news.Sign, Colours.Ink, 36).At(20, 16, 36, 36);
        Add(news.Title, new TextStyle { Size = 19, Bold = true, Rich = false, Roughness = 0.4f }, 8, 26, smallest: 14);
        // What somebody said is cut; what we say ourselves becomes smaller first.
        Add(news.Words, new TextStyle { Size = 17, Rich = false }, 33, 24, smallest: news.CustomData is ChatMessageInfo_core ? 17 : 13);
    }

    void Add(string text, TextStyle style, float top, float height, float smallest)
    {
        const float left = 76, width = Width - 92;
        var label = Ui.Text(Owner, "", style).Shrinking(smallest).At(left, top, width, height);
        label.Colour = Colours.Ink;
        label.Text = Cut(label, text, width * style.Size / smallest);
    }

    /// <summary>One line, of which the end may be missing.</summary>
    static string Cut(Label label, string text, float width)
    {
        if (label.MeasureWidth(text) <= width)
            return text;
        var (fits, tooLong) = (0, text.Length);
        while (tooLong - fits > 1)
        {
            var middle = (fits + tooLong) / 2;
            if (label.MeasureWidth($"{text[..middle]} ...") <= width)
                fits = middle;
            else
                tooLong = middle;
        }
        return $"{text[..fits].TrimEnd()} ...";
    }
}
