using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The pictures of the store's products that are put together from several drawings.</summary>
public static class StorePictures
{
    public static SKColor ColorOf(Membership.Id tier) => tier switch
    {
        Membership.Id.Diamond => Tone.Water,
        Membership.Id.Gold => Tone.Sun,
        Membership.Id.Silver => Tone.Steel,
        _ => Theme.Off,
    };

    public static Element PartTimer(bool isPro) => Standing(isPro ? PartTimers.Pro() : PartTimers.Clumsy(), scale: .62f);

    public static Element Combo() => new Layers("ComboPicture")
    {
        Children =
        [
            new Drawing("ComboGarden", PaintGarden),
            Standing(PartTimers.Pro(), scale: 1.05f, height: 76),
            new Icon(ShopSigns.SkipAds, 180) { Pin = new(.5f, 0, -380, 80), Rotation = 8 },
            new Icon(Decorations.FishBowl, 190) { Pin = new(.5f, 0, -205, 70) },
            new Icon("Combo clovers", pen => Heaps.Draw(pen, Currency.Clover, size: 2), 200) { Pin = new(.5f, 0, 208, 66) },
            new Icon(Decorations.MySock, 170) { Pin = new(.5f, 0, 385, 84), Rotation = -12 },
            Caption(Language.Id.SkipAds, -380),
            Caption(Language.Id.FishBowl, -200),
            Caption(Language.Id.ProOfflinePartTimer, 0),
            Caption(Language.Id.Clovers, 200),
            Caption(Language.Id.MySock, 380),
            new Sparkles(10),
        ],
    };

    private static Label Caption(Language.Id words, float x) =>
        new("Caption", words.Text(), FontSize.Small - 2) { Pin = new(.5f, 0, x, 16), Width = 190, Height = 48, Wraps = false, Smallest = 20 };

    /// <summary>Bunting over a row of bushes, and a counter for the goods to stand on.</summary>
    private static void PaintGarden(Pen pen, SKRect box)
    {
        SKColor[] flags = [Tone.Coral, Theme.Paper, Tone.Mint, Tone.Sky, Tone.Lilac];
        using var frame = Bodies.Round(box, 26);
        pen.Inside(frame, () =>
        {
            pen.Glow(box.MidX, box.MidY, 260, SKColors.White, .9f);
            for (var i = 0; i <= 9; i++)
                pen.Oval(box.Width * i / 9, box.Bottom - 96, 86, 64 + i * 37 % 40, Tone.Mint.Light(i % 2 * .3f));
            for (var i = 0; i < 14; i++)
            {
                var (x, y) = (box.Width * (i + .5f) / 14, 2 + 26 * MathF.Abs(MathF.Sin((i + .5f) * MathF.PI / 7)));
                pen.Shape(Paths.Poly(4, x - 30, y - 4, x + 30, y - 4, x, y + 50), flags[i % flags.Length], 3);
            }
            pen.Rect(0, box.Bottom - 108, box.Width, 36, 0, Tone.DarkWood.Light(.4f));
            pen.Rect(0, box.Bottom - 76, box.Width, 76, 0, Theme.Paper);
            pen.Rect(0, box.Bottom - 78, box.Width, 6, 0, Tone.DarkWood);
        });
        pen.Line(frame, Tone.DarkWood.Light(.3f), 3);
    }

    private static Element Standing(Element animal, float scale, float height = 14)
    {
        (animal.Pin, animal.Scale) = (new(.5f, 0, 0, height), new(scale));
        return animal;
    }
}
