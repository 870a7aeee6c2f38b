namespace Brambleway;

/// <summary>Shows the clovers on the park's screen.</summary>
public sealed class MainCloverStatusBarView() : StatusBarView(PaymentMethod.Clover)
{
    public static Purse Build() => new MainCloverStatusBarView().Build(nameof(MainCloverStatusBarView));
}
