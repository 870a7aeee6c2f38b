using Engine;

namespace Vesk.UI;

/// <summary>Marks something new. Dots form trees: a parent stays lit while any of its children is.</summary>
public abstract class NotificationDot : Component
{
    /// <summary>How long a leaf stays lit after it was seen.</summary>
    private const int SeenFrames = 3 * Clocks.FramesPerSecond;

    private readonly List<NotificationDot> requestShowChildList = [];

    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private Routine? hideOnDiscover;
    private bool isUserDiscover;

    /// <summary>The dot on the button that opens this one's screen.</summary>
    public NotificationDot? Parent { get; set; }

    /// <summary>Only leaves know whether the player has seen them.</summary>
    public bool IsLeafDot { get; init; }

    /// <summary>Hides a leaf once it has been seen.</summary>
    public bool HideOnDiscover { get; init; }

    public bool IsShowing { get; private set; }

    /// <summary>The dot's visual.</summary>
    protected abstract Element Dot { get; }

    public void Show() => Show(null);

    public virtual void Show(NotificationDot? requestChild)
    {
        if (requestChild != null && !requestShowChildList.Contains(requestChild))
            requestShowChildList.Add(requestChild);
        Parent?.Show(this);
        isUserDiscover = false;
        IsShowing = true;
        PlayShowAnim();
    }

    public void Hide() => Hide(null);

    public virtual void Hide(NotificationDot? requestChild)
    {
        if (requestChild != null)
            requestShowChildList.Remove(requestChild);
        if (requestShowChildList.Count > 0)
            return;
        PlayHideAnim();
        Parent?.Hide(this);
        IsShowing = false;
    }

    protected abstract void PlayShowAnim();

    protected abstract void PlayHideAnim();

    /// <summary>A dot may be lit before its object is first active.</summary>
    protected override void Created()
    {
        if (IsShowing)
            PlayShowAnim();
        else
            PlayHideAnim();
    }

    protected override void Enabled()
    {
        if (IsLeafDot && HideOnDiscover)
            StartRoutine(ref hideOnDiscover, WaitForDiscovery());
    }

    private IEnumerable<Wait> WaitForDiscovery()
    {
        yield return Wait.Until(() => IsShowing && !isUserDiscover && IsInSight());
        isUserDiscover = true;

        // Keeps counting while the dot is inactive, for example in a folded menu.
        Own(Observable.TimerFrame(SeenFrames).Subscribe(_ => Hide()));
    }

    private bool IsInSight()
    {
        var dot = Dot.WorldArea;
        var sight = uiCamera.WindowSight;
        return Dot.IsActive
            && dot.Left >= sight.Left && dot.Right <= sight.Right && dot.Bottom >= sight.Bottom && dot.Top <= sight.Top;
    }
}
