/*
 * Looks over a running game and yields a sentence for each fault, so an empty result means a plain
 * park. FindFaults reads the clock, the back key, the buttons, the animals and the scale of the
 * pieces. The draw order comes last: IsSorted measures and sorts the live sprites again, while the
 * other checks only read.
 */
using System.Numerics;
using Brambleway;
using Engine;
using Vesk.Android;

namespace Player;

/// <summary>What must hold when the player has closed everything.</summary>
public static class PlainPark
{
    /// <summary>
    /// Runs lazily: each check reads the game when the caller asks for the next fault, so the game
    /// should not step in between.
    /// </summary>
    public static IEnumerable<string> FindFaults(ScenePlayer play)
    {
        if (play.Stage.Clocks.GameSpeed != 1)
            yield return "Time stands still.";
        if (play.Get<AndroidUIStacker>() is { IsUIStacked: true } or { IsLock: true })
            yield return "The back key is locked, or has something left to close.";
        if (!IsInReach(play, play.Get<Areas>().Current == Areas.Id.My ? nameof(ShopButton) : nameof(MapButton)))
            yield return "The buttons of the park are hidden or covered.";
        if (play.Get<Pet>().All.Any(pet => pet.Status == Pet.Status.WaitIceCream))
            yield return "A pet waits for an order that nobody makes.";
        if (play.Get<WildlifeList>().All.Any(wild => wild.Status == Wildlife.StatusType.WaitIceCream))
            yield return "A wild animal waits for an order that nobody makes.";
        foreach (var piece in FindStretched(play))
            yield return $"{piece} does not have its size.";
        if (!IsSorted(play.Get<IsoSpriteSortingManager>()))
            yield return "Measuring the pieces again changes their draw order.";
    }

    /// <summary>The paths of the pieces, and of their parts, that have another scale than 1.</summary>
    public static IEnumerable<string> FindStretched(ScenePlayer play) => play.Find("Park").GetBelow<ItemSprites>()
        .SelectMany(piece => (SceneObject[])[piece.Object, .. piece.Object.Children.Where(part => part.Name is "Shadow" or "SortingGroup")])
        .Where(part => part.Scale != Vector2.One)
        .Select(part => part.Path);

    private static bool IsSorted(IsoSpriteSortingManager manager)
    {
        // Settles the order first, so that only the new measuring below can make a difference.
        manager.UpdateSorting(filterListByVisibility: false);
        // A copy, so that the second sorting cannot change what it is compared with.
        var before = manager.SortedSprites.ToArray();
        foreach (var sprite in before)
            sprite.UpdateCombinedBounds();
        manager.UpdateSorting(filterListByVisibility: false);
        return before.SequenceEqual(manager.SortedSprites);
    }

    /// <summary>
    /// A missing button counts as out of reach, and so does one whose pixel lies below the window
    /// or belongs to another area on top.
    /// </summary>
    private static bool IsInReach(ScenePlayer play, string button) =>
        play.Stage.Find(button)?.TryGet<HitArea>() is { } area
        && play.PixelOf(area) is var pixel
        && pixel.Y < play.Stage.View.WindowHeight
        && play.Stage.Input.AreaAt(pixel) == area;
}
