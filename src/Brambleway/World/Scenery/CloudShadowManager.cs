using Engine;

namespace Brambleway;

/// <summary>Shadows of clouds drift over the park; on its right edge they go back to the left one.</summary>
public sealed class CloudShadowManager(Area boundary, float windPower) : Component
{
    private const float Lead = 5;

    protected override void Updated(float seconds)
    {
        foreach (var shadow in Object.Children)
        {
            var x = shadow.Position.X + seconds * windPower;
            shadow.Position = shadow.Position with { X = x > boundary.Right ? boundary.Left - Lead : x };
        }
    }
}
