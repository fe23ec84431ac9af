/*
 * Loads the night camp as an additional scene and drives it through the services it offers for
 * camera, light, runes and shots. A test sets a property or calls a service, steps some frames and
 * then looks at which scene objects are active or lit. Replacing the graphics device changes the
 * shape of the window.
 */
using System.Numerics;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>What the clearing does for the scenes beside it.</summary>
public sealed class CampServicesTests : EngineTest
{
    public CampServicesTests()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        Scenes.Register(NightCamp.Scene, NightCamp.Build);
        Scenes.LoadAdditive(NightCamp.Scene, active: false);
        Frames(1);
    }

    static ICameraService Cameras => Services.Get<ICameraService>()!;
    static IEnviroLightService Lights => Services.Get<IEnviroLightService>()!;
    static BoardView[] ActiveViews =>
        [.. Enum.GetValues<BoardView>().Where(view => Scenes.FindAll<BoardViews>()[0][view].Owner.ActiveSelf)];

    [Fact]
    public void The_picture_shakes_only_for_those_who_like_it()
    {
        using var files = new PlayerFiles(withContent: true);
        Assert.True(Shakes());
        GlobalPrefs.Instance.CameraShakeOn = false;
        Assert.False(Shakes());

        static bool Shakes()
        {
            // The long wait lets earlier movement die down, so a turn seen after three more frames
            // can be put down to the shake. The dot product of two equal unit quaternions is 1;
            // the limit just below leaves room for rounding.
            Frames(100);
            var before = Camera.Main!.Transform.Rotation;
            CameraShake.Play();
            Frames(3);
            return Quaternion.Dot(before, Camera.Main.Transform.Rotation) < 0.9999999f;
        }
    }

    /// <summary>
    /// The shape decides between wide and narrow: 1500 x 1000 is 1.5 and takes Camp, 1024 x 768 is
    /// about 1.33 and takes CampNarrow. For the pause menu no view is active.
    /// </summary>
    [Theory]
    [InlineData(WorldPositionType.Watch, 1280, 720, BoardView.Watch)]
    [InlineData(WorldPositionType.Camp, 1500, 1000, BoardView.Camp)]
    [InlineData(WorldPositionType.Camp, 1024, 768, BoardView.CampNarrow)]
    [InlineData(WorldPositionType.HeroesView, 1280, 720, BoardView.SelectAdventurer)]
    [InlineData(WorldPositionType.GameplayPauseMenu, 1280, 720, null)]
    public void The_camera_goes_where_the_game_is(WorldPositionType position, int width, int height, BoardView? view)
    {
        Devices.Graphics = new NoGraphics(width, height);
        Cameras.CurrentWorldPosition = position;
        Assert.Equal(view == null ? [] : [view.Value], ActiveViews);
        // Going to the map leaves the views as they were, even when none is active.
        Cameras.CurrentWorldPosition = WorldPositionType.Map;
        Assert.Equal(view == null ? [] : [view.Value], ActiveViews);
    }

    [Fact]
    public void The_camera_follows_the_shape_of_the_window_and_the_line()
    {
        Cameras.CurrentWorldPosition = WorldPositionType.Watch;
        // The camera must be at rest, or the measured shift would mix its travel with the scroll.
        Frames(100);
        var before = Cameras.UICamera.Transform.Position;
        Cameras.LineScrollProgress = 1;
        Frames(1);
        Assert.Equal(new Vector3(2.55f, 0, 0.51f), Cameras.UICamera.Transform.Position - before, (a, b) => Vector3.Distance(a, b) < 0.001f);
        Cameras.LineScrollProgress = 0;
        Devices.Graphics = new NoGraphics(1024, 768);
        Frames(1);
        Assert.Equal([BoardView.WatchNarrow], ActiveViews);
    }

    [Fact]
    public void The_first_mood_holds_at_once_and_the_next_fades_in()
    {
        Lights.CurrentLightSetup = EnviroLightSetupType.CampPhase;
        Frames(1);
        var camp = Lighting.Ambience;
        Assert.Equal(Ambience.ClearNight, camp);
        Lights.CurrentLightSetup = EnviroLightSetupType.FinalRound;
        // After 51 frames the sky has to be halfway between the two moods; 60 more complete the
        // fade, so Lighting.Ambience read afterwards is its end.
        Frames(51);
        var halfway = Lighting.Ambience;
        Frames(60);
        Assert.Equal(Ambience.Lerp(camp, Lighting.Ambience, 0.5f).Sky, halfway.Sky, (a, b) => Vector4.Distance(a, b) < 0.01f);
        Assert.Equal(["FinalRound"], Scenes.FindAll<EnviroLightningTools>().Select(mood => mood.Owner.Parent!.Name));
        Assert.Single(Scenes.FindAll<Light>(), light => light is { Kind: LightKind.Point, Intensity: > 0 });
    }

    [Fact]
    public void A_mood_comes_back_as_bright_as_it_was_after_broken_fades()
    {
        Lights.CurrentLightSetup = EnviroLightSetupType.WatchPhase;
        Frames(1);
        var bright = PointLight();
        // Thirty frames break off each fade. Were a half-faded light taken for a mood's full
        // brightness, the watch would come back darker than it began.
        foreach (var mood in (EnviroLightSetupType[])[EnviroLightSetupType.DiceRoll, EnviroLightSetupType.WatchPhase,
            EnviroLightSetupType.CampPhase, EnviroLightSetupType.WatchPhase])
        {
            Lights.CurrentLightSetup = mood;
            Frames(30);
        }
        Frames(100);
        Assert.Equal(bright, PointLight());

        static float PointLight() => Scenes.FindAll<Light>().Where(light => light.Kind == LightKind.Point).Sum(light => light.Intensity);
    }

    [Fact]
    public void Runes_in_use_together_are_linked()
    {
        // Links join pairs: two active runes give one, three give 3 * 2 / 2 = 3. Their objects are
        // named after both runes with a hyphen, which is how Links finds them.
        var runes = Services.Get<IRunesVFXService>()!;
        (runes.IsBolsterActive, runes.IsSealActive) = (true, true);
        Assert.Equal(["Bolster-Seal"], Links());
        runes.IsVanquishActive = true;
        Assert.Equal(3, Links().Length);
        runes.Clear();
        Assert.Empty(Links());

        static string[] Links() => [.. Scenes.FindAll<RunesVFXService>()[0].Transform.Children
            .Where(child => child.Owner.Name.Contains('-') && child.Owner.ActiveSelf).Select(child => child.Owner.Name)];
    }

    [Fact]
    public void An_adventurer_has_one_bolt_for_all_shots()
    {
        var shooter = new Simulation(GameData.Regular, DifficultyLevel.Easy).Create(seed: 1).Adventurers[0];
        // The second shot must reuse the emitter that the first left inactive: one is active
        // during a shot, none 22 frames later, and a search that includes inactive ones still
        // finds just one.
        for (var shot = 1; shot <= 2; shot++)
        {
            Services.Get<IUIVFXService>()!.PlayLaserVFX(Vector3.Zero, Vector3.UnitX * shot, shooter);
            Assert.Equal(Vector3.UnitX * shot, Assert.Single(Scenes.FindAll<BeamEmitter>()).Target);
            Frames(22);
            Assert.Empty(Scenes.FindAll<BeamEmitter>());
        }
        Assert.Single(Scenes.FindAll<BeamEmitter>(inactive: true));
    }
}
