using Engine;

namespace Brambleway;

/// <summary>Shows its element as a whole, as soon as all its pictures are painted.</summary>
public sealed class Unveiling : Component
{
    private const float Seconds = .25f;

    /// <summary>Each time anew: what it shows may have changed.</summary>
    protected override void Enabled() => StartRoutine(Unveil());

    private IEnumerable<Wait> Unveil()
    {
        var veiled = (Element)Object;
        veiled.Opacity = Canvas.Unseen;
        yield return Wait.NextFrame;
        yield return Wait.Until(() => !Stage.SpriteCache.IsBusy);
        veiled.FadeTo(1, Seconds).InRealTime();
        veiled.PopUp();
    }
}
