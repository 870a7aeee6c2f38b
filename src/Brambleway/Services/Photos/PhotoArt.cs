using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The pictures of photo mode: its panels, the logo, and an icon for each frame.</summary>
public static class PhotoArt
{
    private const float TrimHeight = 44;
    private const float Scallop = PlayScene.ScreenWidth / 18;
    private const float Check = PlayScene.ScreenWidth / 19;

    /// <summary>A picnic cloth along an edge of the window, with a scalloped white trim on the side of the photo.</summary>
    /// <param name="turn">Of the trim, clockwise: 0 if the photo lies above the cloth.</param>
    /// <param name="decorations">On the cloth.</param>
    public static Element Panel(string name, Pin edge, float turn, params Element[] decorations) =>
        new Drawing($"Cloth {turn}", (pen, box) => PaintCloth(pen, box, edge, turn))
        {
            Name = name,
            Pin = edge,
            Clips = true,
            Components = [new HitArea()],
            Children = decorations,
        };

    /// <summary>The title, where there is no room for a ribbon.</summary>
    public static Drawing Note() => new("Note", 254, 300, static (pen, box) => pen.Slab(box, 48, Theme.Paper, 8, shadow: .2f))
    {
        Pin = new(.5f, 1, -22, -60),
        Rotation = 3,
        Children = [new Label("Title", Language.Id.CaptureScreen.Text(), FontSize.Label) { Inset = new(20, 24) }],
    };

    /// <summary>The four corners of a viewfinder, in the corners of its element.</summary>
    public static Layers Viewfinder() => new("Viewfinder")
    {
        IsTouchable = false,
        Children = [Corner(0, 1, angle: 0), Corner(0, 0, angle: 90), Corner(1, 0, angle: 180), Corner(1, 1, angle: 270)],
    };

    /// <summary>The paper under the buttons.</summary>
    public static void Tray(Pen pen, SKRect box) => pen.Slab(box, 96, Theme.Paper, 10, shadow: .2f);

    /// <summary>One of the four dots over the frame button, which show the chosen frame.</summary>
    public static Drawing Dot(int index) =>
        new("FrameDot", 18, 18, static (pen, box) => pen.Oval(box.MidX, box.MidY, 9, 9, Theme.Go.Shade(.3f)))
        {
            Pin = new(.5f, 1, (index - 1.5f) * 26, 31),
        };

    /// <summary>An animal that looks at the buttons.</summary>
    public static Element Onlooker(BreedScriptableDictionary.Key breed, Facing facing, Pin pin) =>
        new AnimalImage(breed, 164, Pose.Sit, facing) { Pin = pin };

    public static Drawing Bunting() =>
        new("Bunting", 0, 130, static (pen, box) =>
        {
            const float span = PlayScene.ScreenWidth / 2;
            for (var left = 0f; left < box.Width - 1; left += span)
                new Brush(pen.Canvas).Bunting(56, left, 6, left + span / 2, 46, left + span, 6);
        })
        {
            Pin = Pin.Top,
            Wide = true,
        };

    public static void SquareLogo(Pen pen) => Sign(pen, 78, 78, hasLogo: true);

    public static void Square(Pen pen) => Sign(pen, 78, 78, hasLogo: false);

    public static void FullLogo(Pen pen) => Sign(pen, 58, 92, hasLogo: true);

    public static void Full(Pen pen) => Sign(pen, 58, 92, hasLogo: false);

    private static Layers Corner(float x, float y, float angle) => new("Corner")
    {
        Pin = new(x, y),
        Width = 120,
        Height = 120,
        Children = [new Icon(Bracket, 120) { Rotation = angle }],
    };

    private static void Bracket(Pen pen)
    {
        using var bracket = Paths.Build(path => path.AddPoly([new(-36, 44), new(-36, -36), new(44, -36)], false));
        pen.Line(bracket, Theme.Hint, 15);
        pen.Line(bracket, Theme.Paper, 10);
    }

    private static void PaintCloth(Pen pen, SKRect box, Pin edge, float turn)
    {
        pen.Rect(-8, -8, box.Width + 16, box.Height + 16, 0, Theme.Paper);
        new Brush(pen.Canvas).Gingham(box, Check, Check, Theme.Normal.Opacity(.4f));
        var length = MathF.Max(box.Width, box.Height);
        using var cloth = Paths.Rect(0, 0, box.Width, box.Height, 0);
        pen.Inside(cloth, () => pen.At((1 - edge.X) * box.Width, edge.Y * box.Height, turn, 1, () => PaintTrim(pen, length)));
    }

    private static void Sign(Pen pen, float width, float height, bool hasLogo)
    {
        pen.Panel(-width / 2, -height / 2, width, height, 9, Theme.Paper);
        var view = SKRect.Create(-width / 2 + 7, -height / 2 + 7, width - 14, height - 14);
        using var window = Bodies.Round(view, 5);
        pen.Fill(window, Theme.Go.Light(.5f));
        pen.Inside(window, () =>
        {
            pen.Oval(-16, view.Bottom, 38, 26, Theme.Pay.Light(.3f));
            pen.Oval(20, view.Bottom, 34, 17, Theme.Pay);
        });
        if (!hasLogo)
            return;
        var top = height > width ? view.Top + 5 : view.Bottom - 17;
        pen.Rect(view.Left + 4, top, 32, 12, 6, Brambles.Berry);
        pen.Rect(view.Left + 9, top + 4, 22, 4, 2, Theme.Paper);
    }

    /// <summary>Below the line y = 0, as far to the left as to the right.</summary>
    private static void PaintTrim(Pen pen, float length)
    {
        var (left, right) = (-length / 2, length / 2 + Scallop / 2);
        for (var x = left + Scallop / 2; x < right; x += Scallop)
            pen.Oval(x, TrimHeight - 14, Scallop / 2 + 3, Scallop / 2 + 3, Theme.Free.Shade(.12f));
        for (var x = left + Scallop / 2; x < right; x += Scallop)
            pen.Oval(x, TrimHeight - 14, Scallop / 2, Scallop / 2 - 1, Theme.Paper);
        pen.Rect(left, -10, length, TrimHeight, 0, Theme.Paper);
        for (var x = left + Scallop / 2; x < right; x += Scallop)
            pen.Oval(x, TrimHeight - 4, 6, 6, Theme.Love.Light(.3f));
    }
}
