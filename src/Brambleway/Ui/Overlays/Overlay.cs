using Engine;
using Vesk.Android;
using Vesk.Event;

namespace Vesk.UI;

/// <summary>Whatever lies over the park until the player has done with it.</summary>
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
            overlays.Showing.Add(this);
            androidUIStacker.Push(this);
        }
        showSubject.subject.OnNext(new(this, isCold));
    }

    public virtual void Hide()
    {
        IsShowing = false;
        overlays.Showing.Remove(this);
        androidUIStacker.Remove(this);
        hideSubject.subject.OnNext(new(this, overlays.Showing.Count == 0));
    }

    /// <summary>For one that must stay for a while.</summary>
    public virtual void SetHideButtonInteractable(bool interactable) { }

    protected override void Destroyed()
    {
        overlays.Forget(this);
        androidUIStacker.Forget(this);
    }

    /// <summary>An overlay appears; it is cold when there was none before.</summary>
    public sealed class ShowSubject : Subject<ShowSubject.Event>
    {
        public readonly record struct Event(Overlay Obj, bool IsCold);
    }

    /// <summary>An overlay goes; it is the last one when none is left.</summary>
    public sealed class HideSubject : Subject<HideSubject.Event>
    {
        public readonly record struct Event(Overlay Obj, bool IsLast);
    }
}
