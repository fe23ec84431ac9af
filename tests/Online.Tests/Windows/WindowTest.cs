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
    /// <summary>The window that lies open now.</summary>
    private protected MenuWindowBase Window => Scenes.FindAll<MenuWindowBase>().Single(window => window.windowCanvasGroup.Interactable);

    private protected static ISystemsProvider_core Device => Services.Get<ISystemsProvider_core>()!;
    private protected static OnlineMenu Menu => Scenes.FindAll<OnlineMenu>().Single();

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
        Until(() => !LoadingPopUpWindow_core.IsAnyInstanceVisible);
        Click(Find<Selectable>($"{button}"));
        Settle();
    }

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

    /// <summary>Windows fade in and out.</summary>
    private protected static void Settle() => Frames(30, 0.05f);

    T Find<T>(string name) where T : Component
    {
        var root = PopUpWindow.GetFirstActivePopupInstance([.. Scenes.FindAll<LoadingPopUpWindow_core>()])?.Owner ?? Window.Owner;
        return root.GetAllInChildren<T>().Find(control => control.Owner.Name == name)
            ?? throw new InvalidOperationException($"{root.Name} has no \"{name}\"");
    }
}
