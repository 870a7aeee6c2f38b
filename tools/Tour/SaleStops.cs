/*
 * Follows the purchase of one yard from its sale sign to the cutting of its ribbon, once in each
 * shape. The steps form a single chain: each tap needs the window or mode that the one before has
 * opened, so none can be moved or left out alone. The waits choose the moment of each picture, and
 * short ones catch an animation halfway.
 */
using System.Numerics;
using Brambleway;
using Engine;
using Player;
using Vesk.Isometric;

namespace Tour;

/// <summary>Buying a yard: signs, offer, advertisement, and how the new yard opens.</summary>
public sealed class SaleStops : Stops
{
    private const string Prices = "DiscountRewardAdsDialog/Container/Panel/Offer/Prices";

    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        // The furniture is given before the scene opens; the rose pot among it is the card that is
        // tapped later to furnish the new yard.
        Play.Application.Get<Furniture>().Give(
            Furniture.Id.Bench1, Furniture.Id.LittleTree, Furniture.Id.YellowSofa, Furniture.Id.RosePot, Furniture.Id.Fountain);
        PlayScene.Open(Play.Application);
        LetItSnow();
        Play.Tap("EditButton");
        Play.Wait(seconds: 1);
        Photograph("signs-in-snow");
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 7);
        Play.Paint();
        Play.Wait(seconds: 1);
        Photograph("signs");
        Zoom(-5);
        // Drags from 280 pixels above the middle to 280 below it and 55 to the left, which fits in
        // both shapes.
        Play.Drag(Middle - new Vector2(0, 280), Middle + new Vector2(-55, 280));
        Play.Wait(seconds: 1);
        Photograph("signs-far");
        Play.TapSaleSign(MyArea.Id.BuyableArea7);
        Play.Wait(seconds: 1);
        Photograph("offer");
        Play.Tap($"{Prices}/Discounted/DiscountedPrice");
        Play.Wait(seconds: 2);
        Photograph("advertisement");
        Play.Wait(seconds: 4);
        Photograph("advertisement-end");
        Play.Tap("Advertisement/Claim");
        Play.Wait(seconds: .35);
        Photograph("clearing");
        Play.Wait(seconds: 2.2);
        Photograph("confetti");
        Play.Wait(seconds: 4);
        LookAt(Isometric.PositionOf(Yard.Of(MyArea.Id.BuyableArea7).Center), size: 15);
        Photograph("bought");
        Play.Tap("RosePotCard");
        Play.Wait(seconds: .5);
        // The tap needs window pixels, so the yard's centre goes from the isometric grid to the
        // world and then through the camera, as it stands after LookAt.
        Play.TapAt(Play.Get<MainCamera>().Camera.WorldToWindow(Isometric.PositionOf(Yard.Of(MyArea.Id.BuyableArea7).Center)));
        Play.Wait(seconds: .5);
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Play.Wait(seconds: .2);
        Photograph("covered");
        Play.Wait(seconds: 2);
        Photograph("furnished");
        Play.Tap("DoneButton");
        Play.Wait(seconds: 2);
        Photograph("ribbon");
        Play.TapAt(Play.PixelOf(Play.Find($"Ornaments {MyArea.Id.BuyableArea7}/Ribbon").Get<HitArea>()));
        Play.Paint();
        Play.Wait(seconds: .3);
        Photograph("ribbon-cut");
        Play.Wait(seconds: .4);
        Photograph("ribbon-down");
    }
}
