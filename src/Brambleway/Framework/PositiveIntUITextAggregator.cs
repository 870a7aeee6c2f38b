using Engine;

namespace Vesk.UI;

/// <summary>A whole number with a label for each digit, so that nothing moves when it changes.</summary>
public class PositiveIntUITextAggregator : Row
{
    private readonly Label[] aggregation;

    public PositiveIntUITextAggregator(string name, int digits, Func<Label> digit)
        : base(name)
    {
        aggregation = [.. Enumerable.Range(0, digits).Select(_ => digit())];
        foreach (var label in aggregation)
            Add(label);
    }

    /// <summary>Shows leading zeros.</summary>
    public bool ShowZero { get; init; }

    /// <summary>From 0 to as many nines as there are digits.</summary>
    public int Text
    {
        set
        {
            var rest = value;
            for (var i = aggregation.Length - 1; i >= 0; i--)
            {
                Show(aggregation[i], rest > 0 || ShowZero || i == aggregation.Length - 1);
                aggregation[i].Text = $"{rest % 10}";
                rest /= 10;
            }
        }
    }

    protected virtual void Show(Label digit, bool isShown) => digit.Active = isShown;
}
