using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Has its label say which version this is.</summary>
public sealed class GameVersionDisplayer : Component
{
    public Label? label { get; set; }

    protected override void OnEnabled() => (label ??= Owner.Get<Label>())?.Text = "v" + GameVersionManager.ClientAppVersion;
}
