namespace Movra.Game;

/// <summary>Lights the links between runes that are in use together.</summary>
public interface IRunesVFXService
{
    void Clear();
    bool IsBolsterActive { set; }
    bool IsVanquishActive { set; }
    bool IsSealActive { set; }
}
