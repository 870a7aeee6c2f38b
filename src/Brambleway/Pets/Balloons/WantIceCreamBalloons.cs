using Engine;

namespace Brambleway;

public sealed class WantIceCreamBalloons() : TapBalloons<WantIceCreamBalloon>(WantIceCreamBalloon.Build)
{
    public WantIceCreamBalloon Show(SceneObject anchor, Action onClick, bool isImmediate, IceCream.OrderType orderType)
    {
        var balloon = Spawn(anchor, onClick, isImmediate);
        balloon.SetOrderType(orderType);
        return balloon;
    }
}
