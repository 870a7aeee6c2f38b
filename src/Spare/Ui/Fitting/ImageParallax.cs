using System.Numerics;
using Engine;

namespace Vesk.UI;

/// <summary>Tiles and scrolls its image, even while game time is paused.</summary>
public sealed class ImageParallax : Component
{
    private Image image = null!;
    private Routine? scroll;

    /// <summary>How fast the view moves over the pattern, in widths and heights of the image.</summary>
    public Vector2 Speed { get; init; } = new(-.05f);

    public bool StartOnEnable { get; init; } = true;

    public void Play() => StartRoutine(ref scroll, Scroll());

    public void Stop() => scroll?.Stop();

    protected override void Created()
    {
        image = (Image)Object;
        image.Mode = ImageMode.Tiled;
    }

    protected override void Enabled()
    {
        if (StartOnEnable)
            Play();
    }

    private IEnumerable<Wait> Scroll()
    {
        while (true)
        {
            var way = Speed * (float)Stage.Clocks.Real.Seconds;
            image.TileOffset = -(way - Vector2.Round(way)) * (image.Sprite?.Extent.Size ?? Vector2.Zero);
            yield return Wait.NextFrame;
        }
    }
}
