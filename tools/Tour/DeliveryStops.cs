using Brambleway;
using Player;

namespace Tour;

/// <summary>Furniture on its way: the wait, how it is cut short, and the arrival.</summary>
public sealed class DeliveryStops : Stops
{
    protected override void Visit()
    {
        ShowYard.Furnish(Play.Application);
        Order(Furniture.Id.SwimmingPool, minutes: 3);
        Order(Furniture.Id.Fountain, minutes: .1);
        Order(Furniture.Id.YellowSofa, minutes: 20);
        Order(Furniture.Id.RosePot, minutes: 2);
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 3);

        Play.Paint();
        Photograph("waiting");
        Play.Tap("SwimmingPool/DeliveryProgress/Container");
        Play.Wait(seconds: .5);
        Photograph("offer");
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .3);
        Play.TapAt(new(330, 650));
        Play.Wait(seconds: .5);
        Photograph("menu");
        Play.Tap("DeliveringFurnitureContextMenu/Container/FastDelivery/Clovers");
        Film("arrival", new(240, 480, 480, 760), seconds: .8, moments: 10);
        Play.Wait(seconds: 1);
        Photograph("arrived");
        Play.TapAt(new(330, 650));
        Play.Wait(seconds: .5);
        Photograph("delivered-menu");
        Play.Tap("EditButton");
        Play.Wait(seconds: 1);
        Photograph("editor");
        Play.Calendar.Advance(TimeSpan.FromHours(2));
        Play.Wait(seconds: .7);
        Film("arrivals", new(240, 480, 720, 900), seconds: .9, moments: 6);
    }

    /// <summary>As if the piece had left the inventory some time ago.</summary>
    private void Order(Furniture.Id id, double minutes)
    {
        var record = Play.Application.Get<Furniture>().Placed.Values.First(piece => piece.id == id);
        (record.isDelivered, record.manufacturingDate) = (false, Play.Stage.Clocks.Now.AddMinutes(-minutes));
    }
}
