using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.Game;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Online.Sample;

namespace Movra.Tests;

/// <summary>Somebody before the menu of online play, with mouse and keyboard, and others who are there as well.</summary>
public abstract class WindowTest(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    static readonly (Vector2 Way, Key Key)[] ways =
        [(Vector2.UnitX, Key.Right), (-Vector2.UnitX, Key.Left), (Vector2.UnitY, Key.Up), (-Vector2.UnitY, Key.Down)];

    /// <summary>With what the player presses buttons. Letters always come from the keyboard.</summary>
    private protected ControllType Hand { get; set; } = ControllType.MOUSE_OR_TOUCH;

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    /// <summary>The window that lies open now.</summary>
    private protected MenuWindowBase Window => Scenes.FindAll<MenuWindowBase>().Single(window => window.windowCanvasGroup.Interactable);

    private protected static ISystemsProvider_core Device => Services.Get<ISystemsProvider_core>()!;
    private protected static OnlineMenu Menu => Scenes.FindAll<OnlineMenu>().Single();

    private protected static PopUpWindow? PopUp => PopUpWindow.GetFirstActivePopupInstance();
    static PopUpWindowWithMessage_core? Message => Scenes.FindAll<PopUpWindowWithMessage_core>().Find(message => message.IsVisbile);

    /// <summary>Starts the program as a player does.</summary>
    private protected void OpenMenu(int? port = null)
    {
        MainThread.Enter();
        Devices.Input = Player;
        PopUpTemplates.Register();
        new SampleSystemsInstaller(new ScriptableConnectionData(new ScriptableConnectionData(), "http", "127.0.0.1", port ?? Server.Port)).Install();
        SampleScenes.Open();
        Until(() => Scenes.FindAll<OnlineMenu>().Count > 0);
        Settle();
    }

    private protected void Press(Text button)
    {
        Settle();
        Use(() => Find<Selectable>($"{button}"));
        Settle();
    }

    private protected void Use(Component control) => Use(() => control);

    /// <param name="control">Looked for at every step: a window may show the same control anew.</param>
    void Use(Func<Component> control)
    {
        WaitWhileBusy();
        if (Hand == ControllType.MOUSE_OR_TOUCH)
        {
            Click(control());
            return;
        }
        LeadTo(control);
        Push(Key.Enter, Vector2.Zero, GamepadButton.South);
    }

    private protected void GoBack() => Push(Key.Escape, Vector2.Zero, GamepadButton.East);

    /// <summary>Pushes the focus towards where the player sees the control, and elsewhere only where that didn't help.</summary>
    void LeadTo(Func<Component> wanted)
    {
        var tried = new HashSet<(SelectableComponent?, Key)>();
        Until(() =>
        {
            var (control, focused) = (wanted(), Manager.CurrentSelectedComponent);
            if (focused?.Owner == control.Owner)
                return true;
            var aim = focused == null ? Vector2.Zero : control.Transform.ToScreen() - focused.Transform.ToScreen();
            var (way, key) = ways.OrderByDescending(it => Vector2.Dot(it.Way, aim)).FirstOrDefault(it => !tried.Contains((focused, it.Key)));
            if (key == Key.None)
            {
                // Others come and go, and the controls with them: a way that led nowhere may be open now.
                tried.Clear();
                return false;
            }
            tried.Add((focused, key));
            Push(key, way, null);
            return false;
        });
    }

    void Push(Key key, Vector2 stick, GamepadButton? button)
    {
        WaitWhileBusy();
        if (Hand != ControllType.CONTROLLER)
        {
            Push(key);
            return;
        }
        // After the keyboard, the first push only tells that the gamepad is in use again.
        Until(() =>
        {
            if (Manager.CurrentControllType != Hand)
                PushPad();
            return Manager.CurrentControllType == Hand;
        });
        PushPad();

        void PushPad()
        {
            Hold(new GamepadState(0, "Pad", stick, default, 0, 0, button is { } pressed ? 1u << (int)pressed : 0));
            Hold(new GamepadState(0, "Pad", default, default, 0, 0, 0));
        }

        void Hold(GamepadState state)
        {
            Player.Gamepads.Clear();
            Player.Gamepads.Add(state);
            Frames(1);
        }
    }

    /// <summary>Until then nothing that is pressed counts.</summary>
    static void WaitWhileBusy() => Until(() => !LoadingPopUpWindow_core.IsAnyInstanceVisible);

    /// <summary>Writes into the fields in the order in which they stand.</summary>
    private protected void Fill(params string[] texts)
    {
        var fields = Window.Owner.GetAllInChildren<InputField>();
        Assert.Equal(texts.Length, fields.Count);
        foreach (var (field, text) in fields.Zip(texts))
        {
            Click(field);
            Player.Keys.Add(Key.LeftControl);
            Push(Key.A);
            Player.Keys.Remove(Key.LeftControl);
            Write(text);
        }
    }

    /// <summary>Waits for a message and closes it.</summary>
    private protected void Answer(string message)
    {
        Until(() => Message?.MessageLabel!.Text.Contains(message) == true);
        Settle();
        Click(Message!.ConfirmButton!);
        Settle();
    }

    private protected void WaitFor<T>() where T : MenuWindowBase
    {
        Until(() => Scenes.FindAll<T>().Exists(window => window.windowCanvasGroup is { Interactable: true, Alpha: 1 }));
        Settle();
    }

    private protected void WaitForLobby()
    {
        Until(() => Scenes.FindAll<OnlineMenu>().Exists(menu => menu.lobbyWindow!.windowCanvasGroup is { Interactable: true, Alpha: 1 })
            && Device.AuthorizationSystem!.IsConnectedAndSignedIn);
        Settle();
    }

    /// <summary>Whether the open window says that somewhere.</summary>
    private protected bool Shows(string text) => Window.Owner.GetAllInChildren<Label>().Exists(label => label.Text == text);

    /// <summary>From the lobby to a seat of the player's own.</summary>
    private protected void OpenRoom(int seats = SampleGameModel.MostPlayers)
    {
        Press(Texts.Core.CreateRoomKey);
        WaitFor<NewRoomWindow>();
        Press($"{seats}");
        Press(Texts.Core.CreateRoomKey);
        WaitFor<SampleRoomWindow>();
    }

    /// <summary>From the lobby to the end of a ranked game.</summary>
    private protected void PlayAgainstComputer()
    {
        BeginAgainstComputer();
        PlayToTheEnd();
    }

    private protected void BeginAgainstComputer()
    {
        OpenRoom(seats: 2);
        Press(Texts.Lobby.Computer);
        Until(() => Window.confirmButton!.Interactable);
        Press(Texts.Core.StartGame);
        Until(() => Scenes.FindAll<SampleGameplayController>().Count == 1);
    }

    /// <summary>Takes whatever the table offers, until it tells what the game did to everybody's place.</summary>
    private protected void PlayToTheEnd(Action? others = null) => Until(() =>
    {
        Frames(10, 0.05f);
        if (PopUp is RankingChangesPopUp)
            return true;
        others?.Invoke();
        if (Scenes.FindAll<SampleTable>().Single().Owner.Find("Choices")?.GetInChildren<Button>() is { } choice
            && choice.Owner.Name != $"{Texts.Kindling.Leave}" && choice.Owner.Name != $"{Texts.Kindling.ChooseAgain}")
            Use(choice);
        return false;
    });

    /// <summary>Windows fade in and out.</summary>
    private protected static void Settle() => Frames(30, 0.05f);

    T Find<T>(string name) where T : Component
    {
        var root = PopUpWindow.GetFirstActivePopupInstance([.. Scenes.FindAll<LoadingPopUpWindow_core>()])?.Owner ?? Window.Owner;
        return root.GetAllInChildren<T>().Find(control => control.Owner.Name == name)
            ?? throw new InvalidOperationException($"{root.Name} has no \"{name}\"");
    }
}
