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
    /// <summary>All pieces of a grade are drawn alike.</summary>
    private const int Weight = 10;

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
        [.. KeysToList(isDrawn).Select(id => new KeyProbValue(id, Weight))];

    public readonly record struct Value : IItemValue
    {
        internal Value(
            Id id,
            Grade grade,
            Source source,
            double minutes,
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
            DeliverySeconds = minutes * 60;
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

        public int UnlockLevel { get; }

        /// <summary>From the first time that the piece is taken out of the inventory.</summary>
        public double DeliverySeconds { get; }

        /// <summary>False where both sides look the same.</summary>
        public bool IsFlippable { get; }

        public Vector2Int Size => Drawing == null ? default : new(Drawing.Depth, Drawing.Width);

        /// <summary>How many animals find a seat.</summary>
        public int SlotNumber => Drawing?.Seats.Count ?? 0;

        public SlotType SlotType =>
            OwnerPet != null ? SlotType.Private : OwnerSpecies != null ? SlotType.Species : SlotType.AllPet;

        /// <summary>Whose seats these are; null where they are not kept for a species.</summary>
        public BreedScriptableDictionary.Species? OwnerSpecies { get; }

        /// <summary>Whose seats these are, one breed a seat; null where they are not kept for friends.</summary>
        public IReadOnlyList<BreedScriptableDictionary.Key>? OwnerPet { get; }

        /// <summary>Animals of a lower level may not sit down.</summary>
        public int RequiredPetLevel { get; }
    }

    public readonly record struct KeyProbValue(Id Id, int Prob) : IRandomable
    {
        public int GetProbability() => Prob;
    }
}
