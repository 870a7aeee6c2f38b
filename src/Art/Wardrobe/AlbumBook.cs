/*
 * Paints a photo album with Skia: Draw lays down the cover, both pages and the thread, Leaf and
 * LeafShadow paint one page by itself, and the other public methods fill or decorate a single
 * place. Nothing is kept between calls; where a number is passed, its remainder picks the colour,
 * scene, pose or tilt, so the same number gives the same choice. Backdrop and Model look up the
 * same list, so they need the same number for the animal to suit its scene, and Model belongs on
 * top, as Backdrop fills the box.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The open album, and the snapshots in it.</summary>
public static class AlbumBook
{
    public static readonly SKColor Cloth = Hex("E9806E");
    public static readonly SKColor Paper = Hex("FFF4DF");

    /// <summary>The height of a snapshot in a phone-shaped window.</summary>
    private const float SnapshotHeight = 350;

    /// <summary>
    /// Indexed by remainder, so a negative number would give a negative index and throw.
    /// DrawCraftPaper steps through it by twos, which reaches all the colours only while their
    /// count is odd.
    /// </summary>
    private static readonly SKColor[] Tapes = [Pink, Mint, Sun, Sky, Lilac];

    /// <summary>
    /// Seventeen pairs, so number 17 shows the first again, but facing the other way, because Model
    /// turns the animal by odd and even. A new order or count gives the existing numbers other
    /// pictures.
    /// </summary>
    private static readonly (Pose Pose, Action<Brush> Spot)[] Activities =
    [
        (Pose.Lick, PhotoSpots.Street), (Pose.Wave, PhotoSpots.Blossoms), (Pose.Guitar, PhotoSpots.Camp),
        (Pose.PlayBall, PhotoSpots.Hills), (Pose.Read, PhotoSpots.Parlour), (Pose.Dance, PhotoSpots.Fair),
        (Pose.Nibble, PhotoSpots.Picnic), (Pose.Selfie, PhotoSpots.Street), (Pose.Paint, PhotoSpots.Lake),
        (Pose.Cheer, PhotoSpots.Snow), (Pose.Drum, PhotoSpots.Blossoms), (Pose.Pounce, PhotoSpots.Autumn),
        (Pose.Drink, PhotoSpots.Garden), (Pose.Sing, PhotoSpots.Fair), (Pose.Roll, PhotoSpots.Hills),
        (Pose.Sketch, PhotoSpots.Lake), (Pose.Run, PhotoSpots.Beach),
    ];

    /// <summary>Two pages on a cloth cover, sewn in the middle; the pages begin 30 inside the box.</summary>
    public static void Draw(Pen pen, SKRect box)
    {
        using var cover = Paths.Rect(box.Left, box.Top, box.Width, box.Height, 36);
        // The shadow comes before the cover and 10 lower, so that only its lower rim stays
        // visible.
        pen.At(0, 10, 0, 1, () => pen.Soft(cover, Ink.Opacity(.3f), 10));
        pen.Fill(cover, Cloth.Light(.1f), Cloth.Shade(.1f));
        pen.Inside(cover, () =>
        {
            for (var line = 0f; line < box.Height; line += 7)
            {
                pen.Rect(box.Left, box.Top + line, box.Width, 2, 0, White.Opacity(.13f));
                pen.Rect(box.Left + line, box.Top, 2, box.Height, 0, Ink.Opacity(.08f));
            }
        });
        pen.Line(cover, Cloth.Line(), 5);
        using var stitches = pen.Paint(Cream, 3);
        stitches.PathEffect = SKPathEffect.CreateDash([14, 11], 0);
        pen.Canvas.DrawRoundRect(SKRect.Inflate(box, -12, -12), 26, 26, stitches);
        // A page is drawn from the spine outwards, and the side as horizontal scale mirrors it for
        // the left. The page starts 30 down and is 74 shorter than the box; the lowest sheet adds
        // 14, so the stack also ends 30 above the lower edge.
        foreach (var side in Paths.Sides)
            pen.At(box.MidX, box.Top + 30, 0, side, 1, () => DrawPage(pen, box.Width / 2 - 24, box.Height - 74));
        // Ends 44 above the lower edge, just where the uppermost sheet ends: 30 + (height - 74).
        Seam(pen, box with { Top = box.Top + 30, Bottom = box.Bottom - 44 });
    }

    /// <summary>The thread that holds the pages, in the middle of the box.</summary>
    public static void Seam(Pen pen, SKRect box)
    {
        // Each stitch is 54 long and starts more than 66 above the lower edge, so at least 12 stay
        // free. In a box from 0 to 400 they start at 60, 180 and 300; a box up to 126 high gets
        // none.
        for (var y = box.Top + 60; y < box.Bottom - 66; y += 120)
            pen.Panel(box.MidX - 3.5f, y, 7, 54, 3, Cloth, 2);
    }

    /// <summary>
    /// One side of a leaf, with a sheet of craft paper below each place, or else with paw prints between them. Even pages have their
    /// spine on the right.
    /// </summary>
    public static void Leaf(Pen pen, SKRect box, int page, SKRect[] places, bool hasCraftPaper)
    {
        var isLeft = page % 2 == 0;
        // The origin lies on the spine and a left page is flipped, so that DrawPaper can put its
        // shade at x = 0 for both sides.
        pen.At(isLeft ? box.Right : box.Left, box.Top, 0, isLeft ? -1 : 1, 1, () =>
        {
            using var sheet = Paths.Rect(0, 0, box.Width, box.Height, 12);
            pen.Fill(sheet, Paper);
            pen.Line(sheet, Sand.Shade(.4f), 2);
            DrawPaper(pen, box.Width, box.Height);
        });
        // Outside the flipped drawing, because the places are given in the same coordinates as the
        // box.
        foreach (var (i, place) in places.Index())
        {
            // Counting on from page to page varies the sheets: with four places, page 3 uses 12 to
            // 15. Paw prints go only into the gaps of the top row, halfway between two neighbours,
            // so that further rows don't draw the same trail again.
            if (hasCraftPaper)
                DrawCraftPaper(pen, place, page * places.Length + i);
            else if (i > 0 && place.Top == places[0].Top)
                DrawTrail(pen, (places[i - 1].Right + place.Left) / 2, box.Height, page + i);
        }
    }

    /// <summary>Lies over a leaf while it turns: darkest at the spine.</summary>
    public static void LeafShadow(Pen pen, SKRect box, bool isLeft)
    {
        using var sheet = Paths.Rect(box.Left, box.Top, box.Width, box.Height, 12);
        var (spine, edge) = (DarkWood.Opacity(.62f), DarkWood.Opacity(.06f));
        pen.Fill(sheet, isLeft ? edge : spine, isLeft ? spine : edge, angle: 0);
        // A second shade, 190 wide along the outer edge, fades inwards and makes the paper look
        // curled.
        var curl = Paths.Rect(isLeft ? box.Left : box.Right - 190, box.Top, 190, box.Height, 0);
        var (inner, outer) = (DarkWood.Opacity(0), DarkWood.Opacity(.3f));
        pen.Fill(curl, isLeft ? outer : inner, isLeft ? inner : outer, angle: 0);
    }

    /// <summary>The place that suits the activity of this number.</summary>
    public static void Backdrop(Pen pen, SKRect box, int number, float corner)
    {
        // The number is also the seed, so that a redrawn scene doesn't change its random details.
        var brush = new Brush(pen.Canvas, seed: number);
        using var frame = Paths.Rect(box.Left, box.Top, box.Width, box.Height, corner);
        // The larger ratio makes the scene cover the whole box: if the box is twice as wide and
        // 1.5 times as high as the scene, the scale is 2. It stands on the lower edge, so the
        // surplus is cut off at the top or the sides.
        var scale = MathF.Max(box.Width / PhotoSpots.Width, box.Height / PhotoSpots.Height);
        brush.Inside(frame, () => brush.At(box.MidX, box.Bottom, 0, scale, () => Activities[number % Activities.Length].Spot(brush)));
        pen.Line(frame, Ink.Opacity(.2f), 2.5f);
    }

    /// <summary>Draws the animal at the activity of this number, as large as the box allows with what it wears and holds.</summary>
    public static void Model(Pen pen, SKRect box, Breed breed, int number, IReadOnlyList<Costume> costumes)
    {
        const float margin = 22;
        // PoseOf may replace the pose because of the costumes; the scene in Backdrop stays the
        // same.
        var animal = new Animal(breed, PoseOf(number, costumes)) { Facing = number % 2 == 0 ? Facing.Left : Facing.Right, Costumes = costumes };
        // Measured at size 1 with costumes and props, since these can reach far beyond the animal.
        var extent = Finish.Measure(animal.Render);
        var below = MathF.Max(extent.Bottom, 5);
        // The smallest of three limits: the usual size, the height and the width. In a box of 300
        // by 350, an extent 160 wide from -150 to 5 allows 2.15, 328 / 155 = 2.12 and 256 / 160 =
        // 1.6, so 1.6 is used.
        var size = MathF.Min(Enlarge(box, 2.15f), MathF.Min((box.Height - margin) / (below - extent.Top), (box.Width - 2 * margin) / extent.Width));
        // Centres what was measured, not the animal's origin, so that a prop on one side doesn't
        // push the picture out of the middle.
        var member = new CastMember(animal, box.MidX - extent.MidX * size, box.Bottom - margin / 2 - below * size, size);
        pen.Inside(Paths.Rect(box.Left, box.Top, box.Width, box.Height, 0), () => member.Draw(pen));
    }

    /// <summary>The size in a snapshot of something whose size in a phone-shaped window is known.</summary>
    public static float Enlarge(SKRect snapshot, float size) => size * snapshot.Height / SnapshotHeight;

    /// <summary>
    /// A place for a photo: a dashed frame, four paper corners, and the faint shape of the animal or a paw print, which leaves room for
    /// a text.
    /// </summary>
    public static void Blank(Pen pen, SKRect box, int number, Breed? animal, bool hasText)
    {
        var color = Tapes[number % Tapes.Length];
        var frame = SKRect.Inflate(box, -16, -16);
        pen.Rect(frame.Left, frame.Top, frame.Width, frame.Height, 12, color.Light(.6f).Opacity(.55f));
        using var dashes = pen.Paint(color.Shade(.15f), 4);
        dashes.PathEffect = SKPathEffect.CreateDash([18, 14], 0);
        pen.Canvas.DrawRoundRect(frame, 12, 12, dashes);
        foreach (var (x, y) in Paths.Sides.SelectMany(x => Paths.Sides.Select(y => (x, y))))
        {
            // The triangle has its right angle at (0, 0); the negated signs turn its legs inwards
            // at each of the four corners.
            pen.At(box.MidX + x * (box.Width / 2 - 6), box.MidY + y * (box.Height / 2 - 6), 0, -x, -y, () =>
                pen.Shape(Paths.Poly(5, 0, 0, 74, 0, 0, 74), color, 3, .5f));
        }
        if (animal == null)
        {
            // A text moves the paw up and halves it. The tilt is -14, 0 or 14. With an animal,
            // hasText has no effect.
            var (y, size) = hasText ? (box.Top + 86, .5f) : (box.MidY - 30, 1);
            pen.At(box.MidX, y, number % 3 * 14 - 14, size, () => DrawPaw(pen, color.Opacity(.8f)));
            return;
        }
        using var faint = new SKPaint { Color = White.Opacity(.72f) };
        // The silhouette is made faint as a whole when the layer is restored, so overlapping parts
        // don't show as denser patches.
        pen.Canvas.SaveLayer(faint);
        pen.At(box.MidX, box.Bottom - 146, 0, Enlarge(box, 1.45f), () => Stills.Silhouette(animal).Draw(pen));
        pen.Canvas.Restore();
    }

    /// <summary>A round paper sticker with a scalloped edge.</summary>
    public static void Sticker(Pen pen, SKRect box, SKColor color)
    {
        // Only the width counts, so the box should be square.
        var radius = box.Width / 2 - 2;
        using var paper = Paths.Petals(box.MidX, box.MidY, radius, 16, .07f);
        pen.At(0, 3, 0, 1, () => pen.Soft(paper, Ink.Opacity(.3f), 2.5f));
        pen.Fill(paper, White);
        pen.Line(paper, Sand.Shade(.45f), 2);
        pen.Fill(Paths.Oval(box.MidX, box.MidY, radius - 9, radius - 9), color.Light(.4f), color);
    }

    public static void Tape(Pen pen, SKRect box, int number)
    {
        var (w, h) = (box.Width, box.Height);
        // Starts at (0, 0) and takes only the size from the box, so the caller has to move the pen
        // to the place. Both short ends are notched 6 deep.
        using var strip = Paths.Poly(1, 0, 0, w, 0, w - 6, h / 4, w, h / 2, w - 6, h * .75f, w, h, 0, h, 6, h * .75f, 0, h / 2, 6, h / 4);
        pen.Fill(strip, Tapes[number % Tapes.Length].Opacity(.88f));
        pen.Inside(strip, () =>
        {
            // The stripes lean 20 to the left on their way down, so the loop runs 20 past the end
            // to reach the lower right corner.
            for (var x = 0f; x < w + 20; x += 26)
                pen.Stroke(White.Opacity(.45f), 8, x, -4, x - 20, h + 4);
        });
    }

    /// <summary>A full mouth can't eat or sing, and the notes of a dance would cover a hat.</summary>
    private static Pose PoseOf(int number, IReadOnlyList<Costume> costumes) => Activities[number % Activities.Length].Pose switch
    {
        Pose.Lick or Pose.Nibble or Pose.Drink or Pose.Sing when costumes.Any(costume => costume.Mouth != null) => Pose.Sit,
        Pose.Dance when costumes.Any(costume => costume.Hat != null) => Pose.Cheer,
        var pose => pose,
    };

    private static void DrawPage(Pen pen, float width, float height)
    {
        for (var leaf = 2; leaf >= 0; leaf--)
        {
            // From the lowest sheet to the uppermost: each is 4 narrower and 7 shorter than the
            // one before, so the lower ones peep out at the outer and lower edges.
            using var sheet = Paths.Rect(0, 0, width - 8 + leaf * 4, height + leaf * 7, 12);
            pen.Fill(sheet, leaf == 0 ? Paper : Sand.Light(.4f));
            pen.Line(sheet, Sand.Shade(.4f), 2);
        }
        DrawPaper(pen, width, height);
    }

    /// <summary>
    /// Expects the spine at x = 0. Draw and Leaf share it, so that a single leaf has the same dots
    /// and shade as the open pages.
    /// </summary>
    private static void DrawPaper(Pen pen, float width, float height)
    {
        for (var y = 40f; y < height - 20; y += 44)
        {
            for (var x = 50f; x < width - 20; x += 44)
                pen.Oval(x, y, 2.2f, 2.2f, Sand.Shade(.08f));
        }
        pen.Fill(Paths.Rect(0, 0, 56, height, 0), DarkWood.Opacity(.3f), DarkWood.Opacity(0), 0);
    }

    private static void DrawPaw(Pen pen, SKColor color)
    {
        pen.Fill(Paths.Mirror(0, -8, 30, 4, 54, 44, 42, 68, 16, 66, 0, 63), color);
        // The outer toes reach 86 to either side, so a print of DrawTrail, at .26, is about 45
        // wide.
        foreach (var (x, y) in new[] { (-66, -8), (-26, -50), (26, -50), (66, -8) })
            pen.Oval(x, y, 20, 26, color);
    }

    /// <summary>The prints of an animal that has walked up or down the page.</summary>
    private static void DrawTrail(Pen pen, float x, float height, int number)
    {
        var color = Tapes[number % Tapes.Length].Shade(.08f).Opacity(.6f);
        var step = 0;
        for (var y = 90f; y < height - 60; y += 78, step++)
        {
            // Gives -1, 1, -1 and so on: left and right paws in turn, each 12 from the middle and
            // turned 8 outwards. An odd number turns the prints round, so the trail leads down.
            var side = step % 2 * 2 - 1;
            pen.At(x + side * 12, y, number % 2 * 180 + side * 8, .26f, () => DrawPaw(pen, color));
        }
    }

    /// <summary>A pastel sheet with a print and a stitched edge, laid down a little askew.</summary>
    private static void DrawCraftPaper(Pen pen, SKRect place, int number)
    {
        // Steps of two over five colours give the order 0, 2, 4, 1, 3, so sheets that follow each
        // other differ clearly.
        var color = Tapes[number * 2 % Tapes.Length].Light(.72f).Mix(Paper, .25f);
        var (w, h) = (place.Width / 2, place.Height / 2);
        using var sheet = Paths.Rect(-w, -h, place.Width, place.Height, 10);
        // The remainder runs from 0 to 6, so the tilt stays between -1 and 1: number 1 gives .67,
        // number 2 gives 0. The sheet is centred on the origin to turn about its own middle.
        pen.At(place.MidX, place.MidY, number * 5 % 7 / 3f - 1, 1, () =>
        {
            pen.At(0, 5, 0, 1, () => pen.Soft(sheet, Ink.Opacity(.2f), 5));
            pen.Fill(sheet, color);
            pen.Inside(sheet, () => DrawPrint(pen, w, h, number % 3));
            using var stitches = pen.Paint(White, 4);
            stitches.PathEffect = SKPathEffect.CreateDash([16, 12], 0);
            pen.Canvas.DrawRect(SKRect.Inflate(sheet.Bounds, -14, -14), stitches);
        });
    }

    private static void DrawPrint(Pen pen, float w, float h, int kind)
    {
        var print = White.Opacity(.42f);
        var row = 0;
        for (var y = -h + 24; y < h; y += 48, row++)
        {
            if (kind == 0)
                pen.Rect(-w, y, 2 * w, 22, 0, print);
            // Every other row is shifted by half a step, which staggers the dots (1) and flowers
            // (2). Stripes (0) are done above, and this loop draws nothing for them.
            for (var x = -w + 24 + row % 2 * 24; x < w; x += 48)
            {
                if (kind == 1)
                    pen.Oval(x, y, 7, 7, print);
                else if (kind == 2)
                    pen.Fill(Paths.Petals(x, y, 11, 5, .3f), print);
            }
        }
    }
}
