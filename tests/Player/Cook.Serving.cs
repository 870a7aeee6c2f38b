using Brambleway;

namespace Player;

public sealed partial class Cook
{
    /// <summary>Makes exactly what the pad asks for.</summary>
    public void MakeOrder()
    {
        var order = play.Get<OrderPad>();
        TakeCone(order.Cone!.Value);
        if (order.Cream is not { } flavor)
            return;
        SelectFlavor(flavor);
        PutOnHolder();
        Pour();
        foreach (var (topping, amount) in order.Toppings)
            AddTopping(topping, amount);
    }

    /// <summary>Drags the ice cream onto the guest's paw.</summary>
    public void HandOver()
    {
        GoTo(Kitchen.GuestRootName);
        DragTo(play.Get<Paw>().Object);
    }

    /// <summary>Waits through the rating until the park is back.</summary>
    public void Leave()
    {
        play.Wait(seconds: 2);
        play.WaitUntil(() => !Kitchen.Container.Active, "the park");
    }
}
