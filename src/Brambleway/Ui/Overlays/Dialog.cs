using Brambleway;

namespace Vesk.UI;

/// <summary>A question or a piece of news that pops up in the middle; see <see cref="Windows.Dialog"/>.</summary>
public abstract class Dialog : ModalOverlay
{
    protected sealed override bool CallsOnHideFirst => true;

    protected abstract override DialogBody Build();

    protected sealed override void Arrive() => ((DialogBody)Container).Open();
}
