using System.Globalization;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Takes pictures of the park without the interface and stores them as PNG files.</summary>
public sealed class Screenshots(Stage stage, [Inject("DataFolder")] string dataFolder)
{
    /// <summary>A photo of a smaller window is enlarged.</summary>
    private const float LeastWidth = 1600;

    /// <summary>Only the real program points this at the player's pictures folder.</summary>
    public string Folder { get; set; } = Path.Combine(dataFolder, "Photos");

    /// <summary>How much the photo of a part of the window is enlarged.</summary>
    public static float ScaleOf(SKRectI part) => MathF.Max(1, LeastWidth / part.Width);

    /// <summary>The part is given in pixels of the window. The caller disposes the picture.</summary>
    public SKImage Take(SKRectI part)
    {
        var picture = stage.Photograph(part, Layer.World | Layer.Watermark, ScaleOf(part));
        if (!picture.IsTextureBacked)
            return picture;
        using (picture)
            return picture.ToRasterImage();
    }

    /// <summary>The path of the new file, or null if it could not be written.</summary>
    public string? Export(SKImage picture)
    {
        try
        {
            Directory.CreateDirectory(Folder);
            var path = FreePath();
            using var png = picture.Encode(SKEncodedImageFormat.Png, quality: 100);
            File.WriteAllBytes(path, png.AsSpan());
            return path;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private string FreePath()
    {
        var name = string.Create(CultureInfo.InvariantCulture, $"Brambleway {stage.Clocks.Now:yyyy-MM-dd HH.mm.ss}");
        var path = Path.Combine(Folder, $"{name}.png");
        for (var number = 2; File.Exists(path); number++)
            path = Path.Combine(Folder, $"{name} ({number}).png");
        return path;
    }
}
