/*
 * Checks the light values that shaders read from Material.Common: Engine.Reset must clear what a
 * game has put there, and running a frame must publish the lights that shine and withdraw those
 * that have gone.
 */
using System.Numerics;

namespace Movra.Tests;

public class LightingTests : EngineTest
{
    [Fact]
    public void A_new_start_forgets_how_the_last_game_looked()
    {
        (Lighting.Ambience, ColourPass.Saturation) = (default, -100);
        Material.Common["fire"] = Vector4.One;
        Engine.Reset();
        Assert.Equal((Ambience.ClearNight, 0), (Lighting.Ambience, ColourPass.Saturation));
        Assert.DoesNotContain("fire", Material.Common);
    }

    [Fact]
    public void Lights_reach_the_shaders_while_they_shine()
    {
        var lantern = new SceneObject("Lantern").Add<Light>(light => (light.Range, light.Intensity, light.Colour) = (3, 0.5f, Colours.Amber));
        lantern.Transform.Position = new Vector3(1, 2, 0);
        var moon = new SceneObject("Moon").Add<Light>(light => (light.Kind, light.Intensity) = (LightKind.Moon, 0.2f));
        Frames(1);
        Assert.Equal(0.2f, Material.Common["moon"].W);
        // The W parts carry the numbers: range 3 beside the place, intensity 0.5 beside the
        // colour.
        Assert.Equal((new Vector4(1, 2, 0, 3), Colours.Amber with { W = 0.5f }),
            (Material.Common["pointPlace[0]"], Material.Common["pointGlow[0]"]));

        lantern.Owner.SetActive(false);
        moon.Owner.Destroy();
        Frames(2);
        // A missing lantern leaves strength 0, but a missing moon leaves 1.
        Assert.Equal((0, 1), (Material.Common["pointGlow[0]"].W, Material.Common["moon"].W));
    }
}
