/*
 * Shows one costume in two ways: RenderAlone draws its parts without an animal and returns an
 * image, and Wearer dresses a plain animal in it. Drawing alone runs through DrawAlone to
 * DrawTorso and then DrawHead, where Put places finished parts and Cut trims cloth to a garment's
 * shape. Empty slots are skipped, so one sequence serves all kinds of costume, and the order of
 * the calls decides what covers what.
 */
using SkiaSharp;

namespace Art;

/// <summary>Draws a costume alone for a shelf, or on a plain figure of its breed.</summary>
public sealed class CostumeDisplay(Costume costume, Breed breed)
{
    /// <summary>
    /// A costume of this length is drawn with line scale 1, one of 180 with 2. As the longer one is
    /// then shrunk twice as much, both get the same outline in pixels.
    /// </summary>
    private const float UsualLength = 90;

    private static readonly SKRect Bounds = new(-130, -190, 130, 110);
    private static readonly (Pose, Mood)[] Standing = [(Pose.Wave, Mood.Calm), (Pose.Model, Mood.Calm), (Pose.Cheer, Mood.Calm)];

    /// <summary>
    /// Wearer takes the remainder for each list separately: number 7 means Proud here and Model in
    /// Standing.
    /// </summary>
    private static readonly (Pose, Mood)[] Seated =
        [(Pose.Sit, Mood.Calm), (Pose.Sit, Mood.Happy), (Pose.Proud, Mood.Calm), (Pose.Sit, Mood.Eager), (Pose.Chair, Mood.Calm)];

    /// <summary>What it hangs on in the wardrobe. What has no upper edge in the middle needs a bar: a pair, a necklace.</summary>
    public WardrobeHook Hook => costume switch
    {
        { Back: null } when (costume.Body ?? costume.Cloak ?? costume.Waist) != null => WardrobeHook.Hanger,
        { Hat: null, Cap: null, Hood: null, HoodTrim: null, Back: null }
            when (Neckwear ?? costume.Eyes ?? costume.Mouth ?? costume.FarEar ?? costume.Shoe) != null => WardrobeHook.Bar,
        { IsLowInMiddle: true } => WardrobeHook.Bar,
        _ => WardrobeHook.Peg,
    };

    /// <summary>
    /// Decides whether the head is raised and where shoes and hat go. A waist alone doesn't count.
    /// </summary>
    private bool HasTorso => (costume.Body ?? costume.Cloak ?? costume.Back ?? Neckwear) != null;

    /// <summary>
    /// Only tells whether there is any neckwear; DrawTorso still draws all three slots.
    /// </summary>
    private Action<Pen>? Neckwear => costume.Neckband ?? costume.Neck ?? costume.Chest;

    /// <summary>Its longer side has about so many pixels; all costumes of one size have equally strong outlines.</summary>
    public (SKImage Image, SKPoint Pivot) RenderAlone(float pixels)
    {
        // A first pass finds the real extent, since slots are drawing actions without a known
        // size.
        var extent = Finish.Measure(scale => Finish.Render(Bounds, scale, canvas => DrawAlone(new(canvas, 1))));
        var length = MathF.Max(extent.Width, extent.Height);
        // The 6 on each side leave room for the outline and come on top of the requested pixels: a
        // length of 90 at 180 pixels gives an image 204 long.
        return Finish.Render(SKRect.Inflate(extent, 6, 6), pixels / length, canvas => DrawAlone(new(canvas, length / UsualLength)));
    }

    /// <summary>The number chooses among the poses that show this kind of costume well.</summary>
    public Animal Wearer(int number)
    {
        // With something on the back, the number changes only the facing.
        if (costume.Back != null)
            return Wearer(Pose.Sit, Mood.Happy, number);
        var (pose, mood) = Seated[number % Seated.Length];
        var seated = Wearer(pose, mood, number);
        // A costume shown upright skips the measuring, which has to render the animal.
        if (!costume.IsShownUpright && !IsWide(seated))
            return seated;
        (pose, mood) = Standing[number % Standing.Length];
        return Wearer(pose, mood, number);
    }

    /// <summary>A bushy tail beside a seated animal would leave it little room on a narrow card.</summary>
    private static bool IsWide(Animal animal)
    {
        var extent = Finish.Measure(animal.Render);
        return extent.Width > extent.Height;
    }

    /// <summary>
    /// Something in the mouth overrides the mood with a calm one.
    /// </summary>
    private Animal Wearer(Pose pose, Mood mood, int number) =>
        new(breed.AsPlain(), pose, costume, new(Mood: costume.Mouth == null ? mood : Mood.Calm))
        {
            Facing = number % 2 == 0 ? Facing.Left : Facing.Right,
        };

    private void DrawAlone(ShelfPen pen) => Finish.Outlined(pen.Canvas, 1.1f * pen.LineScale, Bounds, () =>
    {
        DrawTorso(pen);
        // The head follows the torso so that it covers the collar. Without a torso it stays at the
        // origin.
        pen.At(0, HasTorso ? -44 : 0, 0, 1, () => DrawHead(pen));
    });

    /// <summary>The neck lies at (0, 0).</summary>
    private void DrawTorso(Pen pen)
    {
        Put(pen, costume.Back, 0, 18);
        Cut(pen, costume.Cloak, Paths.Poly(9, -20, -3, 20, -3, 46, 56, 0, 61, -46, 56), 28, 1.2f);
        // Something on the back replaces sleeves, body and front. Sleeves come before the body,
        // which hides their upper ends.
        if (costume.Back == null)
        {
            foreach (var side in Paths.Sides)
                pen.At(20 * side, 3, -48 * side, 1.3f, 1, () => Cut(pen, costume.Sleeve, Paths.Rect(-7, 0, 14, 28, 4), 0));
            Cut(pen, costume.Body, Paths.Poly(6, -24, 0, -11, -3, 0, 7, 11, -3, 24, 0, 29, 54, -29, 54), 26);
            pen.At(0, 28, 0, 1, () => costume.Front?.Invoke(pen));
        }
        Put(pen, costume.Waist, 0, 38);
        foreach (var side in Paths.Sides)
            Put(pen, costume.Shoe, 13 * side, HasTorso ? 66 : 0);
        Put(pen, costume.Neckband, 0, 0);
        Put(pen, costume.Neck, 0, 0);
        Put(pen, costume.Chest, 0, 9);
    }

    private void DrawHead(Pen pen)
    {
        // A hood or face part needs a face to sit on; under a hood it is smaller, so that the hood
        // frames it.
        if (costume.HoodShape is { } hood)
        {
            Cut(pen, costume.Hood, hood, 0);
            DrawDummyFace(pen, Paths.Oval(0, 9, 37, 32));
        }
        else if (costume.Face != null)
        {
            DrawDummyFace(pen, Paths.Oval(0, 6, 47, 37));
        }
        Put(pen, costume.HoodTrim, 0, 0);
        Put(pen, costume.Mouth, 0, 0);
        Put(pen, costume.Face, 0, 17);
        Put(pen, costume.Eyes, 0, 4);
        Put(pen, costume.NearEar, -6, -26);
        // Mirrored, so the same offset lands at 6 instead of -6.
        pen.At(0, 0, 0, -1, 1, () => Put(pen, costume.FarEar, -6, -26));
        // A cap wins over a hat. Over a torso without a hood there is no head, so the hat sinks to
        // the neck, at 36 - 44 = -8, instead of floating above it.
        Put(pen, costume.Cap ?? costume.Hat, 0, costume.Hood == null && HasTorso ? 36 : -32);
    }

    private static void DrawDummyFace(Pen pen, SKPath outline)
    {
        pen.Shape(outline, Tone.Cream, pen.SeamWidth());
        foreach (var side in Paths.Sides)
            pen.Stroke(Tone.Wood, 2.2f, 9 * side, 6, 15 * side, 10, 21 * side, 6);
        pen.Stroke(Tone.Wood, 2.2f, -5, 20, 0, 23, 5, 20);
    }

    private void Put(Pen pen, Action<Pen>? slot, float x, float y)
    {
        if (slot != null)
            pen.At(x, y, 0, 1, () => slot(pen));
    }

    /// <summary>Cuts a slot's cloth to a shape; the cloth's middle lies at the given height.</summary>
    private void Cut(Pen pen, Action<Pen>? cloth, SKPath shape, float middle, float size = 1)
    {
        if (cloth == null)
            return;
        // The size enlarges only the cloth and its pattern, not the shape. The cut removes the
        // cloth's own border, so the piece gets a new outline here.
        var outline = costume.Woolly ? Paths.Fluffy(shape, 13, .3f) : shape;
        Finish.Outlined(pen.Canvas, pen.SeamWidth() * .6f, Bounds, () =>
            pen.Inside(outline, () => pen.At(0, middle, 0, size, () => cloth(pen))));
    }
}
