/*
 * Draws one picture of a commercial, ordering its sprite from the cache at the first draw and
 * keeping it from then on.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>One drawing of a commercial. Its position is the drawing's (0, 0); empty edges take no memory.</summary>
public sealed class PosterSprite : Element
{
    private readonly Action<PosterPen> draw;
    private readonly SKRect bounds;
    private Sprite? sprite;

    public PosterSprite(Action<PosterPen> draw, SKRect bounds)
        : base(draw.Method.Name)
    {
        this.draw = draw;
        this.bounds = bounds;
        Width = bounds.Width;
        Height = bounds.Height;
        // Puts the pivot on the drawing's origin, as a share of the size, counted from the left
        // and from below. Bounds from -50 to 150 across give 50 / 200 = .25. Neither side may be
        // zero.
        Pivot = new(-bounds.Left / bounds.Width, bounds.Bottom / bounds.Height);
    }

    protected override void Draw(Painter painter)
    {
        sprite ??= Order(Scene!.Stage.SpriteCache, draw, bounds);
        painter.Draw(sprite, Tint);
    }

    private static Sprite Order(SpriteCache spriteCache, Action<PosterPen> draw, SKRect bounds) => spriteCache.Get(
        $"Poster {Surface.NumberOf(draw)}", scale => Finish.Render(bounds, scale, canvas => draw(new(canvas))));
}
