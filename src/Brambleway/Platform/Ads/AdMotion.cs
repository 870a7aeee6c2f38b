using Engine;

namespace Brambleway;

/// <summary>Moves its element by a function of the seconds since the commercial began. Game time is paused meanwhile.</summary>
public sealed class AdMotion(Action<Element, float> move) : Component
{
    private int frames;

    protected override void Created() => move((Element)Object, 0);

    protected override void Updated(float seconds) => move((Element)Object, (float)++frames / Clocks.FramesPerSecond);
}
