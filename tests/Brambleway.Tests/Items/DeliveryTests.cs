/*
 * Tests of furniture delivery, played through the real scene with a calendar that the tests move
 * by hand. The constructor orders a pillow and two tables, sets the clovers to 50 and opens the
 * scene. Tests then advance the calendar and let the scene run, since play has to run before it
 * notices that time has passed. Restart replaces the player with a new one on the same data folder
 * and calendar, so the properties look everything up through the current player on each call.
 * Objects fetched before a restart belong to the old player.
 */
using Engine;
using Player;
using Vesk.Persistence;

namespace Brambleway.Tests;

/// <summary>A pillow will be there in 20 seconds, a table in two minutes.</summary>
public sealed class DeliveryTests : IDisposable
{
    private const string Menu = "DeliveringFurnitureContextMenu/Container";
    private const string Answers = "DoubleOptionDialog/Container/Panel/Answers";

    /// <summary>
    /// Taken from the first player. After Restart the balance has to be fetched from the new
    /// application, as the clover test does.
    /// </summary>
    private readonly CloverPersistence clovers;
    /// <summary>
    /// Not readonly, because Restart and two of the tests put a new player in its place.
    /// </summary>
    private ScenePlayer play = new();

    public DeliveryTests()
    {
        play.Application.Get<GameDataLoader>().Load();
        GameStates.FinishTutorials(play.Application);
        // The orders are placed before the scene opens, so it starts with three pieces already on
        // their way.
        Order(Furniture.Id.IndigoPillow, x: 16, y: 16);
        Order(Furniture.Id.MarbleTable, x: 12, y: 4);
        Order(Furniture.Id.MarbleTable, x: 20, y: 4);
        clovers = play.Application.Get<CloverPersistence>();
        clovers.Value = 50;
        Open();
    }

    /// <summary>
    /// Single throws unless exactly one indigo pillow is placed. Tests that need a spare piece
    /// therefore create a yellow one.
    /// </summary>
    private Furniture.Data Record => play.Application.Get<Furniture>().Placed.Values.Single(piece => piece.Id == Furniture.Id.IndigoPillow);

    private FurnitureGameObject Pillow => play.Find("IndigoPillow").Get<FurnitureGameObject>();

    private string Words => WordsOver("IndigoPillow");

    private string Prices => $"{PriceOn("Clovers")} {PriceOn("Ads")}";

    /// <summary>
    /// The preference reads as true while nothing is stored, so this becomes true only after a fast
    /// delivery has stored false.
    /// </summary>
    private bool IsReported => !play.Get<Preferences>().Get("IsFastDeliveryFirstTime", true);

    [Fact]
    public void The_countdowns_of_neighbours_do_not_overlap()
    {
        // Moves a table to the cell beside the pillow, where two labels in their usual places
        // would be likeliest to collide.
        play.Find("MarbleTable").Get<FurnitureGameObject>().WorldCellIndex = (Pillow.WorldCellIndex.x + 1, Pillow.WorldCellIndex.y);
        play.Step(2);
        Assert.False(LabelOver("IndigoPillow").Overlaps(LabelOver("MarbleTable")));
    }

    [Fact]
    public void The_countdown_does_not_hide_its_piece()
    {
        play.Paint();
        play.Step(2);
        // World heights grow upwards, so the label's bottom edge must lie at or above the top edge
        // of the sprite.
        Assert.True(LabelOver("IndigoPillow").Bottom >= Pillow.TouchSelectableSpriteRenderer.WorldExtent.Top);
    }

    [Fact]
    public void From_afar_a_countdown_is_as_large_on_the_screen_as_in_the_usual_view()
    {
        var camera = play.Get<MainCamera>();
        // Label height divided by camera size is its share of the screen. That share must stay
        // equal when the view grows by half, so the label has to grow in the world.
        var usual = LabelOver("IndigoPillow").Height / camera.Size;
        camera.GlideToSize(1.5f * camera.UsualSize);
        play.Wait(seconds: 1);
        Assert.Equal(1.5f * camera.UsualSize, camera.Size, .01f);
        Assert.Equal(usual, LabelOver("IndigoPillow").Height / camera.Size, .001f);
    }

    [Fact]
    public void A_piece_arrives_when_its_time_has_come()
    {
        Assert.Equal("0:20", Words);
        PassTime(19);
        Assert.Equal("0:01", Words);
        Assert.False(Record.IsDelivered);
        // Half transparent while under way. The alpha of 255 further down shows that the piece
        // turns solid on arrival.
        Assert.Equal(128, Pillow.TouchSelectableSpriteRenderer.Tint.Alpha);

        // Forgets earlier sounds, so that the dust sound found below can only come from the
        // arrival.
        play.Audio.Played.Clear();
        play.Calendar.Advance(TimeSpan.FromSeconds(1));
        // Advancing the calendar delivers nothing by itself; the scene has to run until it notices
        // that the 20 seconds are over.
        play.WaitUntil(() => Record.IsDelivered, "the pillow");
        Assert.Contains("dust_topping_furniture", play.Audio.Played);
        Assert.DoesNotContain(play.Find("IndigoPillow").Children, child => child.Name == "DeliveryProgress");
        // Follows the pop of the arriving piece: almost no size after 0.3 s, between 0.7 and 0.99
        // after 0.4 s, and exactly full size after 0.9 s.
        play.Wait(seconds: .3);
        Assert.True(Pillow.Object.Scale.X < .01f);
        play.Wait(seconds: .1);
        Assert.InRange(Pillow.Object.Scale.X, .7f, .99f);
        play.Wait(seconds: .5);
        Assert.Equal(1, Pillow.Object.Scale.X);
        Assert.Equal(255, Pillow.TouchSelectableSpriteRenderer.Tint.Alpha);
        Assert.DoesNotContain(play.Find("Dusts").Children, dust => dust.Active);
    }

    [Fact]
    public void The_bar_keeps_pace_with_the_countdown_and_is_full_at_its_end()
    {
        var bar = (Progress)play.Find("IndigoPillow/DeliveryProgress/Container/Progress");
        // Lets the calendar run along with the waits. Otherwise it stands still while play goes
        // on, and the bar would not move.
        play.IsCalendarRunning = true;
        play.Wait(seconds: 5.5);
        Assert.Equal(Pillow.DeliveredShare, bar.Value, .01f);
        // Together with the first wait this makes 19.8 of 20 seconds, a share of 0.99: nearly
        // full, but not yet delivered.
        play.Wait(seconds: 14.3);
        Assert.False(Record.IsDelivered);
        Assert.InRange(bar.Value, .98f, 1);
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(21, true)]
    public void Delivery_continues_while_the_game_is_closed(int seconds, bool isThere)
    {
        // The time passes before the new player exists. After 5 of 20 seconds 0:15 remain; after
        // 21 the piece is there.
        Restart(() => play.Calendar.Advance(TimeSpan.FromSeconds(seconds)));
        play.Wait(seconds: 4);
        Assert.Equal(isThere, Record.IsDelivered);
        if (!isThere)
            Assert.Equal("0:15", Words);
    }

    [Fact]
    public void Delivery_starts_when_it_first_leaves_the_inventory_and_continues_there()
    {
        var things = play.Application.Get<Furniture>();
        var spare = things.Create(Furniture.Id.YellowPillow);
        Tap("EditButton");
        Tap("YellowPillowCard");
        // Puts the pillow back into the inventory. Its delivery began when the card was tapped, so
        // the two seconds spent there count and 0:18 remain after it is placed.
        Tap("EditFlippableFurnitureContextMenu/Container/OldBox");
        PassTime(2);
        Tap("YellowPillowCard");
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Tap("DoneButton");
        Assert.True(things.Placed.ContainsKey(spare.InstanceId));
        Assert.Equal("0:18", WordsOver("YellowPillow"));
    }

    [Fact]
    public void A_clock_that_was_set_back_starts_the_wait_anew()
    {
        // A start three days ahead would mean a wait of days. The start is moved to the present
        // instead, giving the full 0:20, which then runs down normally to 0:15.
        Record.ManufacturingDate = play.Stage.Clocks.Now.AddDays(3);
        PassTime(0);
        Assert.Equal("0:20", Words);
        PassTime(5);
        Assert.Equal("0:15", Words);
    }

    [Fact]
    public void Clovers_bring_it_at_once_and_are_gone_for_good()
    {
        // One clover less than the price of 10 that applies to a wait of 20 seconds, so the tap
        // must change neither balance nor record.
        clovers.Value = 9;
        Select(Pillow);
        play.Tap($"{Menu}/FastDelivery/Clovers");
        Assert.Equal(9, clovers.Value);
        Assert.False(Record.IsDelivered);

        clovers.Value = 10;
        play.Tap($"{Menu}/FastDelivery/Clovers");
        // A second tap on the same button must not charge again or push the balance below zero.
        play.Tap($"{Menu}/FastDelivery/Clovers");
        Assert.Equal(0, clovers.Value);
        Assert.True(Record.IsDelivered);
        Assert.False(Pillow.IsSelected());
        Assert.True(IsReported);
        // Reopens from the data folder to show that both the payment and the delivery were stored.
        Restart(static () => { });
        Assert.Equal(0, play.Application.Get<CloverPersistence>().Value);
        Assert.True(Record.IsDelivered);
    }

    /// <summary>The whole wait is worth three advertisements, its last part one.</summary>
    [Fact]
    public void The_prices_in_the_menu_fall_with_the_wait_and_with_each_advertisement()
    {
        var table = play.Find("MarbleTable").Get<FurnitureGameObject>();
        Select(table);
        Assert.Equal("30 x3", Prices);
        // Leaves 87 of 120 seconds, which is below the step at 88, so both prices drop by one
        // stage.
        PassTime(33);
        Assert.Equal("20 x2", Prices);
        // The advertisement lowers only the advertisement price, from x2 to x1; the clover price
        // stays at 20.
        WatchAd();
        Assert.Equal("20 x1", Prices);
        Assert.False(table.IsDelivered);
        Restart(static () => { });
        // The old object is used only for its instance id, which survives the restart. The name
        // would not do, as two marble tables are placed.
        table = play.Find("Park").GetBelow<FurnitureGameObject>().Single(piece => piece.InstanceId == table.InstanceId);
        Select(table);
        Assert.Equal("20 x1", Prices);
        WatchAd();
        Assert.True(table.IsDelivered);
        Assert.Equal(50, clovers.Value);
    }

    /// <summary>
    /// The rows sit on both sides of each clover step: 30 from 89 seconds, 20 from 59 to 88, 10
    /// below. Advertisements fall from three to two at 88 and are down to one by 52.
    /// </summary>
    [Theory]
    [InlineData(89, 30, 3)]
    [InlineData(88, 20, 2)]
    [InlineData(59, 20, 2)]
    [InlineData(58, 10, 2)]
    [InlineData(52, 10, 1)]
    [InlineData(0, 10, 1)]
    public void Each_price_falls_at_its_second(int rest, int clovers, int ads) =>
        Assert.Equal((clovers, ads), (FastDeliveryFee.GetClover(rest), FastDeliveryFee.GetAds(rest)));

    [Fact]
    public void An_advertisement_counts_for_the_piece_that_was_selected_when_it_began()
    {
        Select(Pillow);
        play.Tap($"{Menu}/FastDelivery/Ads");
        play.Wait(seconds: 1);
        // Clears the selection while the advertisement runs. The claim must still reach the
        // pillow, so the piece has to be remembered from the start.
        play.Get<TouchController>().DeselectAll();
        play.Wait(seconds: 4.5);
        Assert.False(Record.IsDelivered);
        play.Tap("Advertisement/Claim");
        Assert.True(Record.IsDelivered);
    }

    [Fact]
    public void The_menu_shows_no_advertisement_for_a_piece_that_is_due()
    {
        Select(Pillow);
        // No wait follows, so the menu is still open over a piece whose time is up when the button
        // is tapped.
        play.Calendar.Advance(TimeSpan.FromSeconds(20));
        play.Tap($"{Menu}/FastDelivery/Ads");
        Assert.False(play.IsAdShowing());
    }

    [Fact]
    public void A_tap_on_the_countdown_offers_it_for_one_price()
    {
        play.Tap("IndigoPillow/DeliveryProgress/Container");
        play.Wait(seconds: .5);
        play.Tap($"{Answers}/LeftOption/LeftOption");
        // The dialog takes 30 of the 50 clovers, although the menu would ask only 10 for a pillow:
        // its price does not follow the remaining time.
        Assert.Equal(20, clovers.Value);
        Assert.True(Record.IsDelivered);
        // Unlike the same payment in the menu, this one leaves the first-time preference
        // untouched; the advertisement in the next test does store it.
        Assert.False(IsReported);
        Assert.False(play.Get<Vesk.UI.DoubleOptionDialog>().IsShowing);
    }

    [Fact]
    public void The_same_offer_takes_an_advertisement_instead()
    {
        play.Tap("IndigoPillow/DeliveryProgress/Container");
        play.Wait(seconds: .5);
        play.Tap($"{Answers}/RightOption/RightOption");
        play.Wait(seconds: 5.5);
        Assert.False(Record.IsDelivered);
        play.Tap("Advertisement/Claim");
        Assert.True(Record.IsDelivered);
        Assert.True(IsReported);
        Assert.False(play.Get<Vesk.UI.DoubleOptionDialog>().IsShowing);
    }

    /// <summary>The dialog pauses game time, but not the calendar.</summary>
    [Theory]
    [InlineData("LeftOption")]
    [InlineData("RightOption")]
    public void A_piece_that_has_arrived_meanwhile_takes_neither_clovers_nor_an_advertisement(string answer)
    {
        // Exactly the dialog's price, so a wrongful charge would succeed and show in the balance.
        clovers.Value = 30;
        play.Tap("IndigoPillow/DeliveryProgress/Container");
        PassTime(121);
        // Time is up on the calendar, but the scene is paused and has not delivered yet. Either
        // answer must then hand the piece over for nothing.
        Assert.False(Record.IsDelivered);
        play.Tap($"{Answers}/{answer}/{answer}");
        Assert.False(play.IsAdShowing());
        play.Wait(seconds: 1);
        Assert.Equal(30, clovers.Value);
        Assert.True(Record.IsDelivered);
    }

    /// <summary>
    /// Hours are not wrapped into days: 93,600 seconds are 26 hours. Without a full hour the form
    /// is minutes and seconds, as in 0:09.
    /// </summary>
    [Theory]
    [InlineData(9, "0:09")]
    [InlineData(3600, "1:00:00")]
    [InlineData(7509, "2:05:09")]
    [InlineData(93_600, "26:00:00")]
    public void Days_are_shown_as_hours(double seconds, string shown) => Assert.Equal(shown, DeliveryProgress.Format(seconds));

    [Fact]
    public void An_overdue_piece_arrives_before_play_has_opened()
    {
        // Keeps the first player alive until the test ends. Open is avoided because its wait of
        // 1.5 seconds would run past the moment under test.
        using var earlier = play;
        play = new(dataFolder: earlier.DataFolder, calendar: earlier.Calendar);
        play.Calendar.Advance(TimeSpan.FromMinutes(3));
        play.Application.Get<GameDataLoader>().Load();
        PlayScene.Open(play.Application);
        // A single step has to be enough to deliver, while the game starter has not started play
        // yet.
        play.Step();
        Assert.False(play.Get<GameStarter>().IsStart);
        Assert.True(Record.IsDelivered);
    }

    [Fact]
    public void A_pet_finds_its_seat_at_once_on_a_piece_that_arrived_while_the_game_was_closed()
    {
        using var earlier = play;
        earlier.Application.GivePet(BreedScriptableDictionary.Key.Goldie);
        // Announces the end of the first game before the second player reads the same folder, so
        // that the new pet can be found there.
        earlier.Stage.Tell(ApplicationEvent.Quitting);
        play = new(dataFolder: earlier.DataFolder, calendar: earlier.Calendar);
        play.Calendar.Advance(TimeSpan.FromMinutes(3));
        play.Application.Get<GameDataLoader>().Load();
        PlayScene.Open(play.Application);
        // Only two steps, so the pet must be seated straight away on a piece that became due while
        // the game was closed.
        play.Step(2);
        Assert.Single(play.Get<PetAttacher>().Attached);
    }

    [Fact]
    public void A_fast_delivery_of_the_selected_piece_raises_dust_and_does_not_pop()
    {
        Select(Pillow);
        play.Get<FastDelivery>().Deliver(Pillow);
        play.Step();
        Assert.Contains("dust_topping_furniture", play.Audio.Played);
        // Near full size after one step, whereas a piece that arrives by itself shrinks to almost
        // nothing first.
        Assert.InRange(Pillow.Object.Scale.X, .9f, 1.2f);
    }

    [Fact]
    public void An_overdue_piece_from_the_inventory_raises_no_dust_in_the_hand()
    {
        var spare = play.Application.Get<Furniture>().Create(Furniture.Id.YellowPillow);
        // Marked as begun a day ago, the pillow is long overdue when its card is tapped. It must
        // count as delivered, but without the dust sound.
        spare.IsManufact = true;
        spare.ManufacturingDate = play.Stage.Clocks.Now.AddDays(-1);
        Tap("EditButton");
        Tap("YellowPillowCard");
        Assert.True(spare.IsDelivered);
        Assert.DoesNotContain("dust_topping_furniture", play.Audio.Played);
    }

    [Fact]
    public void The_start_of_a_delivery_is_saved_when_the_game_closes_with_the_piece_in_the_hand()
    {
        play.Application.Get<Furniture>().Create(Furniture.Id.YellowPillow);
        Tap("EditButton");
        Tap("YellowPillowCard");
        // Restart runs this action before it swaps the players, so the old game receives the
        // quitting event with the pillow still in the hand.
        Restart(() => play.Stage.Tell(Engine.ApplicationEvent.Quitting));
        Assert.True(play.Application.Get<Furniture>().InInventory.Single().IsManufact);
    }

    /// <summary>
    /// Disposes the current player only; those replaced earlier are released by the using
    /// declarations where they were swapped.
    /// </summary>
    public void Dispose() => play.Dispose();

    /// <summary>
    /// Puts a piece on the ground, then marks it as undelivered and begun now. Save comes last so
    /// that the stored record holds these changes too.
    /// </summary>
    private void Order(Furniture.Id id, int x, int y)
    {
        var record = new Gardener(play.Application).Put(id, x, y);
        record.IsDelivered = false;
        record.ManufacturingDate = play.Stage.Clocks.Now;
        play.Application.Get<Furniture>().Save(record);
    }

    private Area LabelOver(string piece) => ((Element)play.Find($"{piece}/DeliveryProgress/Container")).WorldArea;

    private string WordsOver(string piece) => ((Progress)play.Find($"{piece}/DeliveryProgress/Container/Progress")).Words;

    private string PriceOn(string button) => ((Button)play.Find($"{Menu}/FastDelivery/{button}")).Words;

    /// <summary>
    /// Expects the piece to be selected with its menu open. The advertisement can be claimed after
    /// 5.5 seconds, and nothing is credited before the claim.
    /// </summary>
    private void WatchAd()
    {
        play.Tap($"{Menu}/FastDelivery/Ads");
        play.Wait(seconds: 5.5);
        play.Tap("Advertisement/Claim");
        play.Wait(seconds: .5);
    }

    private void Tap(string path)
    {
        play.Tap(path);
        play.Wait(seconds: .5);
    }

    private void Open()
    {
        PlayScene.Open(play.Application);
        play.Wait(seconds: 1.5);
        play.Paint();
    }

    /// <summary>
    /// The action runs while the old player is still current, and the new one is built on its
    /// folder and calendar. The old player is disposed only when this method returns.
    /// </summary>
    private void Restart(Action meanwhile)
    {
        using var earlier = play;
        meanwhile();
        play = new(dataFolder: earlier.DataFolder, calendar: earlier.Calendar);
        play.Application.Get<GameDataLoader>().Load();
        Open();
    }

    private void Select(FurnitureGameObject piece)
    {
        play.TapAt(play.Get<MainCamera>().Camera.WorldToWindow(piece.GetSpriteCenter()));
        play.Wait(seconds: .5);
    }

    /// <summary>
    /// Jumps the calendar, then plays just over a second so that the scene and its labels catch up.
    /// The calendar stands still meanwhile, so 19 seconds leave exactly 0:01.
    /// </summary>
    private void PassTime(int seconds)
    {
        play.Calendar.Advance(TimeSpan.FromSeconds(seconds));
        play.Wait(seconds: 1.1);
    }
}
