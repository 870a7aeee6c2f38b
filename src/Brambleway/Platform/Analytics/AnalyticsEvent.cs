namespace Brambleway;

/// <summary>An event with its parameters in order; each value is a string, a long or a double.</summary>
public sealed record AnalyticsEvent(string Name, IReadOnlyList<(string Name, object Value)> Parameters)
{
    /// <summary>Null if there is no such parameter.</summary>
    public object? this[string parameter] => Parameters.FirstOrDefault(entry => entry.Name == parameter).Value;
}
