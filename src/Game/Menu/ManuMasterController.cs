using System.Collections;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Gives the camp the light of the menu.</summary>
public sealed class ManuMasterController : Component
{
    IEnviroLightService? _enviroLightService;

    [Inject(Optional = true)]
    public void InjectInitialize(IEnviroLightService enviroLightService) => _enviroLightService = enviroLightService;

    protected override void OnStarted() => Run(SetLight());

    IEnumerator SetLight()
    {
        yield return null;
        _enviroLightService?.CurrentLightSetup = EnviroLightSetupType.Menu;
    }
}
