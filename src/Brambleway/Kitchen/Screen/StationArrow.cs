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

    /// <summary>The front edge of the counter, above the trash can; a share of the window's height.</summary>
    private const float Height = .235f;

    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    private float lockedSeconds;

    private bool IsFree => !scrollView.IsLock && !tutorialManager.IsInTutorialProgress();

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
        scrollView.HasMore(side) && (IsFree || (IsShowing && lockedSeconds < HideDelay));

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

    /// <summary>A click that comes just after the kitchen has gone on by itself would skip a station.</summary>
    private void Glide()
    {
        if (!IsFree || !scrollView.HasMore(side) || stations.HasMovedUnderPointer)
            return;
        if (side > 0)
            scrollView.SnapToRightElement();
        else
            scrollView.SnapToLeftElement();
    }
}
