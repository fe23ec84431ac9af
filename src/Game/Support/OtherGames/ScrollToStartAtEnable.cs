using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A list that begins at its beginning whenever it is opened.</summary>
public sealed class ScrollToStartAtEnable : Component
{
    public void ScrollToStart() => Owner.Get<ScrollView>()?.NormalizedPosition = Vector2.Zero;

    protected override void OnEnabled() => ScrollToStart();
    protected override void OnStarted() => Routines.After(0, ScrollToStart, linkedTo: Owner);
}
