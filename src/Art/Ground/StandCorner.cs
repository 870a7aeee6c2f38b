/*
 * Draws a park scene into a card, in one of four fixed lights that differ in sky, plants, animal
 * and decoration. Draw scales a drawing 480 units high to the box and paints from back to front.
 * Things at the sides are placed from half the width and so move with the card, while the paving
 * in the middle stays put for the stand.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The corner of the park behind an ice-cream stand in the shop, in another light for each of the stand's colours.</summary>
public sealed record StandCorner(SKColor[] Sky, Ramp Trees, Ramp Lawn, SKColor[] Flowers, Cutout Customer, Action<Brush> Decorate)
{
    /// <summary>That of the drawing, whose (0, 0) is the middle of its lower edge.</summary>
    private const float Height = 480;
    /// <summary>
    /// Sky and ground share the picture almost equally: 244 units above, 236 below.
    /// </summary>
    private const float Horizon = -236;

    /// <summary>Half the width from which on an animal is not hidden between the stand and the bush.</summary>
    private const float RoomForCustomer = 250;

    /// <summary>
    /// The sky's colours run from the top down. Draw takes the last one as haze and the last flower
    /// colour for the bench, so neither list may be empty.
    /// </summary>
    public static readonly StandCorner Morning = new(
        [Hex("8FD3F5"), Hex("D5F0F3"), Hex("FFF8DC")],
        Ramp.Blossom,
        Ramp.Lawn.Behind(Cream, .2f),
        [White, Sun, Pink],
        SmallAnimals.Bunny,
        brush =>
        {
            brush.Cloud(-150, Horizon - 110, 190, 1);
            brush.Cloud(200, Horizon - 150, 150, 3);
        });

    /// <summary>
    /// The garland needs the frame's width, which is known only while drawing; hence a function and
    /// not fixed points.
    /// </summary>
    public static readonly StandCorner Noon = new(
        [Hex("FFD27A"), Hex("FFE9AE"), Hex("FFF8E0")],
        Ramp.Spring,
        Ramp.Lawn.Behind(Sun, .12f),
        [White, Coral, Sun],
        SmallAnimals.Snail,
        brush => brush.Bunting(28, Garland(brush.Frame.Right)));

    public static readonly StandCorner Afternoon = new(
        [Hex("8EDCD2"), Hex("CFF1E2"), Hex("FFF9E2")],
        Ramp.Summer,
        Ramp.Spring.Behind(Cream, .35f),
        [White, Pink, Rose],
        SmallAnimals.Mouse,
        brush => brush.Cloud(-190, Horizon - 120, 200, 3));

    public static readonly StandCorner Evening = new(
        [Hex("F3A3BE"), Hex("FFCDB8"), Hex("FFF0D2")],
        Ramp.Amber,
        Ramp.Lawn.Behind(Hex("F8C489"), .35f),
        [White, Lilac, Sun],
        SmallAnimals.Hedgehog,
        brush => brush.FairyLights(30, Garland(brush.Frame.Right)));

    public void Draw(Pen pen, SKRect box)
    {
        var scale = box.Height / Height;
        var half = box.Width / scale / 2;
        using var frame = Paths.CardFrame(box);
        pen.Inside(frame, () => pen.At(box.MidX, box.Bottom, 0, scale, () =>
        {
            var brush = new Brush(pen.Canvas) { Frame = new(-half - 4, -Height - 4, half + 4, 4) };
            var haze = Sky[^1];
            var leaves = Ramp.Spring.Behind(haze, .1f);
            brush.Band(-Height - 4, Horizon + 30, Sky);
            // Straight after the sky, so that clouds and garlands stay behind the trees.
            Decorate(brush);
            brush.Treeline(Horizon, Trees, haze);
            brush.Meadow(Brush.Below(10, -half - 8, Horizon + 8, 0, Horizon - 2, half + 8, Horizon + 6), Lawn);
            DrawSquare(brush);
            brush.Tree(half - 22, Horizon + 54, 330, Trees.Behind(haze, .15f), Ramp.Bark);
            // At a fixed place, unlike its neighbours: a card with half = 200 ends long before 366
            // and doesn't show it.
            brush.At(366, Horizon + 92, 0, .62f, () => brush.Bench(Ramp.Timber, Ramp.Of(Pine), Flowers[^1]));
            brush.Bush(half + 6, Horizon + 96, 54, leaves, Flowers);
            brush.Lamp(-half + 46, Horizon + 62, 190, Pine);
            if (half > RoomForCustomer)
                brush.Put(Customer, -182, -52, 1.2f);
            // After the animal, which it may overlap. The bush moves with the edge and the animal
            // doesn't: 18 units separate them at half = 200, but 118 at 300.
            brush.Bush(-half, -30, 58, leaves, Flowers);
            foreach (var side in Paths.Sides)
                brush.Flowers(side * (half - 50), -12, 50, 12, 9, 7, Flowers);
            // Last of all, so that the haze pales what is directly behind the stand.
            brush.Wash(0, Horizon - 20, 230, 210, haze, .6f);
        }));
        pen.Line(frame, Ink.Opacity(.25f), 2.5f);
    }

    /// <summary>The curve of a garland over the whole width.</summary>
    private static float[] Garland(float edge) =>
        [-edge, -Height + 20, -edge / 2, -Height + 64, 0, -Height + 16, edge / 2, -Height + 64, edge, -Height + 20];

    /// <summary>The paving on which the stand is put up.</summary>
    private static void DrawSquare(Brush brush)
    {
        // The square is the same in all four lights, since it uses none of the record's own
        // colours. The dark oval lies 4 units lower than the stones and shows as their shaded rim.
        var stone = Ramp.Sandstone.Behind(White, .25f);
        brush.Oval(0, -104, 268, 102, Ramp.Lawn[.1f].Opacity(.4f));
        brush.At(0, -108, 0, 1, () => brush.Rings(0, 0, 20, 260, 40, 64, stone, stone.Behind(Cream, .35f)));
    }
}
