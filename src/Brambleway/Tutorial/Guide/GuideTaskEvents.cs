/*
 * Ties events of the game to the tasks of the guide. Rows pairs a task with a stream stripped down
 * to a bare signal, and IsMeantFor tells whether a row holds for a given feature. DoneBefore
 * covers what no event will report any more: it reads levels, ownership and stored flags to find
 * what was done before the task became current. A row with a flag names something to remember, and
 * IsSet reads it back, both in the filters of Rows and in IsDoneBefore. This class only reads the
 * flags, so whoever subscribes to the rows has to store them.
 */
using Vesk.Engage;
using Vesk.Event;
using Vesk.Persistence;
using Vesk.Tutorial;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Vesk.Tutorial.FeatureGuide.Feature.Id;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>What counts for each task of the guide. The first task of a repeat family stands for all of them.</summary>
public sealed class GuideTaskEvents(
    TipJar.TakeCoinOutSubject tips,
    Paw.TakeIceCreamSubject handOvers,
    CafeNameInputField.EditSubject cafeNames,
    PetNameInputField.EditSubject petNames,
    Album.CloseSubject albumCloses,
    Catalog.CloseSubject catalogCloses,
    PetCreator.TamingSubject tamings,
    Pet.LevelUpSubject petLevels,
    IGuest.PromoteSubject flyers,
    Furniture.CreateSubject newFurniture,
    Furniture.PlaceSubject placedFurniture,
    Fence.CreateSubject newFences,
    Fence.PlaceSubject placedFences,
    Tile.CreateSubject newTiles,
    Tile.PlaceSubject placedTiles,
    MyArea.ContractCompleteSubject newYards,
    Recycle.RecycleSubject recycled,
    ShopRandomBox.RewardSubject shopBoxes,
    WorldRandomBox.RewardSubject parkBoxes,
    ShopCloverBox.RewardSubject cloverBoxes,
    ShopFurnitureSpecialDeal.PurchaseCompleteSubject deals,
    ScreenCapture.CaptureButtonPressSubject photos,
    User.LevelPersistence level,
    ToppingPersistence toppings,
    Deco.Persistence decos,
    Catnip.AmountPersistence catnip,
    DogSnack.AmountPersistence dogSnacks,
    OfflinePartTimer.LevelPersistence partTimerLevel,
    Catnip.LevelPersistence catnipLevel,
    DogSnack.LevelPersistence dogSnackLevel,
    TrashCan.LevelPersistence trashCanLevel,
    Preferences preferences,
    Pet pet,
    WildlifeList wildlifeList,
    Furniture furniture,
    MyArea myArea)
{
    /// <summary>
    /// Named by the rows of both the shop box and the park box, which hold during every task.
    /// OpenGiftBox is thus done on arrival if either box was opened earlier.
    /// </summary>
    public const string GiftBoxOpenedKey = "IsGiftBoxFirstOpen";
    /// <summary>
    /// Only the shop's clover box raises this flag. An opened gift box doesn't complete
    /// OpenCloverBoxAtShop.
    /// </summary>
    public const string CloverBoxOpenedKey = "IsCloverBoxFirstOpen";
    /// <summary>
    /// Its row holds only while the family of PlaceNewFence1Repeat1 is current. Placing a fence
    /// then counts if the fence was moved and this flag is set, so moving an old fence without
    /// buying one counts nothing. The text is a storage key: changing it loses sight of the stored
    /// value.
    /// </summary>
    public const string FenceBoughtKey = "RepeatedFeatureIsBuyNewFence";
    /// <summary>
    /// Works for tiles as the fence flag does for fences, and RepeatedFeatureGuideFeatureHandler
    /// uses the same two texts.
    /// </summary>
    public const string TileBoughtKey = "RepeatedFeatureIsBuyNewTile";

    /// <summary>
    /// Both the event filter and DoneBefore use this list. A player who owns only chocolate starts
    /// with 1, and the cherries bring the second unit. Its length has to match the Times: 2 of that
    /// task in GuideTasks.
    /// </summary>
    private static readonly Topping[] SweetToppings = [Topping.Chocolate, Topping.Cherries];

    /// <summary>
    /// Shared by the merged stream of UpgradeAnything and by its check for earlier upgrades, so a
    /// level added here is covered by both.
    /// </summary>
    private readonly IntPersistence[] upgrades = [partTimerLevel, catnipLevel, dogSnackLevel, trashCanLevel];

    /// <summary>While its task is current, an event counts one unit, or sets a stored flag that others ask for.</summary>
    public IEnumerable<Row> Rows =>
    [
        On(Id.GetCoinFromTipJar, tips),
        On(Id.SellIceCreamToCheez, handOvers, static taken => taken.Guest is Wildlife { Breed: Breed.Cheese }),
        On(Id.NamingCafe, cafeNames),
        On(Id.GetNewFurniture1, newFurniture),
        On(Id.LevelUp2, level.ValueChangeAsObservable.Where(static change => change.To == 2)),
        On(Id.BuyChocolateCherryTopping, toppings.OwnAsObservable.Where(SweetToppings.Contains)),
        On(Id.OpenNewMyArea1, newYards),
        On(Id.LookAroundAlbum, albumCloses),
        On(Id.SellIceCream3, handOvers),
        On(
            Id.UseCatnipOrDogSnack,
            catnip.ValueChangeAsObservable.Merge(dogSnacks.ValueChangeAsObservable).Where(static stock => stock.To < stock.From)),
        On(Id.OpenGiftBox, shopBoxes),
        On(Id.OpenGiftBox, parkBoxes),
        On(Id.BuyFence, newFences),
        On(Id.PlaceFence, placedFences, static placed => placed.IsMoved),
        On(Id.BuyTile, newTiles),
        On(Id.PlaceTile, placedTiles, static placed => placed.IsMoved),
        On(Id.UseFlyer, flyers),
        On(Id.BeFriendsWithDodo, tamings, static tamed => tamed.Breed == Breed.DoDo),
        On(Id.BeFriendsWithNugget, tamings, static tamed => tamed.Breed == Breed.Nugget),
        On(Id.PlaceNuggetBed, placedFurniture, static placed => placed.GameObject.Id == Furniture.Id.NuggetBed),
        On(Id.PlaceNuggetBed, recycled, _ => IsBedPlacedOrGone),
        On(Id.NamingAnimalFriend, petNames),
        On(Id.OpenCloverBoxAtShop, cloverBoxes),
        On(Id.BuyCafeDeco, decos.OwnAsObservable),
        On(Id.SellIceCream1AfterBuyDeco, handOvers),
        On(Id.GetNewFurniture3, newFurniture),
        On(Id.TryRecycle1, recycled),
        On(Id.BuyFurnitureWithRecycleCoin, deals, static deal => deal.PaymentMethod == PaymentMethod.RecycleCoin),
        On(Id.LookAroundCatalog, catalogCloses),
        On(Id.SellIceCream7, handOvers),
        On(Id.LevelUpFriend, petLevels),
        On(Id.UpgradeAnything, Observable.Merge(upgrades.Select(static upgrade => upgrade.ValueChangeAsObservable))),
        On(Id.CaptureScreen, photos),

        On(Id.GetNewFurniture3Repeat1, newFurniture),
        On(Id.CaptureScreen1Repeat1, photos),
        On(Id.PlaceNewFence1Repeat1, placedFences, placed => placed.IsMoved && IsSet(FenceBoughtKey)),
        On(Id.SellIceCream5Repeat1, handOvers),
        On(Id.OpenGiftBox1Repeat1, shopBoxes),
        On(Id.OpenGiftBox1Repeat1, parkBoxes),
        On(Id.PlaceNewTile1Repeat1, placedTiles, placed => placed.IsMoved && IsSet(TileBoughtKey)),
        On(Id.BeFriends1Repeat1, tamings),
        On(Id.OpenCloverBox1Repeat1, shopBoxes),
        On(Id.OpenCloverBox1Repeat1, parkBoxes),
        On(Id.TryRecycle1Repeat1, recycled),
        On(Id.LevelUpFriend1Repeat1, petLevels),
        On(Id.OpenNewMyArea1Repeat1, newYards),

        // Boxes that are opened during any task count for their first tasks.
        On(null, shopBoxes, flag: GiftBoxOpenedKey),
        On(null, parkBoxes, flag: GiftBoxOpenedKey),
        On(null, cloverBoxes, flag: CloverBoxOpenedKey),
        On(Id.PlaceNewFence1Repeat1, newFences, flag: FenceBoughtKey),
        On(Id.PlaceNewTile1Repeat1, newTiles, flag: TileBoughtKey),
    ];

    /// <summary>The bed is a present: a player who has recycled it never gets another, and the list has to go on.</summary>
    private bool IsBedPlacedOrGone => !furniture.IsInInventory(Furniture.Id.NuggetBed);

    /// <summary>How much the player did before the task became current. A task that can no longer be done counts as done.</summary>
    public int DoneBefore(Id task) => task switch
    {
        Id.BuyChocolateCherryTopping => SweetToppings.Count(toppings.IsOwn),
        _ => IsDoneBefore(task) ? 1 : 0,
    };

    /// <summary>
    /// Tasks that ask for a state the player may already have reached are listed here; otherwise
    /// they could wait for an event that doesn't come again. Someone at level 5 has passed
    /// LevelUp2, whose event fires only on a change to exactly 2. Tasks that can run out, such as
    /// buying yards or taming friends, count as done once nothing is left. LevelUpFriend1Repeat1
    /// needs both conditions, because an untamed animal could still become a friend with levels to
    /// gain. The rest, such as selling ice cream, give false and start from zero.
    /// </summary>
    private bool IsDoneBefore(Id task) => task switch
    {
        Id.SellIceCreamToCheez => pet.IsOwn(Breed.Cheese) || wildlifeList.Find(Breed.Cheese) is { IsTookFirstOrder: true },
        Id.LevelUp2 => level.Value >= 2,
        Id.BeFriendsWithDodo => pet.IsOwn(Breed.DoDo),
        Id.BeFriendsWithNugget => pet.IsOwn(Breed.Nugget),
        Id.PlaceNuggetBed => IsBedPlacedOrGone,
        Id.OpenGiftBox => IsSet(GiftBoxOpenedKey),
        Id.OpenCloverBoxAtShop => IsSet(CloverBoxOpenedKey),
        Id.BuyCafeDeco => decos.Available.Count > 0,
        Id.LevelUpFriend => pet.All.Any(record => pet.GetPetLevel(record) > 1),
        Id.UpgradeAnything => upgrades.Any(static upgrade => upgrade.Value != upgrade.GetDefault()),
        Id.OpenNewMyArea1 or Id.OpenNewMyArea1Repeat1 => myArea.IsAllContract(),
        Id.BeFriends1Repeat1 => wildlifeList.IsAllTamed(),
        Id.LevelUpFriend1Repeat1 => wildlifeList.IsAllTamed() && pet.IsAllMaxLevel(),
        _ => false,
    };

    /// <summary>
    /// A key that was never stored reads as false, so a new player starts with no flag set.
    /// </summary>
    private bool IsSet(string key) => preferences.Get(key, false);

    /// <summary>
    /// The filter runs before AsUnitObservable, because the payload it looks at is gone afterwards.
    /// Without a filter each event passes. Several rows may name the same task: OpenGiftBox has one
    /// for each kind of box, and either one counts. A null task makes the row hold throughout the
    /// guide.
    /// </summary>
    private static Row On<T>(Id? task, Subject<T> subject, Func<T, bool>? isMeant = null, string? flag = null) =>
        new(task, (isMeant == null ? subject.Stream : subject.Stream.Where(isMeant)).AsUnitObservable(), flag);

    /// <summary>
    /// For streams that were already filtered or merged, such as changes of a stock, and which are
    /// no Subject. These rows always have a task and carry no flag.
    /// </summary>
    private static Row On<T>(Id task, R3.Observable<T> stream) => new(task, stream.AsUnitObservable());

    /// <summary>Without a task, it holds during every task.</summary>
    public readonly record struct Row(Id? Task, R3.Observable<R3.Unit> Event, string? Flag = null)
    {
        /// <summary>
        /// Compares with the feature's Kind and not with its own id, so that a single row serves
        /// all repetitions of a family.
        /// </summary>
        public bool IsMeantFor(FeatureGuide.Feature feature) => Task == null || Task == feature.Kind;
    }
}
