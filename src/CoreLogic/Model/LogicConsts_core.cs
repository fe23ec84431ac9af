using System.Numerics;

namespace Movra.Logic;

public static class LogicConsts_core
{
    public const int InvalidValue = -1;
    public const int InvalidId = -1;

    /// <summary>The player under whose id the system itself acts.</summary>
    public const int ControllerActionPlayerID = 9999;

    /// <summary>The index of the highest set bit; all bits set for 0.</summary>
    public static uint FloorLog2(uint x) => x == 0 ? uint.MaxValue : (uint)BitOperations.Log2(x);

    public static uint NumBitsSet(uint x) => (uint)BitOperations.PopCount(x);
}
