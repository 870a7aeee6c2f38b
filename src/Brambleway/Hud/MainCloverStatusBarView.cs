namespace Brambleway;

/// <summary>Shows the clovers on the park's screen.</summary>
public sealed class MainCloverStatusBarView() : StatusBarView(PaymentMethod.Clover)
{
    /// <summary>Fits 999.</summary>
    private const float NumberWidth = 78;

    public static Purse Build() => new MainCloverStatusBarView().BuildOutdoors(nameof(MainCloverStatusBarView), NumberWidth);
}
