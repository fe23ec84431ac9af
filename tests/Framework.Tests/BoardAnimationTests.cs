/*
 * Checks which animations on a board the manager keeps running, depending on quality, kind and
 * pauses, and how a light flickers. Build sets the quality, fills a board with dummies and lets
 * the manager set itself up; the tests then end, stop or restart animations and count those that
 * are on. Quality is a shared setting, so Dispose returns it to HIGH.
 */
using Movra.ControllersAndViews;
using Movra.Logic;
using static Movra.Logic.QualitySettings_core;

namespace Movra.Tests;

public sealed class BoardAnimationTests : EngineTest
{
    /// <summary>
    /// Keeps only its state and never ends by itself, so a test decides when an animation is
    /// completed by calling End.
    /// </summary>
    sealed class Dummy : OnBoardAnimation_core
    {
        public override void Setup() => mainAnimationState = AnimationState.Off;
        public override void SwitchMainAnimationToState(AnimationState state) => mainAnimationState = state;
        public override void PlayMainAnimationFromRandomMoment() => mainAnimationState = AnimationState.On;
        public void End() => RaiseMainAnimationCompleted();
    }

    readonly PlayerFiles _files = new();

    public override void Dispose()
    {
        QualitySettings_core.Instance.QualitySetting = QualitySetting_core.HIGH;
        base.Dispose();
        _files.Dispose();
    }

    /// <summary>
    /// Medium quality plays the looped animations and half of the effects, rounded down: 2 + 10 / 2
    /// = 7, and 3 / 2 = 1. Low quality plays none.
    /// </summary>
    [Theory]
    [InlineData(QualitySetting_core.MEDIUM, 2, 10, 7)]
    [InlineData(QualitySetting_core.MEDIUM, 0, 3, 1)]
    [InlineData(QualitySetting_core.LOW, 2, 10, 0)]
    public void A_share_of_the_board_moves_if_the_device_is_quick_enough(QualitySetting_core quality, int looped, int effects, int playing)
    {
        var (manager, animations) = Build(quality, looped, effects);
        Assert.Equal(playing, animations.Count(IsPlaying));
        for (var i = 0; i < 30; i++)
        {
            if (animations.Find(animation => IsPlaying(animation) && animation.animationType == AnimationType.Effect) is not { } effect)
                break;
            // Switched off before the end is announced, because End only raises the event. The
            // manager must answer by starting another effect, or the count would shrink with each
            // round.
            effect.SwitchMainAnimationToState(AnimationState.Off);
            effect.End();
        }
        Assert.Equal((playing, playing), (animations.Count(IsPlaying), manager.getCurrentlyAnimatingCount()));
        Assert.All(animations.Where(animation => animation.animationType == AnimationType.Looped),
            animation => Assert.Equal(playing > 0, IsPlaying(animation)));
    }

    [Fact]
    public void Animations_pause_by_their_kind()
    {
        var (manager, animations) = Build(QualitySetting_core.HIGH, looped: 3, effects: 0);
        animations[0].boardAnimationType = BoardAnimationType.OnBoard;
        animations[1].boardAnimationType = BoardAnimationType.OnBoardCanPause;
        manager.stopAnimations(BoardAnimationType.OnBoardCanPause);
        // The third animation keeps its default kind and stops too; only the one marked OnBoard
        // goes on. The kinds are changed after setup, so the manager has to look at them when it
        // is told to stop.
        Assert.Equal([true, false, false], animations.Select(IsPlaying));
        manager.startAnimations(BoardAnimationType.OnBoardCanPause);
        Assert.All(animations, animation => Assert.True(IsPlaying(animation)));
    }

    [Fact]
    public void A_light_flickers_round_its_brightness_unless_it_is_out()
    {
        var light = new SceneObject("Lamp").Add<Light>(it => it.Intensity = 2);
        var noise = light.Owner.Add<LightNoise_core>();
        var seen = new HashSet<float>();
        for (var i = 0; i < 100; i++)
        {
            Frames(1);
            seen.Add(light.Intensity);
        }
        Assert.All(seen, intensity => Assert.InRange(intensity, 1.9f, 2.1f));
        // Staying in range would also hold for a steady light, so the number of different values
        // proves that it flickers.
        Assert.True(seen.Count > 50);
        noise.SetDefaultIntensity(0);
        Frames(5);
        // A light that is out must stay at exactly 0, with no noise added.
        Assert.Equal(0, light.Intensity);
        noise.SetDefaultIntensity(1);
        Frames(1);
        Assert.InRange(light.Intensity, 0.9f, 1.1f);
    }

    static bool IsPlaying(Dummy animation) => animation.GetMainAnimationActiveState() == AnimationState.On;

    static (BoardAnimationManager_core, List<Dummy>) Build(QualitySetting_core quality, int looped, int effects)
    {
        QualitySettings_core.Instance.QualitySetting = quality;
        var board = new SceneObject("Board");
        List<Dummy> animations = [.. Enumerable.Range(0, looped + effects).Select(i => new SceneObject($"{i}", board)
            .Add<Dummy>(it => it.animationType = i < looped ? AnimationType.Looped : AnimationType.Effect))];
        // Added after the dummies, so that the container it is given is already filled. Setup
        // needs frames to complete, and as the dummies set themselves to Off there, those found
        // playing were started by the manager.
        var manager = board.Add<BoardAnimationManager_core>(it => it.onBoardAnimationContainers.Add(board));
        Frames(2);
        Assert.True(manager.setupCompleted);
        return (manager, animations);
    }
}
