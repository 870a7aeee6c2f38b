using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Runs the painting of sprites on workers, in the order in which the player misses them.</summary>
internal sealed class PaintingQueue
{
    /// <summary>So many large pictures of the world are painted at once: each takes some 30 MB meanwhile.</summary>
    private const int MostLargeAtOnce = 2;

    private static readonly TimeSpan LongestPainting = TimeSpan.FromSeconds(10);

    /// <summary>Leaves cores for the main thread and the graphics driver, or the game stutters during painting.</summary>
    private static readonly TaskScheduler Workers = new ConcurrentExclusiveSchedulerPair(
        TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount - 2)).ConcurrentScheduler;

    /// <summary>Backgrounds of the interface are painted first: what lies on them is hidden until then.</summary>
    private readonly ConcurrentQueue<PaintingTask> backgrounds = new();

    /// <summary>Other pictures of the interface come next: the player has just opened something.</summary>
    private readonly ConcurrentQueue<PaintingTask> urgent = new();

    /// <summary>Large pictures of the world, such as a yard's ground, before what stands there.</summary>
    private readonly ConcurrentQueue<PaintingTask> large = new();

    private readonly ConcurrentQueue<PaintingTask> others = new();

    /// <summary>
    /// Large pictures that are painted anew, for a window of another size. Each takes as long as a hundred small ones, and is blurred
    /// for so long at worst.
    /// </summary>
    private readonly ConcurrentQueue<PaintingTask> largeAgain = new();

    /// <summary>What nobody sees yet is painted last. A task moves up when its sprite comes into view.</summary>
    private readonly ConcurrentQueue<PaintingTask> later = new();

    private readonly Lock largeGuard = new();
    private int busyWithLarge;
    private int busyWorkers;

    /// <summary>Whether all workers may paint large pictures at once.</summary>
    public bool IsHurried { private get; set; }

    public void Add(Sprite sprite, Action paint, bool isLater)
    {
        var task = new PaintingTask(paint);
        sprite.Postponed = isLater ? task : null;
        (isLater ? later : QueueOf(sprite)).Enqueue(task);
        Task.Factory.StartNew(PaintNext, default, TaskCreationOptions.DenyChildAttach, Workers);
    }

    /// <summary>Moves a sprite up that was to be painted later. Its task also stays in the queue for later, where it is skipped.</summary>
    public void Hurry(Sprite sprite)
    {
        if (sprite.Postponed is not { } task)
            return;
        sprite.Postponed = null;
        QueueOf(sprite).Enqueue(task);
    }

    /// <summary>Drops what waits, and returns when no worker is painting any more.</summary>
    public void Stop()
    {
        foreach (var queue in new[] { backgrounds, urgent, large, others, largeAgain, later })
            queue.Clear();
        SpinWait.SpinUntil(() => Volatile.Read(ref busyWorkers) == 0, LongestPainting);
    }

    private ConcurrentQueue<PaintingTask> QueueOf(Sprite sprite) => sprite switch
    {
        { IsPainted: true, IsLarge: true } => largeAgain,
        { Layer: Layer.Interface, IsLarge: true } => backgrounds,
        { Layer: Layer.Interface } => urgent,
        { IsLarge: true } => large,
        _ => others,
    };

    private void PaintNext()
    {
        Interlocked.Increment(ref busyWorkers);
        while (TryDequeue(out var isLimited) is { } task)
        {
            var hasRun = task.TryRun();
            if (isLimited)
                EndLarge();
            else if (hasRun)
                break;
        }
        Interlocked.Decrement(ref busyWorkers);
    }

    private PaintingTask? TryDequeue(out bool isLimited)
    {
        isLimited = false;
        if (backgrounds.TryDequeue(out var task) || urgent.TryDequeue(out task))
            return task;
        isLimited = TryBeginLarge(out task);
        return isLimited || others.TryDequeue(out task) || largeAgain.TryDequeue(out task) || later.TryDequeue(out task) ? task : null;
    }

    private bool TryBeginLarge([NotNullWhen(true)] out PaintingTask? task)
    {
        lock (largeGuard)
        {
            task = null;
            if ((busyWithLarge >= MostLargeAtOnce && !IsHurried) || !large.TryDequeue(out task))
                return false;
            busyWithLarge++;
            return true;
        }
    }

    /// <summary>Then its worker takes another one, since the other workers have passed over those that wait.</summary>
    private void EndLarge()
    {
        lock (largeGuard)
            busyWithLarge--;
    }
}
