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

    public GoodsName()
        : base("Name", size: FontSize.Small + 2)
    {
        Inset = new(10, 0);
        LineHeight = 1.04f;
        Add(new Fit());
    }

    /// <summary>How wide a card is on which each name fits on one line.</summary>
    public float RoomForOneLine { get; set; } = 460;

    /// <summary>Whether it never has room for a second line, so that cards of different width line up.</summary>
    public bool IsOneLine { get; set; }

    /// <summary>Whether two lines keep more distance in landscape, where facts hang down to them.</summary>
    public bool IsSpaciousInLandscape { get; set; }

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
        var twoLines = IsSpaciousInLandscape && isLandscape ? TwoSpaciousLines : TwoLines;
        return size with { Y = HasOneLine(room) ? OneLine : twoLines };
    }

    private bool HasOneLine(float room) => IsOneLine || room >= RoomForOneLine;

    private sealed class Fit : Component
    {
        protected override void Created() => FitToWindow(((GoodsName)Object).Change);
    }
}
