/*
 * Turns a table of breeds into the posts that RandomPost shows, in the order of the rows. Each
 * picture is requested from the sprite cache with a callback that paints it at the scale asked
 * for. Snowy pictures have names of their own, so they don't get mixed up with the summer ones,
 * while portraits serve both seasons.
 */
using Art;
using Engine;
using SkiaSharp;
using Id = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>The animals and texts of the posts on the splash.</summary>
public static class SplashPosts
{
    /// <summary>
    /// The breed is also the key into Posts.All and part of the sprite names. At least one row must
    /// remain in winter, because RandomPost cannot show an empty list.
    /// </summary>
    private static readonly (string Breed, Id Name, Id Line)[] Rows =
    [
        ("Corgi", Id.Corgi, Id.CorgiPost),
        ("Cheese", Id.Cheese, Id.CheesePost),
        ("Tabby", Id.Tabby, Id.TabbyPost),
        ("Hamsta", Id.Hamsta, Id.HamstaPost),
        ("Snow", Id.Snow, Id.SnowPost),
        ("Coonie", Id.Coonie, Id.CooniePost),
        ("Chou", Id.Chou, Id.ChouPost),
        ("Goldie", Id.Goldie, Id.GoldiePost),
    ];

    /// <summary>In winter, the meadows of the posts lie under snow and nobody is at the water.</summary>
    public static RandomPost.Post[] All(SpriteCache spriteCache, bool isWinter) =>
    [
        .. Rows.Where(row => !isWinter || !Posts.IsAtWater(row.Breed)).Select(row => new RandomPost.Post(
            spriteCache.Get($"Portrait {row.Breed}", scale => Render(new(-54, -54, 54, 54), scale, pen => Posts.DrawPortrait(pen, row.Breed))),
            row.Name,
            spriteCache.Get(
                $"Post {row.Breed}{(isWinter ? " in snow" : "")}",
                scale => Render(
                    new(0, 0, Posts.Width, Posts.Height),
                    scale,
                    pen => Posts.All[row.Breed](new(pen.Canvas) { Snow = isWinter ? Ramp.Snow : null }))),
            row.Line)),
    ];

    private static (SKImage Image, SKPoint Pivot) Render(SKRect bounds, float scale, Action<Pen> draw) =>
        Finish.Render(bounds, scale, canvas => draw(new Pen(canvas)));
}
