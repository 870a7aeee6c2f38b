using SkiaSharp;

namespace Engine;

/// <summary>A blurred snapshot of a camera's view. Retaken when the window is resized or missing sprites have been painted.</summary>
internal sealed class Afterimage(IWindow window, SpriteCache spriteCache) : IDisposable
{
    /// <summary>Scaling down and up again is much cheaper than a real blur.</summary>
    private static readonly float[] Shares = [.5f, .25f, .5f, 1];

    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);

    private SKImage? picture;
    private bool isIncomplete;

    public bool IsTaken(View view) =>
        picture?.Width == view.WindowWidth && picture.Height == view.WindowHeight && (!isIncomplete || spriteCache.IsBusy);

    /// <summary>Drawing requests the missing sprites, so completeness is known only afterwards.</summary>
    public void Take(SKSurface surface, View view)
    {
        isIncomplete = spriteCache.IsBusy;
        picture?.Dispose();
        picture = surface.Snapshot();
        foreach (var share in Shares)
        {
            var (width, height) = ((int)(view.WindowWidth * share), (int)(view.WindowHeight * share));
            using var next = window.CreateSurface(Math.Max(width, 1), Math.Max(height, 1));
            next.Canvas.DrawImage(picture, SKRect.Create(width, height), Linear);
            picture.Dispose();
            picture = next.Snapshot();
        }
    }

    public void Draw(SKCanvas canvas) => canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default);

    public void Dispose()
    {
        picture?.Dispose();
        picture = null;
    }
}
