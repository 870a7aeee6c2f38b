using Engine;
using Vesk.Event;
using Vesk.Util;

namespace Vesk.Third;

/// <content>The purchase that removes ads. By default it lets the player skip a number of videos each day, and still get their rewards.</content>
public sealed partial class Ads
{
    private const string NoAdsKey = "NoAds";
    private const string DailyKey = "NoAdsDaily";
    private const string StoredDayKey = "NoAdsDailyRechargeStoredDay";

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly NoAdsChangeSubject noAdsChangeSubject = null!;
    [Inject] private readonly NoAdsDailyChangeSubject noAdsDailyChangeSubject = null!;

    private bool isSkipping;

    /// <summary>What buying no-ads gives.</summary>
    public enum NoAdsType
    {
        Persist,
        DailyRecharge,
    }

    private bool NoAds
    {
        get => preferences.Get(NoAdsKey, false);
        set
        {
            if (value)
                network.DestroyBanner();
            if (value == NoAds)
                return;
            preferences.Set(NoAdsKey, value);
            noAdsChangeSubject.Publish(value);
        }
    }

    /// <summary>Skips left today, without the recharge check.</summary>
    private int NoAdsDaily
    {
        get => preferences.Get(DailyKey, settings.DailyRecharge);
        set
        {
            if (value == NoAdsDaily)
                return;
            preferences.Set(DailyKey, value);
            noAdsDailyChangeSubject.Publish(value);
        }
    }

    private bool HasDailySkips => NoAds && settings.Type == NoAdsType.DailyRecharge;

    public void PurchaseNoAds()
    {
        if (!NoAds)
            NoAds = true;
    }

    public bool IsPurchaseNoAds() => NoAds;

    public int GetNoAdsDailyRecharge()
    {
        CheckRecharge();
        return settings.DailyRecharge;
    }

    public int GetNoAdsDaily()
    {
        CheckRecharge();
        return NoAdsDaily;
    }

    /// <summary>Also true while the reward of a skipped video is given, even if that was the last skip.</summary>
    public bool IsDailyAdsSkipable() => isSkipping || (HasDailySkips && GetNoAdsDaily() > 0);

    protected override void Paused()
    {
        network.SetPaused(true);
        CheckRecharge();
    }

    protected override void Resumed()
    {
        network.SetPaused(false);
        CheckRecharge();
    }

    /// <summary>The used skip is stored before the callbacks, which save their goods, and announced after them.</summary>
    private void Skip(Action<bool> showResult, Action<bool> rewardResult)
    {
        isSkipping = HasDailySkips;
        if (isSkipping)
            preferences.Set(DailyKey, NoAdsDaily - 1);
        try
        {
            showResult(true);
            rewardResult(true);
            rewardedVideoShowSubject.Publish(new(true));
            rewardedVideoRewardSubject.Publish(new(true));
        }
        finally
        {
            isSkipping = false;
        }
        if (HasDailySkips)
            noAdsDailyChangeSubject.Publish(NoAdsDaily);
        stores.Save();
    }

    private void CheckRecharge()
    {
        if (!HasDailySkips || preferences.IsStoredDay(StoredDayKey, clocks.Now))
            return;

        // The day first: subscribers of the count run this check again.
        preferences.StoreDay(StoredDayKey, clocks.Now);
        NoAdsDaily = settings.DailyRecharge;
    }

    /// <summary>The skips of a day matter only to <see cref="NoAdsType.DailyRecharge"/>.</summary>
    public sealed record Settings(NoAdsType Type = NoAdsType.DailyRecharge, int DailyRecharge = 16);

    /// <summary>No-ads was bought, or taken back by a loaded game.</summary>
    public sealed class NoAdsChangeSubject : Subject<bool>;

    /// <summary>The number of skips left today has changed.</summary>
    public sealed class NoAdsDailyChangeSubject : Subject<int>;
}
