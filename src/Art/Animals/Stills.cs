using SkiaSharp;

namespace Art;

/// <summary>Pictures of a breed that don't move.</summary>
public static class Stills
{
    public const float HeadWidth = 116;

    private static readonly SKColor Unknown = Tone.Hex("A992AB");

    /// <summary>The head from the front, around (0, 0).</summary>
    public static Piece Head(Breed breed, Mood mood) => new($"{breed.Key} head", new(-100, -120, 100, 80), pen =>
    {
        var animal = new Animal(breed, Pose.Window, Motion: new(Mood: mood));
        pen.At(0, -animal.Puppet.Head.Y, 0, 1, () => animal.DrawHead(pen));
    });

    public static Piece Silhouette(Breed breed) => new($"{breed.Key} silhouette", new(-100, -180, 100, 20), pen =>
    {
        pen.Canvas.SaveLayer();
        new Animal(breed, Pose.Sit).DrawShape(pen);
        pen.Canvas.DrawColor(Unknown, SKBlendMode.SrcIn);
        pen.Canvas.Restore();
    });
}
