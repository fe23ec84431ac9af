using Movra.Runtime;

namespace Game.DebugTools;

/// <summary>Takes parts of the clearing away, to see what they cost.</summary>
public sealed class GameModelActivityControllerView : Component
{
    public Toggle _toggleWorld { get; set; } = null!;
    public Toggle _toggleAltarMain { get; set; } = null!;
    public Toggle _toggleAltarDetails { get; set; } = null!;
    public List<SceneObject> _worldObjects { get; } = [];
    public List<SceneObject> _altarMainObjects { get; } = [];
    public List<SceneObject> _altarDetailsObjects { get; } = [];

    public void OnCheckboxWorld() => TurnOnOffObjects(_worldObjects, _toggleWorld.IsOn);
    public void OnCheckboxAltarMain() => TurnOnOffObjects(_altarMainObjects, _toggleAltarMain.IsOn);
    public void OnCheckboxAltarDetails() => TurnOnOffObjects(_altarDetailsObjects, _toggleAltarDetails.IsOn);

    static void TurnOnOffObjects(List<SceneObject> objects, bool active) => objects.ForEach(it => it.SetActive(active));
}
