using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>A commercial as a strip along the lower edge of the screen, or in a frame of the game.</summary>
public static class AdBanner
{
    public const float Height = 156;

    private const float HeadSize = 190;

    public static Element Build(AdSpot spot, PlatformScreens screens)
    {
        var head = new Drawing($"AdAnimal {spot.Breed}", HeadSize, HeadSize, (pen, box) => PaintAnimal(pen, box, spot))
        {
            Pin = new(0, 0, Gaps.M, 0),
        };
        var brand = Line("Brand", spot.Brand, FontSize.Heading, Theme.Text);
        var tagline = Line("Tagline", spot.Tagline, FontSize.Body, Theme.Hint);
        return new Strip(screens)
        {
            Components = [new Fitting(head, brand, tagline, screens), new Hiding(screens)],
            Children =
            [
                new Drawing($"AdBanner {spot.Brand}", (pen, box) => Paint(new(pen.Canvas), box, spot)),
                head,
                brand,
                tagline,
                new Icon(Icons.Ad, 50) { Pin = new(1, 0, -Gaps.S, Gaps.S) },
            ],
        };
    }

    private static Label Line(string name, Language.Id words, float size, SKColor color) =>
        new(name, words.Text(), size)
        {
            Pin = new(0, .5f, 232, -35),
            Width = 560,
            Height = 60,
            Align = 0,
            Wraps = false,
            Color = color,
        };

    /// <summary>The animal stands behind the lower edge of the strip, and its ears rise over the upper one.</summary>
    private static void PaintAnimal(Pen pen, SKRect box, AdSpot spot)
    {
        var animal = new Animal(Breeds.Get($"{spot.Breed}"), Pose.Window, Motion: new(Mood: Mood.Happy)) { Facing = Facing.Front };
        using var strip = Paths.Rect(box.Left, box.Top, box.Width, box.Height - 5, 0);
        pen.Inside(strip, () => pen.At(box.MidX, box.Bottom - 84, -4, 1.3f, () => pen.At(0, -animal.Puppet.Head.Y, 0, 1, () => animal.Draw(pen))));
    }

    /// <summary>A stall in pastel, like the rooms that it hangs in: an awning over the words, and the goods in the light.</summary>
    private static void Paint(PosterPen pen, SKRect box, AdSpot spot)
    {
        const int stripes = 20;
        var ground = Tone.Lilac.Mix(spot.Color, .15f);
        var width = box.Width / stripes;
        using var frame = Bodies.Round(box, 28);
        pen.Fill(frame, Theme.Paper, ground.Light(.62f));
        pen.Inside(frame, () =>
        {
            pen.Glow(100, box.MidY, 170, Theme.Paper, .9f);
            pen.Glow(box.Right - 120, box.MidY, 150, Theme.Paper, .9f);
            for (var i = 0; i < stripes; i++)
                pen.Block(i * width + width / 2, -30, width, 54, width * .42f, i % 2 == 0 ? Tone.Lilac : Tone.Cream);
        });
        pen.Line(frame, ground.Line(), 5);
        pen.At(box.Right - 124, box.MidY + 10, 8, 46 / spot.GoodsReach, () => spot.Goods(pen));
    }

    /// <summary>Lies over the game's dimmer, and so dims itself behind a dialog.</summary>
    private sealed class Strip : Layers
    {
        /// <summary>How far the animal's ears rise over the strip.</summary>
        private const float Ears = 100;

        private readonly PlatformScreens screens;
        private readonly SKPaint veil = new() { BlendMode = SKBlendMode.SrcATop };
        private float? opacity;

        public Strip(PlatformScreens screens)
            : base("AdBanner")
        {
            this.screens = screens;
            (Width, Height) = (1000, AdBanner.Height - 28);
        }

        private Area Whole => new(Area.Left - Ears, Area.Bottom - Ears, Area.Right + Ears, Area.Top + Ears);

        protected override void Draw(Painter painter) => opacity = screens.BannerVeil.Alpha > 0 ? painter.BeginFaded(Whole, 255) : null;

        protected override void DrawOver(Painter painter)
        {
            if (opacity is not { } before)
                return;
            veil.Color = screens.BannerVeil;
            painter.Canvas.DrawRect(new(Whole.Left, -Whole.Top, Whole.Right, -Whole.Bottom), veil);
            painter.EndFaded(before);
        }
    }

    /// <summary>
    /// After a long absence the splash covers the game, but not this canvas. Nor does a pop-up, which reaches as far as a frame of the
    /// game in most wide windows.
    /// </summary>
    private sealed class Hiding(PlatformScreens screens) : Component
    {
        [Inject] private readonly SplashScreen splash = null!;

        protected override void Updated(float seconds)
        {
            var isBehindPopUp = screens.BannerFrame != null && screens.BannerVeil.Alpha > 0;
            ((Element)Object).Opacity = splash.IsShowing || isBehindPopUp ? 0 : 1;
        }
    }

    /// <summary>In a frame the animal's ears don't rise over the edge. A small one has only the brand.</summary>
    private sealed class Fitting(Element head, Label brand, Label tagline, PlatformScreens screens) : Component
    {
        private const float FramedHead = .66f;
        private const float SmallFrame = .77f;

        protected override void Created()
        {
            FitToWindow(Fit);
        }

        private void Fit()
        {
            var banner = (Element)Object;
            (banner.Pin, var scale) = screens.BannerFrame ?? (new(.5f, 0, 0, Gaps.S), 1);
            banner.Scale = new(scale);
            tagline.Active = scale >= SmallFrame;
            brand.TextSize = tagline.Active ? FontSize.Label : FontSize.Heading;
            brand.AnchoredPosition = brand.AnchoredPosition with { Y = tagline.Active ? 9 : -16 };
            var isFramed = screens.BannerFrame != null;
            head.Scale = new(isFramed ? FramedHead : 1);
            head.AnchoredPosition = head.AnchoredPosition with { X = isFramed ? 2 * Gaps.L : Gaps.M };
        }
    }
}
