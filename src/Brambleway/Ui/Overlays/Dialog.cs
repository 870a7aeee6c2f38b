using Brambleway;

namespace Vesk.UI;

/// <summary>A modal question or message in the middle of the screen; see <see cref="Windows.Dialog"/>.</summary>
public abstract class Dialog : ModalOverlay
{
    protected sealed override bool CallsOnHideFirst => true;

    protected new DialogBody Container => (DialogBody)base.Container;

    /// <summary>Whether a click beside it does the same as its cross. False where a stray click would cost the player something.</summary>
    protected virtual bool ClosesFromBeside => true;

    protected abstract override DialogBody Build();

    protected override void Created()
    {
        base.Created();
        Background.Clicked = () =>
        {
            if (ClosesFromBeside && Overlays.MayCloseFromBeside())
                Container.ClickBeside();
        };
    }

    protected sealed override void Arrive() => Container.Open();
}
