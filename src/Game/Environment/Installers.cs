/*
 * Offers the clearing's services to other scenes by binding each object to its interface, so that
 * users depend on the interface and not on the class. The objects are made elsewhere and must
 * exist before their installer is called.
 */
using Movra.Runtime;

namespace Movra.Game.View;

// What the clearing offers to all scenes that are loaded beside it.

public static class CameraServiceInstaller
{
    public static void InstallBindings(CameraService service) => Services.Bind<ICameraService>(service);
}

public static class EnviroLightServiceInstaller
{
    public static void InstallBindings(EnviroLightService service) => Services.Bind<IEnviroLightService>(service);
}

public static class RunesVFXServiceInstaller
{
    public static void InstallBindings(RunesVFXService service) => Services.Bind<IRunesVFXService>(service);
}

public static class UIVFXServiceInstaller
{
    public static void InstallBindings(UIVFXService service) => Services.Bind<IUIVFXService>(service);
}

public static class EnviroTransformsProviderInstaller
{
    /// <summary>
    /// Binds two providers in one call, so both must be at hand.
    /// </summary>
    public static void InstallBindings(CampPlaceTransformsProvider campPlaces, WorldPositionsProvider worldPlaces)
    {
        Services.Bind<ICampPlaceTransformsProvider>(campPlaces);
        Services.Bind<IWorldPositionsProvider>(worldPlaces);
    }
}
