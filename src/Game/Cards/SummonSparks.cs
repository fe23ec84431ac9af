using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Embers that rise from behind a summon card.</summary>
static class SummonSparks
{
    public static SceneObject Build(SceneObject card, float width, float height)
    {
        var sparks = new SceneObject("Sparks", card);
        sparks.Transform.LocalPosition = new Vector3(0, height * 0.6f, height * 0.25f);
        sparks.Add<ParticleSource>(it =>
        {
            it.Material = new Material(Shaders.Get("spark")) { Cull = Cull.None };
            it.Order = 4;
            (it.Rate, it.Size, it.Lifetime, it.Sway, it.Most) = (26, 0.09f, 1.6f, 1.8f, 64);
            it.Area = new Vector3(width * 0.9f, height * 0.5f, 0.05f);
            it.Velocity = new Vector3(0, 0.9f, 0);
            it.Scatter = new Vector3(0.3f, 0.4f, 0.1f);
            it.Colours = [Colours.Light, Colours.Amber, Colours.Blood, Colours.Blood];
        });
        sparks.SetActive(false);
        return sparks;
    }
}
