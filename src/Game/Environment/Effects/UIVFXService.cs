/*
 * Fires a bolt for an adventurer and switches it off again after a fixed time. Each adventurer id
 * keeps one emitter, which later shots move and restart.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed class UIVFXService : Component, IUIVFXService
{
    /// <summary>
    /// Longer than the 0.34 seconds a bolt needs until its tail arrives.
    /// </summary>
    const float _BEAM_TIME = 0.4f;

    /// <summary>Made when an adventurer first needs it.</summary>
    readonly Dictionary<AdventurerId, BeamEmitter> _beamEmitter = [];

    public void PlayLaserVFX(Vector3 startPosition, Vector3 endPosition, Adventurer adventurer)
    {
        if (!_beamEmitter.TryGetValue(adventurer.Id, out var beam))
            _beamEmitter[adventurer.Id] = beam = BeamEmitter.Build(Owner, AdventurerColours.Of(adventurer.Id));
        beam.Owner.SetActive(true);
        beam.Transform.Position = startPosition;
        beam.Target = endPosition;
        beam.Play();
        Routines.After(_BEAM_TIME, () => beam.Owner.SetActive(false), linkedTo: Owner);
    }
}
