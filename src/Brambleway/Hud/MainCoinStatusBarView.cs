namespace Brambleway;

/// <summary>Shows the coins on the park's screen.</summary>
public sealed class MainCoinStatusBarView() : StatusBarView(PaymentMethod.Coin)
{
    public static Purse Build() => new MainCoinStatusBarView().Build(nameof(MainCoinStatusBarView));
}
