using System.Collections;

namespace Movra.Managers;

/// <summary>Says whether the platform lets the program go online.</summary>
public interface IOnlinePermissionGate
{
    OnlineFeaturePermissionState BasicFeatures { get; }

    /// <summary>A routine that asks the platform when that hasn't been done. A background call never bothers the player.</summary>
    IEnumerator VerifyBasicFeatures(bool backgroundCall);
}
