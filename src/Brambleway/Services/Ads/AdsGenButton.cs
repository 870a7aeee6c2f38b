using Engine;

namespace Brambleway;

/// <summary>The button in a wildlife area that asks for the video of its <see cref="AdsGenPurchaser"/>.</summary>
public sealed class AdsGenButton(AdsGenPurchaser adsGenPurchaser, Picture picture, SceneObject normalGroup, SceneObject waitGroup)
    : Clickable
{
    private const byte LockedAlpha = 128;

    public override bool IsLock
    {
        get => base.IsLock;
        set
        {
            picture.Tint = picture.Tint.WithAlpha(value ? LockedAlpha : byte.MaxValue);
            normalGroup.Active = !value;
            waitGroup.Active = value;
            base.IsLock = value;
        }
    }

    public override void OnClick()
    {
        base.OnClick();
        adsGenPurchaser.RequestAds();
    }
}
