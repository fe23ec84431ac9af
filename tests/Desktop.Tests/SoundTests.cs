using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Managers;

namespace Movra.Tests;

public sealed class SoundTests : InterfaceTest
{
    /// <summary>Remembers what it was asked to play, by the names of the files.</summary>
    sealed class Ears : IAudio
    {
        readonly List<string> _loaded = [""];
        readonly NoAudio _streams = new();

        public List<(string Name, float Volume)> Heard { get; } = [];
        public List<string> Music { get; } = [];
        public float MusicVolume { get; private set; }

        public int Load(string file)
        {
            _loaded.Add(Path.GetFileName(file).Split('.')[0]); // whichever take it is
            return _loaded.Count - 1;
        }

        public void Play(int sound, float volume, float pitch) => Heard.Add((_loaded[sound], volume));

        public int OpenStream(string file)
        {
            Music.Add(Path.GetFileNameWithoutExtension(file));
            return _streams.OpenStream(file);
        }

        public void CloseStream(int stream) => _streams.CloseStream(stream);
        public float PositionOf(int stream) => _streams.PositionOf(stream);
        public bool IsPlaying(int stream) => _streams.IsPlaying(stream);
        public void Start(int stream, bool loop) => _streams.Start(stream, loop);
        public void SetVolume(int stream, float volume) => MusicVolume = volume;
        public void Step() { }
    }

    readonly Ears _ears = new();

    public SoundTests() => Devices.Audio = _ears;

    public override void Dispose()
    {
        (GlobalPrefs_core.Instance.SoundFxVolume, GlobalPrefs_core.Instance.MusicVolume) = (0.5f, 0.5f);
        base.Dispose();
        Devices.Audio = new NoAudio();
    }

    [Fact]
    public void Each_sound_of_the_table_can_be_heard_by_its_id()
    {
        var names = SoundType_core.GetAllAudioClipsNames();
        for (var id = -1; id <= names.Length; id++)
            FxSingleton_core.Instance.PlayFx(id);
        Assert.Equal(names, _ears.Heard.Select(sound => sound.Name));
        Assert.Equal((34, SoundType.CLICK_HARD, SoundType.KILL1), (names.Length, names[9], names[33]));
    }

    [Fact]
    public void Whoever_waits_for_a_sound_is_told_when_it_is_over()
    {
        var over = "";
        FxSingleton_core.Instance.PlayFx(SoundType.HEAL, name => over = name);
        FxSingleton_core.Instance.PlayFx("SOUND_NOBODY_MADE", name => over = name);
        Frames(5);
        Assert.Equal("", over);
        Frames((int)(FxSingleton_core.Instance.GetAudioClipLengthForSoundName(SoundType.HEAL) / 0.02f) + 1);
        Assert.Equal(SoundType.HEAL, over);
    }

    [Fact]
    public void What_several_ask_for_at_once_is_heard_once()
    {
        var told = 0;
        for (var i = 0; i < 2; i++)
            FxSingleton_core.Instance.PlayFx(SoundType_core.InactiveClick, _ => told++);
        Assert.Single(_ears.Heard);
        Frames(30);
        Assert.Equal(2, told);
        FxSingleton_core.Instance.PlayFx(SoundType_core.InactiveClick);
        Assert.Equal(2, _ears.Heard.Count);
    }

    [Fact]
    public void Windows_that_change_together_are_heard_once()
    {
        FxSingleton_core.Instance.PlayWindowCloseFx();
        Frames(1);
        FxSingleton_core.Instance.PlayWindowOpenFx();
        Assert.Empty(_ears.Heard);
        Frames(3);
        Assert.Equal([SoundType_core.WindowShow], _ears.Heard.Select(sound => sound.Name));
        FxSingleton_core.Instance.PlayWindowCloseFx();
        Frames(3);
        Assert.Equal(SoundType_core.WindowHide, _ears.Heard[^1].Name);
    }

    [Theory]
    [InlineData(0.8f, 0.8f)]
    [InlineData(0.01f, 0.01f)]
    [InlineData(0.009f, null)]
    public void Effects_are_as_loud_as_the_player_wants(float setting, float? heard)
    {
        _ = FxSingleton_core.Instance;
        GlobalPrefs_core.Instance.SoundFxVolume = setting;
        FxSingleton_core.Instance.PlayFx(SoundType_core.Click);
        Assert.Equal(heard, _ears.Heard.Count == 0 ? null : _ears.Heard[0].Volume);
    }

    [Fact]
    public void A_button_clicks_once_for_mouse_and_keyboard()
    {
        var button = Ui.Button(Screen, "Press me", () => { });
        button.Owner.Add<PlaySoundOnClick>().RefreshListener();
        Click(button);
        Assert.Single(_ears.Heard);
        button.Select();
        Push(Key.Enter);
        Assert.Equal(2, _ears.Heard.Count);
    }

    sealed class Note : PopUpWindow
    {
        public void Show() => showWindow(defaultAnchorPosition);
        protected override void OnInstanceAwake() { }
        protected override void OnInstanceDestroy() { }
    }

    [Theory]
    [InlineData(false, "SOUND_POPUP_SHOW", "SOUND_POPUP_HIDE")]
    [InlineData(true, SoundType_core.Click)]
    public void A_pop_up_is_heard_itself_or_by_its_buttons(bool isSilent, params string[] heard)
    {
        PopUpTemplates.Register();
        var note = Builders.Build(() =>
        {
            var place = Ui.Node(Screen, "Note");
            var button = Ui.Button(place, "Close", () => { });
            button.Owner.Add<PlaySoundOnClick>(sound => sound.SoundId = SoundType_core.IdOf(SoundType_core.Click));
            return place.Add<Note>(it => (it.ConfirmButton, it.silencePopUp) = (button, isSilent));
        });
        note.Show();
        Frames(60);
        Click(note.ConfirmButton!);
        Frames(60);
        Assert.Equal(heard, _ears.Heard.Select(sound => sound.Name));
    }

    [Fact]
    public void Music_goes_on_without_hearing_a_piece_twice_in_a_row()
    {
        var looper = Looper<MusicLooper_Core>("watch-eyes", "watch-hunt", "watch-steps");
        Frames(2 * 60 * 60, 0.1f);
        Assert.True(_ears.Music.Count > 4);
        Assert.Equal(3, _ears.Music.Take(3).Distinct().Count());
        Assert.DoesNotContain(_ears.Music.Zip(_ears.Music.Skip(1)), pair => pair.First == pair.Second);
        Assert.True(looper.audioSource.IsPlaying);
    }

    [Fact]
    public void Music_begins_also_while_the_game_stands_still()
    {
        Time.Scale = 0;
        Looper<MusicLooper_Core>("watch-eyes");
        Frames(200);
        Assert.Equal(GlobalPrefs_core.Instance.MusicVolume, _ears.MusicVolume);
    }

    [Fact]
    public void Without_music_there_is_silence()
    {
        Looper<MusicLooper_Core>();
        Frames(5);
        Assert.Empty(_ears.Music);
    }

    [Fact]
    public void The_fight_is_heard_only_during_the_watch()
    {
        var looper = Looper<FightMusicLooper>("watch-eyes", "watch-hunt");
        var simulation = new Simulation(GameData.Regular, DifficultyLevel.Easy);
        var (player, evening, watch) = (new SensiblePlayer(), simulation.Create(seed: 6), simulation.Create(seed: 6));
        while (watch.CurrentPhase != GamePhaseType.Watch)
            watch.PerformAction(player.Choose(watch, LegalMoves.Find(watch)));

        Frames(200);
        GlobalPrefs_core.Instance.MusicVolume = 0.8f;
        Assert.Equal(0, _ears.MusicVolume);
        Enter(watch);
        Assert.Equal(0.8f, _ears.MusicVolume, tolerance: 0.001f);
        Enter(evening);
        Assert.Equal(0, _ears.MusicVolume);

        void Enter(GameModel game)
        {
            looper.OnGameStateChanged(game);
            Frames(170);
        }
    }

    [Fact]
    public void The_camp_has_its_music_from_the_first_moment()
    {
        var looper = Looper<CampMusicLooper>("camp-embers", "camp-lullaby");
        looper.OnGameStateChanged(new Simulation(GameData.Regular, DifficultyLevel.Easy).Create(seed: 6));
        Frames(170);
        Assert.Equal(0.5f, _ears.MusicVolume, tolerance: 0.001f);
    }

    [Fact]
    public void Between_the_tunes_of_the_camp_only_the_night_is_heard()
    {
        var looper = Looper<CampMusicLooper>("camp-embers", "camp-lullaby");
        var longest = Sounds.Get("music/camp-embers")!.Length;
        var silent = 0;
        for (var frame = 0; _ears.Music.Count < 3 && frame < 3 * longest; frame++)
        {
            Frames(10, 0.1f);
            silent += looper.audioSource.IsPlaying ? 0 : 1;
        }
        Assert.InRange(silent, 2 * 25, 2 * 35);
    }

    static T Looper<T>(params string[] pieces) where T : MusicLooper_Core, new() => Builders.Build(() =>
    {
        var player = new SceneObject("Music");
        var source = player.Add<SoundSource>();
        return player.Add<T>(it => (it.audioSource, it.audioClips) = (source, [.. pieces.Select(piece => Sounds.Get($"music/{piece}")!)]));
    });
}
