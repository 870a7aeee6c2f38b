using Art;
using Engine;
using SkiaSharp;
using Vesk.UI;

namespace Brambleway;

/// <summary>Continues the wallpaper and the awning of a full-screen window at the edges that it does not reach.</summary>
public sealed class PageEdges : Component
{
    private const float Scale = .7f;

    /// <summary>The awning's share of the height, as in a wide window.</summary>
    private const float AwningShare = .095f;

    private static readonly SKRect Bounds = new(-1250, -704, 1250, 704);

    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly Window.CoverSubject coverSubject = null!;

    protected override void Created() => Own(coverSubject.Stream.Subscribe(_ => Fit()));

    protected override void Destroyed() => Stage.PageSurroundPicture = null;

    private static SKImage Render(Page page) => Finish.Render(Bounds, Scale, canvas =>
    {
        var pen = new Pen(canvas);
        Page.Paint(pen, Bounds, page.Color);
        Awning.Paint(pen, Bounds with { Bottom = Bounds.Top + AwningShare * Bounds.Height }, page.AwningColor);
    }).Image;

    private void Fit()
    {
        var page = overlays.Showing.OfType<Window>().LastOrDefault()?.Page;
        Stage.PageSurroundPicture = page == null ? null : () => Render(page);
    }
}
