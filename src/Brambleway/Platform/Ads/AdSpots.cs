using Art;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Deals the commercials in shuffled rounds, so that a player sees all before one repeats.</summary>
public sealed class AdSpots(Random random)
{
    public static readonly AdSpot[] All =
    [
        new("Box", "Tabby", Language.Id.AdForBox, Tone.Mint, () => new AnimalImage(BreedScriptableDictionary.Key.Tabby, 660, Pose.Cheer)),
        new("Ball", "Goldie", Language.Id.AdForBall, Tone.Sky, () => new AnimalImage(BreedScriptableDictionary.Key.Goldie, 620, Pose.Wave)),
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
