using R3;
using Vesk.Event;

namespace Brambleway;

/// <summary>Tells what depends on the things in the hand that one was selected, deselected or moved.</summary>
public sealed class SelectionChanges(SelectSubject selected, DeselectSubject deselected, EditableTranslator.TranslateSubject moved)
{
    public Observable<Unit> Stream { get; } = Observable.Merge(
        selected.Stream.AsUnitObservable(), deselected.Stream.AsUnitObservable(), moved.Stream.AsUnitObservable());
}
