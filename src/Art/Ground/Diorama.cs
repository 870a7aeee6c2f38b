using SkiaSharp;

namespace Art;

/// <summary>Furniture as the shop shows it: as large as the picture allows, with its shadow on the ground.</summary>
public static class Diorama
{
    /// <summary>Several pieces close together in a frame, whose ground, which is there already, covers this share of its height.</summary>
    public static void Draw(Pen pen, SKRect box, IReadOnlyList<Item> pieces, float ground)
    {
        // All sets have the same lines, however large their pieces are.
        const float margin = .035f, line = 1.35f;
        var edge = margin * box.Width;
        var room = box;
        room.Inflate(-edge, -edge);
        var group = new Arrangement(pieces, box.Width / box.Height);
        var zoom = group.ZoomToFit(room.Width, room.Height, ground * box.Height - edge);
        var outline = group.Outline;
        var (x, y) = (room.MidX - outline.MidX * zoom, room.Bottom - outline.Bottom * zoom);
        var things = group.FromBackToFront().Select(thing => (thing.Corner, Recording: thing.Record(line / zoom))).ToArray();
        using var frame = Paths.CardFrame(box);
        pen.Inside(frame, () => pen.At(x, y, 0, zoom, () => PutAll(static recording => recording.DrawShadow)));
        pen.At(x, y, 0, zoom, () => PutAll(static recording => recording.DrawWhole));
        foreach (var (_, recording) in things)
            recording.Dispose();

        void PutAll(Func<Recording, Action<SKCanvas>> layer)
        {
            foreach (var (corner, recording) in things)
                pen.At(corner.X, corner.Y, 0, 1, () => layer(recording)(pen.Canvas));
        }
    }

    /// <summary>One piece in a frame; nothing but its shadow reaches into the margin below.</summary>
    /// <param name="top">Negative for a piece that may rise above its frame.</param>
    public static void Draw(Pen pen, SKRect box, Item piece, float top, float foot, TakenCorners taken = default)
    {
        const float side = 10, usualHeight = 240;
        var room = new SKRect(box.Left + side, box.Top + top, box.Right - side, box.Bottom - foot);

        // What is larger than usual has the same lines.
        using var recording = new Recording(piece, MathF.Min(1, usualHeight / room.Height)) { HasEvenOutline = true, LightReach = .5f };
        var silhouette = new Silhouette(scale => recording.Render(scale, recording.DrawWhole));
        var outline = silhouette.Extent;
        var zoom = MathF.Min(room.Width / outline.Width, room.Height / outline.Height);
        var (width, height) = (outline.Width * zoom, outline.Height * zoom);
        var place = SKRect.Create(room.MidX - width / 2, room.Bottom - height - (room.Height - height) * .3f, width, height);
        if (taken != default)
            place = taken.Avoid(box, room, place, silhouette);
        zoom = place.Width / outline.Width;
        var (x, y) = (place.Left - outline.Left * zoom, place.Top - outline.Top * zoom);
        using var frame = Paths.CardFrame(box);
        pen.Inside(frame, () => pen.At(x, y, 0, zoom, () => recording.DrawShadow(pen.Canvas)));
        pen.At(x, y, 0, zoom, () => recording.DrawWhole(pen.Canvas));
    }
}
