using System.Drawing;

namespace Desktop;

/// <summary>Where the window lies on the desktop, and how large it is there unless it is maximised or fills the screen. In points.</summary>
public sealed record WindowPlace(int X, int Y, int Width, int Height, bool IsMaximized, bool IsFullScreen = false)
{
    /// <summary>Text is unreadable in a smaller window.</summary>
    public static readonly Size Least = new(315, 560);

    private const float ShareOfScreen = .9f;

    /// <summary>The system draws the title bar above the window.</summary>
    private const int TitleBar = 32;

    /// <summary>In the middle of a screen, in landscape; 0 as its height makes it as large as fits well.</summary>
    public static WindowPlace In(Rectangle screen, int height = 0)
    {
        if (height <= 0)
            height = (int)(MathF.Min(screen.Height, screen.Width / 1.6f) * ShareOfScreen);
        height = Math.Max(height, Least.Height);
        var width = height * 16 / 10;
        return new(screen.X + (screen.Width - width) / 2, screen.Y + (screen.Height - height) / 2, width, height, IsMaximized: false);
    }

    /// <summary>
    /// Moved and made smaller until it lies on one screen: since then, the player may have removed the other one, or chosen
    /// another resolution.
    /// </summary>
    public WindowPlace On(IReadOnlyList<Rectangle> screens)
    {
        var screen = screens.MaxBy(Overlap);
        if (Overlap(screen) == 0)
            return In(screens[0]) with { IsMaximized = IsMaximized, IsFullScreen = IsFullScreen };

        // The screen may be smaller than the smallest window.
        var width = Math.Max(Least.Width, Math.Min(Width, screen.Width));
        var height = Math.Max(Least.Height, Math.Min(Height, screen.Height - TitleBar));
        return this with
        {
            X = Math.Max(screen.Left, Math.Min(X, screen.Right - width)),
            Y = Math.Max(screen.Top + TitleBar, Math.Min(Y, screen.Bottom - height)),
            Width = width,
            Height = height,
        };
    }

    private long Overlap(Rectangle screen)
    {
        var common = Rectangle.Intersect(screen, new(X, Y, Width, Height));
        return (long)common.Width * common.Height;
    }
}
