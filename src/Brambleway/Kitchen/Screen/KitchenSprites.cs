using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The kitchen's drawings as sprites: 100 of a drawing are one kitchen unit, and its (0, 0) is the pivot.</summary>
public sealed class KitchenSprites(Stage stage)
{
    private const float PerUnit = 100;
    private const float OutlineWidth = 2.6f;

    /// <summary>Design units of the screen for one unit of a drawing.</summary>
    private const float Detail = PlayScene.ScreenWidth / (KitchenLayout.StationWidth * PerUnit);

    private readonly HashSet<Sprite> all = [];

    /// <summary>Scales an icon of size 100 to the given width in kitchen units.</summary>
    public static Figure Sized(Action<Pen> sign, float size) =>
        new(new(-60 * size, -60 * size, 60 * size, 60 * size), pen => pen.At(0, 0, 0, size, () => sign(pen)));

    /// <summary>
    /// The name is the cache key and must cover everything that changes the look. Blurry drawings can use a lower
    /// <paramref name="finest"/>.
    /// </summary>
    public Sprite Get(string name, Figure figure, bool isOutlined = true, float finest = float.MaxValue)
    {
        var bounds = figure.Bounds;
        var sprite = stage.SpriteCache.Get(
            $"Kitchen {name}",
            scale => Finish.Render(bounds, scale * Detail, canvas => Draw(canvas, figure, isOutlined)),
            unit: 1 / (PerUnit * Detail),
            expected: new(bounds.Left / PerUnit, -bounds.Bottom / PerUnit, bounds.Right / PerUnit, -bounds.Top / PerUnit),
            storage: new() { Album = "Kitchen", Finest = finest, IsKept = true });
        all.Add(sprite);
        return sprite;
    }

    /// <summary>An object that shows a drawing.</summary>
    public SceneObject Show(string name, Figure figure, int order, float x = 0, float y = 0, bool isOutlined = true) =>
        new(name) { Position = new(x, y), Components = [new Picture(Get(name, figure, isOutlined)) { Order = order }] };

    /// <summary>Requests painting of every sprite that was fetched through this class.</summary>
    public void RequestAll(bool isLater = false)
    {
        foreach (var sprite in all)
            stage.SpriteCache.Request(sprite, isLater);
    }

    private static void Draw(SKCanvas canvas, Figure figure, bool isOutlined)
    {
        if (isOutlined)
            Finish.Outlined(canvas, OutlineWidth, figure.Bounds, () => figure.Draw(new Pen(canvas)));
        else
            figure.Draw(new Pen(canvas));
    }
}
