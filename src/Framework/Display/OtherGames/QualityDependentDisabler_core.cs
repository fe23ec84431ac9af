using Movra.Logic;
using Movra.Runtime;
using static Movra.Logic.QualitySettings_core;

namespace Movra.Managers;

/// <summary>Leaves its object out of the picture on slow devices.</summary>
public sealed class QualityDependentDisabler_core : Component
{
    public QualitySetting_core disableOnAndBelow = QualitySetting_core.LOW;

    protected override void OnEnabled()
    {
        if (disableOnAndBelow >= QualitySettings_core.Instance.QualitySetting)
            Owner.SetActive(false);
    }
}
