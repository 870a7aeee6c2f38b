using SkiaSharp;

namespace Engine;

/// <summary>
/// A soft picture of what a camera saw. It is taken once, and again when the window has changed or pictures have arrived that
/// were still missing.
/// </summary>
internal sealed class Afterimage(IWindow window, SpriteCache spriteCache) : IDisposable
{
    /// <summary>What is made smaller and larger again becomes soft, at a part of the costs of a blur.</summary>
    private static readonly float[] Shares = [.5f, .25f, .5f, 1];

    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);

    private SKImage? picture;
    private bool isIncomplete;

    public bool IsTaken(View view) =>
        picture?.Width == view.WindowWidth && picture.Height == view.WindowHeight && (!isIncomplete || spriteCache.IsBusy);

    /// <summary>Drawing a scene asks for the pictures that it lacks: only then it is known whether it is complete.</summary>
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
