/*
 * Turns a paid furniture box into a piece of furniture. A payment handler picks a grade (by weight
 * for the coin box, fixed for the clover boxes), Draw picks a piece of that grade, and Give shows
 * the pop-up and creates the piece. The coin box also keeps two kinds of stored state: the number
 * of boxes left, which a restock refills, and a first-time boost per grade. Both are changed
 * before Give, because Give saves them along with the piece.
 */
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.Util;
using Candidate = Brambleway.FurnitureScriptableDictionary.KeyProbValue;

namespace Brambleway;

/// <summary>Draws random furniture by grade, for the shop's three furniture boxes and for rewards.</summary>
public sealed class FurnitureBox : Component
{
    /// <summary>
    /// The three indexes are positions in BoxTypes.Grades and in GradeProbs, so the orders of these
    /// lists must stay in step.
    /// </summary>
    public const int NormalIndex = 0;
    public const int RareIndex = 1;
    public const int UniqueIndex = 2;
    public const int MaxPurchasable = 10;

    /// <summary>Pieces with seats are boosted while the player owns at most this many.</summary>
    private const int AttachableBoostNum = 3;
    private const int AttachableBoostMultiply = 4;

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly RestPurchasablePersistence restPurchasable = null!;
    [Inject] private readonly RestockSubject restockSubject = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly User.LevelPersistence userLevel = null!;
    [Inject] private readonly FurnitureBoxPopUp furnitureBoxPopUp = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Random random = null!;

    /// <summary>The look of a box in the opening pop-ups, for furniture and for pets.</summary>
    public enum BoxType
    {
        Normal,
        Rare,
        Unique,
        ChristmasNormal,
        ChristmasRare,
        ChristmasUnique,
        SpecialNormal,
        SpecialRare,
        SpecialUnique,
    }

    /// <summary>Coin boxes left until the next refill.</summary>
    public int RestPurchasable
    {
        // Reading clamps to 0..10 while writing passes the value on, so a stored 12 reads as 10
        // and a stored -1 as 0.
        get => Math.Clamp(restPurchasable.Value, 0, MaxPurchasable);
        set => restPurchasable.Value = value;
    }

    /// <summary>The coin box's current weights, by grade index.</summary>
    public int[] GradeProbs =>
    [
        settings.NormalProbability,
        preferences.Get(BoostKeyOf(Grade.Rare), true) ? settings.RareFirstTimeBoostProbability : settings.RareProbability,
        preferences.Get(BoostKeyOf(Grade.Unique), true) ? settings.UniqueFirstTimeBoostProbability : settings.UniqueProbability,
    ];

    private bool IsInTutorial => tutorialManager.CurrentTutorial == TutorialManager.Tutorial.BuyFurnitureBox;

    public void RefillPurchasable() => RestPurchasable = MaxPurchasable;

    /// <summary>Only draws; see <see cref="Give"/>.</summary>
    public Furniture.Id Draw(int gradeIndex, bool drawStrategically)
    {
        // The tutorial and an index outside 0..2 both end in a GreenMat, so callers get a valid
        // piece in these cases too.
        if (IsInTutorial || gradeIndex is < NormalIndex or > UniqueIndex)
            return Furniture.Id.GreenMat;
        var list = furnitureDic.GetFurnitureBoxKeyProbList(BoxTypes.Grades[gradeIndex], userLevel.Value);
        if (list.Count == 0)
            return Furniture.Id.GreenMat;
        // The strategic draw receives the plain list and, while the seat boost applies, a second
        // list with raised weights; otherwise the second argument is null.
        return drawStrategically
            ? new StrategicDraw("", settings, furniture, preferences, random).Draw(list, BoostAttachables(list))
            : random.GetProbabilisticRandomElement(list).Id;
    }

    public BoxType DrawBoxType(Furniture.Id id) => BoxTypes.Of(furnitureDic.Get(id).Grade, BoxType.Normal, BoxType.Rare, BoxType.Unique);

    /// <summary>Shows the opening pop-up and grants the piece, saved together with everything changed before.</summary>
    public void Give(Furniture.Id id)
    {
        // Ownership is read before Create, since afterwards the piece would count as owned and the
        // badge would not show.
        furnitureBoxPopUp.SetBox(DrawBoxType(id)).SetReward(id).SetNewBadge(!furniture.IsOwn(id)).Show();
        furniture.Create(id);
    }

    /// <summary>The coin box was paid.</summary>
    public void OnPaymentSuccess()
    {
        // With both boosts on, the default weights are 76, 60 and 12, a sum of 148, so rare comes
        // at 60/148, about 41%, instead of 20%.
        var gradeIndex = random.IndexOfProbabilisticRandom(GradeProbs);
        // A unique grade is drawn by plain weight here, unlike in the unique clover box. The
        // entry's own grade is used from here on, because Draw may have fallen back to a GreenMat.
        var entry = furnitureDic.Get(Draw(gradeIndex, drawStrategically: gradeIndex != UniqueIndex));
        // The first rare or unique piece from the coin box ends the boost of its grade. Clover
        // boxes leave the flags alone.
        if (entry.Grade != Grade.Normal)
            preferences.Set(BoostKeyOf(entry.Grade), false);
        // Must come before Give, so that the lower count is saved together with the piece.
        RestPurchasable--;
        Give(entry.Id);
        var name = language.GetTranslated(entry.Name, SystemLanguage.English);
        if (!IsInTutorial)
            analytics.LogEvent("purchase_furniture", ("name", name), ("method", "furniture_box"));
    }

    public void OnRarePaymentSuccess() => GiveForClovers(RareIndex, "purchase_clover_rare_furniture_box");

    public void OnUniquePaymentSuccess() => GiveForClovers(UniqueIndex, "purchase_clover_unique_furniture_box");

    protected override void Created() => Own(restockSubject.Stream.Subscribe(_ => RefillPurchasable()));

    /// <summary>
    /// Gives keys such as IsRareFirstTimeBoost. A missing key reads as true, so renaming a Grade
    /// member would bring its boost back for players who have used it up.
    /// </summary>
    private static string BoostKeyOf(Grade grade) => $"Is{grade}FirstTimeBoost";

    private void GiveForClovers(int gradeIndex, string eventName)
    {
        Give(Draw(gradeIndex, drawStrategically: true));
        analytics.LogEvent(eventName);
    }

    private List<Candidate>? BoostAttachables(List<Candidate> list)
    {
        // Counts owned pieces that have slots and are not unique. With 3 of them the boost still
        // applies; with 4 the method returns null.
        var owned = furniture.All.Values.Count(record => furnitureDic.Get(record.Id) is { SlotNumber: > 0, Grade: not Grade.Unique });
        // A weight of 5 becomes 20 for a piece with slots. ConvertAll and the with expression
        // build new entries, so the list from the dictionary keeps its weights.
        return owned > AttachableBoostNum ? null : list.ConvertAll(entry =>
            furnitureDic.Get(entry.Id).SlotNumber > 0 ? entry with { Prob = entry.Prob * AttachableBoostMultiply } : entry);
    }

    public sealed record Settings : StrategicDraw.Settings
    {
        public int Price { get; init; } = 250;

        public int NormalProbability { get; init; } = 76;

        public int RareProbability { get; init; } = 20;

        public int UniqueProbability { get; init; } = 4;

        public int RareFirstTimeBoostProbability { get; init; } = 60;

        public int UniqueFirstTimeBoostProbability { get; init; } = 12;

        public int RareBoxCloverPrice { get; init; } = 30;

        public int UniqueBoxCloverPrice { get; init; } = 80;
    }

    /// <summary>
    /// The stored count starts full, at 10, for a player who has no value yet.
    /// </summary>
    public sealed class RestPurchasablePersistence()
        : IntPersistence("ShopFurnitureBoxRestPurchasable", initial: MaxPurchasable, max: MaxPurchasable);
}
