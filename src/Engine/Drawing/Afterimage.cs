using SkiaSharp;

namespace Engine;

/// <summary>A blurred snapshot of a camera's view. Retaken when the window is resized or missing sprites have been painted.</summary>
internal sealed class Afterimage(IWindow window, SpriteCache spriteCache) : IDisposable
{
    /// <summary>Its resolution as a share of the window's: nobody sees the difference once it is blurred.</summary>
    public const float Share = .5f;

    /// <summary>Scaling down and up again is much cheaper than a real blur.</summary>
    private static readonly float[] Shares = [Share / 2, Share / 4, Share / 2, Share];

    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);

    private SKImage? picture;
    private bool isIncomplete;

    public bool IsTaken(View view) => picture?.Info.Size == SizeOf(view, Share) && (!isIncomplete || spriteCache.IsBusy);

    public SKSurface CreateSurface(View view) => CreateSurface(SizeOf(view, Share));

    /// <summary>Drawing requests the missing sprites, so completeness is known only afterwards.</summary>
    public void Take(SKSurface surface, View view)
    {
        isIncomplete = spriteCache.IsBusy;
        picture?.Dispose();
        picture = surface.Snapshot();
        foreach (var share in Shares)
        {
            var size = SizeOf(view, share);
            using var next = CreateSurface(size);
            next.Canvas.DrawImage(picture, SKRect.Create(size), Linear);
            picture.Dispose();
            picture = next.Snapshot();
        }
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
