using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Shows how far something is by the place of a mask, between two ends.</summary>
public sealed class SpriteMaskProgresser(Vector2 startLocalPos, Vector2 endLocalPos, Ease progressCurve) : Component
{
    private Tween? posTweener;

    /// <summary>Without a duration it is there at once.</summary>
    public void Progress(float targetRatio, float duration)
    {
        posTweener?.Stop();
        var target = Vector2.Lerp(startLocalPos, endLocalPos, targetRatio);
        if (duration == 0)
            Object.Position = target;
        else
            posTweener = Object.MoveTo(target, duration).By(progressCurve);
    }

    protected override void Disabled() => posTweener?.Stop();
}
