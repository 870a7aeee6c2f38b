using Art;
using Vesk.Localize;

namespace Brambleway;

public sealed class MainCloverStatusBarView : StatusBarView<CloverPersistence>
{
    public static Purse Build() =>
        new(nameof(MainCloverStatusBarView), Currency.Clover, 0)
        {
            Components = [new MainCloverStatusBarView(), new HoverName(Language.Id.Clovers.Text())],
        };
}
