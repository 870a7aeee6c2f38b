using Sound;
using Vesk.Localize;
using Vesk.Util;

namespace Brambleway;

/// <summary>The table of breeds: where each comes from, what it orders, where it likes to sit and what it can wear.</summary>
public sealed class BreedScriptableDictionary()
    : ScriptableDictionary<BreedScriptableDictionary.Key, BreedScriptableDictionary.Value>(BreedCatalog.Rows, row => row.Key)
{
    /// <summary>The numbers are stored.</summary>
    [Stored("BreedScriptableDictionary+Key")]
    public enum Key
    {
        Corgi = 1, Cheese, Wegie, Milo, Tom, Skipy, Curry, DoDo, Buddy, Nugget, Goldie, Tabby, CoCo, PiBi, Brandy, BonBon,
        Leo, Chou, Molly, JinDo, Dinky, Peanut, ShaSha, Pepper, Oreo, Toffee, Dexter, Marshmallow, MungChi, Loutie,
        TicTacToe, Prince, BeBe, Milky, Puggy, Yogy, ChuChu, Santa, Hush, Snow, Pink, Cream, Oddie, PomPom, Chilla, Babara,
        Sonny, Vanilla, Pokey, Hamsta, Lovey, Quokky, Coonie,
    }

    public enum Species
    {
        Cat = 0,
        Dog = 1,
    }

    /// <summary>The breeds that visit an area, in the order of its slots.</summary>
    public List<Key> GetLiveIn(WildlifeArea.Id areaId) => KeysToList(row => row.WildlifeArea == areaId);

    public List<KeyProbValue> GetSpecialBoxKeyProbList(Grade grade) => Draw(Source.SpecialBox, grade);

    public List<KeyProbValue> GetChristmasBoxKeyProbList(Grade grade) => Draw(Source.ChristmasBox, grade);

    private List<KeyProbValue> Draw(Source source, Grade grade) =>
        [.. KeysToList(row => row.Source == source && row.Grade == grade).Select(key => new KeyProbValue(key, Get(key).Probability))];

    private static WildlifeArea.Id? AreaOf(Source source) => source switch
    {
        Source.WindBlowBench => WildlifeArea.Id.WindBlowBench,
        Source.DogStatue => WildlifeArea.Id.DogStatue,
        Source.Fountain => WildlifeArea.Id.Fountain,
        Source.Gazebo => WildlifeArea.Id.Gazebo,
        Source.Pond => WildlifeArea.Id.Pond,
        Source.Busking => WildlifeArea.Id.Busking,
        Source.Lake => WildlifeArea.Id.Lake,
        _ => null,
    };

    public readonly record struct Value
    {
        internal Value(
            Key key, Species species, Grade grade, Source source, SizeScriptableDictionary.Key size, int patience, int friendship = 1)
        {
            Key = key;
            Species = species;
            Grade = grade;
            Source = source;
            OrderIceCreamSize = size;
            Patience = patience;
            Friendship = friendship;
            Probability = 10;

            // The word "Vanilla" names the flavour.
            var word = key == Key.Vanilla ? "PetVanilla" : $"{key}";
            Name = Language.IdOf(word);
            Mention = Language.IdOf($"{word}Mention");
            SoundId = Voices.IdOf($"{key}");
            WildlifeArea = AreaOf(source);
            CostumeIds = CostumeCatalog.IdsOf(key);
            Furniture.Id[] own = [.. FurnitureCatalog.Rows.Where(row => row.OwnerPet?.Contains(key) == true).Select(row => row.Id)];
            var common = species == Species.Dog ? Furniture.Id.GreenMat : Furniture.Id.BluePillow;
            FavoriteAttachableFurniture = own.Length > 0 ? own : [common];
        }

        public Key Key { get; }

        public Language.Id Name { get; }

        /// <summary>What the animal says about itself.</summary>
        public Language.Id Mention { get; }

        /// <summary>Its voice.</summary>
        public string SoundId { get; }

        public Species Species { get; }

        public Grade Grade { get; }

        public Source Source { get; }

        /// <summary>Null for a breed that never comes as a wild animal.</summary>
        public WildlifeArea.Id? WildlifeArea { get; }

        /// <summary>The friendship at which a wild animal is tamed.</summary>
        public int Friendship { get; }

        public SizeScriptableDictionary.Key OrderIceCreamSize { get; }

        /// <summary>How long it waits, in percent of the time that a recipe takes.</summary>
        public int Patience { get; }

        /// <summary>Its weight in the draws of boxes.</summary>
        public int Probability { get; }

        public IReadOnlyList<Furniture.Id> FavoriteAttachableFurniture { get; }

        public IReadOnlyList<Costume.Id> CostumeIds { get; }

        public IReadOnlyList<OrderIceCream> OrderIceCreams => Recipes.OrdersOf(this);

        public IceCream GetRandomOrderIceCream(Random random) => random.GetProbabilisticRandomElement(OrderIceCreams).IceCream;

        public readonly record struct OrderIceCream(IceCream IceCream, int Prob) : IRandomable
        {
            public int GetProbability() => Prob;
        }
    }

    public readonly record struct KeyProbValue(Key Breed, int Prob) : IRandomable
    {
        public int GetProbability() => Prob;
    }
}
