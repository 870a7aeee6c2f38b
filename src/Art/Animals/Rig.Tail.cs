using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>The tail, which turns around its root at (0, 0).</summary>
internal sealed partial class Rig
{
    private static readonly float[] SweptTail = [0, 0, 13, -3, 23, -14, 24, -29, 17, -44];
    private static readonly float[] CatTail = [0, 0, 13, -3, 22, -14, 22, -27, 23, -38, 31, -44];
    private static readonly float[] ShortTail = [0, 0, 13, -3, 23, -13, 25, -28];
    private static readonly float[] CurledTail = [-2, 3, 10, -1, 18, -11, 15, -22, 5, -22, 3, -13];
    private static readonly float[] WrappedTail = [0, 0, 1, 9, -11, 14, -27, 15, -41, 12];

    private void AddTail()
    {
        if (breed.Tail == Tail.None || posture.IsCut)
            return;
        var wraps = posture.WrapsTail && breed.Tail is not (Tail.Nub or Tail.Curl);
        Add(Bone.Tail, Cut($"Tail {wraps}", new(-72, -68, 62, 40), pen => DrawTail(pen, wraps)));
    }

    private void DrawTail(Pen pen, bool wraps)
    {
        if (breed.Tail == Tail.Nub)
        {
            var radius = breed.Coat == Coat.Curly ? 11 : 8;
            pen.Part(Paths.Fluffy(Paths.Oval(8, -5, radius, radius), 9, .26f), breed.TailFur ?? breed.Fur, shade: 3);
            return;
        }
        if (breed.Tail == Tail.Curl)
        {
            DrawCurledTail(pen);
            return;
        }
        var curve = wraps ? WrappedTail : breed.Tail switch { Tail.Long => CatTail, Tail.Thin => ShortTail, _ => SweptTail };
        using var tail = breed.Tail switch
        {
            Tail.Thin => Fur.Tube(curve, 5.5f, 4.6f, 2.2f),
            Tail.Plume => Plume(curve),
            Tail.Bushy => Fur.Tube(curve, 5, 9, 12, 11.5f, 6.5f),
            _ => Fur.Tube(curve, 5 * Girth, 4.8f * Girth, 5.4f * Girth),
        };
        pen.Part(tail, breed.Fur, () => DrawTailMarks(pen, curve), shade: 3);
    }

    /// <summary>A brush with a pointed tip and three locks on its outer side.</summary>
    private SKPath Plume(float[] curve)
    {
        using var line = Paths.Curve(false, curve);
        using var measure = new SKPathMeasure(line);
        var fullness = breed.Snout == Snout.Cat && curve != WrappedTail ? 1.2f : 1;
        var plume = Fur.Tube(curve, 4.6f, 7, 9.6f * fullness, 10 * fullness, 7.6f * fullness, 1.6f);
        var side = curve == WrappedTail ? 1 : -1;
        foreach (var share in (float[])[.24f, .44f, .64f])
        {
            measure.GetPositionAndTangent(measure.Length * share, out var point, out var tangent);
            Vector2 at = point, along = tangent, outwards = new Vector2(along.Y, -along.X) * side * fullness;
            var (middle, tip) = (at + outwards * 5.5f + along * 4, at + outwards * 8.5f + along * 12.5f);
            plume = plume.With(Fur.Tube([at.X, at.Y, middle.X, middle.Y, tip.X, tip.Y], 6, 5.4f, 1.4f));
        }
        return plume;
    }

    private void DrawCurledTail(Pen pen)
    {
        var isFluffy = breed.Coat != Coat.Short;
        using var ring = Paths.Oval(10, -14, isFluffy ? 17 : 12.5f, isFluffy ? 18 : 13.5f).With(Fur.Tube(CurledTail[..6], 6, 7));
        pen.Part(isFluffy ? Coated(ring, 12) : ring, breed.Fur, () => pen.Oval(7, -15, 8, 8, breed.Soft), shade: 3);
        pen.Fill(Fur.Tube([2, -3, 12, -8, 14, -17, 8, -20, 5, -15], .9f, 1, .4f), Fur.LineOf(breed.Fur));
    }

    private void DrawTailMarks(Pen pen, float[] curve)
    {
        pen.Fill(Paths.Fluffy(Paths.Oval(curve[^2], curve[^1], 14, 13), 9, .3f), breed.TailFur ?? breed.Fur);
        using var line = Paths.Curve(false, curve);
        using var measure = new SKPathMeasure(line);
        for (var i = 1; breed.Rings && i < 5; i++)
        {
            measure.GetPositionAndTangent(measure.Length * (i + .6f) / 5, out var at, out var along);
            var across = new Vector2(along.Y, -along.X) * (breed.Tail == Tail.Long ? 6 : 12);
            var middle = at + along + along;
            pen.Stroke(breed.Mark, 4.6f, at.X - across.X, at.Y - across.Y, middle.X, middle.Y, at.X + across.X, at.Y + across.Y);
        }
    }
}
