using System.Numerics;
using Art;
using static Brambleway.BreedScriptableDictionary.Key;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Brambleway.WildlifeArea.Id;

namespace Brambleway;

/// <summary>The areas with their zones. Zone names and the order of the slots are part of stored keys.</summary>
public static class WildlifeAreaCatalog
{
    /// <summary>The areas lie in a row, far to the right of the park.</summary>
    private const float FirstX = 300;

    private const float Distance = 60;

    private static readonly Wildlife.RandomHunger[] UsualHunger = [new(1, 45), new(2, 45), new(3, 10)];

    public static IReadOnlyList<Row> Rows { get; } =
    [
        new(Id.WindBlowBench, Places.WindBlowBench, GenInterval: 20, [new(Goldie, 30), new(Cheese, 30) { Hunger = [new(2, 1)] }]),
        new(Id.DogStatue, Places.DogStatue, GenInterval: 45,
            [new(Tabby, 30), new(Milo, 30), new(Tom, 20) { Name = "RussianBlueZone" }, new(Skipy, 30) { Name = "DachshundZone" }]),
        new(Id.Fountain, Places.Fountain, GenInterval: 45, [new(Curry, 12), new(DoDo, 60), new(Buddy, 20), new(Nugget, 60)]),
        new(Id.Gazebo, Places.Gazebo, GenInterval: 90, [new(CoCo, 20), new(PiBi, 30), new(Brandy, 30), new(BonBon, 12)]),
        new(Id.Pond, Places.Pond, GenInterval: 120,
            [new(JinDo, 30), new(Leo, 12), new(Chou, 20), new(Molly, 30) { Name = "CollieZone" }]),
        new(Id.Busking, Places.Busking, GenInterval: 150,
            [new(Dinky, 30), new(Peanut, 30), new(ShaSha, 20), new(Pepper, 12) { Name = "PeperZone" }]),
        new(Id.Lake, Places.Lake, GenInterval: 180,
            [new(Oreo, 20), new(Toffee, 20), new(Corgi, 12), new(Marshmallow, 30), new(Dexter, 30)]),
        new(Id.NomadCatArea1, Places.Meadow, GenInterval: 0, []),
        new(Id.NomadDogArea1, Places.Meadow, GenInterval: 0, []),
    ];

    public static Row Get(Id id) => Rows.First(row => row.Id == id);

    /// <summary>Where a breed is met, or the first place for one that comes from a box.</summary>
    public static Place HomeOf(Breed breed) => (Rows.FirstOrDefault(row => row.Slots.Any(slot => slot.Breed == breed)) ?? Rows[0]).Place;

    /// <summary>The middle of an area in the world.</summary>
    public static Vector2 PositionOf(Id id) => new(FirstX + Distance * (int)id, 0);

    /// <summary>Free ground in the world for the picnic box with this index.</summary>
    public static Vector2 BoxPositionOf(Id id, int index)
    {
        var box = Get(id).Place.Boxes[index];
        return PositionOf(id) + PlaceView.InWorld(box.X, box.Y);
    }

    /// <summary>Whether the picnic box with this index lies in water there.</summary>
    public static bool IsBoxAfloat(int index, Vector2 position) =>
        Rows.Any(row => row.Place.FloatingBox == index && MathF.Abs(position.X - PositionOf(row.Id).X) < Distance / 2);

    /// <summary>The interval is the seconds from the last served animal to the next generation.</summary>
    public sealed record Row(Id Id, Place Place, long GenInterval, IReadOnlyList<Slot> Slots)
    {
        /// <summary>Seconds after a generation from which the next one comes by itself.</summary>
        public int GenRefreshInterval { get; init; } = 600;

        /// <summary>Breeds that always appear together.</summary>
        public IReadOnlyList<Breed> GenTogether { get; init; } = [];

        /// <summary>The chance in percent that a nomad area shows its one animal.</summary>
        public int NomadGenProbability { get; init; } = 50;

        /// <summary>The keys under which its animals are stored, without their endings.</summary>
        public IEnumerable<string> SaveKeys => Slots.Select(slot => Wildlife.KeyOf($"{Id}", slot.Name, slot.Breed));
    }

    public sealed record Slot(Breed Breed, int Probability)
    {
        public string Name { get; init; } = $"{Breed}Zone";

        public IReadOnlyList<Wildlife.RandomHunger> Hunger { get; init; } = UsualHunger;
    }
}
