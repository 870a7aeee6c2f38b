using static Art.Tone;

namespace Art;

/// <summary>The ground of the park around the yards.</summary>
public static class Paving
{
    public static readonly Floor Path = new(Hex("F2D5A0"), Tiles.Gravel);
    public static readonly Floor Plaza = new(Hex("CFC4C0"), Tiles.Cobbles(Hex("EDE5DF")));
}
