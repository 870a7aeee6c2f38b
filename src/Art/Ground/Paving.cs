using static Art.Tone;

namespace Art;

/// <summary>The ground of the park around the yards.</summary>
public static class Paving
{
    public static readonly Floor Path = new(Hex("F2D5A0"), Tiles.Gravel);
}
