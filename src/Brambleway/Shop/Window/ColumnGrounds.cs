using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Colours the page behind each of two columns, so that a player sees what belongs together.</summary>
public sealed class ColumnGrounds : Column
{
    /// <summary>Between the columns.</summary>
    public const float ColumnGap = Between + 2 * PageGround.Margin;

    private const float Between = Gaps.M;

    /// <summary>The ribbons lie on the upper edges.</summary>
    private const float Top = 34;

    private readonly PageGround[] grounds;

    public ColumnGrounds(SKColor left, SKColor right, Spread columns)
        : base(nameof(ColumnGrounds))
    {
        grounds =
        [
            new(left) { Inset = new(0, 0, Between / 2, Top), AnchorMax = new(.5f, 1) },
            new(right) { Inset = new(Between / 2, 0, 0, Top), AnchorMin = new(.5f, 0) },
        ];
        Children = [.. grounds, columns];
        Add(new Fit());
    }

    /// <summary>A small square window has no room for their margins, and a low one may have three columns.</summary>
    private sealed class Fit : Component
    {
        protected override void Created() => FitToWindow(() =>
        {
            var place = (ColumnGrounds)Object;
            var areShown = Stage.View.IsLandscape && !Spread.IsLow(Stage.View) && place.Width >= Spread.PageForTwoColumns;
            foreach (var ground in place.grounds)
                ground.Active = areShown;
            place.Pad = areShown ? PageGround.Pad : 0;
        });
    }
}
