using Movra.Logic;

namespace Movra.Game.View;

/// <summary>The music of the watch.</summary>
public sealed class FightMusicLooper : NightMusicLooper
{
    protected override bool IsHeardIn(GamePhaseType phase) => phase == GamePhaseType.Watch;
}
