using Art;
using Engine;

namespace Brambleway;

/// <summary>Holds the tip that a pet has left.</summary>
public sealed class PicnicTipBalloon : TapBalloon
{
    public static SceneObject Build(SpriteCache spriteCache) =>
        BalloonLook.Build(spriteCache, new PicnicTipBalloon(), [BalloonLook.Part(spriteCache, "Tip", null, scale: .78f)]);

    public void SetIcon(Action<Pen> icon) => Look.Icon.Find("Tip").Get<Picture>().Sprite = BalloonLook.SpriteOf(Stage.SpriteCache, icon);
}
