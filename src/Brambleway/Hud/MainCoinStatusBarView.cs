using Art;

namespace Brambleway;

public sealed class MainCoinStatusBarView : StatusBarView<CoinPersistence>
{
    public static Purse Build() =>
        new(nameof(MainCoinStatusBarView), Currency.Coin, 0) { Components = [new MainCoinStatusBarView()] };
}
