using Art;
using Engine;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Glides to the next station that the window does not show: on the right with 1, on the left with -1. The arrow key of its side
/// does the same.
/// </summary>
public sealed class StationArrow(int side) : HudPiece
{
    /// <summary>A click on the cream locks the strip for a moment, and the arrow would flicker.</summary>
    private const float HideDelay = .3f;

    /// <summary>After the kitchen has begun to go on by itself: the player sees the new station before a click can leave it.</summary>
    private const float ReturnDelay = 1.5f;

    /// <summary>The front edge of the counter, above the trash can; a share of the window's height.</summary>
    private const float Height = .235f;

    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly IceCreamMover iceCreamMover = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    private float lockedSeconds;

    private bool IsFree => !scrollView.IsLock && !tutorialManager.IsInTutorialProgress();

    /// <summary>A wide kitchen may go on as soon as the ice cream is in the player's hand.</summary>
    private bool MayGoOnByItself => scrollView.IsWide && iceCreamMover.IsComing;

    public static Element Build(int side)
    {
        var (name, sign, edge) = side > 0 ? ("NextStation", (Action<Pen>)Icons.Next, 1) : ("PreviousStation", Icons.Back, 0);
        return new RoundButton(name, sign, Theme.Pay, 108)
        {
            Pin = new(edge, Height, -side * Gaps.M, 0),
            Components = [new StationArrow(side)],
        };
    }

    protected override bool BelongsIn(HudState hud) =>
        scrollView.HasMore(side)
        && stations.SecondsSinceGoingOn >= ReturnDelay
        && (IsShowing ? IsFree || lockedSeconds < HideDelay : IsFree && !MayGoOnByItself);

    protected override void Created()
    {
        base.Created();
        ((Touchable)Object).Clicked = Glide;

        // It lies where a swipe to the next station often begins, and the strip takes only fingers that begin beside the interface.
        var area = Object.Get<HitArea>();
        Own(area.Released.Where(at => !at.Finger.IsCancelled && !area.Covers(at.Point) && (at.Finger.Start.X - at.Finger.Position.X) * side > 0)
            .Subscribe(_ => Glide()));
        var key = side > 0 ? EditKey.Right : EditKey.Left;
        Own(Stage.Keyboard.Pressed.Where(pressed => pressed == key).Subscribe(_ => Glide()));
    }

    protected override void Updated(float seconds)
    {
        lockedSeconds = IsFree ? 0 : lockedSeconds + seconds;
        base.Updated(seconds);
    }

    private void Glide()
    {
        if (!IsFree || !Stays)
            return;
        if (side > 0)
            scrollView.SnapToRightElement();
        else
            scrollView.SnapToLeftElement();
    }
}
