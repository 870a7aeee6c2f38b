using SkiaSharp;

namespace Art;

/// <content>Trimmings: what is strewn over things, what hangs on a line, what burns.</content>
public sealed partial class Iso
{
    /// <summary>Draws an upright thing that looks to the left, and to the right when it is flipped.</summary>
    public void Facing(Point3 point, Action draw, float scale = 1)
    {
        var foot = Point(point);
        At(foot.X, foot.Y, 0, flipped ? -scale : scale, scale, draw);
    }

    /// <summary>Draws things spread evenly over an oval, which is so many pixels wide and high to each side.</summary>
    public void Strew(Point3 middle, float width, float height, int count, Action<int> draw)
    {
        const float goldenAngle = 2.4f;
        var center = Point(middle);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * goldenAngle);
            var reach = MathF.Sqrt((i + .5f) / count);
            At(center.X + cos * reach * width, center.Y + sin * reach * height, 0, 1, () => draw(i));
        }
    }

    /// <summary>Draws things at even distances along a <see cref="Rope"/>.</summary>
    public void Hang(Point3 from, Point3 to, float sag, int count, Action<int> draw)
    {
        for (var i = 0; i < count; i++)
        {
            var share = (i + 1f) / (count + 1);
            var point = from.Toward(to, share);
            At(point with { Z = point.Z - sag * 4 * share * (1 - share) }, () => draw(i));
        }
    }

    /// <summary>A small flame with its light; size 1 is a candle's.</summary>
    public void Flame(Point3 foot, float size = 1)
    {
        var point = Point(foot);
        Shine(point.X, point.Y - 7 * size, 26 * size, Tone.Sun, .75f);
        At(point.X, point.Y, 0, size, () =>
        {
            Fill(Paths.Blob(0, 1, -5, -4, -3, -10, 1, -18, 4, -9, 5, -4), Tone.Hex("FF9A3C"), Tone.Hex("FFC24A"));
            Fill(Paths.Blob(0, 0, -2.6f, -4, 0, -10, 2.8f, -4), SKColors.White.Mix(Tone.Sun, .3f));
        });
    }
}
