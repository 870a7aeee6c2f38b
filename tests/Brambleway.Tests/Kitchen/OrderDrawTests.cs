/*
 * Draws many random orders from one wild guest and checks them as a group, before and after the
 * player owns strawberries. A last test takes a single order through the kitchen to its rating.
 * The draws are random, so the checks for something that must appear lean on the number of draws,
 * while the checks for what must not appear hold for each draw.
 */
using Player;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway.Tests;

/// <summary>At level 7, with nothing bought that level 7 offers: no mint, and no strawberries for Leo's favourite.</summary>
public sealed class OrderDrawTests : IDisposable
{
    private readonly ScenePlayer play = new();

    public OrderDrawTests() => play.Begin(GameState.Level7WithFriends);

    private Wildlife Leo => play.Wild(Breed.Leo);

    public void Dispose() => play.Dispose();

    [Fact]
    public void A_guest_orders_what_the_player_can_make_until_its_favourite_is_bought()
    {
        var orders = DrawOrders();
        Assert.Equal([Flavor.Vanilla, Flavor.Chocolate, Flavor.Strawberry], orders.Select(order => order.Flavor).OfType<Flavor>().Distinct().Order());
        Assert.Equal(
            [Topping.Sprinkles, Topping.Chocolate, Topping.Cherries, Topping.WaferStick],
            orders.SelectMany(order => order.Toppings).Distinct().Order());
        // Distinct keeps the first of equal items in their order, so the two sequences match only
        // if no topping is in the order twice.
        Assert.All(orders, order => Assert.Equal(order.Toppings.Distinct(), order.Toppings));
        Assert.All(orders, order => Assert.Equal(IceCream.OrderType.Normal, order.Type));

        play.Get<ToppingPersistence>().SetOwn(Topping.Strawberry);
        orders = DrawOrders();
        Assert.Contains(Recipes.Pond[1], orders);
        Assert.Contains(IceCream.OrderType.SatisfiedDoubleTipCoin, orders.Select(order => order.Type));
    }

    [Fact]
    public void What_a_guest_orders_can_be_made_for_five_hearts()
    {
        play.Travel(WildlifeArea.Id.Pond);
        Leo.Show(0);
        Leo.MakeHungerRandom();
        play.Wait(seconds: 1);
        play.TakeOrder(Breed.Leo);
        new Cook(play).Serve();
        Assert.Equal(5, play.Get<Evaluator>().PureRate);
    }

    /// <summary>
    /// Draws anew at each call, which is why the second call can see the strawberries that were
    /// bought in between.
    /// </summary>
    private IceCream[] DrawOrders() => [.. Enumerable.Range(0, 200).Select(_ => Leo.GetRandomOrderIceCream())];
}
