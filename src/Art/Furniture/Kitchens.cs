/*
 * Draws three counters of 3 by 2 cells that share Counter for body and worktop. The worktop fills
 * the whole width from 0 to 3 while the body stops .1 short on both sides, so neighbours join at
 * the top. The sink is painted whole, and its guest sits in the basin. The stove and the bar paint
 * only what stands behind the counter beforehand and leave the rest to Front, so that the counter
 * can cover the one who works there.
 */
using static Art.Tone;

namespace Art;

/// <summary>The parts of an outdoor kitchen, which fit side by side.</summary>
public static class Kitchens
{
    /// <summary>With clean plates beside the basin.</summary>
    public static readonly Item Sink = new(3, 2, iso =>
    {
        Counter(iso, .15f, 1.7f);
        // The face stands at the front of the counter, .15 + 1.7 = 1.85, so a change of the
        // counter's depth has to be repeated here.
        iso.OnLeft(.1f, 1.85f, 1, 2.8f, () =>
        {
            // The knobs lie 12 units inside the edges where the two doors meet.
            foreach (var (door, knob) in new[] { (16, 124), (144, 156) })
            {
                iso.Panel(door, 12, 120, 76, 8, Mint.Light(.3f), 1.6f, .6f);
                iso.Oval(knob, 46, 6, 6, Sun);
            }
        });
        iso.Box(.18f, .4f, .78f, 1.05f, 1.15f, .1f, Wood, round: .05f);
        foreach (var (i, color) in new[] { Sky, White, Rose }.Index())
            iso.SideBoard(.32f + .27f * i, .92f, 1.25f, .05f, Paths.Oval(0, -28, 33, 32), color);
        iso.At((.56f, .92f, 1.53f), () => iso.KeepSnowOff(Paths.Oval(0, 0, 27, 25)));
        iso.At((1.32f, .36f, 1.15f), () =>
        {
            iso.KeepSnowOff(Paths.Rect(-22, -64, 41, 72, 8));
            iso.Stroke(Sun.Shade(.5f), 8, 0, 0, 0, -34, 0, -52, 8, -58, 14, -50, 14, -40);
            // Narrower than the stroke before it and 1 unit further left, which leaves more of the
            // dark edge on the right.
            iso.Stroke(Sun, 5, -1, 0, -1, -34, -1, -52, 8, -59, 13.5f, -50, 13.5f, -40);
        });
        iso.Drum(1.92f, 1, .78f, 1.15f, .24f, White, taper: 1.06f, gloss: true);
        iso.Water(Foot.Circle(1.92f, 1, .7f), 1.39f, .1f, Hex("DCEBFA"), Water);
        iso.At((1.92f, 1, 1.39f), () => iso.KeepSnowOff(Paths.Oval(0, 0, 45, 26)));
        // The size runs through 5, 6, 7 and 8: i = 3 gives 15 % 4 = 3 and so 8.
        iso.Strew((1.75f, 1.2f, 1.36f), 17, 8, 7, i => Grooming.Bubble(iso, 5 + i * 5 % 4));
    })
    { Seats = [new((2.41f, 1.49f, 1.4f), Pose.Soak)] };

    /// <summary>The cook stands behind the stove.</summary>
    public static readonly Item Stove = new(3, 2, Stool)
    {
        Front = iso =>
        {
            Counter(iso, .72f, 1.15f);
            iso.OnLeft(.1f, 1.87f, 1, 2.8f, () =>
            {
                iso.Rect(84, 12, 112, 76, 12, Coral);
                iso.Rect(98, 36, 84, 40, 10, Hex("7A4A58"));
                iso.Fill(Paths.Blob(112, 74, 118, 50, 130, 60, 142, 46, 152, 60, 164, 52, 170, 74), Orange);
                for (var i = 0; i < 4; i++)
                    iso.Oval(104 + 24 * i, 24, 6, 6, White);
            });
            iso.Drum(.85f, 1.3f, .42f, 1.15f, .1f, Hex("7A6A92"), taper: 1.1f);
            iso.Bar((.85f, 1.6f, 1.22f), (.85f, 2.1f, 1.3f), .1f, DarkWood);
            iso.Drum(.85f, 1.3f, .32f, 1.25f, .02f, White);
            iso.Ball(.85f, 1.3f, 1.28f, .13f, Sun, squash: .7f);
            iso.Drum(2.05f, 1.3f, .4f, 1.15f, .42f, Red, gloss: true);
            iso.Drum(2.05f, 1.3f, .33f, 1.57f, .02f, Orange);
            iso.Ball(1.95f, 1.2f, 1.6f, .1f, Leaf, squash: .7f);
            iso.Ball(2.2f, 1.4f, 1.6f, .1f, White, squash: .7f);
        },
        Seats = [new((1.5f, .45f, .65f), Pose.Beg)],
    };

    /// <summary>The barkeeper mixes juice under an awning.</summary>
    public static readonly Item Bar = new(3, 2, iso =>
    {
        Stool(iso);
        // The posts end at 4.8, just under the awning, which slopes from 4.95 at the back to 4.6
        // at the front.
        iso.Bar((.2f, .2f, 0), (.2f, .2f, 4.8f), .1f, White);
        iso.Bar((2.8f, .2f, 0), (2.8f, .2f, 4.8f), .1f, White);
    })
    {
        Front = iso =>
        {
            Counter(iso, .72f, 1.15f);
            iso.OnLeft(.1f, 1.87f, 1, 2.8f, () =>
            {
                foreach (var (i, color) in new[] { Orange, Leaf, Sun }.Index())
                {
                    iso.Oval(58 + 82 * i, 48, 32, 32, color);
                    iso.Oval(58 + 82 * i, 48, 25, 25, color.Light(.7f));
                    // Four lines through the middle make eight segments. Half a turn is enough,
                    // since a line turned by 180 falls on itself.
                    for (var turn = 0; turn < 180; turn += 45)
                        iso.At(58 + 82 * i, 48, turn, 1, () => iso.Stroke(color, 3.5f, -23, 0, 23, 0));
                }
            });
            foreach (var (x, color) in new[] { (.5f, Orange), (1.2f, Rose), (1.9f, Leaf) })
            {
                iso.Drum(x, 1.45f, .15f, 1.15f, .42f, color, taper: 1.25f, gloss: true);
                iso.Bar((x, 1.45f, 1.5f), (x + .12f, 1.4f, 1.9f), .045f, White);
            }
            iso.Ball(2.45f, 1.15f, 1.3f, .17f, Orange);
            iso.Ball(2.6f, 1.45f, 1.3f, .17f, Sun);
            iso.Cloth(
                (0, .1f, 4.95f), (3, .1f, 4.95f), (3, 1.1f, 4.6f), (0, 1.1f, 4.6f), -.06f, 7, .25f, Coral, White);
        },
        Seats = [new((1.5f, .45f, .65f), Pose.Beg)],
    };

    private static void Stool(Iso iso) => iso.Drum(1.5f, .4f, .32f, 0, .35f, Coral);

    /// <summary>White stone on mint-green boards.</summary>
    private static void Counter(Iso iso, float y, float depth)
    {
        iso.Box(.1f, y, 2.8f, depth, 0, 1, Mint, round: .04f);
        iso.OnLeft(.1f, y + depth, 1, 2.8f, () => Boards(iso, 280));
        iso.OnRight(2.9f, y + depth, 1, depth, () => Boards(iso, depth * 100));
        iso.Box(0, y - .05f, 3, depth + .1f, 1, .15f, White, round: .06f);
    }

    private static void Boards(Pen pen, float width)
    {
        // A joint closer than 6 units to the corner is left out: a width of 280 ends with 252, and
        // 115 with 84, because 112 is not below 109.
        for (var x = 28f; x < width - 6; x += 28)
            pen.Stroke(Pine.Opacity(.45f), 3, x, 4, x, 96);
    }
}
