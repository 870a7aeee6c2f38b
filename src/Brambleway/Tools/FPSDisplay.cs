using Engine;

namespace Brambleway;

/// <summary>Shows the frames per second of real time in its object's label.</summary>
public sealed class FPSDisplay : Component
{
    private const double Smoothing = .1;

    /// <summary>The upper limit, for when no time has passed.</summary>
    private const int Most = 999;

    private double deltaTime = 1.0 / Clocks.FramesPerSecond;
    private long before;

    protected override void FirstFrame()
    {
        before = Stage.Clocks.Calendar.GetTimestamp();
        StartRoutine(Refresh());
    }

    protected override void Updated(float seconds)
    {
        var now = Stage.Clocks.Calendar.GetTimestamp();
        deltaTime += (Stage.Clocks.Calendar.GetElapsedTime(before, now).TotalSeconds - deltaTime) * Smoothing;
        before = now;
    }

    private IEnumerable<Wait> Refresh()
    {
        while (true)
        {
            ((Label)Object).Text = $"{(int)Math.Min(Most, 1 / deltaTime)}";
            yield return Wait.RealSeconds(1);
        }
    }
}
