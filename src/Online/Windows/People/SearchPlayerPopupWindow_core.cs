/*
 * Asks for a player's name or e-mail address and hands the player found to whoever opened the
 * window. Instance creates the window from a template, InjectSystems connects it to the users
 * system, and Show opens it, in this order. OnFindButtonClicked sends the request, and the answer
 * comes back through one of two events of the users system. IsSearching ties it together: it bars
 * a second request, decides whether an answer is heard, and goes with the look that ShowSearch
 * gives the controls.
 */
using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Users;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;

/// <summary>Finds a player by name or by e-mail address. A game that has one of its own registers it as the template.</summary>
public class SearchPlayerPopupWindow_core : PopUpWindow<SearchPlayerPopupWindow_core>
{
    public const string Template = "Find Player";

    const float Width = 580, ButtonWidth = 190;

    public delegate void OnCloseWithUserFoundEventHandler(IOnlineUser_core user);

    InputField inputField = null!;
    Button findUserButton = null!, cancelSearchButton = null!;
    SceneObject loadingIconImage = null!, editInputIconImage = null!;
    IUsersSystem_core? usersSystem;
    OnCloseWithUserFoundEventHandler? OnCloseWithUserFound;

    /// <summary>
    /// CreateOnce gives null while no template is registered under this name. Then the window's own
    /// Build is registered and creation tried again, so a template registered earlier is the one
    /// used.
    /// </summary>
    public static SearchPlayerPopupWindow_core Instance
    {
        get
        {
            if (CreateOnce(Template) is { } popUp)
                return popUp;
            Templates.Register(pathToPopUpPrefabs + Template, Build<SearchPlayerPopupWindow_core>);
            return CreateOnce(Template)!;
        }
    }

    /// <summary>Whether an answer is awaited. One that comes later is for nobody.</summary>
    public bool IsSearching { get; private set; }

    public void InjectSystems(ISystemsProvider_core systemsProvider)
    {
        // Leaving the former system first keeps a second call from subscribing twice, which would
        // handle each answer twice.
        StopListening();
        usersSystem = systemsProvider.UsersSystem!;
        usersSystem.OnOnlineUserFoundByNameOrEmail += OnUserInfoFound;
        usersSystem.OnFindUserByNameOrEmailFailed += OnUserInfoNotFound;
    }

    /// <summary>
    /// Clears what the last search left behind and replaces its receiver. Either handler may be
    /// null.
    /// </summary>
    public virtual void Show(OnCloseWithUserFoundEventHandler? onFound, OnCloseWindowOptionHandler? onClosed)
    {
        inputField.Text = "";
        ShowSearch(false);
        OnCloseWithUserFound = onFound;
        OnClose += onClosed;
        showWindow(defaultAnchorPosition);
    }

    /// <summary>
    /// Ends the wait before closing, so an answer that comes while the window fades is dropped. The
    /// controls stay as they are until Show resets them.
    /// </summary>
    public override void Close()
    {
        IsSearching = false;
        base.Close();
    }

    /// <summary>
    /// Build makes the find button the confirm button too, so confirming begins a search.
    /// </summary>
    public override void OnConfirmButtonClicked() => OnFindButtonClicked();

    /// <summary>While it searches the window stays, so there is nothing but the button to be heard.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        findUserButton.Owner.Get<PlaySoundOnClick>()!.Enabled = true;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        inputField.Submitted.Add(_ => OnFindButtonClicked());
        cancelSearchButton.Clicked.Add(OnCancelSearchButtonClicked);
    }

    protected override void OnShowAnimationEnded() => BeginToWrite();

    protected override void SelectDefaultSelectable() => inputField.Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.LEFT, true);

    protected override void OnDestroyed()
    {
        // The users system would otherwise go on holding and calling the handlers of a destroyed
        // window.
        StopListening();
        base.OnDestroyed();
    }

    void StopListening()
    {
        // Null if the window is destroyed, or first injected, with no system set before.
        if (usersSystem == null)
            return;
        usersSystem.OnOnlineUserFoundByNameOrEmail -= OnUserInfoFound;
        usersSystem.OnFindUserByNameOrEmailFailed -= OnUserInfoNotFound;
    }

    protected virtual void OnFindButtonClicked()
    {
        var text = inputField.Text.Trim();
        // Spaces alone count as empty. Submitting the field leads here as well as the button,
        // hence the checks for a running search and a closing window.
        if (text == "" || IsSearching || IsClosing)
            return;
        // The request holds one key: a text with the form of an e-mail address goes as userEmail,
        // one like "Ann" as userDisplayname.
        var key = StringValider.IsValidEmailAdress(text) ? "userEmail" : "userDisplayname";
        // The search must be marked before the request, or an answer given during the call would
        // be dropped.
        ShowSearch(true);
        // False means the request wasn't taken, so no answer is waited for.
        if (!usersSystem!.RequestInfoAboutUserOfNameOrEmail(new() { [key] = text }))
            onNotConnected();
    }

    /// <summary>
    /// The request isn't called back; its answer is passed over while IsSearching is false.
    /// </summary>
    protected virtual void OnCancelSearchButtonClicked()
    {
        ShowSearch(false);
        BeginToWrite();
    }

    protected virtual void OnUserInfoFound(IOnlineUser_core user)
    {
        if (!IsSearching)
            return;
        // Kept before closing, so that nothing Close sets off can replace it. The receiver is
        // called last and may open a window of its own.
        var found = OnCloseWithUserFound;
        Close();
        found?.Invoke(user);
    }

    /// <summary>What was written stays, to be mended.</summary>
    void OnUserInfoNotFound(string error)
    {
        if (!IsSearching)
            return;
        // The error is a localization key. The one for a lost connection has its own message; all
        // others are shown as no result.
        if (error == PopUpWindowWithMessage_core.CouldNotConnectLocalizationKey)
            onNotConnected();
        else
            onNoResultFound();
    }

    void onNotConnected()
    {
        ShowSearch(false);
        PopUpWindowWithMessage_core.ShowCloudNotConnectToServerPopUp();
    }

    protected virtual void onNoResultFound()
    {
        ShowSearch(false);
        PopUpWindowWithMessage_core.Instance.Show(LanguageManager.GetLocalized("LKey_Core_NoResult"));
    }

    /// <summary>
    /// The one place that switches the controls, so that they agree with IsSearching: either flame
    /// and stop button with a locked field, or glass and find button with an open one.
    /// </summary>
    void ShowSearch(bool isSearching)
    {
        IsSearching = isSearching;
        inputField.Interactable = !isSearching;
        loadingIconImage.SetActive(isSearching);
        editInputIconImage.SetActive(!isSearching);
        findUserButton.Owner.SetActive(!isSearching);
        cancelSearchButton.Owner.SetActive(isSearching);
    }

    void BeginToWrite()
    {
        inputField.Select();
        inputField.Activate();
    }

    public static SceneObject Build<T>() where T : SearchPlayerPopupWindow_core, new()
    {
        var place = new SceneObject("Find player", flat: true);
        place.Rect.Fill();
        var shade = Ui.Node(place, "Shade");
        shade.Add<Image>(image => image.Colour = Colours.Ink.Fade(0.6f));
        var panel = Ui.Node(place, "Panel");
        var window = Ui.Window(panel, MenuLook.InCapitals(Texts.Core.FindPlayer), Width);
        Ui.Text(window, Texts.Lobby.FindBy, 20, TextAlign.Centre).Wrap = true;
        var row = Ui.Row(window, "Name", spacing: 14);
        var flame = Ui.Waiting(row, 44);
        var glass = Ui.Sign(row, "Search", Colours.Amber, 34);
        var field = Ui.InputField(row);
        field.Owner.Growing();
        var buttons = Ui.Row(window, "Buttons", spacing: 28, new Padding(0, 0, 10, 0));
        buttons.Get<HorizontalGroup>()!.Alignment = new(0.5f);
        var cancel = Ui.Button(buttons, Texts.Core.Cancel, plates: PlateSet.Outline);
        var find = Ui.Button(buttons, Texts.Lobby.Find, plates: PlateSet.Amber);
        var stop = Ui.Button(buttons, Texts.Lobby.StopSearching, plates: PlateSet.Paper);
        // Find and stop take each other's place, so one width keeps the row from jumping: two
        // buttons and the gap take 190 + 28 + 190 = 408 of the window's 580.
        foreach (var button in (ReadOnlySpan<Button>)[cancel, find, stop])
            button.Owner.Sized(width: ButtonWidth);
        var popUp = place.Add<T>(it =>
        {
            (it.background, it.bakcgroundClickDetector, it.mainWindowTransform) = (shade, shade.Add<UIOnClickEventDetector>(), panel.Transform);
            (it.CancelButton, it.ConfirmButton, it.findUserButton, it.cancelSearchButton) = (cancel, find, find, stop);
            (it.inputField, it.loadingIconImage, it.editInputIconImage) = (field, flame, glass.Owner);
        });
        Focus.AddTo(window);
        return popUp.Owner;
    }
}
