using Movra.Platform;

namespace Movra.Tests;

public class LifecycleTests : EngineTest
{
    sealed class Diary : Component
    {
        public List<string> Lines = [];
        public bool TurnOffWhenCreated, SleepWhenEnabled;

        protected override void OnCreated()
        {
            Lines.Add("created");
            if (TurnOffWhenCreated)
                Enabled = false;
        }

        protected override void OnEnabled()
        {
            Lines.Add("enabled");
            if (SleepWhenEnabled)
                Owner.SetActive(false);
        }

        protected override void OnStarted() => Lines.Add("started");
        protected override void OnUpdate() => Lines.Add("update");
        protected override void OnLateUpdate() => Lines.Add("late");
        protected override void OnPauseChanged() => Lines.Add(Engine.IsPaused ? "paused" : "resumed");
        protected override void OnQuit() => Lines.Add("quit");
        protected override void OnDisabled() => Lines.Add("disabled");
        protected override void OnDestroyed() => Lines.Add("destroyed");
    }

    [Fact]
    public void Callbacks_come_in_order()
    {
        var diary = new SceneObject("thing").Add<Diary>();
        Assert.Equal(["created", "enabled"], diary.Lines);

        Frames(1);
        diary.Owner.SetActive(false);
        Frames(1);
        diary.Owner.SetActive(true);
        diary.Owner.Destroy();
        Assert.True(diary.Exists());
        Frames(1);

        Assert.Equal(["created", "enabled", "started", "update", "late", "disabled", "enabled", "update", "late", "disabled", "destroyed"],
            diary.Lines);
        Assert.False(diary.Exists());
        Assert.False(diary.Owner.Exists());
    }

    [Fact]
    public void An_inactive_object_is_created_on_its_first_activation()
    {
        var diary = Builders.Build(() =>
        {
            var parent = new SceneObject("parent");
            var child = new SceneObject("child", parent).Add<Diary>();
            parent.SetActive(false);
            return child;
        });
        Frames(1);
        Assert.Empty(diary.Lines);
        diary.Owner.Parent!.SetActive(true);
        Assert.Equal(["created", "enabled"], diary.Lines);
    }

    [Fact]
    public void One_that_turns_itself_off_is_never_enabled()
    {
        var diary = new SceneObject("thing").Add<Diary>(it => it.TurnOffWhenCreated = true);
        Frames(1);
        Assert.Equal(["created"], diary.Lines);
    }

    [Fact]
    public void An_object_may_go_to_sleep_inside_its_own_callback()
    {
        var diary = new SceneObject("thing").Add<Diary>(it => it.SleepWhenEnabled = true);
        Frames(1);
        Assert.Equal(["created", "enabled", "disabled"], diary.Lines);
    }

    [Fact]
    public void Everyone_hears_of_pauses_and_of_the_end()
    {
        var window = new NoDisplay();
        Devices.Display = window;
        var diary = new SceneObject("thing").Add<Diary>();
        Frames(1);
        diary.Lines.Clear();
        window.HasFocus = false;
        Frames(2);
        window.HasFocus = true;
        Frames(1);
        Engine.End();
        Assert.Equal(["paused", "resumed", "quit"], diary.Lines.Except(["update", "late"]));
    }

    sealed class Parent : Component
    {
        public List<string> Lines = [];
        protected override void OnUpdate()
        {
            if (Owner.Transform.Children.Count == 0)
                new SceneObject("child", Owner).Add<Diary>(diary => diary.Lines = Lines);
        }
    }

    [Fact]
    public void What_is_made_during_a_frame_is_started_before_its_first_late_update()
    {
        var parent = new SceneObject("parent").Add<Parent>();
        Frames(2);
        Assert.Equal(["created", "enabled", "started", "late", "update", "late"], parent.Lines);
    }

    sealed class Restless : Component
    {
        protected override void OnEnabled() => Transform.SetAsLastSibling();
    }

    [Fact]
    public void Who_moves_in_a_callback_keeps_nobody_from_waking()
    {
        var diaries = Builders.Build(() =>
        {
            var parent = new SceneObject("parent");
            var child = new SceneObject("child", parent);
            child.Add<Restless>();
            return new[] { child.Add<Diary>(), new SceneObject("sibling", parent).Add<Diary>() };
        });
        Assert.All(diaries, diary => Assert.Equal(["created", "enabled"], diary.Lines));
    }

    sealed class Stubborn : Component
    {
        protected override void OnDisabled() => Owner.SetActive(true);
    }

    [Fact]
    public void What_is_being_destroyed_can_not_come_back()
    {
        var diary = new SceneObject("thing").Add<Diary>();
        diary.Owner.Add<Stubborn>();
        diary.Owner.DestroyNow();
        Assert.Equal(["created", "enabled", "disabled", "destroyed"], diary.Lines);
    }

    sealed class Broken : Component
    {
        protected override void OnCreated() => throw new InvalidOperationException("broken");
    }

    [Fact]
    public void What_fails_is_reported_and_the_others_go_on()
    {
        Engine.KeepGoing = true;
        var reports = new List<string>();
        void Note(LogLevel level, string text) => reports.Add(text);
        DevConsole.Logged += Note;
        Diary diary = null!;
        Scenes.Register("Camp", () =>
        {
            var parent = new SceneObject("parent");
            parent.Add<Broken>();
            diary = new SceneObject("child", parent).Add<Diary>();
        });
        Scenes.Register("Ruin", () => throw new InvalidOperationException("ruined"));
        Scenes.LoadAdditive("Camp");
        var ruin = Scenes.LoadAdditive("Ruin");
        Frames(1);
        DevConsole.Logged -= Note;

        Assert.Equal(["created", "enabled", "started", "update", "late"], diary.Lines);
        Assert.True(ruin.Done);
        Assert.Equal("Camp", Assert.Single(Scenes.Loaded).Name);
        Assert.Equal("Camp", Scenes.Active?.Name);
        Assert.Collection(reports, text => Assert.StartsWith("parent (Broken)", text), text => Assert.Contains("ruined", text));
    }

    interface IFire;

    sealed class Fire : IFire;

    sealed class Watcher : Component
    {
        [Inject] readonly IFire? _fire = null;
        public IFire? SeenWhenCreated;
        public IFire? Fire => _fire;
        protected override void OnCreated() => SeenWhenCreated = _fire;
    }

    [Fact]
    public void Services_of_one_scene_reach_the_others_before_they_wake()
    {
        var fire = new Fire();
        Watcher watcher = null!;
        Scenes.Register("Camp", () => Services.Bind<IFire>(fire));
        Scenes.Register("Play", () => watcher = new SceneObject("watcher").Add<Watcher>());
        Scenes.LoadAdditive("Camp", active: false);
        Scenes.LoadAdditive("Play");
        Frames(1);
        Assert.Same(fire, watcher.SeenWhenCreated);

        Scenes.Unload("Camp");
        Frames(1);
        Assert.Null(Services.Get<IFire>());
    }

    [Fact]
    public void Services_bound_by_a_builder_reach_all_that_it_builds()
    {
        var fire = new Fire();
        Watcher asleep = null!, first = null!;
        Builders.Build(() =>
        {
            asleep = new SceneObject("asleep").Add<Watcher>();
            asleep.Owner.SetActive(false);
            first = new SceneObject("first").Add<Watcher>();
            Services.Bind<IFire>(fire);
        });
        Assert.Same(fire, first.SeenWhenCreated);
        Assert.Same(fire, asleep.Fire);
    }

    [Fact]
    public void A_reloaded_scene_is_gone_before_it_is_built_again()
    {
        var lines = new List<string>();
        Scenes.Register("Play", () =>
        {
            lines.Add("built");
            new SceneObject("diary").Add<Diary>(diary => diary.Lines = lines);
        });
        Scenes.LoadAdditive("Play");
        Frames(1);
        lines.Clear();
        Scenes.Unload("Play");
        Scenes.LoadAdditive("Play");
        Frames(1);
        Assert.Equal(["disabled", "destroyed", "built", "created", "enabled", "started", "update", "late"], lines);
        Assert.Single(Scenes.Loaded);
    }
}
