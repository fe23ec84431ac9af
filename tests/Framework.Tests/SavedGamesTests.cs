/*
 * Checks how saved games choose their slot, and how autosaves and scene changes treat the game in
 * play. Slots replaces the file access of SavedGamesManager_core with lists in memory, so the
 * tests read the names and order of writes from Files and Moves. Play makes Slots the manager in
 * use, opens a slot and makes a Game current; from there the tests call the autosave or the scene
 * loader and run frames until the expected write or change has happened. The manager, the current
 * game and the clock are static, so Dispose puts them back.
 */
using Movra.Logic;
using Movra.Managers;
using Movra.Platform;

namespace Movra.Tests;

public sealed class SavedGamesTests : EngineTest
{
    readonly PlayerFiles _files = new();
    readonly Slots _slots = new();
    readonly Game _game = new();
    long _now = 1000;

    /// <summary>
    /// The clock moves on by one millisecond per reading: 1000, 1001 and so on. Two saves thus
    /// cannot share a time, and oldest and newest are definite.
    /// </summary>
    public SavedGamesTests() => Clock.Source = () => DateTime.UnixEpoch.AddMilliseconds(_now++);

    public override void Dispose()
    {
        // The current game and the manager are static and would otherwise reach into the next
        // test.
        GameModelBase_core.CleanInstance();
        SavedGamesManager_core.Use(null!);
        base.Dispose();
        Clock.Source = () => DateTime.UtcNow;
        _files.Dispose();
    }

    [Fact]
    public void Without_records_there_is_no_slot()
    {
        // Load has not been called, so there are no records, and the save must pass without a
        // write or an exception.
        _slots.SaveLocalGameModelOnFreeSlot(_game);
        Assert.Equal((-1, -1, -1), (_slots.GetFreeLocalSlotId(), _slots.GetOldestLocalSlotId(), _slots.GetLastLocalSavedGameSlotId()));
        Assert.Null(_slots.GetLastLocalSavedGameData());
        Assert.Empty(_slots.Files);
    }

    [Fact]
    public void Games_fill_the_free_slots_then_the_oldest()
    {
        _slots.Load();
        // Four saves meet three slots: 0, 1 and 2 are free in turn, then the fourth replaces slot
        // 0 as the oldest. That leaves slot 1 the oldest and slot 0 the newest.
        for (var i = 0; i < 4; i++)
            _slots.SaveLocalGameModelOnFreeSlot(_game);

        Assert.Equal(["SAVE_00.gam", "SAVE_01.gam", "SAVE_02.gam", "SAVE_00.gam"], _slots.Files);
        Assert.Equal((0, 1, 0), (_slots.GetLastLocalSavedGameSlotId(), _slots.GetOldestLocalSlotId(), _slots.CurrentOpenedGameId));

        Assert.True(_slots.DeleteLocalSavedGame("SAVE_02.gam"));
        // The tuple is evaluated from left to right: slot 2 is free after the first deletion, and
        // the second finds nothing to delete.
        Assert.Equal((2, false), (_slots.GetFreeLocalSlotId(), _slots.DeleteLocalSavedGame("SAVE_02.gam")));
        Assert.Same(_game, _slots.GetLocalSavedGameModel(1));
        // The opened id is read before slot 2 is asked for, so the 1 was set by loading slot 1 on
        // the line above.
        Assert.Equal((1, null), (_slots.CurrentOpenedGameId, _slots.GetLocalSavedGameModel(2)));

        // The online save is the latest by the clock, so it wins over the local ones.
        _slots.SaveMultiGameModel(_game);
        Assert.Equal("SAVE_MULTI.gam", _slots.GetLastLocalOrMultiSavedGameData()!.GameModelJsonFileName);
    }

    [Fact]
    public void A_copy_becomes_text_beside_the_frames()
    {
        // The slot number identifies the caller: 2 is stopped and must not report, 0 and 1 must.
        // They may finish in either order, hence the sorting below.
        var received = new List<int>();
        void Receive(string text, int slot, float time, GameModelBase_core copy) => received.Add(slot);
        // Whoever asked may be gone before the text is ready.
        Routines.Run(_slots.GetStringFromGameModelUsingAnotherThread(_game, 2, 2, Receive)).Stop();
        for (var slot = 0; slot < 2; slot++)
            Routines.Run(_slots.GetStringFromGameModelUsingAnotherThread(_game, slot, slot, Receive));
        FramesUntil(() => received.Count == 2);
        Assert.Equal([0, 1], received.Order());
    }

    /// <summary>
    /// With all three flags the name gains `BACKLOG_` in front and `_FS` and `_MULTI` behind; with
    /// none it stays plain.
    /// </summary>
    [Theory]
    [InlineData(true, true, true, "BACKLOG_AUTOSAVE_FS_MULTI.gam")]
    [InlineData(false, false, false, "AUTOSAVE.gam")]
    public void Autosaves_have_telling_names(bool backlog, bool textForm, bool online, string name) =>
        Assert.Equal(name, Path.GetFileName(GameDataManager_core.GetPathForAutoSaveFile(backlog, textForm, online)));

    /// <summary>
    /// Slot -1 means that no slot is opened, so the save takes the first free one, 0. An opened
    /// slot 2 is kept, and an online game goes to its own file whatever slot is opened.
    /// </summary>
    [Theory]
    [InlineData("Synchronous", GameNetworkMode.Local, -1, "SAVE_00.gam")]
    [InlineData("Synchronous", GameNetworkMode.Local, 2, "SAVE_02.gam")]
    [InlineData("Synchronous", GameNetworkMode.Online, 2, "SAVE_MULTI.gam")]
    [InlineData("Asynchronous", GameNetworkMode.Local, 2, "SAVE_02.gam")]
    [InlineData("Asynchronous", GameNetworkMode.Online, 2, "SAVE_MULTI.gam")]
    public void The_game_in_play_is_saved_where_it_belongs(string way, GameNetworkMode mode, int slot, string file)
    {
        // In a string with two dollar signs single braces are plain text and `{{way}}` is filled
        // in. The file is written before the manager is made.
        _files.AddContent("Configuration Data/SaveModeData.json", $$"""{ "defaultSaveMode": "{{way}}" }""");
        Play(new Game(mode), slot);
        Frames(1);
        new GameDataManager_core().MakeAutoSave(new SceneObject("Table").Add<Camera>());
        // A synchronous save has written its file when the call returns; an asynchronous one must
        // not have done so yet.
        Assert.Equal(way == "Synchronous", _slots.Files.Count == 1);
        FramesUntil(() => _slots.Files.Count > 0);
        Assert.Equal([file], _slots.Files);
    }

    /// <summary>
    /// Where no file is named `files` is empty: once because the disk is full, once because no save
    /// was asked for.
    /// </summary>
    [Theory]
    [InlineData(true, false, "SAVE_01.gam")]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void Whoever_goes_to_the_menu_leaves_the_game_closed_and_saved_if_it_has_to_be(bool isSaved, bool isDiskFull, params string[] files)
    {
        _slots.IsDiskFull = isDiskFull;
        Devices.Graphics = new NoGraphics(1280, 720);
        Scenes.Register("Menu", () => { });
        Play(_game, slot: 1);
        SceneLoader_core.Instance.LoadMainMenu(makeAutosave: isSaved, provider: null);
        // With a full disk the save throws, and the way to the menu must go on regardless, or the
        // game would stay current and this wait would not end.
        FramesUntil(() => GameModelBase_core.Instance == null);
        Assert.Equal(files, _slots.Files);
        Assert.Equal(-1, _slots.CurrentOpenedGameId);
    }

    [Fact]
    public void The_first_new_game_of_an_evening_leaves_the_saved_ones_alone()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        Scenes.Register("Gameplay", () => { });
        // Slot 0 is opened and filled by the old game. If the new game inherited that slot, its
        // autosave would overwrite SAVE_00; it has to take the free slot 1.
        Play(_game, slot: 0); // as when the program starts
        _slots.SaveLocalGameModelOnSlot(_game, 0);
        SceneLoader_core.Instance.LoadNewGame<Game>(new NewGameData_core(), provider: null);
        // The old game may still be current while the scene changes, so the wait asks for a
        // different instance.
        FramesUntil(() => GameModelBase_core.Instance is { } game && game != _game);
        GameDataManager_core.Instance.MakeAutoSaveSync();
        Assert.Equal(["SAVE_00.gam", "SAVE_01.gam"], _slots.Files);
    }

    /// <summary>
    /// A game that stays makes two copies and must put both into slot 0, though it had no slot when
    /// it began. A game that is left still gets its one file, but the opened id stays -1, so the
    /// next game does not take over its slot.
    /// </summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, -1)]
    public void A_new_game_takes_one_slot_and_never_that_of_the_next_game(bool isLeft, int opened)
    {
        _files.AddContent("Configuration Data/SaveModeData.json", """{ "defaultSaveMode": "Asynchronous" }""");
        Play(_game, slot: -1);
        var (saves, table) = (new GameDataManager_core(), new SceneObject("Table").Add<Camera>());
        // Whoever leaves does so before the first copy can be ready.
        var copies = isLeft ? 1 : 2;
        for (var i = 0; i < copies; i++)
        {
            Frames(1);
            saves.MakeAutoSave(table);
        }
        // The new game becomes current while the copy of the old one is still on its way.
        if (isLeft)
            new Game().SetThisInstanceAsCurrent();
        FramesUntil(() => _slots.Files.Count == copies);
        Assert.Equal(opened, _slots.CurrentOpenedGameId);
        if (!isLeft)
            Assert.Equal(["SAVE_00.gam", "SAVE_00.gam"], _slots.Files);
    }

    [Fact]
    public void The_newest_moves_are_saved_however_quickly_they_follow_one_another()
    {
        Play(_game, slot: 0);
        var (saves, table) = (new GameDataManager_core(), new SceneObject("Table").Add<Camera>());
        // Move 1 starts in the background and move 2 is written at once, so a late copy of 1 is
        // out of date and must be dropped. Moves 3 and 4 again go through the background.
        foreach (var move in (string[])["1", "2", "3", "4"])
        {
            _game.RoomId = move;
            if (move == "2")
                saves.MakeAutoSaveSync();
            else
                saves.MakeAutoSaveAsync(table);
        }
        FramesUntil(() => _slots.Moves.Contains("4"));
        // These frames give an older copy the time to arrive late; if it were written after move
        // 4, the last check would fail.
        Frames(5);
        // The third may be ready later than the fourth, which then makes it needless.
        Assert.Equal(["2", "4"], _slots.Moves.Except(["3"]));
        Assert.Equal("4", _slots.Moves[^1]);
    }

    [Fact]
    public void Whoever_sends_another_game_to_the_makers_goes_on_saving_their_own()
    {
        Play(_game, slot: 0);
        _slots.SaveLocalGameModelOnSlot(_game, 2);
        // Saving to slot 2 may have changed the opened slot, so it is put back to 0. Sending slot
        // 2 must leave it there, which the autosave into SAVE_00 proves.
        _slots.SetCurrendOpenedId(0);
        new SceneObject("Sender").Add<LogsSender_core>()
            .SendLogToServer("It hangs.", FeedbackType.BugReport, slot: 2, "", includeDiagnosticData: false);
        GameDataManager_core.Instance.MakeAutoSaveSync();
        Assert.Equal(["SAVE_02.gam", "SAVE_00.gam"], _slots.Files);
    }

    /// <summary>
    /// Slots must be in use and have empty records before a slot is opened. Load makes a new array,
    /// so earlier records are gone; a `slot` of -1 leaves no slot opened.
    /// </summary>
    void Play(Game game, int slot)
    {
        SavedGamesManager_core.Use(_slots);
        _slots.Load();
        _slots.ResetCurrentOpenedId();
        _slots.SetCurrendOpenedId(slot);
        game.SetThisInstanceAsCurrent();
    }

    sealed class Game : GameModelBase_core
    {
        public Game(GameNetworkMode mode = GameNetworkMode.Local) => gameNetworkMode = mode;
        public Game(NewGameData_core data) : this() { }
        Game(Game source) : base(source) { }

        public override GameModelBase_core GetCopy() => new Game(this);
    }

    sealed class Slots : SavedGamesManager_core
    {
        /// <summary>
        /// Holds the last model written, whatever its path, so loading from any used slot returns
        /// this one.
        /// </summary>
        GameModelBase_core? _saved;

        public List<string> Files { get; } = [];
        /// <summary>
        /// Filled just by saves of a model, not by saves of text. RoomId is noted at the time of
        /// writing, so a background save shows the right move only if it was given its own copy.
        /// </summary>
        public List<string?> Moves { get; } = [];
        public bool IsDiskFull { get; set; }
        public override int MaxSavedGamesCount => 3;

        public void Load() => savedLocalGamesData = new SavedGameData_core[MaxSavedGamesCount];

        public override GameModelBase_core? GetGameModelFromString(string text) => _saved;
        public override string GetStringFromGameModel(GameModelBase_core model) => "model";
        protected override void saveLocalSavedGamesData() { }
        protected override void saveMultiSavedGameData() { }
        protected override void loadLocalSavedData() => Load();
        protected override void loadMultiplayerSavedData() => multiGamesInitialized = IsSaveInitialized.TRUE;
        protected override void fillSavedGameDataForModel(GameModelBase_core model, ref SavedGameData_core data) { }
        protected override SavedGameData_core createNewSavedGameData() => new();
        protected override GameModelBase_core? loadSavedGameModelFromFile(string path) => _saved;
        protected override string loadGameModelStringFromFile(string path) => "model";
        protected override void saveGameModelStringToFile(string text, string path) => Files.Add(Path.GetFileName(path));

        protected override void saveGameModelToFile(GameModelBase_core model, string path)
        {
            // Fails before anything is noted, so a save to a full disk leaves no trace in Files or
            // Moves.
            if (IsDiskFull)
                throw new IOException("There is no room");
            _saved = model;
            Files.Add(Path.GetFileName(path));
            Moves.Add(model.RoomId);
        }
    }
}
