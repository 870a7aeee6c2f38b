/*
 * Swaps its object's sprite and sets the height: Play starts the open eye flat and stretches it to
 * full height, while Pause shows the closed one at full height at once.
 */
using Engine;

namespace Brambleway;

/// <summary>Opens the eye that its object shows; pausing closes it.</summary>
public sealed class EyeOpenPlayer(Sprite? open, Sprite? close) : Playable
{
    private const float OpenSeconds = .2f;

    public override void Play()
    {
        Show(open, height: 0);
        Object.ScaleTo(Object.Scale with { Y = 1 }, OpenSeconds);
    }

    public override void Pause() => Show(close, height: 1);

    public override void Stop() { }

    private void Show(Sprite? sprite, float height)
    {
        // A running opening would otherwise overwrite the height set below.
        Object.StopTweens();
        Object.Get<Picture>().Sprite = sprite;
        Object.Scale = Object.Scale with { Y = height };
    }
}
