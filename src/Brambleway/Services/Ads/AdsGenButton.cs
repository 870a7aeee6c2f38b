using Engine;

namespace Brambleway;

/// <summary>The button in a wildlife area that asks for the video of its <see cref="AdsGenPurchaser"/>.</summary>
public sealed class AdsGenButton(AdsGenPurchaser adsGenPurchaser, Picture picture, SceneObject normalGroup, SceneObject waitGroup)
    : Clickable
{
    private const float LockedOpacity = .5f;

    public override bool IsLock
    {
        get => base.IsLock;
        set
        {
            picture.Opacity = value ? LockedOpacity : 1;
            (normalGroup.Active, waitGroup.Active) = (!value, value);
            base.IsLock = value;
        }
    }

    public override void OnClick()
    {
        base.OnClick();
        adsGenPurchaser.RequestAds();
    }
}
