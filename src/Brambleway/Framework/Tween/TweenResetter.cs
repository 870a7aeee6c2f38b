using Engine;

namespace Vesk.Tween;

/// <summary>
/// Lets the <see cref="Tweener"/>s that stand before it on its object begin anew, with their delays, each time that the
/// object appears. They rest with the object by themselves.
/// </summary>
public sealed class TweenResetter : Component
{
    protected override void Enabled()
    {
        foreach (var tween in Object.Components.OfType<Tweener>())
        {
            tween.ResetToBegining();
            tween.Play();
        }
    }
}
