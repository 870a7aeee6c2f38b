namespace Vesk.Test;

/// <summary>Marks an object that exists only in test builds.</summary>
public sealed class Test : EditorOnly
{
    protected override void OnAwakeEditorEnv()
    {
    }
}
