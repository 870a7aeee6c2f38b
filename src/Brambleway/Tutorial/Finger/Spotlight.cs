using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Darkens the screen around a target, and draws a glowing white line around its silhouette. It takes no touches.</summary>
public sealed class Spotlight : Layers
{
    /// <summary>The width of the line, which lies outside of the target.</summary>
    public const float EdgeWidth = 9;

    private const float ShadeOpacity = .46f;
    private const float FadeSeconds = .2f;
    private const float GlowWidth = 15;
    private const float FrameRadius = 40;

    /// <summary>How far the glow reaches, with some room for what moves.</summary>
    private const float Overhang = 100;

    private static readonly SKColor ShadeColor = Tone.Hex("3B2250").Opacity(ShadeOpacity);

    private static readonly SKPaint Shade = new() { Color = ShadeColor };
    private static readonly SKPaint Frame = new() { IsAntialias = true, Color = SKColors.White };
    private static readonly SKPaint EdgeLayer = new() { ImageFilter = Edge() };
    private static readonly SKPaint HoleLayer = new() { ImageFilter = Solid(), BlendMode = SKBlendMode.DstOut };

    private readonly SKPaint fade = new();
    private SceneObject[] targets = [];
    private SceneObject[] others = [];
    private Camera camera = null!;
    private float shadeStrength;
    private float edgeStrength;

    public Spotlight()
        : base(nameof(Spotlight)) => IsTouchable = false;

    /// <summary>The bounds of the target, in the element's space.</summary>
    public Area Target { get; set; }

    public bool HasShade { get; set; }

    public bool HasEdge { get; set; }

    /// <summary>Objects with a line around them, and others that only stay bright. Without a target, the line frames the bounds.</summary>
    public void Show(IEnumerable<SceneObject> targets, IEnumerable<SceneObject> others, Camera seenBy) =>
        (this.targets, this.others, camera) = ([.. targets], [.. others], seenBy);

    /// <summary>The effects of a spotlight, for the graphics driver to compile ahead.</summary>
    public static void DrawSample(SKCanvas canvas)
    {
        var target = SKRect.Create(100, 100, 200, 200);
        canvas.SaveLayer();
        canvas.DrawRect(SKRect.Inflate(target, Overhang, Overhang), Shade);
        foreach (var layer in new[] { EdgeLayer, HoleLayer })
        {
            canvas.SaveLayer(SKRect.Inflate(target, Overhang, Overhang), layer);
            canvas.DrawRoundRect(target, FrameRadius, FrameRadius, Frame);
            canvas.Restore();
        }
        canvas.Restore();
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
        var whole = new SKRect(Area.Left, -Area.Top, Area.Right, -Area.Bottom);
        var (left, bottom, right, top) = Target.Grow(Overhang);
        var around = new SKRect(left, -top, right, -bottom);
        var strength = MathF.Max(shadeStrength, edgeStrength) * painter.Opacity;

        // Layers are as small as possible: each costs time for every pixel.
        var lit = others.Length > 0 || !whole.Contains(around) ? whole : around;
        if (shadeStrength > 0)
            DrawShadeAround(painter.Canvas, whole, lit, strength);
        fade.Color = SKColors.White.Opacity(strength);
        painter.Canvas.SaveLayer(lit, fade);
        if (shadeStrength > 0)
            painter.Canvas.DrawRect(lit, Shade);
        if (edgeStrength > 0)
        {
            painter.Canvas.SaveLayer(around, EdgeLayer);
            DrawShapes(targets, painter);
            painter.Canvas.Restore();
        }
        painter.Canvas.SaveLayer(lit, HoleLayer);
        DrawShapes(targets, painter);
        DrawShapes(others, painter);
        painter.Canvas.Restore();
        painter.Canvas.Restore();
    }

    private void DrawShadeAround(SKCanvas canvas, SKRect whole, SKRect lit, float strength)
    {
        fade.Color = ShadeColor.Opacity(ShadeOpacity * strength);
        canvas.DrawRect(new(whole.Left, whole.Top, whole.Right, lit.Top), fade);
        canvas.DrawRect(new(whole.Left, lit.Bottom, whole.Right, whole.Bottom), fade);
        canvas.DrawRect(new(whole.Left, lit.Top, lit.Left, lit.Bottom), fade);
        canvas.DrawRect(new(lit.Right, lit.Top, whole.Right, lit.Bottom), fade);
    }

    /// <summary>Leaves out the soft shadows of a picture.</summary>
    private static SKImageFilter Solid() => Sharpen(gain: 5, middle: .55f, input: null);

    /// <summary>A blurred shape reaches this opacity at the blur's own width from its edge.</summary>
    private static SKImageFilter Edge()
    {
        const float opacityAtWidth = .16f;
        var line = Sharpen(gain: 20, opacityAtWidth, SKImageFilter.CreateBlur(EdgeWidth, EdgeWidth, Solid()));
        var glow = SKImageFilter.CreateBlur(GlowWidth, GlowWidth, line);
        return SKImageFilter.CreateMerge(SKImageFilter.CreateMerge(glow, glow), line);
    }

    /// <summary>Makes a white shape whose edge lies where the input has the given opacity.</summary>
    private static SKImageFilter Sharpen(float gain, float middle, SKImageFilter? input) => SKImageFilter.CreateColorFilter(
        SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, .96f, 0, 0, 0, gain, .5f - gain * middle]), input);

    private void DrawShapes(SceneObject[] shapes, Painter painter)
    {
        if (shapes == targets && shapes.Length == 0)
            painter.Canvas.DrawRoundRect(new(Target.Left, -Target.Top, Target.Right, -Target.Bottom), FrameRadius, FrameRadius, Frame);
        foreach (var shape in shapes)
        {
            if (shape.IsActive)
                Canvas.Over(this)!.DrawShape(shape, camera, SKColors.White, painter);
        }
    }
}
