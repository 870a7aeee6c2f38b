/*
 * Checks that a tutorial interrupted at any point can still be finished. Record plays a sequence
 * with the novice and copies the data folder at each step change, as a crash would leave it, and
 * at each new moment on the screen, as a quit would. The tests then restart from each distinct
 * copy and play to the end. The list of saves is filled from both sides while the game runs; xUnit
 * makes a new instance for each case, so it holds one sequence only.
 */
using Engine;
using Player;
using R3;
using Vesk.Tutorial;
using Vesk.UI;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

/// <summary>
/// Plays a sequence once and keeps the files that a crash or a quit at each step would leave. Then it restarts from each
/// distinct set of files and follows the finger to the end.
/// </summary>
public sealed class QuitTests : TutorialTest
{
    private readonly List<(Step Step, SavedFiles Files)> saves = [];

    private (int FurBalls, int Bronze, int Silver, int Gold) Basket =>
    (
        Play.Get<FurBallPersistence>().Value,
        Play.Get<BronzeYarnPersistence>().Value,
        Play.Get<SilverYarnPersistence>().Value,
        Play.Get<GoldYarnPersistence>().Value
    );

    [Fact]
    public void The_first_tutorial_starts_anew_after_a_quit_at_any_step()
    {
        Novice.Pours.Enqueue(LetGo.AboveTheBand);
        var finished = new HashSet<string>();
        Assert.All(Record(Sequence.Welcome), save =>
        {
            // Only two outcomes are allowed here: the tutorial counts as done, or the game is back
            // at its very beginning. Anything half finished fails.
            Restart(save.Files);
            if (!Tutorials.IsDoneTutorialSequence(Sequence.Welcome))
                AssertFreshGame();

            // Most saves are reset to the same fresh game, which needs to be played only once.
            if (finished.Add(Quit().Progress))
            {
                Finish(Sequence.Welcome);
                Assert.Equal(2, Play.Get<Furniture>().All.Count);
                Assert.Equal(1, Play.Get<Pet>().GetOwnNum());
                Assert.Equal(1, Play.Get<FlyerPersistence>().Value);
                Assert.True(Play.Get<FeatureGuide>().IsInFeatureProgress());
            }
        });
    }

    [Theory]
    [InlineData(Sequence.MoreContentDev1)]
    [InlineData(Sequence.InstallMoreFurniture)]
    [InlineData(Sequence.SnowingCandy)]
    [InlineData(Sequence.BestFriendCoupon)]
    [InlineData(Sequence.Furball)]
    public void A_later_tutorial_can_be_finished_after_a_quit_at_any_step(Sequence sequence) => Assert.All(Record(sequence), save =>
    {
        Restart(save.Files);

        // These two wait for an event of play, whose trigger has tests of its own.
        if (sequence is Sequence.InstallMoreFurniture or Sequence.BestFriendCoupon && !Tutorials.IsDoneTutorialSequence(sequence))
            Tutorials.StartTutorialSequence(sequence);

        Finish(sequence);

        Assert.InRange(Play.Get<ChristmasCandyPersistence>().Value + Play.Get<BestFriendCouponPersistence>().Value, 0, 25);
        Assert.Equal(sequence == Sequence.Furball, Play.Get<Pet>().IsAddedCostume(BreedScriptableDictionary.Key.Goldie, Costume.Id.LionMane));
        // For the other sequences the default is a tuple of four zeros, so they must leave the
        // basket empty.
        Assert.Equal(sequence == Sequence.Furball ? (10, 0, 2, 1) : default, Basket);
        // Counting the pieces shows that the quit has neither lost the gift nor led to a second
        // one.
        Assert.Equal(sequence == Sequence.MoreContentDev1 ? 1 : 0, Play.Get<Furniture>().All.Count(piece => piece.Value.Id == Furniture.Id.WorkTable));
    });

    private void AssertFreshGame()
    {
        var coins = Play.Get<CoinPersistence>();
        Assert.Equal(Step.WelcomeMessage, Novice.Current);
        Assert.Equal(coins.GetDefault(), coins.Value);
        Assert.Empty(Play.Get<Furniture>().All);
        Assert.Equal(0, Play.Get<Pet>().GetOwnNum());
        Assert.Equal(FurnitureBox.MaxPurchasable, Play.Get<FurnitureBox>().RestPurchasable);
        Assert.NotEqual(0, Play.Wild(BreedScriptableDictionary.Key.Goldie).Hunger);
    }

    private (Step Step, SavedFiles Files)[] Record(Sequence sequence)
    {
        Begin(sequence);
        // The first step is already current when Begin returns, so the subscription below would
        // not report it.
        saves.Add((Novice.Current, SavedFiles.Of(Play.DataFolder)));
        // The files are copied while the change is being published, without the saving that Quit
        // brings about.
        using var crashes = Play.Application.Get<TutorialManager.ChangeSubject>().Stream
            .Subscribe(step => saves.Add((step, SavedFiles.Of(Play.DataFolder))));
        // A quit is recorded once for each mix of step, item notice and number of open overlays.
        // When a dialog opens within a step, the number goes from 0 to 1 and gives one more save,
        // while frames in which nothing changes give none.
        var moments = new HashSet<(Step, bool, int)>();
        Novice.FollowUntil(() =>
        {
            if (moments.Add((Novice.Current, Play.Get<GetItemNotifier>().IsShowing, Play.Get<OverlayList>().Showing.Count)))
                saves.Add((Novice.Current, Quit()));
            return Tutorials.IsDoneTutorialSequence(sequence);
        });
        saves.Add((Step.None, SavedFiles.Of(Play.DataFolder)));
        saves.Add((Step.None, Quit()));
        // Each step of the sequence must have been recorded, or a step could go untested
        // unnoticed.
        Assert.Empty(StepsOf(sequence).Except(saves.Select(save => save.Step)));
        // The first save of each group of equal ones is kept, so a failure names the earliest step
        // that left these files.
        return [.. saves.DistinctBy(save => save.Files.Progress)];
    }

    /// <summary>Minimising saves what a quit saves, and the game can go on.</summary>
    private SavedFiles Quit()
    {
        Play.Stage.Tell(ApplicationEvent.Paused);
        var files = SavedFiles.Of(Play.DataFolder);
        Play.Stage.Tell(ApplicationEvent.Resumed);
        return files;
    }
}
