using Engine;

namespace Brambleway;

/// <summary>Fades the picture beside it, once or again and again.</summary>
public sealed class SpriteFlashAnimator(Ease curve) : Component
{
    private Tween? tweener;

    /// <summary>Between two alphas. It blinks when the curve leads there and back.</summary>
    public void Play(float start, float end, float duration, bool isPingPong = false)
    {
        var sprite = Object.Get<Picture>();
        sprite.Alpha = start;
        tweener = sprite.FadeTo(end, duration);
        if (isPingPong)
            tweener.By(curve).Loop();
    }

    public void Stop() => tweener?.Stop();
}
