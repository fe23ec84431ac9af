/*
 * Builds gallery scenes for signing in, registration, account settings, feedback, reports and
 * ranking, with invented systems and players behind them. The window scenes go through the generic
 * Show, which binds the systems, builds the window, fills its fields and schedules its opening.
 * Report and Ranking instead open a shared instance from a local function, which a button can call
 * again. Shared state that a scene sets, such as the privacy consent in GlobalPrefs_core, is set
 * before its window is built.
 */
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.FeedbackWindow;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.AccountSettings;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Registration;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ResetPassword;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.SignIn;
using Movra.ControllersAndViews.Views.Popups;
using Movra.Core.ControllersAndViews.Menu.Reports;
using Movra.Core.ControllersAndViews.Popup;
using Movra.Game;
using Movra.Game.Gallery;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Actors;
using Movra.Online.Nakama;
using Movra.Online.Nakama.Messages;
using Movra.Runtime;

namespace Movra.Desktop.Gallery;

/// <summary>The ways into the online part, and what a player can change there.</summary>
static class AccountScenes
{
    /// <summary>
    /// The lambdas only hold the arguments; nothing is built until a scene is called. Some entries
    /// share a function, such as both Account scenes, so a change to it shows in each of them.
    /// </summary>
    public static readonly GalleryScene[] All =
    [
        new("Sign in", stage => SignIn(stage, hasAgreed: true, "mira@example.org", "embers and ash"), IsWhole: true),
        new("Sign in first", stage => SignIn(stage, hasAgreed: false), IsWhole: true),
        new("Sign in refused", SignInRefused, IsWhole: true),
        new("Registration", Register, IsWhole: true),
        new("New password", stage => Show(stage, MultiplayerResetPasswordWindow_core.Build, ["mira@example"]), IsWhole: true),
        new("Account", stage => Account(stage, "mira", "mira@example.org"), IsWhole: true),
        new("Quick account", stage => Account(stage, "Guest 4711", email: ""), IsWhole: true),
        new("Feedback online", Feedback, IsWhole: true),
        new("Report", stage => Report(stage, isComplete: true), IsWhole: true),
        new("Report, empty", stage => Report(stage, isComplete: false), IsWhole: true),
        new("Ranking", Ranking, IsWhole: true),
    ];

    /// <summary>
    /// Returns the window because SignInRefused needs its button. Without texts the fields stay as
    /// they were built.
    /// </summary>
    static SignInWindow_core SignIn(SceneObject stage, bool hasAgreed, params string[] texts)
    {
        // Declared before it gets its value because the local function below captures it.
        // RefuseSoon reads it only once SignIn is called on the invented system, and by then it is
        // assigned.
        IAuthorizationSystem_core authorization = null!;
        authorization = Invented.Of<IAuthorizationSystem_core>((nameof(authorization.SignIn), _ => RefuseSoon()));
        GlobalPrefs_core.Instance.PrivacyPolicy = hasAgreed;
        return Show(stage, SignInWindow_core.Build, texts, (nameof(ISystemsProvider_core.AuthorizationSystem), _ => authorization));

        object? RefuseSoon()
        {
            // Raises the failure half a second later and not within the call, so the window's own
            // call to SignIn has returned by the time the event arrives.
            Routines.After(0.5f, () => Invented.Raise(authorization, nameof(authorization.OnSignInFailed), "LKey_Core_Invalid email or password"));
            return null;
        }
    }

    static void SignInRefused(SceneObject stage)
    {
        var window = SignIn(stage, hasAgreed: true, "mira@example.org", "embers and ash");
        // Waits so that the opening, which Show schedules without a delay, comes first. The
        // refusal follows half a second after the button is pressed, about one second into the
        // scene.
        Routines.After(0.5f, () => EventSystem.Submit(window.confirmButton!.Owner), linkedTo: stage);
    }

    static void Register(SceneObject stage)
    {
        GlobalPrefs_core.Instance.PrivacyPolicy = true;
        // The empty second text keeps the second field blank. It can't be left out, since Show
        // matches texts to fields by position and the later ones would move up.
        Show(stage, RegistrationWindow_core.Build, ["mira@example.org", "", "mira", "Mira of the Marsh"]);
    }

    static void Account(SceneObject stage, string name, string email)
    {
        // Both flags are reported as on, whatever platform the window asks about.
        const NotificationPlatformState wishes = NotificationPlatformState.GameNotificationsOn | NotificationPlatformState.GameMarketingNotificationsOn;
        var authorization = Invented.Of<IAuthorizationSystem_core>((nameof(IAuthorizationSystem_core.GetLocalUsername), _ => name));
        // An empty address makes the quick account: only AndroidPush then counts as configured,
        // while with an address every platform does.
        var account = Invented.Of<IAccountManagementSystem_core>(
            (nameof(IAccountManagementSystem_core.GetLocalEmail), _ => email),
            (nameof(IAccountManagementSystem_core.GetLocalDisplayName), _ => "Mira of the Marsh"),
            (nameof(IAccountManagementSystem_core.IsNotificationPlatformConfigured), asked => asked[0] is NotificationPlatformType.AndroidPush || email != ""),
            (nameof(IAccountManagementSystem_core.GetNotificationsState), _ => wishes));
        // No texts are passed for the fields; name and address are supplied by the answers of the
        // invented systems.
        Show(stage, OnlineAccountSettingsWindow_core.Build, [], (nameof(ISystemsProvider_core.AuthorizationSystem), _ => authorization),
            (nameof(ISystemsProvider_core.AccountManagementSystem), _ => account),
            (nameof(ISystemsProvider_core.RenewSessionSystem), _ => Invented.Of<IRenewSessionSystem_core>()));
    }

    static void Feedback(SceneObject stage)
    {
        new GameModel(new NewGameData(GameData.Tutorial)).SetThisInstanceAsCurrent(); // the message speaks of it
        Services.Bind<ILogsSender_core>(stage.Add<LogsSender>());
        Show(stage, FeedbackWindow_core.Build,
            ["The owl fell silent and never hooted again. It was the third night, at the mill.", "mira@example.org"]);
    }

    static void Report(SceneObject stage, bool isComplete)
    {
        MenuCamp.BuildSurroundings();
        Ui.Button(stage, Texts.Core.Report, Show).At(40, 600, 200, 48);
        // The first opening and the button share one function, so the report can be brought back
        // after it has been closed.
        Routines.After(0, Show, linkedTo: stage);

        void Show()
        {
            var report = ReportWindow_core.Instance;
            // GetOrAdd matters because this can run again from the button: the sender already on
            // the stage is used and no second one is added.
            report.OpenWindow(stage.GetOrAdd<PhotonLogsSender_core>(), "<b>Gravedigger</b>", "gravedigger");
            if (!isComplete)
                return;
            // Toggles are picked by their position in the window, counted from 0. Adding or moving
            // one there changes which are switched on here.
            foreach (var toggle in report.Owner.GetAllInChildren<Toggle>().Where((_, i) => i is 2 or 5 or 6))
                toggle.IsOn = true;
            report.Owner.GetInChildren<InputField>()!.Text = "He calls everybody names in the chat who takes longer than a minute.";
        }
    }

    static void Ranking(SceneObject stage)
    {
        MenuCamp.BuildSurroundings();
        // Has to come before Show, which uses Instance without a check for null.
        RankingChangesPopUp.Register();
        (string Name, int Place, int Points, int Change)[] players =
            [("Juniper", 9, 1412, 18), ("Mira of the Marsh", 14, 1240, 24), ("Old Tom", 31, 1102, 6), ("Ada", 48, 987, -8)];
        Ui.Button(stage, Texts.Online.Ranking, Show).At(40, 600, 200, 48);
        Routines.After(0, Show, linkedTo: stage);

        // Both dictionaries are keyed by the index in players and have to agree. The local
        // player's id of 1 therefore means Mira in each: place 14 with 1240 points, 24 of them
        // new.
        void Show() => PopUpWithRankingChanges_core.Instance!.Show(new Dictionary<string, object>
        {
            [PopUpWithRankingChanges_core.RankedChangesDictParamKey] = players.Index().ToDictionary(player => player.Index, player =>
                (IPlayerLeaderboardScoringChange_core)new ActorGameResult
                {
                    rankAfterGame = player.Item.Place, scoreAfterGame = player.Item.Points, deltaScore = player.Item.Change,
                }),
            [PopUpWithRankingChanges_core.ActorDatasDictParamKey] = players.Index().ToDictionary(player => player.Index, player =>
                (IActorData_core)new ActorData_core(player.Index, player.Item.Name, PlayerType.Human, player.Index, null)),
            [PopUpWithRankingChanges_core.LocalPlayerIDActorIDParamKey] = 1,
            [PopUpWithRankingChanges_core.ContinuationHandlerParamKey] = new Silent(),
        });
    }

    sealed class Silent : IRankedChangesContinuationHandler_core
    {
        /// <summary>
        /// Drops the choice, as no game stands behind this scene to go on with.
        /// </summary>
        public void OnContinuationOptionChosen(PopUpWithRankingChanges_core.ContinuationOption option) { }
    }

    /// <summary>Opens a window before the camp, with texts in its fields in the order in which they stand.</summary>
    static T Show<T>(SceneObject stage, Func<SceneObject, T> build, string[] texts,
        params (string Member, Func<object?[], object?> Answer)[] systems) where T : MenuWindowBase
    {
        // The order matters: the systems are bound before build runs, so the window can find them
        // from the start. It is closed while its fields are filled, which is why inactive ones are
        // searched too. Zip stops at the shorter side, so fields without a text stay as built and
        // surplus texts are ignored.
        MenuCamp.BuildSurroundings();
        Services.Bind(Invented.Of<ISystemsProvider_core>(systems));
        var window = build(stage).Closed();
        foreach (var (field, text) in window.Owner.GetAllInChildren<InputField>(inactive: true).Zip(texts))
            field.SetTextWithoutNotify(text);
        // ShowWindow is run as a routine, scheduled only after the fields are filled and linked to
        // the stage that the scene belongs to.
        Routines.After(0, () => Routines.Run(MenuWindowBase.ShowWindow(window, null)), linkedTo: stage);
        return window;
    }
}
