using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Runs the painting of sprites on workers, in the order in which the player misses them.</summary>
internal sealed class PaintingQueue
{
    /// <summary>So many large pictures of the world are painted at once: each takes some 30 MB meanwhile.</summary>
    private const int MostLargeAtOnce = 2;

    /// <summary>So few that a worker is free when the player opens something.</summary>
    private const int MostLaterAtOnce = 2;

    private static readonly TimeSpan LongestPainting = TimeSpan.FromSeconds(10);

    /// <summary>Leaves cores for the main thread and the graphics driver, or the game stutters during painting.</summary>
    private static readonly TaskScheduler Workers = new ConcurrentExclusiveSchedulerPair(
        TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount - 2)).ConcurrentScheduler;

    /// <summary>Backgrounds of the interface are painted first: what lies on them is hidden until then.</summary>
    private readonly ConcurrentQueue<PaintingTask> backgrounds = new();

    /// <summary>
    /// Other pictures of the interface come next, since the player has just opened something, and those that only have to be unpacked.
    /// </summary>
    private readonly ConcurrentQueue<PaintingTask> urgent = new();

    /// <summary>Large pictures of the world, such as a yard's ground, before what stands there.</summary>
    private readonly LimitedQueue large = new(MostLargeAtOnce);

    private readonly ConcurrentQueue<PaintingTask> others = new();

    /// <summary>
    /// Large pictures that are painted anew, for a window of another size. Each takes as long as a hundred small ones, and is blurred
    /// for so long at worst.
    /// </summary>
    private readonly ConcurrentQueue<PaintingTask> largeAgain = new();

    /// <summary>What nobody sees yet is painted last. A task moves up when its sprite comes into view.</summary>
    private readonly LimitedQueue later = new(MostLaterAtOnce);

    private int busyWorkers;

    /// <summary>Whether all workers may paint any pictures at once.</summary>
    public bool IsHurried { set => large.IsUnlimited = later.IsUnlimited = value; }

    public void Add(Sprite sprite, Action paint, bool isLater)
    {
        var task = new PaintingTask(paint);
        sprite.Postponed = isLater ? task : null;
        Enqueue(isLater ? later.Tasks : QueueOf(sprite), task);
    }

    /// <summary>Moves a sprite up that was to be painted later. Its task also stays in the queue for later, where it is skipped.</summary>
    public void Hurry(Sprite sprite)
    {
        if (sprite.Postponed is not { } task)
            return;
        sprite.Postponed = null;
        Enqueue(QueueOf(sprite), task);
    }

    /// <summary>Drops what waits, and returns when no worker is painting any more.</summary>
    public void Stop()
    {
        foreach (var queue in new[] { backgrounds, urgent, large.Tasks, others, largeAgain, later.Tasks })
            queue.Clear();
        SpinWait.SpinUntil(() => Volatile.Read(ref busyWorkers) == 0, LongestPainting);
    }

    private ConcurrentQueue<PaintingTask> QueueOf(Sprite sprite) => sprite switch
    {
        _ when sprite.Scale > 0 && sprite.Scale == sprite.PackedScale => urgent,
        { IsPainted: true, IsLarge: true } => largeAgain,
        { Layer: Layer.Interface, IsLarge: true } => backgrounds,
        { Layer: Layer.Interface } => urgent,
        { IsLarge: true } => large.Tasks,
        _ => others,
    };

    private void Enqueue(ConcurrentQueue<PaintingTask> queue, PaintingTask task)
    {
        queue.Enqueue(task);
        Task.Factory.StartNew(PaintNext, default, TaskCreationOptions.DenyChildAttach, Workers);
    }

    private void PaintNext()
    {
        Interlocked.Increment(ref busyWorkers);
        while (TryDequeue(out var limited) is { } task)
        {
            var hasRun = task.TryRun();

            // After a task of a limited queue it takes another one, since the other workers have passed over those that wait.
            if (limited != null)
                limited.End();
            else if (hasRun)
                break;
        }
        Interlocked.Decrement(ref busyWorkers);
    }

    private PaintingTask? TryDequeue(out LimitedQueue? limited)
    {
        limited = null;
        if (backgrounds.TryDequeue(out var task) || urgent.TryDequeue(out task))
            return task;
        if (large.TryBegin(out task))
            limited = large;
        else if (!others.TryDequeue(out task) && !largeAgain.TryDequeue(out task) && later.TryBegin(out task))
            limited = later;
        return task;
    }

    /// <summary>Tasks of which only a few run at once.</summary>
    private sealed class LimitedQueue(int most)
    {
        private readonly Lock guard = new();
        private int busy;

        public ConcurrentQueue<PaintingTask> Tasks { get; } = new();

        public bool IsUnlimited { private get; set; }

        public bool TryBegin([NotNullWhen(true)] out PaintingTask? task)
        {
            lock (guard)
            {
                task = null;
                if ((busy >= most && !IsUnlimited) || !Tasks.TryDequeue(out task))
                    return false;
                busy++;
                return true;
            }
        }

        public void End()
        {
            lock (guard)
                busy--;
        }
    }
}
