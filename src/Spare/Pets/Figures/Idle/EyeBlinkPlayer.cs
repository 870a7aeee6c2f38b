/*
 * Feeds BlinkPlayer with eyes that pair a picture with a scene object: the blink squeezes the
 * object to a tenth of its height along the preset's curve, and ShowSprites puts each eye's own
 * sprite on its picture.
 */
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Blinks eyes in the world; they never close fully.</summary>
public sealed class EyeBlinkPlayer(params EyeBlinkPlayer.Eye[] eyes) : BlinkPlayer
{
    [Inject] private readonly AnimationPreset.Settings settings = null!;

    protected override IEnumerable<SceneObject> EyeObjects => eyes.Select(eye => eye.EyeTrans);

    protected override float ClosedScale => .1f;

    protected override Curve Curve => settings.InvertedU;

    protected override void ShowSprites()
    {
        foreach (var eye in eyes)
            eye.SpriteRenderer.Sprite = eye.Sprite;
    }

    public readonly record struct Eye(Sprite? Sprite, Picture SpriteRenderer, SceneObject EyeTrans);
}
