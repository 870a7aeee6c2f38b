using Art;

namespace Brambleway;

/// <summary>Gives an actor a pose, a mood and a prop together. They stay until another player plays.</summary>
public sealed class ActivityPlayer : Playable
{
    private readonly Actor actor;
    private readonly (Pose, Mood, Prop) activity;

    public ActivityPlayer(Actor actor, Pose pose, Mood mood = Mood.Calm, Prop prop = Prop.Usual)
    {
        this.actor = actor;
        activity = (pose, mood, prop);
        AutoPlay = false;
    }

    public override void Play() => (actor.Pose, actor.Mood, actor.Prop) = activity;

    public override void Pause() { }

    public override void Stop() { }
}
