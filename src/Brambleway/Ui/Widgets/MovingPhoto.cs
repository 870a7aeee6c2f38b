using System.Numerics;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A piece for the park, as large as its box allows; water, flames and lights move as they do there.</summary>
public sealed class MovingPhoto(IDrawn value, int detail = 1) : Layers("Photo")
{
    private const float FramesPerSecond = 6;

    private readonly Sprite?[] frames = new Sprite?[Math.Max(1, value.Drawing.Frames.Count)];
    private Sprite? shown;

    public bool IsMoving { get; set; } = true;

    public bool HasShadow { get; init; } = true;

    /// <summary>If set, it is drawn in shades of this colour.</summary>
    public SKColor? Ink
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Array.Clear(frames);
            shown = null;
        }
    }

    /// <summary>Places it on the lower edge of the element instead of in the middle.</summary>
    public bool IsStanding { get; init; }

    /// <summary>Frames are cropped differently, so all take their scale and place from the first.</summary>
    protected override void Draw(Painter painter)
    {
        var first = Frame(0);
        var index = IsMoving && first.IsPainted ? (int)(Scene!.Stage.Clocks.Real.Seconds * FramesPerSecond) % frames.Length : 0;
        shown = Frame(index).After(shown);
        var area = Area;
        var (own, extent) = (first.Extent, shown.Extent);
        var scale = MathF.Min(area.Width / own.Width, area.Height / own.Height);
        var middle = area.Middle - new Vector2(0, IsStanding ? (area.Height - own.Height * scale) / 2 : 0);
        painter.Draw(shown, Area.Around(middle + (extent.Middle - own.Middle) * scale, extent.Size * scale), Tint);
    }

    private Sprite Frame(int index) => frames[index] ??= Order(index);

    private Sprite Order(int index)
    {
        var item = value.Drawing;
        var share = detail;
        var hasShadow = HasShadow;
        var ink = Ink;
        return Scene!.Stage.SpriteCache.Get(
            $"Goods/{value.Key}/frame {index}/{share}/{hasShadow}/{ink}", scale => Goods.Render(item, scale, hasShadow, index, share, ink));
    }
}
