using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>Rechecks the placement of all selected items when one moves: the move may have freed or blocked cells.</summary>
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
