using Engine;

namespace Brambleway;

/// <summary>Listens to fingers going down and up while it is enabled. It does nothing with them.</summary>
public sealed class ClickListener : Component
{
    [Inject] private readonly Fingers fingers = null!;

    private IDisposable? listening;

    protected override void Enabled() => listening = Observable.Merge(fingers.Pressed, fingers.Released).Subscribe(static _ => { });

    protected override void Disabled() => listening?.Dispose();
}
