using Engine;

namespace Vesk.Test;

/// <summary>A tool that players don't have: in their build its object is gone as soon as it is created.</summary>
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
