/*
 * Swaps the sprite of its object's picture after the base class has handled each press or release;
 * Created fetches that picture, which the object must have, and shows the normal sprite.
 */
using Engine;

namespace Vesk.UI;

/// <summary>Looks different while it is pressed.</summary>
public sealed class SpriteGOButton(Sprite normalSprite, Sprite pressedSprite) : GOButton
{
    private Picture picture = null!;

    protected override void Created()
    {
        base.Created();
        picture = Object.Get<Picture>();
        picture.Sprite = normalSprite;
    }

    protected override void Press(Pointing at)
    {
        base.Press(at);
        picture.Sprite = pressedSprite;
    }

    protected override void Release(Pointing at)
    {
        base.Release(at);
        picture.Sprite = normalSprite;
    }
}
