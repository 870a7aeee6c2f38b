using Art;
using Engine;
using SkiaSharp;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the café's wall in the colours of a full-screen window at the edges that it does not reach.</summary>
public sealed class PageEdges : Component
{
    private const float Scale = .7f;

    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly Window.CoverSubject coverSubject = null!;

    protected override void Created() => Own(coverSubject.Stream.Subscribe(_ => Fit()));

    protected override void Destroyed() => Stage.PageSurroundPicture = null;

    private static SKImage Render(Page page) => Finish.Render(Wallpaper.Bounds, Scale, canvas =>
    {
        var brush = new Brush(canvas);
        var bounds = Wallpaper.Bounds;
        Page.Paint(brush, bounds, page.Color);
        Wallpaper.Furnish(brush, page.Color.Mix(Theme.Paper, .5f));

        // As large as that of the page.
        var scale = bounds.Height / page.Size.Y;
        brush.At(0, bounds.Top, 0, scale, () =>
            Awning.Paint(brush, new(bounds.Left / scale, 0, bounds.Right / scale, Awning.UsualHeight), page.AwningColor));
    }).Image;

    private void Fit()
    {
        var page = overlays.Showing.OfType<Window>().LastOrDefault()?.Page;
        Stage.PageSurroundPicture = page == null ? null : () => Render(page);
    }
}
