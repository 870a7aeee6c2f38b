/*
 * Paints a stretch of land with hills, two lakes, a stream and a trail into a framed sheet. The
 * public Draw keeps to the sheet, puts the origin in the middle of the box and lets MapLand run
 * the private Draw in season. That one works from back to front, so a later step may cover an
 * earlier one. Water, trail and the positions in the methods are matched by hand: whoever moves
 * the stream must move its bridges, banks and ducks too.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The land of the map, without its landmarks. (0, 0) is its middle and y runs downwards.</summary>
public static class MapPainting
{
    /// <summary>
    /// In a box of this height y runs from -810 to 810, since Draw centres the land without scaling
    /// it.
    /// </summary>
    public const float Height = 1620;

    private static readonly SKColor Haze = Hex("DDF3F0");

    /// <summary>
    /// The numbers are pairs of x and y. The stream starts inside the first shore, at (-290, -450),
    /// and runs through the second, so that Outline can join all three into one water.
    /// </summary>
    private static readonly MapWater Water = new(
        [
            -290, -450, -262, -330, -205, -262, -120, -215, 0, -150, 78, -70, 112, 25, 97, 120, 122, 210, 182, 300, 200, 400, 165, 505,
            85, 600, 42, 700, 28, 780, -30, 880,
        ],
        [
            [
                -512, -432, -462, -478, -380, -502, -280, -496, -190, -508, -112, -482, -76, -436, -112, -392, -178, -378, -222, -352,
                -250, -318, -292, -346, -350, -362, -430, -366, -492, -392,
            ],
            [
                -236, -168, -196, -206, -130, -226, -40, -218, 40, -224, 112, -200, 142, -156, 118, -112, 92, -64, 50, -86, -10, -98,
                -90, -90, -170, -104, -222, -132,
            ],
        ]);

    /// <summary>
    /// Passes through (42, 700) and (97, 120), which are points of the stream as well; the two
    /// bridges stand there.
    /// </summary>
    private static readonly float[] Trail =
    [
        600, 790, 470, 720, 320, 690, 170, 715, 42, 700, -120, 715, -300, 680, -330, 610, -180, 540, -50, 430, -220, 370, -420, 335,
        -450, 220, -320, 130, -130, 160, -10, 110, 97, 120, 210, 170, 330, 160, 490, 60, 470, -130, 290, -150, 200, -210, 290, -360,
        120, -410, 20, -470, -60, -466, -130, -452,
    ];

    /// <summary>Fills a box whose lower corners lie below the screen.</summary>
    public static void Draw(SKCanvas canvas, SKRect box, bool isWinter)
    {
        var brush = new Brush(canvas);
        // The lower edge is at box.Bottom + 88, farther down than the corner radius of 60, so the
        // sides still run straight where the box ends.
        using var sheet = Paths.Rect(box.Left + 8, box.Top + 8, box.Width - 16, box.Height + 80, 60);
        var land = new MapLand(brush, isWinter);
        brush.Inside(sheet, () => brush.At(box.MidX, box.MidY, 0, 1, () => land.InSeason(() => Draw(brush, land))));
        brush.Line(sheet, Cream.Line(), 22);
        brush.Line(sheet, White, 15);
    }

    private static void Draw(Brush brush, MapLand land)
    {
        // Moved up by 150, the sky that starts at -680 in DrawDistance starts at -830 here, above
        // the -810 of a box of Height.
        brush.At(0, -150, 0, 1, () => DrawDistance(brush));
        brush.Scatter(0, 110, 760, 700, 60, (x, y) => brush.Wash(x, y, 170, 60, Ramp.Lawn[brush.OneOf(.1f, 1)], .4f));
        foreach (var (x, y, width) in new[] { (-420f, -170f, 260f), (400, -210, 240), (-330, 400, 280), (380, 400, 260) })
            land.DrawHill(x, y, width);
        // Tufts come after the hills to grow on them, and before the water, which covers those
        // that fall into it.
        brush.Scatter(0, 190, 800, 780, 640, (x, y) => brush.Tuft(x, y, brush.Between(9, 15), Ramp.Lawn[brush.OneOf(.25f, .95f)]));
        land.DrawWater(Water);
        DrawBanks(land);
        land.DrawTrail(Water, Trail, [290, -150, 220, -160, 160, -185, 90, -190]);
        land.DrawBridge(42, 700, turn: 0);
        land.DrawBridge(97, 120, turn: 10);
        foreach (var (_, site) in MapLandmarks.Sites.Where(site => site.Key is not ("Lake" or "Pond")))
            land.DrawClearing(site);
        DrawPlants(brush, land);
    }

    private static void DrawDistance(Brush brush)
    {
        brush.Fill(Paths.Rect(-570, -680, 1140, 260, 0), Hex("8FD3F7"), Hex("F0FAF0"));
        brush.Cloud(330, -560, 260, 1);
        foreach (var (x, height) in new[] { (470f, 110f), (90, 125), (-480, 150), (-200, 170) })
            brush.Mountain(x, -470, 230, height, new("6F8CD2", "97B2E4", "B9CFF2"), Haze, height > 120 ? White : null);
        using var land = Brush.Below(1000, -570, -480, -250, -465, 100, -490, 350, -505, 570, -480);
        brush.Blend(land, isAcross: false, Ramp.Lawn[.9f], Ramp.Lawn[.68f], Ramp.Lawn[.52f]);
        // The feet lie between -462 and -444, so even the shortest fir on the lowest foot reaches
        // -486 and hides the base of the mountains at -470.
        for (var x = -570f; x < 570; x += brush.Between(12, 30))
            brush.Fir(x, -452 + brush.Between(-10, 8), brush.Between(42, 66), Ramp.Fir.Behind(Haze, brush.Between(.2f, .45f)));
    }

    /// <summary>Reeds and stones on the outside of the bends.</summary>
    private static void DrawBanks(MapLand land)
    {
        foreach (var (x, y) in new[] { (-252f, -262f), (62, 40), (150, 330), (238, 372), (222, 480), (32, 610), (-42, 806) })
            land.DrawStones(x, y);
        foreach (var (x, y) in new[] { (-160f, -270f), (142, 0), (66, 196), (248, 420), (112, 508), (96, 780), (18, 640) })
            land.DrawReeds(x, y);
        foreach (var (x, y, size) in new[] { (178f, 300f, 1.35f), (172, 346, .85f), (198, 376, .85f) })
            land.DrawDuck(x, y, size);
    }

    private static void DrawPlants(Brush brush, MapLand land)
    {
        foreach (var (x, y, height) in new[]
            { (-535f, -500f, 130f), (-20, -545, 110), (35, -530, 135), (525, -500, 140), (-500, -215, 150), (-440, -185, 115) })
        {
            brush.Fir(x, y, height, Ramp.Fir);
        }
        (float X, float Y, float Height, Ramp Leaves)[] trees =
        [
            (520, -225, 135, Ramp.Blossom), (-530, 40, 140, Ramp.Summer), (-95, 75, 110, Ramp.Blossom), (-175, 360, 130, Ramp.Maple),
            (520, 345, 140, Ramp.Summer), (480, 440, 120, Ramp.Amber), (-525, 460, 130, Ramp.Blossom),
        ];
        // Nothing sorts the trees by y, so of two that may overlap the nearer must come later in
        // the list, as (480, 440) comes after (520, 345).
        foreach (var (x, y, height, leaves) in trees)
            brush.Tree(x, y, height, land.LeavesOf(leaves), Ramp.Bark);
        foreach (var (x, y) in new[]
            { (-385f, -250f), (375, -205), (-345, 275), (380, 300), (-85, 650), (95, 800), (-130, 800), (-520, 790), (-60, -425) })
        {
            land.DrawBush(x, y, 32);
        }
        foreach (var (x, y) in new[] { (40f, 30f), (215, 290), (135, 585), (-275, -235) })
            brush.Rock(x, y, 17, Ramp.Rock);
    }
}
