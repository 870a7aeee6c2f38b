using Vesk.UI;

namespace Vesk.Tween;

/// <summary>Counts the digit view of its object up or down.</summary>
public sealed class TextCounter(int from = 0, int to = 0) : ValueTweener<int>(Tweened.Count, from, to)
{
    public void Play(int from, int to, float duration)
    {
        From = from;
        Duration = duration;
        Play(to);
    }

    /// <summary>Shows a number at once.</summary>
    public void Set(int value) => ((PositiveIntUITextAggregator)Object).Text = value;
}
