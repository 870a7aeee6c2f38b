using Engine;

namespace Brambleway;

/// <summary>Hides its element until all its sprites are painted.</summary>
public sealed class HiddenUntilPainted : Component
{
    private const float Seconds = .12f;

    /// <summary>Checks on every activation, since the content may have changed.</summary>
    protected override void Enabled() => StartRoutine(ShowWhenPainted());

    private IEnumerable<Wait> ShowWhenPainted()
    {
        var element = (Element)Object;
        element.Opacity = Canvas.Unseen;
        yield return Wait.NextFrame;
        yield return Wait.Until(() => !Stage.SpriteCache.IsBusy);
        element.FadeTo(1, Seconds).InRealTime();
        element.PopUp();
    }
}
