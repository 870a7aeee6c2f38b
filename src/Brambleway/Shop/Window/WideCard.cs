using Engine;

namespace Brambleway;

/// <summary>Has its picture on the left, with the facts on its corner, and the rest on the right.</summary>
public sealed class WideCard : ShopCard
{
    public WideCard(float pictureHeight)
        : base(pictureHeight)
    {
        PictureHeightInLandscape = pictureHeight;
        Picture.Tall = true;
        Picture.Add(Facts);
        Facts.Add(Limit);
        Facts.Pin = new(1, 0, 4, -6);
        TitleLabel.TextSize = FontSize.Label;
        TitleLabel.Height = 56;
        RemarkLabel.TextSize = FontSize.Small + 2;
        Details.Pad = new(12, 6, 12, 4);
        Details.ReplaceChildren(TitleLabel, RemarkLabel);
        Buttons.IsNarrow = true;
        var sale = new Column { Grow = 1, Gap = Gaps.S, Align = .5f, Pad = new(0, 0, Gaps.S, 0), Children = [Details, Buttons] };
        Children = [new Row { Grow = 1, Gap = Gaps.M, Children = [Picture, sale] }, Seal];
    }

    /// <summary>The width of the picture, as a multiple of the part beside it.</summary>
    public float PictureShare { init => Picture.Grow = value; }
}
