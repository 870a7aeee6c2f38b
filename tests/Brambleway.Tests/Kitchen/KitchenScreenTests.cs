/*
 * Plays a visit to the kitchen, which the base class has already begun when a test starts: its
 * stations, the ice cream in the making, dialogs, and the way back to the park. Cook carries out
 * whole steps of the work, while tests about timing or fingers send single presses and moves to
 * the stage's input and step the game in between. A test that needs a second visit calls MoveOut,
 * waits for the kitchen to slide away and then calls Welcome.
 */
using Engine;
using Player;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tutorial;
using Cone = Brambleway.ConeScriptableDictionary.Key;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class KitchenScreenTests : KitchenVisit
{
    [Fact]
    public void The_kitchen_takes_the_screen_from_the_park_and_gives_it_back()
    {
        var camera = Play.Get<MainCamera>().Camera;
        var pieces = Play.Find("Hud").GetBelow<HudPiece>().ToList();
        Assert.False(camera.On);
        // Two kinds of pieces have to show in the kitchen, the buff circles and the button to the
        // next station; the rest of the park's display must be hidden.
        Assert.All(pieces, piece => Assert.Equal(piece is BuffProgressCircle || piece.Object.Name == "NextStation", piece.IsShowing));

        Cook.Kitchen.MoveOut();
        Play.Wait(seconds: .6);
        Assert.True(camera.On);
        Assert.Contains(pieces, piece => piece is ShopButton { IsShowing: true });
        Assert.Empty(Cook.Kitchen.Object.GetBelow<Picture>());
    }

    [Fact]
    public void Clicks_on_the_kitchen_that_slides_away_do_not_reach_the_park_behind_it()
    {
        var size = Play.Get<MainCamera>().Size;
        Cook.Kitchen.MoveOut();
        Play.Step(2);
        for (var i = 0; i < 4; i++)
            ClickGuest();
        // Proves that the four clicks fell into the time of the slide. With the kitchen already
        // gone, they would have tested nothing.
        Assert.True(Cook.Kitchen.Container.Active);
        Assert.Equal(size, Play.Get<MainCamera>().Size);
        Assert.Empty(Play.Get<SelectSubject>().Selected);

        Play.Wait(seconds: 3);
        // The same click selects the guest once the kitchen is gone, so the earlier ones were held
        // back and did not simply miss.
        ClickGuest();
        Assert.Single(Play.Get<SelectSubject>().Selected);

        void ClickGuest() => Play.TapAt(Play.PixelOf(Guest.GetTouchCollider()));
    }

    [Fact]
    public void The_next_visit_begins_at_the_order_with_empty_hands()
    {
        // Leaves a trace in each thing that is checked below: a filled cup, another flavour,
        // toppings and an opened drawer.
        Cook.TakeCone(Cone.Cup);
        Cook.SelectFlavor(IceCreamScriptableDictionary.Key.Mint);
        Cook.PutOnHolder();
        Cook.Pour();
        Cook.AddTopping(Topping.Pretzel, 2);
        Cook.Kitchen.MoveOut();
        Play.Wait(seconds: 4);

        Cook.Welcome(Guest, Recipes.Tutorial);
        Assert.Equal(Station.OrderPlace, Station);
        // Pictures may remain below the ice cream as long as they are off or have no width, as
        // nothing of them can be seen.
        Assert.DoesNotContain(Maker.IceCreamObject.GetBelow<Picture>(), picture => picture is { On: true, WorldExtent.Width: > 0 });
        Assert.Empty(Maker.MakingToppingKeys);
        Assert.Null(Play.Get<ToppingDrawers>().OpenedToppingDrawer);
        Assert.Equal(IceCreamScriptableDictionary.Key.Vanilla, Play.Get<IceCreamMachine>().Selected);
    }

    [Fact]
    public void The_order_names_the_guest_as_the_player_does()
    {
        Assert.Equal(Play.Get<Language>().GetTranslated(Play.Get<OrderPad>().Breed.Name), TextOf("GuestName"));
        // The "<" must reach the label unchanged and not be read as the beginning of a tag.
        Play.Get<Pet>().SetNickName(Guest.Breed, "Bo <3");
        Cook.Kitchen.MoveOut();
        Play.Wait(seconds: 4);
        Cook.Welcome(Guest, Recipes.Tutorial);
        Assert.Equal("Bo <3", TextOf("GuestName"));
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(590, 1280)]
    [InlineData(550, 1280)]
    [InlineData(900, 1100)]
    public void In_an_upright_window_the_cards_of_the_order_cover_no_drawer(int width, int height)
    {
        Play.Stage.View.Resize(width, height);
        Cook.Stations.SwitchTo(Station.ToppingDrawers);
        Play.Wait(seconds: 1);

        var list = (Element)Play.Find("OrderStickers/List");
        // The cards lie on a canvas and the drawer in the world, each with its own camera, so both
        // are converted to window pixels before they are compared.
        var cards = list.WorldArea.Transform(Canvas.Over(list)!.Camera!.ToWindow);
        var drawer = Play.Find("Cabinet/StrawberryDrawer").Get<Picture>().WorldExtent.Transform(Play.Find("UICamera").Get<Camera>().ToWindow);
        Assert.True(cards.Left > 0 && cards.Right < drawer.Left, $"{cards} {drawer}");
    }

    [Fact]
    public void A_cone_can_be_changed_until_cream_is_on_it()
    {
        Cook.TakeCone(Cone.Cup);
        PourACone();
        Cook.TakeCone(Cone.Special);
        // PourACone has exchanged the cup for an original cone and put cream on it, so the special
        // cone is refused.
        Assert.Equal(Cone.Original, Maker.MakingCone);
        // Only the first stack lacks its top cone. The cup is back on its stack, and the refused
        // special cone never left its own.
        Assert.Equal([false, true, true], ConeStand.Slots.Select(
            slot => Play.Find($"ConeStand/{slot.Name}/ConeStack/ConeTop").Get<Picture>().On));
    }

    [Fact]
    public void A_dialog_that_opens_while_the_cone_leaves_the_holder_does_not_keep_the_strip_locked()
    {
        Cook.TakeCone(Cone.Original);
        Cook.PutOnHolder();
        Cook.PullHandle();
        Cook.HoldUntil(LetGo.InsideTheBand);
        Play.Stage.Input.Release();
        // A single step lies between letting go and opening the dialog, so that the cone is still
        // on its way when the dialog appears.
        Play.Step();
        Play.Tap("OverlayOrderPadButton");
        Play.Wait(seconds: 3);
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: 2);

        Cook.Swipe(1);

        Assert.True(Cook.Stations.IsRestingAt(Station.ToppingDrawers));
    }

    /// <summary>
    /// The drag starts at 5, so 3 is a quick flick that leaves the strip gliding, and 5 a press
    /// that does not move at all.
    /// </summary>
    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    public void A_click_during_the_glide_of_the_strip_that_opens_a_dialog_does_not_stop_it_for_good(float swipeEnd)
    {
        Cook.TakeCone(Cone.Cup);
        // With no capacity left, a tap on the can opens a dialog, which the back key closes again.
        Play.Get<TrashCan>().RestCapacity = 0;
        Play.Drag(Cook.PixelAt(5, -6.8f), Cook.PixelAt(swipeEnd, -6.8f), seconds: .06);
        Play.Tap("TrashCan");
        Play.Wait(seconds: .5);
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: 1);

        Assert.Equal(0, Cook.Kitchen.GetScollViewFocus().WorldPosition.X, precision: 3);
        Assert.True(Play.Get<IceCreamDragger>().IsDraggable);
    }

    [Theory]
    [InlineData(Cone.Original)]
    [InlineData(Cone.Cup)]
    public void The_ice_cream_can_be_dragged_by_the_hand(Cone cone)
    {
        Cook.TakeCone(cone);
        Cook.GoTo(Station.Guest);

        Play.Drag(Play.PixelOf(Play.Find("PlayerHand").Get<HitArea>()), Play.PixelOf(Play.Find("Paw").Get<HitArea>()));

        Assert.True(Play.Get<Paw>().IsTaking);
    }

    [Theory]
    [InlineData(Station.IceCreamMachine, "Holder")]
    [InlineData(Station.IceCreamMachine, "TrashCan")]
    [InlineData(Station.Guest, "Paw")]
    public void Losing_the_focus_drops_the_ice_cream_on_nothing(Station station, string target)
    {
        Cook.TakeCone(Cone.Original);
        Cook.GoTo(station);
        Play.Stage.Input.Press(Cook.ConePixel);
        Play.Step();
        Play.Stage.Input.Move(Play.PixelOf(Play.Find(target).Get<HitArea>()));
        Play.Step(2);

        // Cancelling differs from letting go: the finger is over the target, where a release could
        // hand over the cone. The cone must stay in the hand, and putting it on the holder
        // afterwards must still work.
        Play.Stage.Input.CancelAll();
        Play.Wait(seconds: 1);

        Assert.Equal(Cone.Original, Maker.MakingCone);
        Assert.False(Play.Get<Paw>().IsTaking);
        Assert.False(Play.Get<IceCreamMachineHolder>().IsHolding);
        Cook.PutOnHolder();
        Assert.True(Play.Get<IceCreamMachineHolder>().IsHolding);
    }

    [Fact]
    public void A_second_finger_on_the_holder_does_not_take_the_dragged_cone()
    {
        Cook.TakeCone(Cone.Original);
        Cook.GoTo(Station.IceCreamMachine);
        Play.Stage.Input.Press(Cook.ConePixel);
        Play.Step();
        Play.Stage.Input.Move(Cook.PixelAt(5, -8));
        Play.Step();
        // The first finger still holds the cone away from the holder, while a second one with id 1
        // taps the holder.
        Play.Stage.Input.Press(Cook.PixelAt(0, 2), id: 1);
        Play.Step();
        Play.Stage.Input.Release(id: 1);

        Assert.True(Play.Get<IceCreamDragger>().IsDragged);
    }

    [Fact]
    public void The_stations_step_the_first_tutorial_on_and_its_throws_are_free()
    {
        var tutorial = Play.Get<TutorialManager>();
        var events = Play.RecordEvents();
        // The can is full, so the throw below succeeds only because the tutorial does not charge
        // for it.
        Play.Get<TrashCan>().RestCapacity = 0;
        tutorial.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        tutorial.Step(Step.DragToConeStand);
        Cook.GoTo(Station.ConeStand);
        Passes(Step.SelectCone, () => Cook.TakeCone(Cone.Original));
        Cook.ThrowAway();
        // Throwing the cone away takes the tutorial back by one step, so the cone has to be chosen
        // again.
        Assert.Equal(Step.SelectCone, tutorial.CurrentTutorial);
        Assert.Null(Maker.MakingCone);
        Cook.TakeCone(Cone.Original);
        Cook.GoTo(Station.IceCreamMachine);
        Passes(Step.ClickConeToHolder, () => Play.Tap("Holder"));
        Play.Wait(seconds: .5);
        Cook.Pour();
        Cook.GoTo(Station.ToppingDrawers);
        Passes(Step.ClickDogSnackDrawer, () => Cook.OpenDrawer(Topping.DogSnack));
        // A second tap on the same drawer also leads back, from adding the snack to opening the
        // drawer.
        Play.Tap("DogSnackDrawer");
        Assert.Equal(Step.ClickDogSnackDrawer, tutorial.CurrentTutorial);
        Cook.AddTopping(Topping.DogSnack, 3);
        Assert.Equal(Step.AddDogSnackToCone + 1, tutorial.CurrentTutorial);
        // The cone was chosen twice, but the finished step may be logged only once.
        Assert.Single(events, logged => logged.Name == "done_tutorial_select_cone");
        Assert.Single(events, logged => logged.Name == "tutorial_use_trash_can");

        // Sets the step itself before acting, so that a check does not depend on the steps passed
        // over in between. It counts on the enum listing the steps in the order of the tutorial.
        void Passes(Step step, Action action)
        {
            tutorial.Step(step);
            action();
            Assert.Equal(step + 1, tutorial.CurrentTutorial);
        }
    }
}
