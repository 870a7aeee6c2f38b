using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>What is seen where something new lands: puffs of dust, sparks, and the parcel in which it comes.</summary>
public static class Dust
{
    private const float ParcelHeight = .95f;

    private static readonly SKColor Card = Hex("EDB878");

    /// <summary>About 100 wide around (0, 0).</summary>
    public static void Puff(Pen pen)
    {
        using var puff = Paths.Fluffy(Paths.Oval(0, 0, 42, 32), 52, .45f, .5f);
        pen.Line(puff, Hex("C9B8DC").Opacity(.8f), 4);
        pen.Fill(puff, White, Hex("E6DCF2"));
        pen.Inside(puff, () => pen.At(-7, -12, 0, .86f, () => pen.Fill(puff, White.Opacity(.8f))));
    }

    /// <summary>An open box that stands with its middle on (0, 0), about 110 wide.</summary>
    public static void Parcel(Pen pen) => DrawSolid(pen, iso =>
    {
        iso.Box(-.66f, -.66f, 1.32f, 1.32f, 0, ParcelHeight, Card);
        iso.Box(-.14f, .6f, .28f, .08f, 0, ParcelHeight, Red, round: .01f);
        iso.Box(.6f, -.14f, .08f, .28f, 0, ParcelHeight, Red, round: .01f);
        using var inside = Paths.Build(path => path.AddPoly(
            [.. Foot.Rect(-.58f, -.58f, 1.16f, 1.16f, .02f).At(ParcelHeight).Select(iso.Point)], close: true));
        iso.Fill(inside, Card.Shade(.95f), Card.Shade(.6f));
    });

    /// <summary>The lid of the parcel, with its bow.</summary>
    public static void Lid(Pen pen) => DrawSolid(pen, iso =>
    {
        iso.Box(-.72f, -.72f, 1.44f, 1.44f, ParcelHeight - .1f, .26f, Card.Light(.25f));
        iso.Box(-.14f, -.73f, .28f, 1.46f, ParcelHeight - .1f, .28f, Red, round: .02f);
        iso.Box(-.73f, -.14f, 1.46f, .28f, ParcelHeight - .1f, .28f, Red, round: .02f);
        iso.At((0, 0, ParcelHeight + .18f), () =>
        {
            foreach (var side in Paths.Sides)
                iso.Shape(Paths.Blob(0, 0, side * 13, -21, side * 30, -18, side * 25, -3), Red, 1.4f);
            iso.Shape(Paths.Oval(0, -2, 7, 6), Red, 1.4f);
        });
    });

    /// <summary>The parcel's shadow on the ground.</summary>
    public static void Shade(Pen pen) => pen.Soft(Paths.Oval(9, 5, 62, 34), Hex("5A2F48").Opacity(.34f), 6);

    /// <summary>About 50 wide around (0, 0).</summary>
    public static void Spark(Pen pen)
    {
        pen.Glow(0, 0, 26, Sun, .8f);
        pen.Shape(Paths.Star(22, .4f, 4), Hex("FFEE9C"), 1.4f);
    }

    private static void DrawSolid(Pen pen, Action<Iso> draw)
    {
        using var iso = new Iso(pen.Canvas);
        Finish.Outlined(pen.Canvas, 1.6f, new(-70, -120, 70, 60), () => draw(iso));
    }
}
