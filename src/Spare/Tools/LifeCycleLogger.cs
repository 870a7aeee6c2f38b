/*
 * Writes a plain log line per callback through one method, which puts the object's name before the
 * step, so that the order can be compared between objects.
 */
using Engine;

namespace Vesk.Test;

/// <summary>Logs each life cycle callback of its object.</summary>
public sealed class LifeCycleLogger : Component
{
    protected override void Created() => Log(nameof(Created));

    protected override void Enabled() => Log(nameof(Enabled));

    protected override void FirstFrame() => Log(nameof(FirstFrame));

    protected override void Disabled() => Log(nameof(Disabled));

    /// <summary>
    /// Shares its wording with Resumed; only the flag differs.
    /// </summary>
    protected override void Paused() => Log("Paused pauseStatus True");

    protected override void Resumed() => Log("Paused pauseStatus False");

    protected override void Quitting() => Log(nameof(Quitting));

    private void Log(string step) => Logger.Plain($"[ LifeCycleLogger ] {Object.Name} {step}");
}
