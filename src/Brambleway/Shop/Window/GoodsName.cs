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

    public GoodsName()
        : base("Name", size: FontSize.Small + 2)
    {
        Inset = new(10, 0);
        LineHeight = 1.04f;
    }

    /// <summary>How wide a card is on which each name fits on one line.</summary>
    public float RoomForOneLine { get; set; } = 460;

    protected override Vector2 Measure(float room) => new(base.Measure(room).X, room < RoomForOneLine ? TwoLines : OneLine);
}
