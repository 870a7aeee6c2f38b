using Art;
using Engine;

namespace Brambleway;

/// <summary>The scenery of a commercial. In a window wider than a phone it fills the width, too.</summary>
public sealed class Backdrop(Action<PosterPen> draw) : Element("Scene")
{
    /// <summary>Limits the memory of a backdrop in a large window.</summary>
    private const float FinestScale = .9f;

    private Sprite? sprite;
    private bool isWide;

    /// <summary>Hides its children until it is painted, so that no words or animals show without their scenery.</summary>
    protected override void Draw(Painter painter)
    {
        if (sprite == null || isWide != Scene!.Stage.View.IsWiderThanPhone)
        {
            isWide = Scene!.Stage.View.IsWiderThanPhone;
            sprite = Order(Scene.Stage.SpriteCache, draw, isWide);
        }
        painter.Draw(sprite, Tint);
        if (sprite is { IsPainted: false, HasFailed: false })
            painter.Opacity *= Canvas.Unseen;
    }

    private static Sprite Order(SpriteCache spriteCache, Action<PosterPen> draw, bool isWide)
    {
        var sheet = isWide ? PosterPen.WideSheet : PosterPen.Sheet;
        return spriteCache.Get(
            $"Backdrop {Surface.NumberOf(draw)} {isWide}",
            scale => Finish.Render(sheet, scale, canvas => draw(new(canvas, isWide))),
            storage: new() { Finest = FinestScale });
    }
}
