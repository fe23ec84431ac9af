using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>A window of the game's menu. It can turn the camera to another side of the camp.</summary>
public abstract class MainMenuWindowTemplate : MenuWindowBase
{
    protected ICameraService _cameraService = null!;

    public MainMenuNavigator? mainMenuNavigator { get; set; }

    protected override MenuNavigatorBase? Navigator => mainMenuNavigator;

    [Inject(Optional = true)]
    public void InjectInitialize(ICameraService cameraService) => _cameraService = cameraService;

    protected override void OnCreated()
    {
        mainMenuNavigator ??= Owner.GetInParents<MainMenuNavigator>();
        base.OnCreated();
    }
}
