using Vesk.Persistence;

namespace Brambleway;

/// <summary>
/// A discount that the costume shop shows, but nothing sells or applies: prices follow <see cref="Membership"/>. Cloud saves carry its
/// flags.
/// </summary>
public sealed class CostumeMembership(CostumeMembership.Persistence persistence)
{
    private static readonly Id[] Tiers = [Id.Velvet, Id.Silk, Id.Cotton];

    /// <summary>The numbers are stored; a lower one is a higher tier.</summary>
    public enum Id
    {
        Empty = -1,
        Velvet = 1,
        Silk,
        Cotton,
    }

    public Id Applied => Tiers.FirstOrDefault(persistence.IsOwn, Id.Empty);

    public float DiscountRate => Applied switch
    {
        Id.Velvet => .3f,
        Id.Silk => .2f,
        Id.Cotton => .1f,
        _ => 0,
    };

    public sealed class Persistence() : EnumOwnPersistence<Id>("IsOwnCostumeMembership");
}
