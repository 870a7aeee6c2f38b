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
        TitleLabel.IsLarge = true;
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

    /// <summary>Gives the picture three fifths of the card in landscape, or what short words leave of a narrow card.</summary>
    public WideCard WidenPicture()
    {
        sale.UsualWidth = 366;
        sale.LeastShare = .385f;
        sale.MostShare = .5f;
        Add(new Widening());
        return this;
    }

    /// <summary>The words and the button.</summary>
    private sealed class Sale : Column
    {
        /// <summary>Beside a large picture, unless the card is very narrow or very wide.</summary>
        public float UsualWidth { get; set; } = 308;

        /// <summary>Of the card.</summary>
        public float LeastShare { get; set; } = .26f;

        public float MostShare { get; set; } = .34f;

        protected override Vector2 MeasureChildren(float room) =>
            base.MeasureChildren(room) with { X = Math.Clamp(UsualWidth, room * LeastShare, room * MostShare) };
    }

    private sealed class Widening : Component
    {
        protected override void Created() => FitToWindow(() =>
        {
            var card = (WideCard)Object;
            var isLandscape = Stage.View.IsLandscape;
            card.sale.Grow = isLandscape ? 0 : 1;
            var side = isLandscape ? 0 : 12;
            card.Details.Pad = card.Details.Pad with { Left = side, Right = side };
        });
    }
}
