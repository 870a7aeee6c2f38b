using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Colours the ground behind each of two columns, so that a player sees what belongs together.</summary>
public sealed class ColumnGrounds : Column
{
    public ColumnGrounds(SKColor left, SKColor right, Spread columns)
        : base(nameof(ColumnGrounds)) =>
        Children = [GroundOf(isLeft: true, left, columns), GroundOf(isLeft: false, right, columns), columns];

    /// <summary>Reaches less far to the sides than up and down, or the scroll bar would lie on its edge.</summary>
    private static Well GroundOf(bool isLeft, SKColor color, Spread columns)
    {
        const float side = Gaps.S;
        var middle = columns.ColumnGap / 2 - side;
        return new("Ground")
        {
            Floats = true,
            Inset = isLeft ? new(-side, -Gaps.M, middle, -Gaps.M) : new(middle, -Gaps.M, -side, -Gaps.M),
            AnchorMin = new(isLeft ? 0 : .5f, 0),
            AnchorMax = new(isLeft ? .5f : 1, 1),
            IsTouchable = false,
            Color = color,
            Components = [new ShownBehindTwoColumns()],
        };
    }

    /// <summary>A low window may have three columns.</summary>
    private sealed class ShownBehindTwoColumns : Component
    {
        protected override void Created() => FitToWindow(() => Object.Active = Stage.View.IsLandscape && !Spread.IsLow(Stage.View));
    }
}
