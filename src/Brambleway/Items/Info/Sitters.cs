/*
 * Works out which breeds sit on a pictured piece and in which pose, from its seats, its owners and
 * its id, without any random choice.
 */
using Art;
using static Brambleway.BreedScriptableDictionary;

namespace Brambleway;

/// <summary>The animals that a picture shows on a piece of furniture: its owners, or else one that may sit there.</summary>
public static class Sitters
{
    private static readonly Key[] Anybody =
    [
        Key.Goldie, Key.Cheese, Key.Milo, Key.Tabby, Key.Corgi, Key.Nugget, Key.Brandy, Key.Tom, Key.Marshmallow, Key.Toffee,
    ];

    public static Animal[] On(FurnitureScriptableDictionary.Value piece)
    {
        var seats = piece.Drawing.Seats;
        if (seats.Count == 0)
            return [];
        // Owner i takes seat i, so a piece must have at least as many seats as owners.
        if (piece.OwnerPet is { } owners)
            return [.. owners.Select((owner, i) => Owner(owner, seats[i]))];
        // Only the first seat is filled here. For other species the id picks the breed: 23 % 10 is
        // 3, which is Tabby.
        var breed = piece.SeatAt(0).OwnerSpecies switch
        {
            Species.Cat => Key.Tabby,
            Species.Dog => Key.Brandy,
            _ => Anybody[(int)piece.Id % Anybody.Length],
        };
        return [new(Breeds.Get($"{breed}"), seats[0].Pose) { IsCloseUp = true }];
    }

    private static Animal Owner(Key breed, Seat seat)
    {
        // A special pose brings its own prop and replaces the pose of the seat.
        var (pose, prop) = Poses.Special(breed) ?? (seat.Pose, Prop.Usual);
        return new(Breeds.Get($"{breed}"), pose) { Prop = prop, IsCloseUp = true };
    }
}
