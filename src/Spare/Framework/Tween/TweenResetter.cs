using Engine;

namespace Vesk.Tween;

/// <summary>
/// Restarts the <see cref="Tweener"/>s added to its object before it, with their delays, whenever the object is activated. They
/// pause by themselves while it is inactive.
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
