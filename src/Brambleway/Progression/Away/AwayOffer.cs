using Engine;

namespace Brambleway;

/// <summary>A way to earn more in the welcome-back dialog: picture, name and amounts on the left, the buttons on the right.</summary>
public static class AwayOffer
{
    public static Card Build(string name, Element picture, string title, Element[] amounts, params Button[] buttons)
    {
        foreach (var button in buttons)
        {
            button.Height = Gaps.Touch;
            button.TextSize = FontSize.Body;
        }
        Label.ShareSize([.. buttons.Select(button => button.Label)]);
        return new(name)
        {
            Children =
            [
                new Row
                {
                    Gap = Gaps.S,
                    Height = 132,
                    Children =
                    [
                        new Layers("Picture") { Width = 124, Height = 120, Children = [picture] },
                        new Column("Gain")
                        {
                            Grow = 1,
                            Tall = false,
                            Gap = 4,
                            Children =
                            [
                                new Label("Name", title, FontSize.Body + 2) { Align = 0, Wide = true, Wraps = false, Smallest = FontSize.Least },
                                new Row("Amounts") { Gap = Gaps.S, Align = 0, Children = amounts },
                            ],
                        },
                        new Row("Payments") { Wide = false, Gap = Gaps.S, Children = buttons },
                    ],
                },
            ],
        };
    }
}
