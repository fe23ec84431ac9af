using System.Numerics;
using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Camera, light and effects as simple as can be.</summary>
sealed class PlainServices(BoardViews views) : ICameraService, IEnviroLightService, IUIVFXService, IRunesVFXService
{
    WorldPositionType _position;

    public EnviroLightSetupType CurrentLightSetup { get; set; }
    public Camera UICamera => Camera.Main!;
    public float LineScrollProgress { set { } }
    public bool IsBolsterActive { set { } }
    public bool IsVanquishActive { set { } }
    public bool IsSealActive { set { } }

    public WorldPositionType CurrentWorldPosition
    {
        get => _position;
        set
        {
            _position = value;
            if (value is not (WorldPositionType.Map or WorldPositionType.Durodadodi))
                views.Show(value switch
                {
                    WorldPositionType.Camp => BoardView.Camp,
                    WorldPositionType.Watch => BoardView.Watch,
                    WorldPositionType.Graveyard => BoardView.Graveyard,
                    WorldPositionType.Runes => BoardView.Runes,
                    WorldPositionType.ZoomOut => BoardView.ZoomOut,
                    WorldPositionType.MainMenu => BoardView.MainMenu,
                    WorldPositionType.MenuSecondary => BoardView.MenuSecondary,
                    _ => BoardView.SelectAdventurer,
                });
        }
    }

    public static void Bind(BoardViews views)
    {
        var services = new PlainServices(views);
        Services.Bind<ICameraService>(services);
        Services.Bind<IEnviroLightService>(services);
        Services.Bind<IUIVFXService>(services);
        Services.Bind<IRunesVFXService>(services);
    }

    public void Clear() { }
    public void PlayLaserVFX(Vector3 startPosition, Vector3 endPosition, Adventurer adventurer) { }
}
