/*
 * Builds one game and reads its prices, levels, recipes and draw lists to test that they fit each
 * other. The single test runs the themed checks one after another; they compare values from
 * several settings and hand each rule to Check, which adds a message to faults instead of
 * stopping. The assertion at the end fails the test with the messages joined into one report. An
 * exception thrown by a lookup still ends the run at once, without that report.
 */
using Player;
using Vesk.Tutorial;
using static Brambleway.Grade;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using GuideReward = Vesk.Tutorial.FeatureGuide.Feature.RewardType;
using GuideTask = Vesk.Tutorial.FeatureGuide.Feature.Id;

namespace Brambleway.Tests;

/// <summary>What the game's numbers must satisfy together. A failure lists every broken rule at once.</summary>
public sealed class BalanceTests : IDisposable
{
    /// <summary>
    /// Levels run from 1 to this one. CheckTutorial compares it with the lengths of the experience
    /// and difficulty tables, so a new level has to be added in all three places.
    /// </summary>
    private const int TopLevel = 13;

    private readonly ScenePlayer play = new();
    private readonly List<string> faults = [];

    public BalanceTests() => play.Begin(GameState.TutorialsDone);

    private Balance.Settings Balance => Get<Balance.Settings>();

    private BreedScriptableDictionary Breeds => Get<BreedScriptableDictionary>();

    private CostumeScriptableDictionary Costumes => Get<CostumeScriptableDictionary>();

    private FurnitureScriptableDictionary Pieces => Get<FurnitureScriptableDictionary>();

    private LevelContentsScriptableDictionary Levels => Get<LevelContentsScriptableDictionary>();

    [Fact]
    public void The_numbers_fit_together()
    {
        CheckTutorial();
        for (var level = 1; level <= TopLevel; level++)
            CheckLevel(level);
        CheckUnlocking();
        CheckRecipes();
        CheckDraws();
        CheckPrices();
        CheckPets();
        CheckKitchen();
        CheckGuide();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    public void Dispose() => play.Dispose();

    private T Get<T>() => play.Get<T>();

    private void Check(bool holds, string fault)
    {
        if (!holds)
            faults.Add(fault);
    }

    /// <summary>
    /// The limits of 25 for the gift boxes and 3 for the mane are written as plain numbers, so a
    /// change to what the tutorial gives has to be repeated here.
    /// </summary>
    private void CheckTutorial()
    {
        var snack = Get<DogSnack>().Values;
        var mane = Costumes.Get(Costume.Id.LionMane);
        var experience = Get<User.ExperiencePersistence>().RequiredExperience;
        Check(Get<FurnitureBox.Settings>().Price <= Get<CoinPersistence>().GetDefault(), "A new player cannot buy the first box");
        Check(Get<GiftBox.Settings>().SpecialBoxPrice <= 25 && Get<ChristmasEvent>().SpecialBoxPrice <= 25, "A tutorial's gift does not buy its box");
        Check(Breeds.Get(Breed.Goldie).Friendship == 1, "The first order does not tame Goldie");
        Check(Get<WildlifePopulationController.Settings>().GenLess.Least >= 2, "Goldie and Cheese are not both hungry at first");
        Check(snack is { ToppingAddMax: >= 3, DefaultAmount: >= 3 }, "The tutorial's three dog snacks cannot be added");
        Check(mane is { Breed: Breed.Goldie, Grade: Normal, Price: <= 3 }, "The tutorial's yarn does not buy Goldie's mane");
        Check(Pieces.Get(Furniture.Id.GreenMat).RequiredPetLevel <= 1, "The first friend cannot sit on the mat");
        Check(experience[0] is > 500 and <= 1100, $"Level 1 takes {experience[0]} experience");
        Check((experience.Length, Balance.DifficultyProbs.Count) == (TopLevel, TopLevel), "A level lacks its experience or difficulty");
    }

    private void CheckLevel(int level)
    {
        var contents = Levels.Get((User.Level)level);
        var price = contents.IceCreams.Sum(flavor => Get<IceCreamScriptableDictionary>().Get(flavor).Price)
            + contents.Toppings.Sum(topping => Get<ToppingScriptableDictionary>().Get(topping).Price);
        // The window reaches back by RandomOrderCoverUnderLevel levels and is not cut off at 1, so
        // at low levels GetContents may get a start below the first level.
        var recent = Levels.GetContents((User.Level)(level - Get<Balance.Settings>().RandomOrderCoverUnderLevel), (User.Level)level);
        // The flavours and toppings that the level brings are added up: two at 100 and 150 need a
        // reward of at least 250.
        Check(price <= contents.RewardCoin, $"The reward of level {level} does not pay for its flavour and toppings");
        Check(recent.Any(area => Breeds.GetLiveIn(area).Count > 0), $"Pets have no recent area to order from at level {level}");
        foreach (var (grade, least) in new[] { (Normal, 4), (Rare, 2), (Unique, 1) })
            Check(Pieces.GetFurnitureBoxKeyProbList(grade, level).Count >= least, $"The box has too few {grade} pieces at level {level}");
        Check(Pieces.GetPicnicBoxList(level).Count > 0, $"Picnic boxes have no furniture at level {level}");
        Check(Get<FurniturePackScriptableDictionary>().GetShopList(level).Count >= 2, $"The packs leave a slot empty at level {level}");
        int[] offers =
        [
            Get<FenceScriptableDictionary>().GetShopList(level).Count,
            Get<TileScriptableDictionary>().GetShopList(level).Count,
            Costumes.GetShopList(level).Count,
        ];
        // The shortest of the three lists decides: counts of 5, 2 and 7 give 2 and fail. Level 1
        // is exempt.
        Check(level < 2 || offers.Min() >= 3, $"Fences, tiles or costumes leave a slot empty at level {level}");
    }

    /// <summary>
    /// Puts flavours, toppings and stand skins into one list, with their keys cast to Enum, so that
    /// one rule covers all three.
    /// </summary>
    private void CheckUnlocking()
    {
        var (flavors, toppings) = (Get<IceCreamScriptableDictionary>(), Get<ToppingScriptableDictionary>());
        var skins = Get<IceCreamStandSkinScriptableDictionary>();
        (Enum Goods, int Price, int Level)[] rows =
        [
            .. flavors.KeysToList().Select(key => ((Enum)key, flavors.Get(key).Price, Levels.GetLevel(key))),
            .. toppings.KeysToList().Select(key => ((Enum)key, toppings.Get(key).Price, Levels.GetLevel(key))),
            .. skins.KeysToList().Select(key => ((Enum)key, skins.Get(key).Price, Levels.GetLevel(key))),
        ];
        // Goods with a price need a level from 1 to 13. A price of 100 with level 0 fails, a price
        // of 0 with level 0 passes.
        foreach (var (goods, price, level) in rows)
            Check(price == 0 || level is >= 1 and <= TopLevel, $"{goods} is for sale, but no level brings it");
    }

    private void CheckRecipes()
    {
        foreach (var breed in Breeds.KeysToList().Select(Breeds.Get))
        {
            // A breed without a wildlife area is held to level 1, so it may order only what is
            // open from the start.
            var level = breed.WildlifeArea is { } area ? Levels.GetLevel(area) : 1;
            foreach (var recipe in breed.OrderIceCreams.Select(order => order.IceCream))
            {
                // The flavour's level joins those of the toppings, and an order without a flavour
                // counts as level 1. For a breed whose area opens at level 5, needs of 2, 5 and 1
                // pass, while a need of 6 fails, and so does 0.
                var needs = recipe.Toppings.Select(Levels.GetLevel).Append(recipe.Flavor is { } flavor ? Levels.GetLevel(flavor) : 1);
                Check(recipe.Toppings.Length <= (recipe.Flavor == null ? 0 : 4), $"{breed.Key} orders too many toppings: {recipe.Look}");
                Check(needs.All(need => need >= 1 && need <= level), $"{breed.Key} orders what level {level} has not opened: {recipe.Look}");
            }
        }
    }

    private void CheckDraws()
    {
        foreach (var (grade, least) in new[] { (Normal, 3), (Rare, 2), (Unique, 1) })
        {
            Check(Costumes.GetCostumeShopKeyProbList(grade, 3).Count >= least, $"The costume deal has too few {grade} costumes at level 3");
            foreach (var box in (GiftBox[])[Get<SpecialBox>(), Get<ChristmasBox>()])
                Check(box.PetsOf(grade).Count > 0 && box.FurnitureOf(grade).Count > 0, $"{box.GetType().Name} lacks {grade} pets or pieces");
        }
        // The order counts as well as the number: SequenceEqual fails if two different grades are
        // swapped or a seventh deal is added.
        Check(
            CostumeShopSpecialDeal.FirstSet.Select(id => Costumes.Get(id).Grade).SequenceEqual([Unique, Rare, Rare, Normal, Normal, Normal]),
            "The first costume deals have other grades than their places");
    }

    private void CheckPrices()
    {
        var (deal, partTimer) = (Get<ShopFurnitureSpecialDeal.Settings>(), Get<OfflinePartTimer.Settings>());
        foreach (var grade in (Grade[])[Normal, Rare, Unique])
        {
            var exchange = Get<Recycle>().GetExchange(grade, Recycle.ExchangePriceType.Ads);
            // The comparison is strict: a discounted price equal to the coins from recycling is a
            // fault too, as the piece would then cost nothing.
            Check(Discount.InTens(deal.PriceOf(grade, PaymentMethod.RecycleCoin), .3f) > exchange, $"Recycling a {grade} deal earns more than it cost");
            Check(Math.Min(deal.PriceOf(grade, PaymentMethod.Clover), deal.PriceOf(grade, PaymentMethod.RecycleCoin)) >= 20, $"A {grade} deal costs under 20");
            // A medal is 30 points here, so 60 passes and 45 leaves half a medal.
            Check(Get<DecorPoints>().GetFurniturePoints(grade) % 30 == 0, $"The points of {grade} furniture are no whole medals");
        }
        // Eight hours at triple pay stand against 50 orders. With the 180 coins an hour that
        // AwayTests expects, the left side is 4320, so one order with its tips must bring more
        // than 86.4.
        Check(8 * 3 * Balance.OfflinePartTimerHourCoin < 50 * (Balance.GetPrice(3) + 5 * Balance.OrderTip), "A night away beats an hour of play");
        Check(partTimer.IapHour > Get<OfflinePartTimer>().HoursAt(partTimer.MaxLevel), "The pro works no longer than the part-timer");
        foreach (var snack in (BonusTopping[])[Get<Catnip>(), Get<DogSnack>()])
        {
            // One price belongs to each step between levels, so five levels need four prices.
            Check(snack.Values.Prices.Count == snack.Values.MaxLevel - 1, $"An upgrade of {snack.GetType().Name} has no price");
            // The extra .001 absorbs float rounding, so that a ratio meant to be exactly 1 does
            // not fail.
            Check(snack.GetIncreaseRatio(snack.Values.MaxLevel) <= 1.001f, $"{snack.GetType().Name} gives more than five bonus hearts");
        }
        Check(Get<TrashCan.Settings>() is var can && can.Prices.Count == can.MaxLevel - 1, "An upgrade of the trash can has no price");
    }

    private void CheckPets()
    {
        var (pets, furBalls) = (PetFurballs.HasFurballPetNum, PetFurballs.TotalRandomFurball);
        Check(WildlifeAreaCatalog.Rows.SelectMany(row => row.Slots).SelectMany(slot => slot.Hunger).All(draw => draw.Hunger > 0), "A visitor may want nothing");
        Check(PetHunger.HungerInterval <= 30, "Pets get hungry too rarely");
        // The y of both ranges is treated as exclusive. With pets from 2 up to 5, at most 4 carry
        // fur balls, so the smallest wave must hold 4 or more.
        Check(furBalls.x >= pets.y - 1, "A wave has fewer fur balls than pets");
        // Room must be left for the largest wave, y - 1, on top of a stock at MakeMax: a y of 11
        // adds 10.
        Check(FurBallPersistence.MakeMax + furBalls.y - 1 <= Get<FurBallPersistence>().GetMax(), "The largest wave of fur balls does not fit");
        Check(Balance.PetFriendship.Count == Balance.PetMaxLevel - 1, "A pet level lacks its friendship");
        Check(Pieces.KeysToList().All(id => Pieces.Get(id).RequiredPetLevel <= Balance.PetMaxLevel), "A seat asks for a level that no pet reaches");
        foreach (var calendar in (RewardCalendar[])[Get<DailyRewardDialog>(), Get<ChristmasDailyRewardDialog>()])
            Check(calendar.Gifts.Count <= 25, $"{calendar.GetType().Name} has more days than a cloud save carries");
    }

    private void CheckKitchen()
    {
        var ranges = Get<IceCreamStackDifficultyScriptableDictionary>();
        var floor = Get<IceCreamMaker.Settings>().CreamFloorIntervalY;
        foreach (var difficulty in Enum.GetValues<IceCreamStackDifficultyScriptableDictionary.Key>())
            Check(ranges.Get(difficulty) >= floor, $"The {difficulty} band is narrower than a floor of cream");
        // Half of the Easy band, measured in floors, lies above a tower's top: a band of 60 with
        // floors of 10 adds 60 / 10 / 2 = 3. Only Easy is tried, so another band that grows wider
        // than it would need its own check.
        var top = SizeScriptableDictionary.FloorsOf(SizeScriptableDictionary.Key.Tower)
            + ranges.Get(IceCreamStackDifficultyScriptableDictionary.Key.Easy) / floor / 2;
        Check(top < Cream.Floors, "A tower's band reaches over the last floor");
    }

    private void CheckGuide()
    {
        var tasks = GuideTasks.BuildWelcome();
        var dealPrice = Get<ShopFurnitureSpecialDeal.Settings>().PriceOf(Normal, PaymentMethod.RecycleCoin);
        Check(tasks[0].Key == GuideTask.GetCoinFromTipJar, "The guide does not start with the tip jar");
        Check(PaidBefore(GuideTask.PlaceNuggetBed, GuideReward.NuggetBed) > 0, "The guide asks for Nugget's bed before it gives it");
        Check(PaidBefore(GuideTask.UseFlyer, GuideReward.Flyer) > 0, "The guide asks for a flyer before it gives one");
        Check(PaidBefore(GuideTask.BuyFurnitureWithRecycleCoin, GuideReward.RecycleCoin) >= dealPrice, "The guide does not pay for a deal");
        // Exactly level 2, so opening a topping earlier is a fault too.
        foreach (var topping in new[] { ToppingScriptableDictionary.Key.Chocolate, ToppingScriptableDictionary.Key.Cherries })
            Check(Levels.GetLevel(topping) == 2, $"The guide asks for {topping}, which does not open at level 2");

        // Adds up one kind of reward over the tasks in front of the given one, whose own reward is
        // left out. For a task that is not in the list, TakeWhile runs to the end and the sum
        // covers the whole guide.
        int PaidBefore(GuideTask task, GuideReward reward) =>
            tasks.TakeWhile(earlier => earlier.Key != task).Where(earlier => earlier.Reward == reward).Sum(earlier => earlier.RewardAmount);
    }
}
