using SkiaSharp;

namespace Art;

/// <summary>Pictures of a breed that don't move.</summary>
public static class Stills
{
    public const float HeadWidth = 116;

    /// <summary>Laid over a drawing, it leaves only a shape with its lines.</summary>
    public static readonly SKColor Unknown = Tone.Hex("AE98B4").Opacity(.84f);

    /// <summary>The head from the front, around (0, 0).</summary>
    public static Piece Head(Breed breed, Mood mood) => new($"{breed.Key} head", new(-100, -120, 100, 80), pen =>
    {
        var animal = new Animal(breed, Pose.Window, Motion: new(Mood: mood));
        pen.At(0, -animal.Puppet.Head.Y, 0, 1, () => animal.DrawHead(pen));
    });

    public static Piece Silhouette(Breed breed) => new($"{breed.Key} silhouette", new(-100, -180, 100, 20), pen =>
    {
        pen.Canvas.SaveLayer();
        new Animal(breed, Pose.Sit, Motion: new(Mood: Mood.Happy)).DrawShape(pen);
        pen.Canvas.DrawColor(Unknown, SKBlendMode.SrcATop);
        pen.Canvas.Restore();
    });
}
