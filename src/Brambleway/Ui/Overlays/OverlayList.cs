namespace Vesk.UI;

/// <summary>The open overlays, and the queue of pop-ups that wait for the current one to close.</summary>
public sealed class OverlayList
{
    private readonly List<Overlay> showing = [];
    private readonly List<PopUp> reserved = [];
    private readonly HashSet<object> dimming = [];

    /// <summary>In the order in which they appeared.</summary>
    public IReadOnlyList<Overlay> Showing => showing;

    public Overlay? Top => showing.Count > 0 ? showing[^1] : null;

    /// <summary>Whether something that is no overlay of the game, such as a video, covers everything.</summary>
    public bool IsCovered
    {
        get;
        set
        {
            field = value;
            CoverChanged?.Invoke();
        }
    }

    /// <summary>Raised when something that is no overlay covers the game, and when it is gone.</summary>
    public event Action? CoverChanged;

    /// <summary>Whether a click beside a dialog may close it now.</summary>
    public Func<bool> MayCloseFromBeside { get; set; } = static () => true;

    /// <summary>Whether a dialog, a pop-up or something from outside the game lies over it. Windows don't count.</summary>
    public bool IsDialogOpen => IsGameStopped || dimming.Count > 0;

    /// <summary>As <see cref="IsDialogOpen"/>, but without those behind which the game goes on.</summary>
    public bool IsGameStopped => IsCovered || showing.Exists(static overlay => overlay is ModalOverlay and not Window);

    /// <summary>Whether a full-screen window covers the park.</summary>
    public bool IsWindowOpen => showing.Exists(static overlay => overlay is Window);

    public bool HasReservation => reserved.Count > 0;

    /// <summary>For what dims the game like a dialog, but is no overlay, since game time runs on behind it.</summary>
    public void SetDimming(object cause, bool isDimming)
    {
        if (isDimming ? dimming.Add(cause) : dimming.Remove(cause))
            CoverChanged?.Invoke();
    }

    public void Add(Overlay overlay) => showing.Add(overlay);

    public void Remove(Overlay overlay) => showing.Remove(overlay);

    /// <summary>A pop-up that is requested twice is queued twice.</summary>
    public void Reserve(PopUp popUp) => reserved.Add(popUp);

    public void ShowReserved()
    {
        if (!HasReservation)
            return;
        var next = reserved[0];
        reserved.RemoveAt(0);
        next.Show();
    }

    /// <summary>Removes a destroyed overlay, so that the queue does not wait for it.</summary>
    public void Forget(Overlay overlay)
    {
        Remove(overlay);
        reserved.RemoveAll(waiting => waiting == overlay);
    }
}
