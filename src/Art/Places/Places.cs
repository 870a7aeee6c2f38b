/*
 * Gathers the places in static fields, so that callers have one class to ask. All but the meadow
 * are taken from the class that paints them; the meadow is built here from two painters that share
 * a name and are told apart by their parameters: the one without a side fills the backdrop, the
 * other the sides.
 */
using static Art.Tone;

namespace Art;

/// <summary>The places that wild animals visit.</summary>
public static class Places
{
    /// <summary>Open grass for the areas of nomads.</summary>
    public static readonly Place Meadow = new("Meadow", PaintMeadow, Cutouts.Fern(Ramp.Spring))
    {
        Spots = new Dictionary<string, Spot>(),
        Notice = default,
        WideNotice = default,
        Boxes = [],
        SunnyGround = Place.Bounds,
        Side = PaintMeadow,
        Details = [],
        Foreground = [],
    };

    public static readonly Place WindBlowBench = BenchHill.Place;
    public static readonly Place DogStatue = AutumnSquare.Place;
    public static readonly Place Fountain = FountainCourt.Place;
    public static readonly Place Gazebo = WisteriaGarden.Place;
    public static readonly Place Pond = WillowPond.Place;
    public static readonly Place Busking = DuskStage.Place;
    public static readonly Place Lake = LakeShore.Place;

    public static readonly Cutout CloudShadow = new("Cloud shadow", new(-300, -110, 300, 110), brush =>
        brush.At(0, 0, 0, .7f, .6f, () => Clouds.DrawShadow(brush, 0)));

    private static void PaintMeadow(Brush brush)
    {
        brush.Meadow(Brush.Below(710, -430, -710, 430, -710), Ramp.Lawn);
        brush.Flowers(0, 0, 420, 700, 160, 8, White, Sun, Pink);
    }

    /// <summary>
    /// The land runs from -1640 to 1640 whichever side is asked for, past the reach of 1600; only
    /// the flowers follow the side.
    /// </summary>
    private static void PaintMeadow(Brush brush, int side)
    {
        brush.Meadow(Brush.Below(710, -1640, -710, 1640, -710), Ramp.Lawn);
        brush.Flowers(side * 1000, 0, 620, 700, 230, 8, White, Sun, Pink);
    }
}
