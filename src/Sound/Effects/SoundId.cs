/*
 * Names the sound effects as snake_case strings. Effect tables such as ParkEffects and
 * RewardEffects pass one of these as the first argument of each Effect, next to the recipe that
 * renders it. The values follow the member names word for word and no two are equal, so a string
 * identifies one effect. As constants they are compiled into whatever uses them, so after changing
 * a value, rebuild dependent assemblies too.
 */
namespace Sound;

/// <summary>The id of every effect but the voices, see <see cref="Voices.IdOf"/>.</summary>
public static class SoundId
{
    public const string FurnitureBoxLanding = "furniture_box_landing";
    public const string FurnitureBoxOpen = "furniture_box_open";
    public const string FurnitureBoxOpenNormal = "furniture_box_open_normal";
    public const string FurnitureBoxOpenRare = "furniture_box_open_rare";
    public const string FurnitureBoxOpenUnique = "furniture_box_open_unique";
    public const string FurnitureBoxOpenRareLight = "furniture_box_open_rare_light";
    public const string FurnitureBoxOpenUniqueLight = "furniture_box_open_unique_light";
    public const string RandomFurnitureBoxStar = "random_furniture_box_star";
    public const string RemoveTape1 = "remove_tape1";
    public const string JingleBell = "jingle_bell";
    public const string SantaHoho = "santa_hoho";
    public const string DoorBell = "door_bell";
    public const string SlotMove = "slot_move";
    public const string SlotButtonShow = "slot_button_show";
    public const string SlotReward = "slot_reward";

    public const string ButtonClick = "button_click";
    public const string Cancel = "cancel";
    public const string Negative = "negative";
    public const string Purchase = "purchase";
    public const string HighTick = "high_tick";
    public const string Talk = "talk";
    public const string TalkNext = "talk_next";
    public const string WindowOpen = "window_open";
    public const string WindowClose = "window_close";
    public const string Toggle = "toggle";

    public const string PickCone = "pick_cone";
    public const string MachineTrySlide = "machine_try_slide";
    public const string IceCreamMachineFlavorButton = "ice_cream_machine_flavor_button";
    /// <summary>
    /// "icecream" is one word here but two in the flavor button's id above, so a search for one
    /// spelling misses the other.
    /// </summary>
    public const string IcecreamMachineExtract = "icecream_machine_extract";
    public const string CreamOverflow = "cream_overflow";
    public const string Drawer = "drawer";
    public const string TrashPut = "trash_put";
    public const string TrashClear = "trash_clear";
    public const string CashRegisterClose = "cash_register_close";
    public const string OrderPencil = "order_pencil";
    public const string ToppingDrop = "topping_drop";
    public const string ToppingPlace = "topping_place";
    public const string ToppingStick = "topping_stick";
    public const string ToppingBonus = "topping_bonus";
    public const string PicketShow = "picket_show";
    public const string SelectIceCreamStandSkin = "select_ice_cream_stand_skin";

    /// <summary>
    /// From here to CatBeware the ids stand in the same order as the entries of ParkEffects.All,
    /// which makes a missing recipe easy to spot.
    /// </summary>
    public const string Place = "place";
    /// <summary>
    /// Repeats up to twenty times a second, so its recipe has four takes of differing pitch and is
    /// kept short.
    /// </summary>
    public const string Tick = "tick";
    public const string DustToppingFurniture = "dust_topping_furniture";
    public const string Map = "map";
    public const string ShopOpen = "shop_open";
    public const string CostumeWear = "costume_wear";
    public const string Yarn = "yarn";
    public const string Camera = "camera";
    /// <summary>
    /// Its three takes also differ in place: the whistle's position is -.3 + .3 * take, giving -.3,
    /// 0 and .3.
    /// </summary>
    public const string Firework = "firework";
    public const string BasketBallBounce = "basket_ball_bounce";
    public const string CatMeow = "cat_meow";
    public const string DogBark = "dog_bark";
    public const string CatBeware = "cat_beware";

    /// <summary>
    /// From here to the end the order matches RewardEffects.All.
    /// </summary>
    public const string CoinOne = "coin_one";
    public const string CoinHand = "coin_hand";
    public const string CoinBag = "coin_bag";
    public const string Clover = "clover";
    public const string ChristmasCandy = "christmas_candy";
    public const string BestFriendCoupon = "best_friend_coupon";
    public const string Comb = "comb";
    public const string FlowerGift = "flower_gift";
    public const string LevelUp = "level_up";
    public const string MedalShow = "medal_show";
    public const string MedalArrive = "medal_arrive";
    /// <summary>
    /// The only reward effect marked as rising: its five takes are steps that index the Rising
    /// notes, F5, G5, A5, C6 and D6, so their order matters. A seventh step would run past the six
    /// notes.
    /// </summary>
    public const string HeartShow = "heart_show";
    public const string HeartArrive = "heart_arrive";
    /// <summary>
    /// Starts two notes up in the same Rising list, so its three takes ring A5, C6 and D6; a fifth
    /// take would overrun the list.
    /// </summary>
    public const string AdsHeartShow = "ads_heart_show";
    public const string FriendShipFull = "friend_ship_full";
    public const string GetItem = "get_item";
    public const string NumberShow = "number_show";
    public const string ReactionGood = "reaction_good";
    public const string ReactionBad = "reaction_bad";
}
