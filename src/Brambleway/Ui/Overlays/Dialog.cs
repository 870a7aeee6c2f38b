using Brambleway;
using Engine;

namespace Vesk.UI;

/// <summary>A modal question or message in the middle of the screen; see <see cref="Windows.Dialog"/>.</summary>
public abstract class Dialog : ModalOverlay
{
    /// <summary>The second half of a double click on what opened it must not close it again.</summary>
    private const double DoubleClickSeconds = .5;

    private double openedAt;

    protected sealed override bool CallsOnHideFirst => true;

    protected new DialogBody Container => (DialogBody)base.Container;

    /// <summary>Whether a click beside it does the same as its cross. False where a stray click would cost the player something.</summary>
    protected virtual bool ClosesFromBeside => true;

    protected abstract override DialogBody Build();

    protected override void Created()
    {
        base.Created();
        Background.Clicked = ClickBeside;
    }

    protected sealed override void Arrive()
    {
        openedAt = Stage.Clocks.Real.Seconds;
        Container.Open();
    }

    /// <summary>A dialog that is faded out while something else lies over it stays.</summary>
    private void ClickBeside()
    {
        if (Container is not { IsTouchable: true, Opacity: 1 })
            return;
        if (ClosesFromBeside && Overlays.MayCloseFromBeside() && Stage.Clocks.Real.Seconds - openedAt > DoubleClickSeconds)
            Container.CloseButton.ClickFromBeside();
    }
}
