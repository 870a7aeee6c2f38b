/*
 * Checks where seated park guests look, both when left alone and after a tap. Each test first
 * seats the same four breeds through OpenWithGuests, then samples the LookAt of their actors as
 * time is stepped; a null LookAt counts as looking at nothing.
 */
using System.Numerics;
using Art;
using Player;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Brambleway.Furniture.Id;

namespace Brambleway.Tests;

/// <summary>What the animals of the park look at.</summary>
public sealed class AttentionTests : PetParkTest
{
    private static readonly Breed[] Guests = [Breed.Tom, Breed.Milo, Breed.Cheese, Breed.Corgi];

    [Fact]
    public void Guests_look_at_each_other_now_and_then()
    {
        OpenWithGuests();
        var looking = new List<int>();
        var lookedAround = new HashSet<Actor>();
        // Sixty samples half a second apart cover 30 seconds. The set proves that each guest
        // looked at something at least once, while the average limits how many do so at a time.
        for (var i = 0; i < 60; i++)
        {
            Play.Wait(seconds: .5);
            var now = Guests.Select(ActorOf).Where(actor => actor.LookAt != null).ToArray();
            looking.Add(now.Length);
            lookedAround.UnionWith(now);
        }
        Assert.Equal(Guests.Length, lookedAround.Count);
        Assert.InRange(looking.Average(), .5, 2.5);
    }

    [Fact]
    public void Guests_turn_to_the_finger_and_back()
    {
        OpenWithGuests();
        var camera = Play.Get<MainCamera>().Camera;
        // The mean of the four positions puts the tap in the midst of the guests.
        var place = Guests.Select(breed => ActorOf(breed).Object.WorldPosition).Aggregate(Vector2.Add) / Guests.Length;
        Play.TapAt(camera.WorldToWindow(place));
        Play.Wait(seconds: 1);
        Assert.InRange(CountWitnesses(), 1, 3);
        Play.Wait(seconds: 4);
        Assert.Equal(0, CountWitnesses());

        // The distance check leaves out guests who are looking at something else, such as each
        // other.
        int CountWitnesses() => Guests.Count(breed => ActorOf(breed).LookAt is { } at && Vector2.Distance(at, place) < .1f);
    }

    private void OpenWithGuests()
    {
        Open([Id.GreenMat, Id.GreenMat], Guests);
        // Stopping moves and fixing the pose keeps the guests in place, so positions read before a
        // tap still hold afterwards.
        Attacher.StopMoveToOtherAttachable();
        foreach (var breed in Guests)
            ActorOf(breed).Pose = Pose.Sit;
        Play.Wait(seconds: 3);
    }

    private Actor ActorOf(Breed breed) => Play.Seated(breed).CurrentPetAnimation.View.Actor;
}
