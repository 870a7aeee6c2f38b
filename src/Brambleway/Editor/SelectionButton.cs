using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>Makes its object's button act on the selection.</summary>
public abstract class SelectionButton : Component
{
    [Inject] private readonly SelectSubject selectSubject = null!;

    protected Editable[] Selected => selectSubject.Editables();

    /// <summary>The selected thing, if it is the only one.</summary>
    protected Editable? Only => Selected is [var only] ? only : null;

    protected abstract void Click();

    protected override void Created() => ((Touchable)Object).Clicked = Click;
}
