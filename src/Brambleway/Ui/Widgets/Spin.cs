/*
 * Restarts a looping turn from 0 to -360 degrees when enabled; at 10 degrees a second it takes 36
 * seconds.
 */
using Engine;

namespace Brambleway;

/// <summary>Rotates its object continuously.</summary>
public sealed class Spin(float degreesPerSecond = 10) : Component
{
    protected override void Enabled()
    {
        Object.Rotation = 0;
        Object.RotateTo(-360, 360 / degreesPerSecond).By(Easing.Linear).Loop().InRealTime();
    }

    protected override void Disabled() => Object.StopTweens();
}
