using Engine;

namespace Brambleway;

/// <summary>Blinks eyes in the interface along its own curve, where no animation preset is bound.</summary>
public sealed class UIEyeBlankPlayerNoneInject(Curve animCurve, params UIEyeBlinkPlayer.Eye[] eyes) : BlinkPlayer
{
    protected override IEnumerable<SceneObject> EyeObjects => eyes.Select(eye => eye.EyeTrans);

    protected override float ClosedScale => 0;

    protected override Curve Curve => animCurve;

    protected override void ShowSprites() => Array.ForEach(eyes, eye => eye.Show());
}
