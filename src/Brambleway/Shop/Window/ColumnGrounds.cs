using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Colours the page behind each of two columns, so that a player sees what belongs together.</summary>
public sealed class ColumnGrounds : Column
{
    public ColumnGrounds(SKColor left, SKColor right, Spread columns)
        : base(nameof(ColumnGrounds))
    {
        var rightGround = PageGround.Of(right, new ShownBehindTwoColumns());
        rightGround.Inset = rightGround.Inset with { Left = 0 };
        rightGround.AnchorMin = new(.5f, 0);
        Children = [PageGround.Of(left, new ShownBehindTwoColumns()), rightGround, columns];
    }

    /// <summary>A low window may have three columns.</summary>
    private sealed class ShownBehindTwoColumns : Component
    {
        protected override void Created() => FitToWindow(() => Object.Active = Stage.View.IsLandscape && !Spread.IsLow(Stage.View));
    }
}
