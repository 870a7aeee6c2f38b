using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Dims and blocks everything behind it, optionally except for a round spotlight.</summary>
public sealed class Dimmer : Layers
{
    public const float FadeSeconds = .1f;

    private readonly SKPaint dusk = new() { IsAntialias = true };
    private readonly SKPaint rim = new()
    {
        Color = Theme.Paper,
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = 10,
    };

    private readonly HitArea area = new();

    private bool isLifted;

    public Dimmer(string name = "Dimmer")
        : base(name)
    {
        Add(area);
        area.Clicked.Where(_ => !isLifted).Subscribe(_ => Clicked?.Invoke());
    }

    /// <summary>Not called while it fades out: the overlay is already closed then.</summary>
    public Action? Clicked { get; set; }

    public SKColor Veil { get; set; } = Theme.Veil;

    /// <summary>The spotlight's position, relative to the centre.</summary>
    public Vector2 Light { get; private set; }

    /// <summary>0 means no spotlight.</summary>
    public float Radius { get; private set; }

    /// <summary>Lets the dusk fall.</summary>
    public void Fall()
    {
        if (!Active)
            Opacity = 0;
        (Active, isLifted) = (true, false);
        this.FadeTo(1, FadeSeconds).InRealTime();
    }

    /// <summary>Lets the day return.</summary>
    public void Lift()
    {
        isLifted = true;
        this.FadeTo(0, FadeSeconds).InRealTime().OnEnd(() => Active = false);
    }

    /// <summary>Shows the dimmer with a round spotlight.</summary>
    public void Show(Vector2 light, float radius)
    {
        (Light, Radius) = (light, radius);
        area.Shape = radius > 0 ? Around(light, radius) : [];
    }

    protected override void Draw(Painter painter)
    {
        var box = Area;
        var tone = Radius > 0 ? Theme.GuideVeil : Veil;
        dusk.Color = tone.WithAlpha((byte)(tone.Alpha * painter.Opacity));
        Scene!.Stage.Surround.Dim(dusk.Color);
        var canvas = painter.Canvas;
        var screen = new SKRect(box.Left, -box.Top, box.Right, -box.Bottom);
        if (Radius <= 0)
        {
            canvas.DrawRect(screen, dusk);
            return;
        }
        using var all = Paths.Rect(screen.Left, screen.Top, screen.Width, screen.Height, 0);
        using var hole = Paths.Oval(Light.X, -Light.Y, Radius, Radius);
        using var rest = all.Op(hole, SKPathOp.Difference);
        canvas.DrawPath(rest, dusk);
        canvas.DrawPath(hole, rim);
    }

    /// <summary>The screen minus a circle, as a single polygon.</summary>
    private static Vector2[] Around(Vector2 light, float radius)
    {
        const float far = 3000;
        const int corners = 24;
        var circle = Enumerable.Range(0, corners + 1).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners);
            return light + new Vector2(cos, sin) * radius;
        });
        return [new(far, light.Y), new(far, far), new(-far, far), new(-far, -far), new(far, -far), new(far, light.Y), .. circle];
    }
}
