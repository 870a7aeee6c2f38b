using System.Numerics;
using R3;
using SkiaSharp;

namespace Engine;

/// <summary>
/// How the window is divided. The scenes fill it, unless its shape is extreme: then the surround shows at two edges. The view is
/// the part in the middle that has the shape of a phone; its width sets the size of the interface (by <see cref="InterfaceSize"/>), and
/// pages keep within it.
/// </summary>
public sealed class View
{
    /// <summary>Windows that are narrower or wider show the surround.</summary>
    public const float NarrowestWindow = 9f / 21;

    /// <summary>Screens that are sold as 21:9 are a little wider than that.</summary>
    private const float WidestWindow = 2.4f;

    /// <summary>The scenes also fill a window that is wider by this factor: a few pixels of wallpaper would look like a fault.</summary>
    private const float Tolerance = 1.02f;

    private readonly Subject<Unit> resized = new();
    private float density = 1;

    public int WindowWidth { get; private set; } = 540;

    public int WindowHeight { get; private set; } = 960;

    /// <summary>Pixels from the left and the upper edge of the window.</summary>
    public Vector2 Corner { get; private set; }

    public Vector2 Size { get; private set; } = new(540, 960);

    public float Aspect => Size.X / Size.Y;

    /// <summary>The size of what the scenes fill, as a multiple of the view's.</summary>
    public Vector2 WindowShare => new Vector2(Filled.Width, Filled.Height) / Size;

    /// <summary>Whether the scenes reach beyond the view on both sides.</summary>
    public bool IsWiderThanPhone => Filled.Width > Size.X;

    public bool IsLandscape => Filled.Width >= Filled.Height;

    internal SKRectI Window => SKRectI.Create(WindowWidth, WindowHeight);

    /// <summary>The part of the window that the scenes fill.</summary>
    public SKRect Filled { get; private set; } = new(0, 0, 540, 960);

    internal bool HasSurround => Filled.Width < WindowWidth || Filled.Height < WindowHeight;

    /// <summary>Published when the window is resized.</summary>
    public Observable<Unit> Resized => resized;

    /// <param name="density">Pixels per point.</param>
    public void Resize(int width, int height, float density = 1)
    {
        (width, height) = (Math.Max(width, 1), Math.Max(height, 1));
        if (width == WindowWidth && height == WindowHeight && density == this.density)
            return;
        WindowWidth = width;
        WindowHeight = height;
        this.density = density;
        var shape = (float)width / height;
        Filled = Middle(NarrowestWindow, shape < WidestWindow * Tolerance ? MathF.Max(shape, NarrowestWindow) : WidestWindow);
        var part = Middle(InterfaceSize.NarrowestView, InterfaceSize.WidestView(Filled.Width / Filled.Height, height / density));
        Corner = new(part.Left, part.Top);
        Size = new(part.Width, part.Height);
        resized.OnNext(Unit.Default);
    }

    /// <summary>Whether a pixel of the window shows the surround and not the scenes.</summary>
    internal bool IsSurround(Vector2 pixel) => Window.Contains((int)pixel.X, (int)pixel.Y) && !Filled.Contains(pixel.X, pixel.Y);

    /// <summary>The largest part in the middle of the window whose aspect ratio is within the limits.</summary>
    private SKRect Middle(float narrowest, float widest)
    {
        var (width, height) = (WindowWidth, WindowHeight);
        var aspect = Math.Clamp((float)width / height, narrowest, widest);

        // Equal edges on both sides: otherwise what fills the window would lie half a pixel beside it and leave a hairline.
        var edge = (X: EdgeOf(width, height * aspect), Y: EdgeOf(height, width / aspect));
        return SKRect.Create(edge.X, edge.Y, width - 2 * edge.X, height - 2 * edge.Y);

        static int EdgeOf(int whole, float part) => (int)MathF.Round(MathF.Max(0, whole - part)) / 2;
    }
}
