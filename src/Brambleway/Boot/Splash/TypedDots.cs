using Engine;

namespace Brambleway;

public static class TypedDots
{
    /// <summary>
    /// Shows a text from its shorter form to the longer one and back, for ever. The longer one is laid out from the start, so
    /// that nothing trembles.
    /// </summary>
    public static Tween TypeDots(this Label label, string from, string to, float seconds)
    {
        (label.Text, label.Shown) = (to, from.Length);
        return label
            .Way("Shown", seconds, () => from.Length, to.Length, shown => label.Shown = (int)MathF.Round(shown))
            .By(Easing.Linear)
            .Loop(swings: true)
            .InRealTime();
    }
}
