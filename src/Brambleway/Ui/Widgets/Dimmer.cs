using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Dims the whole window, and blocks what is behind it.</summary>
public sealed class Dimmer : Layers
{
    public const float FadeSeconds = .1f;

    private readonly SKPaint shade = new();
    private bool isFadingOut;

    public Dimmer(string name = "Dimmer")
        : base(name) => Add(new HitArea()).Clicked.Where(_ => !isFadingOut).Subscribe(_ => Clicked?.Invoke());

    /// <summary>Not called while it fades out: the overlay is already closed then.</summary>
    public Action? Clicked { get; set; }

    public SKColor Veil { get; set; } = Theme.Veil;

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

    protected override void Draw(Painter painter)
    {
        shade.Color = Veil.WithAlpha((byte)(Veil.Alpha * painter.Opacity));
        painter.Canvas.DrawPaint(shade);
    }
}
