using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>How the camp is lit at one time of the game.</summary>
public sealed record EnviroMood(EnviroLightningTools Tools, EnviroLightSet Lights)
{
    static readonly Vector4 MoonColour = Colours.White, FireColour = Colours.White;

    /// <summary>Behind the line of creatures, above the runes, between the tents and over the place where dice fall.</summary>
    static readonly Vector3 BehindTheLine = new(2.6f, 1.4f, 3.4f), AtTheRunes = new(-10.2f, 1.6f, 3.4f),
        AtTheTents = new(-5.6f, 1.6f, -2.4f), OverTheDice = new(0.8f, 3, -3.4f);

    /// <summary>Builds all moods and the service that chooses between them.</summary>
    public static EnviroLightService BuildAll(Light moon, Light fire)
    {
        var service = new SceneObject("Light").Add<EnviroLightService>(it =>
        {
            (it.DirectionalLight, it.BonfireLight) = (moon, fire);
            it.BonfireNoise = fire.Owner.Add<LightNoise_core>(noise => (noise._intensityModifer, noise._noiseSpeed) = (0.11f, 3));
        });
        Add(EnviroLightSetupType.Menu, tools => { }, new Glow(MoonColour, 1), new Glow(FireColour, 1.05f));
        Add(EnviroLightSetupType.CampPhase, tools => { }, new Glow(MoonColour, 1), new Glow(FireColour, 1),
            (AtTheTents, 4, new Glow(Colours.FromHex(0xFFB060), 1.2f)), (AtTheRunes, 4, new Glow(Colours.FromHex(0x3F8C84), 0.6f)));
        Add(EnviroLightSetupType.WatchPhase, tools =>
        {
            (tools.SkyColor, tools.EquatorColor, tools.GroundColor) =
                (Colours.FromHex(0x9CB4D8), Colours.FromHex(0x8CA6D0), Colours.FromHex(0x7080A8));
            tools.EnviroReflectionsMultiper = 0.95f;
        }, new Glow(Colours.FromHex(0xC0DCFF), 0.8f), new Glow(FireColour, 1),
            (BehindTheLine, 5, new Glow(Colours.FromHex(0x4F8F96), 0.7f)));
        Add(EnviroLightSetupType.FinalRound, tools =>
        {
            (tools.SkyColor, tools.EquatorColor, tools.GroundColor) =
                (Colours.FromHex(0xE06A5A), Colours.FromHex(0xD05A60), Colours.FromHex(0x803040));
            (tools.RealtimeShadow, tools.EnviroReflectionsMultiper) = (Colours.FromHex(0x0C0004), 0.9f);
        }, new Glow(Colours.FromHex(0xFF8A70), 0.9f), new Glow(FireColour, 1),
            (BehindTheLine, 6, new Glow(Colours.FromHex(0xC8301C), 0.9f)));
        Add(EnviroLightSetupType.DiceRoll, tools =>
        {
            tools.SkyColor = tools.EquatorColor = tools.GroundColor = Colours.FromHex(0x7C86A0);
        }, new Glow(MoonColour, 0.6f), new Glow(FireColour, 0.92f), (OverTheDice, 5.5f, new Glow(Colours.FromHex(0xFFD49A), 1.1f)));
        return service;

        void Add(EnviroLightSetupType type, Action<EnviroLightningTools> setUp, Glow moon, Glow fire,
            params (Vector3 Place, float Range, Glow Glow)[] lights)
        {
            var mood = new SceneObject(type.ToString(), service.Owner);
            var set = mood.Add<EnviroLightSet>(it => (it.DirectionalLight, it.BonfireLight) = (moon, fire));
            foreach (var (place, range, glow) in lights)
            {
                var light = new SceneObject("Light", mood);
                light.Transform.Position = place;
                light.Add<Light>(it => (it.Range, it.Colour, it.Intensity) = (range, glow.Colour, glow.Intensity));
            }
            var tools = new SceneObject("Night", mood);
            tools.SetActive(false);
            service.Moods[type] = new EnviroMood(tools.Add(setUp), set);
        }
    }
}
