using System.Numerics;
using Engine;

namespace Vesk.Tween;

/// <summary>A tween as data, for tables of effects. Without a beginning it starts from where the thing is.</summary>
public record TweenParameter<T>(float Duration, T To)
    where T : struct
{
    public T? From { get; init; }

    public float Delay { get; init; }

    public Ease? Ease { get; init; }

    /// <summary>Goes on while the game stands still.</summary>
    public bool IsInRealTime { get; init; }
}

public sealed record TweenFloatParameter(float Duration, float To) : TweenParameter<float>(Duration, To);

public sealed record TweenVectorParameter(float Duration, Vector2 To) : TweenParameter<Vector2>(Duration, To);
