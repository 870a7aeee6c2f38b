/*
 * Adds a progress bar to the splash screen. Whoever loads sets Progress, and the bar glides to
 * each new value; Show resets both the stored progress and the bar.
 */
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>The splash screen: the animals' posts and the loading progress.</summary>
public sealed class BramblewaySplashScreen(SceneObject container, Element artwork, Progress loadingSlider)
    : SplashScreen(container)
{
    private const float FillSeconds = .6f;

    public Element Artwork => artwork;

    /// <summary>From 0 to 1.</summary>
    public float Progress
    {
        get;
        set
        {
            // Reporting the same value again does not restart the fill.
            if (field == value)
                return;
            field = value;
            loadingSlider.FillTo(value, FillSeconds);
        }
    }

    public override void Show()
    {
        base.Show();
        Progress = 0;
        // The setter above only starts a gradual fill, or does nothing if progress was already 0,
        // so the bar is also emptied directly.
        loadingSlider.Value = 0;
    }
}
