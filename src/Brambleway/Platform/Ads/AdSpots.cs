/*
 * Holds the table of commercials and hands them out one at a time in random order. Next draws from
 * a working list without putting anything back, and refills the list from the table once it is
 * empty. The list and the last spot dealt belong to the instance, so callers that share an
 * instance also share its round.
 */
using Art;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>Deals the commercials in shuffled rounds, so that a player sees all before one repeats.</summary>
public sealed class AdSpots(Random random)
{
    /// <summary>
    /// A row without a number at its end gets the GoodsReach of 50 from AdSpot. Goods that need a
    /// position or further arguments are wrapped in a lambda, to fit the single PosterPen
    /// parameter.
    /// </summary>
    public static readonly AdSpot[] All =
    [
        new(Word.AdBrandBox, Word.AdForBox, Word.AdTagBox, Breed.Tabby, BoxPoster.Velvet, SoundId.FurnitureBoxOpenUnique,
            BoxPoster.Backdrop, AdScenes.Box, Icons.Crown),
        new(Word.AdBrandBall, Word.AdForBall, Word.AdTagBall, Breed.Goldie, Tone.Blue, SoundId.SlotReward,
            BallPoster.Backdrop, AdScenes.Ball, BallPoster.Ball, 250),
        new(Word.AdBrandNap, Word.AdForNap, Word.AdTagNap, Breed.Puggy, NapPoster.Dusk, SoundId.FlowerGift,
            NapPoster.Backdrop, AdScenes.Nap, static pen => pen.At(0, 85, 0, 1, () => NapPoster.Alarm(pen)), 95),
        new(Word.AdBrandNightMarket, Word.AdForNightMarket, Word.AdTagNightMarket, Breed.Coonie, MarketPoster.Midnight, SoundId.DoorBell,
            MarketPoster.Backdrop, AdScenes.Market, MarketPoster.Apple),
        new(Word.AdBrandBand, Word.AdForBand, Word.AdTagBand, Breed.Tom, BandPoster.Plum, SoundId.LevelUp,
            BandPoster.Backdrop, AdScenes.Band, Icons.Music),
        new(Word.AdBrandWash, Word.AdForWash, Word.AdTagWash, Breed.Marshmallow, Tone.Rose, SoundId.HeartArrive,
            WashPoster.Backdrop, AdScenes.Wash, static pen => pen.At(0, 65, 0, 1, () => WashPoster.Duck(pen)), 95),
        new(Word.AdBrandGym, Word.AdForGym, Word.AdTagGym, Breed.Corgi, GymPoster.Navy, SoundId.MedalShow,
            GymPoster.Backdrop, AdScenes.Gym, static pen => GymPoster.Dumbbell(pen, 0, 0), 105),
        new(Word.AdBrandAirline, Word.AdForAirline, Word.AdTagAirline, Breed.Quokky, AirlinePoster.Teal, SoundId.FurnitureBoxOpenRare,
            AirlinePoster.Backdrop, AdScenes.Airline, Icons.Map),
        new(Word.AdBrandCarrots, Word.AdForCarrots, Word.AdTagCarrots, Breed.Vanilla, FarmPoster.Green, SoundId.ReactionGood,
            FarmPoster.Backdrop, AdScenes.Farm, FarmPoster.Bunch, 42),
        new(Word.AdBrandCruise, Word.AdForCruise, Word.AdTagCruise, Breed.Buddy, CruisePoster.Navy, SoundId.ShopOpen,
            CruisePoster.Backdrop, AdScenes.Cruise, CruisePoster.Fish, 100),
    ];

    private readonly List<AdSpot> round = [];
    private AdSpot? last;

    public AdSpot Next()
    {
        // The first round takes all ten spots, as last is still null. Later refills leave out the
        // spot just dealt, so that none comes twice in a row across two rounds; they hold nine.
        // The table needs at least two spots, or a refill would be empty and the draw below would
        // throw.
        if (round.Count == 0)
            round.AddRange(All.Where(spot => spot != last));
        last = round[random.Next(round.Count)];
        round.Remove(last);
        return last;
    }
}
