/*
 * Builds the elements of photo mode from drawing code, without keeping any state. Panel,
 * Viewfinder, Tray, Dot, Onlooker and Bunting return new elements for the caller to add, while the
 * four icon methods draw straight onto a pen and share Sign, differing only in proportions and
 * logo bar. Trim and Bracket are each drawn for one orientation, then flipped or rotated for the
 * rest.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The pictures of photo mode: its panels, the logo, and an icon for each frame.</summary>
public static class PhotoFrames
{
    public const float TrayWidth = 660;
    public const float TrayHeight = 290;

    private const float TrimHeight = 44;
    private const int Scallops = 18;

    /// <summary>A picnic cloth with a scalloped white trim along the photo.</summary>
    public static Element Panel(string name, bool isTop)
    {
        // A top panel is pinned at y 1 and its trim at 0, a bottom panel the other way round, so
        // the trim lies on the side of the photo.
        var edge = isTop ? 1 : 0;
        return new Drawing("Cloth", PaintCloth)
        {
            Name = name,
            Pin = new(.5f, edge),
            Width = PlayScene.ScreenWidth,
            Clips = true,
            Components = [new HitArea()],
            Children = [new Drawing($"Trim {isTop}", PlayScene.ScreenWidth, TrimHeight * 2, (pen, box) => Trim(pen, box, isTop)) { Pin = new(.5f, 1 - edge) }],
        };
    }

    /// <summary>The four corners of a viewfinder, in the corners of its element.</summary>
    public static Layers Viewfinder() => new("Viewfinder")
    {
        IsTouchable = false,
        Children = [Corner(0, 1, angle: 0), Corner(0, 0, angle: 90), Corner(1, 0, angle: 180), Corner(1, 1, angle: 270)],
    };

    /// <summary>The paper under the buttons.</summary>
    public static Drawing Tray() => new("Tray", TrayWidth, TrayHeight, (pen, box) => pen.Slab(box, 96, Theme.Paper, 10, shadow: .2f));

    /// <summary>One of the four dots over the frame button, which show the chosen frame.</summary>
    public static Drawing Dot(int index) =>
        new("FrameDot", 18, 18, static (pen, box) => pen.Oval(box.MidX, box.MidY, 9, 9, Theme.Go.Shade(.3f)))
        {
            // Dots 0 to 3 lie at 177, 203, 229 and 255, a row centred on 216; another number of
            // dots would move that centre.
            Pin = new(.5f, 1, 177 + index * 26, -32),
        };

    /// <summary>An animal that sits beside the tray, and looks at it.</summary>
    public static Element Onlooker(BreedScriptableDictionary.Key breed, int side) =>
        new AnimalImage(breed, 164, Pose.Sit, side < 0 ? Facing.Right : Facing.Left) { Pin = new(.5f, .5f, side * 432, -64) };

    public static Drawing Bunting() =>
        new("Bunting", PlayScene.ScreenWidth, 130, (pen, box) =>
        {
            // Runs for two swags, from 0 and from half the width; at the full width the condition
            // fails.
            for (var left = 0f; left < box.Width - 1; left += box.Width / 2)
                new Brush(pen.Canvas).Bunting(56, left, 6, left + box.Width / 4, 46, left + box.Width / 2, 6);
        })
        {
            Pin = Pin.Top,
        };

    public static void SquareLogo(Pen pen) => Sign(pen, 78, 78, hasLogo: true);

    public static void Square(Pen pen) => Sign(pen, 78, 78, hasLogo: false);

    public static void FullLogo(Pen pen) => Sign(pen, 58, 92, hasLogo: true);

    public static void Full(Pen pen) => Sign(pen, 58, 92, hasLogo: false);

    /// <summary>
    /// The bracket is drawn for the top left corner. Turning it by 90, 180 and 270 degrees fits it
    /// to the bottom left, bottom right and top right, so angle and pin must change together.
    /// </summary>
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
        // The wider line goes first, so that 2.5 of it shows as an outline on either side of the
        // paper line.
        pen.Line(bracket, Theme.Hint, 15);
        pen.Line(bracket, Theme.Paper, 10);
    }

    private static void PaintCloth(Pen pen, SKRect box)
    {
        // Goes 8 beyond the box on each side, and the clipping of the panel cuts it off. The
        // gingham on top is translucent, so it needs this paper below.
        pen.Rect(-8, -8, box.Width + 16, box.Height + 16, 0, Theme.Paper);
        new Brush(pen.Canvas).Gingham(box, box.Width / 19, box.Width / 19, Theme.Normal.Opacity(.4f));
    }

    private static void Sign(Pen pen, float width, float height, bool hasLogo)
    {
        pen.Panel(-width / 2, -height / 2, width, height, 9, Theme.Paper);
        var view = SKRect.Create(-width / 2 + 7, -height / 2 + 7, width - 14, height - 14);
        using var window = Bodies.Round(view, 5);
        pen.Fill(window, Theme.Go.Light(.5f));
        // The two hills are wider than the window and reach below it, so they are clipped to its
        // rounded shape.
        pen.Inside(window, () =>
        {
            pen.Oval(-16, view.Bottom, 38, 26, Theme.Pay.Light(.3f));
            pen.Oval(20, view.Bottom, 34, 17, Theme.Pay);
        });
        if (!hasLogo)
            return;
        // The bar is 12 high and keeps 5 from the edge: at the top of an upright icon, at the
        // bottom of a square one. For 78 by 78 the view ends at 32, so the bar goes from 15 to 27.
        var top = height > width ? view.Top + 5 : view.Bottom - 17;
        pen.Rect(view.Left + 4, top, 32, 12, 6, Brambles.Berry);
        pen.Rect(view.Left + 9, top + 4, 22, 4, 2, Theme.Paper);
    }

    /// <summary>
    /// Draws away from the edge at the photo, mirrored for a top panel. The order matters: shaded
    /// ovals, smaller paper ovals that leave a rim of them, then a strip that hides their upper
    /// parts, and the dots last.
    /// </summary>
    private static void Trim(Pen pen, SKRect box, bool isTop) => pen.At(0, isTop ? box.Bottom : box.Top, 0, 1, isTop ? -1 : 1, () =>
    {
        var step = box.Width / Scallops;
        for (var i = 0; i < Scallops; i++)
            pen.Oval((i + .5f) * step, TrimHeight - 14, step / 2 + 3, step / 2 + 3, Theme.Free.Shade(.12f));
        for (var i = 0; i < Scallops; i++)
            pen.Oval((i + .5f) * step, TrimHeight - 14, step / 2, step / 2 - 1, Theme.Paper);
        pen.Rect(0, -10, box.Width, TrimHeight, 0, Theme.Paper);
        for (var i = 0; i < Scallops; i++)
            pen.Oval((i + .5f) * step, TrimHeight - 4, 6, 6, Theme.Love.Light(.3f));
    });
}
