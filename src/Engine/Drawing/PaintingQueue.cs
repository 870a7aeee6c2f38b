using System.Collections.Concurrent;

namespace Engine;

/// <summary>Runs the painting of sprites on workers, in the order in which the player misses them.</summary>
internal sealed class PaintingQueue(int cores)
{
    /// <summary>So many large pictures of the world are painted at once: each takes some 30 MB meanwhile.</summary>
    private const int MostLandAtOnce = 2;

    /// <summary>So few that a worker is free when the player opens something.</summary>
    private const int MostLaterAtOnce = 2;

    private static readonly TimeSpan LongestPainting = TimeSpan.FromSeconds(10);

    /// <summary>Leaves cores for the main thread and the graphics driver, or the game stutters during painting.</summary>
    private readonly TaskScheduler workers = new ConcurrentExclusiveSchedulerPair(
        TaskScheduler.Default, Math.Max(1, cores - 2)).ConcurrentScheduler;

    private readonly ConcurrentQueue<PaintingTask>[] waiting =
        [.. Enum.GetValues<Turn>().Select(static _ => new ConcurrentQueue<PaintingTask>())];

    /// <summary>How many workers paint pictures of each turn.</summary>
    private readonly int[] busy = new int[Enum.GetValues<Turn>().Length];

    /// <summary>Only workers take it while the game runs: the main thread would wait for one that the system has interrupted.</summary>
    private readonly Lock guard = new();

    /// <summary>What is painted first comes first.</summary>
    private enum Turn
    {
        /// <summary>Large pictures of the interface: what lies on them is hidden until then.</summary>
        Background,

        /// <summary>Other pictures of the interface, since the player has just opened something, and all that has only to be unpacked.</summary>
        Urgent,

        /// <summary>Large pictures of the world, such as a yard's ground, before what stands there.</summary>
        Land,

        Thing,

        /// <summary>
        /// Large pictures that are painted anew, for a window of another size. Each takes as long as a hundred small ones, and is blurred
        /// for so long at worst.
        /// </summary>
        LargeAgain,

        /// <summary>What nobody sees yet. A task moves up when its sprite comes into view.</summary>
        Later,
    }

    /// <summary>Whether all workers may paint any pictures at once.</summary>
    public bool IsHurried { private get; set; }

    public void Add(Sprite sprite, Action paint, bool isLater)
    {
        var task = new PaintingTask(paint);
        sprite.Postponed = isLater ? task : null;
        Enqueue(isLater ? Turn.Later : TurnOf(sprite), task);
    }

    /// <summary>Moves a sprite up that was to be painted later. Its task also stays in the queue for later, where it is skipped.</summary>
    public void Hurry(Sprite sprite)
    {
        if (sprite.Postponed is not { } task)
            return;
        sprite.Postponed = null;
        Enqueue(TurnOf(sprite), task);
    }

    /// <summary>Drops what waits, and returns when no worker is painting any more.</summary>
    public void Stop()
    {
        Array.ForEach(waiting, static tasks => tasks.Clear());
        SpinWait.SpinUntil(IsIdle, LongestPainting);

        bool IsIdle()
        {
            lock (guard)
                return Array.TrueForAll(busy, static count => count == 0);
        }
    }

    private static Turn TurnOf(Sprite sprite) => sprite switch
    {
        _ when sprite.Scale > 0 && sprite.Scale == sprite.PackedScale => Turn.Urgent,
        { IsPainted: true, IsLarge: true } => Turn.LargeAgain,
        { Layer: Layer.Interface, IsLarge: true } => Turn.Background,
        { Layer: Layer.Interface } => Turn.Urgent,
        { IsLarge: true } => Turn.Land,
        _ => Turn.Thing,
    };

    private int MostAtOnce(Turn turn) => turn switch
    {
        _ when IsHurried => int.MaxValue,
        Turn.Land => MostLandAtOnce,
        Turn.Later => MostLaterAtOnce,
        _ => int.MaxValue,
    };

    private void Enqueue(Turn turn, PaintingTask task)
    {
        waiting[(int)turn].Enqueue(task);
        Task.Factory.StartNew(PaintAll, default, TaskCreationOptions.DenyChildAttach, workers);
    }

    /// <summary>One worker may have to paint what others have passed over, since too many were painting such pictures.</summary>
    private void PaintAll()
    {
        while (TryTake(out var turn) is { } task)
        {
            task.Run();
            lock (guard)
                busy[turn]--;
        }
    }

    private PaintingTask? TryTake(out int turn)
    {
        lock (guard)
        {
            for (turn = 0; turn < waiting.Length; turn++)
            {
                if (busy[turn] >= MostAtOnce((Turn)turn) || !waiting[turn].TryDequeue(out var task))
                    continue;
                busy[turn]++;
                return task;
            }
            return null;
        }
    }
}
