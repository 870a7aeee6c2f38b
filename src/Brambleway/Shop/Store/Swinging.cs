/*
 * Swings an element around the rotation it has when enabled: at rest 8 with 1.5 degrees, it loops
 * between 6.5 and 9.5.
 */
using Engine;

namespace Brambleway;

/// <summary>Swings its element by some degrees to each side.</summary>
public sealed class Swinging(float degrees = 1.5f) : Component
{
    private float rest;

    protected override void Enabled()
    {
        rest = Object.Rotation;
        Object.Rotation = rest - degrees;
        Object.RotateTo(rest + degrees, 1.3f).By(Easing.InOutSine).Loop(swings: true).InRealTime();
    }

    protected override void Disabled()
    {
        // The tween has to stop first, or it would go on turning the element away from its rest.
        Object.StopTweens();
        Object.Rotation = rest;
    }
}
