using System.Numerics;
using Vesk.Effect;
using Vesk.Util;

namespace Brambleway;

/// <summary>Random draws that several stations share.</summary>
public static class KitchenDraws
{
    /// <summary>A uniform value from x to y.</summary>
    public static float Within(this Random random, Vector2 bounds) => float.Lerp(bounds.X, bounds.Y, random.NextSingle());

    public static FeedbackEffect.FeedbackType GreatOrGood(this Random random) =>
        random.PercentTrue(50) ? FeedbackEffect.FeedbackType.Great : FeedbackEffect.FeedbackType.Good;
}
