using Vesk.Event;

namespace Brambleway;

/// <summary>An advertisement that fills the screen when the player returns. Nobody delivers any to the desktop.</summary>
public sealed class AppOpenAds(AppOpenAds.ChangeStatueSubject changeStatueSubject)
{
    public enum StatusEnum
    {
        None,
        LoadFail,
        Load,
        Showing,
        Closed,
        ShowFail,
    }

    /// <summary>Shows the advertisement that is ready, if there is one, and sets the status when it is over.</summary>
    public Action? Ad { get; set; }

    public bool IsAvailable => Ad != null;

    public bool IsShowing => Status == StatusEnum.Showing;

    public StatusEnum Status
    {
        get;
        set
        {
            var from = field;
            field = value;
            if (from != value)
                changeStatueSubject.subject.OnNext(new(from, value));
        }
    }

    /// <summary>Asks for the next one.</summary>
    public void Load() => Status = IsAvailable ? StatusEnum.Load : StatusEnum.LoadFail;

    public void ShowIfAvailable()
    {
        if (Ad == null || IsShowing)
        {
            Status = StatusEnum.ShowFail;
            return;
        }
        Status = StatusEnum.Showing;
        Ad();
    }

    public sealed class ChangeStatueSubject : Subject<ChangeStatueSubject.Event>
    {
        public readonly record struct Event(StatusEnum From, StatusEnum To);
    }
}
