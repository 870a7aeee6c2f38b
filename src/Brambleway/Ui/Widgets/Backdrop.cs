using Engine;

namespace Brambleway;

/// <summary>
/// The wallpaper beside a screen that keeps the shape of a phone. Its opacity is the share by which its halves have slid in from the
/// sides. It covers nothing in a phone-shaped window.
/// </summary>
public sealed class Backdrop : Layers
{
    public Backdrop()
        : base(nameof(Backdrop)) => IsTouchable = false;

    public void FadeIn(float seconds)
    {
        if (!Active)
            Opacity = 0;
        Active = true;
        this.FadeTo(1, seconds).By(Easing.OutCubic).InRealTime();
    }

    public void FadeOut(float seconds) => this.FadeTo(0, seconds).By(Easing.OutCubic).InRealTime().OnEnd(() => Active = false);

    protected override void Draw(Painter painter)
    {
        var stage = Scene!.Stage;
        stage.Surround.DrawAroundView(painter, stage.View, painter.Opacity);
    }
}
