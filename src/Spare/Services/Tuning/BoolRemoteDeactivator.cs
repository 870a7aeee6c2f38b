using Engine;

namespace Vesk.Third;

/// <summary>The targets are inactive while a remote flag is set.</summary>
public sealed class BoolRemoteDeactivator(string key, params SceneObject[] target) : RemoteSwitch(target)
{
    protected override bool? IsActive() => !Config.GetUpdatedBoolValue(key);
}
