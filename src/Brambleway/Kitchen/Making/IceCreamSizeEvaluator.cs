/*
 * Holds a three-step size verdict that starts at NotEnough, the enum's zero value.
 */
using Engine;

namespace Brambleway;

/// <summary>The two measuring lines.</summary>
public sealed class IceCreamSizeEvaluator : Component
{
    public enum Result
    {
        NotEnough = 0,
        Pass,
        TooMuch,
    }

    public Result LastResult { get; private set; }
}
