/*
 * Keeps one of three notification levels under a preference key made from the id, and mirrors it
 * on an icon and, for the strong level, in a looping hop. The first frame records the element's
 * place and then replays the stored level through the same public methods that callers use, so
 * restoring also writes the level back.
 */
using System.Numerics;
using Engine;
using Vesk.Persistence;

namespace Vesk.UI;

/// <summary>A notification mark that persists across restarts; a strong one hops periodically.</summary>
public sealed class Notification(string id, Element icon) : Component
{
    private const float JumpHeight = 25;
    private const int Jumps = 4;
    private const float JumpSeconds = 2;
    private const float RestSeconds = 3;

    [Inject] private readonly Preferences preferences = null!;

    /// <summary>
    /// Read in the first frame before the stored level is applied; NotifyNone returns the element
    /// here once the hop is stopped.
    /// </summary>
    private Vector2 originAnchorPos;
    private Sequence? hopping;

    /// <summary>
    /// Saved as its number (None 0, Weak 1, Strong 2), so reordering the members would change what
    /// stored preferences mean.
    /// </summary>
    public enum NotificationType
    {
        None,
        Weak,
        Strong,
    }

    /// <summary>Called once, when the player has seen it.</summary>
    public Action? OnLagerThat { get; set; }

    public bool IsNotifying { get; private set; }

    private Element Element => (Element)Object;

    private string PrefKey => "prefNotification" + id;

    public void NotifyNone()
    {
        Notify(NotificationType.None);
        hopping?.Stop();
        Element.AnchoredPosition = originAnchorPos;
    }

    public void NotifyWeak()
    {
        Notify(NotificationType.Weak);
        hopping?.Stop();
    }

    public void NotifyStrong()
    {
        Notify(NotificationType.Strong);
        hopping?.Stop();
        hopping = Stage.Tweens.Sequence(Element);
        // The jump's target is the element's own position, so it hops in place; the rest is part
        // of the loop and separates the rounds.
        hopping.Append(Element.JumpTo(Element.Position, JumpHeight, Jumps, JumpSeconds)).Pause(RestSeconds);
        hopping.Loop().InRealTime();
    }

    public void LagerThat()
    {
        NotifyNone();
        // The callback is taken out and cleared before it runs, so one that assigns OnLagerThat
        // again keeps its new value.
        var action = OnLagerThat;
        OnLagerThat = null;
        action?.Invoke();
    }

    protected override void FirstFrame()
    {
        originAnchorPos = Element.AnchoredPosition;
        switch ((NotificationType)preferences.Get(PrefKey, 0))
        {
            case NotificationType.None:
                NotifyNone();
                break;
            case NotificationType.Weak:
                NotifyWeak();
                break;
            case NotificationType.Strong:
                NotifyStrong();
                break;
        }
    }

    private void Notify(NotificationType type)
    {
        preferences.Set(PrefKey, (int)type);
        icon.Active = IsNotifying = type != NotificationType.None;
    }
}
