/*
 * Carries a report about a player to LogsSender_core, with its reasons combined in one value.
 */
namespace Movra.Core.Support.Reports;

/// <summary>
/// Each reason is a power of two, so they add up: Other with HateSpeech is 1 + 4 = 5.
/// </summary>
[Flags]
public enum AbusiveBehaviour
{
    Invalid = 0,
    Other = 1,
    Harrasment = 2,
    HateSpeech = 4,
    OffensiveLanguage = 8,
    OffensiveOrInappropriateName = 16,
}

/// <summary>What one player says of another.</summary>
public sealed record ReportData_core(
    string UserMessage, string UserEmail, string UserId, string ReportedPlayerNickname, string ReportedPlayerId, AbusiveBehaviour AbusiveBehaviour);
