/*
 * Holds a shared set of drawn pieces as static fields, each made once from a key, its bounds and a
 * drawing delegate. Small and Large pass the delegate to Piece.Outlined, while Effect and a few
 * fields call the Piece constructor directly. Inside a delegate, shapes are painted from back to
 * front, so the order of the calls decides what covers what. Solid, Rimmed and Gloss give the
 * shapes their common finish. Of finds the piece for a Prop, and the fields can also be used by
 * name. Some drawings call another piece's Draw or a shared method, so a change there shows in
 * each of them.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>What animals hold, drawn around the point where a paw grips it, and the effects around them.</summary>
public static class Props
{
    public static readonly Piece Cone = Small("Cone", pen =>
    {
        // The point of the cone is at y 17, below the grip, and its open end is at y -9.
        Solid(pen, Paths.Poly(3, -9.5f, -9, 9.5f, -9, 0, 17), Hex("F0B865"), () =>
        {
            // Five pairs of crossing strokes, 6 apart. For i = 0 they run from (-8, -10) to (8,
            // 12) and from (8, -10) to (-8, 12); the outer pairs reach well past the sides of the
            // cone.
            for (var i = -2; i < 3; i++)
            {
                pen.Stroke(Hex("CF8E43"), 1, i * 6 - 8, -10, i * 6 + 8, 12);
                pen.Stroke(Hex("CF8E43"), 1, i * 6 + 8, -10, i * 6 - 8, 12);
            }
        });
        // The scoop and its fluffy lower edge are joined into one path, so that no rim runs
        // between them. It comes last because it has to cover the top edge of the cone.
        Solid(
            pen, Paths.Oval(0, -17, 11, 10.5f).With(Paths.Fluffy(Paths.Oval(0, -10, 11, 3.4f), 8, .35f)), Pink, () => Gloss(pen, -4, -21));
    });

    public static readonly Piece Book = Small("Book", pen =>
    {
        // The pages come first and stick out 3 above the cover: at the sides they start at y -18
        // and the cover at -15. Their lower edge at y 0 is hidden by the cover.
        Solid(pen, Paths.Poly(2, -21, -18, -3, -16, 0, -13, 3, -16, 21, -18, 21, 0, -21, 0), White);
        Solid(pen, Paths.Poly(2.5f, -24, -15, 0, -10, 24, -15, 23, 10, 0, 15, -23, 10), Blue, () =>
        {
            pen.Stroke(Blue.Shade(.5f), 3, 0, -10, 0, 15);
            pen.At(-12, -1, 0, 1, () => pen.Fill(Paths.Star(6, .5f), Sun));
            pen.Stroke(White, 1.6f, 7, -3, 17, -5);
        });
    });

    public static readonly Piece Cup = Small("Cup", pen =>
    {
        // The handle goes under the body, which hides the part of the ring that would show inside
        // the cup.
        Solid(pen, Paths.Ring(11, -3, 6.5f, 3), White);
        Solid(pen, Paths.Poly(6, -13, -12, 13, -12, 10, 9, -10, 9), White, () => pen.Rect(-14, -4, 28, 5, 0, Coral));
        Solid(pen, Paths.Oval(0, -11, 11.6f, 3.4f), Hex("C98650"));
    });

    /// <summary>
    /// The four knobs are added to the shaft one after the other, starting from the bare rectangle.
    /// Solid then gets a single outline, without rims where the parts overlap.
    /// </summary>
    public static readonly Piece Bone = Small("Bone", pen => Solid(
        pen,
        Paths.Sides.Aggregate(Paths.Rect(-17, -4, 34, 8, 0),
            (bone, s) => bone.With(Paths.Oval(18 * s, -4, 5.6f, 5.4f)).With(Paths.Oval(18 * s, 4, 5.6f, 5.4f))),
        Tone.Cream));

    public static readonly Piece Ball = Small("Ball", pen => Solid(pen, Paths.Oval(0, 0, 12, 12), Hex("D6EA58"), () =>
    {
        // Each curve starts and ends outside the ball: (10, 10) is about 14 from the middle, and
        // the radius is 12. The seams therefore reach the edge without a gap.
        foreach (var s in Paths.Sides)
            pen.Stroke(White, 2, 10 * s, -10, 4.5f * s, 0, 10 * s, 10);
    }));

    public static readonly Piece Yarn = Small("Yarn", pen => Solid(pen, Paths.Oval(0, 0, 13, 13), Rose, () =>
    {
        for (var i = -1; i < 3; i++)
            pen.Stroke(Rose.Shade(.5f), 1.3f, -14, i * 6 - 2, -2, i * 6 - 7, 12, i * 6 - 5);
        pen.Stroke(Rose.Light(.6f), 1.5f, 2, -13, 7, -2, 5, 12);
    }));

    public static readonly Piece Apple = Small("Apple", pen =>
    {
        Solid(pen, Paths.Blob(1, -13, 5, -19, 12, -18, 8, -13), Leaf);
        Solid(pen, Paths.Mirror(0, -10, 7, -13, 13, -5, 11, 7, 4, 11, 0, 10), Red, () => Gloss(pen, -6, -6));
    });

    /// <summary>
    /// A turn of 195 degrees puts the carrot on its head with a tilt of 15. The tip, drawn at (0,
    /// 17), ends up near (4, -16) above the paw, and the leaves hang below it.
    /// </summary>
    public static readonly Piece Carrot = Small("Carrot", pen => pen.At(0, 0, 195, 1, () =>
    {
        // The middle leaf is last, so that it lies over the two outer ones.
        foreach (var x in new[] { -7f, 7, 0 })
            Solid(pen, Fur.Tube([0, -8, x * .6f, -15, x, -21], 2, 3.6f), Leaf);
        Solid(pen, Fur.Tube([0, -5, 0, 5, 0, 17], 7.5f, 6, 2.6f), Orange, () => pen.Stroke(Orange.Shade(.5f), 1.2f, -7, 2, -1, 2));
    }));

    /// <summary>
    /// The bite is cut out of the path before Solid sees it, so the rim follows the bite too.
    /// </summary>
    public static readonly Piece Cookie = Small("Cookie", pen => Solid(
        pen, Paths.Oval(0, -2, 14, 14).Op(Paths.Petals(3, -17, 7, 5, .25f), SKPathOp.Difference), Hex("E8B26C"),
        () => BodyMarks.Dots(pen, Choco, (-6, -6, 2.3f), (5, -3, 2), (-2, 4, 2.4f), (7, 5, 1.6f))));

    public static readonly Piece Cake = Small("Cake", pen =>
    {
        Solid(pen, Paths.Poly(3, -15, -7, 7, -15, 15, -9, 15, 8, -15, 8), White, () =>
        {
            // The filling starts at y -5 and leaves the white top free; the rose layer is then
            // painted over the filling from y -1 to 2.6.
            pen.Rect(-16, -5, 32, 14, 0, Hex("F8D88C"));
            pen.Rect(-16, -1, 32, 3.6f, 0, Rose);
        });
        Solid(pen, Paths.Mirror(0, -22, 4, -18, 4.6f, -13, 0, -11), Red);
    });

    /// <summary>Its blossom is at the hands, clear of the face.</summary>
    public static readonly Piece Flower = Small("Flower", pen =>
    {
        pen.Stroke(Pine, 2.6f, 2, 22, 1, 10, -2, 0);
        Solid(pen, Paths.Petals(-2, -4, 12, 6, .4f), White);
        Solid(pen, Paths.Oval(-2, -4, 4, 4), Sun);
    });

    /// <summary>
    /// The picture is Cone's own drawing at .45 of its size. Moved down by 5, it reaches from about
    /// y -7 to 13 and so stays between the header, which ends at -10, and the lower edge at 16.
    /// </summary>
    public static readonly Piece Flyer = Small("Flyer", pen => Solid(pen, Paths.Rect(-18, -16, 36, 32, 3), Tone.Cream, () =>
    {
        pen.Rect(-18, -16, 36, 6, 0, Coral);
        pen.At(0, 5, 0, .45f, () => Cone.Draw(pen));
    }));

    public static readonly Piece Fish = Small("Fish", pen =>
    {
        Solid(pen, Paths.Oval(-3, 0, 15, 9).With(Paths.Poly(2, 8, 0, 22, -9, 22, 9)), Sky);
        pen.Oval(-11, -2, 1.6f, 1.6f, Night);
    });

    public static readonly Piece Gift = Small("Gift", pen =>
    {
        // The loops of the bow are drawn before the box, which covers their lower parts.
        foreach (var s in Paths.Sides)
            Solid(pen, Paths.Oval(6 * s, -15, 6, 4), Sun);
        Solid(pen, Paths.Rect(-14, -12, 28, 24, 3), Coral, () => pen.Rect(-3, -13, 6, 26, 0, Sun));
    });

    /// <summary>
    /// Made without Piece.Outlined and with bounds just large enough for the heart at its plain
    /// size.
    /// </summary>
    public static readonly Piece Heart = new("Heart", new(-14, -14, 14, 14), DrawHeart);

    /// <summary>
    /// The piece that Of returns for Prop.Heart. The curve of DrawHeart is about 9.4 wide on each
    /// side, which becomes 15 at 1.6 times the size. That is too much for the bounds of Heart, but
    /// fits those of Small.
    /// </summary>
    public static readonly Piece BigHeart = Small("Big heart", pen => pen.At(0, -2, 0, 1.6f, () => DrawHeart(pen)));

    public static readonly Piece Coin = Small(
        "Coin", pen => Solid(pen, Paths.Oval(0, 0, 7.5f, 7.5f), Sun, () => pen.Fill(Paths.Star(4.6f, .5f), Orange)));

    public static readonly Piece Stone = Small("Stone", pen => Solid(pen, Paths.Oval(0, 0, 8, 5.4f), Hex("B9B2CC")));

    public static readonly Piece Guitar = Large("Guitar", new(-58, -22, 30, 24), pen =>
    {
        Solid(pen, Paths.Rect(-44, -3.4f, 40, 6.8f, 1), DarkWood);
        // Each peg is 16 long and the headstock drawn over it only 10, so 3 of the peg show on
        // either side.
        foreach (var x in (float[])[-50.5f, -45.5f])
            Solid(pen, Paths.Rect(x - 1.2f, -8, 2.4f, 16, 1.2f), Sand);
        Solid(pen, Paths.Rect(-54, -5, 13, 10, 3), Choco);
        Solid(pen, Paths.Oval(9, 0, 15, 16).With(Paths.Oval(-7, 0, 11, 12)), Hex("F2994A"));
        pen.Oval(-3, 0, 5, 5, Choco.Shade(.6f));
        pen.Rect(11, -5, 3.4f, 10, 1, Choco);
        // Counting from -1.5 gives four strings, evenly placed around the middle. They fan out
        // from 2.1 at the headstock to 3 at the bridge for the outermost ones.
        for (var i = -1.5f; i < 2; i++)
            pen.Stroke(Tone.Cream, .6f, -46, 1.4f * i, 12, 2 * i);
    });

    public static readonly Piece Drum = Small("Drum", pen =>
    {
        // The side and the round bottom are one path, so no rim separates them. The skin is drawn
        // afterwards and covers the straight upper edge.
        Solid(pen, Paths.Rect(-20, -12, 40, 18, 0).With(Paths.Oval(0, 6, 20, 7)), Red, () =>
            pen.Line(Paths.Poly(0, -20, -8, -13, 10, -6, -5, 1, 12, 8, -5, 14, 10, 20, -8), Sun, 1.6f));
        Solid(pen, Paths.Oval(0, -12, 20, 7.5f), Tone.Cream);
    });

    public static readonly Piece Stick = Small("Stick", pen =>
    {
        pen.Stroke(Wood, 2.8f, 4, 0, -18, 0);
        Solid(pen, Paths.Oval(-19, 0, 3.8f, 3.8f), White);
    });

    public static readonly Piece Trumpet = Large("Trumpet", new(-56, -20, 8, 20), pen =>
    {
        // The looped tube and the valves lie under the long horn. The valves reach 6 to either
        // side of the middle, and the horn there is at most 3 thick on each side, so their ends
        // show above and below it.
        pen.Line(Paths.Rect(-30, 0, 19, 9, 4.5f), Sun.Shade(.2f), 3);
        for (var i = 0; i < 3; i++)
            pen.Stroke(Sun.Shade(.2f), 2.4f, -16 - i * 4.5f, -6, -16 - i * 4.5f, 6);
        Solid(pen, Paths.Poly(2, 0, -2.4f, -32, -3, -46, -13, -46, 13, -32, 3, 0, 2.4f), Sun);
        Solid(pen, Paths.Oval(-46, 0, 4, 12.5f), Orange);
    });

    public static readonly Piece Microphone = Small("Microphone", pen =>
    {
        Solid(pen, Paths.Rect(-3, -12, 6, 22, 3), Lilac.Shade(.4f));
        Solid(pen, Paths.Oval(0, -14, 7, 7), Steel, () => Gloss(pen, -2, -16));
    });

    public static readonly Piece Pad = Small("Pad", pen => Solid(pen, Paths.Rect(-17, -14, 34, 27, 3), White, () =>
    {
        pen.Rect(-17, -14, 34, 5, 0, Mint);
        pen.Line(Paths.Oval(-2, 3, 7, 6), DarkWood, 1.2f);
        BodyMarks.Dots(pen, DarkWood, (-10, 0, 2.6f), (6, 0, 2.6f), (-2, 4, 1.3f));
    }));

    public static readonly Piece Brush = Small("Brush", pen =>
    {
        pen.Stroke(Wood, 3.2f, 7, 0, -15, 0);
        Solid(pen, Fur.Tube([-16, 0, -20, 0, -25, 0], 3, 3.4f, 1), Coral);
    });

    public static readonly Piece Palette = Small("Palette", pen => Solid(pen, Paths.Oval(0, 0, 17, 11), Sand, () =>
    {
        foreach (var (x, y, color) in new[] { (-10f, 0f, Coral), (-3, -5, Sky), (6, -5, Leaf), (-3, 5, Lilac) })
            pen.Oval(x, y, 3.2f, 2.7f, color);
    }));

    public static readonly Piece Teapot = Large("Teapot", new(-50, -26, 14, 22), pen =>
    {
        // Handle, spout and knob come before the belly, which hides the places where they join it.
        Solid(pen, Paths.Ring(-3, 0, 8, 4.4f), Mint);
        Solid(pen, Fur.Tube([-28, 5, -37, 1, -42, -7], 4.6f, 2.4f), Mint);
        Solid(pen, Paths.Oval(-19, -14, 3, 3), White);
        Solid(pen, Paths.Oval(-19, 1, 15, 13), Mint, () => BodyMarks.Dots(pen, White, (-25, 0, 2.4f), (-17, 5, 2.4f), (-14, -4, 2.4f)));
    });

    public static readonly Piece Camera = Large("Camera", new(-42, -66, 12, 12), pen =>
    {
        pen.Stroke(Steel.Shade(.3f), 2.8f, 2, 5, -20, -40);
        // The barrel starts at x -24 and the case ends at -21, so the case drawn next covers the
        // joint. The lens sits at the other end and looks towards positive x, back past the grip.
        Solid(pen, Paths.Rect(-24, -52, 13, 11, 2), Steel);
        Solid(pen, Paths.Poly(4, -38, -59, -21, -57, -21, -36, -38, -34), Coral);
        Solid(pen, Paths.Oval(-11, -46.5f, 3, 6.5f), Night, () => Gloss(pen, -11.5f, -49));
    });

    public static readonly Piece Rod = new("Rod", new(-92, -66, 14, 74), pen =>
    {
        pen.Stroke(White.Opacity(.9f), 1.1f, -76, -54, -78, 0, -78, 54);
        // The pole is stroked twice, since this piece does not go through Piece.Outlined: ink 4.6
        // wide, then wood 2.4 wide along the same points, which leaves an edge of 1.1 on each
        // side. Both calls need the same points.
        pen.Stroke(Ink, 4.6f, 7, 7, -34, -32, -76, -54);
        pen.Stroke(Wood, 2.4f, 7, 7, -34, -32, -76, -54);
        pen.Line(Paths.Oval(-78, 60, 11, 4), White.Opacity(.8f), 1.4f);
        // The float is drawn over the ring on the water and over the end of the line. Red covers
        // its upper half, down to y 56.
        pen.Part(Paths.Oval(-78, 56, 4.6f, 5.4f), White, () => pen.Rect(-84, 49, 12, 7, 0, Red), 0);
    })
    { IsLoose = true };

    /// <summary>
    /// Shaft and blade form one path. The stripe is 18 wide and the blade 16, so it crosses the
    /// blade from edge to edge.
    /// </summary>
    public static readonly Piece Oar = Large("Oar", new(-14, -28, 14, 66), pen =>
        Solid(pen, Paths.Rect(-2.4f, -23, 4.8f, 56, 2).With(Paths.Oval(0, 38, 8, 14)), Sand, () => pen.Rect(-9, 40, 18, 5, 0, Coral)));

    /// <summary>High in the sky, clear of what stands behind the animal.</summary>
    public static readonly Piece Kite = new("Kite", new(-48, -560, 48, 10), pen =>
    {
        // The string ends at (-8, -475). The kite is moved by (64, -350) and enlarged 1.25 times,
        // so its own point (-58, -102) lands at (-8.5, -477.5). When the kite moves, the end of
        // the string has to move with it.
        pen.Stroke(Hex("A58F88"), 1.9f, 0, 0, -18, -160, -20, -320, -8, -475);
        pen.At(64, -350, 0, 1.25f, () =>
        {
            pen.Stroke(Ink.Opacity(.7f), 1.2f, -58, -102, -68, -92, -64, -80, -76, -68);
            foreach (var (x, y) in new[] { (-67f, -91f), (-65, -79), (-76, -68) })
                pen.At(x, y, 30, 1, () => Solid(pen, Paths.Poly(1, -5, -3, 5, 3, 5, -3, -5, 3), Sun));
            pen.Part(Paths.Poly(3, -46, -158, -30, -130, -58, -100, -72, -138), Coral, () =>
            {
                pen.Fill(Paths.Poly(0, -46, -158, -51, -134, -20, -128), Sun);
                pen.Fill(Paths.Poly(0, -58, -100, -51, -134, -82, -140), Sun);
            }, 0);
        });
    })
    { IsLoose = true };

    public static readonly Piece Umbrella = Large("Umbrella", new(-36, -132, 104, 14), pen =>
    {
        pen.Stroke(Pine, 3.4f, 0, 8, -10, -44, -4, -84, 24, -106);
        Solid(pen, Paths.Blob(-28, -88, -6, -113, 32, -123, 72, -113, 96, -88, 66, -92, 34, -88, 2, -92), Leaf, () =>
        {
            // Each rib runs from the top to the hem. Its middle point is pushed outwards from
            // halfway by a fifth of the rib's width: for x = -8 from 12 to 4.
            foreach (var x in new[] { -8f, 18, 48, 76 })
                pen.Stroke(Leaf.Light(.5f), 1.6f, 32, -121, (x + 32) / 2 + (x - 32) * .2f, -110, x, -92);
        });
    });

    /// <summary>
    /// The bounds reach 8 higher than those of Umbrella, because the snow lies on top of the
    /// canopy, up to y -131. The snow follows the canopy's points, so the two shapes change
    /// together.
    /// </summary>
    public static readonly Piece SnowyUmbrella = Large("SnowyUmbrella", new(-36, -140, 104, 14), pen =>
    {
        Umbrella.Draw(pen);
        Solid(pen, Paths.Blob(-22, -93, -8, -116, 32, -131, 72, -117, 90, -94, 74, -99, 60, -95, 44, -103, 26, -96, 8, -102, -6, -95), White);
    });

    public static readonly Piece Towel = Large("Towel", new(-42, -36, 42, 22), pen =>
    {
        Solid(
            pen, Paths.Blob(-35, 8, -30, -12, 0, -23, 30, -12, 36, 8, 0, 1), Pink, () => pen.Stroke(White, 3, -30, 0, -4, -11, 12, -22));
        Solid(pen, Paths.Oval(6, -24, 11, 7), Pink);
    });

    public static readonly Piece Snowball = Small("Snowball", pen => Solid(pen, Paths.Oval(0, 0, 14, 13), Hex("F4FAFF")));

    public static readonly Piece Mound = Small("Mound", pen =>
        Solid(pen, Paths.Fluffy(Paths.Blob(-20, 3, -10, -5, 2, -7, 18, 3, 0, 6), 12, .2f), Hex("E3B877")));

    public static readonly Piece Reins = new(
        "Reins", new(-70, -8, 6, 30), pen => pen.Stroke(Red.Shade(.3f), 2.2f, 0, 0, -28, 17, -64, 20));

    public static readonly Piece Water = new("Water", new(-56, -12, 56, 20), pen =>
    {
        // Water needs the prefix Tone here, since the plain name means the field of this class.
        pen.Fill(Paths.Oval(0, 2, 42, 8), Tone.Water.Light(.35f).Opacity(.85f));
        pen.Stroke(White, 3, -36, -1, -24, 1, -12, -1.5f, 0, 1, 12, -1.5f, 24, 1, 36, -1);
        pen.Stroke(White.Opacity(.8f), 1.8f, -50, 3, -34, 12, 0, 16, 34, 12, 50, 3);
    });

    public static readonly Piece Drop = Effect("Drop", pen => DrawDrop(pen, Hex("B6EBFF"), Blue));

    public static readonly Piece TeaDrop = Effect("TeaDrop", pen => DrawDrop(pen, Hex("E0A264"), Clay));

    public static readonly Piece Bubble = Effect("Bubble", pen =>
    {
        pen.Oval(0, 0, 6, 6, White.Opacity(.6f));
        pen.Line(Paths.Oval(0, 0, 6, 6), Sky, 1.3f);
        Gloss(pen, -2, -2);
    });

    public static readonly Piece Crumb = Effect("Crumb", pen => Solid(pen, Paths.Oval(0, 0, 3.6f, 3), Hex("E3B877")));

    public static readonly Piece Butterfly = Effect("Butterfly", pen =>
    {
        // On both sides the lower wing is drawn before the upper one, and the body comes last,
        // over the line where the wings meet.
        foreach (var s in Paths.Sides)
        {
            Solid(pen, Paths.Blob(0, 1, 7 * s, 1, 8 * s, 7, 3 * s, 8), Orange);
            Solid(pen, Paths.Blob(0, 0, 4 * s, -8, 11 * s, -9, 10 * s, -1), Sun, () => pen.Oval(7 * s, -5, 1.6f, 1.6f, White));
        }
        pen.Stroke(Choco, 2.2f, 0, -4, 0, 5);
    });

    /// <summary>
    /// The motif is shrunk to .27 for the bounds of an effect. Of returns this piece for
    /// Prop.Snowflake, so a held snowflake is loose as well, unlike the other props in that list.
    /// </summary>
    public static readonly Piece Snowflake = Effect("Snowflake", pen => pen.At(0, 0, 0, .27f, () => Motifs.Snowflake(pen, Hex("6F8FDD"))));

    public static readonly Piece Itch = Effect("Itch", pen =>
    {
        // Three dashes, 45 degrees apart, fan out from (-8, 2). Each starts 7 away from that point
        // and ends at 15.
        foreach (var degrees in new[] { -60f, -15, 30 })
            pen.At(-8, 2, degrees, 1, () => Rimmed(pen, Paths.Ribbon(2.6f, 7, 0, 15, 0), Orange));
    });

    /// <summary>Withered, since it flies in every season.</summary>
    public static readonly Piece DryLeaf = Effect("DryLeaf", pen => Solid(pen, Paths.Blob(-7, 0, 0, -4, 7, 0, 0, 4), Clay));

    public static readonly Piece Star = Effect("Star", pen => Solid(pen, Paths.Star(7.5f, .5f), Sun));

    /// <summary>
    /// The with expression copies the piece made by Effect, so IsLoose stays true and only IsSymbol
    /// is added.
    /// </summary>
    public static readonly Piece Note = Effect("Note", pen => Rimmed(
        pen, Paths.Oval(-3, 6, 4.6f, 3.6f).With(Paths.Poly(1, -.6f, 6, -.6f, -10, 8, -6, 8, -2, 1.8f, -4, 1.8f, 6)), Hex("8D74C8"))) with
    { IsSymbol = true };

    public static readonly Piece Snore = Effect("Snore", pen => Rimmed(
        pen, Paths.Poly(1, -6, -7, 6, -7, 6, -4, -1, 4, 6, 4, 6, 7, -6, 7, -6, 4, 1, -4, -6, -4), Hex("7F93DC"))) with
    { IsSymbol = true };

    public static readonly Piece Anger = Effect("Anger", pen =>
    {
        // One bent stroke is repeated at 15, 105, 195 and 285 degrees, which leaves a gap in the
        // middle.
        for (var i = 0; i < 4; i++)
            pen.At(0, 0, 90 * i + 15, 1, () => pen.Stroke(Red, 2.8f, 2.6f, -9, 3.8f, -3.8f, 9, -2.6f));
    });

    public static readonly Piece Talk = Small("Talk", pen =>
    {
        Solid(pen, Paths.Oval(0, 0, 14, 10).With(Paths.Poly(1, 2, 6, 13, 14, 10, 3)), White);
        BodyMarks.Dots(pen, Rose, (-6, 0, 2), (0, 0, 2), (6, 0, 2));
    });

    /// <summary>Null for <see cref="Prop.Usual"/> and <see cref="Prop.None"/>.</summary>
    public static Piece? Of(Prop prop) => prop switch
    {
        Prop.Cone => Cone,
        Prop.Book => Book,
        Prop.Cup => Cup,
        Prop.Bone => Bone,
        Prop.Ball => Ball,
        Prop.Yarn => Yarn,
        Prop.Apple => Apple,
        Prop.Carrot => Carrot,
        Prop.Cookie => Cookie,
        Prop.Cake => Cake,
        Prop.Flower => Flower,
        Prop.Flyer => Flyer,
        Prop.Fish => Fish,
        Prop.Gift => Gift,
        Prop.Heart => BigHeart,
        Prop.Snowflake => Snowflake,
        _ => null,
    };

    /// <summary>
    /// Starts at the lower tip, goes up the left side to the notch at (0, -5) and down the right
    /// side. The right side uses the mirrored control points in reverse order, so a change on one
    /// side must be repeated that way on the other.
    /// </summary>
    public static void DrawHeart(Pen pen) => Solid(pen, Paths.Build(path =>
    {
        path.MoveTo(0, 9);
        path.CubicTo(-17, -2, -7, -14, 0, -5);
        path.CubicTo(7, -14, 17, -2, 0, 9);
        path.Close();
    }), Hex("FF6687"), () => Gloss(pen, -4.5f, -4));

    /// <summary>
    /// The usual bounds, 64 by 66 around the grip. A prop that reaches further calls Large with
    /// bounds of its own.
    /// </summary>
    private static Piece Small(string key, Action<Pen> draw) => Large(key, new(-32, -34, 32, 32), draw);

    private static Piece Large(string key, SKRect bounds, Action<Pen> draw) => Piece.Outlined(key, bounds, draw);

    /// <summary>
    /// Skips Piece.Outlined, so an effect has just the rim that its own drawing gives it.
    /// </summary>
    private static Piece Effect(string key, Action<Pen> draw) => new(key, new(-14, -14, 14, 14), draw) { IsLoose = true };

    private static void DrawDrop(Pen pen, SKColor color, SKColor rim)
    {
        // The same path is filled and then lined, and is disposed only after both.
        using var drop = Paths.Mirror(0, -6, 2, -2, 4, 2, 0, 5.4f);
        pen.Fill(drop, color);
        pen.Line(drop, rim, 1.1f);
    }

    /// <summary>
    /// The marks go to pen.Flat together with the shape, and the rim is drawn after them. So the
    /// rim also stays visible over marks that reach beyond the outline.
    /// </summary>
    private static void Solid(Pen pen, SKPath path, SKColor color, Action? marks = null)
    {
        pen.Flat(path, color, marks, 2.2f);
        pen.Line(path, color.Line(), 1.1f);
    }

    private static void Rimmed(Pen pen, SKPath path, SKColor color)
    {
        // The white line is centred on the outline, and the fill then covers its inner half. What
        // stays is a white border 1.7 wide.
        pen.Line(path, White, 3.4f);
        pen.Fill(path, color);
    }

    private static void Gloss(Pen pen, float x, float y) => pen.Oval(x, y, 2.4f, 1.7f, SKColors.White.Opacity(.75f));
}
