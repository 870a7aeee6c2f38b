using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Has its picture on the left, with the facts on its corner, and the rest on the right.</summary>
public sealed class WideCard : ShopCard
{
    private readonly Sale sale;

    public WideCard(CardStyle style)
        : base(style)
    {
        Picture.Tall = true;
        Picture.Add(Facts);
        Facts.Add(Limit);
        Facts.Pin = new(1, 0, 4, -6);
        TitleLabel.TextSize = FontSize.Label;
        TitleLabel.IsLarge = true;
        RemarkLabel.TextSize = FontSize.Small + 2;
        Details.ReplaceChildren(TitleLabel, RemarkLabel);
        Buttons.IsNarrow = true;
        sale = new(style) { Gap = Gaps.S, Align = .5f, Pad = new(0, 0, Gaps.S, 0), Children = [Details, Buttons] };
        Children = [new Row { Grow = 1, Gap = Gaps.M, Children = [Picture, sale] }, Seal];
    }

    protected override void FitTo(bool isLandscape)
    {
        base.FitTo(isLandscape);
        var areHalves = !Style.HasLargePicture && !(Style.HasWidePicture && isLandscape);
        var side = areHalves ? 12 : 0;
        sale.Grow = areHalves ? 1 : 0;
        Details.Pad = Details.Pad with { Left = side, Right = side };
    }

    /// <summary>The words and the button, as wide as the words need beside a large picture.</summary>
    private sealed class Sale(CardStyle style) : Column
    {
        protected override Vector2 MeasureChildren(float room) => base.MeasureChildren(room) with
        {
            X = style.HasWidePicture ? Math.Clamp(366, room * .385f, room * .5f) : Math.Clamp(308, room * .26f, room * .34f),
        };
    }
}
