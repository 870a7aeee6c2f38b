using Engine;

namespace Brambleway;

/// <summary>A thing or an animal as the world shows it, as large as its box allows.</summary>
public sealed class Photo : Image
{
    private readonly string look;
    private readonly DrawPicture draw;

    /// <summary>For example <c>new Photo("Item Fountain", item.Render)</c>; the name says everything that changes the look.</summary>
    public Photo(string look, DrawPicture draw)
        : base("Photo")
    {
        (this.look, this.draw) = (look, draw);
        Inset = 0;
    }

    protected override void Draw(Painter painter)
    {
        Sprite ??= Scene!.Stage.SpriteCache.Get(look, draw);
        base.Draw(painter);
    }
}
