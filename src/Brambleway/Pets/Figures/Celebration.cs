using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>What a wide window shows around a celebration: a lawn with bunting above it, and animals on both sides.</summary>
public sealed class Celebration(SKColor light, params AnimalImage[] guests) : WideWindowOnly(
[
    new Drawing("Bunting", AwardLawn.Bunting) { Pin = new(.5f, 1), Wide = true, Height = 330 },
    new OutdoorDrawing($"Lawn {light}", (pen, box, snow) => AwardLawn.Lawn(pen, box, light, snow)) { Pin = new(.5f, 0), Wide = true, Height = 1260 },
    .. guests,
])
{
    /// <summary>They come if the player has too few friends.</summary>
    private static readonly BreedScriptableDictionary.Key[] Neighbours =
    [
        BreedScriptableDictionary.Key.Cheese, BreedScriptableDictionary.Key.Corgi, BreedScriptableDictionary.Key.Marshmallow,
        BreedScriptableDictionary.Key.Tom, BreedScriptableDictionary.Key.Coonie, BreedScriptableDictionary.Key.Milo,
        BreedScriptableDictionary.Key.Goldie, BreedScriptableDictionary.Key.Hamsta, BreedScriptableDictionary.Key.Quokky,
    ];

    /// <summary>Gives the places to the player's friends in the clothes that they wear, beginning with the one of that number.</summary>
    public static void Invite(IReadOnlyList<AnimalImage> places, Pet pet, int first = 0, params BreedScriptableDictionary.Key[] busy)
    {
        var friends = From(pet.Invited.Select(record => record.Breed)).Concat(From(Neighbours)).Except(busy);
        foreach (var (place, friend) in places.Zip(friends))
        {
            place.Actor.Breed = friend;
            place.Actor.Wear(pet.GetCostume(friend) ?? []);
        }

        IEnumerable<BreedScriptableDictionary.Key> From(IEnumerable<BreedScriptableDictionary.Key> all)
        {
            var breeds = all.ToArray();
            var start = first % Math.Max(breeds.Length, 1);
            return [.. breeds[start..], .. breeds[..start]];
        }
    }

    /// <param name="side">At the left (-1) or right (1) edge of the window.</param>
    public static AnimalImage Guest(Actor actor, int side, float fromEdge, float up, float height = 400)
    {
        actor.Facing = side < 0 ? Facing.Right : Facing.Left;
        actor.Mood = Mood.Happy;
        return new(actor, height) { Pin = new(side < 0 ? 0 : 1, 0), Pivot = new(.5f, 0), AnchoredPosition = new(-side * fromEdge, up) };
    }
}
