using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The signs that stand in a place, each with its feet on (0, 0) and room for words.</summary>
public static class Notices
{
    public static readonly SKRect LevelWords = new(-92, -128, 92, -58);
    public static readonly SKRect NoteWords = new(-82, -171, 82, -135);
    public static readonly SKRect OfferWords = new(-84, -136, 84, -108);

    /// <summary>The middle of the button on the note, and the room for its words around that point.</summary>
    public static readonly SKPoint NoteButton = new(0, -68);

    public static readonly SKRect ButtonWords = new(-40, -22, 76, 16);

    /// <summary>Both boards are shown so much smaller, to fit between the animals.</summary>
    public const float Scale = .85f;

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

    public static readonly Cutout Note = new("Will-be-back note", new(-120, -205, 120, 24), brush =>
    {
        brush.Shadow(10, 0, 90, 12);
        brush.Outlined(new(-120, -205, 120, 10), () => DrawBoard(brush, 102, -182, -28));
        brush.At(0, -138, -2.5f, 1, () =>
        {
            brush.Soft(Paths.Rect(-86, -34, 176, 76, 4), Ink.Opacity(.3f), 2);
            brush.Panel(-88, -38, 176, 76, 4, White, 1.2f, .4f);
            brush.At(0, -42, 4, 1, () => brush.Rect(-24, -8, 48, 16, 2, Pink.Opacity(.9f)));
        });
    });

    public static readonly Cutout AdButton = new("Note button", new(-94, -34, 94, 34), brush =>
    {
        brush.Rect(-93, -32, 186, 64, 29, White);
        brush.Panel(-88, -22, 176, 50, 22, Orange.Shade(.4f), 2.4f);
        brush.Panel(-88, -27, 176, 48, 22, Orange.Mix(Sun, .5f), 2.4f);
        brush.At(-61, -3, 0, .36f, () => Icons.Ad(brush));
    });

    private static void DrawBoard(Brush brush, float half, float top, float bottom)
    {
        foreach (var side in Paths.Sides)
            brush.Board(side * (half - 34) - 8, top - 12, 16, 14 - top, Ramp.Bark, 5);
        for (var i = 0; i < 3; i++)
            brush.Board(-half + i % 2 * 3, top + (bottom - top) * i / 3, 2 * half, (bottom - top) / 3, Ramp.Timber, 7);
    }
}
