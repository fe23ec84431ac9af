using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What carved things are drawn with.</summary>
static class CarvedMaterials
{
    public static readonly Vector4 ColdLight = Colours.FromHex(0xB9E4CF);

    public static Material InFirelight() => new(Shaders.Get("carved")) { Values = { ["heat"] = Colours.Light with { W = 0 } } };

    /// <summary>For things that stand round another light than the campfire, which also colours them.</summary>
    public static Material InColdLight(Vector3 light, float reach) =>
        new(Shaders.Get("carved")) { Values = { ["heat"] = ColdLight, ["fire"] = new Vector4(light, reach) } };
}
