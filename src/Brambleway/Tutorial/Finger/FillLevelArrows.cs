/*
 * Keeps a pair of arrows on the kitchen's "Band" object, following its position after each update
 * and showing them only while it is active.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Two arrows that mark the band in which a pour should end.</summary>
public sealed class FillLevelArrows : Component
{
    [Inject] private readonly Kitchen kitchen = null!;

    private SceneObject? band;

    public static Element Build() => new Drawing(nameof(FillLevelArrows), 520, 100, Paint)
    {
        IsTouchable = false,
        Components = [new FillLevelArrows()],
    };

    protected override void LateUpdated(float seconds)
    {
        // Searched again each time until it is found, then kept; until then the arrows stay
        // transparent.
        band ??= kitchen.Object.FindActive("Band");
        ((Element)Object).Opacity = band is { IsActive: true } ? 1 : 0;
        if (band != null)
            Object.WorldPosition = band.WorldPosition;
    }

    private static void Paint(Pen pen, SKRect box)
    {
        foreach (var side in Paths.Sides)
        {
            // The side also mirrors the outline, whose tip is at its origin, so both arrows point
            // inwards. At a width of 520 the tips lie 184 from the middle.
            pen.At(box.MidX + side * (box.Width / 2 - 76), box.MidY, 0, side, 1, () =>
            {
                using var arrow = Paths.Poly(8, 0, 0, 52, -32, 52, 32);
                pen.Line(arrow, Theme.Paper, 16);
                pen.Shape(arrow, Theme.Pay, 4);
            });
        }
    }
}
