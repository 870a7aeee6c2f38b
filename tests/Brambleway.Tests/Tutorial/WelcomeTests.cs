/*
 * Plays the first sitting of a new player, who does what the guiding finger shows. A test begins
 * the Welcome sequence, sizes the window if that matters, and lets the novice follow up to a step
 * or a condition. Checks that must hold all the way hang on SeesFinger, which has to be set before
 * the novice goes on. They collect what is wrong in a list, so that a failure names each step
 * concerned.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using Vesk.Localize;
using Vesk.Tutorial;
using DesType = Vesk.Tutorial.TwoFrameFingerRotateDesGoTouchGuide.DesType;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class WelcomeTests : TutorialTest
{
    private Furniture Furniture => Play.Application.Get<Furniture>();

    /// <summary>That of the finger, if it has one now.</summary>
    private GuideBubble? Caption => Novice.Guide.Circle.Parent!.Parent!.FindActive("Description") as GuideBubble;

    [Fact]
    public void The_finger_leads_through_every_step_and_the_first_sitting_is_saved()
    {
        var steps = new List<Step>();
        var events = Play.RecordEvents();
        // Listens before Begin, since the first steps are announced while the game opens.
        using var listening = Play.Application.Get<TutorialManager.ChangeSubject>().Stream.Subscribe(steps.Add);
        // Has the novice let go of one pour above the band, so that the walk includes a pour that
        // misses it.
        Novice.Pours.Enqueue(LetGo.AboveTheBand);
        Begin(Sequence.Welcome);

        Finish(Sequence.SnowingCandy);

        // Leaves out the sequences that lie between Welcome and SnowingCandy in the enum. None is
        // part of the range, as it is announced when a sequence ends. Steps can be announced more
        // than once, which is why the recorded ones are made distinct and sorted.
        var expected = Enum.GetValues<Step>().Where(step => step is <= Step.DoneWelcome or (>= Step.BossItsSnowing and <= Step.DoneSnowingCandy));
        Assert.Equal(expected, steps.Distinct().Order());
        Assert.False(Play.Get<GameStarter>().IsStart);
        // An event such as done_tutorial_welcome splits into an empty part and "welcome", of which
        // the second is kept. A name without the marker gives a single part and drops out. The
        // order of the events counts here, unlike that of the steps above.
        Assert.Equal(
            [
                "welcome_message", "buy_green_mat", "place_green_mat", "move_to_kitchen", "select_cone", "pour_ice_cream", "add_topping",
                "give_ice_cream_to_animal", "move_out_kitchen", "welcome", "give_phone",
            ],
            events.Select(logged => logged.Name.Split("done_tutorial_")).Where(parts => parts.Length == 2).Select(parts => parts[1]));

        // All that follows is read in a new game on the same folder, so it holds only if the first
        // sitting was saved.
        Restart();
        Assert.Equal(Step.None, Novice.Current);
        Assert.True(Play.Get<GameStarter>().IsStart);
        Assert.Contains(Play.Get<PetAttacher>().Attached, pet => pet.Breed == BreedScriptableDictionary.Key.Goldie);
        Assert.True(Furniture.IsOwn(Furniture.Id.LittleTree));
        Assert.Equal(1, Play.Get<FlyerPersistence>().Value);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(960, 720)]
    public void In_a_wide_window_the_kitchen_is_learned_by_clicks_without_a_swipe(int width, int height)
    {
        Begin(Sequence.Welcome);
        Play.Stage.View.Resize(width, height);
        // The watch begins at the first drag in the kitchen; captions and swipes of earlier steps
        // are not judged.
        Novice.FollowUntil(Step.DragToConeStand);
        var swipes = new List<Step>();
        var hiddenNames = new List<string>();
        var luck = Play.Get<AdsToppingEffect>();
        Novice.SeesFinger = () =>
        {
            Assert.False(Novice.Current == Step.DragToGuest && luck.IsShowing, "The caption may cover the chance of bonus hearts.");
            if (Novice.Guide.Description is DesType.SwipeLeft or DesType.SwipeRight)
                swipes.Add(Novice.Current);
            hiddenNames.AddRange(HiddenNames());
        };

        Novice.FollowUntil(() => Play.Get<Paw>().IsTaking);

        Assert.Empty(swipes);
        Assert.Empty(hiddenNames);
        Assert.Equal(Evaluator.PerfectRate, Play.Get<Evaluator>().PureRate);
    }

    [Fact]
    public void The_hint_for_the_pour_stays_in_the_window_after_the_cone_was_dragged_to_the_machine()
    {
        Begin(Sequence.Welcome);
        Play.Stage.View.Resize(1600, 900);
        Reach(Step.DragToConeStand);
        var cook = new Cook(Play);

        // Carries the cone to the holder by hand in one drag, instead of by the clicks that the
        // finger suggests in a wide window.
        Play.Drag(Play.PixelOf(Play.Find("OriginalCone").Get<HitArea>()), Play.PixelOf(Play.Find("Holder").Get<HitArea>()));
        Play.Wait(seconds: 1);
        cook.PullHandle();
        cook.HoldUntil(LetGo.DuringTheFill);

        var hint = (Element)Play.Find(nameof(Language.Id.GuideLetGo));
        // An area equals its overlap with the window only if it lies wholly inside; a hint that
        // stuck out would be cut smaller.
        Assert.Equal(hint.WorldArea, hint.WorldArea.Intersect(Play.Find("UICamera").Get<Camera>().WindowSight));
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1600, 900)]
    public void The_caption_lies_right_beside_what_it_points_at(int width, int height)
    {
        // It rises above a heading that would lie below it.
        const float reach = 110;
        Begin(Sequence.Welcome);
        Play.Stage.View.Resize(width, height);
        var light = (Spotlight)Play.Find(nameof(Spotlight));
        var astray = new List<string>();
        Novice.SeesFinger = () =>
        {
            // Steps without a caption have nothing to check, and those under the furniture box
            // pop-up are left out.
            if (Caption is not { } caption || Play.Get<FurnitureBoxPopUp>().IsShowing)
                return;
            // The caption and the hand are brought into the spotlight's coordinates, in which its
            // target is given, or the overlaps would mean nothing.
            var box = Area.Around(light.FromWorld(caption.WorldPosition), caption.Size);
            var hand = Area.Around(light.FromWorld(Novice.Guide.Circle.WorldPosition), new(2 * HandPose.Flat.Arm.Right));
            // The caption must not cover the target, yet once grown by the reach it must touch the
            // target or the hand. So it fails both when it is in the way and when it is too far
            // off.
            if (box.Overlaps(light.Target) || !(box.Grow(reach).Overlaps(light.Target) || box.Grow(reach).Overlaps(hand)))
                astray.Add($"{Novice.Current}: {box} {light.Target}");
        };

        Novice.FollowUntil(Step.ClickTakeOrderButton);

        Assert.Empty(astray);
    }

    [Fact]
    public void Toppings_added_ahead_of_their_step_do_not_block_it()
    {
        var cook = new Cook(Play);
        Begin(Sequence.Welcome);
        Reach(Step.ClickSprinkleDrawer);
        // Puts in the whole amount of dog snack while the finger is still at the sprinkles. The
        // later step for the snack then finds its work done and must still let the novice through
        // to the guest.
        cook.AddTopping(Topping.DogSnack, Play.Get<DogSnack>().Amount.Value);

        Novice.FollowUntil(Step.DragToGuest);

        Assert.Equal(5, cook.Maker.AmountOf(Topping.Sprinkles));
    }

    [Fact]
    public void Why_a_click_is_refused_can_be_read_in_front_of_the_shade_and_the_caption()
    {
        Begin(Sequence.Welcome);
        Novice.FollowUntil(Step.ClickGreenMat);
        Play.Wait(seconds: 1);
        // The step asks for the green mat, so a tap on the shop is refused and leaves one toast.
        Play.Tap("FurnitureShopButton");
        var toasts = Play.Find("ToastSorting");
        Assert.Single(toasts.Children);
        // The last child is drawn over its siblings, so the toasts must come last to be readable
        // above the shade and the caption.
        Assert.Equal(toasts, toasts.Parent!.Children[^1]);
    }

    [Fact]
    public void The_finger_scrolls_back_to_the_box_and_the_clover_boxes_are_locked()
    {
        Begin(Sequence.Welcome);
        Reach(Step.BuyFurnitureBox);
        // Clovers are in hand, so an unchanged 100 shows that the tap on the rare box bought
        // nothing.
        Play.Get<CloverPersistence>().Value = 100;
        Play.Tap("RareFurnitureBox/Buttons/Buy");
        Assert.Equal(100, Play.Get<CloverPersistence>().Value);
        // Moves the list away from the box that the finger points at. The novice can only get the
        // mat if the guide brings the box back into reach.
        Play.Find("NormalFurnitureBox").GetAbove<Scroller>()!.GoTo(1500, atOnce: true);
        Play.Wait(seconds: .2);

        Novice.FollowUntil(Step.ClickBackWorld);

        Assert.True(Furniture.IsOwn(Furniture.Id.GreenMat));
    }

    /// <summary>The names in the order and on the kitchen's counter that the hand or its caption covers.</summary>
    private IEnumerable<string> HiddenNames()
    {
        var stations = Play.Get<Stations>();
        var mirror = Novice.Guide.Circle.Parent!.Find("Mirror");
        // Each part of the hand becomes a box in the world. Its Y is turned round before the
        // transform, and the scale is taken without its sign, since a mirrored hand has a negative
        // M11: at -2, a part 10 wide must give a box 20 wide and not -20.
        var covers = ((PointingHand)mirror.Find("Finger")).Pose.Parts.Select(part => Area.Around(
            Vector2.Transform(part.Middle with { Y = -part.Middle.Y }, mirror.ToWorld), part.Size * MathF.Abs(mirror.ToWorld.M11))).ToList();
        if (Caption is { } caption)
            covers.Add(caption.WorldArea);
        // Only stations in view count. The box of a name is built from the width and size of its
        // text, so that covering the empty rim of a label is no offence.
        return from station in Enum.GetValues<Station>()
               where stations.IsInView(station)
               from label in stations.ObjectOf(station).GetBelow<Canvas>().Select(canvas => canvas.Object).OfType<Label>()
               let text = Area.Around(label.WorldArea.Middle, new Vector2(label.TextWidth, label.TextSize) * label.ToWorld.M11)
               where covers.Any(part => part.Overlaps(text))
               select $"{Novice.Current}: {label.Text}";
    }
}
