/*
 * Turns the guide's current task into taps. Plan maps the task to an action, or to null when it
 * has none or cannot be done yet, and the task's errand is due while there is an action. Each call
 * of Plan also sets the savings of the shopper and the preferences of the waiter, so a task
 * without an action still steers them. A separate errand claims the reward once the task is done.
 */
using Brambleway;
using Vesk.Tutorial;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Task = Vesk.Tutorial.FeatureGuide.Feature.Id;

namespace Player;

/// <summary>Does the guide's current task and claims its reward. Tasks without a case here are completed by normal play.</summary>
public sealed class GuideFollower(ScenePlayer play, Hand hand, Shopper shopper, Decorator decorator, Waiter waiter)
{
    /// <summary>A player serves a guest or two between the tasks.</summary>
    private const double RestSeconds = 45;

    /// <summary>
    /// The plan is made once for the check and again for the run, so a run relies on the check
    /// having just passed: a null plan would throw.
    /// </summary>
    public Errand[] Errands =>
    [
        new("Guide's reward", Guide.IsAllCurrentFeatureTaskDone, Claim),
        new("Guide's task", () => Plan() != null, () => Plan()!(), RestSeconds),
    ];

    private FeatureGuide Guide => play.Get<FeatureGuide>();

    private void Claim()
    {
        hand.Tap(nameof(FeatureGuideButton), "GuideClaimButton");
        play.Wait(seconds: 3);
    }

    /// <summary>Null while the task cannot be done yet.</summary>
    private Action? Plan()
    {
        var task = GuideTasks.KindOf(Guide.CurrentFeature?.Key ?? Task.None);
        SetPriorities(task);
        // A case whose when clause fails falls through to the last arm and gives null, so the task
        // waits for a later check.
        return task switch
        {
            Task.GetCoinFromTipJar => () => hand.Tap("TipJar", "OriginCoinButton"),
            Task.NamingCafe => () => hand.Type(play.Find(nameof(CafeNameInputField)), "Scoops"),
            Task.GetNewFurniture1 or Task.GetNewFurniture3 or Task.GetNewFurniture3Repeat1 =>
                shopper.AffordableFurnitureBox() is { } box ? () => shopper.Buy(box) : null,
            Task.OpenNewMyArea1 or Task.OpenNewMyArea1Repeat1 when decorator.CanPayYard => decorator.BuyYard,
            Task.LookAroundAlbum => () => OpenFromMenu(nameof(AlbumButton)),
            Task.LookAroundCatalog => () => OpenFromMenu(nameof(CatalogButton)),
            Task.NamingAnimalFriend => NameFriend,
            Task.CaptureScreen or Task.CaptureScreen1Repeat1 => TakePhoto,
            Task.OpenGiftBox or Task.OpenGiftBox1Repeat1 => Spin<ShopRandomBox>(),
            Task.OpenCloverBoxAtShop => Spin<ShopCloverBox>(),
            Task.BuyFence => Buy("FenceSlot0"),
            Task.BuyTile => Buy("TileSlot0"),
            Task.PlaceFence or Task.PlaceNewFence1Repeat1 => () => BuyAndPlaceFence(buy: task != Task.PlaceFence),
            Task.PlaceTile or Task.PlaceNewTile1Repeat1 => () => BuyAndPlaceTile(buy: task != Task.PlaceTile),
            Task.UseFlyer when waiter.CanHandOutFlyer => waiter.HandOutFlyer,
            Task.BuyCafeDeco => Buy("Cactus1Deco"),
            Task.TryRecycle1 or Task.TryRecycle1Repeat1 => decorator.Recycle,
            Task.BuyFurnitureWithRecycleCoin => Buy("Deal5"),
            Task.UpgradeAnything => Buy("TrashCanUpgrade"),
            _ => null,
        };
    }

    /// <summary>
    /// Sets all three values on each call, so nothing from an earlier task lingers. The savings are
    /// the price of a yard while one is needed and still to be had, otherwise 0.
    /// </summary>
    private void SetPriorities(Task task)
    {
        var needsYard = task is Task.OpenNewMyArea1 or Task.OpenNewMyArea1Repeat1 || decorator.IsFull;
        shopper.Savings = needsYard && !play.Get<MyArea>().IsAllContract() ? play.Get<MyArea>().GetOriginPrice() : 0;
        waiter.PrefersPets = task is Task.LevelUpFriend or Task.LevelUpFriend1Repeat1;
        waiter.Favorite = task switch
        {
            Task.SellIceCreamToCheez => Breed.Cheese,
            Task.BeFriendsWithDodo => Breed.DoDo,
            Task.BeFriendsWithNugget => Breed.Nugget,
            _ => null,
        };
    }

    /// <summary>
    /// The var pattern matches anything and just names the row, so CanPay alone decides. Nothing is
    /// bought until the returned action runs.
    /// </summary>
    private Action? Buy(string card) => shopper.Row(card) is var row && shopper.CanPay(row) ? () => shopper.Buy(row.Card) : null;

    /// <summary>
    /// Null until all slots are open. The card is looked up by the name of the box type, so
    /// renaming the type breaks the lookup.
    /// </summary>
    private Action? Spin<TBox>()
        where TBox : SlotBox =>
        play.Get<TBox>().SlotRewards.All(slot => slot.IsOpen) ? () => shopper.Buy(shopper.Card(typeof(TBox).Name)) : null;

    private void OpenFromMenu(string button)
    {
        hand.Tap(play.Find(nameof(DropDownMenu)), "Button");
        hand.Tap(button);
        play.Wait(seconds: 5);
    }

    private void NameFriend()
    {
        OpenFromMenu(nameof(AlbumButton));
        hand.Type(play.Find("Windows").GetBelow<PetNameInputField>().First().Object, "Biscuit");
    }

    private void TakePhoto()
    {
        OpenFromMenu(nameof(CaptureButton));
        hand.Tap("ShutterButton");
        play.Wait(seconds: 2);
    }

    private void BuyAndPlaceFence(bool buy)
    {
        if (Stock("FenceSlot0", buy) && play.Get<Fence>().InInventory is [.., var fence])
            decorator.Place<FenceTab>($"{fence.Id}", gap: 0);
    }

    private void BuyAndPlaceTile(bool buy)
    {
        // On an empty inventory MaxBy gives null, and no tile is replaced.
        if (Stock("TileSlot0", buy) && play.Get<Tile>().InInventory.MaxBy(tile => tile.InstanceId) is { } tile)
            decorator.ReplaceTile(tile.Id);
    }

    /// <summary>False if the bundle is needed and cannot be paid.</summary>
    private bool Stock(string card, bool isNeeded)
    {
        // No need for a bundle gives true without a purchase, a needed one that cannot be paid
        // gives false, and a payable one goes on to be bought.
        if (!isNeeded || Buy(card) is not { } buy)
            return !isNeeded;
        buy();
        hand.Back();
        return true;
    }
}
