using Brambleway;
using Engine;
using Vesk.Android;

namespace Player;

/// <summary>What must hold when the player has closed everything.</summary>
public static class PlainPark
{
    public static IEnumerable<string> FindFaults(ScenePlayer play)
    {
        if (play.Stage.Clocks.GameSpeed != 1)
            yield return "Time stands still.";
        if (play.Get<AndroidUIStacker>() is { IsUIStacked: true } or { IsLock: true })
            yield return "The back key is locked, or has something left to close.";
        if (!IsInReach(play, play.Get<Areas>().Current == Areas.Id.My ? nameof(ShopButton) : nameof(MapButton)))
            yield return "The buttons of the park are hidden or covered.";
        if (play.Get<Pet>().All.Any(pet => pet.status == Pet.Status.WaitIceCream))
            yield return "A pet waits for an order that nobody makes.";
        if (play.Get<WildlifeList>().All.Any(wild => wild.Status == Wildlife.StatusType.WaitIceCream))
            yield return "A wild animal waits for an order that nobody makes.";
    }

    private static bool IsInReach(ScenePlayer play, string button) =>
        play.Stage.Find(button)?.TryGet<HitArea>() is { } area
        && play.PixelOf(area) is var pixel
        && pixel.Y < play.Stage.View.WindowHeight
        && play.Stage.Input.AreaAt(pixel) == area;
}
