using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>
/// The soft ice of one flavour, in parts that stack into one spiral. Parts have no outline of their own: their rims are drawn
/// first, behind all of them, so that only the whole is outlined.
/// </summary>
public sealed record Swirl(string Name, SKColor Color, SKColor Deep, SKColor Specks, Action<Pen> Garnish)
{
    public const float CoilWidth = 380;
    public const float CoilHeight = 150;

    /// <summary>A drip hangs from (0, 0) and is so long.</summary>
    public const float DripLength = 80;

    private const int Ridges = 5;

    public static readonly Swirl Vanilla = new("Vanilla", Hex("FFF3D2"), Hex("E9B877"), default, Garnishes.VanillaFlower);
    public static readonly Swirl Strawberry = new("Strawberry", Hex("FFBCCB"), Hex("E8688C"), Hex("F0688A"), Garnishes.Strawberry) { Ripple = Hex("D32F4F") };
    public static readonly Swirl Chocolate = new("Chocolate", Hex("C48E6C"), Hex("7C4636"), default, Garnishes.ChocolateBar);
    public static readonly Swirl Mint = new("Mint", Hex("B5F0DC"), Hex("4DB5A6"), Hex("6B4438"), Garnishes.MintLeaves) { Chips = Hex("5A3529") };
    public static readonly Swirl Banana = new("Banana", Hex("FFE680"), Hex("EBA539"), default, Garnishes.Banana);
    public static readonly Swirl GreenTea = new("GreenTea", Hex("BFD985"), Hex("69994A"), Hex("7FA650"), Garnishes.TeaCup);

    /// <summary>Sauce that winds through the cream.</summary>
    public SKColor Ripple { get; init; }

    /// <summary>Pieces in the cream. With the ripple, they tell flavours apart whose colours look alike to some players.</summary>
    public SKColor Chips { get; init; }

    public SKColor Rim => Deep.Mix(Ink, .45f);

    /// <summary>Dark creams get milky crests, which make them look marbled.</summary>
    public SKColor Shine => Color.Green < 150 ? Color.Mix(Hex("FFEBD0"), .74f) : Color.Mix(SKColors.White, .72f);

    /// <summary>One turn around (0, 0), with the shadow that it throws on the turn below.</summary>
    public void Coil(Pen pen)
    {
        using var outline = CoilOutline();
        pen.Soft(Paths.Oval(4, 38, 160, 52), Deep.Opacity(.75f), 7);
        pen.Fill(outline, Color);
        pen.Inside(outline, () =>
        {
            for (var i = -1; i < Ridges - 1; i++)
                Ridge(pen, i * 360f / Ridges - 100);
            Speckle(pen, 170, -10, 66, 16);
            Model(pen, outline);
            if (Ripple.Alpha > 0)
                pen.Stroke(Ripple.Opacity(.85f), 13, -186, -8, -120, 26, -30, 34, 60, 28, 130, 4, 176, -30);
            Stud(pen, -128, 22, -66, 44, 6, 16, 78, 40, 140, 8, -10, -34);
        });
    }

    /// <summary>The first turn in a cone: a coil seen from above.</summary>
    public void Bed(Pen pen)
    {
        Coil(pen);
        using var outline = CoilOutline();
        pen.Inside(outline, () =>
        {
            var points = new List<float>();
            for (var turn = .1f; turn < 2.2f; turn += .08f)
            {
                var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
                points.AddRange([8 + 58 * turn * cos, -20 + 19 * turn * sin]);
            }
            Fold(pen, 17, [.. points]);
        });
    }

    /// <summary>A short piece of the stream from the nozzle. The ridges of pieces that overlap run on.</summary>
    public void StreamSlice(Pen pen)
    {
        using var slice = SliceOutline();
        pen.Fill(slice, Color.Mix(Shine, .5f), Color.Mix(Deep, .4f), 0);
        pen.Inside(slice, () =>
        {
            for (var x = -19; x <= 19; x += 13)
            {
                using var groove = Paths.Curve(false, x, -80, x, 80);
                pen.Soft(groove, Deep.Opacity(.42f), 1.6f, 4);
                pen.At(-6, 0, 0, 1, () => pen.Soft(groove, Shine.Opacity(.75f), 1.6f, 4));
            }
        });
    }

    public void StreamRim(Pen pen, float width)
    {
        using var slice = SliceOutline();
        pen.Line(slice, Rim, width * 2);
    }

    public void CoilRim(Pen pen, float width)
    {
        using var outline = CoilOutline();
        pen.Fill(outline, Rim);
        pen.Line(outline, Rim, width * 2);
    }

    /// <summary>The curl on top. It stands on (0, 0), which lies a little inside the last turn.</summary>
    public void Tip(Pen pen)
    {
        using var outline = TipOutline();
        pen.Soft(Paths.Oval(2, 26, 66, 26), Deep.Opacity(.55f), 6);
        pen.Fill(outline, Color);
        pen.Inside(outline, () =>
        {
            Fold(pen, 16, -74, 20, -30, -4, 2, -44, 8, -92, 24, -122);
            Fold(pen, 18, -36, 46, 14, 18, 32, -30, 20, -84, 26, -120);
            Fold(pen, 14, 24, 46, 60, 14, 56, -22, 32, -64);
            Speckle(pen, 50, -50, 30, 5);
            Model(pen, outline);
            if (Ripple.Alpha > 0)
                pen.Stroke(Ripple.Opacity(.85f), 11, -70, 10, -20, 22, 34, 2, 50, -40);
            Stud(pen, -38, 14, 20, -18, 44, 18);
        });
    }

    public void TipRim(Pen pen, float width)
    {
        using var outline = TipOutline();
        pen.Fill(outline, Rim);
        pen.Line(outline, Rim, width * 2);
    }

    public void Drip(Pen pen)
    {
        using var drip = Paths.Mirror(0, -12, 30, -8, 17, 16, 12, 42, 16, 64, 10, 77, 0, DripLength);
        pen.Line(drip, Rim.Opacity(.8f), 5);
        pen.Fill(drip, Color.Mix(Deep, .4f), Color);
        pen.Stroke(Shine, 6, -6, 54, -7, 64);
    }

    /// <summary>An icon, 100 wide: a small swirl with its garnish.</summary>
    public void Sign(Pen pen)
    {
        using var dish = Paths.Poly(8, -43, 18, 23, 18, 14, 48, -34, 48);
        pen.Shape(dish, Hex("F0B765"), 2.5f);
        for (var i = -1; i <= 1; i++)
            pen.Stroke(Hex("C98745"), 2.2f, -10 + i * 15, 28, -10 + i * 12, 43);
        pen.At(-10, 21, 0, .19f, () => Serving.Cream(pen, this, floors: 3, rim: 12));
        pen.At(27, 24, 10, .48f, () => Garnish(pen));
    }

    private static SKPath CoilOutline() => Paths.Blob(
        -190, 16, -168, -20, -100, -58, 0, -75, 100, -62, 166, -30, 190, 6, 170, 40, 100, 67, 0, 75, -104, 70, -172, 48);

    private static SKPath SliceOutline() => Paths.Rect(-30, -56, 60, 112, 26);

    private static SKPath TipOutline() => Paths.Blob(
        -84, 12, -70, -22, -34, -50, -12, -84, -4, -116, 18, -136, 44, -130, 50, -114, 36, -112, 34, -92, 52, -56, 76, -26,
        84, 4, 60, 34, 0, 48, -60, 40);

    /// <summary>A groove that the star of the nozzle leaves. It winds around the front half of the turn.</summary>
    private void Ridge(Pen pen, float degrees)
    {
        const int steps = 14;
        var points = new List<float>();
        for (var i = 0; i <= steps; i++)
        {
            var along = (float)i / steps;
            var around = degrees + 120 * along;
            if (around is < -105 or > 100)
                continue;
            var (rise, reach) = MathF.SinCos(float.DegreesToRadians(around));
            var (front, side) = MathF.SinCos(MathF.PI * (1 - along));
            var radius = 136 + 56 * reach;
            points.AddRange([radius * side, radius * front * .17f - 52 * rise]);
        }
        if (points.Count >= 6)
            Fold(pen, 23, [.. points]);
    }

    /// <summary>A crease with shade above it and a lit crest below.</summary>
    private void Fold(Pen pen, float width, params float[] xy)
    {
        using var crease = Paths.Curve(false, xy);
        pen.At(-2, -width * .3f, 0, 1, () => pen.Soft(crease, Deep.Opacity(.3f), 4.5f, width * .8f));
        pen.At(3, width * .62f, 0, 1, () => pen.Soft(crease, Shine.Opacity(.85f), 3, width * .62f));
        pen.Soft(crease, Deep.Opacity(.42f), 1.3f, 3);
    }

    /// <summary>Light from the upper left, shade below and to the right.</summary>
    private void Model(Pen pen, SKPath outline)
    {
        pen.At(-12, -9, 0, 1, () => pen.Soft(outline, Deep.Opacity(.34f), 9, 22));
        pen.At(16, 12, 0, 1, () =>
        {
            using var lit = Paths.Rect(outline.Bounds.Left - 30, -200, outline.Bounds.Width * .5f, 210, 0);
            pen.Inside(lit, () => pen.Soft(outline, Shine.Opacity(.35f), 10, 24));
        });
    }

    private void Stud(Pen pen, params float[] places)
    {
        if (Chips.Alpha == 0)
            return;
        for (var i = 0; i < places.Length; i += 2)
            pen.At(places[i], places[i + 1], i * 47, 1.3f, () => pen.Fill(Paths.Poly(3, -15, -8, 12, -11, 16, 6, -8, 11), Chips));
    }

    private void Speckle(Pen pen, float halfWidth, float top, float bottom, int count)
    {
        var random = new Random(count);
        for (var i = 0; i < count && Specks.Alpha > 0; i++)
        {
            var (x, y) = ((random.NextSingle() * 2 - 1) * halfWidth, float.Lerp(top, bottom, random.NextSingle()));
            pen.At(x, y, random.Next(180), .7f + random.NextSingle() * .7f, () => pen.Oval(0, 0, 4, 2.6f, Specks.Opacity(.7f)));
        }
    }
}
