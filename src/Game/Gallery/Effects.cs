using System.Collections;
using System.Numerics;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Bolts that leap from one adventurer after the other into the dark, and the light that links runes.</summary>
static class Effects
{
    const float Pause = 0.9f;

    static readonly Vector3 Hand = new(-0.6f, 0.4f, -4.6f), FirstTarget = new(1.5f, 1.2f, -0.5f), NextTarget = new(1.1f, 0, 0.1f);

    public static void Build(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Watch, BoardView.Runes);
        var runes = OnTheBoard.Find<RunesVFXService>();
        Ui.CheckBox(panel, "Bolster", false, isOn => runes.IsBolsterActive = isOn);
        Ui.CheckBox(panel, "Vanquish", false, isOn => runes.IsVanquishActive = isOn);
        Ui.CheckBox(panel, "Seal", false, isOn => runes.IsSealActive = isOn);
        Routines.Run(Shoot(OnTheBoard.Find<UIVFXService>()), linkedTo: stage);
    }

    static IEnumerator Shoot(UIVFXService effects)
    {
        var party = new Simulation(GameData.Regular, DifficultyLevel.Easy).Create(seed: 1).Adventurers;
        for (var shot = 0; ; shot++)
        {
            yield return Wait.Seconds(Pause);
            effects.PlayLaserVFX(Hand, FirstTarget + shot % party.Count * NextTarget, party[shot % party.Count]);
        }
    }
}
