using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// A pale card below the entries of a level. It is a small picture whose middle is stretched: painted at its full size, that of the
/// first level would hold up a frame.
/// </summary>
public sealed class CatalogPage : Column
{
    private const float PictureSize = 300;

    /// <summary>The corners keep their size, with their shadow.</summary>
    private readonly Image card = new("Card") { Mode = ImageMode.Sliced, Margins = 100, Inset = 0, Floats = true };

    private bool isFitted;

    public CatalogPage(Table cards)
        : base("Page")
    {
        Pad = new(Gaps.S, Gaps.S + Card.Lip, Gaps.S, Gaps.S);
        Children = [card, cards];
    }

    protected override void Draw(Painter painter)
    {
        card.Sprite ??= Surface.Picture(
            Scene!.Stage.SpriteCache,
            "CatalogPage",
            new(PictureSize),
            (pen, box) => Card.Paint(pen, box, Theme.Go.Mix(Theme.Paper, .88f), isChosen: false));
        if (isFitted || !card.Sprite.IsPainted)
            return;

        // Only now it is known how far the shadow reaches.
        var extent = card.Sprite.Extent;
        card.Inset = new(extent.Left, extent.Bottom + PictureSize, PictureSize - extent.Right, -extent.Top);
        isFitted = true;
    }
}
