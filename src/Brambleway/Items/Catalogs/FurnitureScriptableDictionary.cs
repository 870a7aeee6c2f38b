using Art;
using Vesk.Localize;
using Vesk.Serializable;
using Vesk.Util;
using static Brambleway.AttachableFurnitureGameObject;
using static Brambleway.Furniture;

namespace Brambleway;

public sealed class FurnitureScriptableDictionary()
    : ScriptableDictionary<Id, FurnitureScriptableDictionary.Value>(FurnitureCatalog.Rows, row => row.Id)
{
    public const int DefaultProbability = 10;

    public List<KeyProbValue> GetFurnitureBoxKeyProbList(Grade grade, int level) => Draw(value =>
        value.Grade == grade
        && value.UnlockLevel <= level
        && value.Source is Source.FurnitureBox or Source.FurnitureBoxAndPicnicBox);

    public List<KeyProbValue> GetChristmasBoxKeyProbList(Grade grade) =>
        Draw(value => value.Grade == grade && value.Source == Source.ChristmasBox);

    public List<KeyProbValue> GetSpecialBoxKeyProbList(Grade grade) =>
        Draw(value => value.Grade == grade && value.Source == Source.SpecialBox);

    public List<Id> GetPicnicBoxList(int level) => KeysToList(value =>
        value.UnlockLevel <= level && value.Source is Source.PicnicBox or Source.FurnitureBoxAndPicnicBox);

    private List<KeyProbValue> Draw(Func<Value, bool> isDrawn) =>
        [.. KeysToList(isDrawn).Select(id => new KeyProbValue(id, Get(id).Probability))];

    public readonly record struct Value : IItemValue
    {
        internal Value(
            Id id,
            Grade grade,
            Source source,
            int level = 1,
            int petLevel = 1,
            BreedScriptableDictionary.Species? species = null,
            BreedScriptableDictionary.Key[]? pets = null,
            bool flips = true)
        {
            Id = id;
            Name = Language.IdOf($"{id}");
            Drawing = Furnishings.All.Of(id);
            Grade = grade;
            Source = source;
            DeliverySeconds = DeliveryTime.SecondsOf(level);
            UnlockLevel = level;
            RequiredPetLevel = petLevel;
            OwnerSpecies = species;
            OwnerPet = pets;
            IsFlippable = flips;
        }

        public Id Id { get; }

        public Language.Id Name { get; }

        public string Key => $"Furniture/{Id}";

        public Item Drawing { get; }

        public Grade Grade { get; }

        public Source Source { get; }

        public int UnlockLevel { get; init; }

        /// <summary>Its weight among the pieces of its box and grade.</summary>
        public int Probability { get; init; } = DefaultProbability;

        /// <summary>Counted from the first time that the piece is taken out of the inventory.</summary>
        public double DeliverySeconds { get; }

        /// <summary>False where both sides look the same.</summary>
        public bool IsFlippable { get; }

        public Vector2Int Size => Drawing == null ? default : new(Drawing.Depth, Drawing.Width);

        /// <summary>How many animals find a seat.</summary>
        public int SlotNumber => Drawing?.Seats.Count ?? 0;

        public SlotType SlotType => (OwnerPet, OwnerSpecies) switch
        {
            (not null, _) => SlotType.Private,
            (_, not null) => SlotType.Species,
            _ => SlotType.AllPet,
        };

        /// <summary>The species that the seats are reserved for; null if any may sit.</summary>
        public BreedScriptableDictionary.Species? OwnerSpecies { get; }

        /// <summary>The breeds that the seats are reserved for, one for each seat; null if they are not reserved.</summary>
        public IReadOnlyList<BreedScriptableDictionary.Key>? OwnerPet { get; }

        /// <summary>Animals of a lower level may not sit down.</summary>
        public int RequiredPetLevel { get; }

        /// <summary>For a piece whose seats are of different kinds: the rule of each. Null where all follow the piece.</summary>
        public IReadOnlyList<SeatRule>? Seats { get; init; }

        public SeatRule SeatAt(int index) => Seats?[index] ?? new(OwnerSpecies, OwnerPet?[index]);
    }

    public readonly record struct KeyProbValue(Id Id, int Prob) : IRandomable
    {
        public int GetProbability() => Prob;
    }
}
