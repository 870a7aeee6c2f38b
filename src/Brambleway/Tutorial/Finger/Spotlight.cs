using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Darkens the screen around a target, and draws a glowing white line around its silhouette. It takes no touches.</summary>
public sealed class Spotlight : Layers
{
    /// <summary>The width of the line, which lies outside of the target.</summary>
    public const float EdgeWidth = 9;

    private const float FadeSeconds = .2f;
    private const float GlowWidth = 15;
    private const float FrameRadius = 40;

    /// <summary>How far the glow reaches, with some room for what moves.</summary>
    private const float Overhang = 64;

    /// <summary>From the rim of the target to where the shade is as dark as it gets.</summary>
    private const float LightReach = 1300;

    /// <summary>At equal distances from the middle of the light to its end.</summary>
    private static readonly SKColor[] Shades = [.. new[] { .1f, .12f, .17f, .23f, .28f, .3f }.Select(opacity => Theme.Veil.Opacity(opacity))];

    private static readonly SKPaint Frame = new() { IsAntialias = true, Color = SKColors.White };
    private static readonly SKPaint EdgeLayer = new() { ImageFilter = Edge() };
    private static readonly SKPaint HoleLayer = new() { ImageFilter = Solid(), BlendMode = SKBlendMode.DstOut };
    private static readonly SKPaint CoverLayer = new() { BlendMode = SKBlendMode.DstOut };

    private readonly SKPaint shade = new();
    private readonly SKPaint shadeAround = new() { BlendMode = SKBlendMode.SrcOut };
    private readonly SKPaint fade = new();
    private SceneObject[] targets = [];
    private SceneObject[] others = [];
    private SceneObject[] covers = [];
    private Camera camera = null!;
    private float shadeStrength;
    private float edgeStrength;
    private Area lightOf;

    public Spotlight()
        : base(nameof(Spotlight)) => IsTouchable = false;

    /// <summary>The bounds of the target, in the element's space.</summary>
    public Area Target { get; set; }

    public bool HasShade { get; set; }

    public bool HasEdge { get; set; }

    /// <summary>In the park, the others are the wishes of the target.</summary>
    private bool IsAllInTarget => others.Length == 0 || camera.Layers.HasFlag(Layer.World);

    /// <summary>
    /// Objects with a line around them, others that only stay bright, and dark ones that cover parts of both. Without a target, the
    /// line frames the bounds.
    /// </summary>
    public void Show(
        IEnumerable<SceneObject> targets, IEnumerable<SceneObject> others, IEnumerable<SceneObject> covers, Camera seenBy)
    {
        this.targets = [.. targets];
        this.others = [.. others];
        this.covers = [.. covers];
        camera = seenBy;
    }

    /// <summary>
    /// The effects of a spotlight, for the graphics driver to compile ahead. Skia keeps them in textures whose sides are powers of two, and
    /// has other programs for those that are filled in one direction. The large ones also create the textures that a card or the whole
    /// screen needs.
    /// </summary>
    public static void DrawSample(SKCanvas canvas)
    {
        DrawSample(canvas, SKRect.Create(150, 150, 200, 200));
        DrawSample(canvas, SKRect.Create(150, 150, 100, 80));
        DrawSample(canvas, SKRect.Create(150, 150, 100, 150));
        DrawSample(canvas, SKRect.Create(60, 600, 1000, 340));
        DrawSample(canvas, SKRect.Create(60, 300, 1000, 1400));
        DrawWholeSample(canvas);
    }

    /// <summary>In the kitchen, the shade and what covers its holes take a texture of the window's size each.</summary>
    private static void DrawWholeSample(SKCanvas canvas)
    {
        canvas.SaveLayer(Frame);
        canvas.DrawPaint(Frame);
        canvas.SaveLayer(CoverLayer);
        canvas.DrawPaint(Frame);
        canvas.Restore();
        canvas.Restore();
    }

    private static void DrawSample(SKCanvas canvas, SKRect target)
    {
        var around = SKRect.Inflate(target, Overhang, Overhang);
        using var light = LightOn(target);
        using var shade = new SKPaint { Shader = light };
        using var shadeAround = new SKPaint { Shader = light, BlendMode = SKBlendMode.SrcOut };
        canvas.DrawRect(around, shade);
        canvas.Save();
        canvas.ClipRect(around);
        canvas.SaveLayer();
        canvas.DrawRoundRect(target, FrameRadius, FrameRadius, Frame);
        canvas.DrawPaint(shadeAround);
        canvas.Restore();
        canvas.Restore();
        foreach (var filtered in new[] { EdgeLayer, HoleLayer })
        {
            canvas.SaveLayer(around, Frame);
            canvas.SaveLayer(around, filtered);
            canvas.DrawRoundRect(target, FrameRadius, FrameRadius, Frame);
            canvas.SaveLayer(around, CoverLayer);
            canvas.DrawRoundRect(target, FrameRadius, FrameRadius, Frame);
            canvas.Restore();
            canvas.Restore();
            canvas.Restore();
        }
    }

    /// <summary>The shade fades both ways. The line goes at once, since its target may be gone.</summary>
    public void Advance(float seconds)
    {
        shadeStrength = Math.Clamp(shadeStrength + (HasShade ? seconds : -seconds) / FadeSeconds, 0, 1);
        edgeStrength = HasEdge ? MathF.Min(edgeStrength + seconds / FadeSeconds, 1) : 0;
    }

    protected override void Draw(Painter painter)
    {
        if (shadeStrength == 0 && edgeStrength == 0)
            return;

        // The whole window, with the wallpaper at the edges of an extreme one.
        var whole = painter.Canvas.LocalClipBounds;
        var around = Flipped(Target.Grow(Overhang));
        if (shadeStrength > 0)
            DrawShade(painter, whole, IsAllInTarget && whole.IntersectsWith(around) ? SKRect.Intersect(whole, around) : whole);
        if (edgeStrength > 0)
            DrawEdge(painter, around);
    }

    /// <summary>With y downwards.</summary>
    private static SKRect Flipped(in Area area) => new(area.Left, -area.Top, area.Right, -area.Bottom);

    /// <summary>Only the part around what is lit needs a layer, which costs time for every pixel.</summary>
    private void DrawShade(Painter painter, SKRect whole, SKRect lit)
    {
        var canvas = painter.Canvas;
        if (lightOf != Target)
        {
            lightOf = Target;
            shade.Shader?.Dispose();
            shade.Shader = shadeAround.Shader = LightOn(Flipped(Target));
        }
        shade.Color = shadeAround.Color = SKColors.White.Opacity(shadeStrength * painter.Opacity);
        canvas.DrawRect(new(whole.Left, whole.Top, whole.Right, lit.Top), shade);
        canvas.DrawRect(new(whole.Left, lit.Bottom, whole.Right, whole.Bottom), shade);
        canvas.DrawRect(new(whole.Left, lit.Top, lit.Left, lit.Bottom), shade);
        canvas.DrawRect(new(lit.Right, lit.Top, whole.Right, lit.Bottom), shade);

        canvas.Save();
        canvas.ClipRect(lit);
        canvas.SaveLayer();
        DrawLit(painter, lit);
        painter.Canvas.DrawPaint(shadeAround);
        painter.Canvas.Restore();
        canvas.Restore();
    }

    /// <summary>A wide pool of light, so that the surroundings of the target stay as sunny as they are.</summary>
    private static SKShader LightOn(SKRect target) => SKShader.CreateRadialGradient(
        new(target.MidX, target.MidY), MathF.Max(target.Width, target.Height) / 2 + LightReach, Shades, SKShaderTileMode.Clamp);

    private void DrawEdge(Painter painter, SKRect around)
    {
        fade.Color = SKColors.White.Opacity(edgeStrength * painter.Opacity);
        painter.Canvas.SaveLayer(around, fade);
        painter.Canvas.SaveLayer(around, EdgeLayer);
        DrawTargets(painter);
        CutCovers(painter, around);
        painter.Canvas.Restore();
        painter.Canvas.SaveLayer(around, HoleLayer);
        DrawLit(painter, around);
        painter.Canvas.Restore();
        painter.Canvas.Restore();
    }

    private void DrawLit(Painter painter, SKRect bounds)
    {
        DrawTargets(painter);
        DrawShapes(others, painter);
        CutCovers(painter, bounds);
    }

    /// <summary>Leaves out the soft shadows of a picture.</summary>
    private static SKImageFilter Solid() => SKImageFilter.CreateColorFilter(Sharpen(gain: 5, middle: .55f), null);

    /// <summary>A blurred shape reaches this opacity at the blur's own width from its edge.</summary>
    private static SKImageFilter Edge()
    {
        const float opacityAtWidth = .16f;
        var line = SKImageFilter.CreateColorFilter(
            Sharpen(gain: 20, opacityAtWidth, blue: .96f), SKImageFilter.CreateBlur(EdgeWidth, EdgeWidth, Solid()));
        var glow = SKImageFilter.CreateBlur(GlowWidth, GlowWidth, line);
        return SKImageFilter.CreateMerge(SKImageFilter.CreateMerge(glow, glow), line);
    }

    /// <summary>Makes a white shape whose edge lies where the input has the given opacity.</summary>
    private static SKColorFilter Sharpen(float gain, float middle, float blue = 1) =>
        SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, blue, 0, 0, 0, gain, .5f - gain * middle]);

    private void CutCovers(Painter painter, SKRect bounds)
    {
        if (covers.Length == 0)
            return;
        painter.Canvas.SaveLayer(bounds, CoverLayer);
        DrawShapes(covers, painter);
        painter.Canvas.Restore();
    }

    private void DrawTargets(Painter painter)
    {
        DrawShapes(targets, painter);
        if (targets.Length == 0)
            painter.Canvas.DrawRoundRect(Flipped(Target), FrameRadius, FrameRadius, Frame);
    }

    private void DrawShapes(SceneObject[] shapes, Painter painter)
    {
        foreach (var shape in shapes)
        {
            if (shape.IsActive)
                Canvas.Over(this)!.DrawShape(shape, camera, SKColors.White, painter);
        }
    }
}
