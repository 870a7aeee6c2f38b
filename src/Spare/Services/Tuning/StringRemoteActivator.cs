using Engine;

namespace Vesk.Third;

/// <summary>The targets are active while a remote text equals the match.</summary>
public sealed class StringRemoteActivator(string key, string match, params SceneObject[] target) : RemoteSwitch(target)
{
    protected override bool? IsActive() => Config.GetUpdatedStringValue(key) == match;
}
