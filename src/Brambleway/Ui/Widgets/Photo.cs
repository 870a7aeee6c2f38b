using Engine;

namespace Brambleway;

/// <summary>The world drawing of an item or animal, scaled to fit the element.</summary>
public sealed class Photo : Image
{
    private readonly string look;
    private readonly DrawPicture draw;

    /// <summary>For example <c>new Photo("Item Fountain", item.Render)</c>; the name is the cache key.</summary>
    public Photo(string look, DrawPicture draw)
        : base("Photo")
    {
        this.look = look;
        this.draw = draw;
        Inset = 0;
    }

    protected override void Draw(Painter painter)
    {
        Sprite ??= Scene!.Stage.SpriteCache.Get(look, draw);
        base.Draw(painter);
    }
}
