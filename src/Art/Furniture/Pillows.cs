/*
 * Draws soft things to lie on. Pillow builds the plain ones from an outline, two colours and a
 * print: Soft stacks the cushion, and the print is then laid flat on its top at .42, with (0, 0)
 * in the middle. The shell, the toast, the ball and the towels have their own drawing. Curled
 * gives the seat that several of them share, and its height has to fit the top that the item
 * paints.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Pillows and cushions.</summary>
public static class Pillows
{
    private const int Ribs = 7;

    /// <summary>
    /// Pillow is handed these two while the items below are being initialised, and static fields
    /// are set from top to bottom, so they must stay above them.
    /// </summary>
    private static readonly Foot Square = Foot.Rect(.1f, .1f, 1.8f, 1.8f, .5f);
    private static readonly Foot Round = Foot.Circle(1, 1, .95f);

    /// <summary>A small wave on it.</summary>
    public static readonly Item Blue = Pillow(Square, Hex("63B4EE"), White, iso =>
    {
        foreach (var y in new[] { -34, 0, 34 })
            iso.Stroke(White, 9, -62, y, -38, y - 14, -14, y + 4, 12, y - 14, 38, y + 4, 62, y - 12);
    });

    /// <summary>Lace around it and a heart on it.</summary>
    public static readonly Item Ivory = Pillow(
        Foot.Rect(.25f, .25f, 1.5f, 1.5f, .4f), Hex("FFEBC8"), Rose,
        iso => iso.At(0, 0, 0, 1.05f, () => Motifs.Heart(iso, Rose)),
        lace: Paths.Fluffy(Paths.Rect(12, 12, 176, 176, 50), 22, .35f));

    public static readonly Item Indigo = Pillow(Square, Hex("6A78D1"), Sun, iso =>
    {
        iso.At(-8, 0, 0, .95f, () => Motifs.Moon(iso, Hex("FFE08A")));
        foreach (var (x, y, size) in new[] { (44f, -34f, .34f), (54, 22, .24f), (-56, -34, .22f) })
            iso.At(x, y, 0, size, () => Motifs.Star(iso, White));
    });

    /// <summary>Round and buttoned, like a pumpkin.</summary>
    public static readonly Item Purple = Pillow(Round, Hex("B48BE8"), Hex("E9D8FF"), iso =>
    {
        // The seams start at 12, under the button of radius 17, which is drawn last to hide their
        // ends.
        for (var i = 0; i < 8; i++)
            iso.At(0, 0, i * 45 + 22, 1, () => iso.Stroke(Hex("8A5FC4").Opacity(.75f), 6, 0, -12, 0, -74));
        iso.Oval(0, 0, 17, 17, Sun);
    });

    /// <summary>A slice of lemon.</summary>
    public static readonly Item Yellow = Pillow(Round, Hex("FFE357"), White, iso =>
    {
        iso.Oval(0, 0, 78, 78, White);
        // A wedge spans about 43 of its 45 degrees, so a thin white line is left between
        // neighbours.
        for (var i = 0; i < 8; i++)
            iso.At(0, 0, i * 45, 1, () => iso.Fill(Paths.Poly(9, 0, -8, 26, -66, -26, -66), Hex("FFDD55")));
    });

    /// <summary>A scallop with its pearl.</summary>
    public static readonly Item Shell = new(2, 2, iso =>
    {
        var shell = Hex("FFB9B4");
        iso.Plate(0, 0, 0, .13f, Fan(186), shell.Shade(.08f));
        iso.Plate(0, 0, .13f, .15f, Fan(174), shell);
        // (30, 30) is also the middle that Fan uses, so the ribs run out from the hinge of the
        // shell.
        iso.OnTop(0, 0, .28f, 2, () => iso.At(30, 30, 0, 1, () =>
        {
            for (var i = 1; i < Ribs; i++)
            {
                iso.At(0, 0, Angle(i), 1, () =>
                    iso.Stroke(White.Opacity(.9f), 6, 24, 0, 122 + 34 * MathF.Sin(i * MathF.PI / Ribs), 0));
            }
        }));
        iso.Ball(.36f, .36f, .43f, .18f, Hex("FFF4F6"));
    })
    { Seats = Curled(.3f) };

    public static readonly Item Toast = new(3, 3, iso =>
    {
        using var slice = Paths.Blob(
            36, 108, 14, 62, 50, 20, 150, 26, 250, 20, 286, 62, 264, 108, 268, 250, 244, 278, 56, 278, 32, 250);
        iso.Plate(0, 0, 0, .38f, slice, Hex("DE9A55"));
        using var crumb = Paths.Scale(slice, .86f);
        iso.Plate(0, 0, .36f, .04f, crumb, Hex("FFE9BC"));
        iso.Lying(1.6f, 1.6f, .41f, () => iso.Fill(
            Paths.Blob(-92, -8, -44, -62, 40, -56, 96, -10, 70, 44, 44, 50, 32, 78, 16, 50, -50, 56), Hex("FFD85E")));
        iso.Prism(Foot.Rect(1.15f, 1.15f, .85f, .85f, .12f), .41f, .2f, Hex("FFE678"), taper: .94f, soft: .15f);
    })
    { Seats = [new((1.85f, 1.85f, .5f), Pose.Curl)] };

    /// <summary>An oversized tennis ball.</summary>
    public static readonly Item TennisBall = new(2, 2, iso =>
    {
        iso.Cast(Foot.Circle(1, 1, .55f).At(0));
        iso.Cast(Foot.Circle(1, 1, .76f).At(.86f));
        iso.At((1, 1, .86f), () =>
        {
            using var ball = Paths.Oval(0, 0, 53, 46);
            iso.Fill(ball, new(-18, -20), 78, Hex("F4FA9A"), Hex("DDEE52"), Hex("BFDB3F"), Hex("8DBB3A"));
            iso.Inside(ball, () =>
            {
                iso.Stroke(White, 6, -60, 10, -34, 14, -18, -4, -24, -26, -44, -44);
                iso.Stroke(White, 6, 60, -18, 34, -14, 16, 6, 20, 30, 36, 50);
            });
        });
    })
    { Seats = [new((1.1f, 1.1f, 1.62f))] };

    public static readonly Item Towels = new(2, 2, iso =>
    {
        foreach (var (i, color) in new[] { Mint, White, Rose, Sun }.Index())
        {
            // A step of .25 for a thickness of .24 puts the top at .99, so the print and the seat
            // use a height of 1.
            var z = i * .25f;
            iso.Prism(Foot.Rect(.15f + i % 2 * .07f, .15f, 1.7f, 1.7f - i % 2 * .08f, .2f), z, .24f, color, soft: .2f);
            iso.OnLeft(.3f, 1.85f, z + .24f, 1.4f, () => iso.Stroke(color.Shade(.45f).Opacity(.6f), 3, 4, 12, 134, 12));
        }
        iso.Lying(1, 1, 1, () => iso.At(0, 0, 0, .9f, () => Motifs.Paw(iso, White)));
    })
    { Seats = Curled(1) };

    /// <summary>A cushion .42 high, with a seam around it.</summary>
    internal static void Soft(Iso iso, Foot foot, float z, SKColor color, SKColor piping)
    {
        iso.Prism(foot, z, .17f, color.Shade(.08f), taper: 1.03f);
        // The lower part widens to 1.03 at its top, and the piping has the same scale to meet it
        // without a step. The three heights add up to .17 + .05 + .2 = .42.
        iso.Prism(foot.Scale(1.03f), z + .17f, .05f, piping);
        iso.Prism(foot, z + .22f, .2f, color, taper: .88f, soft: .35f);
    }

    /// <summary>A shell that opens from its back corner; each rib ends in a bump.</summary>
    private static SKPath Fan(float radius)
    {
        const int points = 6;
        var edge = Enumerable.Range(0, Ribs * points + 1).Select(i =>
        {
            // This is 0 at a whole rib and 1 halfway to the next; the root makes the bumps round
            // and the notches between them sharp. With fan, which peaks in the middle, the edge
            // goes from .72 of the radius at the sides to 1.05 at i = 21.
            var bump = MathF.Sqrt(MathF.Abs(MathF.Sin(i * MathF.PI / points)));
            var fan = MathF.Sin(i * MathF.PI / points / Ribs);
            // Without the cast, the six points of a rib would share one angle.
            return (Angle((float)i / points), radius * (.72f + .08f * bump + .25f * fan));
        });
        // The extra point lies 11 units behind the middle, opposite to 45 degrees, and forms the
        // hinge.
        return Paths.Around(30, 30, edge.Prepend((225, 11)));
    }

    /// <summary>
    /// In degrees, from -9 to 99, so that the middle at rib 3.5 points along the diagonal at 45.
    /// </summary>
    private static float Angle(float rib) => -9 + 108 * rib / Ribs;

    private static Item Pillow(Foot foot, SKColor color, SKColor piping, Action<Iso> print, SKPath? lace = null) =>
        new(2, 2, iso =>
        {
            // The lace comes first, since only its rim is to show around the cushion.
            if (lace != null)
                iso.Plate(0, 0, .08f, .05f, lace, White);
            Soft(iso, foot, 0, color, piping);
            iso.Lying(1, 1, .42f, () => print(iso));
        })
        { Seats = Curled(.4f) };

    private static IReadOnlyList<Seat> Curled(float height) => [Seat.Soft((1.3f, 1.3f, height), Pose.Curl)];
}
