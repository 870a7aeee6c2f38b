/*
 * Tests how toppings get from their drawers onto the ice cream: opening and closing drawers, where
 * a click counts, how many pieces fit, and what the counter, the seals and the stock display say.
 * Most tests pour a cone, open a drawer through Cook and click the cream, then ask Maker for the
 * amount or look at the pieces in the scene. Cream must be on the cone before a topping can be
 * placed. Points on the cream are given relative to the ice cream object, and TapCream turns them
 * into pixels.
 */
using System.Numerics;
using Art;
using Engine;
using R3;
using SkiaSharp;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class ToppingTests : KitchenVisit
{
    private ToppingDrawers Drawers => Play.Get<ToppingDrawers>();

    private DogSnack.AmountPersistence Snacks => Play.Get<DogSnack.AmountPersistence>();

    [Fact]
    public void One_drawer_is_open_until_it_is_tapped_again_or_the_station_is_left()
    {
        // Null stands for a drawer that closed. Going from one drawer straight to another reports
        // only the new one, so no null appears between Pretzel and Cherries.
        var opened = new List<Topping?>();
        using var listening = Play.Get<ToppingDrawers.OpenedToppingDrawerChangeSubject>().Stream.Subscribe(
            drawer => opened.Add(drawer?.Topping));
        Cook.OpenDrawer(Topping.Pretzel);
        Cook.OpenDrawer(Topping.Cherries);
        Play.Tap("CherriesDrawer");
        Cook.OpenDrawer(Topping.Catnip);
        Cook.GoTo(Station.Guest);
        Assert.Equal([Topping.Pretzel, Topping.Cherries, null, Topping.Catnip, null], opened);
    }

    [Fact]
    public void Each_topping_has_a_drawer()
    {
        // Running through the enum makes a topping added without a drawer fail here. No drawer is
        // closed in between, so each opening also has to replace the last.
        foreach (var topping in Enum.GetValues<Topping>())
        {
            Cook.OpenDrawer(topping);
            Assert.Equal(topping, Drawers.OpenedToppingDrawer?.Topping);
        }
    }

    /// <summary>More than three rows make the chest higher.</summary>
    [Theory]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(14)]
    public void The_drawers_stand_apart_in_their_chest(int count)
    {
        var chest = new ToppingChest(count);
        // Each drawer is an empty rectangle at its place, grown by 158 and 142 to each side, so it
        // measures 316 by 284.
        var drawers = Enumerable.Range(0, count).Select(drawer => SKRect.Inflate(SKRect.Create(chest.PlaceOf(drawer), default), 158, 142)).ToArray();
        Assert.All(drawers, drawer => Assert.True(chest.Bounds.Contains(drawer)));
        // Comparing a drawer with the earlier ones alone is enough to cover each pair once.
        Assert.All(drawers.Index(), drawer => Assert.DoesNotContain(drawers[..drawer.Index], drawer.Item.IntersectsWith));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void An_empty_drawer_says_where_to_get_more(int stock, bool isSaid)
    {
        Snacks.Value = stock;
        Cook.OpenDrawer(Topping.DogSnack);
        Play.Wait(seconds: .3);
        var toasts = Play.Find("Messages").GetBelow<Vesk.UI.Toast>().Count();
        Assert.Equal(isSaid ? 1 : 0, toasts);
    }

    [Fact]
    public void A_swipe_that_begins_on_a_drawer_does_not_open_it()
    {
        Cook.GoTo(Station.ToppingDrawers);
        // The press falls on one drawer and the release three units to the right of it, so it must
        // count as a swipe and not as a tap.
        Play.Drag(Cook.PixelAt(0, 3), Cook.PixelAt(3, 3));
        Assert.Null(Drawers.OpenedToppingDrawer);
    }

    [Theory]
    [InlineData(Topping.Cherries, false)]
    [InlineData(Topping.WaferStick, false)]
    [InlineData(Topping.Chocolate, true)]
    public void A_piece_appears_with_the_click_and_ends_on_the_clicked_point(Topping topping, bool isDropped)
    {
        PourACone();
        Cook.OpenDrawer(topping);
        // Left of the middle and a little above the origin of the ice cream. The pieces report
        // their positions in the same frame, so the two can be compared directly.
        var point = new Vector2(-.8f, .4f);
        Play.Stage.Input.Press(Cook.PixelAt(point.X, Maker.IceCreamObject.Position.Y + point.Y));
        // One step between press and release lets the game see the finger down. The piece is then
        // examined before it has had time to move far.
        Play.Step();
        Play.Stage.Input.Release();

        var piece = Assert.Single(Play.Find("Toppings").GetBelow<Picture>()).Object;
        // Chocolate starts more than one unit above the point and falls to it; cherries and wafer
        // sticks start near it. After .3 s all three must lie within .05 of it.
        Assert.Equal(isDropped, piece.Position.Y > point.Y + 1);
        Play.Wait(seconds: .3);
        Assert.InRange(Vector2.Distance(point, piece.Position), 0, .05f);
        Assert.True(topping != Topping.WaferStick || piece.Rotation >= 0, "A stick left of the middle leans left.");
        var order = piece.Get<Picture>().Order;
        // A higher order is drawn later, so each part of the cream needs a lower one than the
        // piece.
        Assert.All(Play.Find("Cream").GetBelow<Picture>(), part => Assert.True(part.Order < order, $"{part.Object.Name} covers the piece"));

        // A second piece on the same point must land on the first, not be pushed aside.
        TapCream(point);
        Play.Wait(seconds: .3);
        Vector2[] places = [.. Play.Find("Toppings").GetBelow<Picture>().Select(each => each.Object.Position)];
        Assert.Equal(2, places.Length);
        Assert.InRange(Vector2.Distance(places[0], places[1]), 0, .05f);
    }

    /// <summary>Not on the cone, and not beside the cream.</summary>
    [Theory]
    [InlineData(540, 960, 0, 1, 1)]
    [InlineData(540, 960, -2.4f, 1, 0)]
    [InlineData(540, 960, 0, -1.4f, 0)]
    [InlineData(1600, 900, 0, 1, 1)]
    [InlineData(1600, 900, 2.4f, 1, 0)]
    [InlineData(1600, 900, 0, -1.4f, 0)]
    public void Only_clicks_on_the_cream_put_the_chosen_topping_on_it(int width, int height, float x, float y, int amount)
    {
        // The window gets its shape before the pour. At 2.4 to the side the click misses the
        // cream, and at 1.4 below the origin it meets the cone.
        Play.Stage.View.Resize(width, height);
        PourACone();
        Cook.OpenDrawer(Topping.Cherries);
        Play.Wait(seconds: 1);
        TapCream(new(x, y));
        Play.Wait(seconds: 1);

        // A click that misses may neither close the drawer nor leave the station, and the order
        // must still be ready to hand over.
        Assert.Equal((Station.ToppingDrawers, Topping.Cherries), (Station, Drawers.OpenedToppingDrawer?.Topping));
        Assert.Equal(amount, Maker.AmountOf(Topping.Cherries));
        Cook.HandOver();
        Assert.True(Play.Get<Paw>().IsTaking);
    }

    [Theory]
    [InlineData(null, 0)]
    [InlineData(Topping.DogSnack, 3)]
    public void Clicks_on_the_cream_are_silent_without_an_open_drawer_and_when_no_more_fits(Topping? drawer, int most)
    {
        PourACone();
        Cook.GoTo(Station.ToppingDrawers);
        // With no drawer the expected amount is 0. With DogSnack three pieces go on first, the
        // most that fit, so the tap below is one too many.
        if (drawer is { } topping)
            Cook.AddTopping(topping, most);
        Play.Wait(seconds: 1);
        // The sounds of pouring and placing are dropped after the wait, so anything in the list
        // later comes from the tap.
        Play.Audio.Played.Clear();
        TapCream(new(0, 1));

        Assert.Empty(Play.Audio.Played);
        Assert.Equal((Station.ToppingDrawers, most), (Station, Maker.AmountOf(Topping.DogSnack)));
    }

    [Fact]
    public void The_counter_praises_the_ordered_amount_and_at_most_twenty_pieces_fit()
    {
        PourACone();
        Play.Wait(seconds: 1);
        // The last of the 21 is refused, so both the amount and the number shown stay at 20.
        Cook.AddTopping(Topping.Sprinkles, 21);
        Assert.Equal(20, Maker.AmountOf(Topping.Sprinkles));
        Assert.Equal("20", TextOf("NumberEffect/Container/Number"));
        Assert.Null(Praise());

        // Exactly the ordered amount earns praise and a seal. One more cherry turns the praise
        // into "Oops!" and takes the seal away again.
        Cook.AddTopping(Topping.Cherries, Play.Get<OrderPad>().AmountOf(Topping.Cherries));
        Assert.Contains(Praise(), (string[])["Great!", "Good!"]);
        Assert.True(SealOf(Topping.Cherries).Active);
        Cook.AddTopping(Topping.Cherries, 1);
        Assert.Equal("Oops!", Praise());
        Assert.False(SealOf(Topping.Cherries).Active);
        // The keys come in the order in which the kinds were first placed, with one entry for each
        // kind however many pieces it has.
        Assert.Equal([Topping.Sprinkles, Topping.Cherries], Maker.MakingToppingKeys);

        // Relies on the stickers standing in the same order as the toppings on the order pad. A
        // topping that was not ordered gives the index -1, and the lookup throws.
        SceneObject SealOf(Topping topping) =>
            Play.Find("OrderStickers/List").Children[Array.FindIndex([.. Play.Get<OrderPad>().Toppings], info => info.Topping == topping)].Find("Seal");
    }

    /// <summary>They appear in the same place.</summary>
    [Fact]
    public void A_count_and_the_chance_of_a_bonus_replace_each_other()
    {
        PourACone();
        Play.Wait(seconds: 1);
        // The sequence covers the change in both directions, from count to bonus and back.
        foreach (var topping in (Topping[])[Topping.Sprinkles, Topping.DogSnack, Topping.Sprinkles])
        {
            Cook.AddTopping(topping, 1);
            Assert.Equal(topping == Topping.DogSnack, Play.Get<AdsToppingEffect>().IsShowing);
            Assert.Equal(topping != Topping.DogSnack, Play.Find("NumberEffect").Find("Container").Active);
        }
        Cook.ThrowAway();
        Assert.False(Play.Find("NumberEffect").Find("Container").Active);
    }

    [Fact]
    public void A_topping_can_still_be_put_on_while_the_kitchen_slides_to_another_station()
    {
        PourACone();
        Cook.OpenDrawer(Topping.Cherries);
        // No wait follows this quick drag, so the tap comes while the kitchen is still moving.
        Play.Drag(Cook.PixelAt(3, -6.8f), Cook.PixelAt(5, -6.8f), seconds: .1);
        TapCream(new(0, 1));
        Assert.Equal(1, Maker.AmountOf(Topping.Cherries));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_cone_without_cream_takes_no_topping_and_blinks_the_hint(bool isOnCone)
    {
        Cook.TakeCone(ConeScriptableDictionary.Key.Special);
        Cook.OpenDrawer(Topping.Sprinkles);
        // The click may land on the cone itself or on the area around it; both must be refused
        // with the same hint.
        if (isOnCone)
            Play.TapAt(Cook.ConePixel);
        else
            Play.Tap("AddToppingClickable");
        // The hint blinks, so the moment of the check matters: its alpha has to be above .5 just
        // then.
        Play.Wait(seconds: .2);
        Assert.Empty(Maker.MakingToppingKeys);
        Assert.True(Play.Find("CreamEmptyHelper").Get<Picture>() is { On: true, Alpha: > .5f });
    }

    [Theory]
    [InlineData(9, 3, "6")]
    [InlineData(2, 2, "0")]
    [InlineData(0, 0, "0")]
    public void Snacks_are_limited_by_their_stock_which_the_trash_can_does_not_touch(int stock, int placed, string shown)
    {
        const string amount = "DogSnackDrawer/Topping/AmountDisplayer/Amount/AmountText";
        Snacks.Value = stock;
        PourACone();
        // Four are tried, and the smaller of the stock and 3 goes on: of 9 it is 3, of 2 it is 2.
        // The drawer shows what is left, here 6 and 0, although the stored value is still
        // untouched.
        Cook.AddTopping(Topping.DogSnack, 4);
        Assert.Equal((placed, shown), (Maker.AmountOf(Topping.DogSnack), TextOf(amount)));
        // With two snacks the other tries are refused. That refusal must be heard, yet the bonus
        // sound has to be the last one played.
        if (stock == 2)
        {
            Assert.Equal("topping_bonus", Play.Audio.Played[^1]);
            Assert.Contains(Play.Audio.Played, IsRefusal);
        }

        Cook.ThrowAway();
        // Thrown-away snacks were never deducted, so the display returns to the full stock.
        Assert.Equal((stock, $"{stock}"), (Snacks.Value, TextOf(amount)));

        static bool IsRefusal(string sound) => sound.StartsWith("negative", StringComparison.Ordinal);
    }

    /// <summary>
    /// The height is added to that of the ice cream, while x counts from the middle of the station.
    /// The steps afterwards let the game handle the tap before a test looks at the result.
    /// </summary>
    private void TapCream(Vector2 point)
    {
        Play.TapAt(Cook.PixelAt(point.X, Maker.IceCreamObject.Position.Y + point.Y));
        Play.Step(4);
    }
}
