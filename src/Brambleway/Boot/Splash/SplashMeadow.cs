/*
 * Paints sky, clouds and land from back to front, clipped to the box, so later shapes cover
 * earlier ones. Paint measures the sky from the top of the box, then moves the origin to the
 * middle of the lower edge for the land, where y is negative upward. The width picks DrawLand or
 * DrawWideLand, while SplashShape decides separately whether DrawStand follows. The snow ramp
 * travels on the brush, from which the helpers choose ground, grass, path and guests.
 */
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>The meadow behind the posts. A landscape window also shows the stand with its guests.</summary>
public static class SplashMeadow
{
    public static readonly SKColor Sky = Tone.Hex("74C9F6");
    private static readonly SKColor Haze = Tone.Hex("E9F8F0");

    /// <summary>Over the lower edge.</summary>
    private const float Horizon = 900;

    private const float WidestPhone = 1240;

    private static readonly (int Shape, float X, float Y, float Width)[] Clouds =
    [
        (0, 450, 520, 400), (1, -460, 580, 360), (3, -400, 90, 260), (2, 430, 70, 300), (2, -1150, 420, 460), (0, 1130, 180, 420),
        (1, 1500, 560, 520), (3, -1600, 180, 380),
    ];

    public static void Paint(Pen pen, SKRect box, Ramp? snow)
    {
        var brush = new Brush(pen.Canvas) { Snow = snow };
        var shape = new SplashShape(box.Width, box.Height);
        using var all = Bodies.Round(box, 0);
        brush.Inside(all, () =>
        {
            // The sky ends 840 above the lower edge, 60 below the horizon. The outlines of the
            // hills have their points at 888 or higher, so no gap opens between the two.
            brush.Fill(Paths.Rect(box.Left, box.Top, box.Width, box.Height - Horizon + 60, 0), Sky, Haze);
            brush.Wash(box.MidX, box.Top + 260, 700, 330, Tone.White, .55f);
            // Leaves out clouds that lie wholly beyond the sides. In a box from 0 to 1080, the
            // cloud at 450 is drawn (450 - 200 < 540), the one at -1150 is not (1150 - 230 = 920).
            foreach (var (cloud, x, y, width) in Clouds.Where(each => MathF.Abs(each.X) - each.Width / 2 < box.MidX))
                brush.Cloud(box.MidX + x, box.Top + y, width, cloud);
            brush.At(box.MidX, box.Bottom, 0, 1, () =>
            {
                // Independent of the test for the stand below: a window of 1300 by 1200 gets the
                // wide land but no stand, as 1300 is not above 1.2 * 1200.
                if (box.Width < WidestPhone)
                    DrawLand(brush);
                else
                    DrawWideLand(brush, box.Width / 2, shape.IsWide);
                // TitleX is the middle of the space beside the post, so half of TitleRoom is what
                // the stand has on either side: 500 in a window 2000 wide.
                if (shape.IsWide)
                    brush.At(shape.TitleX, 0, 0, 1, () => DrawStand(brush, shape.TitleRoom / 2));
            });
            if (brush.IsWinter)
            {
                brush.Scatter(box.MidX, box.MidY, box.Width / 2, box.Height / 2, (int)(box.Width / 12), (x, y) =>
                    brush.Glow(x, y, brush.Between(6, 13), Tone.White));
            }
        });
    }

    /// <summary>The origin is the middle of the lower edge.</summary>
    private static void DrawLand(Brush brush)
    {
        // Pairs of x and y. They reach 640 to each side, past the 620 of the widest box drawn
        // here, so the ends stay out of view.
        float[] hills = [-640, 4 - Horizon, -330, -44 - Horizon, 40, 6 - Horizon, 360, -32 - Horizon, 640, -Horizon];
        brush.Woods(70, Ramp.Summer.Behind(Haze, .4f), hills);
        brush.Blend(Brush.Below(0, hills), isAcross: false, Ground(brush)[.95f], Ground(brush)[.7f], Ground(brush)[.35f]);
        brush.Tree(-520, -620, 620, Ramp.Blossom, Ramp.Bark);
        brush.Tree(530, -600, 580, Ramp.Spring, Ramp.Bark);
        Grow(brush, 0, -250, 760, 330, 240);
        brush.Flowers(0, -330, 640, 90, 44, 9, Tone.White, Tone.Sun, Tone.Pink);
        DrawPath(brush, -620, -250, -300, -205, 0, -196, 300, -205, 620, -250);
        foreach (var side in Paths.Sides)
        {
            brush.Bush(side * 500, -350, 105, Ramp.Summer, side < 0 ? Tone.White : Tone.Pink);
            brush.Lupins(side * 500, -40, 60, 5, 150, Ramp.Violet, Ramp.Blossom);
            brush.Bush(side * 490, 40, 130, Ramp.Summer, side < 0 ? Tone.Pink : Tone.White);
        }
    }

    /// <summary>The post covers the trees on the right, but for a small one beside it.</summary>
    private static void DrawWideLand(Brush brush, float half, bool hasPost)
    {
        // The x values grow with the window, which stretches the same waves, and the ends lie 20
        // outside the box.
        float[] hills =
        [
            -half - 20, -10 - Horizon, -half * .62f, -80 - Horizon, -half * .2f, 12 - Horizon, half * .2f, -64 - Horizon, half * .6f, 10 - Horizon,
            half + 20, -50 - Horizon,
        ];
        brush.Woods(90, Ramp.Summer.Behind(Haze, .6f), -half, -50 - Horizon, -half / 3, -74 - Horizon, half / 4, -40 - Horizon, half, -70 - Horizon);
        brush.Woods(70, Ramp.Summer.Behind(Haze, .35f), hills);
        var ground = Ground(brush);
        brush.Blend(Brush.Below(0, hills), isAcross: false, ground[.95f], ground[.7f], ground[.35f]);
        brush.Scatter(0, -420, half, 400, 40, (x, y) => brush.Wash(x, y, 280, 70, Ground(brush)[brush.OneOf(.15f, 1)], .45f));
        (float X, float Y, float Height, Ramp Leaves)[] left =
            [(640 - half, -760, 420, Ramp.Spring), (380 - half, -700, 520, Ramp.Spring), (110 - half, -600, 720, Ramp.Blossom)];
        (float X, float Y, float Height, Ramp Leaves)[] right = hasPost
            ? [(half - 88, -730, 320, Ramp.Blossom)]
            : [(half - 620, -770, 400, Ramp.Maple), (half - 330, -690, 560, Ramp.Spring), (half - 60, -580, 720, Ramp.Blossom)];
        foreach (var (x, y, height, leaves) in left.Concat(right))
            brush.Tree(x, y, height, leaves, Ramp.Bark);
        // The counts grow with the width to keep the density about even: a half of 1000 gives 333
        // tufts and 76 flowers.
        Grow(brush, 0, -300, half * 1.1f, 400, (int)(half / 3));
        brush.Flowers(0, -400, half, 150, (int)(half / 13), 9, Tone.White, Tone.Sun, Tone.Pink);
        DrawPath(brush, -half - 80, -270, -half / 2, -205, 0, -230, half / 2, -190, half + 80, -260);
        foreach (var side in Paths.Sides)
        {
            brush.Bush(side * (half - 70), -370, 120, Ramp.Summer, side < 0 ? Tone.White : Tone.Pink);
            brush.Bush(side * (half - 250), -340, 80, Ramp.Summer, Tone.White, Tone.Sun);
            brush.Lupins(side * (half - 260), -20, 110, 9, 170, Ramp.Violet, Ramp.Blossom);
            brush.Bush(side * (half - 90), 40, 150, Ramp.Summer, side < 0 ? Tone.Pink : Tone.White);
        }
    }

    /// <summary>
    /// Lets the land use the same stops in both seasons: without snow on the brush, they are taken
    /// from the lawn.
    /// </summary>
    private static Ramp Ground(Brush brush) => brush.Snow ?? Ramp.Lawn;

    /// <summary>Tufts of grass, which the snow covers.</summary>
    private static void Grow(Brush brush, float x, float y, float rx, float ry, int count)
    {
        if (!brush.IsWinter)
            brush.Scatter(x, y, rx, ry, count, (x, y) => brush.Tuft(x, y, brush.Between(16, 28), Ramp.Lawn[brush.OneOf(.2f, .95f)]));
    }

    /// <summary>The stand at the path with its guests, and a table beside it if there is room for one.</summary>
    private static void DrawStand(Brush brush, float room)
    {
        // The room is .36 * width - 220, so these two appear from a width of about 2723 on, and
        // the snowman or table from about 3195.
        if (room > 760)
        {
            // On their way to the stand
            new CastMember("Leo", Pose.FlyKite, Facing.Right, 470, -560, 1.05f).Draw(brush);
            new CastMember("Oreo", Pose.Run, Facing.Left, 730, -650, 1.05f).Draw(brush);
        }
        if (room > 930 && brush.IsWinter)
            brush.Snowman(890, -350, 1.9f, Tone.Coral);
        else if (room > 930)
            FrontTable.Draw(brush, 890, -360, 1.9f);
        brush.Snowy(new(-360, -950, 360, -260), () => new FrontStand(brush, FrontStand.OwnAwning, 1.9f).Draw(0, -330));
        // Drawn after the stand, so that the guests are in front of it. Toffee keeps 115 from the
        // end of the room: with 500 it is at -385, from 675 on it stays at -560.
        CastMember[] cast =
        [
            new(new(Helpers.Penny, Pose.Wave) { Costumes = Helpers.PennyUniform }, -345, -320, 1.9f),
            new("Goldie", Pose.Lick, Facing.Left, 360, -320, 1.8f),
            new("Toffee", Pose.Lick, Facing.Right, -MathF.Min(560, room - 115), -285, 1.6f),
            new(brush.IsWinter ? "Brandy" : "Snow", Pose.Cheer, Facing.Left, 580, -285, 1.6f),
        ];
        foreach (var member in cast)
            member.Draw(brush);
    }

    private static void DrawPath(Brush brush, params float[] xy)
    {
        using var path = Paths.Curve(false, xy);
        // The narrower stroke must come second: it leaves (150 - 138) / 2 = 6 of the darker one as
        // an edge on each side. The pebbles stray at most 56 from the middle, within the lighter
        // stroke.
        brush.Line(path, brush.Frosted(Tone.Hex("DDB67E")), 150);
        brush.Line(path, brush.Frosted(Tone.Hex("F8E2B2")), 138);
        Brush.Along(path, 34, (x, y, _) => brush.Oval(x, y + brush.Between(-56, 56), brush.Between(4, 11), 4, brush.Frosted(Tone.Hex("E6C48E"))));
    }
}
