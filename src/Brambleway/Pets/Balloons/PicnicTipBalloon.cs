/*
 * Builds a tip balloon whose picture starts empty; SetIcon has to follow each spawn, since a
 * reused balloon still holds the icon of its last tip.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>Holds the tip that a pet has left.</summary>
public sealed class PicnicTipBalloon(Picture tip) : TapBalloon
{
    public static SceneObject Build(SpriteCache spriteCache)
    {
        var tip = BalloonLook.Part(spriteCache, "Tip", null, scale: .78f);
        return BalloonLook.Build(spriteCache, new PicnicTipBalloon(tip.Get<Picture>()), [tip]);
    }

    public void SetIcon(Action<Pen> icon) => tip.Sprite = BalloonLook.SpriteOf(Stage.SpriteCache, icon);
}
