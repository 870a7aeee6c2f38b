using Engine;
using Vesk.Engage;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>A part of the HUD that leaves the screen and comes back, as its table of events says.</summary>
public abstract class HudPiece : UpdatableUIView, IShowable
{
    public const float MoveSeconds = .2f;
    private const float FadeSeconds = .1f;

    [Inject] private readonly HudEvents hudEvents = null!;

    /// <summary>
    /// Hidden from the order or the opening of the editor until the return to the park: a window that closes meanwhile does not
    /// bring the piece back.
    /// </summary>
    private bool isHiddenUntilReturn;

    public bool IsShowing { get; private set; }

    protected Element Element => (Element)Object;

    public void Show() => Show(null);

    public virtual void Show(Action? whenThere)
    {
        IsShowing = Element.IsTouchable = true;
        Slide(opacity: 1).OnEnd(() => whenThere?.Invoke());
    }

    public virtual void Hide()
    {
        IsShowing = Element.IsTouchable = false;
        Slide(opacity: 0);
    }

    /// <summary>
    /// Whether the piece is shown after an event; null leaves it unchanged. By default it hides while something takes over the
    /// screen. Subclasses override their exceptions and call this for the rest.
    /// </summary>
    protected virtual bool? IsShownAfter(object happened) => happened switch
    {
        GameStarter.StartGameSubject.Event => true,
        TutorialManager.Tutorial.DoneWelcome => true,
        World.TransitSubject.Event => true,
        Kitchen.TransitSubject.Event => false,
        BaseEditor.TransitSubject.Event => false,
        IGuest.TakingOrderSubject.Event => false,
        IGuest.PromoteSubject.Event => false,
        IGuest.HookSubject.Event => true,
        Overlay.ShowSubject.Event { Obj: Window } => false,
        Overlay.HideSubject.Event { Obj: Window } => true,
        ScreenCapture.ShowSubject.Event => false,
        ScreenCapture.HideSubject.Event => true,
        _ => null,
    };

    /// <summary>Whether an animal has begun to read a flyer, or has got hungry from one.</summary>
    protected static bool IsAboutFlyer(object happened) =>
        happened is IGuest.PromoteSubject.Event or IGuest.HookSubject.Event;

    /// <summary>Slides the piece in or out, according to <see cref="IsShowing"/>.</summary>
    protected virtual Tween Move() => Element.ScaleTo(IsShowing ? 1 : .8f, MoveSeconds);

    protected override void Created() => Own(hudEvents.Stream.Subscribe(Follow));

    protected override void FirstFrame()
    {
        base.FirstFrame();
        Hide();
    }

    private void Follow(object happened)
    {
        var shown = IsShownAfter(happened);
        if (happened
            is IGuest.TakingOrderSubject.Event
            or Kitchen.TransitSubject.Event or BaseEditor.TransitSubject.Event or World.TransitSubject.Event)
        {
            isHiddenUntilReturn = happened is not World.TransitSubject.Event && shown == false;
        }
        if (shown is not { } isShown)
            return;
        if (isShown && !isHiddenUntilReturn)
            Show();
        else
            Hide();
    }

    private Tween Slide(float opacity)
    {
        Element.FadeTo(opacity, FadeSeconds).InRealTime();
        return Move().InRealTime();
    }
}
