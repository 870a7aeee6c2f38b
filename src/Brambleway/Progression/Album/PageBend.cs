using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Draws a page that is being turned: with round edges, and a shadow on the page below.</summary>
internal sealed class PageBend
{
    private const float Bulge = 200;
    private const float Lift = .035f;
    private const float ShadowWidth = 260;

    private readonly SKPaint eraser = new() { BlendMode = SKBlendMode.Clear, IsAntialias = true };
    private readonly SKPaint shade = new();

    private SKPath outside = new();
    private SKRect inner;
    private SKRect[] edges = [];
    private SKRect shadow;

    /// <summary>Takes the page lying flat, how flat it is now (from 0 to 1), and whether its spine is on the right.</summary>
    public void Set(in Area page, float flatness, bool isLeft)
    {
        var slope = 1 - flatness;
        var (spine, edge, outwards) = isLeft ? (page.Right, page.Left, -1) : (page.Left, page.Right, 1);
        var (top, bottom) = (-page.Top, -page.Bottom);
        var low = page.Height * Lift * slope;
        var corner = edge - outwards * Bulge * slope;
        var middle = (spine + edge) / 2;
        outside.Dispose();
        outside = Paths.Build(path =>
        {
            path.FillType = SKPathFillType.InverseWinding;
            path.MoveTo(spine, top + low);
            path.QuadTo(middle, top + low, corner, top);
            path.QuadTo(edge + outwards * Bulge * slope, (top + bottom) / 2, corner, bottom);
            path.QuadTo(middle, bottom - low, spine, bottom - low);
            path.Close();
        });

        inner = new(MathF.Min(spine, corner), top + low, MathF.Max(spine, corner), bottom - low);
        edges =
        [
            inner with { Top = top, Bottom = inner.Top },
            inner with { Top = inner.Bottom, Bottom = bottom },
            new(MathF.Min(corner, edge), top, MathF.Max(corner, edge), bottom),
        ];

        // The page is narrower now, so the same distance on the page below is more here.
        var stretch = 1 / MathF.Max(flatness, .05f);
        var end = spine + outwards * MathF.Min(page.Width * stretch, page.Width + ShadowWidth * slope * stretch);
        shadow = new(MathF.Min(middle, end), top + low, MathF.Max(middle, end), bottom - low);
        shade.Shader?.Dispose();
        shade.Shader = SKShader.CreateLinearGradient(
            new(corner, 0), new(end, 0), [Theme.Text.WithAlpha((byte)(110 * slope)), Theme.Text.WithAlpha(0)], SKShaderTileMode.Clamp);
    }

    /// <summary>A turning page, for the graphics driver to compile its effects ahead.</summary>
    public static void DrawSample(SKCanvas canvas)
    {
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(canvas.DeviceClipBounds).DrawColor(Theme.Paper);
        using var page = recorder.EndRecording();
        var bend = new PageBend();
        bend.Set(new(0, -800, 900, 0), flatness: .9f, isLeft: false);
        bend.Draw(canvas, page);
    }

    /// <summary>Takes the page as it was recorded. Only its edges need layers, which take long to create for a whole page.</summary>
    public void Draw(SKCanvas canvas, SKPicture page)
    {
        var space = canvas.TotalMatrix;
        canvas.DrawRect(shadow, shade);
        canvas.Save();
        canvas.ClipRect(inner);
        canvas.ResetMatrix();
        canvas.DrawPicture(page);
        canvas.Restore();
        foreach (var edge in edges)
        {
            canvas.Save();
            canvas.ClipRect(edge);
            canvas.SaveLayer();
            canvas.ResetMatrix();
            canvas.DrawPicture(page);
            canvas.SetMatrix(space);
            canvas.DrawPath(outside, eraser);
            canvas.Restore();
            canvas.Restore();
        }
    }
}
