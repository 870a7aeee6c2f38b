using SkiaSharp;

namespace Engine;

/// <summary>A blurred snapshot of a camera's view. Retaken when the window is resized or missing sprites have been painted.</summary>
internal sealed class Afterimage(IWindow window, SpriteCache spriteCache) : IDisposable
{
    /// <summary>The resolution at which the view is drawn, as a share of the window's.</summary>
    public const float Share = .5f;

    /// <summary>The resolution of the blurred picture. At this size a blur costs little, and enlarging shows no steps.</summary>
    private const float BlurredShare = Share / 2;

    /// <summary>In pixels of the blurred picture.</summary>
    private const float Radius = 1.5f;

    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);

    private SKImage? picture;
    private bool isIncomplete;

    public bool IsTaken(View view) => picture?.Info.Size == SizeOf(view, BlurredShare) && (!isIncomplete || spriteCache.IsBusy);

    public SKSurface CreateSurface(View view) => CreateSurface(SizeOf(view, Share));

    /// <summary>Drawing requests the missing sprites, so completeness is known only afterwards.</summary>
    public void Take(SKSurface surface, View view)
    {
        isIncomplete = spriteCache.IsBusy;
        picture?.Dispose();
        using var sharp = surface.Snapshot();
        using var blur = SKImageFilter.CreateBlur(Radius, Radius, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blur };
        var size = SizeOf(view, BlurredShare);
        using var blurred = CreateSurface(size);
        blurred.Canvas.DrawImage(sharp, SKRect.Create(size), Linear, paint);
        picture = blurred.Snapshot();
    }

    public void Draw(SKCanvas canvas, View view) =>
        canvas.DrawImage(picture, SKRect.Create(view.WindowWidth, view.WindowHeight), Linear);

    public void Dispose()
    {
        picture?.Dispose();
        picture = null;
    }

    private static SKSizeI SizeOf(View view, float share) =>
        new(Math.Max((int)(view.WindowWidth * share), 1), Math.Max((int)(view.WindowHeight * share), 1));

    private SKSurface CreateSurface(SKSizeI size) => window.CreateSurface(size.Width, size.Height);
}
