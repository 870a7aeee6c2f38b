using Engine;
using Vesk.Engage;
using Vesk.Persistence;
using Vesk.Tutorial;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Vesk.Tutorial.FeatureGuide.Feature.Id;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Counts the tasks that a single action completes.</summary>
public sealed class FeatureGuideFeatureHandler : FeatureHandler
{
    public const string GiftBoxOpenedKey = "IsGiftBoxFirstOpen";
    public const string CloverBoxOpenedKey = "IsCloverBoxFirstOpen";

    [Inject] private readonly TipJar.TakeCoinOutSubject tipsTaken = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject served = null!;
    [Inject] private readonly CafeNameInputField.EditSubject cafeNamed = null!;
    [Inject] private readonly PetNameInputField.EditSubject petNamed = null!;
    [Inject] private readonly Album.CloseSubject albumClosed = null!;
    [Inject] private readonly Catalog.CloseSubject catalogClosed = null!;
    [Inject] private readonly PetCreator.TamingSubject tamed = null!;
    [Inject] private readonly Pet.LevelUpSubject petLevelledUp = null!;
    [Inject] private readonly IGuest.PromoteSubject promoted = null!;
    [Inject] private readonly Furniture.PlaceSubject furniturePlaced = null!;
    [Inject] private readonly Fence.CreateSubject fenceCreated = null!;
    [Inject] private readonly Fence.PlaceSubject fencePlaced = null!;
    [Inject] private readonly Tile.CreateSubject tileCreated = null!;
    [Inject] private readonly Tile.PlaceSubject tilePlaced = null!;
    [Inject] private readonly Recycle.RecycleSubject recycled = null!;
    [Inject] private readonly ShopRandomBox.RewardSubject shopBoxOpened = null!;
    [Inject] private readonly WorldRandomBox.RewardSubject worldBoxOpened = null!;
    [Inject] private readonly ShopCloverBox.RewardSubject cloverBoxOpened = null!;
    [Inject] private readonly ShopFurnitureSpecialDeal.PurchaseCompleteSubject dealBought = null!;
    [Inject] private readonly ScreenCapture.CaptureButtonPressSubject shutterPressed = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly ToppingPersistence toppings = null!;
    [Inject] private readonly Deco.Persistence decos = null!;
    [Inject] private readonly Catnip.AmountPersistence catnip = null!;
    [Inject] private readonly DogSnack.AmountPersistence dogSnacks = null!;
    [Inject] private readonly OfflinePartTimer.LevelPersistence partTimerLevel = null!;
    [Inject] private readonly Catnip.LevelPersistence catnipLevel = null!;
    [Inject] private readonly DogSnack.LevelPersistence dogSnackLevel = null!;
    [Inject] private readonly TrashCan.LevelPersistence trashCanLevel = null!;
    [Inject] private readonly Deco deco = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly WildlifeList wildlifeList = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly NuggetBedSeating seating = null!;

    private IntPersistence[] Upgrades => [partTimerLevel, catnipLevel, dogSnackLevel, trashCanLevel];

    private bool HasLevelledPet => pet.All.Any(record => pet.GetPetLevel(record) > 1);

    /// <summary>The bed is a present: a player who has recycled it never gets another, and the list has to go on.</summary>
    private bool IsBedPlacedOrGone => !furniture.IsInInventory(Furniture.Id.NuggetBed);

    protected override void Created()
    {
        base.Created();
        var giftBoxOpened = shopBoxOpened.Stream.AsUnitObservable().Merge(worldBoxOpened.Stream.AsUnitObservable());
        var bedPlaced = furniturePlaced.Stream.Where(static placed => placed.GameObject.Id == Furniture.Id.NuggetBed);

        DoneOn(Id.GetCoinFromTipJar, tipsTaken.Stream);
        DoneOn(Id.SellIceCreamToCheez, served.Stream.Where(static take => take.Guest is Wildlife { Breed: Breed.Cheese }));
        DoneOn(Id.NamingCafe, cafeNamed.Stream);
        DoneOn(Id.LevelUp2, level.ValueChangeAsObservable.Where(static change => change.To == 2));
        DoneOn(Id.LookAroundAlbum, albumClosed.Stream);
        DoneOn(Id.UseCatnipOrDogSnack, catnip.ValueChangeAsObservable.Merge(dogSnacks.ValueChangeAsObservable).Where(static stock => stock.To < stock.From));
        DoneOn(Id.BeFriendsWithDodo, tamed.Stream.Where(static record => record.breed == Breed.DoDo));
        DoneOn(Id.BeFriendsWithNugget, tamed.Stream.Where(static record => record.breed == Breed.Nugget));
        DoneOn(Id.PlaceNuggetBed, bedPlaced);
        DoneOn(Id.PlaceNuggetBed, recycled.Stream.Where(_ => IsBedPlacedOrGone));
        DoneOn(Id.OpenGiftBox, giftBoxOpened);
        DoneOn(Id.OpenCloverBoxAtShop, cloverBoxOpened.Stream);
        DoneOn(Id.BuyCafeDeco, decos.OwnAsObservable);
        DoneOn(Id.SellIceCream1AfterBuyDeco, served.Stream);
        DoneOn(Id.BuyFurnitureWithRecycleCoin, dealBought.Stream.Where(static deal => deal.PaymentMethod == PaymentMethod.RecycleCoin));
        DoneOn(Id.BuyFence, fenceCreated.Stream);
        DoneOn(Id.BuyTile, tileCreated.Stream);
        DoneOn(Id.UseFlyer, promoted.Stream);
        DoneOn(Id.LevelUpFriend, petLevelledUp.Stream.Where(_ => HasLevelledPet));
        DoneOn(Id.UpgradeAnything, Observable.Merge(Upgrades.Select(static upgrade => upgrade.ValueChangeAsObservable)));
        DoneOn(Id.CaptureScreen, shutterPressed.Stream);
        DoneOn(Id.LookAroundCatalog, catalogClosed.Stream);
        DoneOn(Id.PlaceFence, fencePlaced.Stream);
        DoneOn(Id.PlaceTile, tilePlaced.Stream);
        DoneOn(Id.NamingAnimalFriend, petNamed.Stream);

        While(toppings.OwnAsObservable, CountToppings, Id.BuyChocolateCherryTopping);
        Own(bedPlaced.Where(_ => Guide.CurrentFeature?.Key == Id.PlaceNuggetBed).Subscribe(placed => seating.SeatOnNewBed(placed.GameObject)));
        While(giftBoxOpened, () => SetFlag(GiftBoxOpenedKey, true));
        While(cloverBoxOpened.Stream, () => SetFlag(CloverBoxOpenedKey, true));
    }

    protected override void CheckAlreadyDone(FeatureGuide.Feature feature)
    {
        if (feature.Key == Id.BuyChocolateCherryTopping)
            CountToppings();
        if (!IsAlreadyDone(feature.Key))
            return;
        Guide.DoneCurrentFeatureTask(1);
        if (feature.Key == Id.PlaceNuggetBed)
            seating.SeatSoon();
    }

    private bool IsAlreadyDone(Id id) => id switch
    {
        Id.SellIceCreamToCheez => pet.IsOwn(Breed.Cheese) || wildlifeList.Find(Breed.Cheese) is { IsTookFirstOrder: true },
        Id.LevelUp2 => level.Value >= 2,
        Id.BeFriendsWithDodo => pet.IsOwn(Breed.DoDo),
        Id.BeFriendsWithNugget => pet.IsOwn(Breed.Nugget),
        Id.PlaceNuggetBed => IsBedPlacedOrGone,
        Id.OpenGiftBox => IsSet(GiftBoxOpenedKey),
        Id.OpenCloverBoxAtShop => IsSet(CloverBoxOpenedKey),
        Id.BuyCafeDeco => deco.GetOwnNum() > 0,
        Id.LevelUpFriend => HasLevelledPet,
        Id.UpgradeAnything => Upgrades.Any(static upgrade => upgrade.Value != upgrade.GetDefault()),
        _ => false,
    };

    private void DoneOn<T>(Id id, R3.Observable<T> happened) => While(happened, () => Guide.DoneCurrentFeatureTask(1), id);

    private void CountToppings() => Guide.DoneCurrentFeatureTask(new[] { Topping.Chocolate, Topping.Cherries }.Count(toppings.IsOwn));
}
