using System.Numerics;
using R3;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The part of the window that shows the scenes. Its aspect ratio is clamped to the supported range; the surround fills the rest.
/// </summary>
public sealed class View
{
    internal const float Widest = 9f / 16;
    private const float Narrowest = 1124f / 2436;

    private readonly Subject<Unit> resized = new();

    public int WindowWidth { get; private set; } = 540;

    public int WindowHeight { get; private set; } = 960;

    /// <summary>Pixels from the left and the upper edge of the window.</summary>
    public Vector2 Corner { get; private set; }

    public Vector2 Size { get; private set; } = new(540, 960);

    public float Aspect => Size.X / Size.Y;

    /// <summary>The size of the window as a multiple of the view's.</summary>
    public Vector2 WindowShare => new Vector2(WindowWidth, WindowHeight) / Size;

    internal SKRect Part => SKRect.Create(Corner.X, Corner.Y, Size.X, Size.Y);

    internal bool FillsWindow => Size == new Vector2(WindowWidth, WindowHeight);

    /// <summary>Published when the window is resized.</summary>
    public Observable<Unit> Resized => resized;

    public void Resize(int width, int height)
    {
        (width, height) = (Math.Max(width, 1), Math.Max(height, 1));
        if (width == WindowWidth && height == WindowHeight)
            return;
        (WindowWidth, WindowHeight) = (width, height);
        var aspect = Math.Clamp((float)width / height, Narrowest, Widest);
        var size = new Vector2(MathF.Min(width, height * aspect), MathF.Min(height, width / aspect));
        Size = new(MathF.Round(size.X), MathF.Round(size.Y));
        // A pixel that is left over would show as a hairline.
        Size = new(width - Size.X < 2 ? width : Size.X, height - Size.Y < 2 ? height : Size.Y);
        Corner = Vector2.Truncate((new Vector2(width, height) - Size) / 2);
        resized.OnNext(Unit.Default);
    }
}
