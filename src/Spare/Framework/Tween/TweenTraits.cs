namespace Vesk.Tween;

/// <summary>How a row of <see cref="Tweened"/> changes the behaviour of its <see cref="Tweener"/>.</summary>
[Flags]
public enum TweenTraits
{
    None = 0,

    /// <summary>Resets to exactly its start value and ends at exactly its target, wherever the curve begins and ends.</summary>
    ExactEnds = 1,

    /// <summary><see cref="Tweener.ToEndFrame"/> goes to the end of the curve, not to the target.</summary>
    JumpsToCurveEnd = 2,

    IgnoresReverse = 4,
    IgnoresCurve = 8,

    /// <summary>Each pass of a loop starts where the last one ended.</summary>
    Accumulates = 16,
}
