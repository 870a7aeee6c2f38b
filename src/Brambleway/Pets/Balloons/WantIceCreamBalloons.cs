/*
 * Spawns a balloon and then sets its order, so an immediate or hidden one runs OnShowComplete
 * before the order is set.
 */
using Engine;

namespace Brambleway;

public sealed class WantIceCreamBalloons() : TapBalloons<WantIceCreamBalloon>(WantIceCreamBalloon.Build)
{
    public WantIceCreamBalloon Show(SceneObject anchor, Action onClick, bool isImmediate, IceCream order)
    {
        var balloon = Spawn(anchor, onClick, isImmediate);
        balloon.SetOrder(order);
        return balloon;
    }
}
