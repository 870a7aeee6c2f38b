using Engine;

namespace Brambleway;

public static class TypedDots
{
    /// <summary>
    /// Loops a text between its shorter and longer form. The longer one is laid out from the start, so that the text does not
    /// shift.
    /// </summary>
    public static Tween TypeDots(this Label label, string from, string to, float seconds)
    {
        label.Text = to;
        label.Shown = from.Length;
        return label
            .Animate("Shown", seconds, () => from.Length, to.Length, shown => label.Shown = (int)MathF.Round(shown))
            .By(Easing.Linear)
            .Loop(swings: true)
            .InRealTime();
    }
}
