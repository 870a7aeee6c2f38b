/*
 * Plays through the café in the park: the tip jar and its advertisement, the bonuses of
 * decorations, the ice cream stand, the name on the sign, and the toasts. The constructor brings
 * the game past the tutorials, and the tests open the park themselves, so that stored values can
 * be written beforehand. Amounts are mostly checked against a value read just before the deed. The
 * tests of saved state start a second ScenePlayer on the same data folder while the first one is
 * still open, so they see what has really reached the disk.
 */
using System.Globalization;
using Engine;
using Player;
using Vesk.Event;
using Vesk.Persistence;

namespace Brambleway.Tests;

public sealed class CafeTests : IDisposable
{
    private readonly ScenePlayer play = new();

    public CafeTests() => GameStates.Prepare(play.Application, GameState.TutorialsDone);

    /// <summary>
    /// Read from the store on each access, so a test has to keep the earlier amount in a variable
    /// to compare with it.
    /// </summary>
    private int Coins => play.Get<CoinPersistence>().Value;

    private TipJar Jar => play.Get<TipJar>();

    public void Dispose() => play.Dispose();

    /// <summary>
    /// The advertisement adds half of the tips, rounded down: 121 gives 121 + 60 = 181. The extra
    /// has a limit, as 1000 gives 1400 and not 1500.
    /// </summary>
    [Theory]
    [InlineData(120, false, 120)]
    [InlineData(121, true, 181)]
    [InlineData(1000, true, 1400)]
    public void The_jar_pays_out_and_leaves(int tips, bool withAd, int paid)
    {
        OpenJar(tips);
        // Taken after the jar is open, so that the difference below is the payout alone.
        var before = Coins;

        play.Tap(withAd ? "MoreCoinButton" : "OriginCoinButton");
        if (withAd)
            play.WatchAd();

        Assert.Equal(before + paid, Coins);
        Assert.Equal(0, Jar.TipCoin);
        Assert.False(play.Get<TipJarButton>().IsShowing);
    }

    [Fact]
    public void The_jar_counts_up_only_where_it_is_told_to()
    {
        play.OpenPark();
        Jar.Put(100);
        play.Step(2);
        Assert.Equal(100, Shown());

        // The roll is announced before the coins go in and names the sum to come, 100 + 60 = 160.
        // Without an announcement the label shows the new amount at once, as with the first 100.
        play.Get<TipJarButton>().RollTo(160);
        Jar.Put(60);
        play.Wait(seconds: .2);
        // Strictly between the old and the new amount, so the label is caught in the middle of
        // counting; .6 seconds after the start it has to be done.
        Assert.InRange(Shown(), 101, 159);
        play.Wait(seconds: .4);
        Assert.Equal(160, Shown());

        // Parses plain digits only: a thousands separator or a currency sign in the label would
        // throw.
        int Shown() => int.Parse(((Label)play.Find("TipJar/Price/Amount")).Words, CultureInfo.InvariantCulture);
    }

    [Fact]
    public void An_aborted_advertisement_keeps_the_jar()
    {
        OpenJar(120);
        var before = Coins;

        play.Tap("MoreCoinButton");
        play.AbortAd();

        Assert.Equal(before, Coins);
        // The tips are still in the jar, so the abort has cost the player nothing.
        Assert.Equal(120, Jar.TipCoin);
    }

    /// <summary>
    /// The cat's 230 is 5 × 46, so hearts and cookie make 46 before the factor. Doubled for the dog
    /// that is 92, and the sock brings it to 110. With four hearts the tip is 38, not a multiple of
    /// 5, so the factor of the order does not apply there.
    /// </summary>
    [Theory]
    [InlineData(5, IceCream.OrderType.SatisfiedDoubleTipCoin, BreedScriptableDictionary.Species.Dog, 110)]
    [InlineData(5, IceCream.OrderType.SatisfiedQuintTipCoin, BreedScriptableDictionary.Species.Cat, 230)]
    [InlineData(4, IceCream.OrderType.SatisfiedQuintTipCoin, BreedScriptableDictionary.Species.Cat, 38)]
    public void The_cookie_counts_before_the_factor_and_the_sock_after_it_for_dogs(
        int hearts, IceCream.OrderType type, BreedScriptableDictionary.Species guest, int tip)
    {
        play.OpenPark();
        play.Get<Deco.Persistence>().SetOwn(Deco.Id.Cookie);
        play.Get<Deco.Persistence>().SetOwn(Deco.Id.MySock);

        Assert.Equal(tip, Jar.GetTip(hearts, type, guest));
    }

    /// <summary>
    /// The same three decorations give the cat 50 experience and 8 seconds more than the dog, so
    /// part of the bonus depends on the species.
    /// </summary>
    [Theory]
    [InlineData(BreedScriptableDictionary.Species.Cat, 575, 16)]
    [InlineData(BreedScriptableDictionary.Species.Dog, 525, 8)]
    public void Decorations_add_experience_and_patience(BreedScriptableDictionary.Species species, int experience, int seconds)
    {
        play.OpenPark();
        var guest = play.Wild(species == BreedScriptableDictionary.Species.Cat ? BreedScriptableDictionary.Key.Cheese : BreedScriptableDictionary.Key.Goldie);
        guest.MakePromoteHunger();
        // Measured before the decorations are owned and again afterwards with the same guest,
        // because only the increase is known in advance.
        var patience = PatienceOf(guest);
        foreach (var id in (Deco.Id[])[Deco.Id.Mug, Deco.Id.FishBowl, Deco.Id.Sandwich])
            play.Get<Deco.Persistence>().SetOwn(id);

        play.Get<ExperienceGain>().Grant(5, species);

        Assert.Equal(experience, play.Get<User.ExperiencePersistence>().Value);
        Assert.Equal(patience + seconds, PatienceOf(guest));
    }

    [Fact]
    public void The_stand_keeps_its_place_its_skin_and_its_helpers_over_a_restart()
    {
        // The skin has to be owned before it is chosen, since the stand ignores one that is not.
        play.Application.Get<IceCreamStand.SkinPersistence>().SetOwn(IceCreamStand.Skin.Pink);
        play.OpenPark();
        var stand = play.Get<IceCreamStand>();
        var cell = stand.WorldCellIndex with { x = stand.WorldCellIndex.x + 3, y = stand.WorldCellIndex.y - 1 };
        stand.CurrentSkin = IceCreamStand.Skin.Pink;
        stand.InvitePenny();
        stand.Translator.Translate(cell);
        stand.Place();
        // A place 400 cells off the map's origin must be refused: after the restart the stand is
        // expected at the first cell, not here.
        stand.Translator.Translate(cell with { x = -400 });
        stand.Place();
        // No save is called in this test. The second game finds what the first has written on its
        // own by the end of this wait.
        play.Wait(seconds: 16);

        using var next = new ScenePlayer(dataFolder: play.DataFolder);
        next.OpenPark();

        var found = next.Get<IceCreamStand>();
        Assert.Equal((cell, IceCreamStand.Skin.Pink), (found.TranslatorWorldCellIndex, found.CurrentSkin));
        Assert.True(next.Find("IceCreamStand/SortingGroup/Penny").Active);
        Assert.False(next.Find("IceCreamStand/SortingGroup/Leonard").Active);
    }

    [Fact]
    public void The_players_cat_minds_the_stand_until_a_helper_comes_and_leaves_the_clicks_to_it()
    {
        play.OpenPark();
        play.Paint();
        var keeper = play.Find("IceCreamStand/SortingGroup/Keeper");
        play.TapAt(play.Get<MainCamera>().Camera.WorldToWindow(keeper.Get<AnimalView>().WorldExtent.Middle));
        // Single fails unless exactly one thing is selected, and the tap in the middle of the cat
        // has to select the stand, not the cat.
        Assert.Same(play.Get<IceCreamStand>().Object, Assert.Single(play.Get<SelectSubject>().Selected));

        play.Get<IceCreamStand>().InviteLeonard();
        Assert.False(keeper.Active);
    }

    [Fact]
    public void The_first_name_replaces_the_dash_on_the_sign_and_is_cut_at_its_limit()
    {
        play.OpenPark();
        Assert.Equal("-", ((TextField)play.Find("CafeNameInputField")).Text);

        play.Tap("CafeNameInputField");
        play.Stage.Keyboard.Type("<b>Scoops and more scoops");
        play.Stage.Keyboard.Press(EditKey.Enter);

        // The limit is 16 characters, and the tag counts like other text: three for "<b>" and 13
        // for "Scoops and mo". The dash is gone, so it was not taken as the beginning of the name.
        Assert.Equal("<b>Scoops and mo", play.Get<Cafe.NamePersistence>().Value);
    }

    /// <summary>The program pauses before it quits, and may be killed while its window is minimised.</summary>
    [Fact]
    public void A_name_that_is_being_typed_is_saved_when_the_game_pauses()
    {
        play.OpenPark();
        play.Tap("CafeNameInputField");
        play.Stage.Keyboard.Type("Scoops");
        // Enter was never pressed, so the pause itself has to take over the text from the open
        // field.
        new Desktop.Pauses(play.Stage, static () => TimeSpan.Zero).Pause();

        using var next = new ScenePlayer(dataFolder: play.DataFolder);
        Assert.Equal("Scoops", next.Application.Get<Cafe.NamePersistence>().Value);
    }

    /// <summary>
    /// The second name is longer than the 16 characters that can be typed, so it would come back
    /// shortened if Enter stored the field's text through that limit.
    /// </summary>
    [Theory]
    [InlineData("-")]
    [InlineData("The longest name that a café ever had")]
    public void Enter_in_an_untouched_sign_keeps_the_name_and_praises_it(string name)
    {
        play.Application.Get<Cafe.NamePersistence>().Value = name;
        play.OpenPark();

        play.Tap("CafeNameInputField");
        play.Stage.Keyboard.Press(EditKey.Enter);
        play.Wait(seconds: .3);

        Assert.Equal(name, play.Get<Cafe.NamePersistence>().Value);
        Assert.Single(play.Find("ToastSorting").Children, static toast => toast.Active);
    }

    [Fact]
    public void A_damaged_skin_falls_back_on_green_and_an_unowned_one_is_ignored()
    {
        play.Application.Get<Preferences>().Set("IceCreamStandCurrentSkin", "damaged!");
        play.OpenPark();

        // Pink was not made the player's own here, so the setter has to leave the green that the
        // damaged entry led to.
        play.Get<IceCreamStand>().CurrentSkin = IceCreamStand.Skin.Pink;

        Assert.Equal(IceCreamStand.Skin.Green, play.Get<IceCreamStand>().CurrentSkin);
    }

    [Fact]
    public void Snow_on_the_roof_pales_with_the_stand_in_the_editor()
    {
        play.OpenPark();
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 7);
        var stand = play.Get<IceCreamStand>().TouchSelectableSpriteRenderer;
        var snow = play.Find($"IceCreamStand/SortingGroup/{nameof(SettledSnow)}").Get<Picture>();
        Assert.Equal((1, 1), (stand.Alpha, snow.Alpha));

        play.Tap("EditButton");
        play.Wait(seconds: 1);
        play.TapAt(play.PixelOf(play.Find("EditorTabs").Children[1].Get<HitArea>()));
        play.Wait(seconds: 1);

        // Makes sure that the stand's look in the editor is a special one; two untouched default
        // looks would be equal without proving anything.
        Assert.NotEqual(default, snow.Look);
        Assert.Equal((stand.Alpha, stand.Look), (snow.Alpha, snow.Look));
    }

    [Fact]
    public void Toasts_play_side_by_side_and_go_back_to_their_pools()
    {
        play.OpenPark();
        // A layer of its own, so that the counts below include just the toasts of this test.
        var toasts = new Layers("KitchenToasts");
        play.Find("Screen/Messages").Add(toasts);
        var ratings = new EvaluationToaster(toasts, new Random(1));

        ratings.ToastGood(toasts.WorldPosition, 0);
        ratings.ToastNo(toasts.WorldPosition, 0);
        new BonusHeartProbUpToaster(toasts).Toast(toasts.WorldPosition, 0);
        play.Wait(seconds: .5);
        Assert.Equal(3, toasts.GetBelow<KitchenToast>().Count());

        // The toasts are 1.5 seconds old by then and must have left the layer on their own.
        play.Wait(seconds: 1);
        Assert.Empty(toasts.GetBelow<KitchenToast>());
    }

    /// <summary>
    /// Moves the guest into the kitchen and reads the timer there. Both calls wait the same second,
    /// so its effect cancels out when the results are subtracted.
    /// </summary>
    private long PatienceOf(Wildlife guest)
    {
        play.Get<Kitchen>().MoveIn(guest);
        play.Wait(seconds: 1);
        return play.Find(nameof(WaitingGuest)).Get<Vesk.Scheduler.Timer>().Time;
    }

    /// <summary>
    /// Fills the stored tips before the park opens, so that the jar starts with them, then opens
    /// the jar and waits until its buttons can be tapped.
    /// </summary>
    private void OpenJar(int tips)
    {
        play.Application.Get<TipJar.TipCoinPersistence>().Value = tips;
        play.OpenPark();
        play.Wait(seconds: 1);
        play.Tap("TipJar");
        play.Wait(seconds: .6);
    }
}
