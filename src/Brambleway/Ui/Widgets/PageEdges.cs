using Art;
using Engine;
using SkiaSharp;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the café's wall in the colours of a full-screen window at the edges that it does not reach.</summary>
public sealed class PageEdges : Component
{
    private const float Scale = .7f;

    /// <summary>The awning's share of the height, as in a wide window.</summary>
    private const float AwningShare = .095f;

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
        Awning.Paint(brush, bounds with { Bottom = bounds.Top + AwningShare * bounds.Height }, page.AwningColor);
    }).Image;

    private void Fit()
    {
        var page = overlays.Showing.OfType<Window>().LastOrDefault()?.Page;
        Stage.PageSurroundPicture = page == null ? null : () => Render(page);
    }
}
