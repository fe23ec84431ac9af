using Movra.Runtime;

namespace Movra.Game;

/// <summary>Lets somebody who sits still rise and sink a little, each in a time of their own.</summary>
sealed class Breathing : Component
{
    const float Depth = 0.014f;

    readonly float _pace = 1.3f + 0.5f * Random.Shared.NextSingle();
    float _breath = MathF.Tau * Random.Shared.NextSingle();

    protected override void OnUpdate()
    {
        _breath += _pace * Time.Delta;
        Transform.LocalScale = Transform.LocalScale with { Y = 1 + Depth * MathF.Sin(_breath) };
    }
}
