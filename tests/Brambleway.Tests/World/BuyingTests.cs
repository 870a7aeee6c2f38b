/*
 * Plays the purchase of yards: the signs in the editor, the price dialog, the advertisement, and
 * what a bought yard is fitted with. The constructor opens the park and waits two seconds; most
 * tests then call Arrange, because signs can be touched only in the editor, set the coins, and tap
 * a sign and a price. Signs reads which yards are on offer, and AssertFitted counts the fences and
 * tiles after a purchase. Two tests replace the player by another one, and each keeps the earlier
 * one in a using variable, so that Dispose has only the current one to end.
 */
using System.Numerics;
using Engine;
using Player;
using Vesk.Isometric;
using Vesk.Touch;

namespace Brambleway.Tests;

/// <summary>The yard behind the first one is for sale at 1,500 coins, or at 1,050 after an advertisement.</summary>
public sealed class BuyingTests : IDisposable
{
    private const MyArea.Id Behind = MyArea.Id.BuyableArea8;
    /// <summary>
    /// The path down to the two prices in the dialog; the tests add Full or Discounted to choose
    /// the one they tap.
    /// </summary>
    private const string Prices = "DiscountRewardAdsDialog/Container/Panel/Offer/Prices";

    private ScenePlayer play = new();

    public BuyingTests()
    {
        PlayScene.Open(play.Application);
        play.Wait(seconds: 2);
    }

    private MyArea Park => play.Application.Get<MyArea>();

    private CoinPersistence Coins => play.Application.Get<CoinPersistence>();

    [Fact]
    public void A_yard_is_bought_in_the_editor_by_those_who_can_pay()
    {
        Assert.Empty(Signs());
        Arrange();
        // One coin short of the price of 1,500. The tap must buy nothing and leave the dialog
        // open, since the next tap on the price comes without a new tap on the sign.
        Coins.Value = 1499;
        play.TapSaleSign(Behind);
        play.Wait(seconds: .5);
        play.Tap($"{Prices}/Full/OriginPrice");
        Assert.False(Park.IsOwn(Behind));

        Coins.Value = 1500;
        play.Tap($"{Prices}/Full/OriginPrice");
        Assert.True(Park.IsOwn(Behind));
        Assert.Equal(0, Coins.Value);
        AssertFitted();

        // The game is cut off at this moment.
        var saved = Directory.CreateDirectory(Path.Combine(play.DataFolder, "saved")).FullName;
        // Copies what is on disk right after the purchase, before any more time passes. Only the
        // files at the top of the folder are listed, so the new subfolder is not copied into
        // itself.
        foreach (var file in Directory.GetFiles(play.DataFolder))
            File.Copy(file, Path.Combine(saved, Path.GetFileName(file)));
        play.Wait(seconds: 2);
        // Two seconds later the container of the bought yard is inactive, so its sign is gone as
        // well: seven of the eight signs remain.
        Assert.Null(play.Find($"{Behind}").FindActive("Container"));
        Assert.Equal(7, Signs().Length);
        Assert.True(play.Get<MainCamera>().Camera.Sight.Contains(Isometric.PositionOf(Yard.Of(Behind).Center)));

        using var earlier = play;
        // The second game starts from the copied files alone. Its coins and its fittings therefore
        // show whether the purchase was saved in one piece: neither paid without a yard nor a yard
        // without its fences and grass.
        play = new(dataFolder: saved);
        play.Application.Get<GameDataLoader>().Load();
        PlayScene.Open(play.Application);
        play.Wait(seconds: .1);
        Assert.Equal(0, Coins.Value);
        AssertFitted();
    }

    [Fact]
    public void A_guest_beside_a_plot_may_leave_while_the_plot_is_offered()
    {
        using var earlier = play;
        play = new();
        // Single throws unless exactly one yard of the first ring lies to the right, so the test
        // cannot quietly pick another plot.
        var plot = Yard.All.Single(static yard => yard is { Ring: 1, Direction: Yard.Side.Right });
        // A share of .35 of the way between the two centres is less than half, so the chair stands
        // on the first yard's side of the middle, yet close to the plot.
        var beside = Vector2.Lerp(Yard.Of(MyArea.Id.Default).Center, plot.Center, .35f);
        var record = new Gardener(play.Application).Put(Furniture.Id.BlueBeachChair, (int)beside.X, (int)beside.Y);
        PlayScene.Open(play.Application);
        play.Wait(seconds: 2);
        var chair = (AttachableFurnitureGameObject)play.Get<FurnitureGameObjectList>().Find(record)!;
        var guest = play.Seat(BreedScriptableDictionary.Key.CoCo, chair, level: 6)!;
        Arrange();
        play.TapSaleSign(plot.Id);
        play.Wait(seconds: 1);
        // The guest leaves while the dialog is open. The park is painted right after that, so a
        // failure in drawing would show here, and the dialog must still be up.
        play.Get<PetAttacher>().Detach(guest.Data);
        play.Photograph().Dispose();
        Assert.True(play.Get<DiscountRewardAdsDialog>().IsShowing);
    }

    [Fact]
    public void A_sign_stays_while_a_piece_is_in_the_hand_but_takes_no_clicks()
    {
        play.Application.Get<Furniture>().Give(Furniture.Id.Bench1);
        Arrange();
        // Brings the sign into view first, because the tap further down goes to a pixel of the
        // window and would miss a board outside it.
        play.Get<MainCamera>().Show(play.Find($"{Behind}/Container/SaleSign").WorldPosition);
        play.Tap("Bench1Card");
        play.Wait(seconds: 1);
        var board = play.Find($"{Behind}/Container/SaleSign/Board").Get<Picture>();
        Assert.Equal(1, board.Alpha);
        play.TapAt(play.Get<MainCamera>().Camera.WorldToWindow(board.WorldExtent.Middle));
        play.Wait(seconds: .5);
        Assert.False(play.Get<DiscountRewardAdsDialog>().IsShowing);
    }

    [Fact]
    public void A_meadow_without_plants_is_cleared_as_well()
    {
        Arrange();
        // Sold directly, without a dialog: at this point only the yards 1 to 8 have signs that can
        // be touched. The container is still active right after the sale and has to be gone two
        // seconds later.
        play.Get<YardSale>().Sell(Yard.Of(MyArea.Id.BuyableArea13), isDiscounted: false);
        Assert.NotNull(play.Find($"{MyArea.Id.BuyableArea13}").FindActive("Container"));
        play.Wait(seconds: 2);
        Assert.Null(play.Find($"{MyArea.Id.BuyableArea13}").FindActive("Container"));
    }

    /// <summary>The second click meets the park, in which the new fences are still growing.</summary>
    [Fact]
    public void A_second_click_on_the_price_stops_no_fence_from_growing()
    {
        play.Paint();
        Arrange();
        Coins.Value = 1500;
        play.TapSaleSign(Behind);
        play.Wait(seconds: .5);
        // The pixel is worked out once, while the dialog is open. The second tap goes to the same
        // pixel .3 seconds later, when the price may no longer be there.
        var price = play.PixelOf(play.Find($"{Prices}/Full/OriginPrice").Get<HitArea>());
        play.TapAt(price);
        play.Wait(seconds: .3);
        play.TapAt(price);
        play.Wait(seconds: 3);
        Assert.Empty(PlainPark.FindStretched(play));
    }

    [Theory]
    [InlineData(.1)]
    [InlineData(.45)]
    public void A_double_click_on_a_sign_that_stands_where_the_price_comes_up_buys_nothing(double seconds)
    {
        play.Stage.View.Resize(1600, 900);
        Arrange();
        Coins.Value = 1500;
        play.TapSaleSign(Behind);
        play.Wait(seconds: .5);
        var price = play.PixelOf(play.Find($"{Prices}/Full/OriginPrice").Get<HitArea>());
        // Closes the dialog again; it was opened only to learn at which pixel the price comes up.
        play.Stage.Input.PressBack();
        var camera = play.Get<MainCamera>();
        // Moves the camera by the distance between the middle of the board and the ground now
        // under the price's pixel. If the board is at (5, 3) and the pixel shows (2, 1), the
        // camera moves by (3, 2), and the board then lies under that pixel.
        camera.Object.Position += play.Find($"{Behind}/Container/SaleSign/Board").Get<Picture>().WorldExtent.Middle - camera.Camera.WindowToWorld(price);
        play.Wait(seconds: .5);

        // The first tap meets the sign and opens the dialog, the second lands on the price .1 or
        // .45 seconds later and must not count. After another half second the same tap does buy,
        // so the price is locked only for a short while.
        play.TapAt(price);
        play.Wait(seconds);
        play.TapAt(price);
        play.Wait(seconds: .5);
        Assert.True(play.Get<DiscountRewardAdsDialog>().IsShowing);
        Assert.Equal(1500, Coins.Value);
        play.TapAt(price);
        Assert.True(Park.IsOwn(Behind));
    }

    [Fact]
    public void The_achievement_is_announced_below_the_new_balance_after_the_confetti()
    {
        Arrange();
        Coins.Value = 1500;
        play.TapSaleSign(Behind);
        play.Wait(seconds: .5);
        play.Tap($"{Prices}/Full/OriginPrice");
        var inFreeSpace = 0;
        // Sixteen looks, half a second apart, cover eight seconds. Looks without a banner are
        // skipped; in the others there must be no confetti.
        for (var i = 0; i < 16; i++)
        {
            play.Wait(seconds: .5);
            if (play.Stage.Find("AchievementBanner") is not Element banner)
                continue;
            Assert.Null(play.Stage.Find("Confetti"));
            inFreeSpace += PixelsOf(banner).Overlaps(PixelsOf((Element)play.Find("ExpProgressBar"))) ? 0 : 1;
        }
        // The banner must be clear of the bar in three to seven looks, which is roughly 1.5 to 3.5
        // seconds. The lower bound also fails the test if the banner does not come at all.
        Assert.InRange(inFreeSpace, 3, 7);

        // Turns the area into window pixels with the camera of the element's own canvas, so that
        // elements of different canvases can be compared.
        static Area PixelsOf(Element element) => element.WorldArea.Transform(Canvas.Over(element)!.Camera!.ToWindow);
    }

    [Fact]
    public void An_advertisement_saves_a_part_of_the_price_and_leaving_it_early_buys_nothing()
    {
        Arrange();
        // Too little for the full price but enough for the reduced one: 1,100 - 1,050 leaves the
        // 50 coins checked at the end.
        Coins.Value = 1100;
        Watch(seconds: 4, "Close");
        Assert.False(Park.IsOwn(Behind));
        Assert.Equal(1100, Coins.Value);
        Watch(seconds: 5.1, "Claim");
        Assert.True(Park.IsOwn(Behind));
        Assert.Equal(50, Coins.Value);
    }

    [Fact]
    public void The_next_ring_is_for_sale_when_the_one_inside_it_is_complete()
    {
        Arrange();
        Assert.Equal(8, Signs().Length);
        // Takes over seven of the eight yards of the first ring without paying, so that the eighth
        // alone decides whether the second ring is offered.
        for (var id = 1; id < 8; id++)
            Park.Contract((MyArea.Id)id);
        play.Wait(seconds: 1);
        Assert.Equal([Behind], Signs());
        Park.Contract(Behind);
        play.Wait(seconds: 1);
        // Both sides run through Yard.All in its own order, so the lists can be compared without
        // sorting.
        Assert.Equal(Yard.All.Where(yard => yard.Ring == 2).Select(yard => yard.Id), Signs());

        play.Tap("DoneButton");
        play.Wait(seconds: 1);
        Assert.Empty(Signs());
    }

    /// <summary>The dialog still covers the park when the yard is bought.</summary>
    [Fact]
    public void The_last_yard_of_a_ring_brings_a_far_view_back_to_its_usual_size_and_shows_the_yard()
    {
        for (var id = 1; id < 8; id++)
            Park.Contract((MyArea.Id)id);
        Coins.Value = Park.GetOriginPrice();
        Arrange();
        // Six turns outwards enlarge the view by 1.1 to the power of 6, about 1.77 times, so the
        // return to the usual size is a real change.
        play.Stage.Input.Wheel(new(270, 300), turns: -6);
        play.Wait(seconds: 1);
        play.TapSaleSign(Behind);
        play.Wait(seconds: .5);
        play.Tap($"{Prices}/Full/OriginPrice");
        play.Wait(seconds: 2);

        var camera = play.Get<MainCamera>();
        Assert.Equal(MainCamera.ZoomDefault, camera.Size, .02);
        Assert.True(camera.Camera.Sight.Contains(Isometric.PositionOf(Yard.Of(Behind).Center)));
    }

    /// <summary>Farther away the signs are larger, so that their prices stay readable.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-8)]
    public void No_sign_covers_the_yard_behind_it(int wheelTurns)
    {
        Arrange();
        play.Stage.Input.Wheel(new(270, 300), wheelTurns);
        play.Wait(seconds: 1);

        foreach (var yard in Signs())
        {
            // Only the two upper corners matter, as the board reaches over the ground behind it
            // there. Each is turned into a point on the ground, which must not belong to the first
            // yard; a corner over no yard at all gives null and passes.
            var board = play.Find($"{yard}/Container/SaleSign/Board").Get<Picture>().WorldExtent;
            Assert.All(
                [new(board.Left, board.Top), new(board.Right, board.Top)],
                (System.Numerics.Vector2 corner) => Assert.NotEqual(MyArea.Id.Default, Yard.At(Isometric.PointAt(corner))?.Id));
        }
    }

    public void Dispose() => play.Dispose();

    private void Arrange()
    {
        play.Tap("EditButton");
        play.Wait(seconds: .5);
    }

    private void Watch(double seconds, string button)
    {
        // Goes the whole way from the sign each time, so it can be called again after an
        // advertisement that was left early.
        play.TapSaleSign(Behind);
        play.Wait(seconds: .5);
        play.Tap($"{Prices}/Discounted/DiscountedPrice");
        play.Wait(seconds);
        play.Tap($"Advertisement/{button}");
        play.Wait(seconds: .5);
    }

    /// <summary>The yards whose signs can be touched.</summary>
    private MyArea.Id[] Signs() =>
    [
        .. Yard.All.Where(yard =>
            play.Find($"{yard.Id}").FindActive("SaleSign")?.Find("Board").Get<TouchSelectable>().IsEnabled == true)
            .Select(yard => yard.Id),
    ];

    /// <summary>Fences along the two outer sides, and grass everywhere; the first yard has more fences.</summary>
    private void AssertFitted()
    {
        var (fences, tiles) = (play.Application.Get<Fence>(), play.Application.Get<Tile>());
        // The first yard has 32 fences and the bought one 16, and each of the two has 169 tiles.
        // The empty inventories show that the fittings were laid out and not just handed over.
        Assert.Equal((32 + 16, 2 * 169), (fences.Placed.Count, tiles.Placed.Count));
        Assert.Equal((0, 0), (fences.InInventory.Count, tiles.InInventory.Count));
        var grass = play.Application.Get<TileGameObjectList>().PlacedIn(Behind);
        Assert.Equal((16, 169), (play.Application.Get<FenceGameObjectList>().PlacedIn(Behind).Count, grass.Count));
        // A few of the 169 tiles, four to six, are of the second kind of grass; a range is checked
        // instead of an exact count.
        Assert.InRange(grass.Count(tile => tile.Id == Tile.Id.SummerGrass2), 4, 6);
    }
}
