namespace Vesk.UI;

/// <summary>The overlays that the player sees, and the pop-ups that wait until no other one is there.</summary>
public sealed class OverlayList
{
    private readonly List<PopUp> reserved = [];

    /// <summary>In the order in which they appeared.</summary>
    public List<Overlay> Showing { get; } = [];

    public bool HasReservation => reserved.Count > 0;

    /// <summary>One that is asked for twice waits twice.</summary>
    public void Reserve(PopUp popUp) => reserved.Add(popUp);

    public void ShowReserved()
    {
        if (!HasReservation)
            return;
        var next = reserved[0];
        reserved.RemoveAt(0);
        next.Show();
    }

    /// <summary>Nothing waits for an overlay that has ended.</summary>
    public void Forget(Overlay overlay)
    {
        Showing.Remove(overlay);
        reserved.RemoveAll(waiting => waiting == overlay);
    }
}
