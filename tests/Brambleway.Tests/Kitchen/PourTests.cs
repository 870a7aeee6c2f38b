/*
 * Covers the pour, from a cone put on the holder, through the pull and the release of the handle,
 * to the judged height of the cream. Most tests hold a cone, pull, wait for a LetGo moment and
 * release, then read the result from the size evaluator and the state from machine, holder and
 * maker. Others disturb that path with early presses, second fingers, lost focus, resized windows,
 * overlays or a thrown-away cone. Time runs in frames, 18 of them to three tenths of a second, so
 * exact frame counts can be asserted.
 */
using System.Numerics;
using Player;
using R3;
using Sound;
using Difficulty = Brambleway.IceCreamStackDifficultyScriptableDictionary.Key;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using Result = Brambleway.IceCreamSizeEvaluator.Result;
using Status = Brambleway.IceCreamSizeEvaluator.LineStatusEnum;

namespace Brambleway.Tests;

public sealed class PourTests : KitchenVisit
{
    private IceCreamMachine Machine => Play.Get<IceCreamMachine>();

    private IceCreamMachineHolder Holder => Play.Get<IceCreamMachineHolder>();

    private IceCreamSizeEvaluator Lines => Play.Get<IceCreamSizeEvaluator>();

    /// <summary>
    /// Looked up at each use, because the handle moves on the screen when the strip scrolls or the
    /// window is resized.
    /// </summary>
    private Vector2 HandlePixel => Play.PixelOf(Play.Find("Handle").Get<Engine.HitArea>());

    /// <summary>
    /// The first three rows all count as too little but differ in what is left behind. Before the
    /// stream lands there is neither a cut nor cream, during the fill there is a cut but still no
    /// cream, and below the band there are both.
    /// </summary>
    [Theory]
    [InlineData(LetGo.BeforeTheStreamLands, false, false, Result.NotEnough, Status.Ready)]
    [InlineData(LetGo.DuringTheFill, true, false, Result.NotEnough, Status.Ready)]
    [InlineData(LetGo.BelowTheBand, true, true, Result.NotEnough, Status.Ready)]
    [InlineData(LetGo.InsideTheBand, true, true, Result.Pass, Status.Positive)]
    [InlineData(LetGo.AboveTheBand, true, true, Result.TooMuch, Status.Negative)]
    public void The_moment_of_letting_go_decides_the_cream(LetGo when, bool isCut, bool hasCream, Result result, Status status)
    {
        var closings = new List<bool>();
        // Listens from before the pull, so that the list holds each closing of the nozzle during
        // the test. The later comparison with a list of one item thus also proves that it closed
        // just once.
        using var listening = Play.Get<CreamNozzle.CloseCompleteSubject>().Stream.Subscribe(
            closed => closings.Add(closed.IsWithClearingEnd));
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(when);
        // The finger is lifted directly here, so that the word can be read two frames later,
        // before Cook.ReleaseHandle is called.
        Play.Stage.Input.Release();
        Play.Step(2);
        // A pass may be praised with either of two words, while a miss has only one.
        Assert.Contains(Praise(), result == Result.Pass ? ["Great!", "Good!"] : (string[])["Oops!"]);
        var fault = result switch { Result.NotEnough => "Too little", Result.TooMuch => "Too much", _ => "" };
        Assert.Equal(fault, TextOf("FeedbackEffect/Oops!/Container/Fault"));

        Cook.ReleaseHandle();
        Assert.Equal([isCut], closings);
        Assert.Equal((result, status), (Lines.LastResult, Lines.LineStatus));
        Assert.Equal((hasCream, hasCream), (!Cook.Cream.IsEmpty(), Play.Find("Cream/Tip").Active));
        Assert.Equal(Flavor.Vanilla, Maker.MakingIceCream);
        Assert.Equal(Play.Get<IceCreamMaker.Settings>().IceCreamLocalPos, Maker.IceCreamObject.Position);

        // One pour for each cone; the strip is free again.
        Cook.PutOnHolder();
        Assert.False(Holder.IsHolding);
        Cook.GoTo(Station.ToppingDrawers);
    }

    /// <summary>
    /// A tap and a longer press must both be ignored, first with no cone at all and then with a
    /// cone that was taken but not yet put on the holder. The hand over the handle tells the player
    /// the same: it shows only after PutOnHolder.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(.6)]
    public void The_handle_does_nothing_until_the_holder_has_a_cone(double seconds)
    {
        Cook.GoTo(Station.IceCreamMachine);
        PressInVain();

        Cook.TakeCone(ConeScriptableDictionary.Key.Original);
        Cook.GoTo(Station.IceCreamMachine);
        PressInVain();

        Cook.PutOnHolder();
        Assert.True(Play.ShowsHandAt(HandlePixel));
        Cook.Pour();
        Assert.Equal(Result.Pass, Lines.LastResult);

        void PressInVain()
        {
            Assert.False(Play.ShowsHandAt(HandlePixel));
            // Cleared first, so that only sounds of this press are looked at.
            Play.Audio.Played.Clear();
            PressHandle(seconds);
            Assert.DoesNotContain(SoundId.Negative, Play.Audio.Played);
            Assert.Equal((false, false, null), (Holder.IsHolding, Machine.IsExtracting, Maker.MakingIceCream));
            Assert.False(Play.Find("ConeEmptyHelper").Get<Engine.Picture>().On);
        }
    }

    /// <summary>Until then, a press on the handle pours nothing, however long it is.</summary>
    [Theory]
    [InlineData(540, 960)]
    [InlineData(1280, 720)]
    public void A_cone_is_dragged_onto_the_holder_before_the_handle_pours_until_it_is_let_go(int width, int height)
    {
        Play.Stage.View.Resize(width, height);
        Cook.TakeCone(ConeScriptableDictionary.Key.Original);
        // In a wide window the machine may be in view already, and then there is no need to go
        // there.
        if (!Cook.Stations.IsInView(Station.IceCreamMachine))
            Cook.GoTo(Station.IceCreamMachine);
        // Longer than the presses in the test above, with the cone still off the holder, so even a
        // patient press must not start a pour.
        PressHandle(seconds: 1.5);
        Assert.Equal((false, null), (Holder.IsHolding, Maker.MakingIceCream));

        Cook.DragTo(Play.Find("Holder"));
        Play.Wait(seconds: .5);
        Assert.True(Holder.IsHolding);
        Cook.PullHandle();
        Cook.HoldUntil(LetGo.InsideTheBand);
        Assert.True(Machine.IsExtracting);
        Cook.ReleaseHandle();

        Assert.Equal(Result.Pass, Lines.LastResult);
        Assert.Equal((false, false), (Holder.IsHolding, Machine.IsExtracting));
    }

    /// <summary>
    /// The rows combine a first pour that fell short or passed with a second press that is a tap or
    /// is held. Even a pour that was too small cannot be topped up with the same cone.
    /// </summary>
    [Theory]
    [InlineData(LetGo.BelowTheBand, 0)]
    [InlineData(LetGo.BelowTheBand, .6)]
    [InlineData(LetGo.InsideTheBand, .6)]
    public void A_second_pull_does_nothing_until_there_is_a_new_cone(LetGo first, double seconds)
    {
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(first);
        Cook.ReleaseHandle();
        Cook.GoTo(Station.IceCreamMachine);
        // Remembers the verdict and the number of the floor, which together show whether the
        // second press added cream or judged the cone again.
        var before = (Lines.LastResult, Cook.Cream.Floor);
        Play.Audio.Played.Clear();

        PressHandle(seconds);

        // The refusal is silent: no sound at all and no toast.
        Assert.Empty(Play.Audio.Played);
        Assert.DoesNotContain(Play.Find("ToastSorting").Children, static toast => toast.IsActive);
        Assert.Equal((false, before), (Machine.IsExtracting, (Lines.LastResult, Cook.Cream.Floor)));

        Cook.ThrowAway();
        PourACone();
        Assert.Equal(Result.Pass, Lines.LastResult);
    }

    /// <summary>
    /// At 18 frames to .3 seconds, the gaps of 4 and 24 frames are about .07 and .4 seconds, a
    /// quick and a slow double click.
    /// </summary>
    [Theory]
    [InlineData(4)]
    [InlineData(24)]
    public void A_double_click_on_the_cone_puts_it_in_and_does_not_pour_unless_it_is_held(int framesBetween)
    {
        Cook.TakeCone(ConeScriptableDictionary.Key.Original);
        Cook.GoTo(Station.IceCreamMachine);
        // Taken once, before the first tap, so the second tap and the later press land on the same
        // pixel although the cone has gone into the holder by then.
        var cone = Cook.ConePixel;
        for (var i = 0; i < 2; i++)
        {
            Play.TapAt(cone);
            Play.Step(framesBetween);
        }
        Assert.Equal((true, null), (Holder.IsHolding, Maker.MakingIceCream));

        // Pressing the cone in the holder and keeping the finger down pours just as pulling the
        // handle does.
        Play.Stage.Input.Press(cone);
        Cook.HoldUntil(LetGo.InsideTheBand);
        Cook.ReleaseHandle();
        Assert.Equal(Result.Pass, Lines.LastResult);
    }

    [Fact]
    public void Floors_start_every_three_tenths_of_a_second_until_the_last()
    {
        // Shared by the loop and the touch listener: the loop counts it up after each step, and
        // the listener sets it back to 0 when the cream touches the cone. Floor starts are thus
        // measured from the touch and not from the pull.
        var frame = 0;
        var starts = new List<int>();
        using var touch = Play.Get<CreamNozzle.TouchIceCreamConeSubject>().Stream.Subscribe(_ => frame = 0);
        using var floors = Play.Get<Cream.FloorChangeSubject>().Stream.Subscribe(_ => starts.Add(frame));
        HoldACone();
        Cook.PullHandle();
        for (var i = 0; i < 400; i++, frame++)
            Play.Step();

        // The first floor starts 12 frames after the touch and the others follow 18 frames apart:
        // 12, 30, 48 and so on. As whole lists are compared, a floor too many or too few within
        // the 400 frames fails as well.
        Assert.Equal(Enumerable.Range(0, Cream.Floors).Select(floor => 12 + 18 * floor), starts);
        Assert.Equal(.947f, Play.Get<SoundPlayer>().LoopEffect.Pitch, precision: 4);
    }

    [Fact]
    public void Each_difficulty_leaves_noticeably_less_time_between_the_lines()
    {
        HoldACone();
        Cook.PullHandle();
        // One pour is recorded frame by frame, and all sizes and difficulties are then measured on
        // that record. Heights are taken in the space of the ice cream object, with 0 while there
        // is no cream.
        var tops = new List<float>();
        for (var i = 0; i < 300; i++)
        {
            Play.Step();
            tops.Add(Cook.Cream.IsEmpty() ? 0 : Maker.IceCreamObject.FromWorld(Cook.Cream.GetTopPos()).Y);
        }

        foreach (var size in Enum.GetValues<SizeScriptableDictionary.Key>())
        {
            var middle = Play.Get<SizeScriptableDictionary>().Get(size);
            var frames = Array.ConvertAll(Enum.GetValues<Difficulty>(), difficulty => FramesWithin(middle, difficulty));
            // Pairs each difficulty with the next one in the order of the enum. The later one must
            // leave at least 20 frames and at least 4 fewer than the one before: 40, 30, 24 would
            // pass, but 40, 38 would fail because 38 is above 36.
            Assert.All(frames.Zip(frames[1..]), pair => Assert.InRange(pair.Second, 20, pair.First - 4));
        }

        int FramesWithin(float middle, Difficulty difficulty)
        {
            // The stored number is the full height of the band, half of it on each side of the
            // middle. With a middle of 3 and a stored 1, the frames with a top from 2.5 to 3.5 are
            // counted.
            var halfRange = Play.Get<IceCreamStackDifficultyScriptableDictionary>().Get(difficulty) / 2;
            // The recorded pour must rise past the band, or the count would be cut off by the end
            // of the record and come out too small.
            Assert.True(tops[^1] > middle + halfRange);
            return tops.SkipWhile(top => top < middle - halfRange).TakeWhile(top => top <= middle + halfRange).Count();
        }
    }

    [Fact]
    public void Only_the_pulling_finger_ends_the_pour()
    {
        HoldACone();
        Cook.PullHandle();
        Play.Wait(seconds: 1);
        // A second finger, with id 1, presses and leaves an arrow while the first still holds the
        // handle. Neither the pour nor the chosen flavour may change.
        Play.Stage.Input.Press(Play.PixelOf(Play.Find("NextButton").Get<Engine.HitArea>()), id: 1);
        Play.Step();
        Play.Stage.Input.Release(id: 1);
        Play.Step();
        Assert.Equal((true, Flavor.Vanilla), (Machine.IsExtracting, Machine.Selected));

        Play.Stage.Input.Release();
        Assert.False(Machine.IsExtracting);
    }

    /// <summary>
    /// After CancelAll the machine still counts as extracting, but the cream stands still and no
    /// verdict is given. The next press takes up the same pour, which can still end inside the
    /// band.
    /// </summary>
    [Theory]
    [InlineData(LetGo.BeforeTheStreamLands)]
    [InlineData(LetGo.BelowTheBand)]
    public void Losing_the_focus_interrupts_the_pour_until_the_next_touch(LetGo when)
    {
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(when);
        Play.Stage.Input.CancelAll();
        Play.Wait(seconds: 1);
        // Measured one second after the interruption and compared three seconds later, so any slow
        // creeping of the cream would show.
        var top = Lines.VisibleTop;
        Play.Wait(seconds: 3);
        Assert.Equal((true, top, null), (Machine.IsExtracting, Lines.VisibleTop, Praise()));
        Assert.Equal(0, Play.Get<SoundPlayer>().LoopEffect.Pitch);

        // Wherever it lands, also on the cone.
        Play.Stage.Input.Press(Cook.ConePixel);
        Cook.HoldUntil(LetGo.InsideTheBand);
        Cook.ReleaseHandle();

        Assert.Equal((false, Result.Pass), (Machine.IsExtracting, Lines.LastResult));
        Play.Wait(seconds: 1.7);
        Assert.False(Play.Get<SoundPlayer>().LoopEffect.IsPlaying);
    }

    [Theory]
    [InlineData(720, 1280, 1600, 900)]
    [InlineData(1600, 900, 2600, 900)]
    [InlineData(1600, 900, 720, 1280)]
    public void The_pour_goes_on_while_the_window_is_resized(int width, int height, int newWidth, int newHeight)
    {
        Play.Stage.View.Resize(width, height);
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(LetGo.BelowTheBand);

        // Resized in mid-pour with the finger still down. HoldUntil then goes on from below the
        // band to inside it, which works only if the pour has survived.
        Play.Stage.View.Resize(newWidth, newHeight);
        Cook.HoldUntil(LetGo.InsideTheBand);
        Assert.True(Machine.IsExtracting);
        Cook.ReleaseHandle();

        Assert.Equal(Result.Pass, Lines.LastResult);
        Cook.GoTo(Station.ToppingDrawers);
    }

    [Fact]
    public void The_praise_moves_away_with_the_machine()
    {
        Play.Stage.View.Resize(2600, 900);
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(LetGo.InsideTheBand);
        Play.Stage.Input.Release();
        Play.Step(2);
        var word = Play.Find("FeedbackEffect").Children.Single(static word => word.Find("Container").Active);
        var machine = Machine.Object;
        var place = Machine.Object.WorldPosition.X;
        // The distance between word and machine, not the place of the word, is what must stay the
        // same during the glide.
        var beside = word.WorldPosition.X - place;

        // Waits until the machine has moved left by more than one unit, since comparing before it
        // moves would prove nothing.
        Play.WaitUntil(() => machine.WorldPosition.X < place - 1, "the glide to the toppings");

        Assert.True(word.Find("Container").Active);
        Assert.Equal(beside, word.WorldPosition.X - machine.WorldPosition.X, .01f);
    }

    [Fact]
    public void The_arrows_wrap_and_choose_the_flavour_also_for_a_held_cone()
    {
        HoldACone();
        // One step back from vanilla wraps round to strawberry, and two steps forward then pass
        // vanilla and reach mint. Choosing alone leaves MakingIceCream null; the pour sets it.
        Play.Tap("PreviousButton");
        Assert.Equal(Flavor.Strawberry, Machine.Selected);
        Play.Tap("NextButton");
        Play.Tap("NextButton");
        Assert.Null(Maker.MakingIceCream);
        Cook.Pour();
        Assert.Equal(Flavor.Mint, Maker.MakingIceCream);
    }

    [Fact]
    public void A_held_cone_locks_the_strip()
    {
        HoldACone();
        Cook.Swipe(1);
        Assert.Equal(Station.IceCreamMachine, Station);
    }

    [Fact]
    public void The_holder_takes_a_tapped_cone_after_a_swipe_that_was_caught_and_fell_back()
    {
        Cook.TakeCone(ConeScriptableDictionary.Key.Cup);
        Cook.GoTo(Station.IceCreamMachine);
        Play.Drag(Cook.PixelAt(5, 0), Cook.PixelAt(4, 0), seconds: .05);
        Play.TapAt(Cook.PixelAt(-6, 9));
        Play.Wait(seconds: .7);
        // Makes sure the awkward state was really reached: the station in use is still the
        // machine, while the scroll view already names the topping drawers as its snap target. The
        // holder must take the cone in spite of that disagreement.
        Assert.Equal((Station.IceCreamMachine, nameof(Station.ToppingDrawers)), (Station, Cook.Kitchen.GetScollViewSnapTarget().Name));

        Play.TapAt(Cook.PixelAt(0, -7.5f));
        Assert.True(Holder.IsHolding);
    }

    [Fact]
    public void The_holder_takes_a_cone_that_has_brushed_the_trash_can()
    {
        Cook.TakeCone(ConeScriptableDictionary.Key.Original);
        Cook.GoTo(Station.IceCreamMachine);
        Play.Stage.Input.Press(Cook.ConePixel);
        Play.Step();
        // The dragged cone goes left to the trash can and back again. Each stop lasts two steps,
        // so the game notices the can before the cone leaves it.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1, -6.4f), (-3, -6.4f), (-1, -6.4f)])
        {
            Play.Stage.Input.Move(Cook.PixelAt(x, y));
            Play.Step(2);
        }
        Play.Stage.Input.Release();

        Assert.True(Holder.IsHolding);
    }

    [Fact]
    public void The_holder_without_a_cone_blinks_the_hint()
    {
        Cook.GoTo(Station.IceCreamMachine);
        Play.Tap("Holder");
        // Short enough to catch the hint while it is lit; the alpha is checked as well because the
        // picture may be on but faded.
        Play.Wait(seconds: .2);
        Assert.False(Holder.IsHolding);
        Assert.True(Play.Find("ConeEmptyHelper").Get<Engine.Picture>() is { On: true, Alpha: > .5f });
    }

    [Fact]
    public void An_ice_cream_thrown_away_while_it_is_lifted_leaves_the_machine_ready()
    {
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(LetGo.InsideTheBand);
        Play.Stage.Input.Release();
        // Stops partway through what follows the release. Throwing the cone away then must put the
        // last result back from a pass to NotEnough and free the holder, or the next cone could
        // not be poured.
        Play.Wait(seconds: .4);
        Cook.ThrowAway();
        Assert.Equal(Result.NotEnough, Lines.LastResult);
        Assert.False(Holder.IsHolding);

        PourACone();
        Assert.Equal(Result.Pass, Lines.LastResult);
    }

    /// <summary>
    /// Either the pad opens while the handle is still held, or it is opened by its button after the
    /// release. In both cases the strip stays locked as long as the pad is up, and must be free
    /// once it is hidden.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_strip_is_free_after_a_pour_that_ended_under_an_overlay(bool opensBeforeTheRelease)
    {
        var pad = Play.Get<OverlayOrderPad>();
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(LetGo.InsideTheBand);
        if (opensBeforeTheRelease)
            pad.Show();
        Play.Stage.Input.Release();
        if (!opensBeforeTheRelease)
            Play.Tap("OverlayOrderPadButton");
        Play.Wait(seconds: 2);
        Assert.True(Play.Get<Vesk.UI.FullScreenXScrollView>().IsLock);

        pad.Hide();
        Play.Wait(seconds: 2);

        Cook.GoTo(Station.ToppingDrawers);
    }

    [Fact]
    public void The_strip_stays_locked_when_an_overlay_comes_and_goes_during_a_pour()
    {
        HoldACone();
        Cook.PullHandle();
        Play.Wait(seconds: .5);

        Play.Get<OverlayOrderPad>().Show();
        Play.Step(5);
        Play.Get<OverlayOrderPad>().Hide();
        Play.Step(5);

        // Closing the overlay may lift only its own hold on the strip; the running pour still
        // needs the lock.
        Assert.True(Machine.IsExtracting);
        Assert.True(Play.Get<Vesk.UI.FullScreenXScrollView>().IsLock);
    }

    /// <summary>
    /// Presses for the given time, where 0 makes it a tap, and then waits a little longer so that a
    /// delayed reaction would also be seen by the caller's checks.
    /// </summary>
    private void PressHandle(double seconds)
    {
        Play.Stage.Input.Press(HandlePixel);
        Play.Wait(seconds);
        Play.Stage.Input.Release();
        Play.Wait(seconds: .7);
    }
}
