/*
 * Checks the order in which the pieces of the park are drawn, and the bounds this order is worked
 * out from. Each test first furnishes the game or begins a prepared state, then has the park
 * painted, since the sorting needs measured bounds. Paint also runs a full sorting pass, after
 * which SortedSprites holds the pieces in drawing order. The checks compare that order with
 * footprints on the ground, or measure the bounds again and expect no change.
 */
using System.Numerics;
using Engine;
using Player;

namespace Brambleway.Tests;

/// <summary>What stands nearer is drawn later.</summary>
public sealed class DepthTests : IDisposable
{
    private readonly ScenePlayer play = new();

    private IsoSpriteSortingManager Manager => play.Get<IsoSpriteSortingManager>();

    /// <summary>Fences, trees, benches and low mats side by side, from all sides.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void In_a_furnished_park_nothing_is_drawn_over_what_stands_before_it(int yards)
    {
        if (yards == 1)
            ShowYard.Furnish(play.Application);
        else
            Estate.Furnish(play.Application, yards);
        Open();
        Paint();
        var things = Manager.SortedSprites.Select(sprite => (Sprite: sprite, Cells: FootprintOf(sprite))).ToArray();
        // Guards against an empty success: with few or no pieces the loops below would find no
        // fault whatever the order.
        Assert.True(things.Length > 70);

        var faults = new List<string>();
        // Goes through each pair once. The piece with the lower index is drawn first, so it is a
        // fault if it stands before the other one; pairs whose bounds do not overlap cannot cover
        // each other and are skipped.
        for (var later = 0; later < things.Length; later++)
        {
            for (var earlier = 0; earlier < later; earlier++)
            {
                if (things[earlier].Sprite.Bounds.Overlaps(things[later].Sprite.Bounds)
                    && IsBefore(things[earlier].Cells, things[later].Cells))
                {
                    faults.Add($"{things[later].Sprite.Object.Name} is drawn over {things[earlier].Sprite.Object.Name}");
                }
            }
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void A_pass_sorts_moved_items_and_skips_locked_ones()
    {
        var yard = new Gardener(play.Application);
        yard.Put(Furniture.Id.Bench1, 10, 10);
        yard.Put(Furniture.Id.LittleTree, 11, 12);
        Open();
        Paint();
        var (bench, tree) = (Get("Bench1"), Get("LittleTree"));
        // Later in the drawing order goes together with a smaller depth, so both values must agree
        // on the tree being nearer.
        Assert.True(tree.SortingGroupOrder > bench.SortingGroupOrder);
        Assert.True(DepthOf(tree) < DepthOf(bench));

        // The lock keeps the sorting passes away from the tree, so the 9999 set by hand must
        // survive the next one.
        tree.LockSpriteSorterUntilTranslate();
        tree.SetSortingOrderAndZDepth(9999, 0);
        play.Wait(seconds: .1);
        Assert.Equal(9999, tree.SortingGroupOrder);

        // Moving the tree ends the lock. Four cells along the second axis lead away from the
        // player, so its order must now fall below that of the bench.
        tree.WorldCellIndex = bench.WorldCellIndex + (0, 4);
        play.Wait(seconds: .1);
        Assert.True(tree.SortingGroupOrder < bench.SortingGroupOrder);
    }

    [Fact]
    public void A_friend_that_sits_down_while_a_piece_arrives_does_not_change_its_bounds()
    {
        var record = new Gardener(play.Application).Put(Furniture.Id.Bench1, 10, 10);
        // Undelivered and made just now, the bench is still arriving when the park opens, so its
        // arrival can be completed while the test watches.
        record.IsDelivered = false;
        record.ManufacturingDate = play.Stage.Clocks.Now;
        Open();
        Paint();
        var bench = play.Find("Bench1").Get<AttachableFurnitureGameObject>();
        bench.CompleteDeliveryProgress(showDust: true);
        play.Step();
        // The friend sits down one step after the arrival began. The bounds taken then must equal
        // those measured again a second later, when all movement is over.
        play.Seat(BreedScriptableDictionary.Key.Goldie, bench);
        var sorting = bench.Object.Get<IsoSpriteSorting>();
        var bounds = sorting.Bounds;
        play.Wait(seconds: 1);
        sorting.UpdateCombinedBounds();
        Assert.Equal(sorting.Bounds, bounds);
    }

    [Fact]
    public void A_mark_that_shows_while_its_piece_pops_up_stands_over_the_seat_and_does_not_change_the_bounds()
    {
        new Gardener(play.Application).Put(Furniture.Id.Bench1, 10, 10);
        Open();
        Paint();
        var bench = play.Find("Bench1").Get<AttachableFurnitureGameObject>();
        var sorting = bench.Object.Get<IsoSpriteSorting>();
        var seat = bench.Slots[0].SlotTrans;
        var bounds = sorting.Bounds;
        var group = seat.Parent!;
        seat.Rotation = 20;

        // Shrinks the group almost to nothing, as at the start of popping up. The mark is spawned
        // in that state, and its place is checked after the group is back at full size.
        group.Scale = new(.0001f);
        var value = play.Application.Get<FurnitureScriptableDictionary>().Get(Furniture.Id.Bench1);
        var mark = play.Find("AttachableMarks").Get<AttachableMarks>().Spawn(seat, shift: new(.5f, 0), value, slotIndex: 0);
        group.Scale = Vector2.One;
        sorting.CachedCombinedTarget();
        sorting.UpdateCombinedBounds();

        var offset = mark.Object.WorldPosition - seat.WorldPosition;
        // The shift of .5 must arrive unturned although the seat is rotated by 20 degrees; turned
        // along with the seat, it would give only about .47 in x.
        Assert.Equal((.5f, 1.95f), (MathF.Round(offset.X, 3), MathF.Round(offset.Y, 3)));
        Assert.Equal(bounds, sorting.Bounds);
    }

    /// <summary>Otherwise the draw order would change whenever a neighbour is measured again.</summary>
    [Fact]
    public void Neither_guests_nor_snow_nor_another_view_leave_outdated_bounds()
    {
        play.Begin(GameState.Level7WithFriends);
        Paint();
        var seating = play.Get<PetAttacher>();
        Assert.NotEmpty(seating.Attached);

        // Runs over a copy, because detaching a pet may change the list it is taken from.
        Array.ForEach([.. seating.Attached], pet => seating.Detach(pet.Data));
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Get<MainCamera>().GlideToSize(1.5f * play.Get<MainCamera>().UsualSize);
        play.Wait(seconds: 5);
        Paint();
        var things = Manager.SortedSprites.ToArray();
        var bounds = things.Select(thing => thing.Bounds).ToArray();
        // Measures everything once more. If any piece comes out different from the copy taken
        // before, its bounds were outdated.
        Array.ForEach(things, static thing => thing.UpdateCombinedBounds());
        Assert.Equal(bounds, things.Select(thing => thing.Bounds));
    }

    /// <summary>Footprints never form a cycle, but other lines can: each of these lies before the next.</summary>
    [Fact]
    public void A_cycle_is_broken_and_everything_is_drawn_once()
    {
        (float X1, float Y1, float X2, float Y2)[] lines = [(-1, -3, 3, 1), (-3, -1, -2, -1), (2, -1, 6, 1)];
        var yard = new Gardener(play.Application);
        // One pool for each line, all on the same cell, so that only the lines set below tell them
        // apart.
        foreach (var _ in lines)
            yard.Put(Furniture.Id.BigSwimmingPool, 10, 10);
        Open();
        Paint();
        var things = Manager.SortedSprites.Where(sprite => sprite.Object.Name == "BigSwimmingPool").ToArray();
        foreach (var (thing, (x1, y1, x2, y2)) in things.Zip(lines))
        {
            thing.SorterPositionOffset = new(x1, y1);
            thing.SorterPositionOffset2 = new(x2, y2);
            thing.UpdateCombinedBounds();
        }
        // Compares the first with the second, the second with the third and, through the
        // remainder, the third with the first. Three times 1 confirms the cycle before the sorting
        // has to cope with it.
        Assert.Equal([1, 1, 1], things.Select((thing, i) => IsoSorters.Compare(thing, things[(i + 1) % 3])));

        // Without the filter, pieces outside the view take part too, so none of the three can be
        // missing for that reason.
        Manager.UpdateSorting(filterListByVisibility: false);
        Assert.Equal(Manager.SortedSprites.Distinct().Count(), Manager.SortedSprites.Count);
        Assert.Equal(3, Manager.SortedSprites.Intersect(things).Count());
    }

    public void Dispose() => play.Dispose();

    private void Open()
    {
        // Called after the furniture is in place, since the tests expect to find it in the opened
        // scene; the wait covers the opening flight.
        PlayScene.Open(play.Application);
        play.Wait(seconds: 1.5);
    }

    /// <summary>Bounds are known only after painting.</summary>
    private void Paint()
    {
        play.Photograph().Dispose();
        play.Wait(seconds: .1);
        // Sorts at once with the new bounds, so that the caller does not depend on when the next
        // regular pass comes.
        Manager.UpdateSorting(filterListByVisibility: false);
    }

    private FurnitureGameObject Get(string name) => play.Find(name).Get<FurnitureGameObject>();

    private static float DepthOf(FurnitureGameObject thing) => thing.TouchSelectableSpriteRenderer.Object.WorldDepth;

    /// <summary>
    /// The footprint in cells, worked out anew from place and direction and not taken from the
    /// sorter under test. Whatever is neither furniture nor a fence must be the ice cream stand;
    /// the cast throws for another kind.
    /// </summary>
    private Area FootprintOf(IsoSpriteSorting sprite) => sprite.Object.Get<Editable>() switch
    {
        FurnitureGameObject thing =>
            play.Application.Get<Furniture>().CalculateIsoBoundary(thing.Id, thing.WorldCellIndex, thing.IsFlipped),
        FenceGameObject fence => play.Application.Get<Fence>().CalculateIsoBoundary(fence.Id, fence.WorldCellIndex, fence.IsFlipped),
        var stand => ((IceCreamStand)stand).CalculateIsoBoundary(stand.TranslatorWorldCellIndex),
    };

    /// <summary>The axes of the cells run away from the player. Things that lie beside each other hide nothing.</summary>
    private static bool IsBefore(in Area one, in Area other)
    {
        // Neighbours that share an edge may differ by a rounding error; this much overlap still
        // counts as lying side by side.
        const float touch = .01f;
        // With one on cells 0 to 2 and the other on 2 to 4 along the first axis, 2 <= 2.01 puts
        // the first one before.
        var isBefore = one.Right <= other.Left + touch || one.Top <= other.Bottom + touch;
        var isBehind = other.Right <= one.Left + touch || other.Top <= one.Bottom + touch;
        // Left less Top and Right less Bottom are the ends of a footprint across the window. They
        // must overlap, or the pieces only lie side by side: squares at 0 to 1 and 5 to 6 in the
        // same row span -1 to 1 and 4 to 6, so neither hides the other. Pieces that are before on
        // one axis and behind on the other are left out too.
        return isBefore && !isBehind && one.Left - one.Top < other.Right - other.Bottom - touch
            && other.Left - other.Top < one.Right - one.Bottom - touch;
    }
}
