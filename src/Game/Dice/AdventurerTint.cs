using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Gives a die the colour of its owner, also when the player changes the colours.</summary>
public sealed class AdventurerTint : Component
{
    AdventurerId _adventurer;

    public static void Give(SceneObject die, AdventurerId adventurer)
    {
        var tint = die.GetOrAdd<AdventurerTint>();
        tint._adventurer = adventurer;
        tint.Refresh();
    }

    protected override void OnCreated() => GlobalPrefs_core.Instance.OnColorblindModePrefsChanged += Refresh;
    protected override void OnDestroyed() => GlobalPrefs_core.Instance.OnColorblindModePrefsChanged -= Refresh;

    void Refresh(bool isOn) => Refresh();

    void Refresh() => Owner.Get<MeshRenderer>()!.Material.Values["tint"] = AdventurerColours.Of(_adventurer);
}
