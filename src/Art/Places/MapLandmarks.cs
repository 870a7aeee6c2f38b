using SkiaSharp;

namespace Art;

/// <summary>The landmarks that stand on the <see cref="MapPainting"/>.</summary>
public static class MapLandmarks
{
    private const float LineWidth = 2.2f;

    /// <summary>Where the landmarks stand and how large they are, by the names of their places.</summary>
    public static IReadOnlyDictionary<string, MapSite> Sites { get; } = new Dictionary<string, MapSite>
    {
        ["Home"] = new(new(335, 690), new(370, 370)),
        ["WindBlowBench"] = new(new(-340, 680), new(340, 350)),
        ["DogStatue"] = new(new(-15, 455), new(230, 350)),
        ["Fountain"] = new(new(-330, 125), new(320, 380)),
        ["Gazebo"] = new(new(328, 175), new(320, 400)),
        ["Pond"] = new(new(-30, -140), new(323, 297)) { Resident = new(101, -50) },
        ["Busking"] = new(new(300, -365), new(380, 350)),
        ["Lake"] = new(new(-300, -425), new(333, 289)),
    };

    /// <summary>The park's stand between two trees.</summary>
    public static Cutout Home { get; } = new("Home", new(-320, -520, 320, 120), brush =>
    {
        brush.Tree(-82, -30, 440, Ramp.Blossom, Ramp.Bark);
        brush.Tree(108, -24, 300, Ramp.Summer, Ramp.Bark);
        brush.Snowy(new(-180, -420, 180, 20), () => new FrontStand(brush, Tone.Hex("1FAE8E"), 1.2f).Draw(0, 0));
    });

    /// <summary>A landmark at its size on the map: all have the same outline, and locked ones lie in blue dusk over clouds.</summary>
    public static (SKImage Image, SKPoint Pivot) Render(
        Cutout landmark, SKSize size, bool isLocked, bool isWinter, float scale)
    {
        var extent = Finish.Measure(landmark.Render, scale: .12f);
        var fit = MathF.Min(size.Width / extent.Width, size.Height / extent.Height);
        using var dusk = SKColorFilter.CreateColorMatrix(
        [
            .46f, .14f, .04f, 0, .09f,
            .1f, .52f, .06f, 0, .13f,
            .08f, .18f, .5f, 0, .25f,
            0, 0, 0, 1, 0,
        ]);
        using var paint = new SKPaint { ColorFilter = isLocked ? dusk : null };

        // The ground of the map has the shadows; outlined, they would be black.
        using var solid = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1.7f, -.7f]);
        using var body = new SKPaint { ColorFilter = solid };
        return Finish.Render(SKRect.Inflate(landmark.Bounds, 8, 8), scale * fit, canvas =>
        {
            canvas.SaveLayer(paint);
            Finish.Outlined(canvas, LineWidth / fit, landmark.Bounds, () =>
            {
                canvas.SaveLayer(body);
                landmark.Draw(new Brush(canvas) { Snow = isWinter ? Ramp.Snow : null });
                canvas.Restore();
            });
            landmark.Loose?.Invoke(new(canvas));
            canvas.Restore();
            if (isLocked)
                DrawMist(new(canvas), extent);
        });
    }

    /// <summary>Clouds around the foot of a landmark, which leave it in sight.</summary>
    private static void DrawMist(Brush brush, SKRect landmark)
    {
        (float X, float Y, float Width, int Shape)[] clouds =
            [(.17f, .06f, .4f, 3), (.84f, .07f, .4f, 0), (.48f, -.01f, .56f, 1)];
        foreach (var (x, y, width, shape) in clouds)
            brush.Cloud(landmark.Left + landmark.Width * x, landmark.Bottom - landmark.Width * y, landmark.Width * width, shape);
    }
}
