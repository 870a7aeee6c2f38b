using Art;
using Vesk.Localize;

namespace Brambleway;

public sealed class MainCoinStatusBarView : StatusBarView<CoinPersistence>
{
    public static Purse Build() =>
        new(nameof(MainCoinStatusBarView), Currency.Coin, 0) { Components = [new MainCoinStatusBarView(), new HoverName(Language.Id.Coins.Text())] };
}
