using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A ribbon that glides to the tab that is open.</summary>
public sealed class CategoryToggleGroupHighlightView : Component, IRefreshableView
{
    static readonly float RIBBON_MOVE_TIME = 0.4f;

    readonly List<Toggle> toggles = [];

    public RectTransform _ribbonPositon { get; set; } = null!;
    public SceneObject _toggleGroup { get; set; } = null!;

    public void Refresh(bool animated)
    {
        var ribbon = _ribbonPositon.Owner;
        var wasShown = ribbon.ActiveSelf;
        var active = toggles.Find(toggle => toggle.IsOn);
        ribbon.SetActive(active != null);
        if (active == null)
            return;
        Tweens.Kill(this);
        var target = _ribbonPositon.AnchoredPosition with { Y = active.Rect.AnchoredPosition.Y };
        if (animated && wasShown)
            Tween.To(() => _ribbonPositon.AnchoredPosition, place => _ribbonPositon.AnchoredPosition = place,
                target, RIBBON_MOVE_TIME, this);
        else
            _ribbonPositon.AnchoredPosition = target;
    }

    protected override void OnCreated()
    {
        toggles.AddRange(_toggleGroup.GetAllInChildren<Toggle>(inactive: true));
        foreach (var toggle in toggles)
            toggle.ValueChanged.Add(OnToggled);
        Refresh(animated: true);
    }

    protected override void OnDestroyed()
    {
        foreach (var toggle in toggles)
            toggle.ValueChanged.Remove(OnToggled);
    }

    void OnToggled(bool isOn)
    {
        if (isOn)
            Refresh(animated: true);
    }
}
