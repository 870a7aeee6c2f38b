/*
 * Holds dialog pictures, each of which joins a scenery method to a cast of animals and, for some,
 * a foreground. Nothing is painted when the fields are set up: Illustration.DrawStill later runs
 * the scenery, then the cast, then the foreground. The Paint methods therefore work from the sky
 * forwards and leave room for animals whose positions stand in the fields above. Several of those
 * positions depend on things in the scenery, so the two must be changed together. Gifts and
 * Present share a clearing and one animal.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The pictures of dialogs that ask, invite and thank.</summary>
public static class ParkIllustrations
{
    /// <summary>A cat hangs up the last of five stars in the evening.</summary>
    public static readonly Illustration Stars = new(
        nameof(Stars),
        480,
        PaintStars,
        new("Cheese", Pose.Reach, Facing.Left, 256, -104, 1.35f),
        new("Goldie", Pose.Beg, Facing.Right, -70, -40, 1.5f, mood: Mood.Eager),
        new("Hamsta", Pose.Cheer, Facing.Right, 44, -28, 1.05f))
    {
        Foreground = brush => brush.Ferns(-370, 20, 150, new("1C3D5E", "2F6478", "62A0A0")),
    };

    /// <summary>
    /// The two animals sit in front of the gap at the foot of the heart that PaintThanks draws.
    /// </summary>
    public static readonly Illustration Thanks = new(
        nameof(Thanks),
        460,
        PaintThanks,
        new("Snow", Pose.Hold, Facing.Right, -50, -52, 1.95f, Prop.Heart, Mood.Happy),
        new("Tom", Pose.Snuggle, Facing.Left, 132, -36, 1.5f))
    {
        Foreground = brush =>
        {
            brush.Bush(-330, 30, 100, Ramp.Summer, Rose, Pink, White);
            brush.Bush(350, 36, 90, Ramp.Summer, Rose, Pink);
        },
    };

    public static readonly Illustration Invitation = new(
        nameof(Invitation),
        420,
        PaintInvitation,
        new("Milo", Pose.Lick, Facing.Right, 20, -50, 1.6f),
        new("Nugget", Pose.Beg, Facing.Left, 176, -40, 1.55f, mood: Mood.Love))
    {
        Foreground = brush => brush.Verge(-300, 130, Ramp.Summer, White, Sun, Coral),
    };

    /// <summary>
    /// It has no foreground, so the plants at the lower left belong to PaintSelfie and lie behind
    /// the animals.
    /// </summary>
    public static readonly Illustration Selfie = new(
        nameof(Selfie),
        400,
        PaintSelfie,
        new("Corgi", Pose.Cheer, Facing.Left, 56, -46, 1.5f, mood: Mood.Happy),
        new("Coonie", Pose.Selfie, Facing.Left, -130, -24, 1.85f));

    /// <summary>The park at dusk, with sleeping animals. The stand's helper belongs in the middle.</summary>
    public static readonly Illustration Bedtime = new(
        nameof(Bedtime),
        400,
        PaintBedtime,
        new("Snow", Pose.Sleep, Facing.Left, 196, -84, 1.45f),
        new("Cheese", Pose.Curl, Facing.Left, 262, -34, 1.35f),
        new("Hamsta", Pose.Dance, Facing.Right, -186, -172, .8f, mood: Mood.Happy))
    {
        Foreground = brush => brush.Ferns(-372, 20, 120, new("1C3D5E", "2F6478", "62A0A0")),
    };

    /// <summary>A corner of the park that has won a prize.</summary>
    public static readonly Illustration Prize = new(
        nameof(Prize),
        716,
        PaintPrize,
        new CastMember(new Animal(Helpers.Penny, Pose.Cheer, Motion: new(Mood: Mood.Happy)) { Facing = Facing.Front }, 20, -70, 2.6f),
        new("Hamsta", Pose.Dance, Facing.Left, 236, -48, 1.4f, mood: Mood.Happy))
    {
        Foreground = brush => brush.Verge(-290, 110, Ramp.Summer, White, Sun, Pink),
    };

    /// <summary>Four presents on a blanket.</summary>
    public static readonly Illustration Gifts = new(nameof(Gifts), 380, PaintGifts, Giver);

    /// <summary>
    /// A property, not a field, because static fields are set in the order of the text: Gifts,
    /// further up, would read a field declared here before it had its value.
    /// </summary>
    private static CastMember Giver => new("Leo", Pose.Proud, Facing.Right, -176, -40, 1.65f, mood: Mood.Happy);

    /// <summary>A basket that is heaped with one sign.</summary>
    public static Illustration Present(string name, Action<Pen> sign) =>
        new($"{nameof(Present)} {name}", 380, brush => PaintPresent(brush, sign), Giver);

    /// <summary>
    /// The sky starts at -730, a little above the picture's height of 716, and runs down to -210,
    /// past the lawn's start at -248, so no gap shows at either end. The other sceneries with a sky
    /// of their own keep to the same scheme; a change of height has to be followed here.
    /// </summary>
    private static void PaintPrize(Brush brush)
    {
        var haze = Hex("E6F6EE");
        brush.Sky(-730, -210, Hex("79C8F2"), Hex("BFE8F6"), Hex("FFF6DC"));
        brush.Cloud(-240, -590, 200, 0);
        brush.Cloud(250, -540, 160, 3);
        brush.Treeline(-250, Ramp.Summer, haze);
        brush.Lawn(-248, Ramp.Lawn);
        brush.Wash(20, -60, 300, 70, Sun.Light(.6f), .6f);
        brush.Tree(-330, -170, 430, Ramp.Blossom, Ramp.Bark);
        brush.Tree(350, -180, 380, Ramp.Spring, Ramp.Bark);
        brush.Put("Fountain", -200, -160, 1.2f);
        brush.Put("FlowerBed", 240, -160, 1.35f);
        brush.Bunting(34, -430, -640, -200, -560, 20, -540, 240, -564, 430, -640);
        brush.Flowers(0, -60, 390, 60, 30, 9, White, Sun, Pink);
        // The medal stands on the lawn beside Penny, and its shadow has to be painted before it.
        brush.Shadow(-108, -24, 40, 9);
        brush.At(-110, -66, -8, 1, () => Medals.Gold(brush));
    }

    private static void PaintStars(Brush brush)
    {
        var leaves = new Ramp("24406F", "37648E", "6FA3B4");
        var glow = Hex("FFE9A0");
        brush.Sky(-490, -110, Hex("34388C"), Hex("7460BC"), Hex("E796BE"), Hex("FFCBA4"));
        brush.Glints(0, -400, 460, 110, 34, 6);
        brush.Treeline(-140, leaves, Hex("B786C4"));
        brush.Lawn(-138, new("2F6880", "4F9490", "8CC09C"));
        brush.Wash(40, -70, 380, 90, glow, .65f);
        brush.Tree(-370, -90, 440, leaves, new("3A2F58", "5E476A", "8E6A7E"));
        brush.Crown(410, -440, 130, 90, leaves, 15);
        // The strings of the stars below are fitted to this curve by hand.
        using var cord = Paths.Curve(false, -400, -436, -160, -402, 60, -406, 400, -462);
        brush.Line(cord, Sand, 2.5f);
        // Each pair is the upper end of a string, on the cord, and the height of its star. The
        // upper ends were read off the cord at the x below, so moving the cord means adapting
        // them. The last string is by far the longest, 148 units, which leaves its star low enough
        // for the cat that reaches for it.
        foreach (var (i, (top, y)) in (((float, float)[])[(-410, -340), (-401, -322), (-399, -344), (-405, -326), (-418, -270)]).Index())
        {
            // The stars hang at -236, -140, -44, 52 and 148.
            var x = -236 + i * 96;
            brush.Stroke(Sand, 2, x, top, x, y);
            brush.Glow(x, y, 92, glow, .7f);
            // The tilt alternates: -8 for even i, 8 for odd.
            brush.At(x, y, i % 2 * 16 - 8, .92f, () => Icons.Star(brush));
        }
        brush.Shadow(272, -46, 80, 16, .4f);
        // The cat in Stars stands on this stump: its y of -104 is the -50 here less the 54. Move
        // both together.
        brush.Outlined(new(180, -150, 360, -10), () => brush.Stump(268, -50, 64, 54));
        brush.Glow(-220, -90, 100, glow, .7f);
        brush.Put("CampingLantern", -220, -56, 1.3f);
        brush.Flowers(300, -14, 90, 14, 12, 9, White, Lilac);
        brush.Scatter(0, -170, 400, 80, 14, (x, y) => brush.Glow(x, y, brush.Between(5, 10), glow));
    }

    private static void PaintThanks(Brush brush)
    {
        var haze = Hex("FFEDE4");
        brush.Sky(-470, -100, Hex("FFC9D8"), haze);
        brush.Treeline(-150, Ramp.Blossom, haze);
        brush.Lawn(-148, Ramp.Lawn.Behind(haze, .2f));
        brush.Tree(-330, -128, 340, Ramp.Blossom, Ramp.Bark);
        brush.Tree(340, -124, 310, Ramp.Violet, Ramp.Bark);
        brush.Glow(0, -230, 240, White, .9f);
        brush.Rings(10, -56, 12, 216, 34, 56, Ramp.Sandstone);
        // Two mirrored curves that meet in the notch at (0, -366). The path stays open: its ends
        // at x = -70 and 70 leave a gap of 140 for the animals.
        using var heart = Paths.Build(path =>
        {
            path.MoveTo(-70, -112);
            path.CubicTo(-330, -290, -150, -500, 0, -366);
            path.CubicTo(150, -500, 330, -290, 70, -112);
        });
        Brush.Along(heart, 20, (x, y, _) => brush.Clump(x, y, brush.Between(22, 29), Ramp.Summer, 11));
        // Blossoms come in a second pass over the same path, so that no leaves cover them. Each is
        // shifted by up to 15 both ways, which keeps them from looking strung on a line.
        Brush.Along(heart, 22, (x, y, _) =>
            brush.Blossom(x + brush.Between(-15, 15), y + brush.Between(-15, 15), brush.Between(10, 16),
                brush.OneOf(Red, Rose, Pink, White)));
        brush.Drift(0, -220, 420, 220, 40, Ramp.Blossom);
    }

    private static void PaintInvitation(Brush brush)
    {
        var haze = Hex("E6F7EE");
        brush.Sky(-430, -120, Hex("72C4F5"), haze);
        brush.Cloud(120, -250, 260, 1);
        brush.Treeline(-160, Ramp.Summer, haze);
        brush.Lawn(-158, Ramp.Lawn);
        brush.Tree(330, -120, 380, Ramp.Spring, Ramp.Bark);
        brush.Dapple(270, -96, 130, 26, Pine.Opacity(.3f));
        brush.Bush(-380, -140, 80, Ramp.Summer, White);
        brush.Bunting(26, -150, -318, 20, -308, 150, -328, 290, -376);
        // Painted after the bunting, whose left end at (-150, -318) disappears behind the ridge of
        // the roof. At this place and size the ridge reaches from about -324 to -313 in y and to
        // -128 in x.
        new FrontStand(brush, Rose, .92f).Draw(-226, -92);
        brush.Blanket(110, -52, 215, Coral);
        brush.Pot(340, -26, 30, Sun, White);
    }

    private static void PaintSelfie(Brush brush)
    {
        brush.At(0, 60, 0, .92f, () => Places.Lake.DrawStill(brush));
        using var shore = Brush.Below(30, -430, -112, -200, -112, 60, -92, 200, -74, 430, -62);
        // The strokes are centred on the shore, and the fill afterwards covers their inner halves.
        // What remains outside is wet sand up to 4.5 units from the edge and white foam from there
        // to 11.
        brush.Line(shore, White.Opacity(.8f), 22);
        brush.Line(shore, Sand.Shade(.12f), 9);
        brush.Fill(shore, Sand.Light(.4f), Sand);
        brush.Scatter(-130, -40, 300, 44, 50, (x, y) => brush.Oval(x, y, 3, 2, Wood.Opacity(.6f)));
        brush.Rock(-340, -70, 44, Ramp.Rock, Ramp.Spring);
        brush.Meadow(Brush.Below(30, 80, 10, 140, -60, 200, -102, 310, -128, 430, -140), Ramp.Lawn);
        brush.Lupins(330, -40, 50, 6, 90, Ramp.Violet, Ramp.Blossom);
        brush.Verge(-350, 70, Ramp.Summer, White, Pink);
    }

    private static void PaintBedtime(Brush brush)
    {
        var leaves = new Ramp("2B4676", "46709A", "86B6BC");
        var glow = Hex("FFE9A0");
        brush.Sky(-410, -110, Hex("4A4BA6"), Hex("8A72C8"), Hex("F0A6C0"), Hex("FFD3A8"));
        brush.Glints(40, -340, 380, 60, 24, 5);
        // A crescent: a disc of radius 34 less one of radius 30 that lies 16 to the right and 10
        // higher. The glow below is centred to the lower left, where the crescent is thickest.
        using var moon = Paths.Oval(196, -318, 34, 34).Op(Paths.Oval(212, -328, 30, 30), SKPathOp.Difference);
        brush.Glow(186, -314, 110, glow, .5f);
        brush.Fill(moon, Hex("FFF6D0"));
        brush.Treeline(-138, leaves, Hex("C792C4"));
        brush.Lawn(-136, new("3A7484", "62A492", "9ED0A0"));
        brush.Tree(356, -110, 300, leaves, new("3A2F58", "5E476A", "8E6A7E"));
        // Here the counter's top edge lies at -84 - .86 * 99, about -169. Hamsta's y of -172 in
        // Bedtime puts it on that counter, so moving or resizing the stand means moving the animal
        // too.
        new FrontStand(brush, Coral, .86f).Draw(-226, -84);
        brush.Glow(-226, -226, 130, glow, .5f);
        brush.Wash(0, -60, 330, 80, glow, .5f);
        brush.Blanket(206, -58, 150, Sky);
        brush.Glow(-84, -80, 110, glow, .8f);
        // The lantern follows its glow, which would otherwise veil it.
        brush.Put("CampingLantern", -84, -44, 1.2f);
        brush.Flowers(-200, -30, 130, 14, 14, 9, White, Lilac);
        brush.Scatter(0, -170, 380, 60, 12, (x, y) => brush.Glow(x, y, brush.Between(5, 10), glow));
    }

    private static void PaintPresent(Brush brush, Action<Pen> sign)
    {
        PaintClearing(brush);
        brush.Shadow(100, -46, 130, 20, .35f);
        // The heap comes before the basket, so that the basket hides its lower part, and the
        // spilled signs come last because they lie in front.
        brush.Mound(sign, 90, -132, 104, 80, 92);
        brush.Basket(90, -126, 126, 66);
        brush.Spill(sign, -40, -34, 30, 2, 76);
        brush.Glints(90, -230, 150, 70, 6, 16);
        brush.Verge(-350, 60, Ramp.Summer, White);
    }

    private static void PaintGifts(Brush brush)
    {
        PaintClearing(brush);
        // The two at the back come first so that the front pair can overlap them. The first number
        // is an index into PicnicSkins, which must have at least five entries.
        foreach (var (skin, x, y, size) in new[] { (2, 34f, -150f, 1.3f), (4, 166, -154, 1.45f), (0, 90, -94, 1.5f), (1, 228, -90, 1.35f) })
        {
            // Offset and extent follow the size: the hamper at y = -94 with size 1.5 has its
            // shadow at y = -34, 72 by 15.
            brush.Shadow(x + 8, y + 40 * size, 48 * size, 10 * size, .4f);
            brush.At(x, y, 0, size, () => Hampers.PicnicSkins[skin](brush));
        }
        brush.Glints(120, -240, 150, 50, 5, 14);
        brush.Verge(-350, 60, Ramp.Summer, White);
    }

    /// <summary>
    /// The backdrop of Gifts and Present. It paints over the whole picture, so it has to run before
    /// anything else; its sky from -390 suits their height of 380.
    /// </summary>
    private static void PaintClearing(Brush brush)
    {
        var haze = Hex("FFF0CC");
        brush.Sky(-390, -100, Hex("A6DCF0"), haze);
        brush.Treeline(-140, Ramp.Fir, haze);
        brush.Lawn(-138, Ramp.Lawn);
        brush.Tree(-340, -110, 340, Ramp.Blossom, Ramp.Bark);
        brush.Fir(350, -116, 310, Ramp.Fir);
        brush.Sunbeams(-240, -390, White);
        brush.Blanket(30, -56, 250, Sky);
        brush.Glow(90, -200, 190, White, .8f);
    }
}
