using Art;
using Engine;
using SkiaSharp;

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
            new Drawing("Glow", 360, 360, (pen, box) => pen.Glow(box.MidX, box.MidY, 180, SKColors.White, .9f)),
            new Icon(ShopSigns.SkipAds, 190) { Pin = new(.5f, 0, -380, 110), Rotation = 8 },
            new Icon(Decorations.FishBowl, 200) { Pin = new(.5f, 0, -205, 24) },
            new Icon(Decorations.MySock, 190) { Pin = new(.5f, 0, 395, 130), Rotation = -12 },
            new Icon("Combo clovers", pen => Heaps.Draw(pen, Currency.Clover, size: 2), 220) { Pin = new(.5f, 0, 220, 18) },
            Standing(PartTimers.Pro(), scale: 1),
            new Sparkles(10),
        ],
    };

    private static Element Standing(Element animal, float scale)
    {
        (animal.Pin, animal.Scale) = (new(.5f, 0, 0, 14), new(scale));
        return animal;
    }
}
