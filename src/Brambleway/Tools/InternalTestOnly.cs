using Engine;

namespace Vesk.Test;

/// <summary>Something that is one thing for players and another for those who try the game out.</summary>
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
