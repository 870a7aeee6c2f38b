using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>When one thing moves, all selected ones are looked at again: the move may have made room, or taken it.</summary>
public sealed class PlacableCheckEventDispatcher : Component
{
    [Inject] private readonly EditableTranslator.TranslateSubject editableTranslateSubject = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;

    protected override void Created() => Own(editableTranslateSubject.Stream.Subscribe(_ => Check()));

    private void Check()
    {
        for (var i = 0; i < selectSubject.Selected.Count; i++)
            selectSubject.Selected[i].TryGet<Editable>()?.CheckPlacable();
    }
}
