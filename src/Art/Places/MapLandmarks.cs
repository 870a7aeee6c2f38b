using SkiaSharp;

namespace Art;

/// <summary>The landmarks that stand on the <see cref="MapPainting"/>.</summary>
public static class MapLandmarks
{
    private const float LineWidth = 2.2f;
    private const float RimWidth = 13;

    /// <summary>For the outline and the golden rim.</summary>
    private const float Margin = 40;

    private static readonly float[] Dusk =
    [
        .46f, .14f, .04f, 0, .09f,
        .1f, .52f, .06f, 0, .13f,
        .08f, .18f, .5f, 0, .25f,
        0, 0, 0, 1, 0,
    ];

    /// <summary>Where the landmarks stand and how large they are, by the names of their places.</summary>
    public static IReadOnlyDictionary<string, MapSite> Sites { get; } = new Dictionary<string, MapSite>
    {
        ["Home"] = new(new(335, 672), new(370, 370)),
        ["WindBlowBench"] = new(new(-340, 662), new(340, 350)),
        ["DogStatue"] = new(new(-15, 455), new(230, 350)),
        ["Fountain"] = new(new(-330, 125), new(320, 380)),
        ["Gazebo"] = new(new(328, 153), new(320, 350)),
        ["Pond"] = new(new(-30, -140), new(323, 297)) { Resident = new(101, -50) },
        ["Busking"] = new(new(300, -365), new(380, 350)),
        ["Lake"] = new(new(-300, -425), new(333, 289)),
    };

    /// <summary>The park's stand between two trees.</summary>
    public static Cutout Home { get; } = new("Home", new(-320, -520, 320, 120), brush =>
    {
        brush.Tree(-82, -30, 440, Ramp.Blossom, Ramp.Bark);
        brush.Tree(108, -24, 300, Ramp.Summer, Ramp.Bark);
        brush.Snowy(new(-180, -420, 180, 20), () => new FrontStand(brush, FrontStand.OwnAwning, 1.2f).Draw(0, 0));
    });

    /// <summary>
    /// A landmark at its size on the map: all have the same outline. Locked ones lie in blue dusk over clouds; the next to open keeps
    /// most of its colour, and has a golden rim.
    /// </summary>
    public static (SKImage Image, SKPoint Pivot) Render(Cutout landmark, SKSize size, MapAccess access, bool isWinter, float scale)
    {
        var extent = Finish.Measure(landmark.Render, scale: .12f);
        var fit = MathF.Min(size.Width / extent.Width, size.Height / extent.Height);
        using var dusk = SKColorFilter.CreateColorMatrix(Mix(Dusk, access switch { MapAccess.Open => 0, MapAccess.Next => .4f, _ => 1 }));
        using var rim = access == MapAccess.Next ? Rim(RimWidth * scale) : null;
        using var paint = new SKPaint { ColorFilter = dusk };
        using var rimmed = new SKPaint { ImageFilter = rim };

        // The ground of the map has the shadows; outlined, they would be black.
        using var solid = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1.7f, -.7f]);
        using var body = new SKPaint { ColorFilter = solid };
        return Finish.Render(SKRect.Inflate(landmark.Bounds, Margin / fit, Margin / fit), scale * fit, canvas =>
        {
            canvas.SaveLayer(rimmed);
            canvas.SaveLayer(paint);
            Finish.Outlined(canvas, LineWidth / fit, landmark.Bounds, () =>
            {
                canvas.SaveLayer(body);
                landmark.Draw(new Brush(canvas) { Snow = isWinter ? Ramp.Snow : null });
                canvas.Restore();
            });
            landmark.Loose?.Invoke(new(canvas));
            canvas.Restore();
            canvas.Restore();
            if (access != MapAccess.Open)
                DrawMist(new(canvas), extent);
        });
    }

    /// <summary>A golden line around what is drawn, and its light on the ground. The width is in pixels.</summary>
    private static SKImageFilter Rim(float width)
    {
        const float sharpness = 9;
        using var gold = SKColorFilter.CreateColorMatrix(
            [0, 0, 0, 0, 1, 0, 0, 0, 0, .8f, 0, 0, 0, 0, .25f, 0, 0, 0, sharpness, -.12f * sharpness]);
        using var blur = SKImageFilter.CreateBlur(width, width);
        using var line = SKImageFilter.CreateColorFilter(gold, blur);
        using var light = SKImageFilter.CreateDropShadowOnly(0, 0, width * 2, width * 2, Tone.Hex("FFF3A8"), line);
        using var rim = SKImageFilter.CreateMerge(light, line);
        return SKImageFilter.CreateMerge(rim, null);
    }

    private static float[] Mix(float[] matrix, float share)
    {
        float[] mixed = [.. matrix.Select(value => value * share)];
        for (var channel = 0; channel < 4; channel++)
            mixed[channel * 6] += 1 - share;
        return mixed;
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
