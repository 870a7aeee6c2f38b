using Engine;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// A small button in the tray that opens a dialog. It hides for orders and flyers, and ignores taps during tutorials.
/// </summary>
public abstract class SideButton : HudPiece
{
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public bool IsLock { get; set; }

    protected IconButton Button => (IconButton)Object;

    public void OnClick()
    {
        if (!IsLock && !tutorialManager.IsInTutorialProgress())
            Open();
    }

    public override void Show(Action? whenThere)
    {
        UpdateView();
        base.Show(whenThere);
    }

    protected abstract void Open();

    protected override bool? IsShownAfter(object happened) => happened switch
    {
        World.TransitSubject.Event or Overlay.HideSubject.Event when tutorialManager.IsInTutorialProgress() => null,

        // A button hidden during a tutorial returns at its end.
        TutorialManager.Tutorial.None => true,
        _ => base.IsShownAfter(happened),
    };

    protected override void Created()
    {
        base.Created();
        Button.Clicked = OnClick;
    }
}
