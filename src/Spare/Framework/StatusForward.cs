using Engine;

namespace Brambleway;

/// <summary>Reports when it is enabled and disabled.</summary>
public sealed class StatusForward : Component
{
    public event Action? OnStatusEnable;

    public event Action? OnStatusDisable;

    protected override void Enabled() => OnStatusEnable?.Invoke();

    protected override void Disabled() => OnStatusDisable?.Invoke();
}
