using System.Numerics;
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>The body of every window and dialog: a white frame around a plain page.</summary>
public sealed class Panel : Board
{
    private const float Lip = 14;

    public Panel(string name = "Panel")
        : base(name)
    {
        Pad = new(Gaps.XL, Gaps.XL + Lip, Gaps.XL, Gaps.XL);
        Gap = Gaps.L;
        Color = Theme.Page;
    }

    /// <summary>
    /// So many children after the first stand on the left, and the others on the right of them. With 0, all are below each other.
    /// </summary>
    public int LeftPart
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Change();
        }
    }

    public SKColor Color
    {
        get;
        set
        {
            field = value;
            SetSurface($"Panel {value}", (pen, box) => Paint(pen, box, value));
        }
    }

    public static void Paint(Pen pen, SKRect box, SKColor color)
    {
        pen.Slab(box, 64, Theme.Paper.Mix(color, .25f), Lip, line: 5, shadow: .34f);
        var page = new SKRect(box.Left + 18, box.Top + 18, box.Right - 18, box.Bottom - 18 - Lip);
        using var path = Bodies.Round(page, 48);
        pen.Fill(path, color);
        pen.Inside(path, () => Pattern.Draw(pen, page, color));
        pen.Line(path, color.Shade(.28f), 3);
    }

    protected override Vector2 MeasureChildren(float room)
    {
        if (LeftPart == 0)
            return base.MeasureChildren(room);
        var width = (room - Pad.Left) / 2;
        var height = MathF.Max(HeightOf(1, LeftPart + 1, width), HeightOf(LeftPart + 1, Placed.Count, width));
        return new(room, HeadHeight(room) + height);
    }

    protected override Vector2 Place(Vector2 inner)
    {
        if (LeftPart == 0)
            return base.Place(inner);
        var width = (inner.X - Pad.Left) / 2;
        var top = HeadHeight(inner.X);
        Place(Placed[0], 0, 0, new(inner.X, top));
        PlacePart(1, LeftPart + 1, 0, top, new(width, inner.Y - top));
        PlacePart(LeftPart + 1, Placed.Count, width + Pad.Left, top, new(width, inner.Y - top));
        return inner;
    }

    /// <summary>The first child with the gap below it.</summary>
    private float HeadHeight(float room) => Placed[0].PreferredSize(room).Y is > 0 and var height ? height + Gaps.M : 0;

    private float HeightOf(int first, int end, float width)
    {
        var height = (end - first - 1) * Gap;
        for (var i = first; i < end; i++)
            height += Placed[i].PreferredSize(width).Y;
        return height;
    }

    /// <summary>
    /// Places some of the children below each other, from the upper to the lower edge of the room they have. What would be torn apart by
    /// that, such as two things in a high room, stays together: a picture or a card at the top, in line with the other part, and words in the
    /// middle. Children that grow share the spare height instead.
    /// </summary>
    private void PlacePart(int first, int end, float left, float top, Vector2 room)
    {
        var spare = room.Y - HeightOf(first, end, room.X);
        var shares = 0f;
        for (var i = first; i < end; i++)
            shares += Placed[i].Grow;
        var gaps = end - first - 1;
        var most = gaps == 1 ? 2 * Gap : gaps * Gap;
        var wider = shares > 0 || (gaps < 2 && spare > most) ? 0 : MathF.Min(spare, most);
        var gap = Gap + (gaps == 0 ? 0 : wider / gaps);
        var y = top + (shares > 0 || Placed[first] is Drawing or Card ? 0 : (spare - wider) / 2);
        for (var i = first; i < end; i++)
        {
            var preferred = Placed[i].PreferredSize(room.X);
            var width = Placed[i].Wide ? room.X : MathF.Min(preferred.X, room.X);
            var height = preferred.Y + (shares > 0 ? spare * Placed[i].Grow / shares : 0);
            Place(Placed[i], left + (room.X - width) / 2, y, new(width, height));
            y += height + gap;
        }
    }
}
