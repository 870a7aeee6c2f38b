using static Art.Tone;

namespace Art;

/// <summary>A puff of the dust that rises where something new lands, about 100 wide around (0, 0).</summary>
public static class Dust
{
    public static void Draw(Pen pen)
    {
        using var puff = Paths.Fluffy(Paths.Oval(0, 0, 42, 38), 40, .5f);
        pen.Line(puff, Hex("C9AE93").Opacity(.7f), 5);
        pen.Fill(puff, Hex("FFF3DF"), Hex("E4CBAC"));
        pen.Inside(puff, () => pen.At(-7, -12, 0, .86f, () => pen.Fill(puff, Hex("FFFBF2").Opacity(.8f))));
    }
}
