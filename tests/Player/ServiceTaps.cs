using Brambleway;

namespace Player;

/// <summary>Answers the screens of the ad network and the store with real taps, after a feature has asked for them.</summary>
public static class ServiceTaps
{
    public static bool IsAdShowing(this ScenePlayer play)
    {
        play.Step(2);
        return play.Stage.Find("Advertisement") != null;
    }

    public static void WatchAd(this ScenePlayer play)
    {
        play.WaitFor("Advertisement", seconds: AdPlayer.Seconds + .1);
        play.Tap("Advertisement/Claim");
    }

    public static void AbortAd(this ScenePlayer play)
    {
        play.WaitFor("Advertisement", seconds: .1);
        play.Tap("Advertisement/Close");
    }

    /// <summary>Pays any price: pocket money is given first.</summary>
    public static void BuyInStore(this ScenePlayer play)
    {
        play.Application.Get<PocketMoney>().Days += 100;
        play.TapInStore("Buy");
    }

    public static void CancelInStore(this ScenePlayer play) => play.TapInStore("Cancel");

    /// <summary>A list that grows with every analytics and social event from now on, collected or not.</summary>
    public static List<AnalyticsEvent> RecordEvents(this ScenePlayer play)
    {
        var events = new List<AnalyticsEvent>();
        play.Application.Get<LocalAnalytics>().Received += events.Add;
        play.Application.Get<LocalSocialEvents>().Received += events.Add;
        return events;
    }

    /// <summary>In percent.</summary>
    public static double ProgressOf(this ScenePlayer play, Achievement.Id achievement) =>
        play.Application.Get<LocalGameServices>().ProgressOf(Achievement.Get(achievement));

    public static bool HasAchieved(this ScenePlayer play, Achievement.Id achievement) => play.ProgressOf(achievement) >= 100;

    public static void TapInStore(this ScenePlayer play, string answer)
    {
        play.WaitFor("StoreSheet", seconds: .5);
        play.Tap($"StoreSheet/Container/Panel/Answers/{answer}");
    }

    private static void WaitFor(this ScenePlayer play, string screen, double seconds)
    {
        play.WaitUntil(() => play.Stage.Find(screen) != null, screen);
        play.Wait(seconds);
    }
}
