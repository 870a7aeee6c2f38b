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
    private const float Overhang = 100;

    private static readonly SKColor ShadeColor = Tone.Hex("3B2250").Opacity(.46f);

    private readonly SKPaint fade = new();
    private readonly SKPaint shade = new() { Color = ShadeColor };
    private readonly SKPaint frame = new() { IsAntialias = true, Color = SKColors.White };
    private readonly SKPaint edge = new() { ImageFilter = Edge() };
    private readonly SKPaint hole = new() { ImageFilter = Solid(), BlendMode = SKBlendMode.DstOut };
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
        var (left, bottom, right, top) = Target.Grow(Overhang);
        var bounds = new SKRect(left, -top, right, -bottom);
        fade.Color = SKColors.White.Opacity(MathF.Max(shadeStrength, edgeStrength) * painter.Opacity);
        painter.Canvas.SaveLayer(fade);
        if (shadeStrength > 0)
            painter.Canvas.DrawRect(new(Area.Left, -Area.Top, Area.Right, -Area.Bottom), shade);
        if (edgeStrength > 0)
        {
            painter.Canvas.SaveLayer(bounds, edge);
            DrawShapes(targets, painter);
            painter.Canvas.Restore();
        }
        painter.Canvas.SaveLayer(hole);
        DrawShapes(targets, painter);
        DrawShapes(others, painter);
        painter.Canvas.Restore();
        painter.Canvas.Restore();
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
            painter.Canvas.DrawRoundRect(new(Target.Left, -Target.Top, Target.Right, -Target.Bottom), FrameRadius, FrameRadius, frame);
        foreach (var shape in shapes)
        {
            if (shape.IsActive)
                Canvas.Over(this)!.DrawShape(shape, camera, SKColors.White, painter);
        }
    }
}
