using SkiaSharp;
using static Art.Interior;
using static Art.Tone;

namespace Art;

/// <content>The room in landscape: mirror and animal on the left, a wardrobe as high as the wall on the right.</content>
public static partial class DressingRoom
{
    /// <summary>In a higher room there is more of the wall.</summary>
    public const float RoomHeight = 2150;

    public const float WideWardrobeWidth = 1400;
    public const float WideWardrobeHeight = 1540;

    /// <summary>From the lower edge of the room to the wardrobe.</summary>
    public const float WideWardrobeFoot = 60;

    /// <summary>The distance from the wardrobe's upper edge to its rail.</summary>
    public const float WideRail = 396;

    /// <summary>The picture over the wardrobe, without its frame.</summary>
    public const float PictureWidth = 1000;
    public const float PictureHeight = 128;

    /// <summary>From the lower edge of the room to the picture.</summary>
    public const float PictureFoot = WideWardrobeFoot + WideWardrobeHeight + 68;

    /// <summary>The size of the places for costumes, as a multiple of that in a phone-shaped window.</summary>
    public const float WidePlaceSize = 1.3f;

    /// <summary>A smaller window would look like a toy beside the animal.</summary>
    private const float LeastWindow = 1;

    public static void DrawWide(Pen pen, SKRect box, bool isWinter)
    {
        var plan = DressingRoomPlan.Wide(box.Width);
        var floor = DrawShell(pen, box, plan);
        var (rug, mirror) = (box.MidX + plan.RugX, box.MidX + plan.MirrorX);
        var room = box.Width - WideWardrobeWidth;
        var isHigh = box.Height > RoomHeight + 450;
        DrawPicture(pen, box.Right - WideWardrobeWidth / 2, box.Bottom - PictureFoot, isOnNail: isHigh);
        if (isHigh)
            DrawPortraits(pen, box, 330, floor - 1140);
        var besideMirror = mirror + MirrorReach * plan.MirrorSize;
        var besideHead = rug + 175 * plan.AnimalSize;
        var windowSize = (room - besideHead - 40) / 260;
        if (isHigh && windowSize < 1.5f)
        {
            // There is more room above the animal than beside it.
            pen.At((besideMirror + room) / 2, floor - 880, 0, 1.9f, () => Window(pen, Lilac, isWinter));
        }
        else
        {
            DrawWallShelf(pen, MathF.Max(rug - 100 * plan.AnimalSize, besideMirror + 340), floor - 990);
            if (windowSize > LeastWindow)
                pen.At((besideHead + room) / 2, floor - 690, 0, MathF.Min(windowSize, 2.3f), () => Window(pen, Lilac, isWinter));
        }
        if (room - besideHead > 560)
            DrawHatBoxes(pen, room - 150, floor + 46, 1.5f);

        var corner = mirror - MirrorReach * plan.MirrorSize;
        if (corner > 170)
            pen.At(MathF.Min(corner / 2 + 8, 130), floor + 60, 0, .88f, () => DrawLamp(pen));
        if (corner > 420)
            pen.At(corner - 130, floor + 70, 0, 1.7f, () => Plant(pen));
        DrawPlaces(pen, box, plan);
        if (rug - 322 * plan.AnimalSize - mirror > 120)
            pen.At(mirror - 40, box.Bottom - 330, -4, 1.2f, () => DrawSlippers(pen, Pink));
    }

    /// <summary>Along the upper edge of its own picture: how low the awning hangs into the room depends on the shape of the window.</summary>
    public static void WideBunting(Pen pen, SKRect box)
    {
        var swags = MathF.Round(box.Width / 1100);
        for (var i = 0; i < swags; i++)
            Bunting(pen, box.Width * i / swags, box.Width * (i + 1) / swags, 0, 66, Pink);
    }

    /// <summary>
    /// From top to bottom: a shelf with hats, the rail, a shelf with folded clothes, drawers. The places for costumes are 1066 wide
    /// together.
    /// </summary>
    public static void WideWardrobe(Pen pen)
    {
        const float middle = WideWardrobeWidth / 2;
        const float shelf = 326;
        const float lowerShelf = 946;
        const float ground = 1176;
        pen.Soft(Paths.Rect(110, WideWardrobeHeight - 34, 1180, 44, 20), Ink.Opacity(.3f), 12);
        foreach (var side in Paths.Sides)
        {
            pen.At(middle, 0, 0, side, 1, () =>
            {
                pen.Shape(Paths.Poly(8, 540, 1470, 460, 1470, 480, 1536, 522, 1536), DarkWood, LineWidth);
                DrawWideDoor(pen);
            });
        }
        pen.Panel(middle - 570, 56, 1140, 1434, 20, Wood, LineWidth, .5f);
        DrawInside(pen, new(middle - 540, 96, middle + 540, ground), WideRail);

        pen.Panel(middle - 542, shelf, 1084, 20, 6, Wood.Light(.25f), LineWidth);
        HatBox(pen, 270, shelf, 170, 112, Sky);
        HatBox(pen, 278, shelf - 118, 124, 60, Pink);
        DrawStrawHat(pen, 512, shelf);
        DrawFolded(pen, 760, shelf, 190, [Coral, Cream, Sun]);
        Spool(pen, 902, shelf, 84, Lilac);
        Spool(pen, 954, shelf, 66, Sky);
        HatBox(pen, 1110, shelf, 190, 132, Sun);
        pen.At(1110, shelf - 119, 0, 1, () => Icons.Bow(pen, Coral, 5));

        pen.Panel(middle - 542, lowerShelf, 1084, 20, 6, Wood.Light(.25f), LineWidth);
        DrawFolded(pen, 284, ground, 190, [Sky, White, Pink, Lilac]);
        pen.At(486, ground - 4, 0, 1.25f, () => DrawBoots(pen, Sun));
        DrawFolded(pen, 700, ground, 190, [Mint, Cream, Coral]);
        pen.At(912, ground - 4, 0, 1.25f, () => DrawBoots(pen, Rose));
        HatBox(pen, 1118, ground, 190, 118, Lilac);

        pen.Panel(middle - 580, ground, 1160, 28, 10, Wood.Light(.25f), LineWidth);
        foreach (var x in new[] { middle - 536, middle + 12 })
        {
            pen.Panel(x, ground + 56, 524, 222, 16, Wood.Light(.2f), 3, .6f);
            pen.Line(Paths.Rect(x + 18, ground + 74, 488, 186, 10), DarkWood.Opacity(.35f), 3);
            pen.At(x + 262, ground + 166, 0, .8f, () => Icons.Heart(pen, Sun));
        }
        pen.At(middle, 30, 0, 1, () => pen.Shape(Paths.Mirror(0, -70, 90, -58, 190, -22, 260, 4, 0, 4), Wood.Light(.1f), LineWidth, .6f));
        pen.At(middle, -2, 0, .5f, () => Icons.Heart(pen, Rose));
        pen.Panel(middle - 604, 28, 1208, 48, 16, Wood.Light(.25f), LineWidth);
    }

    private static void DrawWideDoor(Pen pen)
    {
        pen.Shape(Paths.Poly(10, 566, 86, 690, 40, 690, 1500, 566, 1452), Wood.Light(.2f), LineWidth, .6f);
        foreach (var (top, bottom, slant) in new[] { (130f, 730f, 34f), (800, 1396, -6) })
            pen.Shape(Paths.Poly(8, 590, top, 666, top - slant, 666, bottom + 20, 590, bottom), Mint.Light(.35f), 3, .5f);
        pen.At(628, 420, 0, .5f, .7f, () => Icons.Heart(pen, Rose));
        pen.At(628, 1100, 0, .5f, .7f, () => Icons.Heart(pen, Rose));
        pen.Shape(Paths.Oval(667, 766, 13, 17), Sun, 3);
    }

    /// <summary>
    /// A meadow in a frame, with the middle of its lower edge at (x, y). Long cords would cross the portrait over it in a high room, where
    /// it hangs on a nail.
    /// </summary>
    private static void DrawPicture(Pen pen, float x, float y, bool isOnNail) => pen.At(x, y, 0, 1, () =>
    {
        const float border = 20;
        const float left = -PictureWidth / 2;
        const float nail = -PictureHeight - 66;
        foreach (var cord in isOnNail ? [] : Paths.Sides)
            pen.Stroke(DarkWood, 5, cord * 380, -PictureHeight, cord * 380, -y);
        if (isOnNail)
        {
            pen.Stroke(DarkWood, 4, -150, -PictureHeight, 0, nail, 150, -PictureHeight);
            pen.Shape(Paths.Oval(0, nail, 8, 8), Sun, 3);
        }
        using var frame = Paths.Rect(left - border, -PictureHeight - border, PictureWidth + 2 * border, PictureHeight + 2 * border, 34);
        pen.At(3, 12, 0, 1, () => pen.Soft(frame, Ink.Opacity(.25f), 9));
        pen.Shape(frame, Wood.Light(.2f), LineWidth, .6f);
        using var picture = Paths.Rect(left, -PictureHeight, PictureWidth, PictureHeight, 28);
        pen.Fill(picture, Sky.Light(.3f), Sky.Light(.8f));
        pen.Inside(picture, () =>
        {
            pen.Oval(300, -88, 26, 26, Sun.Light(.3f));
            pen.Oval(-260, 30, 420, 84, Mint.Shade(.06f));
            pen.Oval(280, 34, 460, 76, Mint.Light(.15f));
            for (var i = 0; i < 9; i++)
                pen.At(-410 + i * 104, i % 2 * 12 - 14, 0, .3f, () => pen.Fill(Paths.Petals(0, 0, 34, 5, .3f), i % 3 == 0 ? Sun : White));
        });
        pen.Line(picture, DarkWood, 3);
    });

    /// <summary>Fills the upper part of a high wall, between these heights.</summary>
    private static void DrawPortraits(Pen pen, SKRect box, float top, float bottom)
    {
        var room = box.Width - WideWardrobeWidth;
        var y = (top + bottom) / 2;
        var size = Math.Clamp((bottom - top) / 480, 1, room / 1060);
        Draw(room * .2f, 10, "Goldie", Sun, Mint);
        Draw(room * .5f, -14, "Cheese", Mint, Pink);
        Draw(room * .8f, 10, "BonBon", Rose, Sky);
        Draw(room + WideWardrobeWidth / 2, 0, "Leo", Lilac, Sun);

        void Draw(float x, float lower, string breed, SKColor frame, SKColor ground) =>
            pen.At(x, y + lower, 0, size, () => DrawPortrait(pen, breed, frame, ground));
    }

    /// <summary>An oval frame around (0, 0), 300 high, on a nail.</summary>
    private static void DrawPortrait(Pen pen, string breed, SKColor frame, SKColor ground)
    {
        pen.Stroke(DarkWood, 4, -70, -130, 0, -196, 70, -130);
        pen.Shape(Paths.Oval(0, -196, 8, 8), Sun, 3);
        using var outline = Paths.Oval(0, 0, 132, 150);
        pen.At(4, 12, 0, 1, () => pen.Soft(outline, Ink.Opacity(.25f), 9));
        pen.Shape(Paths.Fluffy(Paths.Oval(0, 0, 130, 148), 40, .3f), frame, LineWidth, .5f);
        using var glass = Paths.Oval(0, 0, 104, 122);
        pen.Fill(glass, ground.Light(.6f), ground.Light(.2f));
        var animal = new Animal(Breeds.Get(breed), Pose.Sit, Motion: new(Mood: Mood.Happy)) { Facing = Facing.Front };
        pen.Inside(glass, () => pen.At(0, 8, 0, 1.45f, () => pen.At(0, -animal.Puppet.Head.Y, 0, 1, () => animal.Draw(pen))));
        pen.Line(glass, frame.Line(), LineWidth);
    }

    private static void DrawWallShelf(Pen pen, float x, float y)
    {
        Shelf(pen, x - 320, y, 640);
        HatBox(pen, x - 210, y, 150, 92, Coral);
        pen.At(x - 40, y, 0, .8f, () => Plant(pen));
        DrawStrawHat(pen, x + 120, y);
        Spool(pen, x + 262, y, 72, Mint);
    }

    /// <summary>Lies on (x, y).</summary>
    private static void DrawStrawHat(Pen pen, float x, float y) => pen.At(x, y, 0, 1, () =>
    {
        pen.Shape(Paths.Oval(0, -16, 100, 17), Sand.Shade(.06f), LineWidth);
        pen.Shape(Paths.Mirror(0, -92, 34, -86, 54, -60, 58, -18, 0, -12), Sand, LineWidth, .6f);
        pen.Shape(Paths.Poly(4, -57, -42, 57, -42, 59, -20, -59, -20), Coral, 3, .5f);
        pen.Fill(Paths.Petals(34, -32, 17, 5, .3f), White);
        pen.Oval(34, -32, 6, 6, Sun);
    });

    /// <summary>Stands on (x, y).</summary>
    private static void DrawFolded(Pen pen, float x, float y, float width, SKColor[] colors)
    {
        foreach (var (i, color) in colors.Index())
        {
            var top = y - 42 * (i + 1);
            var inset = i % 2 * 8;
            pen.Panel(x - width / 2 + inset, top, width - 2 * inset, 42, 16, color.Light(.15f), LineWidth, .6f);
            pen.Stroke(color.Shade(.25f), 3, x - width / 2 + inset + 22, top + 23, x + width / 2 - inset - 12, top + 23);
        }
    }

    /// <summary>A pair that stands on (0, 0).</summary>
    private static void DrawBoots(Pen pen, SKColor color)
    {
        foreach (var x in new[] { 26f, -34 })
        {
            pen.Shape(Paths.Poly(12, x - 22, -104, x + 22, -104, x + 24, -44, x + 52, -30, x + 54, 0, x - 24, 0), color, LineWidth, .6f);
            pen.Panel(x - 27, -112, 54, 20, 8, White, 3);
            pen.Panel(x - 26, -9, 82, 12, 5, DarkWood, 3);
        }
    }

    /// <summary>A pair seen from above, with the toes towards the front.</summary>
    private static void DrawSlippers(Pen pen, SKColor color)
    {
        foreach (var x in new[] { -42f, 42 })
        {
            pen.At(x, x * .3f, 0, 1, .72f, () => pen.At(0, 0, -20, 1, () =>
            {
                pen.Soft(Paths.Oval(4, 12, 36, 56), Ink.Opacity(.3f), 6);
                pen.Shape(Paths.Oval(0, 6, 33, 54), Clay, LineWidth);
                pen.Shape(Paths.Oval(0, -2, 33, 54), Cream, 3);
                pen.Oval(0, -16, 22, 30, color.Shade(.75f));
                pen.Shape(Paths.Blob(-35, 2, -20, -8, 0, -12, 20, -8, 35, 2, 32, 36, 0, 54, -32, 36), color, LineWidth, .5f);
                pen.At(0, 20, 0, .3f, () => Icons.Heart(pen));
            }));
        }
    }

    /// <summary>Stands on (0, 0) and is 900 high.</summary>
    private static void DrawLamp(Pen pen)
    {
        FloorShadow(pen, 0, 0, 80);
        pen.Soft(Paths.Oval(0, -760, 230, 190), Sun.Light(.5f).Opacity(.4f), 60);
        pen.Panel(-8, -700, 16, 690, 6, Wood, LineWidth);
        pen.Shape(Paths.Oval(0, -8, 66, 17), DarkWood, LineWidth);
        pen.Shape(Paths.Poly(10, -52, -890, 52, -890, 92, -700, -92, -700), Sun.Light(.45f), LineWidth, .6f);
        pen.Panel(-96, -714, 192, 20, 8, Coral.Light(.3f), 3);
    }
}
