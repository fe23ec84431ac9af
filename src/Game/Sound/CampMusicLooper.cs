using Movra.Logic;

namespace Movra.Game.View;

/// <summary>The music of the evening, from the choice of who rests until the watch begins.</summary>
public sealed class CampMusicLooper : NightMusicLooper
{
    protected override bool IsHeardIn(GamePhaseType phase) => phase is GamePhaseType.Preparation or GamePhaseType.Camp;
}
