using Brambleway;
using Engine;

namespace Player;

/// <summary>Drives the shop's boxes, the sale of yards and recycling with real taps and drags.</summary>
public static class BoxTaps
{
    public static void OpenShopAt(this ScenePlayer play, ShopTab.Id tab, Shop.DeepLink? target = null)
    {
        play.Get<Shop>().Open(tab, target);
        play.Wait(seconds: 1);
    }

    /// <summary>Drags by a share of the window's width; negative is to the left.</summary>
    public static void Swipe(this ScenePlayer play, float share)
    {
        var camera = play.Find("UICamera").Get<Camera>();
        var middle = camera.WorldToWindow(camera.Sight.Middle);
        var half = middle with { X = middle.X * share, Y = 0 };
        play.Drag(middle - half, middle + half);
    }

    /// <summary>Waits for the parcel to land, pulls its tape off and waits for the card.</summary>
    public static void Unwrap(this ScenePlayer play)
    {
        play.Wait(seconds: 1.2);
        play.Swipe(-.7f);
        play.WaitUntil(() => play.Find("Dialogs").FindActive("Result")?.FindActive("Ok") != null, "the card");
        play.Wait(seconds: .4);
    }

    /// <summary>Selects a piece in the park and takes it into the editor.</summary>
    public static void PickUp(this ScenePlayer play, string name)
    {
        play.Paint();
        play.TapAt(play.Get<MainCamera>().Camera.WorldToWindow(play.Find(name).Get<FurnitureGameObject>().GetSpriteCenter()));
        play.Wait(seconds: .5);
        play.Tap("EditableContextMenu/Container/Edit");
        play.Wait(seconds: 1);
    }

    /// <summary>Moves the view to the sign of a yard that is for sale, and taps it.</summary>
    public static void TapSaleSign(this ScenePlayer play, MyArea.Id yard)
    {
        play.Get<MainCamera>().Show(play.Find($"{yard}/Container/SaleSign").WorldPosition);
        play.Wait(seconds: 1);
        play.Tap($"{yard}/Container/SaleSign/Board");
    }

    public static void TapRecycle(this ScenePlayer play)
    {
        play.Tap("EditFlippableFurnitureContextMenu/Container/Recycle");
        play.Wait(seconds: .6);
    }
}
