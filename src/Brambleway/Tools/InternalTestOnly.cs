using Engine;

namespace Vesk.Test;

/// <summary>Behaves differently in test builds and in the players' build.</summary>
public abstract class InternalTestOnly : Component
{
    protected abstract void OnAwakeInternalTestEnv();

    protected abstract void OnAwakeProductionEnv();

    protected sealed override void Created()
    {
        if (TestBuild.IsOn)
            OnAwakeInternalTestEnv();
        else
            OnAwakeProductionEnv();
    }
}
