using SkiaSharp;

namespace Art;

/// <summary>Pictures of a breed that don't move.</summary>
public static class Stills
{
    public const float HeadWidth = 116;

    private static readonly SKColor Unknown = Tone.Hex("A992AB");

    private static readonly (float X, float Y)[] Toes = [(-8.2f, -3), (-3.3f, -8.2f), (3.6f, -8), (8.4f, -2.6f)];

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
    /// At the scale of the body, with the palm at (0, 0). Open, it is the raised forearm, whose elbow goes behind the sill.
    /// Closed, it is only the back of the paw, which covers the open one and what that holds.
    /// </summary>
    public static Piece Paw(Breed breed, bool isClosed) => new($"{breed.Key} paw", new(-48, -24, 24, 56), plain =>
    {
        var pen = new CloseUpPen(plain.Canvas);
        var color = breed.Socks ?? breed.Fur;
        var paw = Toes.Aggregate(Paths.Oval(0, 0, 11.5f, 11), (path, toe) => path.With(Paths.Oval(toe.X, toe.Y, 4.2f, 4.6f)));
        if (isClosed)
        {
            pen.Part(Paths.Oval(0, -.5f, 13, 12.6f), color, shade: 2.5f);
            foreach (var y in (float[])[-4.5f, 3])
                pen.Stroke(Fur.LineOf(color), .9f, 12.2f, y, 9, y - .6f, 6, y - .2f);
            return;
        }
        var arm = Fur.Tube([0, 2, -4, 13, -10, 24, -17, 36], 9.6f, 10.6f, 11.6f, 12.4f, 12.4f).With(paw);
        pen.Part(arm, breed.Fur, () => pen.Fill(Paths.Fluffy(Paths.Oval(0, -5, 20, 18), 8, .25f), color));
        var pad = Fur.PadOf(breed);
        pen.Fill(Paths.Mirror(0, -2.2f, 3.2f, -1, 5.8f, 3.2f, 4.6f, 6.2f, 1.8f, 6, 0, 5.8f), pad.Light(.3f), pad);
        pen.Oval(-2, .8f, 1.6f, 1, SKColors.White.Opacity(.55f));
        foreach (var (x, y) in Toes)
            pen.Fill(Paths.Oval(x * .88f, y * .86f, 2.1f, 2.5f), pad.Light(.3f), pad);
    });
}
