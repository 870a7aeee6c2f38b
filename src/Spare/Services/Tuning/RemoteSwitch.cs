using Engine;

namespace Vesk.Third;

/// <summary>Turns scene objects on or off by a remote value. They stay as they are until the config is updated.</summary>
public abstract class RemoteSwitch(SceneObject[] target) : Component
{
    private const float RetrySeconds = 1.5f;

    [Inject] private readonly RemoteConfig config = null!;

    protected RemoteConfig Config => config;

    /// <summary>Null leaves the targets alone: the key is missing from the tables.</summary>
    protected abstract bool? IsActive();

    protected override void Created() => Apply();

    protected override void FirstFrame() => Apply();

    protected override void Enabled() => StartRoutine(ApplyWhenUpdated());

    private void Apply()
    {
        if (!config.IsUpdated() || IsActive() is not { } isActive)
            return;
        foreach (var switched in target)
            switched.Active = isActive;
    }

    private IEnumerable<Wait> ApplyWhenUpdated()
    {
        while (!config.IsUpdated())
            yield return Wait.RealSeconds(RetrySeconds);
        Apply();
    }
}
