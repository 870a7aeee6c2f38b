/*
 * Draws a square of four tiles as a shop picture, on a piece of ground with plants at its back
 * edges. RenderPatch sets the frame and sends soft or snowy kinds to DrawSoftPatch, the others to
 * DrawPavedPatch. Both reach DrawPattern, the paved ones through DrawSlab, and both take their
 * plants from Borders. The fills from Mounds on have a fixed layout on a square of 400 units and
 * draw nothing from the random source they are given.
 */
using SkiaSharp;
using static Art.PlotPlants;
using static Art.Tone;

namespace Art;

/// <content>Tiles as the shop shows them.</content>
public static partial class Tiles
{
    /// <summary>In cells.</summary>
    private const int PatchSide = 2 * Size;

    /// <summary>What grows behind a patch of each kind.</summary>
    private static readonly Dictionary<string, Action<Pen, int>> Borders = new()
    {
        ["SummerGrass"] = LongGrass(Leaf),
        ["SummerGrass2"] = Daisy(White),
        ["FallGrass"] = LongGrass(Hex("D9A13F")),
        ["DarkGrass"] = LongGrass(Pine),
        ["PinkGrass"] = LongGrass(Rose),
        ["Garden"] = Tulip(Red, Coral),
        ["Dirt"] = LongGrass(Hex("A9C46C")),

        ["Wood"] = Daisy(White),
        ["WhiteWood"] = Tulip(Rose, Pink),
        ["PatternWood"] = Tulip(Sun, Coral),
        ["WoodGrass"] = Daisy(Sun),
        ["WhiteWoodGrass"] = Daisy(Rose),

        ["Blue"] = Daisy(White),
        ["Yellow"] = Lavender,
        ["Black"] = Daisy(Lilac),
        ["Ivory"] = Tulip(Coral),
        ["PatternBlue"] = Tulip(Sun),
        ["ChristmasRed"] = SnowyFir(52),
        ["Terrazzo"] = Tulip(Rose, Sun),
        ["PlaneCement"] = Daisy(Sky),
        ["GreyCement"] = Tulip(Cream, Pink),
        ["Brick"] = Sunflower,
        ["Stone"] = Lavender,
        ["StoneGrass"] = Daisy(White),

        ["Snow"] = SnowyFir(52),
        ["SnowPaw2"] = Crocus(Lilac, Sun),

        ["CherryBlossom1"] = Daisy(Pink),
        ["CherryBlossom2"] = Tulip(Rose, Pink),
        ["CherryBlossom3"] = Lavender,
    };

    /// <summary>Four tiles side by side on a small piece of ground, so that their pattern can be seen.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderPatch(string name, float scale)
    {
        // The patch is a diamond with its back corner at the origin, so it reaches half its width
        // to either side. The 60 is a margin there, as 90 is above and 80 below.
        const float reach = PatchSide * Grid.CellWidth / 2 + 60;
        return Finish.Render(new(-reach, -90, reach, PatchSide * Grid.CellHeight + 80), scale, canvas =>
        {
            var pen = new Pen(canvas) { OutlineScale = 1.5f };
            // Soft is what can hold snow or is snow already. The name has to be a key of Floors,
            // while Borders and Patches may lack it.
            if (Floors[name].HoldsSnow || Floors[name].Ground == Snowy)
                DrawSoftPatch(pen, name);
            else
                DrawPavedPatch(pen, name);
        });
    }

    private static void DrawSoftPatch(Pen pen, string name)
    {
        // The pattern covers this whole square, so the plants stand .2 cells inside it and come
        // last, or the pattern would hide their feet.
        using var land = SquareOf(0, PatchSide, round: 20);
        Plot.Draw(pen, land, Floors[name].Ground);
        DrawPattern(pen, name, land, PatchSide);
        DrawBorder(pen, name, land, depth: .2f);
    }

    /// <summary>The slab lies on a lawn, or in the snow if it is made for Christmas.</summary>
    private static void DrawPavedPatch(Pen pen, string name)
    {
        // The land juts out .45 cells behind the slab, which begins at 0. The plants stand on that
        // strip, at -.2, and the slab follows them so that it covers what hangs over its edge.
        using var land = SquareOf(-.45f, PatchSide + .2f, round: 20);
        Plot.Draw(pen, land, name == "ChristmasRed" ? Snowy : Grass);
        DrawBorder(pen, name, land, depth: -.2f);
        DrawSlab(pen, name, PatchSide);
    }

    /// <summary>Paving that is so many cells long and wide, a little higher than the ground.</summary>
    internal static void DrawSlab(Pen pen, string name, int side)
    {
        const float height = 8;
        var ground = Floors[name].Ground;
        using var slab = SquareOf(0, side, round: 4);
        // Copies of the outline at heights 0 to 7, one unit apart, merge into the side of the
        // slab. The patterned top at 8 must come after them, as it lies over the uppermost.
        for (var i = 0; i < height; i++)
            pen.At(0, -i, 0, 1, () => pen.Fill(slab, ground.Shade(.3f), ground.Shade(.6f), 0));
        pen.At(0, -height, 0, 1, () => DrawPattern(pen, name, slab, side));
    }

    /// <summary>
    /// Takes its bounds in cells along both axes; the caller disposes of the path.
    /// </summary>
    private static SKPath SquareOf(float back, float front, float round) =>
        Plot.Outline(round, new(back, back), new(front, back), new(front, front), new(back, front));

    /// <summary>With more contrast than in the park, where the ground has to be quiet.</summary>
    private static void DrawPattern(Pen pen, string name, SKPath area, int side)
    {
        // Each channel becomes 1.3 * c - .3: white stays 1, while .8 falls to .74 and .5 to .35.
        // So light grounds keep their brightness and darker marks stand out. Alpha is left as it
        // is.
        const float gain = 1.3f, lift = 1 - gain;
        using var contrast = SKColorFilter.CreateColorMatrix(
            [gain, 0, 0, 0, lift, 0, gain, 0, 0, lift, 0, 0, gain, 0, lift, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = contrast };
        pen.Inside(area, () =>
        {
            // The filter works when the layer is restored, on the finished pattern, so translucent
            // shapes are blended before their contrast is raised.
            pen.Canvas.SaveLayer(paint);
            Patches.GetValueOrDefault(name, Floors[name]).Fill(pen.Canvas, 0, 0, side, side);
            pen.Canvas.Restore();
        });
        // Drawn outside the clip and the layer, so the outline keeps its full width and its own
        // colour.
        pen.Line(area, Floors[name].Ground.Light(.5f), 2);
    }

    /// <summary>A few plants near the left and the right corner, where they hide nothing.</summary>
    private static void DrawBorder(Pen pen, string name, SKPath land, float depth)
    {
        if (!Borders.TryGetValue(name, out var plant))
            return;
        Plot.Put(pen, new(PatchSide, PatchSide, Draw), 0, 0, land);

        void Draw(Iso iso)
        {
            for (var i = 0; i < 3; i++)
            {
                // Gives 2.4, 3.02 and 3.64 cells from the back corner, on both back edges in turn.
                var along = 2.4f + i * .62f;
                iso.At((along, depth, 0), () => plant(iso, i));
                // The number is one ahead of the other side's, so the two rows are not given the
                // same plants in mirror image.
                iso.At((depth, along, 0), () => plant(iso, i + 1));
            }
        }
    }

    private static void Mounds(Pen pen, Random random)
    {
        // A copy with another lit tone; the shared tones of the park stay as they are.
        var tones = GroundSnow.InPark with { Lit = White };
        foreach (var (x, y, half) in new[] { (110, 110, 60), (330, 90, 50), (70, 300, 50), (230, 240, 90), (350, 330, 70) })
            Upright(pen, x, y, () => GroundSnow.Drift(pen, half, tones));
    }

    private static void LargeFlakes(Pen pen, Random random)
    {
        // One crystal in each quarter of 200 units. An arm of 30 grows to 57 at this scale, so it
        // stays within its quarter.
        for (var i = 0; i < 4; i++)
            pen.At(i % 2 * 200 + 100, i / 2 * 200 + 100, i * 20, 1.9f, () => Flake(pen, Hex("8DB2E3")));
    }

    /// <summary>The steps of an animal that crosses the patch from left to right.</summary>
    private static Action<Pen, Random> Trail(SKColor color, int steps = 4, float size = .95f) => (pen, _) =>
    {
        for (var step = 0; step < steps; step++)
        {
            // Going along adds to x what it takes from y, which is level on the screen; aside
            // moves both alike, which is up or down. With the defaults the first paw lies near
            // (42, 282) and the last near (358, 118). The turn of 45 points the paws along this
            // diagonal.
            var (along, aside) = (200 + (step - (steps - 1) / 2f) * 84 * size, (step % 2 == 0 ? -40 : 40) * size);
            pen.At(along + aside, 400 - along + aside, 45, size, () => Motifs.Paw(pen, color));
        }
    };

    private static void SmallTrails(Pen pen, Random random)
    {
        foreach (var (x, y, turn) in new[] { (110, 100, 20), (300, 120, 75), (120, 290, 60), (300, 300, 0) })
            pen.At(x, y, turn, 1.15f, () => SmallSteps(pen, Hex("8DABD8")));
    }
}
