using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>Lets the button beside it do something with what is selected.</summary>
public abstract class SelectionButton : Component
{
    [Inject] private readonly SelectSubject selectSubject = null!;

    /// <summary>In the order in which they were selected.</summary>
    protected IEnumerable<Editable> Selected => selectSubject.Selected.Select(thing => thing.TryGet<Editable>()).OfType<Editable>();

    /// <summary>The selected thing, if it is the only one.</summary>
    protected Editable? Only => selectSubject.Selected is [var only] ? only.TryGet<Editable>() : null;

    protected abstract void Click();

    protected override void Created() => ((Touchable)Object).Clicked = Click;
}
