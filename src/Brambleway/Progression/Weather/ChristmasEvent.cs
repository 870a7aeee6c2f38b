using Engine;

namespace Brambleway;

/// <summary>The winter event, with its snow, its calendar and its box.</summary>
public sealed class ChristmasEvent : Component
{
    public enum EventStatus
    {
        Live,
        End,
    }

    public EventStatus Status { get; init; } = EventStatus.Live;

    /// <summary>Part of the calendar's stored keys. Only this year's calendar travels in the cloud record.</summary>
    public int Year { get; init; } = 2023;

    /// <summary>In candies, before a membership's discount.</summary>
    public int SpecialBoxPrice { get; init; } = 25;

    public bool IsLive() => Status == EventStatus.Live;
}
