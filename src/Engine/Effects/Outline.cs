using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A white band with an optional coloured rim around a picture, made of shifted silhouettes of it. Its object is a child of the picture's.
/// </summary>
public sealed class Outline : Renderer
{
    private const int Steps = 24;

    /// <summary>The smallest depth offset that sorts behind a picture of the same order.</summary>
    private const float Behind = .002f;

    private Picture source = null!;

    /// <summary>The width of the white band, in world units.</summary>
    public float Width { get; set; } = .08f;

    /// <summary>0 draws no rim.</summary>
    public float RimWidth { get; set; }

    public SKColor Rim { get; set; }

    /// <summary>Null draws it directly behind the picture.</summary>
    public int? OwnOrder { get; set; }

    /// <summary>Leaves the picture's own area free, for an outline that is drawn over what covers the picture.</summary>
    public bool IsHollow { get; set; }

    public override Area Extent => source.Extent.Grow(Width + RimWidth);

    internal override bool IsSized => source.IsSized;

    public static Outline Around(Picture picture)
    {
        var outline = new Outline { source = picture, Order = picture.Order };
        picture.Object.Add(new SceneObject(nameof(Outline)) { Depth = Behind, Components = [outline] });
        return outline;
    }

    protected override void LateUpdated(float seconds)
    {
        Order = OwnOrder ?? source.Order;
        Touch();
    }

    protected internal override void Draw(Painter painter)
    {
        if (!source.IsEnabled)
            return;
        if (IsHollow)
            painter.BeginMasked(Extent);
        if (RimWidth > 0)
            DrawBand(painter, Rim, Width + RimWidth);
        DrawBand(painter, SKColors.White, Width);
        if (!IsHollow)
            return;
        painter.BeginMask(MaskBehavior.VisibleOutside);
        source.Draw(painter);
        painter.EndMasked();
    }

    private void DrawBand(Painter painter, SKColor color, float width)
    {
        var space = painter.Space;
        var silhouette = painter.Silhouette;
        painter.Silhouette = color;
        for (var i = 0; i < Steps; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Steps);
            painter.Space = space * Matrix3x2.CreateTranslation(Vector2.TransformNormal(new Vector2(cos, sin) * width, painter.View));
            source.Draw(painter);
        }
        painter.Space = space;
        painter.Silhouette = silhouette;
    }
}
