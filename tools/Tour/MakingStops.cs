/*
 * Works through the kitchen's middle stations in three steps that share one cook and run in a
 * fixed order. MakeOne builds a single serving slowly, with pictures and short films on the way.
 * FillTheCan throws that serving away to bring up the full can and its dialog. ShowServings then
 * makes six servings of different sizes and photographs each at the machine.
 */
using Brambleway;
using Player;
using SkiaSharp;
using Cone = Brambleway.ConeScriptableDictionary.Key;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Tour;

/// <summary>The three middle stations of the kitchen, and what comes out of them.</summary>
public sealed class MakingStops : Stops
{
    /// <summary>
    /// Left, top, right and bottom, not width and height: the filmed part is 560 wide and 1140
    /// high.
    /// </summary>
    private static readonly SKRectI Bay = new(160, 100, 720, 1240);

    /// <summary>
    /// Set in Visit once the game has begun; the three helpers rely on it.
    /// </summary>
    private Cook cook = null!;

    public override string Name => "kitchen-making";

    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        Play.Begin(GameState.OwnsEverything);
        Play.Get<TipJar.TipCoinPersistence>().Value = 1342;
        cook = new(Play);
        cook.Welcome(Play.Get<PetAttacher>().Attached[0], new(Cone.Special, Flavor.Strawberry, Topping.GummyBear, Topping.Sprinkles));
        MakeOne();
        FillTheCan();
        ShowServings();
    }

    private void MakeOne()
    {
        cook.GoTo(Station.IceCreamMachine);
        Play.Tap("Holder");
        Play.Wait(.2);
        Photograph("no-cone");
        cook.GoTo(Station.ConeStand);
        Photograph("cones");
        cook.TakeCone(Cone.Original);
        Photograph("cone-taken");
        cook.SelectFlavor(Flavor.Strawberry);
        cook.PutOnHolder();
        Photograph("machine");
        // The handle stays down from here until the input is released below, so the first film and
        // the picture after it show the pour still running.
        cook.PullHandle();
        Film("pour", Bay, seconds: 1.6, moments: 8);
        cook.HoldUntil(LetGo.InsideTheBand);
        Photograph("pouring");
        // Filming starts with the very next statement, so the film begins at the moment of
        // release.
        Play.Stage.Input.Release();
        Film("finish", Bay, seconds: 1.6, moments: 8);
        Photograph("poured");
        cook.AddTopping(Topping.Sprinkles, 6);
        cook.AddTopping(Topping.Cherries, 1);
        Play.Wait(.3);
        Photograph("toppings");
        cook.AddTopping(Topping.Catnip, 2);
        Play.Wait(.3);
        Photograph("bonus");
    }

    private void FillTheCan()
    {
        // With room for just one more, the single throw below is enough to fill the can.
        Play.Get<TrashCan>().RestCapacity = 1;
        cook.ThrowAway();
        Play.Wait(1.5);
        Photograph("can-full");
        Play.Tap("TrashCan");
        Play.Wait(.5);
        Photograph("can-dialog");
        Play.Tap("RightOption/RightOption");
        Play.Wait(4);
    }

    /// <summary>Every flavour, cone and topping, from the smallest size to one that is too high.</summary>
    private void ShowServings()
    {
        (Cone Cone, Flavor Flavor, double Seconds, (Topping, int)[] Toppings)[] servings =
        [
            (Cone.Original, Flavor.Vanilla,    2,    [(Topping.Sprinkles, 7)]),
            (Cone.Cup,      Flavor.Mint,       1.35, [(Topping.Chocolate, 4), (Topping.WaferStick, 1)]),
            (Cone.Special,  Flavor.Chocolate,  2.3,  [(Topping.Strawberry, 3)]),
            (Cone.Cup,      Flavor.Banana,     1.75, [(Topping.Pretzel, 1), (Topping.GummyBear, 2)]),
            (Cone.Special,  Flavor.Strawberry, 2.6,  [(Topping.Cherries, 2), (Topping.DogSnack, 1)]),
            (Cone.Original, Flavor.GreenTea,   3.2,  [(Topping.Catnip, 1), (Topping.WaferStick, 2)]),
        ];
        // The seconds set how long the handle is held and so the size: 1.35 for the small mint
        // cup, 3.2 for the green tea that grows too high.
        foreach (var (cone, flavor, seconds, toppings) in servings)
        {
            cook.TakeCone(cone);
            cook.SelectFlavor(flavor);
            cook.PutOnHolder();
            cook.PullHandle();
            Play.Wait(seconds);
            cook.ReleaseHandle();
            foreach (var (topping, amount) in toppings)
                cook.AddTopping(topping, amount);
            cook.GoTo(Station.IceCreamMachine);
            Play.Wait(1);
            // Named by flavour alone, which works because no two rows share a flavour; a repeated
            // one would give two pictures the same name.
            Photograph($"serving-{flavor}");
            // The can is emptied before each throw, so that six servings in a row don't fill it
            // and bring up the dialog.
            Play.Get<TrashCan>().ClearTrashCan();
            cook.ThrowAway();
        }
    }
}
