using Art;
using Vesk.Localize;
using static Brambleway.PaymentMethod;
using Id = Brambleway.Deco.Id;
using Species = Brambleway.BreedScriptableDictionary.Species;

namespace Brambleway;

/// <summary>The decorations of the café with their prices and buffs.</summary>
public sealed class DecoScriptableDictionary() : ScriptableDictionary<Id, DecoScriptableDictionary.Value>(Rows, row => row.Id)
{
    private static readonly Value[] Rows =
    [
        new(Id.FishBowl,        Decorations.FishBowl,        IAP,  0)
            { OnlyFor = Species.Cat, TipRate = .2f, ExperienceRate = .1f, WaitingSeconds = 8 },
        new(Id.MySock,          Decorations.MySock,          IAP,  0)
            { OnlyFor = Species.Dog, TipRate = .2f, ExperienceRate = .1f, WaitingSeconds = 8 },
        new(Id.Cactus1,         Decorations.SmallCactus,     Coin, 300)  { FlatTip = 3 },
        new(Id.Cactus2,         Decorations.BloomingCactus,  Ads,  1)    { FlatTip = 2 },
        new(Id.Mug,             Decorations.Mug,             Ads,  2)    { ExperienceRate = .05f },
        new(Id.Sandwich,        Decorations.Sandwich,        Coin, 800)  { WaitingSeconds = 8 },
        new(Id.ToffeePhoto,     Decorations.ToffeePhoto,     Coin, 1500) { ExperienceRate = .05f },
        new(Id.Cookie,          Decorations.Cookie,          Coin, 2500) { FlatTip = 6 },
        new(Id.Candle,          Decorations.Candle,          Ads,  2)    { WaitingSeconds = 6 },
        new(Id.DoDoPhoto,       Decorations.DoDoPhoto,       Coin, 5000) { ExperienceRate = .1f },
        new(Id.SunSticker,      Decorations.SunSticker,      Ads,  2)    { FlatTip = 3 },
        new(Id.IceCreamSticker, Decorations.IceCreamSticker, Ads,  2)    { FlatTip = 3 },
    ];

    /// <summary>The sprite suits an <see cref="Icon"/>. The price counts coins or advertisements; the store has its own.</summary>
    public readonly record struct Value(Id Id, Action<Pen> Sprite, PaymentMethod PaymentMethod, int Price)
    {
        public Language.Id Name => Language.IdOf($"{Id}");

        public Language.Id Description => Language.IdOf($"{Id}Description");

        /// <summary>The species on which the buffs work; null means every guest.</summary>
        public Species? OnlyFor { get; init; }

        /// <summary>It sticks to the counter's front, and the others stand on top.</summary>
        public bool IsSticker => Id is Id.SunSticker or Id.IceCreamSticker;

        public int FlatTip { get; init; }

        public float TipRate { get; init; }

        public float ExperienceRate { get; init; }

        public int WaitingSeconds { get; init; }
    }
}
