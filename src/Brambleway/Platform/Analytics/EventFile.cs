/*
 * Queues events and appends them to a file in the data folder. Append may be called from any
 * thread: it stamps the event, queues it and starts Flush on a worker. Flush writes whatever the
 * queue holds in one go, so a later worker may find nothing left to do. Flush and Delete take the
 * same lock, so only one of them works on the file at a time. Dispose flushes once more on the
 * caller's thread.
 */
using System.Collections.Concurrent;
using System.Text.Json;
using Engine;

namespace Brambleway;

/// <summary>One JSON line an event, written by a worker thread. A full file loses its older half.</summary>
public sealed class EventFile(Clocks clocks, [Inject("DataFolder")] string dataFolder) : IDisposable
{
    public const string Name = "events.jsonl";
    public const int MostBytes = 1 << 20;

    private readonly string path = Path.Combine(dataFolder, Name);
    private readonly ConcurrentQueue<(DateTimeOffset Time, string Source, AnalyticsEvent Event)> pending = [];
    private readonly System.Threading.Lock writing = new();

    public void Append(string source, AnalyticsEvent appended)
    {
        // The time is taken here and not at the writing, so a delayed flush doesn't shift it.
        pending.Enqueue((clocks.Calendar.GetUtcNow(), source, appended));
        Task.Run(Flush);
    }

    /// <summary>Returns when everything appended so far is written.</summary>
    public void Flush()
    {
        lock (writing)
        {
            var lines = new List<string>();
            // The queue is emptied inside the lock, which keeps the lines in queue order and makes
            // a waiting Flush return only after the one before it has finished writing.
            while (pending.TryDequeue(out var next))
                lines.Add(Format(next.Time, next.Source, next.Event));
            if (lines.Count > 0)
                Write(lines);
        }
    }

    /// <summary>Deletes everything appended so far.</summary>
    public void Delete()
    {
        lock (writing)
        {
            // Cleared under the lock, so that no later Flush writes events from before the
            // deletion.
            pending.Clear();
            try
            {
                File.Delete(path);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                Logger.Warning($"The events are not deleted: {exception.Message}", nameof(EventFile));
            }
        }
    }

    public void Dispose() => Flush();

    /// <summary>
    /// Of parameters with the same name the first is kept; the dictionary's constructor would throw
    /// on a duplicate key.
    /// </summary>
    private static string Format(DateTimeOffset time, string source, AnalyticsEvent written) => JsonSerializer.Serialize(new
    {
        time,
        source,
        name = written.Name,
        parameters = new OrderedDictionary<string, object>(
            written.Parameters.DistinctBy(entry => entry.Name).Select(entry => KeyValuePair.Create(entry.Name, entry.Value))),
    });

    private void Write(List<string> lines)
    {
        try
        {
            File.AppendAllLines(path, lines);
            while (new FileInfo(path).Length > MostBytes)
            {
                // Rounding up drops the middle line too: of 5 lines the first 3 go. A single
                // oversized line is dropped as well (2 / 2 = 1), so the loop comes to an end.
                var all = File.ReadAllLines(path);
                File.WriteAllLines(path, all[((all.Length + 1) / 2)..]);
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.Warning($"{lines.Count} events are not written: {exception.Message}", nameof(EventFile));
        }
    }
}
