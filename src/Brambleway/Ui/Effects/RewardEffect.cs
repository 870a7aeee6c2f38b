using System.Numerics;
using Engine;

namespace Vesk.Effect;

/// <summary>One flying reward icon, in the park or in the interface.</summary>
public sealed class RewardEffect : Component
{
    /// <summary>Stops its tweens and resets its scale and rotation.</summary>
    public void Show(Sprite sprite, int sortingOrder)
    {
        Object.StopTweens();
        (Object.Scale, Object.Rotation) = (Vector2.One, 0);
        if (Object is Image image)
            image.Sprite = sprite;
        else
            (Object.Get<Picture>().Sprite, Object.Get<Picture>().Order) = (sprite, sortingOrder);
    }
}
