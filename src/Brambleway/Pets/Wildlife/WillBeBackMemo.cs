/*
 * Decides whether the note of one area is visible, what it says and whether its ad button can be
 * used. Created finds the area above and the button below, then subscribes: status changes in this
 * area and tamings anywhere lead to a delayed Refresh, while a change in ad availability touches
 * only the button's lock. FitWindow sets position and scale for the window's orientation.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>A note that stands in an owned area while nobody is hungry there and an untamed animal is left; an ad calls visitors.</summary>
public sealed class WillBeBackMemo(Place place, Label promise, Label offer) : Component
{
    /// <summary>A generation hides all animals before it shows others.</summary>
    private const float SettleSeconds = .1f;

    [Inject] private readonly Wildlife.StatusChangeSubject statusChangeSubject = null!;
    [Inject] private readonly PetCreator.TamingSubject tamingSubject = null!;
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Ads.RewardAdsAvailableChangeSubject adsAvailableSubject = null!;

    private WildlifeAreaGameObject area = null!;
    private AdsGenButton button = null!;

    private Vector2 Size => new(Stage.View.IsLandscape ? Notices.WideScale : Notices.Scale);

    protected override void Created()
    {
        area = Object.GetAbove<WildlifeAreaGameObject>()!;
        button = Object.Find(nameof(AdsGenButton)).Get<AdsGenButton>();
        button.Object.Get<AdsGenPurchaser>().WatchedLastAds = () => area.GenWildlife(isFirstGen: false);
        Own(statusChangeSubject.Stream.Where(change => area.Contains(change.Wildlife)).Subscribe(_ =>
            CallLater(Refresh, SettleSeconds)));
        Own(tamingSubject.Stream.Subscribe(_ => CallLater(Refresh, SettleSeconds)));
        FitToWindow(FitWindow);
        Own(adsAvailableSubject.Stream.Subscribe(_ => LockButtonWithoutAd()));
    }

    protected override void FirstFrame() => Refresh();

    private void FitWindow()
    {
        var ground = Stage.View.IsLandscape ? place.WideNotice : place.Notice;
        Object.Position = PlaceView.InWorld(ground.X, ground.Y);
        // A pop-up tween still running would go on scaling towards the Size of the former
        // orientation, so it ends before the new scale is set.
        Object.StopTweens();
        Object.Scale = Size;
    }

    private void Refresh()
    {
        // Read before the next statement overwrites it: the pop-up plays only on a change from
        // hidden to visible, not on each later refresh.
        var wasShown = Object.Active;
        Object.Active = area.IsUnlock()
            && area.IsUntamedWildlifeRemain()
            && !area.IsHungryWildlifeRemain()
            && !area.IsNoneRefreshableStatusWildlifeExist();
        promise.Text = (area.IsEmpty ? Language.Id.WillBeBack : Language.Id.GuestsAreFull).Text();
        offer.Text = (area.IsEmpty ? Language.Id.CallVisitors : Language.Id.CallOtherVisitors).Text();
        LockButtonWithoutAd();
        if (wasShown || !Object.Active)
            return;
        Object.StopTweens();
        Object.Scale = Vector2.Zero;
        Object.ScaleTo(Size, .27f).By(PopTweens.Curve).InRealTime();
    }

    /// <summary>
    /// Locked only if neither way is open: no rewarded video is available and the daily ads can't
    /// be skipped.
    /// </summary>
    private void LockButtonWithoutAd() => button.IsLock = !ads.IsRewardedVideoAvailable && !ads.IsDailyAdsSkipable();
}
