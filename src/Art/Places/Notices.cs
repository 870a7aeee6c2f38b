using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The signs that stand in a place, each with its feet on (0, 0) and room for words.</summary>
public static class Notices
{
    /// <summary>Both boards are shown so much smaller, to fit between the animals.</summary>
    public const float Scale = .85f;

    /// <summary>The note in a landscape window, which shows the place smaller: its words stay legible.</summary>
    public const float WideScale = 1.24f;

    public static readonly SKRect LevelWords = new(-92, -128, 92, -58);
    public static readonly SKRect NoteWords = new(-88, -169, 88, -138);
    public static readonly SKRect OfferWords = new(-88, -138, 88, -92);

    /// <summary>The middle of the button on the note, and the room for its words around that point.</summary>
    public static readonly SKPoint NoteButton = new(0, -55);

    public static readonly SKRect ButtonWords = new(-50, -20, 84, 14);

    public static readonly Cutout LevelSign = new("Level sign", new(-130, -200, 130, 24), brush =>
    {
        brush.Shadow(10, 0, 96, 12);
        brush.Outlined(new(-130, -200, 130, 10), () =>
        {
            DrawBoard(brush, 112, -150, -42);
            brush.Panel(-100, -138, 200, 85, 8, Cream, 1.2f, .5f);
        });
        brush.At(0, -158, -6, .62f, () => Icons.Lock(brush));
    });

    public static readonly Cutout Note = new("Will-be-back note", new(-118, -202, 118, 24), brush =>
    {
        brush.Shadow(10, 0, 88, 11);
        brush.Outlined(new(-118, -202, 118, 10), () => DrawBoard(brush, 100, -178, -22));
        brush.At(0, -131, -1.5f, 1, () =>
        {
            brush.Soft(Paths.Rect(-92, -38, 188, 84, 4), Ink.Opacity(.3f), 2);
            brush.Panel(-94, -42, 188, 84, 4, White, 1.2f, .4f);
            brush.At(0, -45, 4, 1, () => brush.Rect(-24, -8, 48, 16, 2, Pink.Opacity(.9f)));
        });
    });

    public static readonly Cutout AdButton = new("Note button", new(-102, -32, 102, 32), brush =>
    {
        brush.Panel(-92, -19, 184, 43, 19, Cream.Shade(.25f), 2.4f);
        brush.Panel(-92, -24, 184, 41, 19, Cream, 2.4f);
        brush.At(-69, -3, 0, .28f, () => Icons.Ad(brush));
    });

    private static void DrawBoard(Brush brush, float half, float top, float bottom)
    {
        foreach (var side in Paths.Sides)
            brush.Board(side * (half - 34) - 8, top - 12, 16, 14 - top, Ramp.Bark, 5);
        for (var i = 0; i < 3; i++)
            brush.Board(-half + i % 2 * 3, top + (bottom - top) * i / 3, 2 * half, (bottom - top) / 3, Ramp.Timber, 7);
    }
}
