using SkiaSharp;

namespace Art;

/// <summary>Pictures of a breed that don't move.</summary>
public static class Stills
{
    public const float HeadWidth = 116;

    private static readonly SKColor Unknown = Tone.Hex("B9A6B8");

    private static readonly (float X, float Y)[] Toes = [(-10.5f, -4), (-4.2f, -10.5f), (4.6f, -10.2f), (10.8f, -3.4f)];

    /// <summary>The head from the front, around (0, 0).</summary>
    public static Piece Head(Breed breed, Mood mood) => new($"{breed.Key} head", new(-100, -120, 100, 80), pen =>
    {
        var rig = new Animal(breed, Pose.Window, Motion: new(Mood: mood));
        pen.At(0, -rig.Puppet.Head.Y, 0, 1, () => rig.DrawHead(pen));
    });

    public static Piece Silhouette(Breed breed) => new($"{breed.Key} silhouette", new(-100, -180, 100, 20), pen =>
    {
        pen.Canvas.SaveLayer();
        new Animal(breed, Pose.Sit).Draw(pen);
        pen.Canvas.DrawColor(Unknown, SKBlendMode.SrcIn);
        pen.Canvas.Restore();
    });

    /// <summary>
    /// At the scale of the body, with the palm at (0, 0). Open, it is the raised arm, whose shoulder goes behind the body.
    /// Closed, it is only the back of the paw, which covers the open one and what that holds.
    /// </summary>
    public static Piece Paw(Breed breed, bool isClosed) => new($"{breed.Key} paw", new(-68, -24, 24, 46), pen =>
    {
        var color = breed.Socks ?? breed.Fur;
        var paw = Toes.Aggregate(Paths.Oval(0, 1, 13.5f, 12.5f), (path, toe) => path.With(Paths.Oval(toe.X, toe.Y, 5.2f, 5.6f)));
        if (isClosed)
        {
            pen.Part(paw, color);
            foreach (var x in (float[])[-7, 0, 7])
                pen.Stroke(Fur.LineOf(color), 1.2f, x * 1.1f, MathF.Abs(x) * .5f - 12, x * .8f, MathF.Abs(x) * .3f - 5);
            return;
        }
        var arm = Fur.Tube([0, 2, -5, 15, -14, 23, -28, 18, -44, 10], 9.5f, 10, 10.5f, 11).With(paw);
        pen.Part(arm, breed.Fur, () => pen.Fill(Paths.Fluffy(Paths.Oval(0, -4, 22, 21), 8, .25f), color));
        var pad = Fur.PadOf(breed);
        pen.Fill(Paths.Mirror(0, -2.5f, 3.8f, -1, 7, 4, 5.6f, 7.6f, 2, 7.4f, 0, 7.2f), pad.Light(.3f), pad);
        pen.Oval(-2, .8f, 1.6f, 1, SKColors.White.Opacity(.55f));
        foreach (var (x, y) in Toes)
            pen.Fill(Paths.Oval(x * .88f, y * .86f, 2.5f, 3), pad.Light(.3f), pad);
    });
}
