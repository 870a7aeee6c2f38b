using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Shows a sprite in its rectangle, as large as the sprite itself unless told otherwise.</summary>
public class Image(string name, Sprite? sprite = null) : Element(name)
{
    private bool wasPainted;

    public Sprite? Sprite
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            wasPainted = value?.IsPainted ?? false;
            Change();
        }
    } = sprite;

    public ImageMode Mode { get; set; } = ImageMode.Fit;

    /// <summary>The nine-slice borders, which are not stretched.</summary>
    public Insets Margins { get; set; }

    /// <summary>How far a tiled pattern is moved.</summary>
    public Vector2 TileOffset { get; set; }

    /// <summary>Radial fill from 0 to 1, clockwise from the top.</summary>
    public float Round { get; set; } = 1;

    protected internal override void Draw(Painter painter)
    {
        if (Sprite is not { } sprite || Round <= 0)
            return;
        if (!wasPainted && sprite.IsPainted)
        {
            // Only now its size is known.
            wasPainted = true;
            Change();
        }
        if (Round >= 1)
        {
            Draw(painter, sprite);
            return;
        }
        var before = painter.BeginClip(Sector());
        Draw(painter, sprite);
        painter.EndClip(before);
    }

    protected override Vector2 Measure(float room) => Sprite?.Extent.Size ?? Vector2.Zero;

    private void Draw(Painter painter, Sprite sprite)
    {
        var area = Area;
        switch (Mode)
        {
            case ImageMode.Tiled:
                Patches.Tile(painter, sprite, area, Tint, default, TileOffset.X, TileOffset.Y);
                break;
            case ImageMode.Sliced:
                Patches.Stretch(painter, sprite, area, Margins, Tint, default);
                break;
            default:
                if (Mode is ImageMode.Fit or ImageMode.Standing or ImageMode.Hanging)
                    area = Inside(area, sprite.Extent.Size);
                painter.Draw(sprite, area, Tint);
                break;
        }
    }

    private Area Inside(in Area area, Vector2 own)
    {
        var size = own * MathF.Min(area.Width / own.X, area.Height / own.Y);
        var height = Mode switch
        {
            ImageMode.Standing => area.Bottom + size.Y / 2,
            ImageMode.Hanging => area.Top - size.Y / 2,
            _ => area.Middle.Y,
        };
        return Area.Around(new(area.Middle.X, height), size);
    }

    /// <summary>With y downwards, as paths have it.</summary>
    private SKPath Sector()
    {
        var area = Area;
        var middle = area.Middle;
        var reach = area.Size.Length();
        using var path = new SKPathBuilder();
        path.MoveTo(middle.X, -middle.Y);
        path.ArcTo(new(middle.X - reach, -middle.Y - reach, middle.X + reach, -middle.Y + reach), -90, Round * 360, false);
        path.Close();
        return path.Detach();
    }
}

/// <summary>How an image fills its rectangle.</summary>
public enum ImageMode
{
    /// <summary>As large as it can be without changing its proportions.</summary>
    Fit,

    /// <summary>Like <see cref="Fit"/>, but on the lower edge instead of in the middle.</summary>
    Standing,

    /// <summary>Like <see cref="Fit"/>, but below the upper edge instead of in the middle.</summary>
    Hanging,
    Stretched,

    /// <summary>Stretched but for its margins.</summary>
    Sliced,
    Tiled,
}
