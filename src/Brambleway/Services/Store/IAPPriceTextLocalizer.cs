using Brambleway;
using Engine;
using Vesk.Third;

namespace Vesk.Localize;

/// <summary>
/// Writes a product's price on its label or button, without the blank before a price that has no currency sign. Until the store is ready
/// the text stays as it is. A button also shows whether the player can pay the price.
/// </summary>
public sealed class IAPPriceTextLocalizer(IAP.Id id) : Component
{
    [Inject] private readonly IAP iap = null!;
    [Inject] private readonly IAP.InitializedSubject iapInitializeSubject = null!;

    public bool AutoApply { get; init; } = true;

    public void ApplySpec()
    {
        var price = iap.GetLocalPriceText(id, (Object as Label)?.Typefaces ?? Stage.Typefaces);
        if (price == "")
            return;
        if (Object is Button button)
        {
            button.Words = price.TrimStart();
            button.IsUnaffordable = !iap.IsAffordable(id);
        }
        else
        {
            ((Label)Object).Text = price.TrimStart();
        }
    }

    protected override void Created()
    {
        Own(iapInitializeSubject.Stream.Where(isSuccess => isSuccess).Subscribe(_ => ApplySpec()));
        if (AutoApply)
            ApplySpec();
    }
}
