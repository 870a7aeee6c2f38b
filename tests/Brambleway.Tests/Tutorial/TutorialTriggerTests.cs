/*
 * Checks the components that react to tutorial steps and pop-ups in an opened park. Most tests
 * open a game with the tutorials done, then either hide the pop-up for a tamed friend or jump to a
 * step with Go, and read the current step, the saved amounts or what is on show. Go and Stop
 * bracket a step, since a sequence can only start when no other runs. Delays are checked by
 * sampling just before and just after the moment at which something should happen.
 */
using Engine;
using Player;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.UI;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

/// <summary>The components that begin and end tutorials, give their gifts and show their notes.</summary>
public sealed class TutorialTriggerTests : TutorialTest
{
    /// <summary>
    /// With a full mat, Cheese has joined Goldie there, so Milo finds no seat. The third case has a
    /// tutorial running before the pop-up hides, and that one must keep its step.
    /// </summary>
    [Theory]
    [InlineData(false, null, Step.None)]
    [InlineData(true, null, Step.NoPlaceForFriendMessage)]
    [InlineData(true, Sequence.SnowingCandy, Step.BossItsSnowing)]
    public void A_new_friend_sends_the_player_to_the_shop_if_it_has_no_seat_and_no_tutorial_runs(
        bool isMatFull, Sequence? running, Step expected)
    {
        OpenWithMat(isFull: isMatFull);
        Play.Get<PetCreator>().Create(Breed.Milo);
        Play.Get<TamedPopUp>().Show();
        if (running is { } sequence)
            Tutorials.StartTutorialSequence(sequence);

        Play.Get<TamedPopUp>().Hide();

        Assert.Equal(expected, Novice.Current);
        // The saved count goes up only when the tutorial really begins, so it stays 0 in the two
        // other cases.
        Assert.Equal(expected == Step.NoPlaceForFriendMessage ? 1 : 0, Play.Get<Preferences>().Get(InstallMoreFurnitureTutorialTrigger.DoneCountKey, 0));
    }

    [Fact]
    public void The_view_leaves_for_a_new_place_only_after_the_shop_in_which_a_friend_without_a_seat_gets_one()
    {
        OpenWithMat(isFull: true);
        Play.Get<PetCreator>().Create(Breed.Milo);
        Play.Get<User.LevelPersistence>().Value = 5;
        Play.Get<TamedPopUp>().Show();
        // Announces the new place while the pop-up for the friend is still open, so that the trip
        // and the tutorial compete once it hides. The tutorial must win: two seconds later the
        // view is still at My.
        Play.Get<CameraTrips>().OnLevelContentsUnlockPopUpHide();
        Play.Get<TamedPopUp>().Hide();
        Play.Wait(seconds: 2);
        Assert.Equal((Step.NoPlaceForFriendMessage, Areas.Id.My), (Novice.Current, Play.Get<Areas>().Current));

        // The tutorial ends with the shop window still open, and that alone must hold the trip
        // back. Only closing everything lets the view go to the Gazebo.
        Novice.FollowUntil(Step.None);
        Play.Wait(seconds: 1);
        Assert.Equal((true, Areas.Id.My), (Play.Get<OverlayList>().IsWindowOpen, Play.Get<Areas>().Current));
        Novice.CloseEverything();
        Play.WaitUntil(() => Play.Get<Areas>().Current == Areas.Id.Gazebo, "the new place");
    }

    [Fact]
    public void A_friend_without_a_seat_does_not_move_the_view_while_the_player_decorates()
    {
        OpenWithMat(isFull: true);
        Play.Get<PetCreator>().Create(Breed.Milo);
        Play.Tap("EditButton");
        Play.Wait(seconds: 1);
        // The view is dragged away before it is noted, so that any move back to a set spot would
        // show as a difference.
        Play.Drag(new(100, 300), new(200, 400));
        var view = Play.Get<MainCamera>().Camera.Sight;

        Play.Get<TamedPopUp>().Show();
        Play.Get<TamedPopUp>().Hide();
        Play.Wait(seconds: 1);

        Assert.Equal(view, Play.Get<MainCamera>().Camera.Sight);
    }

    /// <summary>The costume tutorial begins then.</summary>
    [Fact]
    public void A_friend_that_comes_with_level_3_waits_for_its_seat_until_the_next_pop_up()
    {
        OpenWithMat(isFull: true);
        Play.Get<PetCreator>().Create(Breed.Milo);
        var cook = new Cook(Play);
        cook.Welcome(Play.Seated(Breed.Goldie), Recipes.JustACone);
        Play.Get<User.LevelPersistence>().Value = 3;
        cook.Serve();
        Novice.CloseEverything();

        // The same pop-up is shown twice. The first round starts no tutorial and the second does,
        // so a round without effect must not use up the friend's turn.
        foreach (var expected in new[] { Step.None, Step.NoPlaceForFriendMessage })
        {
            Play.Get<TamedPopUp>().Show();
            Play.Get<TamedPopUp>().Hide();
            Assert.Equal(expected, Novice.Current);
        }
    }

    /// <summary>What the player has before and after; a gift that was given before is shown again, but not given twice.</summary>
    [Theory]
    [InlineData(Step.GetFlyer, 7, 1, 1)]
    [InlineData(Step.GetFurball, 4, 20, 20)]
    [InlineData(Step.GetFurball, 30, 30, 30)]
    [InlineData(Step.GetCandy, 3, 28, 28)]
    [InlineData(Step.GetBestFriendCoupon, 0, 25, 25)]
    public void A_gift_comes_after_a_moment_and_its_notice_leads_on(Step step, int before, int after, int afterAgain)
    {
        Open(level: 2);
        // The amounts follow different rules. The flyer is set to 1 even from 7, the furballs are
        // raised to 20 but never lowered from 30, and the candy and the coupons grow by 25, as
        // from 3 to 28, the first time only.
        IntPersistence purse = step switch
        {
            Step.GetFlyer => Play.Get<FlyerPersistence>(),
            Step.GetFurball => Play.Get<FurBallPersistence>(),
            Step.GetCandy => Play.Get<ChristmasCandyPersistence>(),
            _ => Play.Get<BestFriendCouponPersistence>(),
        };
        purse.Value = before;
        foreach (var expected in new[] { after, afterAgain })
        {
            var held = purse.Value;
            Go(step);
            // The gift and its notice must arrive together between .5 and .7 s after the step
            // begins.
            Play.Wait(seconds: .5);
            Assert.Equal(held, purse.Value);
            Assert.False(Play.Get<GetItemNotifier>().IsShowing);

            Play.Wait(seconds: .2);
            Assert.Equal(expected, purse.Value);
            Assert.True(Play.Get<GetItemNotifier>().IsShowing);
            Play.WaitUntil(() => Novice.Current != step, "the next step");
            Stop();
        }
    }

    [Fact]
    public void A_step_that_is_left_at_once_gives_nothing()
    {
        Open(level: 2);
        Go(Step.GetCandy);
        // Leaves the step at .3 s, before the gift is due, then waits well past that moment. A
        // gift that was only delayed and not cancelled would show up in the purse.
        Play.Wait(seconds: .3);
        Tutorials.StepNext();
        Play.Wait(seconds: 1);
        Assert.Equal(0, Play.Get<ChristmasCandyPersistence>().Value);
        Assert.False(Play.Get<GetItemNotifier>().IsShowing);
    }

    [Theory]
    [InlineData(Sequence.InstallMoreFurniture)]
    [InlineData(Sequence.BestFriendCoupon)]
    public void The_last_step_ends_its_tutorial_for_good(Sequence sequence)
    {
        // Naming the sequence clears its done flag. Without that the flag would be set from the
        // start and the checks below would prove nothing.
        Open(level: 2, sequence);
        Go(StepsOf(sequence).Last());
        Assert.Equal(Step.None, Novice.Current);
        Assert.True(Tutorials.IsDoneTutorialSequence(sequence));

        // Opens a new game on the same folder, so the flag can only come from what was saved.
        Restart();
        Assert.True(Tutorials.IsDoneTutorialSequence(sequence));
    }

    [Fact]
    public void A_note_shows_during_its_step_after_a_delay()
    {
        Open(level: 2);
        var note = new Element("Note");
        Play.Show(new Layers("Notes") { Components = [new TutorialActivator(Step.ClickShopButtonForInstall, note, delay: 1)], Children = [note] });
        Assert.False(note.Active);

        Go(Step.ClickShopButtonForInstall);
        Play.Wait(seconds: .9);
        Assert.False(note.Active);
        Play.Wait(seconds: .2);
        Assert.True(note.Active);

        // Going back hides the note at once, and returning starts its delay of 1 s afresh. The
        // tutorial is stopped after .5 s, and the wait that follows runs to 1.5 s, so a showing
        // still pending would be caught.
        Tutorials.StepPrevious();
        Assert.False(note.Active);
        Tutorials.StepNext();
        Play.Wait(seconds: .5);
        Stop();
        Play.Wait(seconds: 1);
        Assert.False(note.Active);
    }

    /// <summary>
    /// Starts the sequence that owns the step and then jumps to it, because the manager ignores a
    /// step from outside the running sequence. GetCandy, for example, is found in SnowingCandy.
    /// </summary>
    private void Go(Step step)
    {
        Tutorials.StartTutorialSequence(Enum.GetValues<Sequence>().First(sequence => StepsOf(sequence).Contains(step)));
        Tutorials.Step(step);
    }

    /// <summary>
    /// Does nothing when the sequence has already ended by itself. Otherwise it frees the manager
    /// for the next Go.
    /// </summary>
    private void Stop()
    {
        if (Tutorials.CurrentSequence is { } sequence)
            Tutorials.DoneTutorialSequence(sequence);
    }

    private void OpenWithMat(bool isFull)
    {
        Open(level: 2);
        // Counting starts from 0, so that a test can expect exactly 1 after the tutorial has begun
        // once.
        Play.Get<Preferences>().Set(InstallMoreFurnitureTutorialTrigger.DoneCountKey, 0);
        if (isFull)
            Play.Get<PetCreator>().Create(Breed.Cheese);
    }
}
