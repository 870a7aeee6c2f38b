using Art;
using static Brambleway.BreedScriptableDictionary;

namespace Brambleway;

/// <summary>The animals that a picture shows on a piece of furniture: its owners, or else one that may sit there.</summary>
public static class Sitters
{
    private static readonly Key[] Dogs = [Key.Goldie, Key.Milo, Key.Corgi, Key.Brandy, Key.Marshmallow];
    private static readonly Key[] Cats = [Key.Cheese, Key.Tabby, Key.Nugget, Key.Tom, Key.Toffee];

    public static Animal[] On(FurnitureScriptableDictionary.Value piece)
    {
        var seats = piece.Drawing.Seats;
        if (seats.Count == 0)
            return [];
        if (piece.OwnerPet is { } owners)
            return [.. owners.Select((owner, i) => Owner(owner, seats[i]))];
        var number = (int)piece.Id;
        var isDog = piece.SeatAt(0).OwnerSpecies is { } species ? species == Species.Dog : number % 2 == 0;
        return [new(Breeds.Get($"{(isDog ? Dogs : Cats)[number / 2 % Dogs.Length]}"), seats[0].Pose) { IsCloseUp = true }];
    }

    private static Animal Owner(Key breed, Seat seat)
    {
        var (pose, prop) = Poses.Special(breed) ?? (seat.Pose, Prop.Usual);
        return new(Breeds.Get($"{breed}"), pose) { Prop = prop, IsCloseUp = true };
    }
}
