/*
 * Remembers which of three runes are active and shows the link between two of them while both are.
 * Each setter refreshes all three links, so the runes may be set in any order, but the three link
 * objects must be assigned first.
 */
using Movra.Runtime;

namespace Movra.Game.View;

public sealed class RunesVFXService : Component, IRunesVFXService
{
    bool _isBolsterActive, _isVanquishActive, _isSealActive;

    public SceneObject BolsterVanquishVFX { get; set; } = null!;
    public SceneObject BolsterSealVFX { get; set; } = null!;
    public SceneObject SealVanquishVFX { get; set; } = null!;

    public bool IsBolsterActive { set => Set(ref _isBolsterActive, value); }
    public bool IsVanquishActive { set => Set(ref _isVanquishActive, value); }
    public bool IsSealActive { set => Set(ref _isSealActive, value); }

    public void Clear()
    {
        // All flags fall before the one refresh, so no link is judged by a half-cleared state.
        _isBolsterActive = _isVanquishActive = _isSealActive = false;
        Refresh();
    }

    void Set(ref bool isActive, bool value)
    {
        isActive = value;
        Refresh();
    }

    void Refresh()
    {
        BolsterVanquishVFX.SetActive(_isBolsterActive && _isVanquishActive);
        BolsterSealVFX.SetActive(_isBolsterActive && _isSealActive);
        SealVanquishVFX.SetActive(_isSealActive && _isVanquishActive);
    }
}
