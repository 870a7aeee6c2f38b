using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// A piece for the park on a round stage. The middle of its footprint is at the element's position. A piece whose front would stand
/// off the stage is smaller and higher.
/// </summary>
public sealed class Exhibit(string key, Item item) : Element("Exhibit")
{
    /// <summary>Design units that the footprint may be wide, which is most of the stage.</summary>
    private const float Breadth = 480;

    /// <summary>From the element's position down to where the front of a piece may stand.</summary>
    private const float MostFront = 76;

    private const float LeastShare = .85f;

    private const float MostHeight = 480;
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
        var (probe, foot) = item.Render(ProbeScale);
        probe.Dispose();
        var height = foot.Y / ProbeScale + middle.Y;
        var size = scale * MathF.Min(Breadth / ((item.Width + item.Depth) * Grid.CellWidth / 2), MostHeight / height);
        using var recording = new Recording(item);
        var front = (Grid.Point(recording.Contact.Right, recording.Contact.Bottom).Y - middle.Y) * size;
        var share = front > MostFront * scale ? MathF.Max(MostFront * scale / front, LeastShare) : 1;
        var lift = MathF.Max(front * share - MostFront * scale, 0);
        size *= share;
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
