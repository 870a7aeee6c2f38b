using static Art.Tone;

namespace Art;

/// <summary>A puff of the dust that rises where something new lands, about 100 wide around (0, 0).</summary>
public static class Dust
{
    public static void Draw(Pen pen)
    {
        using var puff = Paths.Fluffy(Paths.Oval(0, 0, 42, 32), 52, .45f, .5f);
        pen.Line(puff, Hex("C9B8DC").Opacity(.8f), 4);
        pen.Fill(puff, White, Hex("E6DCF2"));
        pen.Inside(puff, () => pen.At(-7, -12, 0, .86f, () => pen.Fill(puff, White.Opacity(.8f))));
    }

    /// <summary>Stands on (0, 0), about 110 wide.</summary>
    public static void Parcel(Pen pen)
    {
        var card = Hex("E9B578");
        pen.Panel(-50, -72, 100, 72, 7, card, 2.5f);
        pen.Panel(-55, -84, 110, 22, 6, card.Light(.3f), 2.5f);
        pen.Panel(-9, -84, 18, 84, 2, Red, 1.5f);
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Blob(0, -86, side * 14, -106, side * 31, -102, side * 24, -87), Red, 2);
        pen.Shape(Paths.Oval(0, -88, 7, 6), Red, 1.5f);
        pen.Panel(18, -34, 24, 18, 3, White, 1.2f);
    }

    /// <summary>About 50 wide around (0, 0).</summary>
    public static void Spark(Pen pen)
    {
        pen.Glow(0, 0, 26, Sun, .8f);
        pen.Shape(Paths.Star(22, .4f, 4), Hex("FFEE9C"), 1.4f);
    }
}
