using Art;
using Engine;

namespace Brambleway;

public sealed class WantIceCreamBalloons() : TapBalloons<WantIceCreamBalloon>(WantIceCreamBalloon.Build)
{
    private int shown;

    public WantIceCreamBalloon Show(SceneObject anchor, Action onClick, bool isImmediate, IceCream.OrderType orderType)
    {
        var balloon = Spawn(anchor, onClick, isImmediate);
        balloon.SetTreat(shown++ % BalloonArt.Treats.Length);
        balloon.SetOrderType(orderType);
        return balloon;
    }
}
