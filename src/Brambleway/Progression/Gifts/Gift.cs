/*
 * Describes a gift as a type and an amount, and sorts the types into furniture, currencies and
 * pets. Piece, Currency and Breed each return null for types outside their group, and no type
 * belongs to two of them, so callers use them as tests. Boxes, Penny and Leonard belong to none
 * and are handled by their type. Grade builds on the same groups: pets rank as unique and
 * furniture as rare.
 */
namespace Brambleway;

/// <summary>What a day of a calendar or a rung of the decor ladder gives; only currencies have an amount.</summary>
public readonly record struct Gift(Gift.RewardType Type, int Amount = 0)
{
    /// <summary>
    /// A new type needs an entry in one of the three lookups below, or else an arm of its own in
    /// GiftGiver, which throws for types it doesn't know.
    /// </summary>
    public enum RewardType
    {
        Coin, Clover, RecycleCoin, NormalFurnitureBox, RareFurnitureBox, UniqueFurnitureBox, Penny, Leonard, BeBe, Milky, Puggy,
        CatTower, Pond,

        ChristmasFurnitureBox, ChristmasCandy, ChristmasGarland, ChristmasSnowman, ChristmasSnowFlakeSmallTree,
        ChristmasLightSmallTree,

        MungChi, Loutie, TicTacToe, Prince, Yogy,

        BestFriendCoupon, Furball,
    }

    /// <summary>
    /// A value here makes GiftGiver create the furniture and ignore the amount.
    /// </summary>
    public Furniture.Id? Piece => Type switch
    {
        RewardType.CatTower => Furniture.Id.CatTower,
        RewardType.Pond => Furniture.Id.Pond,
        RewardType.ChristmasGarland => Furniture.Id.ChristmasGarland,
        RewardType.ChristmasSnowman => Furniture.Id.Snowman,
        RewardType.ChristmasSnowFlakeSmallTree => Furniture.Id.ChristmasSmallSnowTree,
        RewardType.ChristmasLightSmallTree => Furniture.Id.ChristmasSmallLightTree,
        _ => null,
    };

    /// <summary>
    /// GiftGiver relies on a value here for each type it credits straight to the wallet, and
    /// GiftLooks takes the sign and the name from it.
    /// </summary>
    public PaymentMethod? Currency => Type switch
    {
        RewardType.Coin => PaymentMethod.Coin,
        RewardType.Clover => PaymentMethod.Clover,
        RewardType.RecycleCoin => PaymentMethod.RecycleCoin,
        RewardType.ChristmasCandy => PaymentMethod.ChristmasCandy,
        RewardType.BestFriendCoupon => PaymentMethod.BestFriendCoupon,
        RewardType.Furball => PaymentMethod.FurBall,
        _ => null,
    };

    /// <summary>
    /// Being listed here is also what gives a pet its unique grade, so a new one needs no arm
    /// there.
    /// </summary>
    public BreedScriptableDictionary.Key? Breed => Type switch
    {
        RewardType.BeBe => BreedScriptableDictionary.Key.BeBe,
        RewardType.Milky => BreedScriptableDictionary.Key.Milky,
        RewardType.Puggy => BreedScriptableDictionary.Key.Puggy,
        RewardType.MungChi => BreedScriptableDictionary.Key.MungChi,
        RewardType.Loutie => BreedScriptableDictionary.Key.Loutie,
        RewardType.TicTacToe => BreedScriptableDictionary.Key.TicTacToe,
        RewardType.Prince => BreedScriptableDictionary.Key.Prince,
        RewardType.Yogy => BreedScriptableDictionary.Key.Yogy,
        _ => null,
    };

    /// <summary>Which of the <see cref="Art.Heaps"/> shows the amount.</summary>
    public int HeapSize => Math.Min(4, Amount / Type switch { RewardType.Coin => 450, RewardType.Clover => 18, _ => 70 });

    /// <summary>Decides the colour of the day's card, and whether a light sweeps over it.</summary>
    public Grade Grade => Type switch
    {
        RewardType.UniqueFurnitureBox or RewardType.Penny or RewardType.Leonard => Grade.Unique,
        _ when Breed != null => Grade.Unique,
        RewardType.RareFurnitureBox or RewardType.ChristmasFurnitureBox => Grade.Rare,
        _ when Piece != null => Grade.Rare,
        _ => Grade.Normal,
    };
}
