/*
 * Defines three breeds as changed copies of what Breed.Cat and Breed.Dog return, and a costume
 * array for each. A uniform mixes costumes looked up through Costumes.Get with ones built here,
 * whose Body, Sleeve and Chest callbacks paint only once they are handed a Pen. The arrays are
 * created once and shared, so replacing an element changes that uniform for every reader.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The player's own cat and the two part-timers, who work at the stand, and their uniforms.</summary>
public static class Helpers
{
    /// <summary>The player: the kitchen shows the same paws in the same sleeves.</summary>
    public static readonly Breed Keeper = Breed.Cat("Keeper", Hex("F6B866")) with
    {
        Soft = Hex("FFF6E6"), Mark = Hex("D98F45"), Socks = Hex("FFF6E6"), Nose = Rose, Iris = Hex("8A6248"), Rings = true,
        Crown = HeadMarks.Tabby, Face = HeadMarks.Chin,
    };

    /// <summary>A red panda.</summary>
    public static readonly Breed Penny = Breed.Cat("Penny", Hex("E8794A")) with
    {
        Soft = White, Mark = Hex("A84A2E"), Inner = Hex("8A5040"), Socks = Hex("6B4038"), EarFur = White, Ear = Ear.CatSmall,
        Skull = Skulls.Moon, Eyes = (22, 6, 1.1f), Hair = Hair.Cheeks, Tail = Tail.Bushy, Rings = true, Face = HeadMarks.Cheeks,
        Plump = 1.08f,
    };

    /// <summary>A panda.</summary>
    public static readonly Breed Leonard = Breed.Dog("Leonard", White) with
    {
        Soft = White, Mark = Hex("574D5E"), Inner = Hex("7C6C80"), Socks = Hex("574D5E"), EarFur = Hex("574D5E"), Ear = Ear.Round,
        Skull = Skulls.Moon, Jaw = (15, 35), Eyes = (22, 4, .8f), Tail = Tail.Nub, Face = HeadMarks.EyePatches, Plump = 1.15f,
    };

    public static readonly Costume[] KeeperUniform =
    [
        new("StripedShirt")
        {
            Body = pen => DrawStripes(pen, Paths.Rect(-60, -60, 120, 120, 0)),
            Sleeve = pen =>
            {
                DrawStripes(pen, Paths.Rect(-16, -16, 32, 36, 0));
                // The cuff comes after the stripes because it covers the end of the lowest one,
                // which runs from 12 to 16.5.
                pen.Fill(Paths.Rect(-16, 16, 32, 5, 0), Cream);
            },
        },
        Costumes.Get("IceCreamShopHat"),
    ];

    public static readonly Costume[] PennyUniform = [Costumes.Get("Apron"), Costumes.Get("IceCreamShopHat")];

    public static readonly Costume[] LeonardUniform =
    [
        new("EveningDress")
        {
            Body = pen =>
            {
                pen.Fill(Paths.Rect(-60, -60, 120, 82, 0), Hex("5B5A92"));
                pen.Fill(Paths.Poly(2, -20, -28, 10, -28, -5, 12), White);
                // Both dots sit on the axis of the white triangle, x = -5. The first lies on the
                // white; the second, at 15, is below the tip at 12 and so lands on the dress
                // colour.
                BodyMarks.Dots(pen, Sun, (-5, 1, 1.6f), (-5, 15, 1.8f));
            },
            Sleeve = pen =>
            {
                pen.Fill(Paths.Rect(-16, -16, 32, 36, 0), Hex("5B5A92"));
                pen.Fill(Paths.Rect(-16, 17, 32, 4, 0), White);
            },
            Chest = pen =>
            {
                foreach (var s in Paths.Sides)
                    pen.Shape(Paths.Poly(3, 0, -2, 13 * s, -9, 13 * s, 5), Red, Costume.LineWidth);
                // Drawn last, so that the knot covers the point at (0, -2) where the two mirrored
                // halves of the bow meet.
                pen.Shape(Paths.Oval(0, -2, 3.6f, 3.8f), Coral, Costume.LineWidth);
            },
        },
        Costumes.Get("IceCreamShopHat"),
    ];

    private static void DrawStripes(Pen pen, SKPath cloth)
    {
        pen.Fill(cloth, Coral);
        // Stripes are placed from the top of the cloth's bounds, 4.5 high with gaps of 6.5. A
        // sleeve from -16 to 20 gets them at -10, 1 and 12.
        for (var y = cloth.Bounds.Top + 6; y < cloth.Bounds.Bottom; y += 11)
            pen.Rect(cloth.Bounds.Left, y, cloth.Bounds.Width, 4.5f, 0, White);
    }
}
