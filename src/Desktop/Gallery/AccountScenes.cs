using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Registration;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.SignIn;
using Movra.Game;
using Movra.Game.Gallery;
using Movra.Logic;
using Movra.Online;
using Movra.Runtime;

namespace Movra.Desktop.Gallery;

/// <summary>The ways into the online part, and what a player can change there.</summary>
static class AccountScenes
{
    public static readonly GalleryScene[] All =
    [
        new("Sign in", stage => SignIn(stage, hasAgreed: true, "mira@example.org", "embers and ash"), IsWhole: true),
        new("Sign in first", stage => SignIn(stage, hasAgreed: false), IsWhole: true),
        new("Sign in refused", SignInRefused, IsWhole: true),
        new("Registration", Register, IsWhole: true),
    ];

    static SignInWindow_core SignIn(SceneObject stage, bool hasAgreed, params string[] texts)
    {
        IAuthorizationSystem_core authorization = null!;
        authorization = Invented.Of<IAuthorizationSystem_core>((nameof(authorization.SignIn), _ =>
        {
            Routines.After(0.5f, () => Invented.Raise(authorization, nameof(authorization.OnSignInFailed), "LKey_Core_Invalid email or password"));
            return null;
        }));
        GlobalPrefs_core.Instance.PrivacyPolicy = hasAgreed;
        return Show(stage, SignInWindow_core.Build, texts, (nameof(ISystemsProvider_core.AuthorizationSystem), _ => authorization));
    }

    static void SignInRefused(SceneObject stage)
    {
        var window = SignIn(stage, hasAgreed: true, "mira@example.org", "embers and ash");
        Routines.After(0.5f, () => EventSystem.Submit(window.confirmButton!.Owner), linkedTo: stage);
    }

    static void Register(SceneObject stage)
    {
        GlobalPrefs_core.Instance.PrivacyPolicy = true;
        Show(stage, RegistrationWindow_core.Build, ["mira@example.org", "", "mira", "Mira of the Marsh"]);
    }

    /// <summary>Opens a window before the camp, with texts in its fields in the order in which they stand.</summary>
    static T Show<T>(SceneObject stage, Func<SceneObject, T> build, string[] texts,
        params (string Member, Func<object?[], object?> Answer)[] systems) where T : MenuWindowBase
    {
        MenuCamp.BuildSurroundings();
        Services.Bind(Invented.Of<ISystemsProvider_core>(systems));
        var window = build(stage).Closed();
        foreach (var (field, text) in window.Owner.GetAllInChildren<InputField>(inactive: true).Zip(texts))
            field.SetTextWithoutNotify(text);
        Routines.After(0, () => Routines.Run(MenuWindowBase.ShowWindow(window, null)), linkedTo: stage);
        return window;
    }
}
