using Engine;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>A round button in a side column that opens a dialog. It makes way for orders and flyers, and is deaf during tutorials.</summary>
public abstract class SideButton(float x) : HudPiece(x, MathF.CopySign(HudLayout.HiddenX, x))
{
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public bool IsLock { get; set; }

    protected RoundButton Button => (RoundButton)Object;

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

        // What stayed away during a tutorial comes back at its end.
        TutorialManager.Tutorial.None => true,
        _ => base.IsShownAfter(happened),
    };

    protected override void Created()
    {
        base.Created();
        Button.Clicked = OnClick;
    }
}
