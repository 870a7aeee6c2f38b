using Engine;

namespace Brambleway;

/// <summary>Has its picture above the rest. In landscape, the facts hang on the picture, which leaves room for larger goods.</summary>
public class UprightCard : ShopCard
{
    /// <summary>How far the facts hang below the picture in landscape.</summary>
    private const float FactsDrop = 30;

    private readonly Space roomForFacts = new() { Height = FactsDrop - 4, Active = false };

    public UprightCard(CardStyle style)
        : base(style)
    {
        Details.ReplaceChildren(roomForFacts, TitleLabel, Facts, Limit, RemarkLabel);
        Children = [Picture, Details, Buttons, Seal];
        if (style.HasFactsInCorners)
        {
            Facts.MoveTo(Picture);
            Seats.MoveTo(Picture);
            Facts.Pin = new(0, 0, -4, -2);
        }
        if (!style.LinesUp)
            return;
        Picture.Grow = 0;
        Details.Grow = 1;
        Details.Align = 0;
        RemarkLabel.VerticalAlign = 0;
    }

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

    protected override void ShowFacts()
    {
        base.ShowFacts();
        roomForFacts.Active = Facts.Active && Facts.Parent == Picture && !Style.HasFactsInCorners;
    }

    protected override void FitTo(bool isLandscape)
    {
        base.FitTo(isLandscape);
        if (Style.HasFactsInCorners)
            return;
        Facts.IsPlain = !isLandscape;
        Picture.Foot = isLandscape ? Gaps.S : 0;
        if (isLandscape)
        {
            Facts.MoveTo(Picture);
            Facts.Pin = new(.5f, 0, 0, -FactsDrop);
        }
        else
        {
            Facts.MoveTo(Details);
            Facts.SiblingIndex = TitleLabel.SiblingIndex + 1;
            Facts.Pin = new(.5f, .5f);
        }
        ShowFacts();
    }
}
