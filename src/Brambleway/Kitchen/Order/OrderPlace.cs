/*
 * Builds the object tree of the station, with each part at a fixed place. The one sheet is both
 * passed to the OrderPad component, which fills it, and added as a child, which puts it on the
 * screen.
 */
using Engine;
using static Brambleway.KitchenLayout;

namespace Brambleway;

/// <summary>The first station: the order pad, the register and most decorations.</summary>
public static class OrderPlace
{
    private const int OnWall = WallOrder + 300;
    private const int OnCounter = CounterOrder + 200;

    public static SceneObject Build(KitchenSprites sprites)
    {
        // The scale turns a length of ScreenWidth into one of StationWidth, so the measures in
        // OrderSheet serve here as well as in the overlay.
        var sheet = new OrderSheet { Scale = new(StationWidth / PlayScene.ScreenWidth), AnchoredPosition = new(0, 1.05f) };
        // A canvas of its own gives the sheet the order WallOrder + 400.
        sheet.Add(new Canvas { Order = OnWall + 100 });
        return new(nameof(Station.OrderPlace))
        {
            Children =
            [
                new("OrderPad") { Position = new(0, 2.17f), Components = [new OrderPad(sheet)], Children = [sheet] },
                CashRegister.Build(sprites, 3.9f, -5.3f),
                DecoGameObject.Build(sprites, Deco.Id.Cactus1, -4.7f, -3.9f, OnCounter, size: 2.2f),
                DecoGameObject.Build(sprites, Deco.Id.ToffeePhoto, -2.8f, -4.1f, OnCounter, size: 1.9f),
                DecoGameObject.Build(sprites, Deco.Id.Mug, -3.75f, -5.3f, OnCounter + 5, size: 1.7f),
                DecoGameObject.Build(sprites, Deco.Id.DoDoPhoto, -.9f, -4.1f, OnCounter, size: 1.9f),
                DecoGameObject.Build(sprites, Deco.Id.Sandwich, .6f, -5.2f, OnCounter + 5, size: 1.8f),
                DecoGameObject.Build(sprites, Deco.Id.SunSticker, -4.6f, -8.2f, OnCounter, size: 1.8f, stands: false),
                DecoGameObject.Build(sprites, Deco.Id.IceCreamSticker, 4.7f, -9.1f, OnCounter, size: 1.8f, stands: false),
            ],
        };
    }
}
