using Engine;

namespace Vesk.Test;

/// <summary>A developer tool: in the players' build its object is destroyed on creation.</summary>
public abstract class EditorOnly : Component
{
    protected abstract void OnAwakeEditorEnv();

    protected sealed override void Created()
    {
        if (TestBuild.IsOn)
            OnAwakeEditorEnv();
        else
            Object.Destroy();
    }
}
