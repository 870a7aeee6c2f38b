using Engine;

namespace Brambleway;

/// <summary>Moves its object sideways with the strip, but not up and down with the kitchen.</summary>
public sealed class StripFollower(SceneObject strip) : Component
{
    protected override void LateUpdated(float seconds) => Object.Position = Object.Position with { X = strip.Position.X };
}
