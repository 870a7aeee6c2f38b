/*
 * Completes the guide's tasks by real play, such as buying, placing, serving, recycling and
 * naming, and checks how far the counter moves. Most tests prepare the save through Begin or
 * BeginRich and then pass an action to Do, which starts the task, performs the action and compares
 * the count. Steps that merely lead up to the action stay outside Do, so the count can be traced
 * to the one act that should matter. The helpers at the end wrap longer handling, such as dragging
 * a piece or serving an order, with the waits it needs.
 */
using Engine;
using Player;
using Vesk.Isometric;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Vesk.Tutorial.FeatureGuide.Feature.Id;

namespace Brambleway.Tests;

/// <summary>Each kind of task is completed by doing what it asks.</summary>
public sealed class GuideTaskTests : GuideTest
{
    private const string Confirm = "EditFlippableFurnitureContextMenu/Container/Confirm";

    /// <summary>
    /// Belongs to the current feature, so its meaning changes with each StartFeature.
    /// </summary>
    private int Count => Guide.GetDoneCurrentFeatureTaskAmount();

    [Fact]
    public void Tasks_of_the_hud_and_the_menu()
    {
        // The jar needs coins before the start, or there would be nothing to collect.
        Begin(Id.None, prepare: () => Get<TipJar.TipCoinPersistence>().Value = 40);

        Do(Id.GetCoinFromTipJar, () => Tap("TipJar", "OriginCoinButton"));
        Do(Id.NamingCafe, () => Type("CafeNameInputField", " "));
        // Writing the level straight into the save doesn't count here. Serving_a_wild_animal shows
        // the task counted when experience brings the level.
        Do(Id.LevelUp2, () => Get<User.LevelPersistence>().Value = 1, counts: 0);
        // The catalogue is opened before the task starts, because it is leaving it that counts.
        Tap("DropDownMenu/Button", "CatalogButton");
        Do(Id.LookAroundCatalog, Back);
        Tap("DropDownMenu/Button", "CaptureButton");
        Do(Id.CaptureScreen, () => Tap("ShutterButton"));
        Do(Id.CaptureScreen1Repeat1 + 26, () => Tap("ShutterButton"));
    }

    /// <summary>
    /// Enter with nothing typed confirms the old name and counts. Escape brings the old name back
    /// and doesn't count. Typed text replaces the old name instead of being added to it.
    /// </summary>
    [Theory]
    [InlineData("Scoops", "", EditKey.Enter, "Scoops", 1)]
    [InlineData("Scoops", "Sundae", EditKey.Escape, "Scoops", 0)]
    [InlineData("Scoops", "Sundae", EditKey.Enter, "Sundae", 1)]
    public void A_name_of_the_cafe_counts_when_it_is_given_or_confirmed(string before, string typed, EditKey end, string after, int count)
    {
        Begin(Id.NamingCafe, prepare: () => Get<Cafe.NamePersistence>().Value = before);
        // A name that was there before the task is not enough by itself.
        Assert.Equal(0, Count);
        Play.Tap("CafeNameInputField");
        Play.Stage.Keyboard.Type(typed);
        Play.Stage.Keyboard.Press(end);
        Assert.Equal((count, after), (Count, Get<Cafe.NamePersistence>().Value));
        Assert.Equal(after, ((TextField)Play.Find("CafeNameInputField")).Text);
    }

    [Fact]
    public void Tasks_of_the_album()
    {
        Begin(Id.None, prepare: () => Play.Application.GivePet(Breed.Goldie));

        Tap("DropDownMenu/Button", "AlbumButton");
        Do(Id.NamingAnimalFriend, () => Type(Play.Find("Windows").GetBelow<PetNameInputField>().First().Object));
        Do(Id.LookAroundAlbum, Back);
    }

    [Fact]
    public void Tasks_of_the_shop()
    {
        BeginRich(level: 2);

        Play.OpenShop(ShopTab.Id.IceCream);
        Do(Id.BuyChocolateCherryTopping, () => Buy("ChocolateTopping"));
        Buy("CherriesTopping");
        // Do leaves its task running, so a second topping adds to the first.
        Assert.Equal(2, Count);
        Do(Id.UpgradeAnything, () => Buy("TrashCanUpgrade"));
        Tap("BuffTitle");
        Do(Id.BuyCafeDeco, () => Buy("Cactus1Deco"));
        Tap("FurnitureTitle");
        // The same purchase serves three tasks in turn, as Do starts the count afresh for each.
        foreach (var task in new[] { Id.GetNewFurniture1, Id.GetNewFurniture3, Id.GetNewFurniture3Repeat1 })
            Do(task, () => Buy("GreenMatRow"));
        for (var i = 0; i < 3; i++)
            Buy("GreenMatRow");
        // One purchase in the loop above and three here make four, but the count stops at the
        // amount the task asks for.
        Assert.Equal(3, Count);

        Tap("TodayTitle");
        // Both deals are bought under the same task, and the first must leave it at 0.
        Do(Id.BuyFurnitureWithRecycleCoin, () => Buy("Deal8"), counts: 0);
        Do(Id.BuyFurnitureWithRecycleCoin, () => Buy("Deal0"));
    }

    /// <summary>
    /// A shop gift box counts for the repeat task and is also remembered for OpenGiftBox, which
    /// then starts at 1. A clover box from the shop is remembered for OpenCloverBoxAtShop but
    /// leaves OpenCloverBox1Repeat1 at 0. That one counts the box found in the world, which is
    /// remembered for OpenGiftBox too.
    /// </summary>
    [Theory]
    [InlineData(Id.OpenGiftBox, "ShopRandomBox", 1, Id.OpenCloverBoxAtShop, 0)]
    [InlineData(Id.OpenGiftBox1Repeat1, "ShopRandomBox", 1, Id.OpenGiftBox, 1)]
    [InlineData(Id.OpenCloverBoxAtShop, "ShopCloverBox", 1, Id.OpenGiftBox, 0)]
    [InlineData(Id.OpenCloverBox1Repeat1, "ShopCloverBox", 0, Id.OpenCloverBoxAtShop, 1)]
    [InlineData(Id.OpenCloverBox1Repeat1, "World", 1, Id.OpenGiftBox, 1)]
    public void A_box_counts_now_and_is_remembered_for_its_first_task(Id task, string box, int counts, Id later, int countsLater)
    {
        Begin(task);
        if (box == "World")
            Play.Travel(WildlifeArea.Id.WindBlowBench);
        else
            Play.OpenShopAt(ShopTab.Id.Today);

        Tap(box == "World" ? "RandomBoxSpawner1/RandomBox/Body" : $"{box}/Buttons/Claim");
        Play.Wait(seconds: 12);
        Assert.Equal(counts, Count);
        // From here on Count reads the later task, which shows what was remembered while another
        // one was running.
        Guide.StartFeature(later);
        Assert.Equal(countsLater, Count);
    }

    [Theory]
    [InlineData(Id.BuyFence, Id.PlaceFence, Id.PlaceNewFence1Repeat1, "Fence")]
    [InlineData(Id.BuyTile, Id.PlaceTile, Id.PlaceNewTile1Repeat1, "Tile")]
    public void Fences_and_tiles_are_bought_and_placed(Id buy, Id place, Id buyAndPlace, string kind)
    {
        BeginRich(level: 1);
        // Moves each new piece four cells on, to columns 6, 10, 14 and 18, so that none lands on
        // another.
        var placed = 0;
        void BuySome()
        {
            Play.OpenShop(ShopTab.Id.Furniture);
            Buy($"{kind}Slot0");
            Buy($"{kind}Slot0");
            Back();
        }

        void PlaceOne()
        {
            Tap("EditButton", $"<word={kind}s>");
            Tap(Play.Get<BaseEditor>().CurrentTab!.Object.GetBelow<HitArea>().First(area => area.Object is StockCard).Object.Name);
            DragHeldTo(6 + 4 * placed++, 6);
            Tap($"Edit{kind}ContextMenu/Container/Confirm", "DoneButton");
        }

        if (kind == "Tile")
            PutAwayTheLawn();
        Do(buy, BuySome);
        Do(place, PlaceOne);
        // This piece was bought before the task began, so placing it doesn't count. After BuySome,
        // with the task still current, the next one does, even though Do starts the same task
        // again. The last piece was bought under the previous task and so leaves the following one
        // at 0.
        Do(buyAndPlace, PlaceOne, counts: 0);
        BuySome();
        Do(buyAndPlace, PlaceOne);
        Do(buyAndPlace + 1, PlaceOne, counts: 0);
    }

    [Theory]
    [InlineData(Id.PlaceFence, Achievement.Id.Fence)]
    [InlineData(Id.PlaceTile, Achievement.Id.Tile)]
    public void What_stands_already_counts_once_it_is_moved(Id task, Achievement.Id achievement)
    {
        Begin(task);
        Tap("EditButton", $"<word={achievement}s>");
        // Selecting and confirming without a move must give neither progress nor the achievement.
        PutDown(static () => { });
        Assert.Equal((0, false), (Count, Play.HasAchieved(achievement)));
        PutDown(() => DragHeldTo(6, 6));
        Assert.Equal((1, true), (Count, Play.HasAchieved(achievement)));

        // The name of the achievement also forms the path of the menu, so the two have to match.
        void PutDown(Action move)
        {
            Editable standing = task == Id.PlaceFence
                ? Get<FenceGameObjectList>().All().First()
                : Get<TileGameObjectList>().PlacedIn(MyArea.Id.Default).First();
            standing.ForceSelect();
            Play.Wait(seconds: .5);
            move();
            Tap($"Edit{achievement}ContextMenu/Container/Confirm");
        }
    }

    [Theory]
    [InlineData(Id.TryRecycle1, Id.OpenNewMyArea1)]
    [InlineData(Id.TryRecycle1Repeat1, Id.OpenNewMyArea1Repeat1)]
    public void Recycling_and_buying_a_yard(Id recycle, Id yard)
    {
        // The bench must stand before the game begins, as it is recycled at the end.
        new Gardener(Play.Application).Put(Furniture.Id.Bench1, 4, 14);
        BeginRich(level: 1);

        Tap("EditButton");
        Do(yard, () => BuyYard(MyArea.Id.BuyableArea8));
        // Buying a yard also completes the tasks to buy a fence and a tile. Each purchase takes a
        // different yard, since one that is owned can't be bought again.
        Do(Id.BuyFence, () => BuyYard(MyArea.Id.BuyableArea1));
        Do(Id.BuyTile, () => BuyYard(MyArea.Id.BuyableArea2));
        Tap("DoneButton");
        Play.Find("Bench1").Get<FurnitureGameObject>().ForceSelect();
        Play.Wait(seconds: .5);
        Tap("EditableContextMenu/Container/Edit");
        Play.TapRecycle();
        // The task starts just before the answer is given, so opening the dialog can't be what
        // counts.
        Do(recycle, () => Tap("RecycleDialog/Container/Panel/Answers/OriginCoin"));
    }

    [Theory]
    [InlineData(Id.SellIceCreamToCheez, Breed.Cheese, 1)]
    [InlineData(Id.SellIceCreamToCheez, Breed.Goldie, 0)]
    [InlineData(Id.SellIceCream3, Breed.Cheese, 1)]
    [InlineData(Id.SellIceCream7, Breed.Cheese, 1)]
    [InlineData(Id.SellIceCream1AfterBuyDeco, Breed.Cheese, 1)]
    [InlineData(Id.SellIceCream5Repeat1, Breed.Cheese, 1)]
    [InlineData(Id.LevelUp2, Breed.Cheese, 1)]
    [InlineData(Id.BeFriends1Repeat1, Breed.Goldie, 1)]
    public void Serving_a_wild_animal(Id task, Breed guest, int counts)
    {
        // One point short of the next level, so that a single serving raises it, which LevelUp2
        // needs.
        Begin(task, prepare: () => Get<User.ExperiencePersistence>().Value = Get<User.ExperiencePersistence>().RequiredAccExp - 1);
        Play.Travel(WildlifeArea.Id.WindBlowBench);
        Play.TakeOrder(guest);

        Serve();
        Assert.Equal(counts, Count);
    }

    [Theory]
    [InlineData(Id.BeFriendsWithDodo, Breed.DoDo)]
    [InlineData(Id.BeFriendsWithNugget, Breed.Nugget)]
    public void Taming_counts_only_for_the_named_animal(Id task, Breed friend)
    {
        BeginRich(level: 7);
        // With all flavours and toppings owned, whatever the animal orders can be made.
        new IceCreamScriptableDictionary().KeysToList().ForEach(flavor => Get<IceCreamPersistence>().SetOwn(flavor));
        new ToppingScriptableDictionary().KeysToList().ForEach(topping => Get<ToppingPersistence>().SetOwn(topping));
        // Gaining a different friend must leave the count alone.
        Do(task, () => Play.Get<PetCreator>().Create(Breed.Goldie), counts: 0);
        var animal = Play.Wild(friend);
        Play.Travel(animal.Object.GetAbove<WildlifeAreaGameObject>()!.Id);
        animal.Hunger = 1;
        // One point short of friendship, so the serving inside Do is what tames the animal. It is
        // hidden and shown after the values are set, so that it comes on with them.
        animal.Friendship = Get<BreedScriptableDictionary>().Get(friend).Friendship - 1;
        animal.Hide();
        animal.Show();
        Play.TakeOrder(friend);

        Do(task, Serve);
    }

    [Theory]
    [InlineData(Id.UseCatnipOrDogSnack)]
    [InlineData(Id.LevelUpFriend)]
    [InlineData(Id.LevelUpFriend1Repeat1)]
    public void A_pet_gets_a_snack_and_levels_up(Id task)
    {
        new Gardener(Play.Application).Put(Furniture.Id.GreenMat, 4, 14);
        var record = Play.Application.GivePet(Breed.Goldie);
        // One point short of the pet's next level, so that the snack is enough to reach it.
        record.Friendship = Get<Pet>().GetRequiredAccFriendship(record) - 1;
        Begin(task);
        // Receiving snacks is not using them.
        Do(task, () => Get<DogSnack.AmountPersistence>().AddValue(3), counts: 0);
        var cook = new Cook(Play);
        cook.Welcome(Play.Seated(Breed.Goldie), Recipes.WindBlowBench[0]);
        cook.MakeOrder();
        // The order is made ready beforehand. Handing it over is the act that counts.
        cook.AddTopping(ToppingScriptableDictionary.Key.DogSnack, 1);

        Do(task, () =>
        {
            cook.HandOver();
            Play.Wait(seconds: 8);
        });
    }

    [Fact]
    public void A_flyer_is_handed_out()
    {
        Begin(Id.UseFlyer, prepare: () => Get<FlyerPersistence>().Value = 1);
        Play.Travel(WildlifeArea.Id.WindBlowBench);
        Play.Wild(Breed.Cheese).Hunger = 0;
        Play.Wild(Breed.Cheese).Hide();
        Play.Wild(Breed.Cheese).Show();
        // The animal is tapped before the task starts, so the count comes from the flyer button.
        Play.TapWild(Breed.Cheese);

        Do(Id.UseFlyer, () => Tap(nameof(FlyerButton)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_two_friends_lie_down_on_the_bed(bool stoodBefore)
    {
        new Gardener(Play.Application).Put(Furniture.Id.GreenMat, 4, 14);
        // Either the bed stands before the game begins, and the task is done without an act, or it
        // waits in the inventory and is placed by hand.
        if (stoodBefore)
            new Gardener(Play.Application).Put(Furniture.Id.NuggetBed, 14, 4);
        else
            Get<Furniture>().Give(Furniture.Id.NuggetBed);
        Breed[] friends = [Breed.DoDo, Breed.Nugget];
        Begin(Id.PlaceNuggetBed, prepare: () => Array.ForEach(friends, breed => Play.Application.GivePet(breed)));

        if (!stoodBefore)
            Tap("EditButton", "NuggetBedCard", Confirm);

        Assert.Equal(1, Count);
        Assert.All(friends, breed => Assert.Equal(Furniture.Id.NuggetBed, Play.Seated(breed).Attachable!.Id));

        // Later, friends find their seats as usual.
        var seating = Play.Get<PetAttacher>();
        // One friend is sent off the bed to see that it settles again. Edit mode is left first,
        // and after 20 seconds nobody may still be waiting for a seat.
        seating.Detach(Get<Pet>().Find(Breed.DoDo)!);
        if (!stoodBefore)
            Tap("DoneButton");
        Play.Wait(seconds: 20);
        Assert.Empty(seating.Waiting);
    }

    /// <summary>There is only one such bed, so without it the list would never go on.</summary>
    [Fact]
    public void The_bed_task_is_done_when_the_bed_was_recycled_instead()
    {
        Get<Furniture>().Give(Furniture.Id.NuggetBed);
        Begin(Id.PlaceNuggetBed);
        Tap("EditButton", "NuggetBedCard");

        Play.TapRecycle();
        Tap("RecycleDialog/Container/Panel/Answers/OriginCoin");
        Assert.Equal(1, Count);
    }

    /// <summary>
    /// Sets the level and fills three purses, so that a purchase can't fail for want of money. No
    /// feature is running yet. Do starts it.
    /// </summary>
    private void BeginRich(int level) => Begin(Id.None, prepare: () =>
    {
        GameStates.SetLevel(Play.Application, level);
        Get<CoinPersistence>().Value = Get<CloverPersistence>().Value = Get<RecycleCoinPersistence>().Value = 50_000;
    });

    /// <summary>
    /// Expects the task to stand at 0 when it starts, so one that is already fulfilled by the save
    /// fails here before the act. The task is part of the compared pair so that a failure names it.
    /// </summary>
    private void Do(Id task, Action act, int counts = 1)
    {
        Guide.StartFeature(task);
        Assert.Equal((task, 0), (task, Count));
        act();
        Assert.Equal((task, counts), (task, Count));
    }

    private void Buy(string card)
    {
        Play.Buy(card);
        Play.Wait(seconds: 2.5);
    }

    private void BuyYard(MyArea.Id yard)
    {
        Play.TapSaleSign(yard);
        Play.Wait(seconds: .5);
        Tap("DiscountRewardAdsDialog/Container/Panel/Offer/Prices/Full/OriginPrice");
        Assert.True(Get<MyArea>().IsOwn(yard));
        Play.Wait(seconds: 2);
    }

    /// <summary>
    /// Takes up the laid tiles through the menu: one is selected, the selection is widened to all,
    /// and they go into storage. It needs at least one tile in the yard, since First throws on
    /// none.
    /// </summary>
    private void PutAwayTheLawn()
    {
        Tap("EditButton", "<word=Tiles>");
        Get<TileGameObjectList>().PlacedIn(MyArea.Id.Default).First().ForceSelect();
        Play.Wait(seconds: .7);
        Tap("EditTileContextMenu/Container/SelectAll", "EditOldBoxConfirmContextMenu/Container/OldBox", "DoneButton");
    }

    /// <summary>The cell is counted from the front corner of the yard.</summary>
    private void DragHeldTo(int x, int y)
    {
        Play.Paint();
        // The piece selected last is the one that is held.
        var held = Play.Get<Vesk.Event.SelectSubject>().Selected[^1].Get<Editable>();
        var camera = Play.Get<MainCamera>().Camera;
        var cells = Yard.Of(MyArea.Id.Default).Cells;
        // Adding .5 before the cast rounds to the nearest cell for edges that aren't negative: an
        // edge at 3.5 becomes 4, and x = 6 then means cell 10.
        var to = Isometric.PositionOf(new((int)(cells.Left + .5f) + x, (int)(cells.Bottom + .5f) + y));
        var from = camera.WorldToWindow(held.GetSpriteCenter());
        // The pointer grips the middle of the picture, which is not the point that decides the
        // cell. The drag therefore covers the distance between the piece's position and the cell,
        // rather than ending on the cell itself.
        Play.Drag(from, from + camera.WorldToWindow(to) - camera.WorldToWindow(held.Object.WorldPosition));
        Play.Wait(seconds: .3);
    }

    /// <summary>
    /// The guest's order must have been taken before. The long wait lets the effects of the serving
    /// arrive before the count is read.
    /// </summary>
    private void Serve()
    {
        var cook = new Cook(Play);
        cook.Enter();
        cook.MakeOrder();
        cook.HandOver();
        Play.Wait(seconds: 10);
    }

    private void Type(string field, string text) => Type(Play.Find(field), text);

    /// <summary>
    /// Ends with Enter, since a name counts when it is confirmed.
    /// </summary>
    private void Type(SceneObject field, string text = "Pip")
    {
        Play.TapAt(Play.PixelOf(field.Get<HitArea>()));
        Play.Stage.Keyboard.Type(text);
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Play.Wait(seconds: .5);
    }
}
