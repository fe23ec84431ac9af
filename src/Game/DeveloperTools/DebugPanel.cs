using Movra.Runtime;

namespace Game.DebugTools;

/// <summary>Holds the developers' controls, and lets the game run as fast as the machine can.</summary>
public sealed class DebugPanel : Component
{
    bool _isDetailsViewOpen;

    public SceneObject _detailsView { get; set; } = null!;

    public void OnShowClose()
    {
        _isDetailsViewOpen = !_isDetailsViewOpen;
        RefreshPanel();
    }

    protected override void OnStarted()
    {
        RefreshPanel();
        Devices.Display.RunFree();
    }

    void RefreshPanel() => _detailsView.SetActive(_isDetailsViewOpen);
}
