using Vesk.Tween;

namespace Brambleway;

/// <summary>Sways a tail that is an object of its own between random angles.</summary>
public sealed class ShakeTailPlayer(Random random, (float Min, float Max) from, (float Min, float Max) to, (float Min, float Max) duration)
    : Tweener(Tweened.RandomRotation(random, from, to, duration));
