/*
 * Draws the side window of the older room test and restores its progress from the file. Build adds
 * a derived tester and ties the buttons to its virtual methods, which do nothing here. On start,
 * onRoomTesterEnter loads the saved rooms, marks a test that was cut off as failed, and goes on
 * with the search if the player has just come back from a game. The derived class supplies the
 * search itself and reports through CurrentState and the log methods. RoomTesterState_core and the
 * static singleRoomMode carry what must be known across the change of scene.
 */
using System.Collections;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Online.Testing;

public enum RoomTesterProcedure_core
{
    None = 0, CreatingLastActiveUsersList = 1, CreatingLastActiveRoomList = 2, CopyingRoom = 3, DeletingGame = 4, JoiningGame = 5,
    LoggingIn = 6, ContinueSearchBackFromGameplay = 7,
}

/// <summary>
/// The older test of rooms: it remembers in a file which rooms were tried, and goes on where the last test ended, even if that ended the
/// program. What its buttons do depends on the server, so whoever knows one derives from it.
/// </summary>
public class RoomTester_core : Component
{
    const float Left = Fireside.Left, Half = 290;

    /// <summary>Whether only one room is tested; the search then doesn't go on by itself.</summary>
    protected static bool singleRoomMode;

    Label messageText = null!, stateText = null!;
    protected InputField specificRoomIdTextField = null!, specificRoomPlayerIdTextField = null!;
    /// <summary>
    /// Replaced by the saved data on entering, so what is put here earlier is lost.
    /// </summary>
    protected RoomTesterRoomsData_core roomsAndPlayersData = new();

    public event Action<RoomTesterProcedure_core>? OnCurrentStateChanged;

    /// <summary>
    /// Setting it writes to stateText, so it can't be set before Build has made the labels;
    /// listeners hear of it after the text has changed, even when the value is the same.
    /// </summary>
    public RoomTesterProcedure_core CurrentState
    {
        get;
        protected set
        {
            field = value;
            stateText.Text = $"{value}";
            OnCurrentStateChanged?.Invoke(value);
        }
    }

    /// <summary>
    /// The type parameter decides which derived tester the buttons reach: they call its overrides
    /// through the variable it.
    /// </summary>
    public static T Build<T>(SceneObject stage) where T : RoomTester_core, new()
    {
        var window = Fireside.AtTheSide(stage, "Room tester");
        return window.Add<T>(it =>
        {
            Ui.Button(window, "New search", () => it.onStarNewSearchButtonClicked(), PlateSet.Amber, "Search", 46).At(Left, 124, Half, 46);
            Ui.Button(window, "Go on", () => it.onContinueSearchButtonClicked(), PlateSet.Paper, "ic_next", 46).At(Left + Half + 20, 124, Half, 46);
            it.specificRoomIdTextField = Fireside.Field(window, "Room", Left, 190, Half);
            it.specificRoomPlayerIdTextField = Fireside.Field(window, "Player", Left + Half + 20, 190, Half);
            Ui.Button(window, "Test this room", () => it.onTestSpecificRoomButtonClicked(), PlateSet.Outline, height: 46).At(Left, 280, Half, 46);
            it.stateText = Ui.Text(window, "", 18).At(Left + Half + 20, 280, Half, 46);
            it.messageText = Ui.Text(window, "", new TextStyle { Size = 18, Rich = false }).Shrinking(11, wrap: true).At(Left, 344, Fireside.Inner, 190);
            it.messageText.VerticalAlignment = VerticalAlign.Top;
        });
    }

    /// <summary>
    /// Must come before OnStarted, because onRoomTesterEnter reads the instance without checking
    /// for null.
    /// </summary>
    protected override void OnCreated() => RoomTesterState_core.CreateInstanceIfNeeded();
    protected override void OnStarted() => onRoomTesterEnter();

    protected virtual void onRoomTesterEnter()
    {
        var isBack = RoomTesterState_core.Instance!.BackFromGameplay;
        roomsAndPlayersData = RoomTesterRoomsData_core.LoadSavedDataIfExisting() ?? new();
        // A room still in progress, though nobody comes back from a game, means that the last run
        // ended in the middle of its test. When somebody does come back, the room stays in
        // progress for the routine that continues the search.
        if (!isBack && roomsAndPlayersData.GetInProgressRoomId() >= 0)
        {
            // RoomInfo_core is a struct, so this is a copy, and the changes count only once it is
            // put back. The list still holds the old state until then, which is how
            // SetInProgressRoomInfo finds the place.
            var room = roomsAndPlayersData.GetInProgressRoomInfo();
            room.TestState = TestState_core.Tested_ERROR;
            room.AddMessage("Prawdopodobnie crash podczas wczytywania. Albo nieobsłuzony nullref");
            roomsAndPlayersData.SetInProgressRoomInfo(room);
            // Saved at once, so that the verdict stays even if this run ends early too.
            RoomTesterRoomsData_core.SaveDataToFile(roomsAndPlayersData);
        }
        // The place of the first untested room is also the number of rooms before it: place 3 of
        // 10 is shown as 3/10, and -1 means that none is left.
        var (count, next) = (roomsAndPlayersData.LastActiveRooms.Count, roomsAndPlayersData.GetFirstNotTestedRoomId());
        if (count > 0)
            log("Wczytano ostatnio zapisane pokoje z pliku. "
                + (next < 0 ? "Prawdopodobnie ostatnim razem przetestowano wszystkie pokoje." : $"Ostatnio przetestowano: {next}/{count}"), isError: false);
        if (isBack && !singleRoomMode)
            startContinueSearchBackFromGameplayProcedure();
        // Cleared only after the check above, as the mode holds for one return from a game; being
        // static, it would otherwise outlast this window.
        singleRoomMode = false;
    }

    protected virtual void onStarNewSearchButtonClicked() { }
    protected virtual void onContinueSearchButtonClicked() { }
    protected virtual void onTestSpecificRoomButtonClicked() { }

    /// <summary>
    /// An override should end by setting None as well, or the window goes on showing the procedure
    /// as running.
    /// </summary>
    protected virtual IEnumerator onReturnFromGameplayRoutine()
    {
        yield return null;
        CurrentState = RoomTesterProcedure_core.None;
    }

    protected void startContinueSearchBackFromGameplayProcedure()
    {
        CurrentState = RoomTesterProcedure_core.ContinueSearchBackFromGameplay;
        Run(onReturnFromGameplayRoutine());
    }

    protected void log(string message, bool isError)
    {
        messageText.Text = message;
        if (isError)
            DebugLogger_core.LogError(message);
        else
            DebugLogger_core.Log(message);
    }

    protected void logError(string message) => log(message, isError: true);
    /// <summary>
    /// The format goes through string.Format, so braces meant literally must be doubled.
    /// </summary>
    protected void logFormat(string format, params object[] arguments) => log(string.Format(format, arguments), isError: false);
    protected void logErrorFormat(string format, params object[] arguments) => logError(string.Format(format, arguments));

    protected void logOtherProcedureIsRunningMessage() =>
        log($"Obecnie uruchomioną inną procedurę ({CurrentState}). Poczekaj na jej zakończenie.", isError: false);
}
