using static Brambleway.IceCreamStand.Skin;
using static Brambleway.User.Level;
using static Brambleway.WildlifeArea.Id;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>What reaching each level brings. Furniture, fences, tiles and costumes name their level in their own catalogs.</summary>
public sealed class LevelContentsScriptableDictionary
{
    private readonly OrderedDictionary<User.Level, Value> dictionary = new()
    {
        [Lv1] = new(0, 0, WindBlowBench, [Flavor.Vanilla], [Topping.Sprinkles], [Green]),
        [Lv2] = new(300, 30, DogStatue, Toppings: [Topping.Chocolate, Topping.Cherries]),
        [Lv3] = new(400, 10, Fountain, [Flavor.Strawberry]),
        [Lv4] = new(500, 10, IceCreamStandSkin: [Blue]),
        [Lv5] = new(1000, 15, Gazebo, [Flavor.Chocolate], [Topping.WaferStick]),
        [Lv6] = new(800, 15),
        [Lv7] = new(1600, 20, Pond, [Flavor.Mint], [Topping.Strawberry]),
        [Lv8] = new(1200, 20, IceCreamStandSkin: [Pink]),
        [Lv9] = new(2400, 25, Busking, [Flavor.Banana], [Topping.Pretzel]),
        [Lv10] = new(1600, 25, IceCreamStandSkin: [Purple]),
        [Lv11] = new(3200, 30, Lake, [Flavor.GreenTea], [Topping.GummyBear]),
        [Lv12] = new(2400, 40),
        [Lv13] = new(5000, 100),
    };

    /// <summary>A level without a row brings nothing.</summary>
    public Value Get(User.Level level) => dictionary.GetValueOrDefault(level);

    /// <summary>The level that brings it; -1 if none does. The same goes for the other three.</summary>
    public int GetLevel(WildlifeArea.Id area) => FirstLevel(contents => contents.WildlifeAreas == area);

    public int GetLevel(Flavor flavor) => FirstLevel(contents => contents.IceCreams?.Contains(flavor) == true);

    public int GetLevel(Topping topping) => FirstLevel(contents => contents.Toppings?.Contains(topping) == true);

    public int GetLevel(IceCreamStand.Skin skin) => FirstLevel(contents => contents.IceCreamStandSkin?.Contains(skin) == true);

    /// <summary>The areas of these levels, both included, in level order.</summary>
    public WildlifeArea.Id[] GetContents(User.Level from, User.Level to) =>
    [
        .. dictionary.Where(row => row.Key >= from && row.Key <= to).Select(row => row.Value.WildlifeAreas).OfType<WildlifeArea.Id>(),
    ];

    private int FirstLevel(Func<Value, bool> brings) =>
        dictionary.Where(row => brings(row.Value)).Select(row => (int)row.Key).FirstOrDefault(-1);

    public readonly record struct Value(
        int RewardCoin,
        int RewardClover,
        WildlifeArea.Id? WildlifeAreas = null,
        Flavor[]? IceCreams = null,
        Topping[]? Toppings = null,
        IceCreamStand.Skin[]? IceCreamStandSkin = null);
}
