using Engine;
using Player;
using SkiaSharp;

namespace Brambleway.Tests;

/// <summary>Shows a scene through a camera that sees 10 x 10 units in a square window, and reads colours off the picture.</summary>
internal sealed class Painted : IDisposable
{
    private const int Pixels = 100;

    public Painted(Func<SpriteCache, SceneObject[]> things)
    {
        Play = new ScenePlayer();
        Play.Stage.View.Resize(Pixels, Pixels * 16 / 9);
        Play.Stage.Show(new Container(Play.Application), new SceneObject("Scene")
        {
            Components = [new Camera(Layer.World) { Size = 5f * 16 / 9, Order = 2000 }],
            Children = things(Play.Stage.SpriteCache),
        });
        Play.Step();
    }

    public ScenePlayer Play { get; }

    /// <summary>A square of one colour, with its width in world units.</summary>
    public static Sprite Square(SpriteCache spriteCache, SKColor color, float side, string album = "") => spriteCache.Get(
        $"{color}/{side}",
        scale =>
        {
            var size = (int)MathF.Round(16 * scale);
            using var surface = SKSurface.Create(new SKImageInfo(size, size));
            surface.Canvas.Clear(color);
            return (surface.Snapshot(), new(size / 2f, size / 2f));
        },
        side / 16,
        Layer.World,
        storage: new() { Album = album });

    /// <summary>The usual name of a colour.</summary>
    public static string NameOf(SKColor color) => (color.Red > 128, color.Green > 128, color.Blue > 128) switch
    {
        (true, true, true) => "white",
        (true, true, false) => "yellow",
        (true, false, false) => "red",
        (false, true, false) => "green",
        (false, false, true) => "blue",
        (false, false, false) => "black",
        (true, false, true) => "pink",
        _ => "cyan",
    };

    /// <summary>The colours at points of the world, by their usual names.</summary>
    public string ColorsAt(params (float X, float Y)[] points)
    {
        using var picture = Play.Photograph();
        using var bitmap = SKBitmap.FromImage(picture);
        return string.Join(' ', points.Select(point => NameOf(bitmap.GetPixel(
            (int)(Pixels / 2 + point.X * Pixels / 10), (int)(Pixels * 8 / 9f - point.Y * Pixels / 10)))));
    }

    public void Dispose() => Play.Dispose();
}
