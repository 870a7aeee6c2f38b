using Art;
using Engine;

namespace Brambleway;

/// <summary>Icons as sprites, for flying and floating effects.</summary>
public static class SignSprites
{
    /// <summary>For the interface; the size is that of an <see cref="Icon"/>.</summary>
    public static Sprite OnScreen(SpriteCache spriteCache, Action<Pen> sign, float size = 72) =>
        Draw(spriteCache, sign, size, unit: 1, Layer.Interface);

    /// <summary>For the park; the width is in cells.</summary>
    public static Sprite InPark(SpriteCache spriteCache, Action<Pen> sign, float cells = .6f) =>
        Draw(spriteCache, sign, cells * Grid.CellWidth, unit: 1 / Grid.CellWidth, Layer.World);

    private static Sprite Draw(SpriteCache spriteCache, Action<Pen> sign, float size, float unit, Layer layer)
    {
        var reach = size * .6f;
        return spriteCache.Get(
            $"Sign {layer} {Surface.NumberOf(sign)} {size}",
            scale => Finish.Render(
                new(-reach, -reach, reach, reach), scale, canvas => new Pen(canvas).At(0, 0, 0, size / 100, () => sign(new(canvas)))),
            unit,
            layer);
    }
}
