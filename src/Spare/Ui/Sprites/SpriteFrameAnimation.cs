using Engine;

namespace Vesk.Animation;

/// <summary>Frame animation for its object's picture, with a duration for each sprite.</summary>
public sealed class SpriteFrameAnimation(float interval, params Sprite[] sprites) : Component
{
    private Picture sprite = null!;
    private Routine? framing;

    /// <summary>Keeps running while game time is paused.</summary>
    public bool IgnoreTimeScale { get; init; }

    public bool PlayOnEnable { get; init; } = true;

    /// <summary>From the first sprite.</summary>
    public void Play() => StartRoutine(ref framing, Framing());

    /// <summary>Holds the sprite that is shown.</summary>
    public void Pause() => framing?.Stop();

    public void Stop() => Pause();

    /// <summary>Requests all frames in advance, so that none is missing when it is due.</summary>
    protected override void Created()
    {
        sprite = Object.Get<Picture>();
        foreach (var frame in sprites)
            Stage.SpriteCache.Request(frame);
    }

    protected override void Enabled()
    {
        if (PlayOnEnable)
            Play();
    }

    private IEnumerable<Wait> Framing()
    {
        for (var cursor = 0; ; cursor = (cursor + 1) % sprites.Length)
        {
            sprite.Sprite = sprites[cursor];
            yield return IgnoreTimeScale ? Wait.RealSeconds(interval) : Wait.Seconds(interval);
        }
    }
}
