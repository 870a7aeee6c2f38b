using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// Confetti behind a celebration. A wide window also shows a lawn with bunting above it, and as many animals as have room beside the card
/// in the middle. The confetti falls behind these, so that it covers no face.
/// </summary>
public sealed class Celebration : Layers
{
    private const float CardWidth = 1020;

    /// <summary>From the middle of an animal to its paws, in proportion to its height.</summary>
    private const float Reach = .3f;

    /// <summary>They come if the player has too few friends.</summary>
    private static readonly BreedScriptableDictionary.Key[] Neighbours =
    [
        BreedScriptableDictionary.Key.Cheese, BreedScriptableDictionary.Key.Corgi, BreedScriptableDictionary.Key.Marshmallow,
        BreedScriptableDictionary.Key.Tom, BreedScriptableDictionary.Key.Coonie, BreedScriptableDictionary.Key.Milo,
        BreedScriptableDictionary.Key.Goldie, BreedScriptableDictionary.Key.Hamsta, BreedScriptableDictionary.Key.Quokky,
    ];

    private readonly AnimalImage[] guests;

    public Celebration(SKColor light, params AnimalImage[] guests)
        : base(nameof(Celebration))
    {
        this.guests = guests;
        Children =
        [
            new WideWindowOnly(
                new Drawing("Bunting", AwardLawn.Bunting) { Pin = new(.5f, 1), Wide = true, Height = 330 },
                new OutdoorDrawing($"Lawn {light}", (pen, box, snow) => AwardLawn.Lawn(pen, box, light, snow))
                {
                    Pin = new(.5f, 0),
                    Wide = true,
                    Height = 1260,
                }),
            new Confetti(70, seed: 2),
            new WideWindowOnly([.. guests]),
        ];
    }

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

    protected override void Resized()
    {
        foreach (var guest in guests)
        {
            var fromMiddle = Width / 2 - MathF.Abs(guest.AnchoredPosition.X);
            guest.Opacity = fromMiddle - Reach * guest.Height > CardWidth / 2 ? 1 : 0;
        }
    }
}
