using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>
/// A small button in the tray that opens a dialog. It slides out to the left for orders and flyers, and ignores taps during tutorials.
/// </summary>
public abstract class SideButton : HudPiece
{
    public const float HiddenX = -Gaps.M - ButtonTray.SlotWidth;

    [Inject] private readonly TutorialManager tutorialManager = null!;

    /// <summary>Whether a shop, an order or the editor hid it. It comes back from the album and the like also during tutorials.</summary>
    private bool waitsForTutorial;

    /// <summary>Its place in the tray while it is shown, from the left end.</summary>
    public float Seat
    {
        private get;
        set
        {
            if (field == value)
                return;
            field = value;
            Move().InRealTime();
        }
    }

    protected IconButton Button => (IconButton)Object;

    /// <summary>Whether it returns from an order, a shop or the editor also during tutorials.</summary>
    protected virtual bool ReturnsInTutorials => false;

    /// <summary>In landscape the menu opens far from the tray, whose buttons had better stay where they are.</summary>
    protected bool IsMenuNear => !Stage.View.IsLandscape;

    public override void Show(Action? whenThere)
    {
        UpdateView();
        base.Show(whenThere);
    }

    public override void Hide()
    {
        waitsForTutorial = IsShowing && !ReturnsInTutorials && (Hud.IsShopOpen || Hud.IsInEditor || Hud.IsOrderInProgress);
        base.Hide();
    }

    protected abstract void Open();

    /// <summary>One that an order or a shop hid returns at the end of a tutorial.</summary>
    protected override bool BelongsIn(HudState hud) =>
        base.BelongsIn(hud) && (IsShowing || !waitsForTutorial || !tutorialManager.IsInTutorialProgress());

    protected override Tween Move() => Element.AnchoredXTo(IsShowing ? Seat : HiddenX, MoveSeconds);

    protected override void Created()
    {
        base.Created();
        Button.Clicked = Open;
        Button.MayClick = () => !IsLock && !tutorialManager.IsInTutorialProgress();
    }
}
