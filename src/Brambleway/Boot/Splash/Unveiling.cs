using Engine;

namespace Brambleway;

/// <summary>Hides its element until all its sprites are painted.</summary>
public sealed class Unveiling : Component
{
    private const float Seconds = .25f;

    /// <summary>Checks on every activation, since the content may have changed.</summary>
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
