using Art;
using Engine;
using SkiaSharp;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the café's wall in the colours of a full-screen window at the edges that it does not reach.</summary>
public sealed class PageEdges : Component
{
    private const float Scale = .7f;

    /// <summary>Painting takes longer than a frame, so it waits until the player has stopped resizing the window.</summary>
    private const float SecondsAfterResize = .25f;

    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly Window.CoverSubject coverSubject = null!;

    private float secondsToFit;

    protected override void Created()
    {
        Own(coverSubject.Stream.Subscribe(_ => Fit()));
        FitToWindow(() => secondsToFit = SecondsAfterResize);
    }

    protected override void Updated(float seconds)
    {
        if (secondsToFit > 0 && (secondsToFit -= seconds) <= 0)
            Fit();
    }

    protected override void Destroyed() => Stage.PageSurroundPicture = null;

    /// <param name="side">What is free beside the scenes on each side, as a share of the window's height.</param>
    private static SKImage Render(Page page, float side) => Finish.Render(Wallpaper.Bounds, Scale, canvas =>
    {
        var brush = new Brush(canvas);
        var bounds = Wallpaper.Bounds;
        Page.Paint(brush, bounds, page.Color);
        Wallpaper.Furnish(brush, page.Color.Mix(Theme.Paper, .5f));

        // As large as that of the page.
        var scale = bounds.Height / page.Size.Y;
        brush.At(0, bounds.Top, 0, scale, () =>
        {
            var half = bounds.Right / scale;
            foreach (var (left, right) in AwningsIn(half, side * page.Size.Y))
                Awning.Paint(brush, new(left, 0, right, Awning.UsualHeight), page.AwningColor);
        });
    }).Image;

    /// <summary>Beside the scenes there is one on each side, so that it ends with a whole stripe.</summary>
    private static (float Left, float Right)[] AwningsIn(float half, float side) =>
        side > 0 ? [(-half, side - half), (half - side, half)] : [(-half, half)];

    private void Fit()
    {
        var page = overlays.Showing.OfType<Window>().LastOrDefault()?.Page;
        Stage.PageSurroundPicture = page == null ? null : () => Render(page, Surround.SideShare(Stage.View));
    }
}
