using System.Collections;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>A small client of the maker's web server, with one request at a time.</summary>
public abstract class MovraServerConnectionManager_core : Component
{
    /// <summary>Without a gate, going online is allowed.</summary>
    public static IOnlinePermissionGate? PermissionGate { get; set; }

    public bool InConnection { get; private set; }

    /// <summary>A routine. While another request of this client is on its way it only waits for that one.</summary>
    public IEnumerator SendRequestToServer(bool backgroundCall)
    {
        if (InConnection)
        {
            yield return Wait.While(() => InConnection);
            yield break;
        }
        InConnection = true;
        if (PermissionGate != null)
            yield return PermissionGate.VerifyBasicFeatures(backgroundCall);
        var state = PermissionGate?.BasicFeatures ?? OnlineFeaturePermissionState.Allowed;
        if (state == OnlineFeaturePermissionState.Allowed)
            yield return WWWRequest();
        InConnection = false;
        if (state != OnlineFeaturePermissionState.Allowed)
            OnConnectionNotAllowed(state);
    }

    protected abstract IEnumerator WWWRequest();

    protected abstract void OnConnectionNotAllowed(OnlineFeaturePermissionState state);

    /// <summary>A client that is switched off in the middle of a request is free for the next.</summary>
    protected override void OnDisabled() => InConnection = false;
}
