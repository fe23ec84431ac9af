/*
 * Shows one PromotionInfo and turns what happens to its main picture into events for the window.
 * Setup can be called again with another game and then overwrites what the card showed. The main
 * picture decides through RefreshVisibility whether the card is seen; the icon has no say in it.
 * Presses go two ways: the card raises OnPromotionClicked, while its button opens the link.
 */
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>One of the maker's other games, with a way to it. It is invisible until its picture is there.</summary>
public sealed partial class PromotionalListElement : Component
{
    public const string BuyLocalizationKey = "Buy", SeeInGooglePlayLocalizationKey = "See in Google Play", MoreLocalizationKey = "More...";

    string promoURL = "";

    public delegate void OnPromotionSelectHandler(PromotionalListElement element);
    public delegate void OnPromotionElementVisibleStateChangedHandler(PromotionalListElement element);

    /// <summary>Raised when the card is pressed beside its button.</summary>
    public event OnPromotionSelectHandler? OnPromotionClicked;
    /// <summary>
    /// Follows a download of the main picture, whether it succeeded or failed; a picture that ships
    /// with the game doesn't raise it.
    /// </summary>
    public event OnPromotionSelectHandler? OnImageDownloadFinished;
    public event OnPromotionElementVisibleStateChangedHandler? OnPromotionElementVisibleStateChanged;

    public CanvasGroup canvasGroup { get; set; } = null!;
    public Button cardButton { get; set; } = null!;
    public Button openURLButton { get; set; } = null!;
    public Localize openURLButtonTitleLocalization { get; set; } = null!;
    public Label priceLabel { get; set; } = null!;
    public Label gameTitleLabel { get; set; } = null!;

    /// <summary>Holds a localized label.</summary>
    public SceneObject saleLabel { get; set; } = null!;
    public DownloadImageFromURL mainImage { get; set; } = null!;
    public DownloadImageFromURL iconImage { get; set; } = null!;

    public bool FailedToDownloadImage { get; private set; }
    public bool IsMainTextureLoaded => mainImage.IsAnyTextureLoaded;

    public static string GetToStoreCTALocalizationKey() =>
        PlatformVerifier.IsCurrentPlatform(PlatformVerifier.PlatformType.GooglePlay) ? SeeInGooglePlayLocalizationKey : BuyLocalizationKey;

    public void Setup(PromotionInfo game)
    {
        // A stored or shipped picture appears at once, so the window may add the card to its
        // picker before the texts below are set.
        Show(mainImage, game.MainImageURL);
        Show(iconImage, game.IconURL);
        gameTitleLabel.Owner.SetActive(game.GameTitle.Length > 0);
        gameTitleLabel.Text = game.GameTitle;
        priceLabel.Owner.SetActive(game.Price.Length > 0);
        priceLabel.Text = game.Price;
        saleLabel.SetActive(game.CrossPromoType != CrossPromoType.Regular);
        if (saleLabel.ActiveSelf)
            saleLabel.GetInChildren<Localize>(inactive: true)?.SetKey(PromotionInfo.GetLocalizationKeyForCrossPromoType(game.CrossPromoType));
        promoURL = game.PromoURL;
        openURLButtonTitleLocalization.SetKey(game.IsStoreURL ? GetToStoreCTALocalizationKey() : MoreLocalizationKey);
        // Hidden without a link, which also keeps the window from pressing it for the middle card.
        openURLButton.Owner.SetActive(promoURL.Length > 0);
        RefreshVisibility();
    }

    protected override void OnCreated()
    {
        cardButton.Clicked.Add(() => OnPromotionClicked?.Invoke(this));
        openURLButton.Clicked.Add(OpenPage);
        mainImage.OnImageVisibleStateChanged += _ => RefreshVisibility();
        mainImage.OnDownloadFinished += _ =>
        {
            // Judged by what is seen and not by the download: if that fails while the picture
            // stored last time is shown, this is false.
            FailedToDownloadImage = !IsMainTextureLoaded;
            OnImageDownloadFinished?.Invoke(this);
        };
    }

    static void Show(DownloadImageFromURL picture, string addressOrName)
    {
        // A name passes through here without effect and is looked up below. SetSprite also clears
        // the address, so a download still under way for the former game is dropped when it ends.
        picture.SetupURL(addressOrName);
        if (!WebRequests.IsWebAddress(addressOrName))
            picture.SetSprite(SpritesManager_core.GetSprite(addressOrName, SpritesManager_core.CrosspromotionAtlasName));
    }

    void OpenPage()
    {
        if (promoURL.Length == 0)
            return;
        AnalyticsHelper_core.Instance.LogOpenCrosspromotionLink(gameTitleLabel.Text);
        WebOpener.OpenURL(promoURL);
    }

    void RefreshVisibility()
    {
        var alpha = IsMainTextureLoaded ? 1 : 0;
        // The event marks a change between seen and unseen. Swapping one shipped picture for
        // another leaves alpha at 1, so the window isn't told and the card stays in the picker.
        if (canvasGroup.Alpha == alpha)
            return;
        canvasGroup.Alpha = alpha;
        OnPromotionElementVisibleStateChanged?.Invoke(this);
    }
}
