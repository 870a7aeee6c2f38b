/*
 * Places the panorama's moving details from the real clock, so a skipped frame causes no drift.
 * MapSheet.LayOut sets Land whenever it activates the scenery, and Draw relies on that.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>What moves on the panorama of the map: clouds, balloons, the sails of a mill.</summary>
public sealed class MapScenery() : Layers("Scenery")
{
    /// <summary>
    /// Runs parallel to MapPanorama.Details. A slot stays null until its detail is first shown.
    /// </summary>
    private readonly Sprite?[] sprites = new Sprite?[MapPanorama.Details.Count];

    public MapPanorama? Land { get; set; }

    protected override void Draw(Painter painter)
    {
        var space = painter.Space;
        var now = Scene!.Stage.Clocks.Real.Seconds;
        for (var i = 0; i < sprites.Length; i++)
        {
            var detail = MapPanorama.Details[i];
            if (!Land!.Shows(detail))
                continue;
            var shift = detail.Movement!(now);
            var (point, size) = Land.PlaceOf(detail, shift);
            var sprite = sprites[i] ??= SpriteOf(detail.Cutout);
            // Applied from left to right: size, turn, place, then the space of the sheet. Height
            // and angle change sign because the canvas counts downwards, so a point at (100, 40)
            // lands at (100, -40).
            painter.Space = Matrix3x2.CreateScale(detail.IsMirrored ? -size : size, size)
                * Matrix3x2.CreateRotation(-float.DegreesToRadians(detail.Turn + shift.Turn))
                * Matrix3x2.CreateTranslation(point.X, -point.Y)
                * space;
            painter.Draw(sprite, SKColors.White.WithAlpha((byte)(255 * shift.Opacity)));
        }
        // The loop replaced the painter's space, and whatever is drawn next would inherit the last
        // detail's.
        painter.Space = space;
    }

    private Sprite SpriteOf(Cutout cutout) =>
        Scene!.Stage.SpriteCache.Get($"Map {cutout.Name}", scale => MapPanorama.Render(cutout, scale));
}
