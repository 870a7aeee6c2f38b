using Brambleway;
using Player;

namespace Tour;

/// <summary>One order in landscape windows, from the pad to the guest's hearts.</summary>
public sealed class KitchenStops : Stops
{
    private static readonly (int Width, int Height, string Prefix)[] Sizes = [(1600, 900, ""), (1200, 900, "tablet-"), (2100, 900, "cinema-")];

    protected override void Visit()
    {
        Play.Begin(GameState.OwnsEverything);
        foreach (var (width, height, prefix) in Sizes)
        {
            Play.Stage.View.Resize(width, height);
            Serve(prefix);
        }
    }

    private void Serve(string prefix)
    {
        var cook = new Cook(Play);
        cook.Welcome(Play.Get<PetAttacher>().Attached[0], Recipes.Lake[1]);
        Play.Wait(.8);
        Photograph($"{prefix}order");
        cook.TakeCone(ConeScriptableDictionary.Key.Special);
        Photograph($"{prefix}cone");
        cook.SelectFlavor(IceCreamScriptableDictionary.Key.Strawberry);
        cook.PutOnHolder();
        cook.PullHandle();
        cook.HoldUntil(LetGo.InsideTheBand);
        Photograph($"{prefix}pouring");
        cook.ReleaseHandle();
        Play.Wait(1);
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
