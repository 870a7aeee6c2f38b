using SkiaSharp;

namespace Art;

/// <summary>A thing of the scenery on a lot, with the middle of its footprint at a place given in cells.</summary>
public sealed record LotProp(string Name, float X, float Y, float Size = 1)
{
    public Item Item => Scenery.All[Name];

    public SKRect Cells => SKRect.Create(X - Item.Width / 2f, Y - Item.Depth / 2f, Item.Width, Item.Depth);
}
