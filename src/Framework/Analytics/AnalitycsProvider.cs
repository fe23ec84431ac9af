/*
 * Marks receivers as bits that add up: AllProviders is 1 + 2 + 8 = 11.
 */
namespace Movra.Managers;

/// <summary>Who hears of an event.</summary>
[Flags]
public enum AnalitycsProvider
{
    None = 0,
    EngineService = 1,
    MobileService = 2,
    GamesService = 8,
    CrashProviders = MobileService,
    AllProviders = EngineService | MobileService | GamesService,
}
