/*
 * Lets a player fill in the form for a new room and hands the result to roomCreatorWindow, which
 * is given it as RoomCreationData. Build creates the controls, OnCreated ties them to Refresh and
 * to the confirm action, and OnEnabled prepares the name and password for whoever is signed in.
 * Refresh is the one place that decides whether the form is complete; OnConfirmButtonClicked
 * relies on the button state it leaves behind. Whoever opens the window has to set
 * roomCreatorWindow first.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.RoomCreation;
using Movra.Online;
using Movra.Runtime;
using static Movra.ControllersAndViews.Fireside;

namespace Movra.ControllersAndViews.Online;

/// <summary>Asks how many may play a new game, how fast, and whether only friends can join.</summary>
public sealed class NewRoomWindow : MultiplayerWindowTemplate_core
{
    /// <summary>
    /// Also the offset between a seat choice and its place in _seats: index 0 stands for two
    /// players.
    /// </summary>
    const int FewestPlayers = 2;

    /// <summary>
    /// The dropdown is filled in this order and its value is used as an index into this array, so
    /// both follow when an entry is moved.
    /// </summary>
    static readonly TimeLimit[] Paces =
        [TimeLimit.FiveMinutes, TimeLimit.OneDay, TimeLimit.TwoDays, TimeLimit.ThreeDays, TimeLimit.OneWeek, TimeLimit.NoLimit];

    InputField _name = null!, _password = null!;
    List<Toggle> _seats = null!;
    Dropdown _pace = null!;
    Toggle _isLocked = null!;
    SceneObject _lock = null!;
    Label _meaningOfLock = null!;

    /// <summary>Who has filled in the form.</summary>
    string _player = "";

    /// <summary>Makes the room and leads there.</summary>
    public MenuWindowBase roomCreatorWindow { get; set; } = null!;

    /// <summary>Of games that everybody can join: with a password, friends could give each other victories.</summary>
    public MatchType_core MatchType { get; set; }

    public static NewRoomWindow Build(SceneObject stage, int mostPlayers)
    {
        const float half = 292, right = Left + Inner - half, line = 200, gap = 12, height = 540;
        var window = AtTheSide(stage, Texts.Core.CreateRoomKey, height);
        return window.Transform.Parent!.Owner.Add<NewRoomWindow>(it =>
        {
            it._name = Field(window, Texts.Lobby.GameName, Left, 116, Inner);
            it._name.CharacterLimit = PlayerText.LongestName;

            Ui.Text(window, Texts.Lobby.Seats, 18).Shrinking(14).At(Left + 2, line, half - 4, 24);
            var seats = window.Add<ToggleGroup>();
            // The choices and the gaps between them fill the half exactly. With mostPlayers 4
            // there are three choices: (292 + 12) / 3 - 12 is about 89.3, and three of those plus
            // two gaps of 12 make 292 again. mostPlayers has to be at least 2.
            var width = (half + gap) / (mostPlayers - FewestPlayers + 1) - gap;
            it._seats = [.. Enumerable.Range(FewestPlayers, mostPlayers - FewestPlayers + 1).Select(count =>
                Ui.Choice(window, $"{count}", seats, isOn: count == mostPlayers, FooterHeight)
                    .At(Left + (count - FewestPlayers) * (width + gap), line + 26, width, FooterHeight))];
            // Among many a number has no room for margins.
            it._seats.ForEach(seat => seat.Owner.Get<HorizontalGroup>()!.Padding = default);

            Ui.Text(window, Texts.Lobby.TimeToMove, 18).Shrinking(14).At(right + 2, line, half - 4, 24);
            it._pace = Ui.Dropdown(window, [.. Paces.Select(MultiplayerRoomSlotView_core.NameOf)]).At(right, line + 26, half, FooterHeight);

            it._isLocked = Tick(window, Texts.Lobby.WithPassword, 296).At(Left + 1, 296, half, 42);
            // Password field and message hang under this node, so that one switch in Refresh hides
            // both.
            it._lock = Ui.Node(window, "Lock");
            it._password = Field(it._lock, Texts.Core.Password, Left, 344, Inner);
            it._password.CharacterLimit = PlayerText.LongestName;
            it._meaningOfLock = Ui.Text(it._lock, Texts.Core.RankedGameMessage, 18).Shrinking(14).At(right + 2, 300, half - 4, 34);
            it.backButton = Back(window, height);
            it.confirmButton = Next(window, Texts.Core.CreateRoomKey, height);
        });
    }

    /// <summary>Most players wish for what is chosen already. A password may still be missing.</summary>
    public override SelectableComponent? DefaultSelectableComponent =>
        confirmButton!.Interactable ? confirmButton.Owner.Get<SelectableComponent>() : base.DefaultSelectableComponent;

    public override void OnConfirmButtonClicked()
    {
        // Submitting either text field leads here as well, even while the form is incomplete.
        if (!confirmButton!.Interactable)
            return;
        // With the third seat choice on, FindIndex gives 2 and the room is for 2 + 2 = 4 players.
        // A locked room is Normal whatever MatchType says, and an unlocked one gets no password
        // even if the hidden field still holds text.
        switchToWindow(roomCreatorWindow, new Dictionary<string, object>
        {
            [RoomAutoCreatorWindow_core.RoomCreationDataParamKey] = new RoomCreationData
            {
                displayName = _name.Text.Trim(), maxPlayers = FewestPlayers + _seats.FindIndex(seats => seats.IsOn),
                timeLimit = Paces[_pace.Value], matchType_Core = _isLocked.IsOn ? MatchType_core.Normal : MatchType,
                passwordProtected = _isLocked.IsOn, password = _isLocked.IsOn ? _password.Text : null,
            },
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _name.ValueChanged.Add(_ => Refresh());
        _password.ValueChanged.Add(_ => Refresh());
        _name.Submitted.Add(_ => OnConfirmButtonClicked());
        _password.Submitted.Add(_ => OnConfirmButtonClicked());
        _isLocked.ValueChanged.Add(isOn =>
        {
            // Refresh goes first because it activates the node that holds the password field.
            Refresh();
            if (isOn)
                Write(_password);
        });
    }

    /// <summary>What was chosen last time is likely to be wished again, but not by somebody else.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        FollowSession();
        var player = systemsProvider!.AuthorizationSystem!;
        // Another user starts with an empty name and password. Seats, pace and the lock stay as
        // they were left.
        if (_player != player.UserID)
            (_player, _name.Text, _password.Text) = (player.UserID, "", "");
        // A name of nothing but spaces counts as missing and gives way to the display name; if
        // that is empty, the username steps in.
        if (_name.Text.Trim() == "")
            _name.Text = systemsProvider.AccountManagementSystem!.GetLocalDisplayName();
        if (_name.Text == "")
            _name.Text = player.GetLocalUsername();
        // MatchType can be set without any control changing, so the message that depends on it is
        // brought up to date here.
        Refresh();
    }

    /// <summary>
    /// The name is judged without its outer spaces, the password as typed: a single space is no
    /// name, but it is a password. The message about ranked games needs both a Ranked MatchType and
    /// the lock, since it lies under _lock.
    /// </summary>
    void Refresh()
    {
        _lock.SetActive(_isLocked.IsOn);
        _meaningOfLock.Owner.SetActive(MatchType == MatchType_core.Ranked);
        confirmButton!.Interactable = _name.Text.Trim() != "" && (!_isLocked.IsOn || _password.Text != "");
    }
}
