using System.Numerics;
using Brambleway;
using Player;
using SkiaSharp;

namespace Tour;

/// <summary>Furniture on its way: the wait, how it is cut short, and the arrival.</summary>
public sealed class DeliveryStops : Stops
{
    protected override void Visit()
    {
        PetYard.Open(Play, () =>
        {
            Order(Furniture.Id.YellowSofa, minutes: 20);
            Order(Furniture.Id.BlackStreetLight, minutes: .5);
            Order(Furniture.Id.CherryBlossomTree, minutes: 150);
        });
        var sofa = Play.Find("YellowSofa").Get<FurnitureGameObject>();
        LookAt(sofa.GetSpriteCenter() + new Vector2(-1, 0), size: 9);
        Photograph("waiting");
        Play.Tap("YellowSofa/DeliveryProgress/Container");
        Play.Wait(seconds: 1);
        Photograph("offer");
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .3);
        sofa.ForceSelect();
        Play.Wait(seconds: 1);
        Photograph("menu");
        Play.Tap("DeliveringFurnitureContextMenu/Container/FastDelivery/Clovers");
        Film("arrival", SKRectI.Create(230, 440, 400, 400), seconds: .8, moments: 6);
        Play.Wait(seconds: 5);
        Photograph("arrived");
        sofa.ForceSelect();
        Play.Wait(seconds: 1);
        Photograph("delivered-menu");
        Play.Application.Get<Furniture>().Give(Furniture.Id.RosePot, Furniture.Id.RedCheckMat, Furniture.Id.TennisBall, Furniture.Id.Bench1);
        Play.Tap("EditButton");
        LookAt(sofa.GetSpriteCenter() + new Vector2(-1, 0), size: 9);
        Photograph("editor");
        Play.Calendar.Advance(TimeSpan.FromHours(2));
        Play.Wait(seconds: .7);
        Film("arrivals", SKRectI.Create(220, 200, 460, 480), seconds: .9, moments: 6);
    }

    /// <summary>As if the piece had left the inventory some time ago.</summary>
    private void Order(Furniture.Id id, double minutes)
    {
        var record = Play.Application.Get<Furniture>().Placed.Values.First(piece => piece.id == id);
        (record.isDelivered, record.manufacturingDate) = (false, Play.Stage.Clocks.Now.AddMinutes(-minutes));
    }
}
