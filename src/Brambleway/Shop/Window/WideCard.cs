using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Has its picture on the left, with the facts on its corner, and the rest on the right.</summary>
public sealed class WideCard : ShopCard
{
    private readonly Sale sale = new() { Grow = 1, Gap = Gaps.S, Align = .5f, Pad = new(0, 0, Gaps.S, 0) };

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
        sale.Add(Details);
        sale.Add(Buttons);
        Children = [new Row { Grow = 1, Gap = Gaps.M, Children = [Picture, sale] }, Seal];
    }

    /// <summary>Leaves only as much room beside the picture as the words need. Otherwise, both are equally wide.</summary>
    public WideCard EnlargePicture()
    {
        sale.Grow = 0;
        Details.Pad = new(0, 6, 0, 4);
        return this;
    }

    /// <summary>The words and the button.</summary>
    private sealed class Sale : Column
    {
        /// <summary>Beside a large picture, unless the card is very narrow or very wide.</summary>
        private const float UsualWidth = 308;

        protected override Vector2 MeasureChildren(float room) =>
            base.MeasureChildren(room) with { X = Math.Clamp(UsualWidth, room * .26f, room * .34f) };
    }
}
