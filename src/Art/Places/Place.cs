using SkiaSharp;

namespace Art;

/// <summary>
/// A full-screen scene outside the park: one opaque painting, cutouts that move over it, and the spots of its animals.
/// (0, 0) is the middle of the screen and y runs downwards. The usual view is 720 x 1280, the narrowest 590 wide, and a
/// sitting animal is 108 high.
/// </summary>
public sealed record Place(string Name, Action<Brush> Backdrop, Cutout Landmark)
{
    public const float ViewHeight = 1280;

    /// <summary>Fits the animals to the benches and boats of the paintings.</summary>
    public const float AnimalSize = .85f;

    /// <summary>What the backdrop covers.</summary>
    public static readonly SKRect Bounds = new(-424, -704, 424, 704);

    /// <summary>How far the painted sides reach from the middle, for the widest window.</summary>
    public const float Reach = 1600;

    /// <summary>The backdrop and both sides.</summary>
    public static readonly SKRect Whole = new(-Reach, Bounds.Top, Reach, Bounds.Bottom);

    /// <summary>Over this strip at its edge, the backdrop passes into a side.</summary>
    private const float Seam = 30;

    /// <summary>The outermost pixels are never shown: the edges of pictures are soft.</summary>
    public const float Bleed = 4;

    /// <summary>The sides are composed for windows of 4:3, 16:9 and 21:9: nothing is cut at their edges.</summary>
    private static readonly float[] ComposedAspects = [4f / 3, 16f / 9, 21f / 9];

    /// <summary>
    /// What a wide window shows on the left (-1) and on the right (1) of the backdrop. The view ends at x = 853 in a window of 4:3, at
    /// 1120 in one of 16:10, at 1138 in one of 16:9 and at 1493 in one of 21:9: nothing but land and plants may lie across these lines.
    /// </summary>
    public required Action<Brush, int> Side { get; init; }

    /// <summary>What moves at the sides, behind the animals.</summary>
    public IReadOnlyList<Detail> SideDetails { get; init; } = [];

    /// <summary>What stands in front at the sides.</summary>
    public IReadOnlyList<Detail> SideForeground { get; init; } = [];

    /// <summary>Parts of the painting that react to a click: each lies over its painted likeness, and is shown only while it moves.</summary>
    public IReadOnlyList<Detail> Painted { get; init; } = [];

    /// <summary>What visitors have built in winter.</summary>
    public IReadOnlyList<(float X, float Y, float Size, SKColor Scarf)> Snowmen { get; init; } = [];

    /// <summary>The colours of the snow in winter.</summary>
    public Ramp WinterSnow { get; init; } = Ramp.Snow;

    /// <summary>The colours of the snow that lies; null in summer.</summary>
    private Ramp? Snow { get; init; }

    public static SKRect BoundsOf(int side) =>
        side < 0 ? new(-Reach, Bounds.Top, Bounds.Left + Seam, Bounds.Bottom) : new(Bounds.Right - Seam, Bounds.Top, Reach, Bounds.Bottom);

    /// <summary>
    /// How far the usual view shows a place to each side. A landscape window of another shape than the composed ones is a little nearer or
    /// farther, and so ends where they do.
    /// </summary>
    public static float SightIn(float aspect)
    {
        for (var i = 1; i < ComposedAspects.Length; i++)
        {
            var (narrower, wider) = (ComposedAspects[i - 1], ComposedAspects[i]);
            if (aspect <= narrower || aspect >= wider)
                continue;

            // A steep slope between the two, so that the view doesn't jump while a window is resized
            var share = Math.Clamp(((aspect - narrower) / (wider - narrower) - .25f) / .35f, 0, 1);
            return MathF.Min(float.Lerp(narrower, wider, share) * ViewHeight, aspect * (Bounds.Height - 2 * Bleed)) / 2;
        }
        return aspect * ViewHeight / 2;
    }

    /// <summary>A side of the scene, to be laid over the backdrop; its inner edge is transparent.</summary>
    public (SKImage Image, SKPoint Pivot) RenderSide(int side, float scale) =>
        Finish.Render(BoundsOf(side), scale, canvas => DrawSide(canvas, side));

    /// <summary>A side with its details at rest.</summary>
    public (SKImage Image, SKPoint Pivot) RenderSideStill(int side, float scale) => Finish.Render(BoundsOf(side), scale, canvas =>
    {
        DrawSide(canvas, side);
        foreach (var detail in SideDetails.Concat(SideForeground).Where(detail => detail.X * side > 0))
            detail.DrawStill(NewBrush(canvas));
    });

    /// <summary>Behind the animals, from back to front.</summary>
    public required IReadOnlyList<Detail> Details { get; init; }

    /// <summary>In front of the animals, from back to front.</summary>
    public required IReadOnlyList<Detail> Foreground { get; init; }

    /// <summary>By the name of the breed.</summary>
    public required IReadOnlyDictionary<string, Spot> Spots { get; init; }

    /// <summary>Free ground for the level sign and the will-be-back note.</summary>
    public required SKPoint Notice { get; init; }

    /// <summary>Free ground for the will-be-back note in a landscape window, where it is larger.</summary>
    public required SKPoint WideNotice { get; init; }

    /// <summary>Free ground for each of the five picnic boxes, clear of the animals, the notes, the buttons and the menu of a guest.</summary>
    public required IReadOnlyList<SKPoint> Boxes { get; init; }

    /// <summary>The index of the picnic box that lies in the water; -1 for none.</summary>
    public int FloatingBox { get; init; } = -1;

    /// <summary>Where the shadows of clouds pass; empty at dusk and under trees.</summary>
    public SKRect SunnyGround { get; init; }

    public (SKImage Image, SKPoint Pivot) RenderBackdrop(float scale) =>
        Finish.Render(Bounds, scale, canvas => Backdrop(NewBrush(canvas)));

    /// <summary>The backdrop with its details at rest.</summary>
    public (SKImage Image, SKPoint Pivot) RenderStill(float scale) =>
        Finish.Render(Bounds, scale, canvas => DrawStill(NewBrush(canvas)));

    /// <summary>The same between the two sides, without what only a narrow window shows.</summary>
    public (SKImage Image, SKPoint Pivot) RenderWideStill(float scale) =>
        (this with { Foreground = [.. Foreground.Where(detail => !detail.IsNarrowOnly)] }).RenderStill(scale);

    /// <summary>The same place under snow.</summary>
    public Place InWinter() => this with
    {
        Name = $"{Name} in winter",
        Snow = WinterSnow,
        Details = InWinter(Details.Concat(SnowmenAt(isMiddle: true))),
        Foreground = InWinter(Foreground),
        Painted = InWinter(Painted),
        SideDetails = InWinter(SideDetails.Concat(SnowmenAt(isMiddle: false))),
        SideForeground = InWinter(SideForeground),
    };

    /// <summary>The middle of the scene without animals, as a round picture 300 wide.</summary>
    public (SKImage Image, SKPoint Pivot) RenderVignette(float scale) => Finish.Render(new(-156, -156, 156, 156), scale, canvas =>
    {
        var brush = new Brush(canvas);
        using var disc = Paths.Oval(0, 0, 146, 146);
        brush.Inside(disc, () => brush.At(0, 34, 0, .37f, () => DrawStill(brush)));
        brush.Line(disc, Tone.Cream.Line(), 15);
        brush.Line(disc, Tone.White, 10);
    });

    /// <summary>The middle of the scene as a picture with round corners, for a card.</summary>
    public void DrawPostcard(Pen pen, SKRect box)
    {
        var brush = NewBrush(pen.Canvas);
        using var card = Paths.Rect(box.Left, box.Top, box.Width, box.Height, 26);
        brush.Inside(card, () => brush.At(box.MidX, box.MidY + box.Height * .2f, 0, box.Width / 830, () => DrawStill(brush)));
    }

    /// <summary>A photo of some of its animals: the scene around a point, enlarged so many times, with that point on (0, 0).</summary>
    public void DrawSnapshot(Pen pen, SKPoint focus, float zoom, params string[] breeds) =>
        pen.At(-focus.X * zoom, -focus.Y * zoom, 0, zoom, () =>
        {
            DrawStill(new(pen.Canvas));
            foreach (var breed in breeds)
                new CastMember(breed, Spots[breed].Pose, Spots[breed].Facing, Spots[breed].X, Spots[breed].Y, AnimalSize).Draw(pen);
        });

    /// <summary>A row of details from each edge of the backdrop outwards; each gets its number in the row and its x.</summary>
    internal static IEnumerable<Detail> AtSides(float first, float distance, Func<int, float, Detail> make) =>
        Enumerable.Range(0, 5).SelectMany(i => Paths.Sides.Select(side => make(i, side * (first + i * distance))));

    internal Brush NewBrush(SKCanvas canvas) => new(canvas) { Snow = Snow };

    internal void DrawStill(Brush brush)
    {
        Backdrop(brush);
        foreach (var detail in Painted.SelectMany(static part => part.Carried).Concat(Details).Concat(Foreground))
            detail.DrawStill(brush);
    }

    private IEnumerable<Detail> SnowmenAt(bool isMiddle) => Snowmen
        .Where(snowman => Bounds.Contains(snowman.X, snowman.Y) == isMiddle)
        .SelectMany(snowman => new Detail[]
        {
            new(Cutouts.BareSnowman(snowman.Scarf), snowman.X, snowman.Y) { Size = snowman.Size },
            new(Cutouts.SnowmansHat(snowman.Scarf), snowman.X, snowman.Y - Cutouts.HatHeight * snowman.Size) { Size = snowman.Size },
        });

    private List<Detail> InWinter(IEnumerable<Detail> details) =>
    [
        .. details.Where(detail => !detail.Cutout.HidesInSnow).Select(detail => detail with
        {
            Cutout = detail.Cutout.InWinter(WinterSnow),
            Carried = InWinter(detail.Carried),
        }),
    ];

    private void DrawSide(SKCanvas canvas, int side)
    {
        Side(new Brush(canvas, seed: 11 + side) { Frame = BoundsOf(side), Snow = Snow }, side);
        using var shader = SKShader.CreateLinearGradient(
            new(side * (Bounds.Right - Seam), 0), new(side * (Bounds.Right - 4), 0), [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
        using var fade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        canvas.DrawRect(SKRect.Inflate(BoundsOf(side), 4, 4), fade);
    }
}
