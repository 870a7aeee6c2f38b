using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Grows or shrinks its object's tiled picture at a constant speed.</summary>
public sealed class TiledSpriteAnimator : Component
{
    private Picture sprite = null!;
    private Tween? animate;

    /// <summary>Starts from the current size.</summary>
    public void Play(Vector2 to, float duration, Action? onComplete = null)
    {
        sprite.On = true;
        if (duration > 0)
        {
            var from = sprite.DrawnSize ?? sprite.Extent.Size;
            animate = Object.Animate("DrawnSize", duration, () => 0, 1, part => SetSpriteSize(Vector2.Lerp(from, to, part)))
                .By(Easing.Linear)
                .OnEnd(() => onComplete?.Invoke());
            return;
        }
        Pause();
        SetSpriteSize(to);
        onComplete?.Invoke();
    }

    public void Play(Vector2 from, Vector2 to, float duration, Action? onComplete = null)
    {
        SetSpriteSize(from);
        Play(to, duration, onComplete);
    }

    /// <summary>Keeps its width.</summary>
    public void Play(float fromHeight, float toHeight, float duration, Action? onComplete = null)
    {
        var width = sprite.Extent.Width;
        Play(new Vector2(width, fromHeight), new Vector2(width, toHeight), duration, onComplete);
    }

    /// <summary>Stays as large as it is now.</summary>
    public void Pause() => animate?.Stop();

    /// <summary>Hides the picture until the next play.</summary>
    public void Stop()
    {
        Pause();
        sprite.On = false;
    }

    public void SetSpriteSize(Vector2 size) => sprite.DrawnSize = size;

    protected override void Created() => sprite = Object.Get<Picture>();
}
