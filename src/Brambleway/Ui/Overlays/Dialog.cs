using Brambleway;

namespace Vesk.UI;

/// <summary>A modal question or message in the middle of the screen; see <see cref="Windows.Dialog"/>.</summary>
public abstract class Dialog : ModalOverlay
{
    protected sealed override bool CallsOnHideFirst => true;

    protected new DialogBody Container => (DialogBody)base.Container;

    protected abstract override DialogBody Build();

    protected sealed override void Arrive() => Container.Open();
}
