using static Brambleway.User.Level;
using static Brambleway.WildlifeArea.Id;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>What reaching each level brings. Places and rewards stand here; all else names its level in its own catalog.</summary>
public sealed class LevelContentsScriptableDictionary(
    IceCreamScriptableDictionary flavors, ToppingScriptableDictionary toppings, IceCreamStandSkinScriptableDictionary skins)
{
    private static readonly OrderedDictionary<User.Level, Value> Rows = new()
    {
        [Lv1] = new(0, 0, WindBlowBench),
        [Lv2] = new(300, 30, DogStatue),
        [Lv3] = new(400, 10, Fountain),
        [Lv4] = new(500, 10),
        [Lv5] = new(1000, 15, Gazebo),
        [Lv6] = new(800, 15),
        [Lv7] = new(1600, 20, Pond),
        [Lv8] = new(1200, 20),
        [Lv9] = new(2400, 25, Busking),
        [Lv10] = new(1600, 25),
        [Lv11] = new(3200, 30, Lake),
        [Lv12] = new(2400, 40),
        [Lv13] = new(5000, 100),
    };

    /// <summary>A level without a row brings nothing.</summary>
    public Value Get(User.Level level) => Rows.GetValueOrDefault(level) with
    {
        IceCreams = flavors.KeysToList(row => row.UnlockLevel == (int)level),
        Toppings = toppings.KeysToList(row => row.UnlockLevel == (int)level),
        IceCreamStandSkin = skins.KeysToList(row => row.UnlockLevel == (int)level),
    };

    /// <summary>The level that brings it; -1 if none does. The same goes for the other three.</summary>
    public int GetLevel(WildlifeArea.Id area) =>
        Rows.Where(row => row.Value.WildlifeAreas == area).Select(row => (int)row.Key).FirstOrDefault(-1);

    public int GetLevel(Flavor flavor) => LevelOrNone(flavors.Get(flavor).UnlockLevel);

    public int GetLevel(Topping topping) => LevelOrNone(toppings.Get(topping).UnlockLevel);

    public int GetLevel(IceCreamStand.Skin skin) => LevelOrNone(skins.Get(skin).UnlockLevel);

    /// <summary>The areas of these levels, both included, in level order.</summary>
    public WildlifeArea.Id[] GetContents(User.Level from, User.Level to) =>
    [
        .. Rows.Where(row => row.Key >= from && row.Key <= to).Select(row => row.Value.WildlifeAreas).OfType<WildlifeArea.Id>(),
    ];

    private static int LevelOrNone(int unlockLevel) => unlockLevel == 0 ? -1 : unlockLevel;

    public readonly record struct Value(int RewardCoin, int RewardClover, WildlifeArea.Id? WildlifeAreas = null)
    {
        public IReadOnlyList<Flavor> IceCreams { get; init; } = [];

        public IReadOnlyList<Topping> Toppings { get; init; } = [];

        public IReadOnlyList<IceCreamStand.Skin> IceCreamStandSkin { get; init; } = [];
    }
}
