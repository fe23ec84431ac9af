/*
 * Keeps one card per game in promotionViews and lets the picker hold just those cards whose
 * picture has come. Build lays out the window; OnCreated then connects the picker and the
 * manager's download event. Opening the window and that event both lead to refreshPromotionsList,
 * which matches cards to games by index. Each card reports when it appears or vanishes, and that
 * report puts it into the picker or takes it out.
 */
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The maker's other games, as cards to page through. A card is there once its picture is.</summary>
public class PromotionWindow_core : MainMenuWindowTemplate_core
{
    readonly List<PromotionalListElement> promotionViews = [];
    HorizontalPicker promotionsPicker = null!;
    SceneObject _waiting = null!;

    public override SelectableComponent? DefaultSelectableComponent => promotionsPicker.Owner.Get<SelectableComponent>();

    public static PromotionWindow_core Build(SceneObject stage) => Build<PromotionWindow_core>(stage);

    public static T Build<T>(SceneObject stage) where T : PromotionWindow_core, new()
    {
        const float width = 1080, height = 656, margin = 44;
        var sheet = MenuLook.Sheet(stage, "Other games");
        var frame = MenuLook.Window(sheet, Texts.Core.OtherGames, (Ui.Reference.X - width) / 2, 30, width, height);
        var place = Ui.Column(frame, "Cards").At(margin, 108, width - 2 * margin, 470);
        return sheet.Add<T>(it =>
        {
            it.promotionsPicker = HorizontalPicker.Build(place, PromotionalListElement.Height, spacing: 18);
            it._waiting = Ui.Node(frame, "Not loaded yet");
            it.backButton = MenuLook.BackButton(frame, margin, height - 84, 200, Fireside.FooterHeight);
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        promotionsPicker.Owner.Add<SelectableHorizontalPicker>().OnClicked += _ =>
        {
            // Confirming the picker presses the button of the middle card. Nothing happens if the
            // picker is empty or that button is hidden for want of a link.
            if (PromotionInMiddle is { openURLButton: { Owner.ActiveInHierarchy: true } button })
                EventSystem.Submit(button.Owner);
        };
        // The plate of a button depends on which card is in the middle, so the one that left it
        // must be refreshed as well as the one that came.
        promotionsPicker.OnCurrentElementChanged += _ => promotionViews.ForEach(card => card.openURLButton.RefreshState(instant: false));
        CrosspromotionManager_core.Instance.OnCrosspromotionInfoDownloaded += OnCrosspromotionInfoDownloaded;
    }

    protected override void OnDestroyed()
    {
        if (CrosspromotionManager_core.IsInstanceActive)
            CrosspromotionManager_core.Instance.OnCrosspromotionInfoDownloaded -= OnCrosspromotionInfoDownloaded;
    }

    protected override void OnEnabled()
    {
        // A web address already shown or still loading is ignored by the cards, while a failed one
        // was forgotten there, so opening the window again gives it another try.
        refreshPromotionsList(forceLoadFromDefaultData: false);
        base.OnEnabled();
    }

    PromotionalListElement? PromotionInMiddle => promotionsPicker.CurrentElement?.Owner.Get<PromotionalListElement>();

    protected virtual void OnCrosspromotionInfoDownloaded(PromotionInfoList list) => refreshPromotionsList(forceLoadFromDefaultData: false);

    /// <param name="forceLoadFromDefaultData">Shows the games that this one ships with, even if the server has named others.</param>
    protected virtual void refreshPromotionsList(bool forceLoadFromDefaultData)
    {
        var games = CrosspromotionManager_core.Instance.GetCurrentPromotionInfo(out _, forceLoadFromDefaultData).PromotionsList;
        for (var i = 0; i < games.Count; i++)
        {
            // Cards are reused, and a round adds one at most: with 2 cards and 3 games, i = 2
            // makes the third.
            if (i == promotionViews.Count)
                promotionViews.Add(AddCard());
            promotionViews[i].Setup(games[i]);
        }
        // With 5 cards and 3 games, the cards at 3 and 4 go. Some may not be in the picker, as
        // their picture hasn't come.
        foreach (var card in promotionViews.Skip(games.Count))
        {
            promotionsPicker.RemoveElement(card.Rect, destroy: false);
            card.Owner.Destroy();
        }
        // After the loop, because Skip still reads the list during it. The number to remove can't
        // be negative, since the first loop made at least as many cards as there are games.
        promotionViews.RemoveRange(games.Count, promotionViews.Count - games.Count);
    }

    PromotionalListElement AddCard()
    {
        PromotionalListElement card = null!;
        // The function captures the variable and not its value, so later calls compare with the
        // finished card although it is still null here.
        card = PromotionalListElement.Build(_waiting, () => PromotionInMiddle == card ? PlateSet.Amber : PlateSet.Paper);
        // The handlers are connected before Setup runs, which can show a stored picture at once;
        // the card would otherwise miss its way into the picker.
        card.OnPromotionClicked += OnPromotionClicked;
        card.OnPromotionElementVisibleStateChanged += OnPromotionListElementVisibleStateChanged;
        card.OnImageDownloadFinished += onPromotionImageDownloadFinished;
        return card;
    }

    protected virtual void OnPromotionListElementVisibleStateChanged(PromotionalListElement card)
    {
        if (card.IsMainTextureLoaded)
            promotionsPicker.AddElement(card.Rect);
        else
            promotionsPicker.RemoveElement(card.Rect, destroy: false);
    }

    /// <summary>It may also have failed.</summary>
    protected virtual void onPromotionImageDownloadFinished(PromotionalListElement card) { }

    /// <summary>
    /// Brings the card to the middle without opening anything; the link belongs to the card's own
    /// button.
    /// </summary>
    protected virtual void OnPromotionClicked(PromotionalListElement card) => promotionsPicker.SwitchPickerToElement(card.Rect, animated: true);
}
