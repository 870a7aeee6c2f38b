using Engine;

namespace Brambleway;

/// <summary>Has its picture above the rest. In landscape, the facts hang on the picture, which leaves room for larger goods.</summary>
public class UprightCard : ShopCard
{
    /// <summary>How far the facts hang below the picture in landscape.</summary>
    private const float FactsDrop = 30;

    /// <summary>Of the pictures of cards that line up, in landscape.</summary>
    private const float HeightInRow = 384;

    private readonly Space roomForFacts = new() { Height = FactsDrop - 4, Active = false };

    public UprightCard(float pictureHeight = 240)
        : base(pictureHeight)
    {
        Details.ReplaceChildren(roomForFacts, TitleLabel, Facts, Limit, RemarkLabel);
        Children = [Picture, Details, Buttons, Seal];
        Add(new Fit());
    }

    /// <summary>
    /// Whether the facts are in the lower corners of the picture in landscape, which leaves a low card a higher picture. The goods stand
    /// between them.
    /// </summary>
    public bool HasFactsInCorners { get; init; }

    /// <summary>For the card that leads its page.</summary>
    public UprightCard Emphasize()
    {
        Buttons.IsNarrow = true;
        Buttons.IsLarge = true;
        TitleLabel.TextSize = FontSize.Heading;
        TitleLabel.Height = 68;
        RemarkLabel.TextSize = FontSize.Small + 2;
        return this;
    }

    /// <summary>Most goods have shorter names than what is sold by the bundle, which leaves room for a higher picture.</summary>
    public UprightCard ExpectShortName()
    {
        TitleLabel.RoomForOneLine = 320;
        TitleLabel.Inset = new(4, 0);
        return this;
    }

    /// <summary>For what is sold by the bundle: on narrow cards, many of its names take two lines.</summary>
    public UprightCard ExpectLongName()
    {
        TitleLabel.IsSpaciousInLandscape = true;
        return this;
    }

    /// <summary>For cards with remarks of different length in a row: all have pictures of one height, so their names line up.</summary>
    public UprightCard LineUp()
    {
        PictureHeightInLandscape = HeightInRow;
        Picture.Grow = 0;
        TitleLabel.IsOneLine = true;
        Details.Grow = 1;
        Details.Align = 0;
        RemarkLabel.VerticalAlign = 0;
        return this;
    }

    protected override void ShowFacts()
    {
        base.ShowFacts();
        roomForFacts.Active = Facts.Active && Facts.Parent == Picture && !HasFactsInCorners;
    }

    private void FitTo(bool isLandscape)
    {
        Facts.IsPlain = !isLandscape;
        Picture.Foot = isLandscape && !HasFactsInCorners ? Gaps.S : 0;
        if (isLandscape)
        {
            Facts.MoveTo(Picture);
            Facts.Pin = HasFactsInCorners ? new(0, 0, -4, -2) : new(.5f, 0, 0, -FactsDrop);
        }
        else
        {
            Facts.MoveTo(Details);
            Facts.SiblingIndex = TitleLabel.SiblingIndex + 1;
            Facts.Pin = new(.5f, .5f);
        }
        if (HasFactsInCorners)
            PutSeatsInCorner(isLandscape);
        ShowFacts();
    }

    /// <summary>Without a pill, the faces reach a little over the edge of the picture, like the facts on the other side.</summary>
    private void PutSeatsInCorner(bool isLandscape)
    {
        Seats.MoveTo(isLandscape ? Picture : Facts);
        Seats.Pin = isLandscape ? new(1, 0, -10, -10) : new(.5f, .5f);
        Seats.HasLevelAbove = isLandscape;
    }

    private sealed class Fit : Component
    {
        protected override void Created() => FitToWindow(() => ((UprightCard)Object).FitTo(Stage.View.IsLandscape));
    }
}
