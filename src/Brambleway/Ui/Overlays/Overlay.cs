using Engine;
using Vesk.Android;
using Vesk.Event;

namespace Vesk.UI;

/// <summary>The base class of windows, dialogs and pop-ups that cover the park.</summary>
public abstract class Overlay : Component, IShowable
{
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly ShowSubject showSubject = null!;
    [Inject] private readonly HideSubject hideSubject = null!;

    public bool IsShowing { get; private set; }

    protected OverlayList Overlays => overlays;

    public virtual void Show()
    {
        IsShowing = true;
        var isCold = overlays.Showing.Count == 0;
        if (!overlays.Showing.Contains(this))
        {
            overlays.Add(this);
            androidUIStacker.Push(this);
        }
        showSubject.Publish(new(this, isCold));
    }

    public virtual void Hide()
    {
        IsShowing = false;
        overlays.Remove(this);
        androidUIStacker.Remove(this);
        hideSubject.Publish(new(this, overlays.Showing.Count == 0));
    }

    public virtual void Close() => Hide();

    /// <summary>Disables the close button of an overlay that must stay open for a while.</summary>
    public virtual void SetHideButtonInteractable(bool interactable) { }

    protected override void Destroyed()
    {
        overlays.Forget(this);
        androidUIStacker.Remove(this);
    }

    /// <summary>Published when an overlay opens; "cold" means that none was open before.</summary>
    public sealed class ShowSubject : Subject<ShowSubject.Event>
    {
        public readonly record struct Event(Overlay Obj, bool IsCold);
    }

    /// <summary>Published when an overlay closes, with whether it was the last one.</summary>
    public sealed class HideSubject : Subject<HideSubject.Event>
    {
        public readonly record struct Event(Overlay Obj, bool IsLast);
    }
}
