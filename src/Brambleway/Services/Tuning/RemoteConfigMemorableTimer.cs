/*
 * Feeds the period of a MemorableTimer from SaveDataDispatcher: Created takes the value known so
 * far, and OnDispatchComplete makes the timer read it again.
 */
using Brambleway;
using Engine;

namespace Vesk.Scheduler;

/// <summary>Reads its period from a tuning value, built in at first, and again when new values arrive.</summary>
public sealed class RemoteConfigMemorableTimer(string id, TuningKey remoteKey) : MemorableTimer(id)
{
    [Inject] private readonly SaveDataDispatcher dispatcher = null!;

    private bool hasStart;

    public bool StartOnRemoteConfigReadyAfterStart { get; set; } = true;

    protected override void Created()
    {
        base.Created();
        Time = dispatcher.GetIntValue(remoteKey);
        Own(dispatcher.OnDispatchComplete.Subscribe(_ => TakeNewPeriod()));
    }

    protected override void FirstFrame()
    {
        base.FirstFrame();
        hasStart = true;
    }

    private void TakeNewPeriod()
    {
        Time = dispatcher.GetIntValue(remoteKey);
        // Before the first frame only Time changes. After it the timer is also stopped and
        // restarted with the new period, unless the property is switched off.
        if (!StartOnRemoteConfigReadyAfterStart || !hasStart)
            return;
        Stop();
        Restart();
    }
}
