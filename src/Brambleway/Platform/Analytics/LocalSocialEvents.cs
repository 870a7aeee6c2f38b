/*
 * Passes social app events on to the events file, as the player's tracking choice allows. Until
 * IsTracking is first set, Send keeps events in undecided; setting it to true writes them in
 * order, setting it to false drops them. After that, Send writes or drops each event by the
 * current value.
 */
using Engine;

namespace Brambleway;

/// <summary>Writes the social app events to the events file.</summary>
public sealed class LocalSocialEvents(Clocks clocks, EventFile file) : StandIn(clocks), ISocialEvents
{
    /// <summary>Sent before the player's consent was known.</summary>
    private readonly List<AnalyticsEvent> undecided = [];
    /// <summary>
    /// Tells "not asked yet" from "refused", as IsTracking is false in both cases.
    /// </summary>
    private bool isDecided;

    /// <summary>Raised for every event, collected or not.</summary>
    public event Action<AnalyticsEvent>? Received;

    public bool IsInitialized { get; private set; }

    public bool IsTracking
    {
        get;
        set
        {
            field = value;
            isDecided = true;
            if (value)
                undecided.ForEach(Write);
            undecided.Clear();
        }
    }

    public bool IsAdvertiserTracking { get; set; }

    public void Initialize(Action completed) => Answer(isSuccess =>
    {
        // The callback runs after a failure too, so callers have to read IsInitialized.
        IsInitialized = isSuccess;
        completed();
    });

    public void ActivateApp() => Send(new("fb_mobile_activate_app", []), valueToSum: 1);

    public void Send(AnalyticsEvent sent, float valueToSum)
    {
        Received?.Invoke(sent);
        // This makes a copy, so listeners to Received see the event without the added value.
        var complete = sent with { Parameters = [.. sent.Parameters, ("value_to_sum", (double)valueToSum)] };
        if (IsTracking)
            Write(complete);
        else if (!isDecided)
            undecided.Add(complete);
    }

    private void Write(AnalyticsEvent sent) => file.Append("social", sent);
}
