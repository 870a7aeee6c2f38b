/*
 * Copies the store's balance into a purse about five times per second of real time, in a routine
 * that starts when the component is enabled. The component has to sit on a Purse, because the
 * routine casts its object to one.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Shows in a purse what the player can spend in the store.</summary>
public sealed class PocketMoneyView : Component
{
    private const float SecondsBetweenLooks = .2f;

    [Inject] private readonly LocalStore store = null!;

    public static Purse Build(string name) =>
        new(name, Currency.CoinPurse, 0) { Components = [new PocketMoneyView(), new HoverName(Language.Id.PocketMoney.Text())] };

    protected override void Enabled() => StartRoutine(FollowBalance());

    private IEnumerable<Wait> FollowBalance()
    {
        while (true)
        {
            ((Purse)Object).Amount = store.Balance;
            yield return Wait.RealSeconds(SecondsBetweenLooks);
        }
    }
}
