using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Reports its object's screen position.</summary>
public sealed class UITestKit : Component
{
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    /// <summary>In pixels of the window.</summary>
    public Vector2 ScreenPos => uiCamera.WorldToWindow(Object.WorldPosition);

    protected override void Created() => Logger.Plain($"[ I ]{Object.Name} UITestKit is running");
}
