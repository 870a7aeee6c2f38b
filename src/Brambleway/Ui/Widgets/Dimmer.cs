using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Dims the whole window, and blocks what is behind it.</summary>
public sealed class Dimmer : Layers
{
    public const float FadeSeconds = .1f;

    /// <summary>The least radius of a glow, so that it shows beside a card in a narrow window.</summary>
    private const float Least = 1150;

    private readonly SKPaint shade = new();
    private float shadedWidth;
    private bool isFadingOut;

    public Dimmer(string name = "Dimmer")
        : base(name) =>
        Add(new HitArea { ClickableWhen = static () => false }).Clicked.Where(_ => !isFadingOut).Subscribe(_ => Clicked?.Invoke());

    /// <summary>
    /// For a click beside what is open: no button, so the mouse shows no hand. Not called while it fades out: the overlay is
    /// already closed then.
    /// </summary>
    public Action? Clicked { get; set; }

    public SKColor Veil { get; set; } = Theme.Veil;

    /// <summary>From the middle of the window to its edges, in place of the one colour.</summary>
    public SKColor[]? Glow
    {
        get;
        set
        {
            field = value;
            shadedWidth = 0;
        }
    }

    protected override bool CoversSurround => true;

    public void FadeIn()
    {
        if (!Active)
            Opacity = 0;
        Active = true;
        isFadingOut = false;
        this.FadeTo(1, FadeSeconds).InRealTime();
    }

    public void FadeOut()
    {
        isFadingOut = true;
        this.FadeTo(0, FadeSeconds).InRealTime().OnEnd(() => Active = false);
    }

    /// <summary>The glow behind a reward, for the graphics driver to compile ahead: while it fades in, and after that.</summary>
    public static void DrawSample(SKCanvas canvas)
    {
        using var glow = new SKPaint();
        Shade(glow, Theme.Afterglow, Least);
        canvas.DrawPaint(glow);
        glow.Color = SKColors.Black.WithAlpha(128);
        canvas.DrawPaint(glow);
    }

    protected override void Draw(Painter painter)
    {
        if (Glow != null && Area.Width != shadedWidth)
        {
            shadedWidth = Area.Width;
            Shade(shade, Glow, shadedWidth);
        }
        shade.Color = Glow == null ? Veil.WithAlpha((byte)(Veil.Alpha * painter.Opacity)) : SKColors.Black.WithAlpha((byte)(255 * painter.Opacity));
        painter.Canvas.DrawPaint(shade);
    }

    private static void Shade(SKPaint paint, SKColor[] colors, float width)
    {
        paint.Shader?.Dispose();
        paint.Shader = SKShader.CreateRadialGradient(default, MathF.Max(width * .56f, Least), colors, SKShaderTileMode.Clamp);
        paint.IsDither = true;
    }
}
