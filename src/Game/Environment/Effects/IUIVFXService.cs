using System.Numerics;
using Movra.Logic;

namespace Movra.Game;

/// <summary>Effects that fly over the board.</summary>
public interface IUIVFXService
{
    void PlayLaserVFX(Vector3 startPosition, Vector3 endPosition, Adventurer adventurer);
}
