using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The game's logo in the corner of a photo. It has its own camera, so that a photo can leave out the interface.</summary>
public sealed class Watermark : SceneObject
{
    private readonly Layers frame;
    private readonly Layers logo;

    public Watermark()
        : base(nameof(Watermark))
    {
        logo = new("WatermarkLogo")
        {
            Width = 1080,
            Height = 420,
            Scale = new(.29f),
            Children = [Sticker(), SplashView.Garland(), SplashView.Title()],
        };
        frame = new("Frame") { Children = [logo] };

        var camera = new Camera(Layer.Watermark) { Order = 5 };
        Layer = Layer.Watermark;
        Active = false;
        Add(camera);
        Add(new Layers("Sheet") { Components = [new Canvas(camera, PlayScene.ScreenWidth) { FillsWindow = true }], Children = [frame] });
    }

    /// <summary>Keeps the logo within the panels of a frame, or at the top, clear of the buttons, without them.</summary>
    public void Frame(Insets panels)
    {
        frame.Inset = panels;
        logo.Pin = panels == default ? new(0, 1, 88, -40) : new(0, 0, 88, 50);
    }

    private static Drawing Sticker() => new("Sticker", 1200, 400, static (pen, box) =>
    {
        using var label = Bodies.Round(SKRect.Inflate(box, -26, -26), 150);
        using var lace = Paths.Fluffy(label, 74, .42f);
        using var seam = Bodies.Round(SKRect.Inflate(box, -46, -46), 130);
        pen.Fill(lace, Theme.Paper, Theme.Page);
        pen.Line(lace, Theme.Hint, 8);
        pen.Line(seam, Theme.Love.Light(.4f), 6);
    })
    {
        Pin = new(.5f, .5f, 0, -22),
    };
}
