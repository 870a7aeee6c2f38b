/*
 * Keeps one dot for each page of a scroll view and fills that of the nearest page. UpdateView fits
 * the dots to the element count; snaps and resets only move the focus.
 */
using Engine;

namespace Vesk.UI;

/// <summary>Page dots for a scroll view; the current page's dot is filled.</summary>
public sealed class UIXScrollVewNavigator(UIXScrollView scrollView) : UpdatableUIView
{
    /// <summary>Fits into the narrowest window.</summary>
    private const float MostWidth = 1060;

    private readonly List<UIXScrollVewNavigatorDot> dots = [];

    public static Row Build(UIXScrollView scrollView) => new("Dots")
    {
        Height = UIXScrollVewNavigatorDot.DotHeight,
        Components = [new UIXScrollVewNavigator(scrollView)],
    };

    public override void UpdateView()
    {
        var count = scrollView.GetElementsCount();
        // Dots are added but not removed: surplus ones are hidden below and return when pages do,
        // so a dot's index stays its page.
        while (dots.Count < count)
        {
            // Copied for the lambda, which would otherwise read the count at click time.
            var page = dots.Count;
            dots.Add(new(() => scrollView.SnapTo(page)));
            Object.Add(dots[^1]);
        }
        foreach (var (i, dot) in dots.Index())
        {
            dot.Active = i < count;
            // 20 pages give 1060 / 20 = 53 each; up to 17 keep 60.
            dot.Width = MathF.Min(UIXScrollVewNavigatorDot.DotWidth, MostWidth / count);
        }
        FocusInNearest();
    }

    public void FocusIn(int index)
    {
        for (var i = 0; i < dots.Count; i++)
            dots[i].IsInFocus = i == index;
    }

    public void FocusInNearest() => FocusIn(scrollView.GetNearestElementIndex());

    protected override void Created()
    {
        Own(scrollView.SnapStartAsObservable.Subscribe(target => FocusIn(target.SiblingIndex)));
        Own(scrollView.ResetAsObservable.Subscribe(shown => FocusIn(shown.SiblingIndex)));
        Own(scrollView.ElementsChangeAsObservable.Subscribe(_ => UpdateView()));
    }
}
