/*
 * Runs a damped spring in every late update: sideways speed sets a target lean, and the spin pulls
 * the rotation towards it. Enabling starts it upright and at rest.
 */
using Engine;

namespace Brambleway;

/// <summary>Tilts the ice cream against its sideways motion, from dragging or scrolling, and swings it back.</summary>
public sealed class IceCreamSway(SceneObject strip) : Component
{
    private const float DegreesPerSpeed = .3f;
    private const float MostDegrees = 11;
    private const float Stiffness = 190;
    private const float Damping = 13;

    private float lastX;
    private float spin;

    private float X => Object.Parent!.WorldPosition.X / KitchenLayout.Scale - strip.Position.X / 2;

    protected override void Enabled()
    {
        lastX = 0;
        spin = 0;
        Object.Rotation = 0;
    }

    protected override void LateUpdated(float seconds)
    {
        // A frame without time would divide by zero below.
        if (seconds == 0)
            return;
        // A speed of 20 leans 6 degrees; above about 36.7 the limit of 11 holds.
        var lean = Math.Clamp((X - lastX) / seconds * DegreesPerSpeed, -MostDegrees, MostDegrees);
        lastX = X;
        spin += (Stiffness * (lean - Object.Rotation) - Damping * spin) * seconds;
        Object.Rotation += spin * seconds;
    }
}
