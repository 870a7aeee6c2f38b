using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A commercial as a strip along the lower edge of the screen.</summary>
public static class AdBanner
{
    public const float Height = 156;

    public static Element Build(AdSpot spot) => new Drawing($"AdBanner {spot.Brand}", 1000, Height - 28, (pen, box) => Paint(new(pen.Canvas), box, spot))
    {
        Pin = new(.5f, 0, 0, Gaps.S),
        Children =
        [
            new Portrait(new Animal(Breeds.Get($"{spot.Breed}"), Pose.Wave), 108) { Pin = new(0, 0, Gaps.L, 10), Components = [new Pulse(.05f)] },
            Line("Brand", spot.Brand, FontSize.Heading, spot.Color.Line(), y: 26),
            Line("Tagline", spot.Tagline, FontSize.Label, Theme.Text, y: -24),
            new Icon(Icons.Ad, 64) { Pin = new(1, .5f, -Gaps.M, 0) },
        ],
    };

    private static Label Line(string name, Language.Id words, float size, SKColor color, float y) =>
        new(name, words.Text(), size) { Pin = new(0, .5f, 204, y), Width = 680, Height = 60, Align = 0, Wraps = false, Color = color };

    private static void Paint(PosterPen pen, SKRect box, AdSpot spot)
    {
        using var frame = Bodies.Round(box, 28);
        pen.Fill(frame, Theme.Paper, Theme.Page, 0);
        pen.Inside(frame, () =>
        {
            pen.Beams(90, box.MidY, 24, Theme.Sunny.Opacity(.2f));
            pen.Flat(Paths.Petals(70, box.MidY, 116, 16, .08f), spot.Color);
            pen.Dot(70, box.MidY, 96, Theme.Sunny.Light(.4f));
            pen.Flat(Paths.Petals(box.Right - 30, box.MidY, 104, 16, .08f), Theme.Sunny);
        });
        pen.Line(frame, Tone.Sand.Line(), 4);
    }
}
