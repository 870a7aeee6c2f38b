using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A commercial as a strip along the lower edge of the screen.</summary>
public static class AdBanner
{
    public const float Height = 156;

    private const float HeadSize = 190;

    public static Element Build(AdSpot spot, PlatformScreens screens)
    {
        var tagline = Line("Tagline", spot.Tagline, FontSize.Body, Theme.Paper, default, y: -38);
        return new Drawing($"AdBanner {spot.Brand}", 1000, Height - 28, (pen, box) => Paint(new(pen.Canvas), box, spot))
        {
            Components = [new Fitting(tagline, screens)],
            Children =
            [
                new Drawing($"AdAnimal {spot.Breed}", HeadSize, HeadSize, (pen, box) => PaintAnimal(pen, box, spot))
                {
                    Pin = new(0, 0, Gaps.M, 0),
                },
                Line("Brand", spot.Brand, FontSize.Heading, Tone.Sun.Light(.45f), spot.Color.Line(), y: 6),
                tagline,
                new Icon(Icons.Ad, 50) { Pin = new(1, 0, -Gaps.S, Gaps.S) },
            ],
        };
    }

    private static Label Line(string name, Language.Id words, float size, SKColor color, SKColor rim, float y) =>
        new(name, words.Text(), size)
        {
            Pin = new(0, .5f, 232, y),
            Width = 560,
            Height = 60,
            Align = 0,
            Wraps = false,
            Color = color,
            Rim = rim,
        };

    /// <summary>The animal stands behind the lower edge of the strip, and its ears rise over the upper one.</summary>
    private static void PaintAnimal(Pen pen, SKRect box, AdSpot spot)
    {
        var animal = new Animal(Breeds.Get($"{spot.Breed}"), Pose.Window, Motion: new(Mood: Mood.Happy)) { Facing = Facing.Front };
        using var strip = Paths.Rect(box.Left, box.Top, box.Width, box.Height - 5, 0);
        pen.Inside(strip, () => pen.At(box.MidX, box.Bottom - 84, -4, 1.3f, () => pen.At(0, -animal.Puppet.Head.Y, 0, 1, () => animal.Draw(pen))));
    }

    /// <summary>A stall at night: an awning with lanterns over the words, and the goods in a pool of light.</summary>
    private static void Paint(PosterPen pen, SKRect box, AdSpot spot)
    {
        const int stripes = 20;
        var (night, width) = (spot.Color.Mix(MarketPoster.Midnight, .55f), box.Width / stripes);
        using var frame = Bodies.Round(box, 28);
        pen.Fill(frame, night.Light(.08f), night.Shade(.15f));
        pen.Inside(frame, () =>
        {
            pen.Glow(100, box.MidY, 170, Tone.Sun, .5f);
            pen.Glow(box.Right - 120, box.MidY, 150, Tone.Sun, .6f);
            for (var i = 0; i < stripes; i++)
                pen.Block(i * width + width / 2, -30, width, 54, width * .42f, i % 2 == 0 ? Tone.Coral : Tone.Cream);
            for (var x = width * 5; x < box.Right - 180; x += width * 2)
            {
                pen.Glow(x, 34, 22, Tone.Sun, .8f);
                pen.Oval(x, 34, 6, 8, Tone.Sun.Light(.5f));
            }
        });
        pen.Line(frame, night.Line(), 5);
        pen.At(box.Right - 124, box.MidY + 10, 8, 46 / spot.GoodsReach, () => spot.Goods(pen));
    }

    /// <summary>In landscape the strip is small and lies in the right corner. Its words stay readable. It fades behind a dialog.</summary>
    private sealed class Fitting(Label tagline, PlatformScreens screens) : Component
    {
        private const float OpacityBehindDialog = .3f;
        private const float SizeInLandscape = .7f;

        protected override void Created()
        {
            Own(Stage.View.Resized.Subscribe(_ => Fit()));
            Fit();
        }

        protected override void Updated(float seconds) => ((Element)Object).Opacity = screens.IsGameDimmed ? OpacityBehindDialog : 1;

        private void Fit()
        {
            var (banner, isWide) = ((Element)Object, Stage.View.IsLandscape);
            banner.Pin = isWide ? new(1, 0, -Gaps.M, Gaps.S) : new(.5f, 0, 0, Gaps.S);
            banner.Scale = new(isWide ? SizeInLandscape : 1);
            tagline.TextSize = isWide ? FontSize.Small / SizeInLandscape : FontSize.Body;
        }
    }
}
