using Engine;

namespace Brambleway;

/// <summary>Brings the selected piece at once. The price on the button falls while the piece is on its way.</summary>
public abstract class FastDeliveryButton : SelectionButton
{
    /// <summary>Short, so that another selected piece shows its own price at once.</summary>
    private const float Pause = .1f;

    [Inject] private readonly FastDelivery fastDelivery = null!;

    private int price = -1;

    protected FastDelivery FastDelivery => fastDelivery;

    protected abstract int PriceOf(FurnitureGameObject piece);

    protected abstract void ShowPrice(int price);

    /// <summary>Charges the displayed price.</summary>
    protected abstract void Buy(FurnitureGameObject piece);

    protected sealed override void Click()
    {
        if (Only is FurnitureGameObject piece)
            Buy(piece);
    }

    protected override void Enabled() => StartRoutine(FollowPrice());

    private IEnumerable<Wait> FollowPrice()
    {
        while (true)
        {
            if (Only is FurnitureGameObject piece && PriceOf(piece) is var now && now != price)
            {
                price = now;
                ShowPrice(price);
            }
            yield return Wait.RealSeconds(Pause);
        }
    }
}
