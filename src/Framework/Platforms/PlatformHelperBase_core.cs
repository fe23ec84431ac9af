/*
 * Keeps one permission state for basic features and one for multiplayer, and runs the routines
 * that bring them up to date. VerifyOnlineFeaturePermissionIfNeeded is the way in: with a network
 * it joins a running check or starts one, without a network it may first try to reconnect. The
 * platform's answer isn't returned but written into the two states, which
 * GetPermissionStateForOnlineFeature reads afterwards. A platform changes the behaviour by
 * overriding the validation, reconnection and network steps.
 */
using System.Collections;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>What a platform allows: going online, talking to strangers, and which words.</summary>
/// <remarks>Whoever wants to go online runs <see cref="VerifyOnlineFeaturePermissionIfNeeded"/> and then reads the feature's state.</remarks>
public abstract partial class PlatformHelperBase_core
{
    /// <summary>
    /// Both limits go to the thread pool, which the whole process shares and which also runs the
    /// text checks.
    /// </summary>
    const int MaxWorkerThreads = 10;
    const int MaxCompletitionPortThreads = 10;

    OnlineFeaturePermissionState basicFeaturesPermissionState;
    OnlineFeaturePermissionState multiplayerFeaturesPermissionState;

    /// <summary>
    /// Calls a virtual method, so an override of init runs before the constructor body of its own
    /// class.
    /// </summary>
    protected PlatformHelperBase_core() => init();

    /// <summary>Whether the player said no when the platform asked last.</summary>
    public bool LastValidateUserOnlinePermissonsRequestCancelledByUser { get; set; }

    public abstract bool IsParentalControlEnabled();

    public virtual void OnDestroy() { }

    public virtual void Update() { }

    public OnlineFeaturePermissionState GetPermissionStateForOnlineFeature(OnlineFeatureType feature)
    {
        // Comes first, so a stored Allowed is not reported while the network is gone; the stored
        // state itself stays as it was.
        if (!isConnectedToNetwork())
            return OnlineFeaturePermissionState.NetworkNotAvaible;
        if (feature is OnlineFeatureType.Basic or OnlineFeatureType.Multiplayer)
            return StateOf(feature);
        DebugLogger_core.LogError("Unkown Feature Type");
        return OnlineFeaturePermissionState.Forbidden;
    }

    /// <summary>A routine that asks the platform when that hasn't been done.</summary>
    /// <param name="backgroundCall">Nobody waits for it, so it doesn't try to get the network back.</param>
    public IEnumerator VerifyOnlineFeaturePermissionIfNeeded(OnlineFeatureType feature, bool backgroundCall)
    {
        if (isConnectedToNetwork())
        {
            // Allowed needs no further step and Veryfing only a wait. Each other state, Forbidden
            // included, makes the platform be asked again.
            var state = GetPermissionStateForOnlineFeature(feature);
            if (state == OnlineFeaturePermissionState.Veryfing)
                yield return Verified(feature);
            else if (state != OnlineFeaturePermissionState.Allowed)
                yield return RunOnHost(VerifyOnlineFeaturePermisson(feature, backgroundCall));
            yield break;
        }
        // A second caller doesn't wait for a reconnection under way; it leaves at once.
        if (backgroundCall || IsAnyState(OnlineFeaturePermissionState.Reconnecting))
            yield break;
        // Set before the routine starts, so that callers arriving meanwhile see it and don't start
        // another.
        SetBothStates(OnlineFeaturePermissionState.Reconnecting);
        yield return RunOnHost(tryToReconnect());
        // Only a reconnection that puts both states back to None leads to another round. The base
        // version leaves NetworkNotAvaible, so the routine ends here instead of calling itself
        // without end.
        if (basicFeaturesPermissionState == OnlineFeaturePermissionState.None
            && multiplayerFeaturesPermissionState == OnlineFeaturePermissionState.None)
            yield return RunOnHost(VerifyOnlineFeaturePermissionIfNeeded(feature, backgroundCall));
    }

    protected virtual IEnumerator VerifyOnlineFeaturePermisson(OnlineFeatureType feature, bool backgroundCall)
    {
        // Whoever gets here while a check runs shares its result rather than asking the platform
        // twice.
        if (StateOf(feature) == OnlineFeaturePermissionState.Veryfing)
        {
            yield return Verified(feature);
            yield break;
        }
        SetState(feature, OnlineFeaturePermissionState.Veryfing);
        // The validation has to move the feature out of Veryfing, because others may be waiting
        // for just that.
        yield return RunOnHost(validateUserOnlinePermissons(feature, backgroundCall));
        // Nobody waits for a platform that has failed; it is asked again.
        if (StateOf(feature) == OnlineFeaturePermissionState.Veryfing)
            SetState(feature, OnlineFeaturePermissionState.None);
    }

    /// <summary>Asks the platform, which answers for all features together.</summary>
    protected virtual IEnumerator validateUserOnlinePermissons(OnlineFeatureType feature, bool backgroundCall)
    {
        LastValidateUserOnlinePermissonsRequestCancelledByUser = false;
        // The base platform has nobody to ask and allows both at once. An override writes its
        // answer into the states in the same way.
        SetBothStates(OnlineFeaturePermissionState.Allowed);
        yield break;
    }

    protected virtual IEnumerator tryToReconnect()
    {
        SetBothStates(OnlineFeaturePermissionState.NetworkNotAvaible);
        if (TestHelper_core.testType != TestType.PlayMode)
            yield return null;
    }

    protected virtual bool isConnectedToNetwork() => true;

    /// <summary>Part of the construction.</summary>
    protected virtual void init() => ThreadPool.SetMaxThreads(MaxWorkerThreads, MaxCompletitionPortThreads);

    protected void SetBothStates(OnlineFeaturePermissionState state) =>
        basicFeaturesPermissionState = multiplayerFeaturesPermissionState = state;

    void SetState(OnlineFeatureType feature, OnlineFeaturePermissionState state)
    {
        if (feature == OnlineFeatureType.Basic)
            basicFeaturesPermissionState = state;
        else if (feature == OnlineFeatureType.Multiplayer)
            multiplayerFeaturesPermissionState = state;
    }

    /// <summary>
    /// The host outlives scenes, so a check goes on when the component that wanted it is gone, and
    /// the state doesn't hang in Veryfing.
    /// </summary>
    static Routine RunOnHost(IEnumerator steps) => PlatformHelper_core.Instance.Run(steps);

    /// <summary>
    /// Looks at the state again until it changes, whatever the outcome, so callers must read the
    /// state afterwards.
    /// </summary>
    Wait Verified(OnlineFeatureType feature) => Wait.While(() => StateOf(feature) == OnlineFeaturePermissionState.Veryfing);

    bool IsAnyState(OnlineFeaturePermissionState state) =>
        basicFeaturesPermissionState == state || multiplayerFeaturesPermissionState == state;

    OnlineFeaturePermissionState StateOf(OnlineFeatureType feature) =>
        feature == OnlineFeatureType.Multiplayer ? multiplayerFeaturesPermissionState : basicFeaturesPermissionState;
}
