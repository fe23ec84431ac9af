using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Has its label say which version this is.</summary>
public sealed class GameVersionDisplayer : Component
{
    public Label? label { get; set; }

    /// <summary>Small, in the lower right corner.</summary>
    public static GameVersionDisplayer Build(SceneObject place)
    {
        var text = Ui.Text(place, "", 15, TextAlign.Right);
        text.Rect.Place(1, 0, -20, 12, 120, 22);
        return text.Owner.Add<GameVersionDisplayer>();
    }

    protected override void OnEnabled() => (label ??= Owner.Get<Label>())?.Text = "v" + GameVersionManager.ClientAppVersion;
}
