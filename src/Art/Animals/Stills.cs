using SkiaSharp;

namespace Art;

/// <summary>Pictures of a breed that don't move.</summary>
public static class Stills
{
    public const float HeadWidth = 116;

    private static readonly SKColor Unknown = Tone.Hex("B9A6B8");

    /// <summary>The toes of an open paw, and the fingers of a closed one.</summary>
    private static readonly (float X, float Y)[] Spread = [(-23, -9), (-10, -23), (10, -23), (23, -9)];
    private static readonly (float X, float Y)[] Bent = [(-15, -13), (0, -17), (15, -13)];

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

    /// <summary>The paw that reaches up: open it shows its pads, closed it holds what is drawn behind it at (0, 0).</summary>
    public static Piece Paw(Breed breed, bool isClosed) => new($"{breed.Key} paw", new(-60, -50, 60, 275), pen =>
    {
        var toes = isClosed ? Bent : Spread;
        var arm = Fur.Tube([0, 10, 1, 80, 0, 160, 0, 236], 21, 24, 28, 31).With(Paths.Oval(0, 3, 29, 26));
        arm = toes.Aggregate(arm, (path, toe) => path.With(Paths.Oval(toe.X, toe.Y, 11, 12)));
        var paw = breed.Socks ?? breed.Fur;
        pen.Part(arm, breed.Fur, () =>
        {
            pen.At(0, 105, 0, .9f, 2, () => breed.Pattern?.Invoke(pen, breed));
            pen.Fill(Paths.Fluffy(Paths.Oval(0, -4, 50, 50), 15, .25f), paw);
        });
        if (isClosed)
        {
            foreach (var s in Paths.Sides)
                pen.Stroke(Fur.LineOf(paw), 1.8f, 8 * s, -24, 8.5f * s, -16, 7.5f * s, -8);
            return;
        }
        var pad = Fur.PadOf(breed);
        pen.Fill(Paths.Mirror(0, -6, 8, -3, 15, 8, 12, 16, 4, 15.5f, 0, 15), pad.Light(.3f), pad);
        pen.Oval(-4, 1, 3.4f, 2.2f, SKColors.White.Opacity(.55f));
        foreach (var (x, y) in toes)
            pen.Fill(Paths.Oval(x * .92f, y * .9f, 5.4f, 6.4f), pad.Light(.3f), pad);
    });
}
