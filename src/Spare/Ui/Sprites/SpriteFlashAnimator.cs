using Engine;

namespace Brambleway;

/// <summary>Fades its object's picture, once or repeatedly.</summary>
public sealed class SpriteFlashAnimator(Ease curve) : Component
{
    private Tween? tweener;

    /// <summary>Fades between two alphas; a curve that returns to 0 makes it blink.</summary>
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
