/*
 * Opens a gift box, which holds either a pet the player lacks or a piece of furniture.
 * OnPaymentSuccess decides between the two, draws a grade and then an entry by weight, shows the
 * matching pop-up and creates the reward. Subclasses supply the price, the candidates per grade
 * and the box's look. Both Draw overloads answer with a fallback when a grade has no candidates.
 * Pet candidates are filtered by current ownership at each call, so the outcome shifts as the
 * collection grows.
 */
using Engine;
using Vesk.Persistence;
using Vesk.Util;
using BoxType = Brambleway.FurnitureBox.BoxType;

namespace Brambleway;

/// <summary>A box with a pet that the player doesn't have yet, or with a piece of furniture.</summary>
public abstract class GiftBox(string keyPrefix, Furniture.Id fallback) : Component
{
    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly PetCreator petCreator = null!;
    [Inject] private readonly FurnitureBoxPopUp furnitureBoxPopUp = null!;
    [Inject] private readonly PetBoxPopUp petBoxPopUp = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly Random random = null!;

    /// <summary>Before the membership's discount.</summary>
    public abstract int Price { get; }

    protected FurnitureScriptableDictionary FurnitureDic => furnitureDic;

    protected BreedScriptableDictionary BreedDic => breedDic;

    public abstract List<FurnitureScriptableDictionary.KeyProbValue> FurnitureOf(Grade grade);

    public abstract List<BreedScriptableDictionary.KeyProbValue> PetsOf(Grade grade);

    /// <summary>
    /// A grade whose pet list is empty counts as complete too.
    /// </summary>
    public bool IsAllPetOwn() => BoxTypes.Grades.All(grade => NewPetsOf(grade).Count == 0);

    /// <summary>Opens one box; also for boxes that are given for free.</summary>
    public void OnPaymentSuccess()
    {
        // The ownership check must stay in front: DrawPet needs at least one grade with a new pet,
        // or it would index an empty list. By default 28 of 100 boxes hold a pet, and none once
        // the collection is complete.
        if (!IsAllPetOwn() && random.PercentTrue(settings.PetProbability))
            GivePet(DrawPet());
        else
            GiveFurniture(Draw(random.IndexOfProbabilisticRandom(settings.FurnitureGradeProbs), drawStrategically: true));
    }

    public Furniture.Id Draw(int gradeIndex, bool drawStrategically)
    {
        // An index outside the grades yields the default Grade value instead of an exception; a
        // null or empty list then gives the fallback piece.
        if (FurnitureOf(BoxTypes.Grades.ElementAtOrDefault(gradeIndex)) is not { Count: > 0 } list)
            return fallback;
        return drawStrategically
            ? new StrategicDraw(keyPrefix, settings, furniture, preferences, random).Draw(list)
            : random.GetProbabilisticRandomElement(list).Id;
    }

    /// <summary>
    /// Picks among pets not yet owned. If the grade has none, the result is BeBe, whether or not
    /// the player owns it.
    /// </summary>
    public BreedScriptableDictionary.Key Draw(int gradeIndex) =>
        NewPetsOf(BoxTypes.Grades.ElementAtOrDefault(gradeIndex)) is { Count: > 0 } list
            ? random.GetProbabilisticRandomElement(list).Breed
            : BreedScriptableDictionary.Key.BeBe;

    protected abstract BoxType DrawBoxType(Grade grade);

    private List<BreedScriptableDictionary.KeyProbValue> NewPetsOf(Grade grade) => PetsOf(grade).FindAll(entry => !pet.IsOwn(entry.Breed));

    /// <summary>Grades without a pet are left out rather than weighted 0: the weighted pick can return a first entry of 0.</summary>
    private BreedScriptableDictionary.Key DrawPet()
    {
        // Keeps the grade indexes that still have new pets. If rare is complete, indexes is [0, 2]
        // and the weights are [55, 13]; a pick of position 1 maps back to grade index 2, at a
        // chance of 13/68, about 19%.
        var indexes = Enumerable.Range(0, BoxTypes.Grades.Count).Where(index => NewPetsOf(BoxTypes.Grades[index]).Count > 0).ToList();
        return Draw(indexes[random.IndexOfProbabilisticRandom(indexes.ConvertAll(index => settings.PetGradeProbs[index]))]);
    }

    private void GivePet(BreedScriptableDictionary.Key breed)
    {
        // The badge needs no ownership check, because DrawPet chooses from grades with new pets
        // and Draw from the new pets in them.
        petBoxPopUp.SetBox(DrawBoxType(breedDic.Get(breed).Grade)).SetNewBadge(true).SetReward(breed).Show();
        petCreator.Create(breed);
        // Saves right after the pet is created, while the parcel is still closed on screen.
        stores.Save();
    }

    private void GiveFurniture(Furniture.Id id)
    {
        // Ownership is read before Create, which would make the piece count as owned.
        furnitureBoxPopUp.SetBox(DrawBoxType(furnitureDic.Get(id).Grade)).SetNewBadge(!furniture.IsOwn(id)).SetReward(id).Show();
        furniture.Create(id);
    }

    /// <summary>Shared by both boxes. Weights are listed by grade index.</summary>
    public sealed record Settings : StrategicDraw.Settings
    {
        public int SpecialBoxPrice { get; init; } = 25;

        /// <summary>In percent.</summary>
        public int PetProbability { get; init; } = 28;

        /// <summary>
        /// The defaults add up to 100, so they read as percentages: 62 normal, 29 rare, 9 unique.
        /// </summary>
        public IReadOnlyList<int> FurnitureGradeProbs { get; init; } = [62, 29, 9];

        /// <summary>
        /// DrawPet reads this list by grade index, so it needs an entry for each grade in
        /// BoxTypes.Grades.
        /// </summary>
        public IReadOnlyList<int> PetGradeProbs { get; init; } = [55, 32, 13];
    }
}
