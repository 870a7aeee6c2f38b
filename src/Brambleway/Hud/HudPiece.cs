using Engine;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>A part of the HUD that leaves the screen and comes back, as the <see cref="HudState"/> demands.</summary>
public abstract class HudPiece : UpdatableUIView, IShowable
{
    public const float MoveSeconds = .2f;
    private const float FadeSeconds = .1f;

    [Inject] private readonly HudState hud = null!;

    public bool IsShowing { get; private set; }

    /// <summary>False in the frame in which it leaves, also before it has noticed.</summary>
    public bool Stays => IsShowing && BelongsIn(hud);

    /// <summary>While set, a tap does nothing.</summary>
    public bool IsLock { get; set; }

    protected HudState Hud => hud;

    protected Element Element => (Element)Object;

    /// <summary>The step of the first tutorial that brings the piece.</summary>
    protected virtual TutorialManager.Tutorial FirstStep => TutorialManager.Tutorial.DoneWelcome;

    protected virtual bool StaysInEditor => false;

    protected virtual bool LeavesForMenu => false;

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

    /// <summary>Whether the piece is to be shown now; asked in every frame.</summary>
    protected virtual bool BelongsIn(HudState hud) =>
        hud.HasReached(FirstStep)
        && (StaysInEditor || !hud.IsInEditor)
        && !(LeavesForMenu && hud.IsMenuOpen)
        && hud is { IsOrderInProgress: false, IsFlyerInProgress: false, IsWindowOpen: false, IsPhotoMode: false };

    /// <summary>Slides the piece in or out, according to <see cref="IsShowing"/>.</summary>
    protected virtual Tween Move() => Element.ScaleTo(IsShowing ? 1 : .8f, MoveSeconds);

    protected override void FirstFrame()
    {
        base.FirstFrame();
        Hide();
    }

    protected override void Updated(float seconds)
    {
        var belongs = BelongsIn(hud);
        if (belongs == IsShowing)
            return;
        if (belongs)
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
