using Art;
using Engine;

namespace Brambleway;

/// <summary>Lets the player's cat behind the counter wave now and then. It takes no clicks.</summary>
public sealed class StandKeeper(Actor actor) : Component
{
    private const float SecondsBetweenWaves = 14;
    private const float WaveSeconds = 2.1f;

    private float time;

    protected override void Updated(float seconds)
    {
        time = (time + seconds) % SecondsBetweenWaves;
        actor.Pose = time > SecondsBetweenWaves - WaveSeconds ? Pose.Wave : Pose.Model;
    }
}
