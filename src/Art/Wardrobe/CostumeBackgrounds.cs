using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Backgrounds for a single costume, in the colour of its grade, and for finished yarn.</summary>
public static class CostumeBackgrounds
{
    /// <summary>A round podium, whose middle lies this far above the lower edge.</summary>
    public const float PodiumHeight = 34;

    /// <summary>How far the wearer stands to the right of the fitting room's middle.</summary>
    public const float WearerX = 150;

    /// <summary>The frame's distance from the middle of the fitting room, to the right and upwards.</summary>
    public const float FrameX = -280;
    public const float FrameY = 60;

    public static void Podium(Pen pen, SKRect box, SKColor color)
    {
        var y = box.Bottom - PodiumHeight;
        Wallpaper(pen, box, color, () =>
        {
            pen.Soft(Paths.Oval(box.MidX, box.MidY, box.Width * .34f, box.Height * .38f), White.Opacity(.55f), 22);
            pen.Rect(box.Left, y - 26, box.Width, PodiumHeight + 26, 0, color.Shade(.08f));
            pen.Shape(Paths.Oval(box.MidX, y + 9, 104, 20), Sand, 2.5f);
            pen.Shape(Paths.Oval(box.MidX, y, 104, 20), White, 2.5f, .3f);
            pen.Soft(Paths.Oval(box.MidX, y, 56, 9), Ink.Opacity(.25f), 4);
        });
    }

    /// <summary>A lace doily in the middle.</summary>
    public static void Doily(Pen pen, SKRect box, SKColor color) =>
        Wallpaper(pen, box, color, () => Lace(pen, box.MidX, box.MidY, MathF.Min(box.Width, box.Height) * .43f, color));

    /// <summary>A fitting room: a framed doily for the costume on the left wall, and a rug for its wearer on the right.</summary>
    public static void FittingRoom(Pen pen, SKRect box, SKColor color) => Wallpaper(pen, box, color, () =>
    {
        Interior.Floor(pen, new(box.Left, box.Bottom - 130, box.Right, box.Bottom));
        pen.Panel(box.Left - 10, box.Bottom - 150, box.Width + 20, 22, 3, White, 3, .5f);
        pen.Glow(box.MidX + WearerX, box.MidY, 300, White, .7f);
        Interior.Bunting(pen, box.Left - 10, box.Right + 10, box.Top + 4, 24, color);
        Interior.Rug(pen, box.MidX + WearerX, box.Bottom - 62, 250, 46, Rose);
        var (x, y) = (box.MidX + FrameX, box.MidY - FrameY);
        pen.Soft(Paths.Oval(x + 3, y + 8, 142, 142), Ink.Opacity(.25f), 6);
        pen.Shape(Paths.Fluffy(Paths.Oval(x, y, 138, 138), 30, .3f), Sun, 3.5f, .6f);
        pen.Shape(Paths.Oval(x, y, 122, 122), color.Light(.5f), 3);
        Lace(pen, x, y, 110, color);
        Interior.FloorShadow(pen, x - 20, box.Bottom - 50, 96);
        Interior.HatBox(pen, x - 20, box.Bottom - 52, 170, 84, Pink);
        Interior.Spool(pen, x + 104, box.Bottom - 44, 64, Sky);
    });

    /// <summary>A rug under bunting, between two boxes with spools.</summary>
    public static void YarnParty(Pen pen, SKRect box) => Wallpaper(pen, box, Lilac, () =>
    {
        Interior.Floor(pen, new(box.Left, box.Bottom - 120, box.Right, box.Bottom));
        pen.Panel(box.Left - 10, box.Bottom - 140, box.Width + 20, 22, 3, White, 3, .5f);
        Interior.Bunting(pen, box.Left - 10, box.Right + 10, box.Top + 8, 36, Lilac);
        Interior.Rug(pen, box.MidX, box.Bottom - 56, 190, 38, Mint);
        foreach (var side in Paths.Sides)
        {
            var x = box.MidX + side * 320;
            Interior.FloorShadow(pen, x, box.Bottom - 48, 96);
            Interior.HatBox(pen, x, box.Bottom - 50, 170, 90, side < 0 ? Sky : Pink);
            Interior.Spool(pen, x - 50, box.Bottom - 146, 70, Coral);
            Interior.Spool(pen, x, box.Bottom - 146, 96, side < 0 ? Sun : Mint);
            Interior.Spool(pen, x + 50, box.Bottom - 146, 60, side < 0 ? Mint : Sky);
        }
    });

    private static void Lace(Pen pen, float x, float y, float radius, SKColor color)
    {
        pen.Fill(Paths.Fluffy(Paths.Oval(x, y, radius, radius), radius * .24f, .3f), White.Opacity(.7f));
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 26);
            pen.Oval(x + radius * .9f * cos, y + radius * .9f * sin, radius * .025f, radius * .025f, color.Light(.3f));
        }
    }

    private static void Wallpaper(Pen pen, SKRect box, SKColor color, Action drawInside)
    {
        using var frame = Paths.Rect(box.Left, box.Top, box.Width, box.Height, 22);
        pen.Fill(frame, color.Light(.15f), color.Light(.4f));
        pen.Inside(frame, () =>
        {
            for (var x = box.MidX % 56 - 14; x < box.Right; x += 56)
                pen.Rect(x, box.Top, 28, box.Height, 0, White.Opacity(.16f));
            drawInside();
        });
        pen.Line(frame, color.Shade(.2f), 3);
    }
}
