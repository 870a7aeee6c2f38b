using Art;

namespace Brambleway;

/// <summary>Puts an actor into a pose. The pose stays until another player plays.</summary>
public sealed class PosePlayer : Playable
{
    private readonly Actor actor;
    private readonly Pose pose;

    public PosePlayer(Actor actor, Pose pose) => (this.actor, this.pose, AutoPlay) = (actor, pose, false);

    public override void Play() => actor.Pose = pose;

    public override void Pause() { }

    public override void Stop() { }
}
