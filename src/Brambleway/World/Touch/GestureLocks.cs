using Vesk.Touch;

namespace Brambleway;

/// <summary>
/// Which gestures of the park work. Each reason to lock some of them has a lock of its own, so that the end of one does not end another.
/// </summary>
public sealed class GestureLocks(
    TapToSelect tapToSelect, PinchToZoom pinchToZoom, DoubleTapToZoom doubleTapToZoom, SwipeToMove swipeToMove, TouchCursor touchCursor)
{
    private readonly Gestures[] locked = new Gestures[Enum.GetValues<Reason>().Length];

    public enum Reason
    {
        /// <summary>Something lies over the park.</summary>
        Cover,

        /// <summary>A tutorial points at a button that a selection would hide.</summary>
        Tutorial,

        PhotoMode,

        /// <summary>A finger is doing something else, until it is lifted.</summary>
        Finger,

        /// <summary>Something is tapped many times in a row.</summary>
        ManyTaps,
    }

    /// <summary>The gestures that work while none is locked.</summary>
    public Gestures Allowed
    {
        get;
        set
        {
            field = value;
            Apply();
        }
    } = Gestures.Cursor;

    /// <summary>Replaces what is locked for the same reason.</summary>
    public void Lock(Reason reason, Gestures gestures)
    {
        if (locked[(int)reason] == gestures)
            return;
        locked[(int)reason] = gestures;
        Apply();
    }

    public void Unlock(Reason reason) => Lock(reason, Gestures.None);

    private void Apply()
    {
        var working = Allowed;
        foreach (var gestures in locked)
            working &= ~gestures;
        tapToSelect.IsLock = !working.HasFlag(Gestures.Select);
        pinchToZoom.IsLock = !working.HasFlag(Gestures.Pinch);
        doubleTapToZoom.IsLock = !working.HasFlag(Gestures.DoubleTap);
        swipeToMove.IsLock = !working.HasFlag(Gestures.Swipe);
        touchCursor.On = working.HasFlag(Gestures.Cursor);
    }
}
