/*
 * Serves the same ice cream once in each of three window sizes and photographs the steps. Visit
 * resizes the window of one running game, and Serve plays the order through a new Cook from the
 * welcome until the guest leaves, so the next size starts with a free counter.
 */
using Brambleway;
using Player;
using Cone = Brambleway.ConeScriptableDictionary.Key;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Tour;

/// <summary>One order in landscape windows, from the pad to the guest's hearts.</summary>
public sealed class KitchenStops : Stops
{
    /// <summary>
    /// The prefix keeps the names apart: "order", "tablet-order" and "cinema-order".
    /// </summary>
    private static readonly (int Width, int Height, string Prefix)[] Sizes = [(1600, 900, ""), (1200, 900, "tablet-"), (2100, 900, "cinema-")];

    protected override void Visit()
    {
        Play.Begin(GameState.OwnsEverything);
        Play.Get<TipJar.TipCoinPersistence>().Value = 1342;
        foreach (var (width, height, prefix) in Sizes)
        {
            Play.Stage.View.Resize(width, height);
            Serve(prefix);
        }
    }

    private void Serve(string prefix)
    {
        var cook = new Cook(Play);
        // Takes the first pet in the park, so at least one must be attached.
        cook.Welcome(Play.Get<PetAttacher>().Attached[0], new(Cone.Special, Flavor.Strawberry, Topping.GummyBear, Topping.Sprinkles));
        Play.Wait(.8);
        Photograph($"{prefix}order");
        cook.TakeCone(Cone.Special);
        Photograph($"{prefix}cone");
        cook.SelectFlavor(Flavor.Strawberry);
        cook.PutOnHolder();
        cook.PullHandle();
        cook.HoldUntil(LetGo.InsideTheBand);
        Photograph($"{prefix}pouring");
        cook.ReleaseHandle();
        Play.Wait(1);
        // Toppings and amounts are read from the pad, so what is added matches the order in the
        // picture.
        foreach (var topping in Play.Get<OrderPad>().Toppings)
            cook.AddTopping(topping.Topping, topping.Amount);
        Photograph($"{prefix}toppings");
        cook.HandOver();
        Play.Wait(4);
        Photograph($"{prefix}hearts");
        cook.Leave();
        Play.Wait(3);
    }
}
