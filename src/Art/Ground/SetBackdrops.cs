/*
 * Paints the landscape of a named furniture set into a card. Draw finds the set's painter in a
 * table, scales a drawing 480 units high to the box and gives the painter a Brush whose Frame
 * tells how wide the picture is. Painters work from back to front, starting with the sky and
 * ending with what stands at the sides or lies on the ground, and share the horizon and the
 * helpers for sky, ground and sides. Draw then lays a pale light over the middle and outlines the
 * card.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Landscapes behind furniture that is sold as a set. They are paler than the furniture, which hides their middle.</summary>
public static class SetBackdrops
{
    /// <summary>The share of the height that the ground takes.</summary>
    public const float Ground = .67f;

    /// <summary>That of the drawings, whose (0, 0) is the middle of their lower edge.</summary>
    private const float Height = 480;
    /// <summary>
    /// -321.6, as y grows downward and is 0 at the lower edge. Horizon + 40 is thus a little nearer
    /// to the viewer than the horizon.
    /// </summary>
    private const float Horizon = -Height * Ground;

    private static readonly SKColor Sunlight = Hex("FFF6D2");

    private static readonly Dictionary<string, Action<Brush>> Landscapes = new()
    {
        ["Greenery"] = Orchard,
        ["PicnicParty"] = Party,
        ["BarbecueCamping"] = Camp,
        ["LaundryDay"] = Hills,
        ["HammockPicnic"] = Beach,
        ["Cozy"] = Autumn,
        ["SwimmingPool"] = Summer,
        ["Patio"] = Terrace,
    };

    /// <summary>
    /// The names that Draw accepts. It throws on another one, since it reads the table by key.
    /// </summary>
    public static IReadOnlyCollection<string> Sets => Landscapes.Keys;

    public static void Draw(Pen pen, SKRect box, string set)
    {
        var scale = box.Height / Height;
        // In units of the drawing: a box of 300 by 240 has the scale .5 and half = 300.
        var half = box.Width / scale / 2;
        using var frame = Paths.CardFrame(box);
        pen.Inside(frame, () => pen.At(box.MidX, box.Bottom, 0, scale, () =>
        {
            // Four units larger than the card on all sides, so that the ends of bands and garlands
            // fall outside the clip.
            var brush = new Brush(pen.Canvas) { Frame = new(-half - 4, -Height - 4, half + 4, 4) };
            Landscapes[set](brush);
            // Has to come after the landscape, which it pales. Its middle is at -144.7 and it
            // reaches 160.8 up and down, so it stays below the horizon.
            brush.Wash(0, Horizon * .45f, half * .95f, -Horizon * .5f, Sunlight, .55f);
        }));
        // Outside the clip and the scaling, so the line isn't cut and its width counts in units of
        // the box.
        pen.Line(frame, Ink.Opacity(.25f), 2.5f);
    }

    /// <summary>
    /// The haze is the sky's lower colour and is also mixed into trees and bushes, so that they
    /// fade into the distance.
    /// </summary>
    private static void Orchard(Brush brush)
    {
        var haze = Hex("FFF6E6");
        Sky(brush, Hex("A5DCF5"), haze);
        brush.Treeline(Horizon, Ramp.Blossom, haze);
        Lawn(brush, Ramp.Lawn.Behind(Cream, .35f));
        Sides(brush, (x, _) => brush.Bush(x, Horizon + 46, 66, Ramp.Blossom.Behind(haze, .2f), White));
    }

    private static void Party(Brush brush)
    {
        var haze = Hex("FFF3C0");
        Sky(brush, Hex("FFDF8E"), haze);
        brush.Treeline(Horizon, Ramp.Fir, haze);
        Lawn(brush, Ramp.Lawn.Behind(Sun, .15f));
        Sides(brush, (x, _) => brush.Tree(x, Horizon + 40, 330, Ramp.Blossom.Behind(haze, .2f), Ramp.Bark));
        Bunting(brush);
    }

    private static void Camp(Brush brush)
    {
        var haze = Hex("FFE3C2");
        Sky(brush, Hex("F7A9A0"), haze);
        brush.Mountain(-150, Horizon, 220, 110, new("A98BC4", "C9A9D2", "E4C4DC"), haze, White);
        brush.Mountain(170, Horizon, 260, 84, new("A98BC4", "C9A9D2", "E4C4DC"), haze, White);
        Lawn(brush, Ramp.Lawn.Behind(Hex("F3C98B"), .3f));
        Sides(brush, (x, side) =>
        {
            // Subtracting side * 74 moves inward at either edge. The inner fir is farther away:
            // smaller, higher up and paler, and drawn first so that the outer one overlaps it.
            brush.Fir(x - side * 74, Horizon + 24, 130, Ramp.Fir.Behind(haze, .45f));
            brush.Fir(x - side * 24, Horizon + 44, 190, Ramp.Fir.Behind(haze, .25f));
        });
    }

    private static void Hills(Brush brush)
    {
        var haze = Hex("EAF8F6");
        Sky(brush, Hex("86CDF6"), haze);
        brush.Cloud(-190, Horizon - 66, 170, 1);
        brush.Cloud(150, Horizon - 50, 210, 3);
        brush.Treeline(Horizon, Ramp.Spring, haze);
        Lawn(brush, Ramp.Lawn.Behind(Cream, .15f));
        Sides(brush, (x, _) => brush.Bush(x, Horizon + 36, 54, Ramp.Summer.Behind(haze, .3f), White));
    }

    private static void Beach(Brush brush)
    {
        var (left, right) = (brush.Frame.Left, brush.Frame.Right);
        Sky(brush, Hex("7CCDF8"), Hex("E6F7EE"));
        brush.Cloud(-160, Horizon - 70, 170, 1);
        // The sea ends at Horizon + 70, well below the sand's edge, which lies between Horizon +
        // 12 and Horizon + 34. No gap can show between them.
        brush.Band(Horizon - 34, Horizon + 70, Hex("4DB9EA"), Hex("9CEBE6"));
        brush.Wavelets(new(left, Horizon - 28, right, Horizon + 20), 30, White.Opacity(.7f));
        using var sand = Brush.Below(10, left, Horizon + 34, -60, Horizon + 18, 100, Horizon + 26, right, Horizon + 12);
        // Drawn before the sand is filled, which hides the inner half of the line: 9 units of foam
        // remain.
        brush.Line(sand, White, 18);
        brush.Blend(sand, isAcross: false, Hex("FFF0CC"), Hex("FBE5B6"), Hex("F3D49C"));
        brush.Scatter(0, Horizon / 2, brush.Frame.Width / 2, -Horizon / 2, 70, (x, y) => brush.Oval(x, y, 4, 2.5f, Hex("E9C78E")));
    }

    private static void Autumn(Brush brush)
    {
        var haze = Hex("FFF0D0");
        Sky(brush, Hex("FFC98F"), haze);
        brush.Treeline(Horizon, Ramp.Maple, haze);
        Lawn(brush, Ramp.Lawn.Behind(Hex("F6CF74"), .3f));
        Sides(brush, (x, _) => brush.Tree(x, Horizon + 40, 310, Ramp.Amber.Behind(haze, .2f), Ramp.Bark));
        brush.Scatter(0, Horizon / 2, brush.Frame.Width / 2, -Horizon / 2, 40, (x, y) =>
            brush.Dab(x, y, brush.Between(0, 360), 13, brush.OneOf(Orange, Coral, Sun).Opacity(.8f)));
    }

    private static void Summer(Brush brush)
    {
        var haze = Hex("E6FAF4");
        Sky(brush, Hex("6FC6F6"), haze);
        brush.Cloud(-170, Horizon - 64, 190, 3);
        brush.Cloud(190, Horizon - 84, 150, 1);
        brush.Treeline(Horizon, Ramp.Summer, haze);
        Pave(brush, Ramp.Sandstone.Behind(White, .55f));
        Sides(brush, (x, _) => brush.Bush(x, Horizon + 36, 60, Ramp.Spring.Behind(haze, .25f), Coral, Sun));
    }

    private static void Terrace(Brush brush)
    {
        var haze = Hex("FFE9DE");
        Sky(brush, Hex("BFA9EC"), haze);
        brush.Treeline(Horizon, Ramp.Violet, haze);
        Pave(brush, Ramp.Sandstone.Behind(Hex("FFE3DC"), .5f));
        Sides(brush, (x, _) => brush.Tree(x, Horizon + 40, 310, Ramp.Violet.Behind(haze, .2f), Ramp.Bark));
        const float top = -Height;
        var edge = brush.Frame.Right;
        // From -460 down to -410, all above the horizon. The ends lie on the frame's edges, just
        // out of view.
        brush.FairyLights(30, -edge, top + 20, -edge / 2, top + 70, 0, top + 30, edge / 2, top + 70, edge, top + 20);
    }

    private static void Pave(Brush brush, Ramp stone) => brush.Paving(Horizon + 4, 60, stone, stone.Behind(Cream, .35f));

    /// <summary>
    /// Goes on for 30 units below the horizon, because the lawn's uneven edge dips to Horizon + 6
    /// and would otherwise leave a gap.
    /// </summary>
    private static void Sky(Brush brush, SKColor top, SKColor haze) => brush.Band(-Height - 4, Horizon + 30, top, haze);

    private static void Lawn(Brush brush, Ramp ramp)
    {
        var (left, right) = (brush.Frame.Left, brush.Frame.Right);
        brush.Meadow(Brush.Below(10, left, Horizon + 6, -100, Horizon - 2, 110, Horizon + 4, right, Horizon - 4), ramp);
    }

    /// <summary>Draws at both edges of the picture.</summary>
    private static void Sides(Brush brush, Action<float, int> draw)
    {
        // Frame.Right is 4 beyond the card, so x lies 12 inside its edge. With half = 300 that is
        // -288 and 288.
        foreach (var side in Paths.Sides)
            draw(side * (brush.Frame.Right - 16), side);
    }

    private static void Bunting(Brush brush)
    {
        var edge = brush.Frame.Right;
        // Two strings, mirrored. Their inner ends at -490 are above the frame's top, -484, so they
        // seem to hang from outside the picture.
        brush.Bunting(30, -edge, -Height + 40, -edge * .5f, -Height + 66, -30, -Height - 10);
        brush.Bunting(30, 30, -Height - 10, edge * .5f, -Height + 66, edge, -Height + 40);
    }
}
