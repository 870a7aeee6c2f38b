/*
 * Scatters stars over the element's area and lets them pulse in size and opacity, all from one
 * shared picture. The same count and seed give the same pattern.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>White stars that twinkle over something won.</summary>
public sealed class Sparkles(int count, int seed = 1) : Layers("Sparkles")
{
    /// <summary>
    /// X and Y are shares of the area, so the stars spread with it; Z scales a star by .4 to 1.
    /// </summary>
    private readonly Vector3[] places = Draw(count, new Random(seed));
    private Sprite? spark;

    protected override void Draw(Painter painter)
    {
        var stage = Scene!.Stage;
        var area = Area;
        spark ??= Surface.Picture(
            stage.SpriteCache, "Spark", new(64, 64), (pen, box) => pen.At(box.MidX, box.MidY, 0, 1, () => pen.Sparkle(30)));
        var now = (float)stage.Clocks.Real.Seconds;
        for (var i = 0; i < places.Length; i++)
        {
            // Runs from .17 to 1, so a star never vanishes and the alpha fits a byte. The index
            // shifts the phase.
            var light = (MathF.Sin(now * 2.4f + i * 1.7f) + 1.4f) / 2.4f;
            var middle = new Vector2(area.Left + places[i].X * area.Width, area.Bottom + places[i].Y * area.Height);
            var size = new Vector2(spark.Extent.Width) * places[i].Z * light;
            painter.Draw(spark, Area.Around(middle, size), SKColors.White.WithAlpha((byte)(255 * light)));
        }
    }

    private static Vector3[] Draw(int count, Random random) =>
    [
        .. Enumerable.Range(0, count).Select(_ => new Vector3(
            random.NextSingle(), random.NextSingle(), .4f + random.NextSingle() * .6f)),
    ];
}
