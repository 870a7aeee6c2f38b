using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>What a wide window shows around a celebration: a lawn with bunting above it, and animals on both sides.</summary>
public sealed class Celebration(SKColor light, params AnimalImage[] guests) : WideWindowOnly(
[
    new Drawing("Bunting", AwardLawn.Bunting) { Pin = new(.5f, 1), Wide = true, Height = 330 },
    new Drawing($"Lawn {light}", (pen, box) => AwardLawn.Lawn(pen, box, light)) { Pin = new(.5f, 0), Wide = true, Height = 960 },
    .. guests,
])
{
    /// <param name="side">At the left (-1) or right (1) edge of the window.</param>
    public static AnimalImage Guest(Actor actor, int side, float fromEdge, float up, float height = 400)
    {
        actor.Facing = side < 0 ? Facing.Right : Facing.Left;
        actor.Mood = Mood.Happy;
        return new(actor, height) { Pin = new(side < 0 ? 0 : 1, 0), Pivot = new(.5f, 0), AnchoredPosition = new(-side * fromEdge, up) };
    }
}
