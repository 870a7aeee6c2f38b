/*
 * Builds the card that both offers in the welcome-back dialog share: a picture beside a title and
 * the amounts, with the payment buttons in a row beneath. The callers keep the amounts they pass
 * in and change them later, so nothing is stored here.
 */
using Engine;

namespace Brambleway;

/// <summary>A way to earn more in the welcome-back dialog: picture, name and amounts over the buttons.</summary>
public static class AwayOffer
{
    public static Card Build(string name, Element picture, string title, Element[] amounts, params Button[] buttons)
    {
        // Whatever height, growth and text size the buttons came with is overwritten here, so a
        // caller that wants another height has to set it after this call, as the multiply offer
        // does with 132.
        foreach (var button in buttons)
        {
            button.Height = Gaps.Touch;
            button.Grow = 1;
            button.TextSize = FontSize.Body;
        }
        Label.ShareSize([.. buttons.Select(button => button.Label)]);
        return new(name)
        {
            Pad = new(Gaps.M, Gaps.M + Card.Lip, Gaps.M, Gaps.M),
            Gap = Gaps.M,
            Children =
            [
                new Row
                {
                    Gap = Gaps.M,
                    Height = 132,
                    Children =
                    [
                        new Layers("Picture") { Width = 124, Height = 120, Children = [picture] },
                        new Column("Gain")
                        {
                            Grow = 1,
                            Tall = false,
                            Gap = Gaps.S,
                            Children =
                            [
                                new Label("Name", title, FontSize.Label)
                                {
                                    // Active only if there is a title: the multiply offer passes
                                    // none and puts its text on the buttons instead.
                                    Align = 0,
                                    Wide = true,
                                    Wraps = false,
                                    Smallest = FontSize.Least,
                                    Active = title != "",
                                },
                                new Row("Amounts") { Gap = Gaps.S, Align = 0, Children = amounts },
                            ],
                        },
                    ],
                },
                new Row("Payments") { Gap = Gaps.M, Children = buttons },
            ],
        };
    }
}
