using System.Numerics;
using Engine;

namespace Vesk.Effect;

/// <summary>One flying reward icon, in the park or in the interface.</summary>
public sealed class RewardEffect : Component
{
    /// <summary>Radians in a second.</summary>
    private const float SpinSpeed = 9;

    private float? spinningSize;
    private float angle;

    /// <summary>Stops its tweens and resets its scale and rotation.</summary>
    public void Show(Sprite sprite, int sortingOrder)
    {
        Object.StopTweens();
        spinningSize = null;
        Object.Scale = Vector2.One;
        Object.Rotation = 0;
        if (Object is Image image)
        {
            image.Sprite = sprite;
        }
        else
        {
            Object.Get<Picture>().Sprite = sprite;
            Object.Get<Picture>().Order = sortingOrder;
        }
    }

    /// <summary>Turns like a tossed coin. Icons differ in size and angle by their place in the swarm, so that they do not clot.</summary>
    public void Spin(int index)
    {
        spinningSize = index % 3 == 0 ? 1.15f : .42f + index % 4 * .1f;
        angle = index * 1.3f;
    }

    public void StopSpinning()
    {
        spinningSize = null;
        Object.Scale = Vector2.One;
        Object.Rotation = 0;
    }

    protected override void Updated(float seconds)
    {
        if (spinningSize is not { } size)
            return;
        angle += SpinSpeed / Clocks.FramesPerSecond;
        Object.Scale = new Vector2(.35f + .65f * MathF.Abs(MathF.Cos(angle)), 1) * size;
        Object.Rotation = 20 * MathF.Sin(angle / 3);
    }
}
