using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A commercial as a strip along the lower edge of the screen.</summary>
public static class AdBanner
{
    public const float Height = 156;

    public static Element Build(AdSpot spot) => new Drawing($"AdBanner {spot.Brand}", 1052, Height - 20, (pen, box) => Paint(new(pen.Canvas), box, spot))
    {
        Pin = new(.5f, 0, 0, Gaps.S),
        Children =
        [
            new Portrait(new Animal(Breeds.Get($"{spot.Breed}"), Pose.Sit), 112) { Pin = new(0, 0, Gaps.L, 10), Components = [new Pulse(.05f)] },
            Line("Brand", spot.Brand, FontSize.Heading, spot.Color.Line(), y: 26),
            Line("Slogan", spot.Slogan, FontSize.Small, Theme.Text, y: -30),
            new Icon(Icons.Ad, 56) { Pin = new(1, 1, -Gaps.M, -Gaps.S) },
        ],
    };

    private static Label Line(string name, Language.Id words, float size, SKColor color, float y) =>
        new(name, words.Text(), size) { Pin = new(0, .5f, 190, y), Width = 810, Height = 60, Align = 0, Wraps = false, Color = color };

    private static void Paint(PosterPen pen, SKRect box, AdSpot spot)
    {
        using var frame = Bodies.Round(box, 28);
        pen.Fill(frame, Theme.Paper.Mix(spot.Color, .2f), Theme.Page, 0);
        pen.Inside(frame, () =>
        {
            pen.Beams(90, box.MidY, 24, Theme.Paper.Opacity(.25f));
            pen.Dot(70, box.MidY, 104, Theme.Sunny.Light(.4f));
        });
        pen.Line(frame, Tone.Sand.Line(), 4);
    }
}
