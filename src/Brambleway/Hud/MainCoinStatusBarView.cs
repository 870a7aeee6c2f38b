namespace Brambleway;

/// <summary>Shows the coins on the park's screen.</summary>
public sealed class MainCoinStatusBarView() : StatusBarView(PaymentMethod.Coin)
{
    /// <summary>Fits 99,999.</summary>
    private const float NumberWidth = 140;

    public static Purse Build() => new MainCoinStatusBarView().BuildOutdoors(nameof(MainCoinStatusBarView), NumberWidth);
}
