/*
 * Takes a tip balloon from the pool, starts showing it and then gives it the icon of this tip.
 */
using Art;
using Engine;

namespace Brambleway;

public sealed class PicnicTipBalloons() : TapBalloons<PicnicTipBalloon>(PicnicTipBalloon.Build)
{
    public PicnicTipBalloon Show(SceneObject anchor, Action<Pen> icon, Action onClick)
    {
        var balloon = Spawn(anchor, onClick, isImmediate: false);
        balloon.SetIcon(icon);
        return balloon;
    }
}
