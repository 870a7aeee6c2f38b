using SkiaSharp;

namespace Engine;

/// <summary>A picture that covers the window beside what is shown in its middle, and a frame around that.</summary>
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

    /// <summary>Lazy, since a phone-shaped window never needs it.</summary>
    internal Lazy<SKImage>? Picture { get; set; }

    internal Lazy<SKImage>? PagePicture
    {
        get;
        set
        {
            if (field is { IsValueCreated: true })
                field.Value.Dispose();
            field = value;
        }
    }

    /// <summary>What is free beside the scenes and their frame on each side, as a share of the window's height.</summary>
    public static float SideShare(View view) => MathF.Max(0, view.Filled.Left - FrameWidth(view)) / view.WindowHeight;

    /// <summary>Draws it where the scenes do not reach in windows of an extreme shape.</summary>
    public void Draw(SKCanvas canvas, View view)
    {
        var part = view.Filled;
        if ((PagePicture ?? Picture) is not { } picture || !view.HasSurround)
            return;
        canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(part, SKClipOperation.Difference);
        DrawCovering(canvas, picture.Value, view);
        DrawFrame(canvas, part, FrameWidth(view));
        canvas.Restore();
    }

    private static float FrameWidth(View view) => MathF.Round(view.Size.Y * FrameShare);

    /// <summary>A wide window shows the picture's left and right ends, at its full height if they are broad enough.</summary>
    private static void DrawCovering(SKCanvas canvas, SKImage picture, View view)
    {
        var (width, height) = ((float)view.WindowWidth, (float)view.WindowHeight);
        var beside = width - view.Filled.Width;
        var scale = MathF.Max((beside > 0 ? beside : width) / picture.Width, height / picture.Height);
        var size = new SKSize(picture.Width * scale, picture.Height * scale);
        var top = (height - size.Height) / 2;
        for (var half = 0; half < 2; half++)
        {
            canvas.Save();
            canvas.ClipRect(SKRect.Create(half * width / 2, 0, width / 2, height));
            var left = beside > 0 ? half * (width - size.Width) : (width - size.Width) / 2;
            canvas.DrawImage(picture, SKRect.Create(left, top, size.Width, size.Height), Sampling);
            canvas.Restore();
        }
    }

    private void DrawFrame(SKCanvas canvas, SKRect part, float width)
    {
        var outer = SKRect.Inflate(part, width, width);
        canvas.DrawRect(outer, shadow);
        canvas.DrawRect(outer, frame);
        canvas.DrawRect(outer, frameLine);
        var inner = SKRect.Inflate(part, MathF.Round(width * .4f), MathF.Round(width * .4f));
        canvas.DrawRect(inner, inlay);
        canvas.DrawRect(part, frameLine);
    }
}
