namespace Vesk.UI;

/// <summary>The open overlays, and the queue of pop-ups that wait for the current one to close.</summary>
public sealed class OverlayList
{
    private readonly List<PopUp> reserved = [];

    /// <summary>In the order in which they appeared.</summary>
    public List<Overlay> Showing { get; } = [];

    public bool HasReservation => reserved.Count > 0;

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
        Showing.Remove(overlay);
        reserved.RemoveAll(waiting => waiting == overlay);
    }
}
