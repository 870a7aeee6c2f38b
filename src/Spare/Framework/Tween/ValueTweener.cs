namespace Vesk.Tween;

/// <summary>A tweener whose end value can change from play to play, such as <c>new(Tweened.Scale, 1, 2)</c>.</summary>
public class ValueTweener<T>(Func<T, T, Tweener.Setup> setup, T from, T to)
    : Tweener(static tweener => ((ValueTweener<T>)tweener).CurrentSetup(tweener))
{
    public T From { get; set; } = from;

    public T To { get; set; } = to;

    private Setup CurrentSetup => setup(From, To);

    public void Play(T to)
    {
        To = to;
        Play();
    }
}
