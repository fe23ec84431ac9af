using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Lets the player feel a blow, unless they have turned that off.</summary>
public static class CameraShake
{
    const float Degrees = 0.28f, Seconds = 0.3f;

    public static void Play()
    {
        if (GlobalPrefs.Instance.CameraShakeOn)
            Camera.Main?.Owner.Get<CameraGuide>()?.Shake(Degrees, Seconds);
    }
}
