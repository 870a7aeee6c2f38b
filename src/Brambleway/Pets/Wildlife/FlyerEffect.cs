/*
 * Keeps one inactive particle object and reuses it for each burst. Build hands that object to the
 * component and also makes it a child; Play moves and restarts it. The callbacks set in Created
 * switch it off when the particles stop and play a sound at each birth.
 */
using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Flyers flutter down on an animal.</summary>
public sealed class FlyerEffect(SceneObject flyer) : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var flyer = new SceneObject("Flyer")
        {
            Active = false,
            Components =
            [
                new Particles(SignSprites.InPark(spriteCache, Currency.Flyer, cells: 1.2f))
                {
                    Order = BalloonLook.Order + 1,
                    Rate = 11,
                    Duration = .6f,
                    Lifetime = 1.15f,
                    Radius = 1.2f,
                    Speed = (1, 2),
                    Direction = (200, 340),
                    Pull = new(0, -3.6f),
                    Size = (.75f, 1.1f),
                    Spin = 160,
                },
                new ParticleSystemExposer(),
            ],
        };
        return new(nameof(FlyerEffect)) { Components = [new FlyerEffect(flyer)], Children = [flyer] };
    }

    public void Play(Vector2 to)
    {
        flyer.WorldPosition = to;
        // Off and on again restarts a burst that is still running; setting Active to true alone
        // would leave an active object as it is.
        flyer.Active = false;
        flyer.Active = true;
    }

    protected override void Created()
    {
        var particles = flyer.Get<ParticleSystemExposer>();
        particles.OnParticleSystemStopped = () => flyer.Active = false;
        particles.OnParticleBirth = () => soundPlayer.PlayOneShotEffect(SoundId.HeartArrive);
    }
}
