using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Shows progress by moving a mask between two positions.</summary>
public sealed class SpriteMaskProgresser(Vector2 startLocalPos, Vector2 endLocalPos, Ease progressCurve) : Component
{
    private Tween? posTweener;

    /// <summary>Without a duration, it jumps to the value.</summary>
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
