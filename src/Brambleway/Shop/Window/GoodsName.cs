using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// The name on a <see cref="ShopCard"/>. On narrow cards it always has room for two lines, so that the cards of a row keep their parts level.
/// </summary>
public sealed class GoodsName : Label
{
    private const float OneLine = 46;
    private const float TwoLines = 68;
    private const float TwoSpaciousLines = 84;
    private const float LargeLine = 56;

    private readonly CardStyle style;

    public GoodsName(CardStyle style)
        : base("Name", size: FontSize.Small + 2)
    {
        this.style = style;
        Inset = new(style.NameMargin, 0);
        LineHeight = 1.04f;
    }

    /// <summary>For cards with few neighbours. In landscape, a long name takes a second line there rather than becoming smaller.</summary>
    public bool IsLarge { get; set; }

    /// <summary>Ignores line breaks where each name fits on one line. The width must be known.</summary>
    public void FitLineBreaks() => JoinsLines = HasOneLine(Width - SizeDelta.X);

    protected override Vector2 Measure(float room)
    {
        var isLandscape = Scene!.Stage.View.IsLandscape;
        var size = base.Measure(room + SizeDelta.X);
        if (IsLarge)
            return size with { Y = isLandscape ? MathF.Max(LargeLine, size.Y + Gaps.S) : LargeLine };
        var twoLines = style.HasSpaciousName && isLandscape ? TwoSpaciousLines : TwoLines;
        return size with { Y = HasOneLine(room) ? OneLine : twoLines };
    }

    private bool HasOneLine(float room) => room >= style.OneLineFrom;
}
