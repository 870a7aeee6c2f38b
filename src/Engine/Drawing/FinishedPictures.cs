using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The pictures that workers have painted, until the main thread has copied them into the atlas. It does so for a short time in each frame.
/// </summary>
internal sealed class FinishedPictures(IWindow window)
{
    /// <summary>The longest time that a frame spends on copying.</summary>
    private static readonly TimeSpan CopyTime = TimeSpan.FromMilliseconds(2);

    /// <summary>After this many frames without painting, the memory used for painting is released, and before it only when there is much.</summary>
    private const int IdleFrames = 10;

    private const int BytesWorthTidying = 24 << 20;

    /// <summary>While a park or a place is being painted, the memory would grow by more than its pictures take.</summary>
    private const int MostUntidyBytes = 64 << 20;

    /// <summary>What the main thread has to do for each picture, and the page on which it has a place.</summary>
    private readonly ConcurrentQueue<(AtlasPage? Page, Action Place)> waiting = new();

    private int framesWithoutPainting;
    private long bytesSinceTidying;

    /// <summary>How many pictures were requested and are not in the atlas yet.</summary>
    public int Pending { get; private set; }

    /// <summary>To be called when a picture is requested. A worker has to answer with one of the methods below.</summary>
    public void Expect() => Pending++;

    /// <summary>Adds a picture that has a reserved place on a page.</summary>
    public void Add(Sprite sprite, float scale, SKPoint pivot, AtlasCell cell, AtlasPage page, SKPointI corner)
    {
        waiting.Enqueue((page, Place));

        void Place()
        {
            bytesSinceTidying += cell.Levels[0].ByteCount;

            // A picture that waited long must not replace one that was requested later.
            if (sprite.Page == null || sprite.Scale == scale)
                sprite.Place(page, page.Write(sprite, cell, corner), pivot, scale);
            cell.Dispose();
        }
    }

    /// <summary>Says that there is no picture, since it is not needed any more.</summary>
    public void AddNone() => waiting.Enqueue((null, static () => { }));

    /// <summary>Says that there is no picture, since painting has failed. The main thread reports it.</summary>
    public void AddFailure(Exception failure) => waiting.Enqueue((null, () => Failures.Report(failure)));

    /// <summary>Copies pictures into the atlas until the frame's time for it is up.</summary>
    public void Place()
    {
        var start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < CopyTime && waiting.TryPeek(out var next))
        {
            if (next.Page is { IsHighEnough: false } page)
            {
                if (page.Grow())
                    continue;
                return;
            }
            waiting.TryDequeue(out _);
            Pending--;
            next.Place();
            next.Page?.EndReservation();
        }
    }

    /// <summary>To be called in each frame: releases the memory used for painting, once there is enough of it.</summary>
    public void TidyUp()
    {
        framesWithoutPainting = Pending > 0 ? 0 : framesWithoutPainting + 1;
        if (bytesSinceTidying <= (framesWithoutPainting >= IdleFrames ? BytesWorthTidying : MostUntidyBytes))
            return;
        bytesSinceTidying = 0;
        window.TidyUp();
    }
}
