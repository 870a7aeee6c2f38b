/*
 * Follows two ordered pieces of furniture from the countdown to their arrival. Order turns pieces
 * that already stand in the yard back into undelivered ones while the park is being opened, and
 * Visit then looks them up in the scene. The cushion is delivered at once for clovers, while the
 * table arrives because the calendar moves on. The phone shape leaves after the first menu.
 */
using System.Numerics;
using Brambleway;
using Player;

namespace Tour;

/// <summary>Furniture delivery: the countdown, instant delivery, and the arrival.</summary>
public sealed class DeliveryStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        PetYard.Open(Play, () =>
        {
            // The minutes are time already passed: the cushion was ordered 30 seconds ago and the
            // table 15.
            Order(Furniture.Id.ButterBreadCushion, minutes: .5);
            Order(Furniture.Id.RedVintageTable, minutes: .25);
        });
        var cushion = Play.Find("ButterBreadCushion").Get<FurnitureGameObject>();
        LookAt(PetYard.CellAt(12, 12), size: 10.5f);
        Photograph("waiting");
        Play.Tap("ButterBreadCushion/DeliveryProgress/Container");
        Play.Wait(seconds: 1);
        Photograph("offer");
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .3);
        cushion.ForceSelect();
        Play.Wait(seconds: 1);
        Photograph("menu");
        if (Shape == Shape.Phone)
            return;
        Play.Tap("DeliveringFurnitureContextMenu/Container/FastDelivery/Clovers");
        // The frame is worked out right after the tap, from where the camera shows the cushion at
        // that moment.
        Film("arrival", Around(PixelOf(cushion), 340, 340), seconds: .6, moments: 6);
        Play.Wait(seconds: 5);
        Photograph("arrived");
        cushion.ForceSelect();
        Play.Wait(seconds: 1);
        Photograph("delivered-menu");
        Play.Application.Get<Furniture>().Give(Furniture.Id.RosePot, Furniture.Id.RedCheckMat, Furniture.Id.TennisBall, Furniture.Id.Bench1);
        Play.Tap("EditButton");
        LookAt(PetYard.CellAt(16.5f, 16.5f), size: 11.5f);
        Photograph("editor");
        LookAt(PetYard.CellAt(12, 12), size: 10.5f);
        Play.Calendar.Advance(TimeSpan.FromHours(2));
        var table = Play.Find("RedVintageTable").Get<FurnitureGameObject>();
        // Filming waits for the delivery itself, not for a fixed time, so the moments start as the
        // table arrives.
        Play.WaitUntil(() => table.IsDelivered, "the arrival");
        Film("arrivals", Around(PixelOf(table), 420, 360), seconds: .9, moments: 6);
    }

    private Vector2 PixelOf(FurnitureGameObject piece) => Play.Get<MainCamera>().Camera.WorldToWindow(piece.GetSpriteCenter());

    /// <summary>As if the piece had left the inventory some time ago.</summary>
    private void Order(Furniture.Id id, double minutes)
    {
        // First throws if no such piece is placed. With two of the same kind, just the first is
        // changed.
        var record = Play.Application.Get<Furniture>().Placed.Values.First(piece => piece.Id == id);
        record.IsDelivered = false;
        record.ManufacturingDate = Play.Stage.Clocks.Now.AddMinutes(-minutes);
    }
}
