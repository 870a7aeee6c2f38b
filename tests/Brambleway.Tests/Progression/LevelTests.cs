/*
 * Plays levels, their rewards, the picnic boxes and the hidden gift through a simulated game whose
 * data lies in a temporary folder. The constructor loads that data and begins after the tutorials;
 * a test then taps, waits and reads what the screen shows next to what is stored. The two differ
 * on purpose at times, since stored values change at once while bars and purses follow later.
 * Restart closes the game and opens another on the same folder, so what a test finds afterwards
 * has come from disk. It replaces the shared play field, so objects looked up earlier belong to
 * the closed game.
 */
using Engine;
using Player;
using Vesk.Scheduler;
using Vesk.Tutorial;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class LevelTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("brambleway");
    private ScenePlayer play;

    public LevelTests()
    {
        play = new(dataFolder: folder.FullName);
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.TutorialsDone);
    }

    private float Bar => ((Progress)play.Find("ExpProgressBar/Progress")).Value;

    private string LevelText => ((Label)play.Find("ExpProgressBar/LevelBadge/LevelText")).Text;

    [Fact]
    public void An_order_fills_the_bar_and_the_park_shows_the_level_with_its_reward_and_goes_to_its_place()
    {
        // The order is handed over but the cook has not left. The stored level is already 2 while
        // the bar still shows level 1 at 650 of 700, so the display waits for Leave.
        var cook = ServeCheese();
        Assert.Equal(2, play.Get<User.LevelPersistence>().Value);
        Assert.Equal("Lv. 1", LevelText);
        Assert.Equal(650 / 700f, Bar);
        cook.Leave();
        Assert.Equal("Lv. 2", LevelText);
        // The 30 clovers are stored as soon as the level shows, but their purse still reads 0
        // because it counts up once the pop-up is there.
        Assert.Equal(30, play.Get<CloverPersistence>().Value);
        Assert.Equal(0, Purse<MainCloverStatusBarView>());
        Assert.Equal(450 / 2400f, Bar);
        Assert.Equal(1736, Purse<MainCoinStatusBarView>());

        play.WaitUntil(() => play.Get<LevelContentsUnlockPopUp>().IsShowing, "the pop-up");
        play.Wait(seconds: .5);
        // Half a second in, the count must be under way, neither at 0 nor at 30; 1.1 seconds in,
        // it must be complete.
        Assert.InRange(Purse<MainCloverStatusBarView>(), 1, 29);
        play.Wait(seconds: .6);
        Assert.Equal(30, Purse<MainCloverStatusBarView>());
        Assert.Equal(play.Get<CoinPersistence>().Value, Purse<MainCoinStatusBarView>());
        play.Tap("LevelContentsUnlockPopUp/Container/Card/Panel/Answers/Ok");
        play.Wait(seconds: 1.5);
        Assert.True(play.Get<WildlifeArea.Persistence>().IsOwn(WildlifeArea.Id.DogStatue));
        // The camera may stop up to 2 units from the statue and still count as having gone there.
        Assert.InRange((play.Get<MainCamera>().Object.Position - WildlifeAreaCatalog.PositionOf(WildlifeArea.Id.DogStatue)).Length(), 0, 2);
    }

    /// <summary>
    /// The wider the window is for its height, the more animals fit beside the card: none at 540 by
    /// 960, two at 940 by 960 and six at 1440 by 900.
    /// </summary>
    [Theory]
    [InlineData(540, 960, 0)]
    [InlineData(700, 1150, 0)]
    [InlineData(940, 960, 2)]
    [InlineData(1024, 768, 4)]
    [InlineData(1440, 900, 6)]
    public void The_card_covers_no_animal_that_celebrates(int width, int height, int animals)
    {
        play.Stage.View.Resize(width, height);
        play.Get<LevelContentsUnlockPopUp>().Bind(3);
        play.Get<LevelContentsUnlockPopUp>().Show();
        play.Wait(seconds: 1);
        play.Paint();
        var card = ((Element)play.Find("LevelContentsUnlockPopUp/Container/Card")).WorldArea;
        var animalsBeside = play.Find("Celebration").Children.SelectMany(static layer => layer.Children).OfType<AnimalImage>();
        // Animals without room stay in the scene with opacity 0, so they are sorted out by opacity
        // and not by presence.
        var shown = animalsBeside.Where(static animal => animal.Opacity > 0).ToArray();
        // The exact count matters because Assert.All passes on an empty array. The check after it
        // looks at the middle of an animal, so an overlapping edge is accepted.
        Assert.Equal(animals, shown.Length);
        Assert.All(shown, animal => Assert.False(card.Contains(animal.WorldArea.Middle)));
    }

    [Fact]
    public void A_quit_before_the_pop_up_keeps_the_reward()
    {
        // The returned cook is dropped without Leave, so the game quits while the level-up is
        // stored but not yet shown.
        ServeCheese();
        play.Stage.Tell(ApplicationEvent.Quitting);
        Restart();
        Assert.Equal((30, 30), (play.Get<CloverPersistence>().Value, Purse<MainCloverStatusBarView>()));
    }

    [Fact]
    public void Experience_moves_onto_a_new_table_with_its_share_of_the_level()
    {
        // A container of its own on top of the game's lets the test supply a small experience
        // table. The settings go in before the experience is made from it.
        var container = new Container(play.Application);
        var settings = new User.Settings(RebalancedExpVersion: 1, [new(0, [100, 200, 900]), new(1, [150, 300, 900])]);
        container.Instance(settings);
        var experience = container.Make<User.ExperiencePersistence>();
        container.Instance(experience);
        play.Get<User.LevelPersistence>().Value = 2;
        experience.Value = 200;
        container.Make<BalanceDataInjector>().InjectUserExp();
        // The first two entries grow by half, from 100 to 150 and from 200 to 300, so 200
        // experience becomes 300. The third entry is 900 in both tables and would have left it at
        // 200.
        Assert.Equal((300, 1), (experience.Value, experience.ExpVersion));
    }

    [Fact]
    public void A_picnic_box_keeps_its_place_and_its_slots_over_a_restart()
    {
        play.Travel(WildlifeArea.Id.WindBlowBench);
        var closed = Look();
        play.Tap("RandomBoxSpawner1/RandomBox/Body");
        // Ends as soon as one slot is no longer open, or after 15 waits of a second; Assert.Single
        // then fails if no slot has changed.
        for (var seconds = 0; Slots().All(static slot => slot.IsOpen) && seconds < 15; seconds++)
            play.Wait(seconds: 1);
        var slots = Slots();
        var place = play.Find("RandomBoxSpawner1/RandomBox").Position;
        Assert.Single(slots, static slot => !slot.IsOpen);
        var opened = Look();
        Assert.NotEqual(closed, opened);

        Restart();
        Assert.Equal(opened, Look());
        Assert.Equal(slots, Slots());
        Assert.Equal(place, play.Find("RandomBoxSpawner1/RandomBox").Position);

        string Look() => play.Find("RandomBoxSpawner1/RandomBox/Body").Get<Picture>().Sprite!.Name;
    }

    [Fact]
    public void A_box_that_was_taken_away_returns_with_its_contents_at_the_next_start()
    {
        var contents = Slots(box: 5);
        var timer = play.Find("RandomBoxSpawner5").Get<MemorableTimer>();
        // Completes the timer until the box disappears. The contents are read again before each
        // completion, so the last reading is from just before the box went. The range check stops
        // a box that stays after 21 completions.
        for (var completions = 0; play.Find("RandomBoxSpawner5/RandomBox").Active; completions++)
        {
            Assert.InRange(completions, 0, 20);
            contents = Slots(box: 5);
            timer.Complete();
        }
        play.Stage.Tell(ApplicationEvent.Quitting);
        Restart();
        Assert.True(play.Find("RandomBoxSpawner5/RandomBox").Active);
        Assert.Equal(contents, Slots(box: 5));
    }

    [Fact]
    public void Picnic_boxes_and_the_hidden_gift_work_during_later_tutorials()
    {
        var owned = play.Get<Furniture>().GetOwnNum();
        // The clicks below come while this tutorial is running, so it must block neither the gift
        // nor the box.
        play.Get<TutorialManager>().StartTutorialSequence(TutorialManager.Sequence.BestFriendCoupon);
        play.Find("HiddenGiftDoDo").Get<HiddenGiftDoDo>().OnClick();
        Assert.Equal(owned + 1, play.Get<Furniture>().GetOwnNum());
        play.Find("RandomBoxSpawner1/RandomBox").Get<Clickable>().OnClick();
        Assert.True(play.Get<SlotRewardAdsDialog>().IsShowing);
    }

    [Fact]
    public void The_hidden_gift_lies_clear_of_the_boxes_and_gives_one_piece_in_the_whole_game()
    {
        GameStates.SetLevel(play.Application, 3);
        // With all five boxes out, the gift still has to be reachable by a tap on the screen.
        for (var box = 1; box <= 5; box++)
            play.Find($"RandomBoxSpawner{box}").Get<RandomBoxSpawner>().Spawn();
        var owned = play.Get<Furniture>().GetOwnNum();
        var looks = new List<string>();
        // The first round takes the gift and the second taps the same place after a restart. The
        // sprite must differ by then, and both taps together may add one piece.
        for (var start = 0; start < 2; start++)
        {
            play.Travel(WildlifeArea.Id.Fountain);
            looks.Add(play.Find("HiddenGiftDoDo/Body").Get<Picture>().Sprite!.Name);
            play.Tap("HiddenGiftDoDo/Body");
            Restart();
        }
        Assert.NotEqual(looks[0], looks[1]);
        Assert.Equal(owned + 1, play.Get<Furniture>().GetOwnNum());
    }

    public void Dispose()
    {
        // The game is closed before its folder is deleted, as it may still use the files.
        play.Dispose();
        folder.Delete(recursive: true);
    }

    private (SlotRewardAdsDialog.RewardId Id, Furniture.Id Piece, bool IsOpen)[] Slots(int box = 1) =>
        [.. play.Find($"RandomBoxSpawner{box}").Get<WorldRandomBox>().SlotRewards.Select(slot => (slot.Id, slot.FurnitureId, slot.IsOpen))];

    /// <summary>
    /// The type serves as a name: the purse is found in the scene under the name of T.
    /// </summary>
    private int Purse<T>() => ((Purse)play.Find(typeof(T).Name)).Amount;

    /// <summary>
    /// Starts 50 short of the 700 that level 1 needs, so a single order is enough to level up. The
    /// caller decides when the cook leaves, because that is when the display catches up.
    /// </summary>
    private Cook ServeCheese()
    {
        play.Get<User.ExperiencePersistence>().Value = 650;
        play.Travel(WildlifeArea.Id.WindBlowBench);
        play.Wild(Key.Cheese).OnTakingOrder();
        var cook = new Cook(play);
        cook.Enter();
        cook.MakeOrder();
        cook.HandOver();
        return cook;
    }

    /// <summary>
    /// Nothing is saved here; a test that needs the save made on leaving sends Quitting first. The
    /// calendar is handed on so that the new game continues with the same one.
    /// </summary>
    private void Restart()
    {
        play.Dispose();
        play = new(dataFolder: folder.FullName, calendar: play.Calendar);
        play.Application.Get<GameDataLoader>().Load();
        play.OpenPark();
    }
}
