using Engine;

namespace Vesk.UI;

/// <summary>The digit view for the world, on a canvas of its own. A hidden digit keeps its place.</summary>
public sealed class PositiveIntTextAggregator : PositiveIntUITextAggregator
{
    public PositiveIntTextAggregator(string name, int digits, Func<Label> digit)
        : base(name, digits, digit)
    {
        Wide = Tall = false;
        Add(new Canvas());
    }

    protected override void Show(Label digit, bool isShown) => digit.Opacity = isShown ? 1 : 0;
}
