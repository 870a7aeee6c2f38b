using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// Makes a photo a print: a border of white paper, wider below, with the game's logo, the stand's name and the day. It has its own
/// camera, so that a photo can leave out the interface.
/// </summary>
public sealed class Watermark : SceneObject
{
    /// <summary>The height of the border's lower side.</summary>
    public const float FootHeight = 156;

    private const float BorderWidth = 32;

    private readonly Layers frame;
    private readonly Label cafeName = Line("CafeName", FontSize.Heading, 36, Theme.Text);
    private readonly Label date = Line("Date", FontSize.Body, -30, Theme.Hint);

    public Watermark()
        : base(nameof(Watermark))
    {
        var logo = new Layers("WatermarkLogo")
        {
            Pin = new(0, .5f, BorderWidth + Gaps.M, 0),
            Width = 1080,
            Height = 420,
            Scale = new(.29f),
            Children = [Sticker(), SplashView.Garland(), SplashView.Title()],
        };
        frame = new("Frame")
        {
            Children =
            [
                new Fill("Left", Theme.Paper) { Pin = Pin.Left, Width = BorderWidth, Tall = true },
                new Fill("Right", Theme.Paper) { Pin = Pin.Right, Width = BorderWidth, Tall = true },
                new Fill("Top", Theme.Paper) { Pin = Pin.Top, Height = BorderWidth, Wide = true },
                new Fill("Foot", Theme.Paper) { Pin = Pin.Bottom, Height = FootHeight, Wide = true, Children = [logo, cafeName, date] },
            ],
        };

        var camera = new Camera(Layer.Watermark) { Order = 5 };
        Layer = Layer.Watermark;
        Active = false;
        Add(camera);
        Add(new Layers("Sheet") { Components = [new Canvas(camera, PlayScene.ScreenWidth) { FillsWindow = true }], Children = [frame] });
    }

    /// <summary>Lies within the panels of a frame.</summary>
    public void Frame(Insets panels) => frame.Inset = panels;

    /// <summary>The name is empty until the player has chosen one.</summary>
    public void Sign(string name, string day)
    {
        cafeName.Text = Markup.Escape(name);
        date.Text = day;
        date.AnchoredPosition = date.AnchoredPosition with { Y = name == "" ? 0 : -30 };
    }

    private static Label Line(string name, float size, float y, SKColor color) => new(name, size: size)
    {
        Pin = new(1, .5f, -BorderWidth - Gaps.S, y),
        Width = 640,
        Height = 72,
        Align = 1,
        Wraps = false,
        Color = color,
    };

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
