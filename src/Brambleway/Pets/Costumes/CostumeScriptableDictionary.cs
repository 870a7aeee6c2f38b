using Vesk.Localize;
using Vesk.Serializable;
using Vesk.Util;

namespace Brambleway;

/// <summary>The table of costumes, and the lists that the costume shop and its boxes draw from.</summary>
public sealed class CostumeScriptableDictionary()
    : ScriptableDictionary<Costume.Id, CostumeScriptableDictionary.Value>(CostumeCatalog.Rows, row => row.Id)
{
    public List<KeyProbValue> GetCostumeShopKeyProbList(Grade grade, int userLevel) =>
        [.. GetShopList(userLevel).Select(Get).Where(row => row.Grade == grade).Select(row => new KeyProbValue(row.Id, row.Probability))];

    public List<Costume.Id> GetShopList(int userLevel) =>
        KeysToList(row => row.Source == Source.CostumeShop && row.UnlockLevel <= userLevel);

    public List<Costume.Id> GetCostumeBoxList(int userLevel) => GetShopList(userLevel).FindAll(id => Get(id).Grade != Grade.Normal);

    public readonly record struct Value
    {
        internal Value(Costume.Id id, BreedScriptableDictionary.Key breed, Grade grade, Costume.Category category, int level)
        {
            Id = id;
            Breed = breed;
            Grade = grade;
            Category = category;
            UnlockLevel = level;
            Name = Language.IdOf($"{id}");
            Source = Source.CostumeShop;
            Probability = 10;
            RequiredPetLevel = 1;
            Price = grade == Grade.Rare ? 4 : 3;
        }

        public Costume.Id Id { get; }

        public Language.Id Name { get; }

        /// <summary>The breed that it is made for.</summary>
        public BreedScriptableDictionary.Key Breed { get; }

        public Grade Grade { get; }

        public Costume.Category Category { get; }

        public Source Source { get; }

        /// <summary>Its weight in the draws of the costume shop.</summary>
        public int Probability { get; }

        public int RequiredPetLevel { get; }

        /// <summary>The player level from which the costume shop offers it.</summary>
        public int UnlockLevel { get; init; }

        /// <summary>In the yarn of its grade.</summary>
        public int Price { get; }

        /// <summary>The shelf of the closet (x) and the place on it (y).</summary>
        public Vector2Int ShelfIndex => new(0, Math.Max(0, Array.IndexOf(CostumeCatalog.IdsOf(Breed), Id)));
    }

    public readonly record struct KeyProbValue(Costume.Id Id, int Prob) : IRandomable
    {
        public int GetProbability() => Prob;
    }
}
