using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The pictures of photo mode: its panels, the logo, and an icon for each frame.</summary>
public static class PhotoArt
{
    /// <summary>Of the wooden frame with the white mat inside it.</summary>
    public const float FrameWidth = 84;

    private const float MatWidth = 26;
    private const float Stripe = 44;

    /// <summary>The animals sit on the floor.</summary>
    private const float FloorHeight = 132;

    private static readonly string[] Friends = ["Goldie", "Snow", "Tabby"];
    private static readonly SKColor Wallpaper = Tone.Hex("F3D9C4");
    private static readonly SKColor Gold = Tone.Hex("F2CB6C");
    private static readonly Ramp Walnut = new("6E4433", "A9714B", "DDAA78");

    /// <summary>The wall behind the photo, with a floor.</summary>
    public static void Wall(Pen pen, SKRect box)
    {
        pen.Rect(0, 0, box.Width, box.Height, 0, Wallpaper);
        for (var x = box.MidX % (2 * Stripe) - 2 * Stripe; x < box.Width; x += 2 * Stripe)
            pen.Rect(x - Stripe / 2, 0, Stripe, box.Height, 0, Theme.Paper.Opacity(.45f));
        PaintFloor(pen, box);
    }

    /// <summary>The wooden frame with its white mat. The photo lies within its <see cref="FrameWidth"/>.</summary>
    public static Drawing Frame() => new("PhotoFrame", static (pen, box) =>
    {
        for (var side = 0; side < 4; side++)
        {
            var (length, depth) = side % 2 == 0 ? (box.Width, box.Height) : (box.Height, box.Width);
            pen.At(box.MidX, box.MidY, side * 90, 1, () => PaintSide(pen, length, depth / 2 - FrameWidth));
        }
    });

    /// <summary>The title, where there is no room for a ribbon.</summary>
    public static Drawing Note() => new("Note", 216, 200, static (pen, box) =>
    {
        pen.Slab(box, 48, Theme.Paper, 8, shadow: .2f);
        DrawClip(pen, box.MidX, box.Top);
    })
    {
        Pin = new(.5f, 1, -FrameWidth / 2, -70),
        Rotation = 3,
        Children = [new Label("Title", Language.Id.CaptureScreen.Text(), FontSize.Label) { Inset = new(14, 20) }],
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

    /// <summary>An animal on the floor of a panel.</summary>
    /// <param name="x">From the middle of the panel.</param>
    public static Element Onlooker(BreedScriptableDictionary.Key breed, Facing facing, float x) =>
        new AnimalImage(breed, 176, Pose.Sit, facing) { Pin = new(.5f, 0, x, 58) };

    /// <summary>Earlier photos of friends, hung from a cord on the wall.</summary>
    public static Drawing Snapshots() => new("Snapshots", 250, 800, static (pen, box) =>
    {
        pen.Stroke(Tone.Wood.Line(), 5, box.MidX, box.Top + 14, box.MidX, box.Bottom - 60);
        pen.Shape(Paths.Oval(box.MidX, box.Top + 14, 13, 13), Gold, 3.5f);
        foreach (var (i, breed) in Friends.Index())
            pen.At(box.MidX, box.Top + 150 + i * 246, i % 2 * 8 - 4, 1, () => DrawSnapshot(pen, breed));
    })
    {
        Pin = new(.5f, .5f, -FrameWidth / 2, -30),
    };

    public static Drawing Bunting() =>
        new("Bunting", PlayScene.ScreenWidth, 130, static (pen, box) =>
        {
            const float span = PlayScene.ScreenWidth / 2;
            for (var left = 0f; left < box.Width - 1; left += span)
                new Brush(pen.Canvas).Bunting(56, left, 6, left + span / 2, 46, left + span, 6);
        })
        {
            Pin = Pin.Top,
        };

    public static void SquareLogo(Pen pen) => Sign(pen, 78, 78, hasLogo: true);

    public static void Square(Pen pen) => Sign(pen, 78, 78, hasLogo: false);

    public static void WideLogo(Pen pen) => Sign(pen, 96, 60, hasLogo: true);

    public static void Wide(Pen pen) => Sign(pen, 96, 60, hasLogo: false);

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

    private static void DrawSnapshot(Pen pen, string breed)
    {
        var paper = SKRect.Create(-92, -104, 184, 212);
        pen.Soft(Paths.Rect(paper.Left + 6, paper.Top + 9, paper.Width, paper.Height, 12), Tone.Ink.Opacity(.22f), 6);
        pen.Panel(paper.Left, paper.Top, paper.Width, paper.Height, 12, Theme.Paper, 3.5f);
        using var view = Paths.Rect(-76, -88, 152, 148, 8);
        pen.Fill(view, Theme.Go.Light(.65f), Theme.Pay.Light(.6f));
        pen.Inside(view, () => pen.At(0, 92, 0, 1.15f, () => new Animal(Breeds.Get(breed), Pose.Window).Draw(pen)));
        pen.At(0, 84, 0, .22f, () => Icons.Heart(pen));
        DrawClip(pen, 0, paper.Top);
    }

    private static void DrawClip(Pen pen, float x, float paperTop) => pen.Panel(x - 13, paperTop - 18, 26, 38, 7, Theme.Free, 3);

    private static void PaintFloor(Pen pen, SKRect box)
    {
        var top = box.Bottom - FloorHeight;
        var boards = Walnut[.9f].Light(.35f);
        pen.Fill(Paths.Rect(0, top, box.Width, FloorHeight, 0), boards.Shade(.12f), boards);
        foreach (var y in new[] { top + 42, top + 92 })
            pen.Rect(0, y, box.Width, 3, 0, Walnut[.5f].Opacity(.35f));
        pen.Rect(0, top - 34, box.Width, 36, 0, Theme.Paper);
        pen.Rect(0, top - 36, box.Width, 3, 0, Walnut[.5f].Opacity(.5f));
        pen.Rect(0, top, box.Width, 4, 0, Walnut[.3f].Opacity(.6f));
    }

    /// <summary>The lower side of a frame around the origin, mitred into the others. Its shadow falls beside it.</summary>
    /// <param name="toPhoto">From the origin to the lower edge of the photo.</param>
    private static void PaintSide(Pen pen, float length, float toPhoto)
    {
        const float shadow = 40;
        var (inner, outer, bottom) = (length / 2 - FrameWidth, length / 2 + shadow, toPhoto + FrameWidth + shadow);
        using var mitred = Paths.Poly(0, -inner, toPhoto, inner, toPhoto, outer, bottom, -outer, bottom);
        pen.Inside(mitred, () => pen.At(0, toPhoto, 0, 1, () => PaintMoulding(pen, 2 * outer)));
    }

    /// <summary>The profile of the frame, with the photo above the line y = 0 and the wall below.</summary>
    private static void PaintMoulding(Pen pen, float length)
    {
        var brush = new Brush(pen.Canvas);
        var left = -length / 2;
        using var shade = Paths.Rect(left, FrameWidth - 10, length, 22, 0);
        pen.Soft(shade, Tone.Ink.Opacity(.35f), 9);
        using var wood = Paths.Rect(left, MatWidth, length, FrameWidth - MatWidth, 0);
        brush.Blend(wood, isAcross: false, Walnut[.5f], Walnut[.95f], Walnut[.6f], Walnut[.3f], Walnut[.55f], Walnut[.8f], Walnut[.1f]);
        pen.Rect(left, MatWidth, length, 7, 0, Gold);
        pen.Rect(left, MatWidth + 7, length, 2.5f, 0, Walnut[0]);
        pen.Rect(left, FrameWidth - 3, length, 3, 0, Walnut[0]);
        pen.Rect(left, 0, length, MatWidth, 0, Theme.Paper);
        pen.Rect(left, MatWidth - 5, length, 5, 0, Theme.Hint.Opacity(.22f));
        pen.Rect(left, 0, length, 3, 0, Theme.Hint.Opacity(.45f));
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
        var top = height != width ? view.Top + 5 : view.Bottom - 17;
        pen.Rect(view.Left + 4, top, 32, 12, 6, Brambles.Berry);
        pen.Rect(view.Left + 9, top + 4, 22, 4, 2, Theme.Paper);
    }
}
