using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A framed picture in a dialog: scenery from <see cref="Vignettes"/>, with animals and goods standing in it.</summary>
public sealed class Vignette : Drawing
{
    public Vignette(Action<PosterPen> scenery, float height, params Element[] figures)
        : base($"Vignette {Surface.NumberOf(scenery)}", (pen, box) => Paint(new(pen.Canvas), box, scenery))
    {
        Height = height;
        foreach (var figure in figures)
            Add(figure);
    }

    /// <summary>A happy animal that faces the player, so far from the middle and above the lower edge.</summary>
    public static AnimalImage Figure(BreedScriptableDictionary.Key breed, Pose pose, float size, float x, float y = 30, Prop prop = Prop.Usual) =>
        new(new Actor(breed, pose) { Facing = Facing.Front, Mood = Mood.Happy, Prop = prop }, size) { Pin = new(.5f, 0, x, y) };

    private static void Paint(PosterPen pen, SKRect box, Action<PosterPen> scenery)
    {
        using var frame = Bodies.Round(box, 32);
        pen.Inside(frame, () => pen.At(box.MidX, box.Bottom, 0, 1, () => scenery(pen)));
        pen.Line(frame, Theme.Hollow.Line(), 4);
    }
}
