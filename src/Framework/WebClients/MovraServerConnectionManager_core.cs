using System.Collections;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>A small client of the maker's web server, with one request at a time.</summary>
public abstract class MovraServerConnectionManager_core : Component
{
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
        var platform = PlatformHelper_core.Instance.CurrentPlatform;
        yield return platform.VerifyOnlineFeaturePermissionIfNeeded(OnlineFeatureType.Basic, backgroundCall);
        var state = platform.GetPermissionStateForOnlineFeature(OnlineFeatureType.Basic);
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
