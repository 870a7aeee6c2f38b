using SkiaSharp;

namespace Engine;

/// <summary>What is seen beside the view in windows of another shape: a picture that covers the window, and a frame.</summary>
public sealed class Surround
{
    /// <summary>The width of the frame, as a share of the view's height.</summary>
    private const float FrameShare = .014f;

    private static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly SKPaint frame = new() { Color = new(0xE6, 0xB4, 0x7C) };
    private readonly SKPaint inlay = new() { Color = new(0xFF, 0xF6, 0xE6) };
    private readonly SKPaint frameLine = new() { Color = new(0x96, 0x62, 0x48), Style = SKPaintStyle.Stroke, StrokeWidth = 1.5f };
    private readonly SKPaint shade = new() { Color = SKColors.Transparent };
    private readonly SKPaint shadow = new()
    {
        Color = new(0x4A, 0x4A, 0x32, 90),
        MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14),
    };

    /// <summary>Lazy, since a window of the view's own shape never needs it.</summary>
    internal Lazy<(SKImage Sharp, SKImage Soft)>? Picture { get; set; }

    /// <summary>Uploads the picture, and a small copy that is as blurred as the world behind a dialog.</summary>
    internal static (SKImage Sharp, SKImage Soft) Upload(SKImage picture, IWindow window)
    {
        using var small = SKSurface.Create(new SKImageInfo(picture.Width / 5, picture.Height / 5));
        small.Canvas.DrawImage(picture, small.Canvas.DeviceClipBounds, Sampling);
        return (window.Upload(picture), window.Upload(small.Snapshot()));
    }

    /// <summary>Lays a colour over the surround in the frame that is being drawn; the most opaque of several calls counts.</summary>
    public void Dim(SKColor color)
    {
        if (color.Alpha > shade.Color.Alpha)
            shade.Color = color;
    }

    /// <summary>Called after the scenes are drawn, which may have dimmed it.</summary>
    internal void Draw(SKCanvas canvas, View view)
    {
        if (Picture != null && !view.FillsWindow)
        {
            canvas.Save();
            canvas.ClipRect(view.Part, SKClipOperation.Difference);
            DrawCovering(canvas, shade.Color.Alpha > 0 ? Picture.Value.Soft : Picture.Value.Sharp, view);
            DrawFrame(canvas, view);
            if (shade.Color.Alpha > 0)
                canvas.DrawPaint(shade);
            canvas.Restore();
        }
        shade.Color = SKColors.Transparent;
    }

    private static void DrawCovering(SKCanvas canvas, SKImage picture, View view)
    {
        var scale = MathF.Max((float)view.WindowWidth / picture.Width, (float)view.WindowHeight / picture.Height);
        var (width, height) = (picture.Width * scale, picture.Height * scale);
        canvas.DrawImage(picture, SKRect.Create((view.WindowWidth - width) / 2, (view.WindowHeight - height) / 2, width, height), Sampling);
    }

    private void DrawFrame(SKCanvas canvas, View view)
    {
        var width = MathF.Round(view.Size.Y * FrameShare);
        var outer = SKRect.Inflate(view.Part, width, width);
        canvas.DrawRect(outer, shadow);
        canvas.DrawRect(outer, frame);
        canvas.DrawRect(outer, frameLine);
        var inner = SKRect.Inflate(view.Part, MathF.Round(width * .4f), MathF.Round(width * .4f));
        canvas.DrawRect(inner, inlay);
        canvas.DrawRect(view.Part, frameLine);
    }
}
