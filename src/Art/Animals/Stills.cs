using SkiaSharp;

namespace Art;

/// <summary>Pictures of a breed that don't move.</summary>
public static class Stills
{
    public const float HeadWidth = 116;

    /// <summary>The head from the front, around (0, 0).</summary>
    public static Piece Head(Breed breed, Mood mood) => new($"{breed.Key} head", new(-100, -120, 100, 80), pen =>
    {
        var animal = new Animal(breed, Pose.Window, Motion: new(Mood: mood));
        pen.At(0, -animal.Puppet.Head.Y, 0, 1, () => animal.DrawHead(pen));
    });

    /// <summary>The shape of a sitting animal in one plum tone, lit from above.</summary>
    public static Piece Silhouette(Breed breed) => new($"{breed.Key} silhouette", new(-100, -180, 100, 20), pen =>
    {
        using var cover = new SKPaint { Color = Tone.Hex("7A6296").Opacity(.88f), BlendMode = SKBlendMode.SrcATop };
        using var light = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new(-30, -150), new(20, 0), [Tone.White.Opacity(.26f), Tone.White.Opacity(0), Tone.Ink.Opacity(.12f)], SKShaderTileMode.Clamp),
            BlendMode = SKBlendMode.SrcATop,
        };
        var animal = new Animal(breed, Pose.Sit, Motion: new(Mood: Mood.Happy));
        animal.DrawShadow(pen);
        pen.Canvas.SaveLayer();
        animal.DrawShape(pen);
        pen.Canvas.DrawPaint(cover);
        pen.Canvas.DrawPaint(light);
        pen.Canvas.Restore();
    });
}
