/*
 * Runs a short emission twice and counts its births, deaths and stops through a
 * ParticleSystemExposer on the same object.
 */
using Engine;
using Player;
using SkiaSharp;

namespace Brambleway.Tests;

public sealed class ParticlesTests
{
    [Fact]
    public void Emission_and_its_end_are_reported_and_each_activation_restarts_it()
    {
        using var play = new ScenePlayer();
        var flyer = new Particles(Painted.Square(play.Stage.SpriteCache, SKColors.Red, 1))
        {
            Rate = 10,
            Duration = .5f,
            Lifetime = 1,
        };
        var births = 0;
        var deaths = 0;
        var ends = 0;
        var exposer = new ParticleSystemExposer
        {
            OnParticleBirth = () => births++,
            OnParticleDeath = () => deaths++,
            OnParticleSystemStopped = () => ends++,
        };
        var place = new SceneObject("Flyer") { Components = [flyer, exposer] };
        play.Stage.Show(new Container(play.Application), place);

        // Ten a second for half a second makes 5 births; with a lifetime of 1 none has died yet.
        play.Wait(seconds: .55);
        Assert.Equal((5, 5, 0, 0), (flyer.Count, births, deaths, ends));
        // At 1.55 seconds the last particle is gone too, and only then is the stop reported.
        play.Wait(seconds: 1);
        Assert.Equal((0, 5, 5, 1), (flyer.Count, births, deaths, ends));

        // Switching the object off and on starts a second emission, which doubles the running
        // totals.
        place.Active = false;
        place.Active = true;
        play.Wait(seconds: 2);
        Assert.Equal((10, 10, 2), (births, deaths, ends));
    }
}
