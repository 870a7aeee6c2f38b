/*
 * Feeds BlinkPlayer with eyes drawn by images, squeezed to no height at all along the preset's
 * curve.
 */
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Blinks eyes in the interface.</summary>
public sealed class UIEyeBlinkPlayer(params UIEyeBlinkPlayer.Eye[] eyes) : BlinkPlayer
{
    [Inject] private readonly AnimationPreset.Settings settings = null!;

    protected override IEnumerable<SceneObject> EyeObjects => eyes.Select(eye => eye.EyeTrans);

    protected override float ClosedScale => 0;

    protected override Curve Curve => settings.InvertedU;

    protected override void ShowSprites() => Array.ForEach(eyes, eye => eye.Show());

    /// <summary>
    /// The image and the squeezed object are given separately, so the scale can act on another
    /// object than the one holding the sprite.
    /// </summary>
    public readonly record struct Eye(Sprite? Sprite, Image Image, SceneObject EyeTrans)
    {
        public void Show() => Image.Sprite = Sprite;
    }
}
