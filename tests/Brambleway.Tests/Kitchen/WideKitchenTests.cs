/*
 * Tests the kitchen in windows of many shapes, where one or several stations are in view at a
 * time. Tests resize the view, act through Cook or by clicks and drags on named objects, wait for
 * the kitchen to glide, then check the station in use, the ice cream and the positions on screen.
 * The inline data pair portrait with landscape sizes because the same action may need a glide in
 * one and none in the other. Positions come in kitchen units, world units and window pixels, and
 * the helpers and cameras convert between them.
 */
using System.Numerics;
using Engine;
using Player;
using Vesk.UI;
using Cone = Brambleway.ConeScriptableDictionary.Key;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway.Tests;

/// <summary>The stations stand side by side in a wide window.</summary>
public sealed class WideKitchenTests : KitchenVisit
{
    /// <summary>In kitchen units, from the middle of the window to that of the ice cream in hand.</summary>
    private float HandX => Maker.IceCreamObject.WorldPosition.X / KitchenLayout.Scale;

    private int Hearts => Play.Get<Evaluator>().PureRate;

    /// <summary>
    /// The same calls have to earn the full rating whether the window shows one station or many,
    /// and the player must be able to leave afterwards.
    /// </summary>
    [Theory]
    [InlineData(540, 960)]
    [InlineData(960, 720)]
    [InlineData(1280, 720)]
    [InlineData(1680, 720)]
    public void A_whole_order_succeeds_in_each_shape(int width, int height)
    {
        Play.Stage.View.Resize(width, height);

        Cook.MakeOrder();
        Cook.HandOver();
        Play.Wait(seconds: 1);

        Assert.Equal(Evaluator.PerfectRate, Hearts);
        Cook.Leave();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_window_resized_during_a_glide_shows_a_station_that_can_be_used(bool isStoppedByFinger)
    {
        Cook.Stations.SwitchTo(Station.IceCreamMachine);
        // Three steps leave the glide unfinished, so the resize hits it halfway.
        Play.Step(3);
        if (isStoppedByFinger)
            Play.Stage.Input.Press(Play.Stage.View.Corner + Play.Stage.View.Size * new Vector2(.5f, .8f));
        Play.Step();
        Play.Stage.View.Resize(1200, 960);
        // The finger is lifted only after the resize, so the release belongs to a press made in
        // the old window.
        Play.Stage.Input.Release();
        Play.Wait(seconds: .5);

        // It does not matter which station was chosen, only that the strip rests exactly at the
        // one it says is in use.
        Assert.True(Cook.Stations.IsRestingAt(Cook.Stations.InUse));
    }

    /// <summary>The glide back from a short drag never ends: a finger stops it, and the new window puts the strip in its place.</summary>
    [Fact]
    public void A_window_resized_after_a_short_drag_leaves_the_ice_cream_to_be_taken()
    {
        Cook.TakeCone(Cone.Cup);
        var middle = Play.Stage.View.Corner + Play.Stage.View.Size * new Vector2(.5f, .95f);
        // Forty pixels are too few to change the station, so the strip glides back when the finger
        // lifts.
        Play.Drag(middle, middle - new Vector2(40, 0), seconds: .3);
        Play.Stage.Input.Press(middle);
        Play.Step();
        Play.Stage.View.Resize(1200, 960);
        Play.Stage.Input.Release();
        Play.Wait(seconds: 1);

        Assert.True(Play.Get<IceCreamDragger>().IsDraggable);
    }

    [Theory]
    [InlineData(540, 1260)]
    [InlineData(540, 960)]
    [InlineData(1000, 700)]
    [InlineData(1440, 900)]
    public void The_sleeve_reaches_below_the_window(int width, int height)
    {
        // In kitchen units, so it is multiplied by the scale before it meets world coordinates.
        const float slantOfItsEnd = 1.3f;
        Cook.TakeCone(Cone.Cup);
        Cook.PutOnHolder();
        Play.Stage.View.Resize(width, height);
        Play.Wait(seconds: 1);
        // The picture is painted before its extent is read, so that the extent belongs to the new
        // window.
        Play.Paint();

        var window = Play.Find("UICamera").Get<Camera>().WindowSight;
        var hand = Play.Find("PlayerHand").Get<Picture>();
        // World heights grow upwards, so below the window means a smaller number. The bottom of
        // the hand has to lie at least the slant under the edge, or its slanted end would show.
        Assert.InRange(hand.WorldExtent.Bottom, float.MinValue, window.Bottom - slantOfItsEnd * KitchenLayout.Scale);
    }

    [Theory]
    [InlineData(540, 1260)]
    [InlineData(540, 1170)]
    [InlineData(540, 960)]
    [InlineData(900, 900)]
    [InlineData(960, 720)]
    [InlineData(1600, 900)]
    [InlineData(2400, 1000)]
    public void Room_and_guest_table_reach_the_edges_of_the_window(int width, int height)
    {
        Play.Stage.View.Resize(width, height);
        Cook.Stations.SwitchTo(Station.Guest);
        Play.Wait(seconds: 1);
        Play.Paint();

        var window = Play.Find("UICamera").Get<Camera>().WindowSight;
        var front = Play.Find("Table/Bottom").Get<Picture>();
        // The bottom edge must lie at or under that of the window; for the awning the comparison
        // turns round.
        Assert.True(front.WorldExtent.Bottom <= window.Bottom, $"{front.WorldExtent} {window}");
        // No wider part of the table may be drawn over the front and reach the edge too, or that
        // part and not the front would be seen there.
        Assert.DoesNotContain(
            Play.Find("Table").GetBelow<Picture>(),
            other => other.Order > front.Order && other.WorldExtent.Bottom <= window.Bottom && other.WorldExtent.Width > front.WorldExtent.Width);
        Assert.True(Play.Find("Room/Counter").Get<Picture>().WorldExtent.Bottom <= window.Bottom);
        Assert.True(Play.Find("Room/Awning").Get<Picture>().WorldExtent.Top >= window.Top);
    }

    [Theory]
    [InlineData(960, 720)]
    [InlineData(1152, 720)]
    [InlineData(1280, 720)]
    [InlineData(1680, 720)]
    public void Clicks_on_what_is_in_sight_make_the_whole_order(int width, int height)
    {
        Play.Stage.View.Resize(width, height);

        // No station is chosen by a call between these clicks. Each target has to be in view
        // already or be brought there within the .7 s that Click waits.
        Click("ConeStand/OriginalCone");
        Click("Holder");
        Assert.True(Play.Get<IceCreamMachineHolder>().IsHolding);
        Cook.Pour();
        Play.Wait(seconds: .7);
        Click("Cabinet/CherriesDrawer");
        // The click before has opened the drawer, and now exactly the ordered number of cherries
        // goes on, which a perfect rating needs.
        Cook.AddTopping(Topping.Cherries, Play.Get<OrderPad>().AmountOf(Topping.Cherries));
        Click("Paw/Sprite");

        Assert.True(Play.Get<Paw>().IsTaking);
        Assert.Equal(Evaluator.PerfectRate, Hearts);
    }

    [Theory]
    [InlineData(960, 960)]
    [InlineData(1680, 720)]
    [InlineData(540, 960)]
    public void Machine_order_and_patience_stay_whole_when_the_window_is_resized_during_the_pour(int width, int height)
    {
        Play.Stage.View.Resize(1024, 640);
        Cook.GoTo(Station.Guest);
        Play.Stage.View.Resize(width, height);
        HoldACone();
        // The handle stays pulled while the window changes, so the machine, the order and the
        // gauge must find their places during the pour.
        Cook.PullHandle();
        Play.Wait(seconds: .8);
        Play.Stage.View.Resize(1024, 640);
        Play.Wait(seconds: .5);

        AssertWhole("OrderStickers/List", "WaitingGuest");
        // The handle has to stay inside the window and at least 40 pixels from its right edge, at
        // 984 or less.
        Assert.InRange(Play.Find("UICamera").Get<Camera>().WorldToWindow(Play.Find("Handle").WorldPosition).X, 0, 1024 - 40);
    }

    [Theory]
    [InlineData(Station.OrderPlace)]
    [InlineData(Station.Guest)]
    public void Order_and_patience_stay_whole_beside_a_machine_at_the_edge_of_the_window(Station before)
    {
        Play.Stage.View.Resize(1024, 640);
        Cook.GoTo(before);
        Cook.GoTo(Station.IceCreamMachine);
        Play.Wait(seconds: 1);
        // Confirms that the machine really stands far from the middle here; otherwise the check
        // below would not test the narrow case.
        Assert.InRange(MathF.Abs(Cook.StationX), 12, 14);
        AssertWhole("OrderStickers/List", "WaitingGuest");
    }

    [Fact]
    public void The_card_of_the_cone_hangs_clear_of_a_cone_stand_at_the_edge_of_the_window()
    {
        Play.Stage.View.Resize(1024, 768);
        Cook.GoTo(Station.Guest);
        Cook.GoTo(Station.ConeStand);
        Play.Wait(seconds: 1);
        // With the order place out of view the card has to hang elsewhere, which is the situation
        // to be tested.
        Assert.False(Cook.Stations.IsInView(Station.OrderPlace));

        // The rack is part of the world and the card belongs to a canvas. Both are turned into
        // window pixels, so that their edges can be compared.
        var rack = Play.Find("ConeStand/RackBack").Get<Picture>().WorldExtent.Transform(Play.Find("UICamera").Get<Camera>().ToWindow);
        var card = PixelsOf("OrderStickers/List");
        Assert.True(card.Right < rack.Left || card.Left > rack.Right, $"{card} {rack}");
    }

    /// <summary>They stay there at every station, since the stations fill a landscape window.</summary>
    [Theory]
    [InlineData(900, 900)]
    [InlineData(1024, 640)]
    [InlineData(2560, 1080)]
    public void Patience_and_the_whole_order_lie_side_by_side_between_level_and_balances(int width, int height)
    {
        Play.Stage.View.Resize(width, height);
        foreach (var station in new[] { Station.ConeStand, Station.IceCreamMachine, Station.Guest })
        {
            // Taking the cone brings the player to the stand and leaves it in hand, so the other
            // two stations are checked with a cone as well.
            if (station == Station.ConeStand)
                Cook.TakeCone(Cone.Original);
            else
                Cook.GoTo(station);
            Play.Wait(seconds: 1);
            Area[] row =
            [
                PixelsOf("ExpProgressBar"), PixelsOf("OverlayOrderPadButton"), PixelsOf("WaitingGuest"), PixelsOf("WaitingGuest/WaitingPercent"),
                PixelsOf("MainCoinStatusBarView"),
            ];
            // The percentage is part of the gauge, so only their left edges are compared. Its
            // right edge, not that of the gauge, must clear the balances.
            Assert.True(
                row[0].Right < row[1].Left && row[1].Right < row[2].Left && row[2].Left < row[3].Left && row[3].Right < row[4].Left,
                $"{station}: {string.Join(' ', row)}");
        }
    }

    [Fact]
    public void A_mouse_that_rests_on_the_gauge_is_told_its_name()
    {
        Play.Stage.View.Resize(1280, 720);
        // The gauge needs time to appear before its pixel is taken, and the mouse then has to rest
        // .7 s before the label comes up.
        Play.Wait(seconds: 2);
        Play.Stage.Input.Move(Play.PixelOf(Play.Find(nameof(WaitingGuest)).Get<HitArea>()));
        Play.Wait(seconds: .7);
        Assert.Equal("Patience", ((Label)Play.Stage.Find("HoverLabel")!.FindActive("Plate")!.Find("Row/Words")).Words);
    }

    /// <summary>Its face, its chest, both corners of its window, and its table, in kitchen units from the middle of the station.</summary>
    [Theory]
    [InlineData(540, 960, -2.6f, 3)]
    [InlineData(540, 960, 4.2f, 7.6f)]
    [InlineData(540, 960, -5.2f, -5)]
    [InlineData(540, 960, 4.6f, -9)]
    [InlineData(1280, 720, -.7f, 3)]
    [InlineData(1280, 720, -.7f, .2f)]
    [InlineData(1280, 720, -4.2f, 7.6f)]
    [InlineData(1280, 720, 4.2f, 7.6f)]
    [InlineData(1280, 720, 4.6f, -2)]
    [InlineData(1280, 720, 4.6f, -9)]
    public void A_click_anywhere_on_the_guest_hands_the_finished_ice_cream_over(int width, int height, float x, float y)
    {
        Play.Stage.View.Resize(width, height);
        Cook.TakeCone(Cone.Original);
        Cook.GoTo(Station.Guest);
        // With a cone that has no cream the same click must not hand anything over.
        ClickWindow();
        Assert.False(Play.Get<Paw>().IsTaking);

        Cook.PutOnHolder();
        Cook.Pour();
        Play.Wait(seconds: 1);
        // In a wide window the guest may already be in view after the pour. The click then comes
        // from another station and must work from there too.
        if (!Cook.Stations.IsInView(Station.Guest))
            Cook.GoTo(Station.Guest);
        ClickWindow();
        Assert.True(Play.Get<Paw>().IsTaking);

        void ClickWindow()
        {
            // The point is converted at each click, since the station may have moved on the screen
            // since the last one.
            var point = Vector2.Transform(new(x, y), Cook.Stations.ObjectOf(Station.Guest).ToWorld);
            Play.TapAt(Play.Find("UICamera").Get<Camera>().WorldToWindow(point));
            Play.Wait(seconds: .7);
        }
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(540, 960)]
    public void The_mouse_shows_a_hand_only_where_a_click_does_something(int width, int height)
    {
        var isWide = width > height;
        Play.Stage.View.Resize(width, height);
        Play.Wait(seconds: 1);
        // At the start the order place offers nothing to click. The cone stand can be clicked only
        // where it is in view, and that is in the wide window.
        Assert.Equal((false, isWide), (ShowsHandAt(Station.OrderPlace, -2, -5.5f), ShowsHandAt(Station.ConeStand, 0, -5.5f)));

        Cook.GoTo(Station.Guest);
        Play.Wait(seconds: 1);
        // Without an ice cream the till and the paw can be used, but not the guest's face or
        // window.
        Assert.Equal((true, true, false, false), Guest());
        PourACone();
        Play.Wait(seconds: 1);
        Cook.GoTo(Station.Guest);
        Play.Wait(seconds: 1);
        // A finished ice cream makes all four of them clickable; after the hand-over only the till
        // remains.
        Assert.Equal((true, true, true, true), Guest());
        Cook.HandOver();
        Play.Step();
        Assert.Equal((true, false, false, false), Guest());

        (bool Till, bool Paw, bool Face, bool Window) Guest() =>
            (IsHand("CashRegister"), IsHand("Paw/Sprite"), ShowsHandAt(Station.Guest, -.7f, 5), ShowsHandAt(Station.Guest, -4.2f, 7.6f));

        bool IsHand(string path) => Play.ShowsHandAt(Play.PixelOf(Play.Find(path).Get<HitArea>()));

        bool ShowsHandAt(Station station, float x, float y) => Play.ShowsHandAt(
            Play.Find("UICamera").Get<Camera>().WorldToWindow(Vector2.Transform(new(x, y), Cook.Stations.ObjectOf(station).ToWorld)));
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(900, 1400)]
    [InlineData(1280, 720)]
    public void Drags_of_the_hand_bring_a_cone_to_its_cream_and_to_the_guest_but_clicks_do_not(int width, int height)
    {
        Play.Stage.View.Resize(width, height);
        Cook.TakeCone(Cone.Original);
        ClickHand();
        Assert.Equal(Station.ConeStand, Station);
        Cook.GoTo(Station.IceCreamMachine);
        DragHandTo("Holder");
        Assert.True(Play.Get<IceCreamMachineHolder>().IsHolding);
        Cook.Pour();
        Play.Wait(seconds: 1);

        // The station after the pour depends on the window, so it is remembered instead of being
        // named.
        var before = Station;
        ClickHand();
        // A click on the hand must do nothing; only a drag to the paw hands the ice cream over.
        Assert.Equal((before, false), (Station, Play.Get<Paw>().IsTaking));
        Cook.GoTo(Station.Guest);
        DragHandTo("Paw");
        Assert.True(Play.Get<Paw>().IsTaking);

        void ClickHand()
        {
            Play.TapAt(HandPixel());
            Play.Wait(seconds: .7);
        }

        void DragHandTo(string target)
        {
            Play.Drag(HandPixel(), Play.PixelOf(Play.Find(target).Get<HitArea>()));
            Play.Wait(seconds: .7);
        }

        // Looked up for each use, because the hand moves with the ice cream and with the window.
        Vector2 HandPixel() => Play.PixelOf(Play.Find("PlayerHand").Get<HitArea>());
    }

    /// <summary>
    /// The number of steps is how often the kitchen has to move until the guest is in view. A
    /// window 560 wide needs four and one 1680 wide just one.
    /// </summary>
    [Theory]
    [InlineData(560, 1000, 4)]
    [InlineData(1000, 650, 2)]
    [InlineData(1680, 720, 1)]
    public void Arrows_lead_to_the_stations_that_are_out_of_sight(int width, int height, int steps)
    {
        Play.Stage.View.Resize(width, height);
        Play.Wait(seconds: .5);
        // The kitchen starts at the first station, so only the arrow to the right is offered.
        Assert.Equal((false, true), Arrows());
        for (var i = 0; i < steps; i++)
            Click("NextStation");
        Assert.True(Arrows().Left);
        Assert.False(Arrows().Right);
        Assert.True(Cook.Stations.IsInView(Station.Guest));
        // The key must take as many steps back as the arrow took forward.
        for (var i = 0; i < steps; i++)
            Press(EditKey.Left);
        Assert.Equal((false, true), Arrows());

        HoldACone();
        // While the machine holds a cone, both arrows are gone and the key is ignored as well.
        Assert.Equal((false, false), Arrows());
        Press(EditKey.Right);
        Assert.Equal(Station.IceCreamMachine, Station);

        void Press(EditKey key)
        {
            Play.Stage.Keyboard.Press(key);
            Play.Wait(seconds: .7);
        }
    }

    [Theory]
    [InlineData(960)]
    [InlineData(1280)]
    [InlineData(1706)]
    public void No_arrow_offers_to_go_on_while_the_kitchen_is_about_to_do_it_after_the_pour(int width)
    {
        Play.Stage.View.Resize(width, 720);
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(LetGo.InsideTheBand);
        var isOffered = false;
        // Checked after each step from the release on, and once true it stays true, so an arrow
        // that flashes up for a single frame fails the test.
        Play.AfterStep = () => isOffered |= Arrows().Right;
        Play.Stage.Input.Release();
        Play.Wait(seconds: 3);

        Assert.False(isOffered);
        // The guest is in view while the drawers are the station in use, so the player can add
        // toppings or hand over without another glide.
        Assert.Equal((true, Station.ToppingDrawers), (Cook.Stations.IsInView(Station.Guest), Station));
        Assert.True(Arrows().Left);
    }

    [Theory]
    [InlineData(.5f, .5f)]
    [InlineData(.5f, .77f)]
    [InlineData(.3f, .5f)]
    public void Clicks_that_come_too_early_after_the_pour_do_not_keep_the_kitchen_from_going_on(float x, float y)
    {
        Play.Stage.View.Resize(1600, 900);
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(LetGo.InsideTheBand);
        Play.Stage.Input.Release();
        // At most twelve clicks .15 s apart, about 1.8 s in all. They stop once the guest is in
        // view, because a later click could count as a real one.
        for (var i = 0; i < 12 && !Cook.Stations.IsInView(Station.Guest); i++)
        {
            Play.Wait(seconds: .15);
            // The point is a share of the window: .3 and .5 give the pixel 480, 450.
            Play.TapAt(new(1600 * x, 900 * y));
        }
        Play.Wait(seconds: 1.5);
        Assert.Equal((true, Station.ToppingDrawers), (Cook.Stations.IsInView(Station.Guest), Station));
    }

    [Fact]
    public void A_click_on_an_arrow_that_left_as_the_kitchen_went_on_skips_no_station()
    {
        Play.Stage.View.Resize(960, 720);
        Play.Wait(seconds: .5);
        // Remembered while the arrow is there, since the clicks below go to the place where it
        // was.
        var arrow = Play.PixelOf(Play.Find("NextStation").Get<HitArea>());
        Play.Tap("ConeStand/OriginalCone");
        Play.WaitUntil(() => Cook.Stations.IsInView(Station.IceCreamMachine), "the glide to the machine");
        // Each round tries the click and the key, and neither may move the kitchen on. The arrow
        // stays hidden through all four, for more than a second.
        for (var i = 0; i < 4; i++)
        {
            Play.TapAt(arrow);
            Play.Stage.Keyboard.Press(EditKey.Right);
            Play.Wait(seconds: .3);
            Assert.Equal((Station.IceCreamMachine, false), (Station, Arrows().Right));
        }

        Play.Wait(seconds: .3);
        // Once the kitchen has come to rest and the player has left it alone for a moment, the
        // arrow works again and leads to the next station.
        Click("NextStation");
        Assert.True(Cook.Stations.IsInView(Station.ToppingDrawers));
    }

    /// <summary>In a window that is resized with the ice cream in hand, they stay beside the station.</summary>
    [Theory]
    [InlineData(1920, 1080, 1000, 650)]
    [InlineData(2560, 1080, 1000, 650)]
    [InlineData(1000, 650, 560, 1000)]
    public void Order_notes_and_mood_follow_the_window(int width, int height, int newWidth, int newHeight)
    {
        Play.Stage.View.Resize(newWidth, newHeight);
        PourACone();
        Cook.GoTo(Station.ToppingDrawers);
        Play.Wait(seconds: 1);
        // Recorded in a window that had this size from the beginning, as the measure for one that
        // is resized to it later.
        var expected = Places();
        Play.Stage.View.Resize(width, height);
        Play.Wait(seconds: 1);

        Play.Stage.View.Resize(newWidth, newHeight);
        // One step only, so the notes and the gauge must be in place at once and may not glide
        // there.
        Play.Step();

        Assert.Equal(expected, Places());

        (float, float, float, float) Places()
        {
            var (notes, mood) = (PlaceOf("OrderStickers"), PlaceOf("WaitingGuest"));
            return (notes.X, notes.Y, mood.X, mood.Y);
        }

        Vector2 PlaceOf(string name)
        {
            // Measured from the focus of the view, so that a different scroll position does not
            // count. Rounding to two decimals allows the exact comparison of the tuples.
            var place = Play.Find(name).WorldPosition - Cook.Kitchen.GetScollViewFocus().WorldPosition;
            return new(MathF.Round(place.X, 2), MathF.Round(place.Y, 2));
        }
    }

    [Fact]
    public void The_ice_cream_can_be_dragged_from_station_to_station()
    {
        Play.Stage.View.Resize(1280, 720);
        Click("ConeStand/OriginalCone");
        // The cone in hand hangs in the middle of the window although the stations stand side by
        // side.
        Assert.Equal(0, HandX, precision: 2);
        Cook.DragTo(Play.Find("Holder"));
        Play.Wait(seconds: .5);
        Cook.Pour();
        Play.Wait(seconds: 1);

        // The button takes no ice cream, so after this drag it has to return to the machine and
        // remain usable for the next one.
        Play.Drag(Cook.ConePixel, Play.PixelOf(Play.Find("NextButton").Get<HitArea>()));
        Play.Wait(seconds: .7);
        Assert.Equal(Station.IceCreamMachine, Station);
        Assert.Equal(Play.Find("IceCreamMachine").WorldPosition.X, Maker.IceCreamObject.WorldPosition.X, precision: 2);

        Cook.DragTo(Play.Find("Paw"));
        Assert.True(Play.Get<Paw>().IsTaking);
    }

    [Theory]
    [InlineData(1280, 720, "Holder", true)]
    [InlineData(1280, 720, "CashRegister", false)]
    [InlineData(960, 720, "CashRegister", false)]
    public void A_cone_can_be_dragged_from_its_stack(int width, int height, string target, bool isHeld)
    {
        Play.Stage.View.Resize(width, height);

        Play.Drag(Play.PixelOf(Play.Find("ConeStand/Cup").Get<HitArea>()), Play.PixelOf(Play.Find(target).Get<HitArea>()));
        Play.Wait(seconds: 1);

        // A drop in the wrong place still counts as taking the cone, and the kitchen goes to the
        // machine in each case. Only the drop on the holder also puts the cone in.
        Assert.Equal(Cone.Cup, Maker.MakingCone);
        Assert.Equal(isHeld, Play.Get<IceCreamMachineHolder>().IsHolding);
        Assert.True(Cook.Stations.IsInView(Station.IceCreamMachine));
        // A cone that missed the holder is put there now, so both cases end with a pour that
        // works.
        if (!isHeld)
            Cook.PutOnHolder();
        Cook.Pour();
        Assert.False(Cook.Cream.IsEmpty());
    }

    /// <summary>To a place in kitchen units from the cone's mouth, also while the ice cream stands at another station.</summary>
    [Theory]
    [InlineData(1280, 720, Station.ToppingDrawers, 0, 1, 1)]
    [InlineData(1280, 720, Station.ToppingDrawers, 3, -2, 0)]
    [InlineData(1280, 720, Station.ToppingDrawers, -7, 0, 0)]
    [InlineData(1680, 720, Station.Guest, 0, 1, 1)]
    [InlineData(540, 960, Station.ToppingDrawers, 0, 1, 0)]
    public void A_topping_can_be_dragged_from_its_drawer_onto_the_ice_cream(
        int width, int height, Station station, float x, float y, int amount)
    {
        Play.Stage.View.Resize(width, height);
        PourACone();
        Play.Wait(seconds: 1);
        Cook.GoTo(station);
        Play.Wait(seconds: 1);

        for (var i = 1; i <= 2; i++)
        {
            // Worked out anew in each round, because the first drag may have moved the ice cream
            // on the screen.
            var target = Play.Find("UICamera").Get<Camera>().WorldToWindow(Vector2.Transform(new(x, y), Maker.IceCreamObject.ToWorld));
            Play.Drag(Play.PixelOf(Play.Find("Cabinet/CherriesDrawer").Get<HitArea>()), target);
            Play.Wait(seconds: .5);
            // One cherry after the first drag and two after the second, or none both times. In the
            // narrow window the drag adds none.
            Assert.Equal(i * amount, Maker.AmountOf(Topping.Cherries));
        }
        // A drag that missed must not leave anything behind that blocks the hand-over.
        Cook.HandOver();
        Assert.True(Play.Get<Paw>().IsTaking);
    }

    [Fact]
    public void With_an_open_drawer_the_ice_cream_can_be_dragged_by_its_cream_too()
    {
        Play.Stage.View.Resize(1280, 720);
        PourACone();
        Play.Wait(seconds: 1);
        Cook.AddTopping(Topping.Cherries, 1);
        // Used for both drags, so the ice cream has to be back in its place after the first one.
        var cream = Cook.PixelAt(0, Maker.IceCreamObject.Position.Y + 1);

        Play.Drag(cream, Cook.PixelAt(4, -9));
        Play.Wait(seconds: .7);
        // The press on the cream starts a drag and must not add a cherry, although the drawer is
        // open.
        Assert.Equal(1, Maker.AmountOf(Topping.Cherries));
        Assert.False(Play.Get<IceCreamDragger>().IsDragged);
        Play.Drag(cream, Play.PixelOf(Play.Find("Paw").Get<HitArea>()));

        Assert.Equal(1, Maker.AmountOf(Topping.Cherries));
        Assert.True(Play.Get<Paw>().IsTaking);
    }

    /// <summary>
    /// Two cherries still show a number and three bring the praise; a snack shows its own effect.
    /// Each of them has to follow the ice cream.
    /// </summary>
    [Theory]
    [InlineData(Topping.Cherries, 2, "NumberEffect")]
    [InlineData(Topping.Cherries, 3, "FeedbackEffect")]
    [InlineData(Topping.DogSnack, 1, "AdsToppingEffect")]
    public void The_count_of_toppings_moves_with_an_ice_cream_that_is_handed_over_at_once(Topping topping, int amount, string effect)
    {
        Play.Stage.View.Resize(1280, 720);
        PourACone();
        Play.Wait(seconds: 1);
        Cook.AddTopping(topping, amount);
        var (count, iceCream) = (Play.Find(effect), Cook.Cream.Object);
        // The offset before the drag. It may change by no more than .1 while the ice cream is on
        // its way to the paw.
        var beside = count.WorldPosition - iceCream.WorldPosition;

        Cook.DragTo(Play.Find("Paw"));
        Play.Wait(seconds: .2);

        Assert.True(Play.Get<Paw>().IsTaking);
        Assert.InRange(Vector2.Distance(beside, count.WorldPosition - iceCream.WorldPosition), 0, .1f);
    }

    [Fact]
    public void Only_the_machine_can_be_used_while_it_holds_a_cone()
    {
        Play.Stage.View.Resize(1680, 720);
        HoldACone();

        // The drawer is in view in this wide window, yet the click must neither open it nor change
        // the station.
        Play.TapAt(Play.PixelOf(Play.Find("Cabinet/CherriesDrawer").Get<HitArea>()));

        Assert.Null(Play.Get<ToppingDrawers>().OpenedToppingDrawer);
        Assert.Equal(Station.IceCreamMachine, Station);
    }

    /// <summary>A cupboard, the bottles beside the machine, its face and its cone, in kitchen units from the middle of the station.</summary>
    [Theory]
    [InlineData(1280, 720, 3, -9, false)]
    [InlineData(1280, 720, -5.3f, -4.3f, false)]
    [InlineData(1280, 720, 0, 7.9f, true)]
    [InlineData(1280, 720, 0, -3, true)]
    [InlineData(540, 960, 3, -9, true)]
    public void Only_a_press_on_the_machine_pours_unless_it_fills_the_window(int width, int height, float x, float y, bool pours)
    {
        Play.Stage.View.Resize(width, height);
        HoldACone();

        Play.Stage.Input.Press(Cook.PixelAt(x, y));
        Play.Wait(seconds: 1);
        Play.Stage.Input.Release();
        Play.Wait(seconds: 1);

        // Either cream was poured and the cone has left the holder, or there is no cream and the
        // cone is still in it. Any mixture of the two fails.
        Assert.Equal((pours, !pours), (!Cook.Cream.IsEmpty(), Play.Get<IceCreamMachineHolder>().IsHolding));
    }

    [Fact]
    public void A_click_where_a_drawer_was_before_the_kitchen_slid_does_not_hand_the_ice_cream_over()
    {
        Play.Stage.View.Resize(1706, 720);
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(LetGo.InsideTheBand);
        // Taken before the release, while the drawer is still there. After the glide something
        // else lies under this pixel.
        var drawer = Play.PixelOf(Play.Find("Cabinet/CherriesDrawer").Get<HitArea>());
        Play.Stage.Input.Release();
        Play.WaitUntil(() => Cook.Stations.IsInView(Station.Guest), "the glide to the guest");

        // The click comes shortly after the guest appears, too soon to be meant for what is there
        // now. The later click on the paw does count.
        Play.Wait(seconds: .35);
        Play.TapAt(drawer);
        Play.Wait(seconds: 1);
        Assert.Equal((false, Station.ToppingDrawers), (Play.Get<Paw>().IsTaking, Station));

        Click("Paw/Sprite");
        Assert.True(Play.Get<Paw>().IsTaking);
    }

    [Fact]
    public void Clicks_on_the_paw_without_an_ice_cream_end_the_order_only_if_the_player_confirms_it()
    {
        Play.Stage.View.Resize(1680, 720);
        Cook.GoTo(Station.Guest);
        Cook.GoTo(Station.ToppingDrawers);

        Click("Paw/Sprite");
        // The first click only brings the guest into view and asks nothing.
        Assert.Equal((Station.Guest, false), (Station, Play.Get<DoubleOptionDialog>().IsShowing));

        Click("Paw/Sprite");
        // The second click has opened the dialog, and this option closes it without ending the
        // order. The player can go on and take a cone.
        Click("RightOption/RightOption");
        Assert.Equal((false, false), (Play.Get<Paw>().IsTaking, Play.Get<DoubleOptionDialog>().IsShowing));

        Cook.TakeCone(Cone.Original);
        Cook.GoTo(Station.Guest);
        Cook.SendAway();
        Assert.True(Play.Get<Paw>().IsTaking);
    }

    [Fact]
    public void A_click_on_a_new_cone_does_nothing_once_cream_was_poured()
    {
        Play.Stage.View.Resize(1680, 720);
        HoldACone();
        // Too little cream is still cream, so the cone can no longer be exchanged for another.
        Cook.Pour(LetGo.BelowTheBand);
        Play.Wait(seconds: 1);
        Cook.GoTo(Station.ConeStand);
        Play.Wait(seconds: 1);
        // Earlier sounds are dropped, so the empty list below means that the click on the cup was
        // silent.
        Play.Audio.Played.Clear();

        Play.Tap("ConeStand/Cup");

        Assert.Equal(Cone.Original, Maker.MakingCone);
        Assert.Empty(Play.Audio.Played);
        Assert.False(Play.ShowsHandAt(Play.PixelOf(Play.Find("ConeStand/Cup").Get<HitArea>())));
        Cook.ThrowAway();
        // With the spoiled ice cream gone the cones can be taken again, and the mouse says so.
        Assert.True(Play.ShowsHandAt(Play.PixelOf(Play.Find("ConeStand/Cup").Get<HitArea>())));
    }

    /// <summary>While the ice cream comes back from the machine. On the wall, or on a drawer.</summary>
    [Theory]
    [InlineData(1280, .65, null)]
    [InlineData(1280, .8, null)]
    [InlineData(1680, .65, "Cabinet/CherriesDrawer")]
    [InlineData(1680, .85, "Cabinet/CherriesDrawer")]
    public void An_early_click_after_the_pour_does_not_keep_the_kitchen_from_going_on_to_the_guest(int width, double seconds, string? target)
    {
        Play.Stage.View.Resize(width, 720);
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(LetGo.InsideTheBand);
        Play.Stage.Input.Release();
        Play.Wait(seconds);

        // In the middle case the click meets the bare wall beside the machine. With a drawer as
        // the target it must not open and hold the kitchen there either.
        Play.TapAt(target == null ? Cook.PixelAt(4.9f, .5f) : Play.PixelOf(Play.Find(target).Get<HitArea>()));
        Play.Wait(seconds: 2);

        Assert.True(Cook.Stations.IsInView(Station.Guest));
        Assert.True(Play.Get<IceCreamDragger>().IsDraggable);
    }

    [Fact]
    public void A_new_cone_is_in_sight_after_a_failed_ice_cream_was_thrown_away()
    {
        Play.Stage.View.Resize(1280, 720);
        PourACone();
        Play.Wait(seconds: 1);
        // Makes sure that the kitchen really has to move before a cone can be clicked.
        Assert.False(Cook.Stations.IsInView(Station.ConeStand));

        Cook.ThrowAway();
        Play.Wait(seconds: .5);

        // The stand is not chosen by a call, so the kitchen must have gone back to it by itself
        // after the ice cream was thrown away.
        Play.Tap("ConeStand/OriginalCone");
        Assert.Equal(Cone.Original, Maker.MakingCone);
    }

    [Theory]
    [InlineData(540, 960, 1280, 720)]
    [InlineData(1280, 720, 540, 960)]
    [InlineData(1280, 720, 1680, 720)]
    public void Resizing_the_window_keeps_what_is_in_the_hand(int width, int height, int newWidth, int newHeight)
    {
        Play.Stage.View.Resize(width, height);
        Cook.TakeCone(Cone.Original);
        // The finger is down when the window changes and lifts only afterwards. The cone must not
        // be lost, nor remain stuck in a drag.
        Play.Stage.Input.Press(Cook.ConePixel);
        Play.Step();
        Resize();
        Play.Stage.Input.Move(Cook.PixelAt(3, -8));
        Play.Step();
        Play.Stage.Input.Release();
        Play.Wait(seconds: 1);
        Assert.Equal(Cone.Original, Maker.MakingCone);
        Assert.True(Play.Get<IceCreamDragger>().IsDraggable);

        Play.Stage.View.Resize(width, height);
        Cook.PutOnHolder();
        Resize();
        Assert.True(Play.Get<IceCreamMachineHolder>().IsHolding);
        Cook.PullHandle();
        Play.Wait(seconds: 1);
        // Cream keeps running through this change and the next, and the perfect rating at the end
        // shows that neither spoiled the amount.
        Play.Stage.View.Resize(width, height);
        Cook.HoldUntil(LetGo.InsideTheBand);
        Resize();
        // The cone has to stay under the nozzle, or the cream would run past it.
        Assert.Equal(Play.Find("Nozzle").WorldPosition.X, Maker.IceCreamObject.WorldPosition.X, precision: 2);
        Cook.ReleaseHandle();
        Cook.AddTopping(Topping.Cherries, Play.Get<OrderPad>().AmountOf(Topping.Cherries));
        Play.Stage.View.Resize(width, height);
        Cook.HandOver();
        Assert.Equal(Evaluator.PerfectRate, Hearts);

        // Goes to the second size and lets three steps pass. The way back is a plain resize
        // without steps, so the next action comes at once.
        void Resize()
        {
            Play.Stage.View.Resize(newWidth, newHeight);
            Play.Step(3);
        }
    }

    private (bool Left, bool Right) Arrows() =>
        (Play.Find("PreviousStation").Get<HudPiece>().IsShowing, Play.Find("NextStation").Get<HudPiece>().IsShowing);

    /// <summary>
    /// The pause lets a glide or a dialog that the click started come to its end before the next
    /// look.
    /// </summary>
    private void Click(string path)
    {
        Play.Tap(path);
        Play.Wait(seconds: .7);
    }

    private Area PixelsOf(string name)
    {
        var element = (Element)Play.Find(name);
        // Uses the camera of the element's own canvas, so elements on different canvases end in
        // the same window pixels. An element without a canvas or camera makes the test throw.
        return element.WorldArea.Transform(Canvas.Over(element)!.Camera!.ToWindow);
    }

    private void AssertWhole(params string[] names)
    {
        foreach (var name in names)
        {
            var pixels = PixelsOf(name);
            // Only the sides are checked. An element that just touches the edge fails too, since
            // both comparisons are strict.
            Assert.True(pixels.Left > 0 && pixels.Right < Play.Stage.View.WindowWidth, $"{name} {pixels}");
        }
    }
}
