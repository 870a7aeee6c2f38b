using System.Numerics;
using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>A button of the <see cref="Dock"/>. It sinks below the screen while it is hidden or a context menu needs the room.</summary>
/// <param name="slot">Counted from the middle of the dock.</param>
public abstract class DockPiece(int slot) : HudPiece
{
    [Inject] private readonly Dock dock = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public int Slot => slot;

    protected override TutorialManager.Tutorial FirstStep => TutorialManager.Tutorial.Gift;

    /// <summary>The buttons that are currently in the dock.</summary>
    protected virtual Element Seated => Element;

    /// <summary>Where a button that stays in the editor stands over the inventory, from that one's right edge.</summary>
    protected virtual Vector2? OverInventory => null;

    /// <summary>Whether the button is pale, as one that a tutorial doesn't let the player use yet.</summary>
    protected virtual bool IsFaded =>
        tutorialManager.IsInTutorialProgress() && Seated is Touchable { MayClick: { } mayClick } && !mayClick();

    /// <summary>Follows a change of the context menu.</summary>
    public void Rearrange() => Move().InRealTime();

    protected override void Created()
    {
        Seated.Pin = new(.5f, 0, slot * Dock.SlotWidth, Dock.SunkenY);
        dock.Add(this);
        base.Created();
    }

    protected override void Updated(float seconds)
    {
        base.Updated(seconds);
        if (Seated is not IconButton button)
            return;
        button.IsFaded = IsFaded;
        button.IsAlone = dock.HasOneButton;
    }

    protected override Tween Move()
    {
        dock.FitPlate();
        var outside = dock.Menu is BaseEditor editor && OverInventory is { } place
            ? new Vector2(editor.Right - place.X, place.Y)
            : (Vector2?)null;
        if (Seated is IconButton button)
            button.IsDetached = outside != null;
        var seat = new Vector2(slot * Dock.SlotWidth, IsShowing && dock.Menu == null ? Dock.SeatY : Dock.SunkenY);
        return Seated.AnchoredTo(outside ?? seat, MoveSeconds);
    }
}
