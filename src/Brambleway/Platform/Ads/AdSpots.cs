using Art;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>Deals the commercials in shuffled rounds, so that a player sees all before one repeats.</summary>
public sealed class AdSpots(Random random)
{
    public static readonly AdSpot[] All =
    [
        new(Word.AdBrandBox, Word.AdForBox, Word.AdTagBox, Breed.Tabby, BoxPoster.Velvet, SoundId.FurnitureBoxOpenUnique,
            BoxPoster.Backdrop, AdScenes.Box),
        new(Word.AdBrandBall, Word.AdForBall, Word.AdTagBall, Breed.Goldie, Tone.Blue, SoundId.SlotReward,
            BallPoster.Backdrop, AdScenes.Ball),
        new(Word.AdBrandNap, Word.AdForNap, Word.AdTagNap, Breed.Puggy, NapPoster.Dusk, SoundId.FlowerGift,
            NapPoster.Backdrop, AdScenes.Nap),
        new(Word.AdBrandNightMarket, Word.AdForNightMarket, Word.AdTagNightMarket, Breed.Coonie, MarketPoster.Midnight, SoundId.DoorBell,
            MarketPoster.Backdrop, AdScenes.Market),
        new(Word.AdBrandBand, Word.AdForBand, Word.AdTagBand, Breed.Tom, BandPoster.Plum, SoundId.LevelUp,
            BandPoster.Backdrop, AdScenes.Band),
        new(Word.AdBrandWash, Word.AdForWash, Word.AdTagWash, Breed.Marshmallow, Tone.Rose, SoundId.HeartArrive,
            WashPoster.Backdrop, AdScenes.Wash),
        new(Word.AdBrandGym, Word.AdForGym, Word.AdTagGym, Breed.Corgi, Tone.Orange, SoundId.MedalShow,
            GymPoster.Backdrop, AdScenes.Gym),
        new(Word.AdBrandAirline, Word.AdForAirline, Word.AdTagAirline, Breed.Quokky, AirlinePoster.Teal, SoundId.FurnitureBoxOpenRare,
            AirlinePoster.Backdrop, AdScenes.Airline),
        new(Word.AdBrandCarrots, Word.AdForCarrots, Word.AdTagCarrots, Breed.Vanilla, FarmPoster.Green, SoundId.ReactionGood,
            FarmPoster.Backdrop, AdScenes.Farm),
        new(Word.AdBrandCruise, Word.AdForCruise, Word.AdTagCruise, Breed.Buddy, CruisePoster.Navy, SoundId.ShopOpen,
            CruisePoster.Backdrop, AdScenes.Cruise),
    ];

    private readonly List<AdSpot> round = [];
    private AdSpot? last;

    public AdSpot Next()
    {
        if (round.Count == 0)
            round.AddRange(All.Where(spot => spot != last));
        last = round[random.Next(round.Count)];
        round.Remove(last);
        return last;
    }
}
