namespace Vesk.Event;

/// <summary>Published when the last selected object is deselected.</summary>
public sealed class DeselectAllSubject : Subject<DeselectAllSubject.Event>
{
    public readonly record struct Event;
}
