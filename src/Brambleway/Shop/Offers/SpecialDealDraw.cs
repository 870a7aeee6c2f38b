using Vesk.Util;
using Candidate = Brambleway.FurnitureScriptableDictionary.KeyProbValue;

namespace Brambleway;

/// <summary>Draws the nine pieces of a day's deal.</summary>
public sealed class SpecialDealDraw(
    FurnitureScriptableDictionary furnitureDic,
    Furniture furniture,
    User.LevelPersistence level,
    ShopFurnitureSpecialDeal.Settings settings,
    Random random)
{
    /// <summary>The first of each pair may come from this many levels ahead.</summary>
    private const int LevelsAhead = 2;

    public Furniture.Id[] Draw() => [.. DrawRarePair(), .. DrawNormal(4), .. DrawRarePair(), .. DrawNormal(1)];

    /// <summary>A rare or unique piece that the player lacks if there is one, then a rare one.</summary>
    private Furniture.Id[] DrawRarePair()
    {
        var isUnique = random.PercentTrue(settings.UniqueProbability);
        var ahead = Candidates(isUnique ? Grade.Unique : Grade.Rare, Math.Min(level.Value + LevelsAhead, level.GetMax())).ToArray();
        random.Shuffle(ahead);
        var first = Array.FindIndex(ahead, piece => !furniture.IsOwn(piece.Id)) is >= 0 and var lacking ? ahead[lacking].Id : Pick(ahead);
        return [first, Pick(isUnique ? Candidates(Grade.Rare, level.Value) : Without(ahead, first))];
    }

    private IEnumerable<Furniture.Id> DrawNormal(int count)
    {
        IReadOnlyList<Candidate> left = Candidates(Grade.Normal, level.Value);
        for (var i = 0; i < count; i++)
        {
            var piece = Pick(left);
            left = Without(left, piece);
            yield return piece;
        }
    }

    /// <summary>The last candidate stays, and is offered twice.</summary>
    private static IReadOnlyList<Candidate> Without(IReadOnlyList<Candidate> candidates, Furniture.Id piece) =>
        candidates.Count > 1 ? [.. candidates.Where(candidate => candidate.Id != piece)] : candidates;

    private List<Candidate> Candidates(Grade grade, int atLevel) => furnitureDic.GetFurnitureBoxKeyProbList(grade, Math.Max(1, atLevel));

    private Furniture.Id Pick(IReadOnlyList<Candidate> candidates) => random.GetProbabilisticRandomElement(candidates).Id;
}
