/*
 * Switches all its targets on in test builds and off otherwise, as InternalTestOnly decides when
 * the component is created.
 */
using Engine;

namespace Vesk.Test;

/// <summary>Hides things from players.</summary>
public sealed class InternalTestActivator(params SceneObject[] target) : InternalTestOnly
{
    protected override void OnAwakeInternalTestEnv() => Switch(true);

    protected override void OnAwakeProductionEnv() => Switch(false);

    private void Switch(bool isActive)
    {
        foreach (var hidden in target)
            hidden.Active = isActive;
    }
}
