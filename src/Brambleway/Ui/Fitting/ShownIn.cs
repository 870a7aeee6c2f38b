using Engine;

namespace Brambleway;

/// <summary>Shows its object only in landscape windows, or only in upright ones.</summary>
public sealed class ShownIn(bool landscape) : Component
{
    protected override void Created() => FitToWindow(() => Object.Active = Stage.View.IsLandscape == landscape);
}
