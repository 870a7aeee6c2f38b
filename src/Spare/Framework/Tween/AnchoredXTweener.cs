using Engine;

namespace Vesk.Tween;

/// <summary>Tweens its element's anchored x from the current position, forwards or in reverse.</summary>
public sealed class AnchoredXTweener(float fromLocalX, float toLocalX)
    : Tweener(static tweener => ((AnchoredXTweener)tweener).Begin())
{
    private (float From, float To) way = (fromLocalX, toLocalX);
    private (float From, float To) originWay = (fromLocalX, toLocalX);

    public void Play(float to)
    {
        way.To = to;
        Play();
    }

    /// <summary>Moves back to where the last play began. Later plays keep this direction until <see cref="ResetToOrigin"/>.</summary>
    public override void PlayReverse()
    {
        Stop();
        originWay = way;
        way = (((Element)Object).AnchoredPosition.X, way.From);
        Play();
    }

    public void ResetToOrigin() => way = originWay;

    private Action<SceneObject, float> Begin()
    {
        Traits = TweenTraits.ExactEnds;
        var from = way.From;
        var delta = way.To - from;
        return (target, share) => ((Element)target).AnchoredPosition = new(from + delta * share, 0);
    }
}
