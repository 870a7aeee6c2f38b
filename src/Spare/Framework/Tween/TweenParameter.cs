using System.Numerics;
using Engine;

namespace Vesk.Tween;

/// <summary>A tween as data, for tables of effects. Without a start value it starts from the current one.</summary>
public record TweenParameter<T>(float Duration, T To)
    where T : struct
{
    public T? From { get; init; }

    public float Delay { get; init; }

    public Ease? Ease { get; init; }

    /// <summary>Keeps running while game time is paused.</summary>
    public bool IsInRealTime { get; init; }
}

public sealed record TweenFloatParameter(float Duration, float To) : TweenParameter<float>(Duration, To);

public sealed record TweenVectorParameter(float Duration, Vector2 To) : TweenParameter<Vector2>(Duration, To);
