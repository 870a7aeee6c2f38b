using System.Numerics;
using Engine;
using Vesk.Util;

namespace Vesk.Effect;

/// <summary>Says how well something was done.</summary>
public sealed class FeedbackEffect(Label fault, params FeedbackEffect.Feedback[] feedbacks) : Component
{
    public enum FeedbackType
    {
        Great = 1,
        Good,
        Oops,
    }

    /// <param name="carrier">The words move with it, if there is one.</param>
    /// <param name="whatIsWrong">Stands below "Oops!".</param>
    public void Play(FeedbackType type, Vector2 to, float size = 1, SceneObject? carrier = null, string whatIsWrong = "")
    {
        fault.Text = whatIsWrong;
        Object.WorldPosition = to;
        Object.Get<Follower>().Join(carrier);

        // Over the order's stickers and the arrows to the other stations.
        Object.SiblingIndex = int.MaxValue;
        Object.Scale = new(size);
        GetFeedback(type)?.Play(to);
    }

    public void Stop()
    {
        foreach (var feedback in feedbacks)
            feedback.Playable.Stop();
    }

    public IPlayable? GetFeedback(FeedbackType type) => Array.Find(feedbacks, feedback => feedback.Type == type).Playable;

    public readonly record struct Feedback(FeedbackType Type, IPlayable Playable);
}
