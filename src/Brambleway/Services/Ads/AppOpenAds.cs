/*
 * Keeps an app-open ad loaded and shows it on request. FirstFrame initialises the network and then
 * loads the first ad; OnLoaded stamps the time from which its lifetime runs. After an ad is closed
 * or fails to present, Replace discards it and loads the next. Each outcome goes through Status,
 * which publishes the changes.
 */
using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>The ad for a player who returns after a long pause. The caller checks no-ads.</summary>
public sealed class AppOpenAds(IAppOpenNetwork network, Clocks clocks, AppOpenAds.ChangeStatueSubject changeStatusSubject) : Component
{
    private const string AdUnitId = "app-open";

    private static readonly TimeSpan Lifetime = TimeSpan.FromHours(4);

    /// <summary>Null while no ad is held.</summary>
    private DateTimeOffset? loadTime;

    public enum StatusEnum
    {
        None,
        LoadFail,
        Load,
        Showing,
        Closed,
        ShowFail,
    }

    /// <summary>
    /// With no ad held the subtraction gives null, and comparing null gives false. An ad loaded at
    /// 10:00 is available at 13:59 but no longer at 14:00.
    /// </summary>
    public bool IsAvailable => clocks.Calendar.GetUtcNow() - loadTime < Lifetime;

    public bool IsShowing { get; private set; }

    public StatusEnum Status
    {
        get;
        set
        {
            // Published before the field is written, so a listener that reads Status still gets
            // the old value. Setting the same value again publishes nothing.
            if (field != value)
                changeStatusSubject.Publish(new(field, value));
            field = value;
        }
    }

    public void Load() => network.Load(AdUnitId, OnLoaded);

    public void ShowIfAvailable()
    {
        Log("[ AppOpenAds ]ShowIfAvailable");
        if (IsAvailable && !IsShowing)
        {
            // Only asks for the ad; IsShowing and Status change when the network calls OnOpened.
            network.Show(OnOpened, OnClosed, OnFailedToPresent);
            return;
        }
        Log($"[ AppOpenAds ] Can NOT Show ads : IsAvailable {IsAvailable} isShowing {IsShowing}");
        Status = StatusEnum.ShowFail;
    }

    protected override void FirstFrame() => network.Initialize(() =>
    {
        Log("[ AppOpenAds ] Start Load");
        Load();
    });

    private static void Log(string line) => Logger.Debug(line, nameof(AppOpenAds));

    private void OnLoaded(string? error)
    {
        if (error != null)
        {
            Log($"[ AppOpenAds ] Failed to load the ad. (reason: {error})");
            Status = StatusEnum.LoadFail;
            return;
        }
        loadTime = clocks.Calendar.GetUtcNow();
        Status = StatusEnum.Load;
        Log("[ AppOpenAds ]App open ad loaded");
    }

    private void OnOpened()
    {
        Log("Displayed app open ad");
        IsShowing = true;
        Status = StatusEnum.Showing;
    }

    private void OnClosed()
    {
        Log("Closed app open ad");
        Replace(StatusEnum.Closed);
    }

    private void OnFailedToPresent(string error)
    {
        Log($"Failed to present the ad (reason: {error})");
        Replace(StatusEnum.ShowFail);
    }

    private void Replace(StatusEnum outcome)
    {
        // The ad is dropped before Status publishes, so that listeners find it neither available
        // nor showing. Load comes last, so that its own outcome follows this one.
        loadTime = null;
        IsShowing = false;
        Status = outcome;
        Load();
    }

    /// <summary>The status is about to change.</summary>
    public sealed class ChangeStatueSubject : Subject<ChangeStatueSubject.Event>
    {
        public readonly record struct Event(StatusEnum From, StatusEnum To);
    }
}
