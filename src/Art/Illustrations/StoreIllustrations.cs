using static Art.Tone;

namespace Art;

/// <summary>The settings in which the store shows its goods.</summary>
public static class StoreIllustrations
{
    public const float Height = 480;

    private static readonly string[] Members = ["Cheese", "Corgi", "Tabby"];

    /// <summary>A sunny clearing with a tree stump in the middle, whose top is at y = -110.</summary>
    public static readonly Illustration Stump = new(nameof(Stump), Height, brush =>
    {
        PaintClearing(brush);
        brush.Shadow(10, -50, 180, 34, .35f);
        brush.Outlined(new(-190, -190, 190, 20), () => brush.Stump(0, -66, 150, 48));
        brush.Ferns(-170, -30, 90, Ramp.Summer);
        brush.Flowers(150, -20, 40, 10, 7, 11, White, Coral);
        brush.Glints(0, -280, 220, 120, 9, 18);
        FrontPlants(brush);
    });

    /// <summary>A picnic blanket under bunting, with a basket of clovers on its right.</summary>
    public static readonly Illustration Combo = new(nameof(Combo), Height, brush =>
    {
        // The shop's card is wider than a dialog.
        brush.At(0, 0, 0, 1.08f, 1, () => PaintClearing(brush));
        brush.Bunting(30, -460, -380, -250, -372, -100, -432);
        brush.Bunting(30, 100, -432, 250, -372, 460, -380);
        brush.Blanket(0, -92, 340, Coral);
        brush.Shadow(270, -70, 100, 18, .4f);
        brush.Mound(Currency.Clover, 266, -150, 84, 96, 62);
        brush.Basket(266, -142, 96, 62);
        foreach (var x in (float[])[-284, -143, 100])
            brush.Shadow(x, x < -200 ? -86 : -64, 62, 11, .35f);
        brush.Glints(0, -250, 380, 70, 10, 17);
    });

    /// <summary>A basket that overflows with copies of one icon, the more so from size 0 to 4.</summary>
    public static Illustration Pack(string name, Action<Pen> sign, int size)
    {
        var half = 116 + size * 22;
        return new($"{nameof(Pack)} {name}", Height, brush =>
        {
            PaintClearing(brush);
            brush.Wash(-50, -46, half + 190, 70, Sand.Light(.4f), 1);
            brush.Shadow(-20, -50, half * 1.15f, 30, .4f);
            brush.Mound(sign, -30, -146, half * .93f, 90 + size * 30, 80);
            brush.Basket(-30, -146, half, 80);
            brush.Mound(sign, -36 - half, -60, 40 + size * 18, 38 + size * 12, 72);
            brush.Spill(sign, 30, -28, half, 3 + size, 68);
            brush.Glints(-30, -270, half + 50, 110, 7 + size * 2, 20);
            FrontPlants(brush);
        }, new CastMember("Vanilla", Pose.Cheer, Facing.Left, half + 62, -40, 1.45f, mood: Mood.Happy));
    }

    /// <summary>A terrace with the given furniture side by side, and a bright place for the club's card.</summary>
    public static Illustration Terrace(string name, Item[] furniture) => new($"{nameof(Terrace)} {name}", Height, brush =>
    {
        var haze = Hex("FFE9C4");
        brush.Band(-490, -200, Hex("8FD0F2"), haze);
        brush.Cloud(60, -350, 260, 1);
        brush.Treeline(-270, Ramp.Summer, haze);
        brush.Lawn(-268, Ramp.Lawn);
        brush.Tree(360, -230, 290, Ramp.Blossom, Ramp.Bark);
        for (var x = -400; x < 440; x += 130)
            brush.Bush(x, -226 + brush.Between(-8, 8), 58, Ramp.Summer, White, Pink);
        brush.Rings(20, -96, 14, 354, 34, 60, Ramp.Sandstone);
        brush.Sunbeams(-380, -490, White);
        foreach (var (i, piece) in furniture.Index())
        {
            var (size, middle) = (1.5f - furniture.Length * .24f, Grid.Point(piece.Width / 2f, piece.Depth / 2f));
            brush.At(PlaceOnTerrace(i, furniture.Length) - middle.X * size, -112 - middle.Y * size, 0, size, () =>
                Occupied(brush, piece, i));
        }
        brush.Glow(-238, -380, 150, White, .9f);
        brush.Glints(-238, -380, 130, 90, 7, 16);
        FrontPlants(brush);
    });

    /// <summary>The x of one of several pieces on the terrace.</summary>
    public static float PlaceOnTerrace(int index, int count) => count > 2 ? (index - 1) * 236 : 40 + (index - (count - 1) / 2f) * 290;

    private static void Occupied(Brush brush, Item piece, int index)
    {
        var ground = new Ground(brush.Canvas);
        ground.Put(piece, 0, 0, new Animal(Breeds.Get(Members[index % Members.Length]), Pose.Sit));
        ground.Draw();
    }

    private static void PaintClearing(Brush brush)
    {
        var haze = Hex("FFF3C0");
        brush.Band(-490, -140, Hex("FFDF8E"), haze);
        brush.Treeline(-186, Ramp.Fir, haze);
        brush.Lawn(-184, Ramp.Lawn.Behind(Sun, .2f));
        brush.Tree(-380, -150, 420, Ramp.Blossom, Ramp.Bark);
        brush.Tree(390, -150, 400, Ramp.Blossom, Ramp.Bark);
        brush.Bush(-300, -140, 60, Ramp.Summer, White);
        brush.Bush(310, -144, 54, Ramp.Summer, Sun);
        brush.Sunbeams(-250, -490, White);
        brush.Glow(-10, -250, 290, White, .9f);
        brush.Wash(0, -70, 340, 80, haze, .8f);
    }

    private static void FrontPlants(Brush brush)
    {
        brush.Verge(-350, 70, Ramp.Summer, White, Pink);
        brush.Verge(370, 50, Ramp.Summer, White, Sun);
    }
}
