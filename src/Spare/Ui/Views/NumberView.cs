using Engine;

namespace Vesk.UI;

/// <summary>Shows a number between two fixed texts in its label.</summary>
public sealed class NumberView(string prefix = "", string postfix = "") : Component
{
    public void UpdateView(int number) => ((Label)Object).Text = $"{prefix}{number}{postfix}";
}
