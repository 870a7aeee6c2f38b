namespace Vesk.Event;

/// <summary>Published when the last selected thing was let go.</summary>
public sealed class DeselectAllSubject : Subject<DeselectAllSubject.Event>
{
    public readonly record struct Event;
}
