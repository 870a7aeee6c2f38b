using SkiaSharp;

namespace Art;

/// <summary>Pictures of a breed that don't move.</summary>
public static class Stills
{
    public const float HeadWidth = 110;

    private static readonly SKColor Unknown = Tone.Hex("B9A6B8");

    public static Piece Head(Breed breed, Mood mood) => new($"{breed.Key} head", new(-90, -120, 90, 48), pen =>
        pen.At(0, 82, 0, 1, () => new Animal(breed, Pose.Window, Motion: new(Mood: mood)).Draw(pen)));

    public static Piece Silhouette(Breed breed) => new($"{breed.Key} silhouette", Rig.Bounds, pen =>
    {
        new Animal(breed, Pose.Sit).Draw(pen);
        pen.Canvas.DrawColor(Unknown, SKBlendMode.SrcIn);
    });

    public static Piece Paw(Breed breed, bool isClosed) => new($"{breed.Key} paw", new(-60, -50, 60, 270), pen =>
        pen.At(0, 0, 90, 1, () => Rig.DrawPaw(pen, breed, isClosed)));
}
