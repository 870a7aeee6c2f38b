using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Colours the ground behind each of two columns, so that a player sees what belongs together.</summary>
public sealed class ColumnGrounds : Column
{
    public ColumnGrounds(SKColor left, SKColor right, Spread columns)
        : base(nameof(ColumnGrounds)) => Children = [GroundOf(isLeft: true, left), GroundOf(isLeft: false, right), columns];

    private static Well GroundOf(bool isLeft, SKColor color) => new("Ground")
    {
        Floats = true,
        Inset = isLeft ? new(-Gaps.M, -Gaps.M, Gaps.S / 2, -Gaps.M) : new(Gaps.S / 2, -Gaps.M, -Gaps.M, -Gaps.M),
        AnchorMin = new(isLeft ? 0 : .5f, 0),
        AnchorMax = new(isLeft ? .5f : 1, 1),
        IsTouchable = false,
        Color = color,
        Components = [new ShownBehindTwoColumns()],
    };

    /// <summary>A low window may have three columns.</summary>
    private sealed class ShownBehindTwoColumns : Component
    {
        protected override void Created() => FitToWindow(() => Object.Active = Stage.View.IsLandscape && !Spread.IsLow(Stage.View));
    }
}
