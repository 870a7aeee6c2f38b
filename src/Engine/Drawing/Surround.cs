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

    /// <summary>Draws it around the view. Below 1, its two sides are still on their way in from the edges of the window.</summary>
    public void Draw(Painter painter, View view, float closed)
    {
        if (Picture == null || view.FillsWindow || closed == 0)
            return;
        var (canvas, part) = (painter.Canvas, view.Part);
        canvas.Save();
        canvas.ResetMatrix();
        DrawSide(canvas, view, new(0, 0, part.MidX, view.WindowHeight), (closed - 1) * (part.Left + 1));
        DrawSide(canvas, view, new(part.MidX, 0, view.WindowWidth, view.WindowHeight), (1 - closed) * (part.Left + 1));
        canvas.Restore();
    }

    private void DrawSide(SKCanvas canvas, View view, SKRect side, float away)
    {
        canvas.Save();
        canvas.Translate(away, 0);
        canvas.ClipRect(side);
        canvas.ClipRect(view.Part, SKClipOperation.Difference);
        DrawCovering(canvas, Picture!.Value.Sharp, view);
        DrawFrame(canvas, view);
        canvas.Restore();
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
