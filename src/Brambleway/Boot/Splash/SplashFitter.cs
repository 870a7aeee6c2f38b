/*
 * Computes a SplashShape from the canvas size and applies it to the four parts, the post and the
 * offline dialog sharing one column.
 */
using Engine;

namespace Brambleway;

/// <summary>Arranges the parts of the splash whenever the window is resized.</summary>
public sealed class SplashFitter(Element title, Element post, Element loading, Element dialog) : Component
{
    protected override void Created()
    {
        FitToWindow(Fit);
    }

    private void Fit()
    {
        var screen = ((Element)Canvas.Over(Object)!.Object).Size;
        var shape = new SplashShape(screen.X, screen.Y);
        title.Scale = new(shape.TitleScale);
        // Only X is replaced here and below, so the height that the builder chose is kept.
        title.AnchoredPosition = title.AnchoredPosition with { X = shape.TitleX };
        post.AnchoredPosition = post.AnchoredPosition with { X = shape.PostX };
        dialog.AnchoredPosition = dialog.AnchoredPosition with { X = shape.PostX };
        loading.AnchoredPosition = loading.AnchoredPosition with { X = shape.TitleX };
    }
}
