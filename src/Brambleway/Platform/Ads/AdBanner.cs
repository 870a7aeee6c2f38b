using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A commercial as a strip along the lower edge of the screen.</summary>
public static class AdBanner
{
    public const float Height = 156;

    public static Element Build(AdSpot spot) => new Card("AdBanner")
    {
        Pin = new(.5f, 0, 0, Gaps.S),
        Width = 1000,
        Pad = new(Gaps.M, 4),
        Color = spot.Color.Mix(Theme.Paper, .6f),
        Children =
        [
            new Row
            {
                Height = Height - 36,
                Gap = Gaps.M,
                Children =
                [
                    new Portrait(new Animal(Breeds.Get($"{spot.Breed}"), Pose.Sit), 120) { Components = [new Pulse(.05f)] },
                    new Label("Slogan", spot.Slogan.Text()) { Grow = 1, Align = 0, Height = 104 },
                    new Icon(Icons.Ad),
                ],
            },
        ],
    };
}
