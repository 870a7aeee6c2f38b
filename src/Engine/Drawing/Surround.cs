using SkiaSharp;

namespace Engine;

/// <summary>What is seen beside the view in windows of another shape: a paper that repeats, on which the view lies.</summary>
internal sealed class Surround
{
    /// <summary>The height of the view for which the paper is drawn.</summary>
    private const float Height = 1920;

    private const float Blur = 10;

    private readonly SKPaint paper = new();

    private readonly SKPaint shadow = new()
    {
        Color = new(0x6B, 0x4A, 0x32, 70),
        MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Blur),
    };

    private float cutFor;

    public SKImage? Paper { get; set; }

    public void Draw(SKCanvas canvas, View view)
    {
        if (Paper == null || view.FillsWindow)
            return;
        if (cutFor != view.Size.Y)
            paper.Shader = Cut(Paper, view.Size.Y / Height);
        cutFor = view.Size.Y;
        canvas.Save();
        canvas.ClipRect(view.Part, SKClipOperation.Difference);
        canvas.DrawPaint(paper);
        canvas.DrawRect(view.Part, shadow);
        canvas.Restore();
    }

    private static SKShader Cut(SKImage paper, float scale) => paper.ToShader(
        SKShaderTileMode.Repeat,
        SKShaderTileMode.Repeat,
        new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear),
        SKMatrix.CreateScale(scale, scale));
}
