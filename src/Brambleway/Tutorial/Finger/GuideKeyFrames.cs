namespace Vesk.Tutorial;

/// <summary>The timelines of the four gestures, in seconds from the start of the gesture.</summary>
public sealed record GuideKeyFrames
{
    public Gesture Touch { get; init; } = new(Touch: new(.1f, .25f), Middle: default, Release: new(.6f, .25f));

    public Gesture Drag { get; init; } = new(new(.1f, .25f), new(.6f, .5f), new(1.35f, .25f));

    public Gesture TouchAndHold { get; init; } = new(new(.1f, .25f), new(.6f, .5f), new(2.85f, .25f));

    public float TouchAndHoldHoldFadeDuration { get; init; } = .5f;

    /// <summary>The first of the touches in a row.</summary>
    public Part InARowTouch { get; init; } = new(.1f, .25f);

    public float InARowTouchInterval { get; init; }

    public readonly record struct Part(float SeqPos, float Duration)
    {
        public float End => SeqPos + Duration;
    }

    /// <summary>The middle is the move of a drag, or the still time before a hold begins to pulse.</summary>
    public readonly record struct Gesture(Part Touch, Part Middle, Part Release);
}
