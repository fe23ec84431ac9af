/*
 * Converts player types by explicit tables, because the enum's own values are bits: 3 stands for
 * AIMedium here, whose enum value is 4, so a cast can't replace them.
 */
namespace Movra.Logic.ObjectCore;

/// <summary>Player types as the numbers 1 to 4, and their order.</summary>
public static class Enums_core
{
    public static PlayerType ToPlayerType(int value) => value switch
    {
        1 => PlayerType.Human,
        2 => PlayerType.AIEasy,
        3 => PlayerType.AIMedium,
        4 => PlayerType.AIHard,
        _ => PlayerType.Invalid,
    };

    public static int ToInt(this PlayerType playerType) => playerType switch
    {
        PlayerType.Human => 1,
        PlayerType.AIEasy => 2,
        PlayerType.AIMedium => 3,
        PlayerType.AIHard => 4,
        _ => 0,
    };

    /// <summary>
    /// One step down, with Human below AIEasy; Human itself and AITest give Invalid.
    /// </summary>
    public static PlayerType ToLowerAIType(this PlayerType playerType) => playerType switch
    {
        PlayerType.AIEasy => PlayerType.Human,
        PlayerType.AIMedium => PlayerType.AIEasy,
        PlayerType.AIHard => PlayerType.AIMedium,
        _ => PlayerType.Invalid,
    };

    /// <summary>
    /// Relies on the enum's order: whatever lies above Human counts, AITest included.
    /// </summary>
    public static bool IsAI(this PlayerType playerType) => (uint)playerType > (uint)PlayerType.Human;
}
