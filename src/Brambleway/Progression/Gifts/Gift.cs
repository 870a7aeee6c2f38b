namespace Brambleway;

/// <summary>What a day of a calendar or a rung of the decor ladder gives; only currencies have an amount.</summary>
public readonly record struct Gift(Gift.RewardType Type, int Amount = 0)
{
    public enum RewardType
    {
        Coin, Clover, RecycleCoin, NormalFurnitureBox, RareFurnitureBox, UniqueFurnitureBox, Penny, Leonard, BeBe, Milky, Puggy,
        CatTower, Pond,

        ChristmasFurnitureBox, ChristmasCandy, ChristmasGarland, ChristmasSnowman, ChristmasSnowFlakeSmallTree,
        ChristmasLightSmallTree,

        MungChi, Loutie, TicTacToe, Prince, Yogy,

        BestFriendCoupon, Furball,
    }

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

    /// <summary>A reward type has the name of its currency.</summary>
    public PaymentMethod? Currency => Enum.TryParse<PaymentMethod>($"{Type}", ignoreCase: true, out var currency) ? currency : null;

    /// <summary>A pet's reward type has the name of its breed.</summary>
    public BreedScriptableDictionary.Key? Breed => Enum.TryParse<BreedScriptableDictionary.Key>($"{Type}", out var breed) ? breed : null;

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
