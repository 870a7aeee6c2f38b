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

    /// <summary>How far the glow reaches.</summary>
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
    private (Area Target, SKMatrix Space) lightOf;

    public Spotlight()
        : base(nameof(Spotlight)) => IsTouchable = false;

    /// <summary>The bounds of the target, in the element's space.</summary>
    public Area Target { get; set; }

    public bool HasShade { get; set; }

    public bool HasEdge { get; set; }

    protected override bool CoversSurround => true;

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
    /// The effects of a spotlight, for the graphics driver to compile ahead, one in each frame. Skia has other programs while it fades. It
    /// keeps the effects in textures whose sides are powers of two, and has other programs for those that are filled in one direction. The
    /// large ones also create the textures that a card needs.
    /// </summary>
    public static IEnumerable<Action<SKCanvas>> Samples() =>
    [
        static canvas => DrawSample(canvas, new(150, -350, 350, -150), strength: .5f),
        static canvas => DrawSample(canvas, new(150, -350, 350, -150)),
        static canvas => DrawSample(canvas, new(150, -230, 250, -150)),
        static canvas => DrawSample(canvas, new(150, -300, 250, -150)),
        static canvas => DrawSample(canvas, new(60, -940, 1060, -600)),
        static canvas => DrawSample(canvas, new(60, -1200, 560, -600)),
        static canvas => DrawSample(canvas, new(60, -1220, 1060, -600)),
        static canvas => DrawSample(canvas, new(60, -1700, 1060, -300)),
    ];

    private static void DrawSample(SKCanvas canvas, Area target, float strength = 1)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        using var recorder = new SKPictureRecorder();
        var recording = recorder.BeginRecording(canvas.DeviceClipBounds, useRTree: true);
        recording.SetMatrix(canvas.TotalMatrix);
        recording.DrawRoundRect(Flipped(target), FrameRadius, FrameRadius, Frame);
        using var shape = recorder.EndRecording();
        new Spotlight { Target = target, shadeStrength = strength, edgeStrength = strength }.Draw(canvas, opacity: 1, new(shape, shape, shape));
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
        using var target = Record(targets, painter, isFramed: targets.Length == 0);
        using var other = Record(others, painter);
        using var cover = Record(covers, painter);
        Draw(painter.Canvas, painter.Opacity, new(target, other, cover));
    }

    /// <summary>With y downwards.</summary>
    private static SKRect Flipped(in Area area) => new(area.Left, -area.Top, area.Right, -area.Bottom);

    /// <summary>A wide pool of light, so that the surroundings of the target stay as sunny as they are.</summary>
    private static SKShader LightOn(SKRect target, SKMatrix space) => SKShader.CreateRadialGradient(
        new(target.MidX, target.MidY),
        MathF.Max(target.Width, target.Height) / 2 + LightReach,
        Shades,
        null,
        SKShaderTileMode.Clamp,
        space);

    /// <summary>Leaves out the soft shadows of a picture.</summary>
    private static SKImageFilter Solid() => SKImageFilter.CreateColorFilter(Sharpen(gain: 5, middle: .55f), null);

    /// <summary>A blurred shape reaches this opacity at the blur's own width from its edge.</summary>
    private static SKImageFilter Edge()
    {
        const float opacityAtWidth = .16f;
        var line = SKImageFilter.CreateColorFilter(
            Sharpen(gain: 20, opacityAtWidth, blue: .96f), SKImageFilter.CreateBlur(EdgeWidth, EdgeWidth, Solid()));
        return SKImageFilter.CreateMerge(
            SKImageFilter.CreateColorFilter(Strengthen(), SKImageFilter.CreateBlur(GlowWidth, GlowWidth, line)), line);
    }

    /// <summary>As strong as two copies over each other, which would be blurred one by one.</summary>
    private static SKColorFilter Strengthen()
    {
        byte[] same = [.. Enumerable.Range(0, 256).Select(static value => (byte)value)];
        byte[] twice = [.. same.Select(static alpha => (byte)(255 - (255 - alpha) * (255 - alpha) / 255))];
        return SKColorFilter.CreateTable(twice, same, same, same);
    }

    /// <summary>Makes a white shape whose edge lies where the input has the given opacity.</summary>
    private static SKColorFilter Sharpen(float gain, float middle, float blue = 1) =>
        SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, blue, 0, 0, 0, gain, .5f - gain * middle]);

    private void Draw(SKCanvas canvas, float opacity, Shapes shapes)
    {
        var space = canvas.TotalMatrix;
        if (shadeStrength > 0)
        {
            if (lightOf != (Target, space))
            {
                lightOf = (Target, space);
                shade.Shader?.Dispose();
                shade.Shader = shadeAround.Shader = LightOn(Flipped(Target), space);
            }
            shade.Color = shadeAround.Color = SKColors.White.Opacity(shadeStrength * opacity);
            canvas.ResetMatrix();
            DrawShade(canvas, shapes);
        }
        if (edgeStrength > 0 && !shapes.Target.CullRect.IsEmpty)
        {
            fade.Color = SKColors.White.Opacity(edgeStrength * opacity);
            canvas.SetMatrix(space);
            DrawEdge(canvas, shapes);
        }
    }

    /// <summary>
    /// Only the parts that hold something lit need a layer, which costs time and memory for every pixel. The whole window is shaded, with
    /// the wallpaper at the edges of an extreme one.
    /// </summary>
    private void DrawShade(SKCanvas canvas, Shapes shapes)
    {
        var window = canvas.DeviceClipBounds;
        var target = SKRectI.Intersect(window, SKRectI.Ceiling(shapes.Target.CullRect, outwards: true));
        var others = SKRectI.Intersect(window, SKRectI.Ceiling(shapes.Others.CullRect, outwards: true));
        if (target.IntersectsWith(others))
            (target, others) = (SKRectI.Union(target, others), default);

        using var dark = new SKRegion(window);
        dark.Op(target, SKRegionOperation.Difference);
        dark.Op(others, SKRegionOperation.Difference);
        using var parts = dark.CreateRectIterator();
        while (parts.Next(out var part))
            canvas.DrawRect(part, shade);
        DrawShadeAround(canvas, target, shapes);
        DrawShadeAround(canvas, others, shapes);
    }

    private void DrawShadeAround(SKCanvas canvas, SKRectI part, Shapes shapes)
    {
        if (part.IsEmpty)
            return;
        canvas.Save();
        canvas.ClipRect(part);
        canvas.SaveLayer();
        shapes.DrawLit(canvas);
        canvas.DrawPaint(shadeAround);
        canvas.Restore();
        canvas.Restore();
    }

    /// <summary>The canvas has the space of this element, because the width of the line depends on it.</summary>
    private void DrawEdge(SKCanvas canvas, Shapes shapes)
    {
        var around = canvas.TotalMatrix.Invert().MapRect(shapes.Target.CullRect);
        around.Inflate(Overhang, Overhang);
        canvas.SaveLayer(around, fade);
        canvas.SaveLayer(around, EdgeLayer);
        canvas.ResetMatrix();
        shapes.DrawTarget(canvas);
        canvas.Restore();
        canvas.SaveLayer(around, HoleLayer);
        canvas.ResetMatrix();
        shapes.DrawLit(canvas);
        canvas.Restore();
        canvas.Restore();
    }

    private SKPicture Record(SceneObject[] shapes, Painter painter, bool isFramed = false)
    {
        painter.BeginRecording();
        foreach (var shape in shapes)
        {
            if (shape.IsActive)
                Canvas.Over(this)!.DrawShape(shape, camera, SKColors.White, painter);
        }
        if (isFramed)
            painter.Canvas.DrawRoundRect(Flipped(Target), FrameRadius, FrameRadius, Frame);
        return painter.EndRecording();
    }

    /// <summary>White silhouettes in pixels.</summary>
    private readonly record struct Shapes(SKPicture Target, SKPicture Others, SKPicture Covers)
    {
        public void DrawTarget(SKCanvas canvas)
        {
            canvas.DrawPicture(Target);
            CutCovers(canvas);
        }

        public void DrawLit(SKCanvas canvas)
        {
            canvas.DrawPicture(Target);
            canvas.DrawPicture(Others);
            CutCovers(canvas);
        }

        private void CutCovers(SKCanvas canvas)
        {
            if (Covers.CullRect.IsEmpty)
                return;
            canvas.SaveLayer(Covers.CullRect, CoverLayer);
            canvas.DrawPicture(Covers);
            canvas.Restore();
        }
    }
}
