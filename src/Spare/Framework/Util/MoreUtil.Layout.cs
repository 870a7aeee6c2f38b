using System.Numerics;
using Engine;

namespace Vesk.Util;

public static partial class MoreUtil
{
    /// <summary>Gives the image the size of its sprite, shrunk to fit the limit. Forced, a smaller one grows as well.</summary>
    public static void SetSizeMax(this Image image, Vector2 max, bool forceToMatch) =>
        image.SizeDelta = SpriteSize(image) * (FitFactor(SpriteSize(image), max, forceToMatch) ?? 1);

    /// <summary>Gives the image the size of its sprite, grown to cover the limit. Forced, a larger one shrinks as well.</summary>
    public static void SetSizeMin(this Image image, Vector2 min, bool forceToMatch) =>
        image.SizeDelta = SpriteSize(image) * (CoverFactor(SpriteSize(image), min, forceToMatch) ?? 1);

    public static void SetScaleMax(this Element rect, Vector2 max, bool forceToMatch) =>
        rect.Scale = FitFactor(rect.Size, max, forceToMatch) is { } factor ? new(factor) : rect.Scale;

    public static void SetScaleMin(this Element rect, Vector2 min, bool forceToMatch) =>
        rect.Scale = CoverFactor(rect.Size, min, forceToMatch) is { } factor ? new(factor) : rect.Scale;

    /// <summary>Takes the pivot of the sprite.</summary>
    public static void UpdatePivot(this Image image)
    {
        if (image.Sprite?.Extent is { } extent)
            image.Pivot = -new Vector2(extent.Left, extent.Bottom) / extent.Size;
    }

    public static void SetLeft(this Element rect, float left) => SetInset(rect, rect.Inset with { Left = left });

    public static void SetBottom(this Element rect, float bottom) => SetInset(rect, rect.Inset with { Bottom = bottom });

    public static void SetRight(this Element rect, float right) => SetInset(rect, rect.Inset with { Right = right });

    public static void SetTop(this Element rect, float top) => SetInset(rect, rect.Inset with { Top = top });

    public static void SnapToElementVerticalScrollViewCenter(this Scroller scroller, Element element, float adjustLocalY = 0)
    {
        var list = (Group)scroller.Object;
        scroller.GoTo(scroller.Offset + list.Area.Middle.Y - list.FromWorld(element.WorldArea.Middle).Y + adjustLocalY, atOnce: true);
    }

    public static void SnapToElementVerticalScrollViewTop(this Scroller scroller, Element element, float adjustLocalY = 0) =>
        scroller.SnapToElementVerticalScrollViewCenter(element, (((Group)scroller.Object).Height - element.Height) / 2 + adjustLocalY);

    /// <summary>Holds the offset within the first half of the content, without its padding and two gaps. Rows and columns alike.</summary>
    public static void SetScrollViewYInBounds(this Scroller scroller)
    {
        var list = (Group)scroller.Object;
        var inner = list.Content - list.Pad.Size;
        var limit = ((list.IsHorizontal ? inner.X : inner.Y) - 2 * list.Gap) / 2;
        scroller.Offset = MathF.Min(MathF.Max(scroller.Offset, 0), limit);
    }

    private static Vector2 SpriteSize(Image image) => image.Sprite?.Extent.Size ?? Vector2.One;

    private static float? FitFactor(Vector2 size, Vector2 max, bool isForced) =>
        isForced || size.X > max.X || size.Y > max.Y ? MathF.Min(max.X / size.X, max.Y / size.Y) : null;

    private static float? CoverFactor(Vector2 size, Vector2 min, bool isForced) =>
        isForced || size.X < min.X || size.Y < min.Y ? MathF.Max(min.X / size.X, min.Y / size.Y) : null;

    /// <summary><see cref="Element.Inset"/> would also stretch the anchors over the whole parent.</summary>
    private static void SetInset(Element rect, Insets inset)
    {
        rect.SizeDelta = -inset.Size;
        rect.AnchoredPosition = new Vector2(inset.Left, inset.Bottom) - inset.Size * rect.Pivot;
    }
}
