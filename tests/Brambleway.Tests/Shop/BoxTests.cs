/*
 * Plays the furniture boxes and gift boxes in a running game: buying them, unwrapping the parcel
 * in the pop-up and drawing what is inside. The constructor brings a ScenePlayer to the state
 * after the tutorials, and the properties look their objects up in whatever player the field holds
 * at that moment. Two tests put a second player into the field to see what a start makes of saved
 * or prepared data, and the properties then read from that game. Random draws are checked by
 * bounds, by totals or by a share over many draws.
 */
using Engine;
using Player;
using Vesk.Persistence;
using Vesk.Tutorial;

namespace Brambleway.Tests;

public sealed class BoxTests : IDisposable
{
    /// <summary>
    /// Not readonly, because a test may swap in a second player. Dispose ends the one held last, so
    /// a test that swaps has to dispose of the first one itself.
    /// </summary>
    private ScenePlayer play = new();

    public BoxTests() => play.Begin(GameState.TutorialsDone);

    private FurnitureBox Box => play.Get<FurnitureBox>();

    private FurnitureBoxPopUp PopUp => play.Get<FurnitureBoxPopUp>();

    private Furniture Owned => play.Get<Furniture>();

    private FurnitureScriptableDictionary Table => play.Get<FurnitureScriptableDictionary>();

    [Theory]
    [InlineData("NormalFurnitureBox", PaymentMethod.Coin, false, 250)]
    [InlineData("NormalFurnitureBox", PaymentMethod.Coin, true, 220)]
    [InlineData("RareFurnitureBox", PaymentMethod.Clover, false, 30)]
    [InlineData("UniqueFurnitureBox", PaymentMethod.Clover, true, 72)]
    public void A_box_costs_what_it_shows_and_survives_a_quit(string card, PaymentMethod method, bool isMember, int price)
    {
        if (isMember)
            play.Get<Membership.Persistence>().SetOwn(Membership.Id.Silver);
        // Kept as a plain number, since Owned reads from the second player by the time the two are
        // compared.
        var before = Owned.GetOwnNum();
        play.OpenShopAt(ShopTab.Id.Furniture);
        Assert.Equal($"{price}", ((Button)play.Find($"{card}/Buttons/Buy")).Words);
        play.Get<Wallet>().BalanceOf(method).Value = price - 1;
        play.Tap($"{card}/Buttons/Buy");
        Assert.False(PopUp.IsShowing);

        play.Get<Wallet>().BalanceOf(method).Value = price;
        play.Wait(seconds: .5);
        play.Tap($"{card}/Buttons/Buy");
        Assert.True(PopUp.IsShowing);

        // The files are copied while the first player still runs and without a call to save, so
        // the copy holds just what the purchase itself put on disk. Files with "lock" in their
        // path are left out.
        var saved = Directory.CreateDirectory(Path.Combine(play.DataFolder, "saved")).FullName;
        foreach (var file in Directory.GetFiles(play.DataFolder).Where(file => !file.Contains("lock", StringComparison.Ordinal)))
            File.Copy(file, Path.Combine(saved, Path.GetFileName(file)));
        using var earlier = play;
        play = new(dataFolder: saved);
        play.Application.Get<GameDataLoader>().Load();
        play.OpenPark();
        Assert.Equal(0, play.Get<Wallet>().BalanceOf(method).Value);
        Assert.Equal(before + 1, Owned.GetOwnNum());
        // A coin purchase takes one from the remaining count, 10 to 9, while a clover purchase
        // leaves it alone.
        Assert.Equal(method == PaymentMethod.Coin ? 9 : 10, Box.RestPurchasable);
    }

    [Fact]
    public void The_coin_box_sells_out_until_the_shop_restocks()
    {
        Box.RestPurchasable = 0;
        play.OpenShopAt(ShopTab.Id.Furniture);
        // When sold out, the button still reads 250 and just the mark differs. The tap must cost
        // nothing: 1700 coins stay 1700 until the restock and become 1450 after it.
        Assert.Equal(("250", true), Offer());
        play.Tap("NormalFurnitureBox/Buttons/Buy");
        Assert.False(PopUp.IsShowing);
        Assert.Equal(1700, play.Get<CoinPersistence>().Value);
        play.Get<RestockSubject>().Publish(new());
        play.Wait(seconds: .5);
        Assert.Equal(("250", false), Offer());
        play.Tap("NormalFurnitureBox/Buttons/Buy");
        Assert.True(PopUp.IsShowing);
        Assert.Equal(1450, play.Get<CoinPersistence>().Value);

        (string Price, bool HasMark) Offer() =>
            (play.ButtonOf("NormalFurnitureBox").Words, play.Find("NormalFurnitureBox").FindActive("SoldOut") != null);
    }

    [Theory]
    [InlineData(false, FurnitureBox.MaxPurchasable)]
    [InlineData(true, 0)]
    public void A_start_refills_the_coin_box_only_when_the_first_tutorial_is_replayed(bool isWelcomeDone, int rest)
    {
        using var earlier = play;
        play = new() { IsNewcomer = true };
        if (isWelcomeDone)
            GameStates.Prepare(play.Application, GameState.TutorialsDone);
        // Emptied before Start, so a full count afterwards can come from nothing but the start
        // itself.
        play.Application.Get<FurnitureBox.RestPurchasablePersistence>().Value = 0;
        play.Start();
        Assert.Equal(rest, play.Application.Get<FurnitureBox.RestPurchasablePersistence>().Value);
    }

    [Fact]
    public void Only_a_long_pull_to_the_left_opens_the_parcel()
    {
        Box.Give(Furniture.Id.Tent);
        play.Wait(seconds: 1.2);
        // One long pull to the right, then two short ones to the left. The short ones add up to
        // -.7 but are judged one by one, so the parcel must still be closed after them.
        foreach (var share in new[] { .8f, -.35f, -.35f })
            play.Swipe(share);
        Assert.True(PopUp.IsPullable);
        Assert.Equal(2, Heard("remove_tape1"));
        // Measured while the parcel is still there, because the same pixel is asked again after
        // unwrapping, when the hand must be gone.
        var parcel = play.PixelOf(play.Find("FurnitureBoxPopUp").GetBelow<HitArea>().Single(area => area.Object is Parcel));
        Assert.Equal((true, false), (play.ShowsHandAt(parcel), play.ShowsHandAt(parcel with { Y = 60 })));

        play.Unwrap();
        play.Wait(seconds: 1);
        Assert.False(play.ShowsHandAt(parcel));
        Assert.Equal(1, Heard("furniture_box_open_unique_light"));
        Assert.Equal(1, Heard("furniture_box_open"));
        Assert.Equal(3, Heard("random_furniture_box_star"));
        Assert.NotNull(play.Find("Result").FindActive("NewBadge"));
        play.Stage.Keyboard.Press(EditKey.Enter);
        play.Step();
        Assert.False(PopUp.IsShowing);
    }

    [Fact]
    public void A_flick_that_ends_between_two_frames_opens_the_parcel()
    {
        Box.Give(Furniture.Id.Tent);
        play.Wait(seconds: 1.2);
        // No frame is stepped between press, move and release, nor before the assertion, so the
        // input calls themselves have to judge the 300 pixels travelled to the left.
        play.Stage.Input.Press(new(440, 500));
        play.Stage.Input.Move(new(140, 500));
        play.Stage.Input.Release();
        Assert.False(PopUp.IsPullable);
    }

    [Fact]
    public void A_click_makes_the_tape_twitch_and_opens_nothing()
    {
        Box.Give(Furniture.Id.Tent);
        play.Wait(seconds: 2);
        var parcel = (Parcel)play.Find("Parcel");
        Assert.Equal(1, ((Engine.Element)play.Find("TouchGuide/Caption")).Opacity);
        play.TapAt(new(270, 600));
        play.Wait(seconds: .1);
        Assert.True(parcel.Peel > .05f);
        play.Wait(seconds: 1);
        Assert.Equal(0, parcel.Peel);
        Assert.Equal(0, parcel.Rotation);
        Assert.Equal(0, Heard("furniture_box_open"));
    }

    [Theory]
    [InlineData(.2, false)]
    [InlineData(.7, false)]
    [InlineData(1.5, false)]
    [InlineData(1.5, true)]
    public void The_back_key_closes_a_parcel_at_any_time_and_the_piece_is_kept(double seconds, bool isOpening)
    {
        Box.Give(Furniture.Id.Tent);
        play.Wait(seconds);
        if (isOpening)
            play.Swipe(-.7f);
        play.Stage.Input.PressBack();
        play.Step();
        Assert.False(PopUp.IsShowing);
        // The Tent is owned although its parcel was closed unopened, so ownership must not wait
        // for the unwrapping.
        Assert.True(Owned.IsOwn(Furniture.Id.Tent));

        // Three more seconds give an opening that was left running the time to sound. The next
        // gift then shows that the pop-up can be used again and does not bring back the Tent.
        play.Wait(seconds: 3);
        Assert.Equal(0, Heard("furniture_box_open"));
        Box.Give(Furniture.Id.Arch);
        play.Unwrap();
        Assert.Contains($"={Furniture.Id.Arch}>", ((Engine.Label)play.Find("Result/Card/Panel/Name")).Text);
    }

    [Fact]
    public void Rewards_are_queued_and_the_first_four_show_the_hand()
    {
        Furniture.Id[] gifts = [Furniture.Id.Tent, Furniture.Id.Box, Furniture.Id.Mouse, Furniture.Id.Arch, Furniture.Id.Pond];
        // The gifts are handed over before the first is unwrapped, so they have to wait in line
        // and come out in the order given.
        foreach (var id in gifts)
            Box.Give(id);
        foreach (var (index, id) in gifts.Index())
        {
            play.Wait(seconds: 1.2);
            Assert.Equal(index < 4, play.Find("FurnitureBoxPopUp").FindActive("TouchGuide") != null);
            play.Unwrap();
            Assert.Contains($"={id}>", ((Engine.Label)play.Find("Result/Card/Panel/Name")).Text);
            play.Tap("Result/Ok");
        }
        Assert.False(PopUp.IsShowing);
    }

    [Fact]
    public void In_the_tutorial_even_a_rare_box_holds_the_mat_and_closing_it_steps_on()
    {
        var tutorial = play.Get<TutorialManager>();
        tutorial.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        tutorial.Step(TutorialManager.Tutorial.BuyFurnitureBox);
        // Reports a paid rare box without going through the shop. The tutorial step, not the grade
        // of the box, has to decide what is inside.
        Box.OnRarePaymentSuccess();
        play.Unwrap();
        play.Tap("Result/Ok");
        Assert.True(Owned.IsOwn(Furniture.Id.GreenMat));
        Assert.Equal(TutorialManager.Tutorial.ClickBackWorld, tutorial.CurrentTutorial);
    }

    [Fact]
    public void The_coin_box_ends_each_boost_at_its_first_piece_of_that_grade()
    {
        Box.OnRarePaymentSuccess();
        // The entries are for normal, rare and unique. A rare box leaves the last two at three
        // times the plain 20 and 4.
        Assert.Equal([76, 60, 12], Box.GradeProbs);
        var seen = new HashSet<Grade>();
        // Chance decides how many rounds this takes. If a unique piece comes before any rare one,
        // the expected odds are 76, 60 and 4, and once a rare one follows, 76, 20 and 4.
        while (seen.Count < 3)
        {
            Box.OnPaymentSuccess();
            seen.Add(Table.Get(Owned.InInventory[^1].Id).Grade);
            Assert.Equal([76, seen.Contains(Grade.Rare) ? 20 : 60, seen.Contains(Grade.Unique) ? 4 : 12], Box.GradeProbs);
        }
    }

    [Fact]
    public void Owned_pieces_come_at_most_twice_in_a_row_until_everything_is_owned()
    {
        play.Get<User.LevelPersistence>().Value = 13;
        var all = Table.GetFurnitureBoxKeyProbList(Grade.Normal, 13);
        // Draw just picks an id, so the loop adds the piece itself. The run counts owned pieces
        // since the last new one: new, owned, owned gives 0, 1, 2, and the next must be new again.
        for (var run = 0; !all.TrueForAll(entry => Owned.IsOwn(entry.Id));)
        {
            var id = Box.Draw(FurnitureBox.NormalIndex, drawStrategically: true);
            run = Owned.IsOwn(id) ? run + 1 : 0;
            Assert.InRange(run, 0, 2);
            Owned.Create(id);
        }
        Assert.Equal(Grade.Normal, Table.Get(Box.Draw(FurnitureBox.NormalIndex, drawStrategically: true)).Grade);
        // The piece that completed the list was new, so this last draw is the first owned one
        // after it and the stored count is 1.
        Assert.Equal(1, play.Get<Preferences>().Get("ContinuousDrawOwnNum", 0));
    }

    [Fact]
    public void Seats_weigh_four_times_as_much_while_the_player_has_few()
    {
        var list = Table.GetFurnitureBoxKeyProbList(Grade.Normal, 1);
        var seats = list.Count(entry => Table.Get(entry.Id).SlotNumber > 0);
        // With 3000 draws the standard error stays below .01, so a tolerance of .04 leaves little
        // to chance.
        double Share() => Enumerable.Range(0, 3000).Count(_ => Table.Get(Box.Draw(0, true)).SlotNumber > 0) / 3000.0;
        // A rare seat raises the number of seats owned without being an entry of the normal list
        // that is drawn from.
        var elsewhere = Table.KeysToList().Last(id => Table.Get(id) is { SlotNumber: > 0, Grade: Grade.Rare });

        for (var i = 0; i < 3; i++)
            Owned.Create(elsewhere);
        // A seat weighs 4 and anything else 1, so the total weight is the count plus 3 per seat.
        // In a list of ten with two seats that is 8 of 16 instead of 2 of 10. The fourth extra
        // seat ends the advantage.
        Assert.Equal(4.0 * seats / (list.Count + 3 * seats), Share(), tolerance: .04);
        Owned.Create(elsewhere);
        Assert.Equal((double)seats / list.Count, Share(), tolerance: .04);
    }

    [Fact]
    public void Gift_boxes_give_each_pet_once_and_then_only_furniture()
    {
        var (pets, furniture) = (play.Get<Pet>().GetOwnNum(), Owned.GetOwnNum());
        foreach (var box in new GiftBox[] { play.Get<SpecialBox>(), play.Get<ChristmasBox>() })
        {
            for (var i = 0; i < 90; i++)
                box.OnPaymentSuccess();
            Assert.True(box.IsAllPetOwn());
        }
        // Two boxes opened 90 times give 180 gifts, of which 17 are pets and 163 furniture. A pet
        // given twice would upset the sums.
        Assert.Equal((pets + 17, furniture + 180 - 17), (play.Get<Pet>().GetOwnNum(), Owned.GetOwnNum()));
    }

    [Theory]
    [InlineData(TutorialManager.Sequence.BestFriendCoupon, TutorialManager.Tutorial.BuySpecialBox, "SpecialBox", "YellowLongBushFences", "ChristmasBox")]
    [InlineData(TutorialManager.Sequence.SnowingCandy, TutorialManager.Tutorial.BuyChristmasBox, "ChristmasBox", "CookieTiles", "SpecialBox")]
    public void A_tutorial_step_sells_nothing_but_its_gift_box_and_ends_with_the_attempt(
        TutorialManager.Sequence sequence, TutorialManager.Tutorial step, string box, params string[] otherGoods)
    {
        IntPersistence[] purses = [play.Get<BestFriendCouponPersistence>(), play.Get<ChristmasCandyPersistence>()];
        // A hundred covers the price of anything tried here, so a purchase that fails is held back
        // by the tutorial step and not by the purse.
        Array.ForEach(purses, static purse => purse.Value = 100);
        var tutorial = play.Get<TutorialManager>();
        play.OpenShopAt(ShopTab.Id.Returns);
        tutorial.StartTutorialSequence(sequence);
        tutorial.Step(step);
        foreach (var goods in otherGoods)
        {
            play.Buy(goods);
            play.Wait(seconds: .6);
        }
        Assert.Equal(step, tutorial.CurrentTutorial);
        Assert.All(purses, static purse => Assert.Equal(100, purse.Value));

        // With empty purses the gift box cannot be paid for. The step must end all the same, or a
        // player without the currency would be stuck in it.
        Array.ForEach(purses, static purse => purse.Value = 0);
        play.Buy(box);
        Assert.NotEqual(step, tutorial.CurrentTutorial);
        Assert.False(PopUp.IsShowing);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Strips digits and separators from the end of the played name, so numbered variants count
    /// together, and then compares the whole rest. Of the name asked for, just a trailing 1 is
    /// dropped: remove_tape1 also counts a played remove_tape2, but asking for remove_tape2 would
    /// match nothing.
    /// </summary>
    private int Heard(string sound) => play.Audio.Played.Count(name => name.TrimEnd("0123456789 #-/".ToCharArray()) == sound.TrimEnd('1'));
}
