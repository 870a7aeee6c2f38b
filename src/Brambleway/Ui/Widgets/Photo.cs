using Engine;

namespace Brambleway;

/// <summary>The world drawing of an item or animal, scaled to fit the element.</summary>
public sealed class Photo : Image
{
    private readonly string look;
    private readonly DrawPicture draw;
    private Sprite? wanted;

    /// <summary>For example <c>new Photo("Item Fountain", item.Render)</c>; the name is the cache key.</summary>
    public Photo(string look, DrawPicture draw)
        : base("Photo")
    {
        this.look = look;
        this.draw = draw;
        Inset = 0;
    }

    /// <summary>What it shows until its own picture is painted.</summary>
    public Photo? Before { init => Sprite = value?.Sprite; }

    protected override void Draw(Painter painter)
    {
        wanted ??= Scene!.Stage.SpriteCache.Get(look, draw);
        Sprite = wanted.After(Sprite);
        base.Draw(painter);
    }
}
