using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// A piece for the park on a round stage. The middle of its footprint is at the element's position. A piece whose front would stand
/// off the stage is higher.
/// </summary>
public sealed class Exhibit(string key, Item item) : Element("Exhibit")
{
    /// <summary>Design units that a piece may be wide, which is most of the stage.</summary>
    private const float MostWidth = 400;

    /// <summary>From its front to its top.</summary>
    private const float MostHeight = 520;

    /// <summary>From the element's position down to where the front of a piece may stand.</summary>
    private const float MostFront = 76;

    private const float ProbeScale = .2f;

    private Sprite? sprite;

    protected override void Draw(Painter painter)
    {
        sprite ??= Order(Scene!.Stage.SpriteCache, item);
        painter.Draw(sprite, SKColors.White);
    }

    private Sprite Order(SpriteCache spriteCache, Item shown) => spriteCache.Get($"Exhibit {key}", scale => Render(shown, scale));

    private static (SKImage Image, SKPoint Pivot) Render(Item item, float scale)
    {
        var middle = Grid.Point(item.Width / 2f, item.Depth / 2f);
        using var recording = new Recording(item);
        var (probe, back) = recording.Render(ProbeScale, recording.DrawBody);
        var (width, height) = (probe.Width / ProbeScale, probe.Height / ProbeScale);
        probe.Dispose();
        var size = scale * MathF.Min(MostWidth / width, MostHeight / height);
        var front = (height - back.Y / ProbeScale - middle.Y) * size;
        var lift = MathF.Max(front - MostFront * scale, 0);
        var (image, corner) = recording.Render(size, canvas =>
        {
            // The long shadow of the park would reach across the stage.
            if (!item.Flat)
                Goods.DrawFoot(new Pen(canvas), recording.Contact);
            recording.DrawBody(canvas);
            recording.DrawFrame(canvas, 0);
        });
        return (image, new(corner.X + middle.X * size, corner.Y + middle.Y * size + lift));
    }
}
