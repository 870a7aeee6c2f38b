using System.Numerics;
using Engine;

namespace Vesk.Animation;

/// <summary>Clouds that cover the screen when play opens, and then move aside.</summary>
public sealed class CloudTransition(IReadOnlyList<CloudTransition.CloudGroup> cloudGroups) : Component
{
    public void FadeIn(float duration)
    {
        foreach (var group in cloudGroups)
            group.MoveTo(group.From, duration);
    }

    public void FadeOut(float duration)
    {
        foreach (var group in cloudGroups)
            group.MoveTo(group.To, duration);
    }

    protected override void Created()
    {
        foreach (var group in cloudGroups)
            group.TargetGroup.Active = true;
    }

    /// <summary>Clouds that move as one; the speed divides the duration.</summary>
    public readonly record struct CloudGroup(float Speed, Element TargetGroup, Vector2 From, Vector2 To)
    {
        /// <summary>The group ends off screen. It keeps moving while a dialog pauses game time.</summary>
        internal void MoveTo(Vector2 to, float duration)
        {
            var moved = TargetGroup;
            moved.StopTweens();
            moved.AnchoredTo(to, duration / Speed).InRealTime().OnEnd(() => moved.Active = false);
        }
    }
}
