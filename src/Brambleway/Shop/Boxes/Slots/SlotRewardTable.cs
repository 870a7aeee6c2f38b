/*
 * Turns a reward id into what the player sees and receives. Find is the hub: it maps an id to an
 * Entry with sign, name, stock and amount, built anew on each call from the balance settings and
 * the stores. Furniture and costumes have no entry, so NameOf, PictureOf and Grant handle them
 * first, through their own dictionaries and stores, and PrizeOf falls back to PictureOf.
 * HasRoomFor only answers and Grant does not ask it, so a caller that must respect a limit has to
 * check before granting.
 */
using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Persistence;
using static Brambleway.SlotRewardAdsDialog;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>The picture, name and amount of every slot reward, and how it is granted.</summary>
public sealed class SlotRewardTable
{
    /// <summary>What the clover boxes 1 to 6 hold.</summary>
    private static readonly int[] CloverBoxAmounts = [3, 5, 8, 12, 20, 50];

    [Inject] private readonly Balance.Settings balance = null!;
    [Inject] private readonly Wallet wallet = null!;
    [Inject] private readonly FlyerPersistence flyers = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly Catnip.AmountPersistence catnip = null!;
    [Inject] private readonly DogSnack.AmountPersistence dogSnacks = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly Costume costume = null!;
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly ToppingScriptableDictionary toppingDic = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly Language language = null!;

    /// <summary>0 for furniture and costumes.</summary>
    public int AmountOf(RewardId id) => Find(id)?.Amount ?? 0;

    /// <summary>
    /// False if a part of it would be lost: the player can't hold more fur balls or flyers than the limit. The pets' fur balls need room too.
    /// </summary>
    public bool HasRoomFor(SlotReward reward)
    {
        // Without an entry there is no stock that could overflow, as with furniture and costumes.
        if (Find(reward.Id) is not { } row)
            return true;
        var coming = reward.Id == RewardId.Furball ? pet.FurballsToComb : 0;
        // The limit is lowered instead of the value raised, so that a maximum near the top of int
        // can't overflow the sum. With a maximum of 100, an amount of 10 and 5 fur balls to comb,
        // a stock of 85 still fits and 86 does not.
        return row.Stock.Value <= row.Stock.GetMax() - row.Amount - coming;
    }

    /// <summary>
    /// Ids other than furniture and costumes must have an entry in Find, or this throws; PictureOf
    /// has the same precondition.
    /// </summary>
    public Word NameOf(SlotReward reward) => reward.Id switch
    {
        RewardId.Furniture => furnitureDic.Get(reward.FurnitureId).Name,
        RewardId.Costume => costumeDic.Get(reward.CostumeId).Name,
        _ => Find(reward.Id)!.Name,
    };

    public Element PictureOf(SlotReward reward, float size) => reward.Id switch
    {
        RewardId.Furniture => Goods.PhotoOf(furnitureDic.Get(reward.FurnitureId), detail: 2),
        RewardId.Costume => Wearing(costumeDic.Get(reward.CostumeId), size),
        _ => new Icon($"Reward {reward.Id}", Find(reward.Id)!.Sign, size),
    };

    /// <summary>For a large picture: as many as were won, up to six.</summary>
    public Element PrizeOf(SlotReward reward, float size) => Find(reward.Id) is not { } row
        ? PictureOf(reward, size)
        : new Icon($"Prize {reward.Id}", pen => Heaps.Rows(pen, row.Single ?? row.Sign, row.Amount), size);

    /// <summary>The caller saves the item stores.</summary>
    public void Grant(SlotReward reward)
    {
        // An id that is neither furniture nor a costume and has no entry grants nothing and raises
        // no error.
        if (reward.Id == RewardId.Furniture)
        {
            furniture.Create(reward.FurnitureId);
            LogPurchase("purchase_furniture", reward, "picnic_box");
        }
        else if (reward.Id == RewardId.Costume)
        {
            costume.SetOwn(reward.CostumeId);
            LogPurchase("purchase_costume", reward, "costume_box");
        }
        else if (Find(reward.Id) is { } row)
        {
            row.Stock.AddValue(row.Amount);
        }
    }

    private static AnimalImage Wearing(CostumeScriptableDictionary.Value costume, float size)
    {
        var animal = new AnimalImage(costume.Breed, size, facing: Facing.Front);
        animal.Actor.Present(costume.Id);
        return animal;
    }

    /// <summary>
    /// Bills are paid out in coins: they add to the coin balance and differ from the coin reward in
    /// amount and picture. The clover box ids count downward, from CloverBox1 as the highest to
    /// CloverBox6 as the lowest, hence the bounds of the range.
    /// </summary>
    private Entry? Find(RewardId id) => id switch
    {
        RewardId.Coin => Money(PaymentMethod.Coin, balance.RandomBoxCoin),
        RewardId.Bill => Money(PaymentMethod.Coin, balance.RandomBoxBill) with { Sign = Heaps.CoinPile, Single = Currency.Coin },
        RewardId.Flyer => new(Currency.Flyer, Word.Flyer, flyers, balance.RandomBoxFlyerAmount),
        RewardId.Clover => Money(PaymentMethod.Clover, balance.RandomBoxCloverAmount),
        RewardId.Furball => Money(PaymentMethod.FurBall, balance.RandomBoxFurballAmount),
        RewardId.GoldYarn => Money(PaymentMethod.GoldYarn, balance.RandomBoxGoldYarnAmount),
        RewardId.SilverYarn => Money(PaymentMethod.SilverYarn, balance.RandomBoxSilverYarnAmount),
        RewardId.BronzeYarn => Money(PaymentMethod.BronzeYarn, balance.RandomBoxBronzeYarnAmount),
        RewardId.Catnip => Topping(ToppingScriptableDictionary.Key.Catnip, catnip),
        RewardId.DogSnack => Topping(ToppingScriptableDictionary.Key.DogSnack, dogSnacks),
        <= RewardId.CloverBox1 and >= RewardId.CloverBox6 => CloverBox(id),
        _ => null,
    };

    private Entry Money(PaymentMethod currency, int amount) =>
        new(Wallet.SignOf(currency), Wallet.NameOf(currency), wallet.BalanceOf(currency), amount);

    /// <summary>
    /// Catnip and dog snacks read the same amount from the balance, so a change there moves both.
    /// </summary>
    private Entry Topping(ToppingScriptableDictionary.Key key, IntPersistence stock) =>
        new(toppingDic.Get(key).OrderThumb, toppingDic.Get(key).Name, stock, balance.RandomBoxCatnipDogSnackAmount);

    /// <summary>
    /// CloverBox1 - id is the index into the amounts. CloverBox4 gives 3, so it holds 12 clovers,
    /// while its sign shows 3 + 1 = 4 of them. The ids must stay consecutive and in step with the
    /// array.
    /// </summary>
    private Entry CloverBox(RewardId id) => Money(PaymentMethod.Clover, CloverBoxAmounts[RewardId.CloverBox1 - id]) with
    {
        Sign = pen => Heaps.Rows(pen, Currency.Clover, RewardId.CloverBox1 - id + 1),
        Single = Currency.Clover,
    };

    /// <summary>
    /// The name is logged in English whatever language is selected, so that one item keeps one name
    /// in the events.
    /// </summary>
    private void LogPurchase(string eventName, SlotReward reward, string method) =>
        analytics.LogEvent(eventName, ("name", language.GetTranslated(NameOf(reward), SystemLanguage.English)), ("method", method));

    /// <summary>
    /// Single is the one piece that PrizeOf repeats. It is set where Sign itself already shows
    /// several, which would otherwise become a heap of heaps; when null, Sign is repeated.
    /// </summary>
    private sealed record Entry(Action<Pen> Sign, Word Name, IntPersistence Stock, int Amount, Action<Pen>? Single = null);
}
