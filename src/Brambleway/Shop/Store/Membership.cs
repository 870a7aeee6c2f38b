using Vesk.Persistence;

namespace Brambleway;

/// <summary>A permanent discount on furniture, fences, tiles and boxes. The highest owned tier is in force.</summary>
public sealed class Membership(Membership.Persistence persistence)
{
    public static readonly IReadOnlyList<Id> Tiers = [Id.Diamond, Id.Gold, Id.Silver];

    /// <summary>The numbers are stored; a lower one is a higher tier.</summary>
    public enum Id
    {
        Empty = -1,
        Diamond = 1,
        Gold,
        Silver,
    }

    public Id Applied => Tiers.FirstOrDefault(persistence.IsOwn, Id.Empty);

    public float DiscountRate => RateOf(Applied);

    public static float RateOf(Id tier) => tier switch
    {
        Id.Diamond => .3f,
        Id.Gold => .2f,
        Id.Silver => .1f,
        _ => 0,
    };

    /// <summary>The furniture that comes with a tier.</summary>
    public static Furniture.Id[] GiftsOf(Id tier) => tier switch
    {
        Id.Diamond => [Furniture.Id.HotTub, Furniture.Id.PatioBed, Furniture.Id.ParasolBench],
        Id.Gold => [Furniture.Id.PatioBed, Furniture.Id.ParasolBench],
        Id.Silver => [Furniture.Id.ParasolBench],
        _ => [],
    };

    public sealed class Persistence() : EnumOwnPersistence<Id>("IsOwnMembership");
}
