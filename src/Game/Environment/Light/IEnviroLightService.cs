namespace Movra.Game;

/// <summary>The moods of light in which the camp is shown.</summary>
public enum EnviroLightSetupType { NoType, Menu, CampPhase, WatchPhase, FinalRound, DiceRoll }

public interface IEnviroLightService
{
    EnviroLightSetupType CurrentLightSetup { get; set; }
}
